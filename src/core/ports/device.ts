/** Small texts that outlive the app's process. */
export interface StoragePort {
  /** Nothing for a missing key and for an empty text. */
  getItem(key: string): string | null
  setItem(key: string, value: string): void
  removeItem(key: string): void
  getItemAsync(key: string): Promise<string | null>
  setItemAsync(key: string, value: string): Promise<void>
  removeItemAsync(key: string): Promise<void>
}

export interface ToasterPort {
  /** The app decides which of them appear. A refusal is an answer, an error the lack of one. */
  customToaster(message: string | undefined, type: 'success' | 'refusal' | 'error'): void
}

export interface AuthorizationPort {
  handle401Error(message?: string): void
}

export interface NavigationPort {
  navigateToDetailPage(url?: string, screenName?: string, props?: object): void
  navigateTo(url?: string, screenName?: string, props?: object): void
  reloadPage(): void
}
