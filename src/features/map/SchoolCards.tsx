import { ScrollView, StyleSheet, View } from 'react-native'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants, iconFrames } from '#/theme/icons'
import { widthScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { Icon } from '#/ui/pictures/Icon'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { EDisclaimerIsFrom, EducationInfo } from './EducationInfo'
import { trackListingSchoolOutLink } from './map-analytics'
import { type SchoolPreview, setSchoolPreviewData } from './map-slices'

export { EDisclaimerIsFrom, EducationInfo }

/** The schools whose catchments were searched, over the lower part of the map. */
export function MapSchoolCard() {
  const schools = useAppSelector((state) => state.listingSrMap.schoolPreviewData)
  const dispatch = useAppDispatch()
  const [sheet, { snapToIndex, closeSheet, onChange, setCurrentSheet }] = useCustomBottomSheet()
  const [first] = schools ?? []
  if (!first) return null

  const openDisclaimer = () => {
    setCurrentSheet(actionSheetType.educationInfo)
    snapToIndex(1)
  }

  const openSchoolGuide = () => {
    NavigationService.navigate(RouteNames.commonWebView, { url: AppStrings.seeMoreURL })
    closeSheet()
    try {
      trackListingSchoolOutLink()
    } catch (error) {
      logError({ error, eventName: '/ListingNearbySchool/onCLickonLinkMatomofn' })
    }
  }

  return (
    <>
      <View style={styles.overlay}>
        <ScrollView style={styles.cards} contentContainerStyle={styles.column}>
          {schools.map((school) => (
            <SchoolCard
              key={`${school.title}, ${school.subTitle}`}
              school={school}
              onClose={() => dispatch(setSchoolPreviewData([]))}
              onPressInfo={openDisclaimer}
            />
          ))}
        </ScrollView>
      </View>
      <CustomBottomSheet
        ref={sheet}
        label={AppStrings.educationInfoTitle}
        handleSheetChanges={onChange}
      >
        <EducationInfo
          isFrom={EDisclaimerIsFrom.MAP}
          state={first.state}
          isBoundaryHidden={first.isBoundaryHidden}
          onPressGoodSchoolGuide={openSchoolGuide}
        />
      </CustomBottomSheet>
    </>
  )
}

type CardProps = { school: SchoolPreview; onClose: () => void; onPressInfo: () => void }

const SchoolCard = ({ school, onClose, onPressInfo }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.facts}>
      <View style={styles.heading}>
        <Icon
          iconName={iconConstants.schoolPin}
          width={50}
          height={57}
          viewBox={iconFrames.schoolPin}
          containerStyle={styles.pin}
        />
        <View style={styles.names}>
          <TextView title={school.title} style={styles.title} numberOfLines={1} />
          <TextView title={school.subTitle} style={styles.place} numberOfLines={1} />
        </View>
      </View>
      <View style={styles.labels}>
        {school.type.filter(Boolean).map((type) => (
          <Label key={type} text={type} />
        ))}
      </View>
    </View>
    <View style={styles.buttons}>
      <Icon
        iconName={iconConstants.crossIcon}
        size={24}
        color={AppColors.blackShade1}
        isDisabled={false}
        onPress={onClose}
      />
      <Icon
        iconName={iconConstants.infoCircle}
        size={20}
        color={AppColors.blackShade1}
        isDisabled={false}
        onPress={onPressInfo}
        aria-label={AppStrings.educationInfoTitle}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  // As high as the map, so that many schools scroll instead of leaving it.
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: widthScale(80),
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  cards: { flexGrow: 0 },
  column: { alignItems: 'center', gap: 8, paddingVertical: 4 },
  card: {
    flexDirection: 'row',
    gap: 12,
    width: WIDTH - 30,
    minHeight: 119,
    padding: 14,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  facts: { flex: 1, gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pin: { width: 47, height: 47, alignItems: 'center', justifyContent: 'center' },
  names: { flex: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16 },
  place: { fontSize: 12, color: AppColors.subTitleGray },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  buttons: { alignItems: 'center', justifyContent: 'space-between' },
})
