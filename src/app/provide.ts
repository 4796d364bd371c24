import { diContainer } from '#/core/registry'
import { getMissingProfile } from '#/features/account/my-account-slice'
import { signOutSteps } from '#/features/account/sign-out'
import { provideMissingProfileFetch } from '#/features/forms/fields/missing-profile'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { provideErrorPost } from '#/shell/error-log'
import { provideSavedPropertiesFetch } from '#/shell/notes'
import { post } from '#/shell/requests'
import { provideSignOut } from '#/shell/session'
import { provideStore } from '#/shell/store'
import { queryClient } from './query-cache'
import { store } from './store'

/** Hands lower layers what they need of higher ones, which they must not import. */
export function provide() {
  provideErrorPost(post)
  provideStore(store)
  provideSignOut(
    signOutSteps(() => {
      queryClient.clear()
      // Services keep answers too, such as the homes on the map.
      diContainer.forgetBuilt()
    }),
  )
  provideSavedPropertiesFetch(() => store.dispatch(AsyncfetchSavedProperties()))
  provideMissingProfileFetch(() => store.dispatch(getMissingProfile()))
}
