/** The names that the back end has for the settings. */
export const ENotificationSetting = {
  UNSUBSCRIBE_ALL: 'unsubscribeAll',
  SAVE_SEARCH_EMAIL: 'saveSearchEmail',
  SAVE_SEARCH_PUSH: 'saveSearchPush',
  PROPERTY_UPDATE_PUSH: 'propertyUpdatePush',
  PROPERTY_VIEW_EMAIL: 'propertyViewEmail',
  FOLLOW_PROPERTY_EMAIL: 'followPropertyEmail',
  FOLLOW_PROPERTY_PUSH: 'followPropertyPush',
  INTEREST_RATE_EMAIL: 'interestRateEmail',
  INTEREST_RATE_PUSH: 'interestRatePush',
  AUCTION_RESULT_EMAIL: 'auctionResultEmail',
  AUCTION_RESULT_PUSH: 'auctionResultPush',
  NGL_EMAIL: 'nglEmail',
  BREAKING_NEWS_EMAIL: 'breakingNewsEmail',
  PARTNER_ANNOUNCE_EMAIL: 'partnerAnnounceEmail',
  PARTNER_ANNOUNCE_PUSH: 'partnerAnnouncePush',
  PRIVACY_OPT_IN: 'privacyOptIn',
  AUCTION_ALERT_SET: 'isAuctionAlertSet',
  SHORTLIST_EMAIL: 'shortlistEmail',
  SHORTLIST_PUSH: 'shortlistPush',
  PROPERTY_JOURNEY_EMAIL: 'propertyJourneyEmail',
  PROPERTY_JOURNEY_PUSH: 'propertyJourneyPush',
} as const
export type ENotificationSetting = (typeof ENotificationSetting)[keyof typeof ENotificationSetting]

export const EAccountSettingTabs = { notification: 'notification', account: 'account' } as const

/** What the tracker calls the move of a switch. */
export const EnableDisableSetting = {
  enableAlerts: 'EnableAlerts',
  disableAlerts: 'DisableAlerts',
} as const

export const EnableDisableSettingType = { email: 'Email', push: 'Push' } as const
export type EnableDisableSettingType =
  (typeof EnableDisableSettingType)[keyof typeof EnableDisableSettingType]

/** What the back end has stored; what it leaves out is off. */
export type NotificationSettingsRecord = Partial<Record<ENotificationSetting, boolean>>

/** A kind of message with its two switches. A switch that is not shown has its value all the same. */
export type NotificationSettingRow = {
  title: string
  /** A paragraph of HTML. */
  description: string
  settingName: ENotificationSetting
  pushSettingName: ENotificationSetting | ''
  isSendEmail: boolean
  isSendPushNotification: boolean
  showPushOption: boolean
  showEmailOption: boolean
}

export type NotificationSettingGroup = { title: string; data: NotificationSettingRow[] }

const row = (
  title: string,
  description: string,
  settingName: ENotificationSetting,
  rest: Partial<NotificationSettingRow> = {},
): NotificationSettingRow => ({
  title,
  description: `<p>${description}</p>`,
  settingName,
  pushSettingName: '',
  isSendEmail: false,
  isSendPushNotification: false,
  showPushOption: false,
  showEmailOption: true,
  ...rest,
})

/** How the switches stand until the back end has told the user's own. */
export const defaultNotificationSettings: NotificationSettingGroup[] = [
  {
    title: 'Property alerts',
    data: [
      row(
        'Saved searches',
        'Find out about new properties that match your <a href="/account/searches-alerts/saved-searches/">saved searches</a>.',
        ENotificationSetting.SAVE_SEARCH_EMAIL,
        { pushSettingName: ENotificationSetting.SAVE_SEARCH_PUSH, showPushOption: true },
      ),
      row(
        'Property updates',
        'Find out about new properties updates from your <a href="/shortlist/">Shortlist</a>.',
        ENotificationSetting.SHORTLIST_EMAIL,
        {
          pushSettingName: ENotificationSetting.SHORTLIST_PUSH,
          showPushOption: true,
          showEmailOption: false,
        },
      ),
      row(
        'Property view',
        'Promoted residential properties.',
        ENotificationSetting.PROPERTY_VIEW_EMAIL,
      ),
      row(
        'Tracked property updates',
        'Monthly updates on the value of your property and market insights.',
        ENotificationSetting.FOLLOW_PROPERTY_EMAIL,
        { pushSettingName: ENotificationSetting.FOLLOW_PROPERTY_PUSH },
      ),
      row(
        'Your property journey',
        'Get recommendations tailored to your property journey.',
        ENotificationSetting.PROPERTY_JOURNEY_EMAIL,
        { pushSettingName: ENotificationSetting.PROPERTY_JOURNEY_PUSH, isSendEmail: true },
      ),
    ],
  },
  {
    title: 'Advice & Insights',
    data: [
      row(
        'Interest rate updates',
        'Understand how interest rate changes affect your property journey.',
        ENotificationSetting.INTEREST_RATE_EMAIL,
        { pushSettingName: ENotificationSetting.INTEREST_RATE_PUSH },
      ),
      row(
        'Auction results VIC ',
        "Discover this week's auction outcomes and market trends.",
        ENotificationSetting.AUCTION_RESULT_EMAIL,
        { pushSettingName: ENotificationSetting.AUCTION_RESULT_PUSH },
      ),
      row(
        'News, guides & lifestyle',
        'Explore property news, buying tips, and living inspiration.',
        ENotificationSetting.NGL_EMAIL,
      ),
      row(
        'Breaking news',
        'Get up-to-the-minute updates on major property market events.',
        ENotificationSetting.BREAKING_NEWS_EMAIL,
      ),
      row(
        'Partner announcements',
        'Hear about the latest offers, competitions and products.',
        ENotificationSetting.PARTNER_ANNOUNCE_EMAIL,
      ),
    ],
  },
]
