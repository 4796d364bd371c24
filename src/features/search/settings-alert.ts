/** Says what the user can change in the settings; phones offer the way there. */
export const showSettingsAlert = (title: string, message: string): void =>
  window.alert(`${title}\n\n${message}`)
