import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { fontScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type PopupProps = {
  barHeight: number
  /** The list begins with the notice that it has no homes, or only some from around. */
  hasNotice: boolean
  onPressClose: () => void
}

/** What stays free below the bar: the tabs with the order of the list, or with its notice. */
const clearance = { controls: 96, notice: 240 }

/** Floats over the results until it is closed or the search is saved. */
export const SearchSavePopup = ({ barHeight, hasNotice, onPressClose }: PopupProps) => (
  <View
    style={[styles.popup, { top: barHeight + (hasNotice ? clearance.notice : clearance.controls) }]}
  >
    <View style={styles.popupHeader}>
      <TextView
        title="Save your property search for later"
        containerStyle={styles.fill}
        style={styles.popupTitle}
      />
      <Icon
        iconName={iconConstants.closeIcon}
        size={20}
        color={AppColors.blackShade1}
        isDisabled={false}
        onPress={onPressClose}
      />
    </View>
    <TextView
      title="Click 'Save search' to get alerts when new properties match your criteria."
      style={styles.text}
    />
  </View>
)

type HeadingProps = { isVisible: boolean; onClose: () => void }

/** Tells that the results are those of the affordability search, and how to keep them. */
export const AffordableSaveSearchHeading = ({ isVisible, onClose }: HeadingProps) =>
  isVisible ? (
    <View style={styles.heading}>
      <Icon iconName={iconConstants.infoCircle} size={24} color={AppColors.primary} />
      <TextView
        title={AppStrings.affordabilitySaveSearchHeading}
        containerStyle={styles.fill}
        style={styles.text}
      />
      <Touchable onPress={onClose}>
        <TextView title={AppStrings.close} style={styles.close} />
      </Touchable>
    </View>
  ) : null

const styles = StyleSheet.create({
  fill: { flex: 1 },
  popup: {
    position: 'absolute',
    left: 15,
    right: 15,
    zIndex: 2,
    gap: 4,
    padding: 16,
    borderRadius: 8,
    backgroundColor: AppColors.white,
    shadowColor: AppColors.darkColor,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
    elevation: 5,
  },
  popupHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  popupTitle: {
    fontSize: fontScale(16),
    lineHeight: fontScale(20),
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: AppColors.bubbles,
  },
  text: { fontSize: fontScale(14), lineHeight: fontScale(18) },
  close: {
    fontSize: fontScale(14),
    lineHeight: fontScale(18),
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    color: AppColors.primary,
  },
})
