import { signOutSteps } from '#/features/account/sign-out'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { trackLocationProfileCouncilSearch } from '#/features/locations/location-analytics'
import { provideSavedPropertiesFetch } from '#/shell/notes'
import { provideSignOut } from '#/shell/session'
import { provideProfilePickListener } from '#/ui/search-navigation'
import { queryClient } from './query-cache'
import { store } from './store'

// What lower layers need of higher ones, which they must not import.
provideSignOut(signOutSteps(() => queryClient.clear()))
provideSavedPropertiesFetch(() => store.dispatch(AsyncfetchSavedProperties()))
provideProfilePickListener(trackLocationProfileCouncilSearch)
