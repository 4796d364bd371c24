import '#/shell/requests'
import { diContainer } from '#/core/registry'
import { signOutSteps } from '#/features/account/sign-out'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { provideSavedPropertiesFetch } from '#/shell/notes'
import { provideSignOut } from '#/shell/session'
import { provideStore } from '#/shell/store'
import { queryClient } from './query-cache'
import { store } from './store'

// What lower layers need of higher ones, which they must not import. Modules load when they are first
// used: what hands itself over while it loads is named at the top, or has to be used here.
provideStore(store)
provideSignOut(
  signOutSteps(() => {
    queryClient.clear()
    // Services keep answers too, such as the homes on the map.
    diContainer.forgetBuilt()
  }),
)
provideSavedPropertiesFetch(() => store.dispatch(AsyncfetchSavedProperties()))
