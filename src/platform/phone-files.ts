// The compiler sees callers use the browser's files alone. Here it sees that the phones' files
// offer the same.

type Same<Browser, _Phone extends Browser> = true

export type PhoneFiles = [
  Same<typeof import('./app-server'), typeof import('./app-server.native')>,
  Same<typeof import('./auth-session'), typeof import('./auth-session.native')>,
  Same<typeof import('./calendar'), typeof import('./calendar.native')>,
  Same<typeof import('./cookies'), typeof import('./cookies.native')>,
  Same<typeof import('./debugging-bridge'), typeof import('./debugging-bridge.native')>,
  Same<typeof import('./device'), typeof import('./device.native')>,
  Same<typeof import('./links'), typeof import('./links.native')>,
  Same<typeof import('./md5'), typeof import('./md5.native')>,
  Same<typeof import('./notifications'), typeof import('./notifications.native')>,
  Same<typeof import('./place'), typeof import('./place.native')>,
  Same<typeof import('./push-messages'), typeof import('./push-messages.native')>,
  Same<typeof import('./screen-recording'), typeof import('./screen-recording.native')>,
  Same<typeof import('./share'), typeof import('./share.native')>,
  Same<typeof import('./updates'), typeof import('./updates.native')>,
  Same<typeof import('./WebView'), typeof import('./WebView.native')>,
  Same<typeof import('./map/layers'), typeof import('./map/layers.native')>,
  Same<typeof import('./map/MapCamera'), typeof import('./map/MapCamera.native')>,
  Same<typeof import('./map/MapImages'), typeof import('./map/MapImages.native')>,
  Same<typeof import('./map/MapView'), typeof import('./map/MapView.native')>,
  Same<typeof import('./map/MarkerView'), typeof import('./map/MarkerView.native')>,
  Same<typeof import('./map/sources'), typeof import('./map/sources.native')>,
]
