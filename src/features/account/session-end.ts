import { createAction } from '@reduxjs/toolkit'

/**
 * Dispatched by every end of a session: a logout, the deletion of the account and an answer 401.
 * Slices that hold anything of the user return to their initial state on it.
 */
export const sessionEnded = createAction('login/handle401Error')
