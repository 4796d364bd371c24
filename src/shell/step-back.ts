import { logError } from './error-log'
import { NavigationService } from './navigation'

/** One step back; on the first screen of a stack the app stays open. */
export function handleWhenCannotGoBack(): void {
  try {
    if (NavigationService.canGoBack()) NavigationService.goBack()
    else NavigationService.popToTop()
  } catch (error) {
    logError({ error, eventName: '/globalUtils/handleWhenCannotGoBack' })
  }
}
