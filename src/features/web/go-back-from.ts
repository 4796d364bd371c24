import { NavigationService } from '#/shell/navigation'

type Page = ReturnType<typeof NavigationService.getCurrentRoute>

/** Leaves a page whose work took a while, unless the user has left it already. */
export function goBackFrom(page: Page): void {
  if (page && NavigationService.getCurrentRoute()?.key === page.key) NavigationService.goBack()
}
