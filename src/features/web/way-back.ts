import { NavigationService } from '#/shell/navigation'

/** Gives what leaves the screen of now, unless the user has left it while the server was busy. */
export function prepareWayBack(): () => void {
  const isHere = NavigationService.noteScreen()
  return () => {
    if (isHere()) NavigationService.goBack()
  }
}
