import * as Clarity from '@microsoft/react-native-clarity'

export const screenRecording = {
  start: (projectId: string) => Clarity.initialize(projectId, { logLevel: Clarity.LogLevel.None }),
  setUserId: Clarity.setCustomUserId,
  setTag: Clarity.setCustomTag,
  setScreenName: Clarity.setCurrentScreenName,
  sendEvent: Clarity.sendCustomEvent,
  startNewSession: () => Clarity.startNewSession(() => {}),
  pause: Clarity.pause,
  resume: Clarity.resume,
  getSessionUrl: Clarity.getCurrentSessionUrl,
}
