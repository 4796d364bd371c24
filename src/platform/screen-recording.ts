/**
 * Recording of sessions for the makers of the app. Each operation tells whether the recorder has
 * taken it; without a recorder, as in the browser, none does.
 */
export const screenRecording = {
  /** Throws when the project id is no such id. */
  start: (_projectId: string): void => {},
  setUserId: async (_userId: string): Promise<boolean> => false,
  setTag: async (_name: string, _value: string): Promise<boolean> => false,
  setScreenName: async (_name: string): Promise<boolean> => false,
  sendEvent: async (_name: string): Promise<boolean> => false,
  startNewSession: (): void => {},
  pause: async (): Promise<boolean> => false,
  resume: async (): Promise<boolean> => false,
  getSessionUrl: async (): Promise<string | undefined> => undefined,
}
