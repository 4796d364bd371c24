import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { HalvoLogo } from '#/ui/pictures/HalvoLogo'
import { Icon } from '#/ui/pictures/Icon'
import { Image } from '#/ui/pictures/Image'
import { TextView } from '#/ui/text/TextView'

/** Where the panel was opened: over the results map or on a property's page. */
export const EDisclaimerIsFrom = { MAP: 'MAP', DETAIL: 'DETAIL' } as const
export type EDisclaimerIsFrom = (typeof EDisclaimerIsFrom)[keyof typeof EDisclaimerIsFrom]

type Props = {
  /** The code of the school's state. */
  state?: string
  isFrom?: EDisclaimerIsFrom | ''
  /** The school has no catchment that the map could show. */
  isBoundaryHidden?: boolean
  onPressGoodSchoolGuide?: () => void
}

/** Where the school information comes from, and how far to trust it. */
export const EducationInfo = ({
  state = '',
  isFrom = '',
  isBoundaryHidden = false,
  onPressGoodSchoolGuide,
}: Props) => (
  <View style={styles.panel}>
    <View style={styles.header}>
      <Icon iconName={iconConstants.infoCircle} size={24} color={AppColors.primary} />
      <TextView
        title={AppStrings.educationInfoTitle}
        containerStyle={styles.shrinking}
        style={styles.title}
        role="heading"
      />
    </View>
    {piecesOf(isFrom, isBoundaryHidden, state).map((piece) => {
      if (piece === 'source') return <Source key={piece} onPressGuide={onPressGoodSchoolGuide} />
      const { text, style } = notes[piece]
      return (
        <TextView
          key={piece}
          title={text}
          containerStyle={piece === 'noCatchment' ? styles.notice : styles.piece}
          style={[styles.text, style]}
        />
      )
    })}
    <View style={styles.logos}>
      <HalvoLogo />
      <Touchable
        onPress={onPressGoodSchoolGuide}
        accessibilityRole="link"
        aria-label={AppStrings.goodSchoolGuide}
      >
        <Image
          source={{ uri: ConstImages.goodSchools }}
          contentFit="contain"
          style={styles.guideLogo}
        />
      </Touchable>
    </View>
  </View>
)

type Piece = 'source' | keyof typeof notes

function piecesOf(isFrom: string, isBoundaryHidden: boolean, state: string): Piece[] {
  if (isFrom === EDisclaimerIsFrom.MAP) {
    return isBoundaryHidden
      ? ['noCatchment', 'source', 'radius', 'accuracy']
      : ['source', 'thirdParty', 'accuracy']
  }
  if (isFrom !== EDisclaimerIsFrom.DETAIL) return []
  return state === 'WA' ? ['source', 'accuracy'] : ['source', 'thirdParty', 'accuracy']
}

const Source = ({ onPressGuide }: { onPressGuide?: () => void }) => (
  <View style={styles.piece}>
    <Text style={styles.text}>
      {`${AppStrings.educationInfoTitle}\u00a0${AppStrings.providedBy}\u00a0`}
      <Text style={styles.link} onPress={onPressGuide} role="link">
        {AppStrings.goodSchoolGuide}
      </Text>
      .
    </Text>
  </View>
)

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 24, backgroundColor: AppColors.bubbles },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20 },
  piece: { marginTop: 20 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.blackColor,
  },
  medium: { fontFamily: FONT_FAMILY.SANS_MEDIUM },
  semiBold: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD },
  link: { fontFamily: FONT_FAMILY.SANS_MEDIUM, textDecorationLine: 'underline' },
  notice: {
    marginVertical: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.quinary,
    backgroundColor: AppColors.primaryBackgroundColor,
  },
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
  },
  guideLogo: { width: 79, height: 32 },
})

const notes = {
  noCatchment: { text: AppStrings.schoolZone, style: undefined },
  radius: { text: AppStrings.noData, style: styles.medium },
  thirdParty: { text: AppStrings.thirdParty, style: styles.semiBold },
  accuracy: { text: AppStrings.accuracy, style: undefined },
}
