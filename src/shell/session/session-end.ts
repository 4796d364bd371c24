import { createAction } from '@reduxjs/toolkit'

/**
 * Dispatched by every end of a session: a logout, the deletion of the account and an answer 401.
 * The root of the store starts afresh on it, so no slice has to.
 */
export const sessionEnded = createAction('login/handle401Error')
