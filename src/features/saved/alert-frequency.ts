/** The choice of alerts for a saved search; the values are shown as they are. */
export const ESaveSearchFrequency = { daily: 'Daily', none: 'Never' } as const
