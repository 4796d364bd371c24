/** Shows a message of the system, with one button that closes it. */
export function showSystemAlert(title: string, message: string): void {
  window.alert(`${title}\n\n${message}`)
}
