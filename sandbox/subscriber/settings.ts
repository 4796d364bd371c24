const KEYS = [
  'saveSearchEmail',
  'saveSearchPush',
  'shortlistEmail',
  'shortlistPush',
  'propertyUpdatePush',
  'propertyViewEmail',
  'followPropertyEmail',
  'followPropertyPush',
  'propertyJourneyEmail',
  'propertyJourneyPush',
  'interestRateEmail',
  'interestRatePush',
  'auctionResultEmail',
  'auctionResultPush',
  'nglEmail',
  'breakingNewsEmail',
  'partnerAnnounceEmail',
  'partnerAnnouncePush',
]

const ON_AT_FIRST = ['saveSearchEmail', 'saveSearchPush', 'shortlistPush', 'propertyJourneyEmail']

/** Which messages a person wants, by the names the app knows the switches by. */
export type Settings = Record<string, boolean>

export const newSettings = (): Settings => ({
  privacyOptIn: false,
  isAuctionAlertSet: false,
  ...Object.fromEntries(KEYS.map((key) => [key, ON_AT_FIRST.includes(key)])),
})

/** E-mails about auctions only exist for people who once asked for them. */
function switchAll(settings: Settings, value: boolean): Settings {
  const changed = KEYS.filter((key) => key !== 'auctionResultEmail' || settings.isAuctionAlertSet)
  return { ...settings, ...Object.fromEntries(changed.map((key) => [key, value])) }
}

/** The settings after one request; nothing when it names no setting. */
export function changeSettings(
  settings: Settings,
  { emailType, emailValue, unsubscribeAll, optIn }: Record<string, unknown>,
): Settings | undefined {
  if (typeof unsubscribeAll === 'boolean') return switchAll(settings, !unsubscribeAll)
  if (optIn === settings.privacyOptIn) return settings
  if (typeof optIn === 'boolean') return { ...switchAll(settings, optIn), privacyOptIn: optIn }
  if (typeof emailType !== 'string' || !KEYS.includes(emailType)) return undefined
  const isAboutAuctions = emailType.startsWith('auctionResult')
  return {
    ...settings,
    [emailType]: emailValue === true,
    isAuctionAlertSet: settings.isAuctionAlertSet === true || isAboutAuctions,
  }
}
