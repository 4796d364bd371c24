import { KOR_USER } from '#/shell/session-keys'
import type { AuthorizationPort, NavigationPort, StoragePort, ToasterPort } from '../ports'

/** Signs the user out when the server no longer knows them, in a client that can load a page anew. */
export class AuthorizationService implements AuthorizationPort {
  constructor(
    private readonly storageService: Pick<StoragePort, 'removeItem'>,
    private readonly navigationService: Pick<NavigationPort, 'reloadPage'>,
    private readonly toasterService: ToasterPort,
  ) {}

  handle401Error(message?: string): void {
    this.storageService.removeItem(KOR_USER)
    this.navigationService.reloadPage()
    this.toasterService.customToaster(message, 'error')
  }
}
