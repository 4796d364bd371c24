import { signOutSteps } from '#/features/account/sign-out'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { provideSavedPropertiesFetch } from '#/shell/notes'
import { provideSignOut } from '#/shell/session'
import { queryClient } from './query-cache'
import { store } from './store'

// What lower layers need of higher ones, which they must not import.
provideSignOut(signOutSteps(() => queryClient.clear()))
provideSavedPropertiesFetch(() => store.dispatch(AsyncfetchSavedProperties()))
