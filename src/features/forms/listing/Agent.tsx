import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { formatPhoneNumber } from '#/ui/display/formats'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { KorText } from '#/ui/text/KorText'
import { CircularAgentPlaceholder } from './CircularAgentPlaceholder'
import { callNumber, sendSMSToAgent } from './contact'

type Props = {
  /** The address of a photo. */
  image?: Maybe<string>
  name?: string
  agentNumber?: Maybe<string>
  agentContainerStyle?: StyleProp<ViewStyle>
  phoneIconColor?: string
  onPressNavigate?: () => void
  /** Without it photo and name lead nowhere. */
  agentProfileLink?: Maybe<string>
  /** Runs after a call has been started. */
  matamofn?: () => void
  canSMSAgent?: boolean
  /** Of the listing that a message is about. */
  propertyUrl?: string
  sendAddressToSMS?: string
  /** Runs after the messaging app has been opened. */
  smsMatomoFn?: () => void
}

/** An agent to call or to text. The number shows in full once it has been pressed. */
export function Agent({
  image,
  name: givenName,
  agentNumber,
  agentContainerStyle,
  phoneIconColor = AppColors.primary,
  onPressNavigate,
  agentProfileLink,
  matamofn,
  canSMSAgent = false,
  propertyUrl,
  sendAddressToSMS = '',
  smsMatomoFn,
}: Props) {
  const name = decodeHtmlEntities(givenName)
  const [isRevealed, setIsRevealed] = useState(false)
  const profile = {
    disabled: !agentProfileLink,
    accessibilityRole: agentProfileLink ? ('link' as const) : undefined,
    onPress: onPressNavigate,
  }

  const onPressCall = () =>
    guarded('/Agent/onPressCall', async () => {
      if (!isRevealed) return setIsRevealed(true)
      const call = callNumber(agentNumber)
      matamofn?.()
      await call
    })

  const onPressSMS = () =>
    guarded('/Agent/onPressSMS', () => {
      if (!propertyUrl) return
      sendSMSToAgent(
        agentNumber,
        `${sendAddressToSMS}\n${propertyUrl}\n\n<Please type your name and enquiry here>`,
      )
      smsMatomoFn?.()
    })

  const number = formatPhoneNumber(agentNumber ?? '')

  return (
    <View style={[styles.row, agentContainerStyle]}>
      <Touchable {...profile} accessible={false} tabIndex={-1} aria-hidden>
        {image ? (
          <ImageView
            imageSource={{ uri: image }}
            size="custom"
            style={styles.photo}
            resizeMode="cover"
          />
        ) : (
          <CircularAgentPlaceholder text={name} containerStye={styles.photo} />
        )}
      </Touchable>
      {name ? (
        <View style={styles.texts}>
          <Touchable {...profile}>
            <KorText text={name} style={styles.name} />
          </Touchable>
          {agentNumber ? (
            <View style={styles.buttons}>
              <Touchable
                style={styles.button}
                aria-label={isRevealed ? `Call ${name}, ${number}` : `Show the number of ${name}`}
                onPress={onPressCall}
              >
                <Icon iconName={iconConstants.phone01} size={18} color={phoneIconColor} />
                <KorText
                  text={isRevealed ? number : `${number.slice(0, 5)}...`}
                  containerStyle={styles.numberSpace}
                  style={styles.number}
                  numberOfLines={1}
                />
              </Touchable>
              {canSMSAgent && (
                <Touchable style={styles.button} aria-label={`Text ${name}`} onPress={onPressSMS}>
                  <Icon iconName={iconConstants.sms} size={22} color={phoneIconColor} />
                </Touchable>
              )}
            </View>
          ) : null}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 64, height: 64, borderRadius: 32 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 8 },
  name: { fontFamily: FONT_FAMILY.SANS_MEDIUM, lineHeight: 20, color: AppColors.primary },
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  numberSpace: { flexShrink: 1 },
  number: { fontSize: 14, lineHeight: 20 },
})
