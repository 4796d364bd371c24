import { StyleSheet, View } from 'react-native'
import { homeLoanBrokers } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { Image } from '#/ui/pictures/Image'
import { KorText } from '#/ui/text/KorText'
import { getBrokerPage } from './broker-enquiry'
import { Broker, getBrokerName } from './home-loan-brokers'

const brokerLooks = {
  [Broker.ZADIZI]: {
    color: AppColors.darkColor,
    logo: iconConstants.zadizi,
    logoWidth: 91,
    pictures: [ConstImages.zadiziAgent],
  },
  [Broker.DEVAD]: {
    color: AppColors.darkScarlet,
    logo: iconConstants.devad,
    logoWidth: 120,
    pictures: [ConstImages.devadAgent, ConstImages.devadAgent2],
  },
} as const

/** Who is going to call. */
export function BrokerHeader({ broker = Broker.DEVAD }: { broker?: Broker }) {
  const { color, logo, logoWidth, pictures } = brokerLooks[broker]
  const { staff } = homeLoanBrokers[broker]
  return (
    <>
      <Touchable
        style={[styles.band, { backgroundColor: color }]}
        accessibilityRole="link"
        aria-label={getBrokerName(broker)}
        onPress={() =>
          NavigationService.navigate(RouteNames.commonWebView, { url: getBrokerPage(broker) })
        }
      >
        <Icon
          iconName={logo}
          size={logoWidth}
          noStroke
          fillColor={AppColors.white}
          containerStyle={styles.logo}
        />
      </Touchable>
      <View style={styles.intro}>
        <KorText text="Ready to see how much you could save?" style={styles.title} role="heading" />
        <View style={styles.staff}>
          {pictures.map((picture, index) => (
            <View key={staff[index]} style={styles.person}>
              <Image source={picture} style={styles.photo} />
              <KorText text={staff[index]} style={styles.name} />
              <KorText text="Mortgage Broker" style={styles.position} />
            </View>
          ))}
        </View>
        <KorText
          text="This short call helps you understand your realistic borrowing power, what to focus on next and what support you need to get buy ready."
          style={styles.text}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: 20 },
  /** The drawing is square, with the logo in the middle. */
  logo: { height: 28, justifyContent: 'center', overflow: 'hidden' },
  intro: { alignItems: 'center', gap: 20, padding: 16, paddingTop: 24 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  staff: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  person: { alignItems: 'center', flexShrink: 1 },
  photo: { width: 88, height: 88, marginBottom: 8, borderRadius: 44 },
  name: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 15, lineHeight: 20 },
  position: { fontSize: 13, lineHeight: 18, color: AppColors.iconColor },
  text: { fontSize: 14, lineHeight: 20 },
})
