import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { Sponsor } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { AgencyStrip } from '#/ui/pictures/AgencyStrip'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = {
  /** Whether the agency is named. */
  showBrandingTab: boolean
  fullAddress: string
  gnafId: string
  seoSlug: string
  agencyData?: Maybe<Sponsor>
  /** Whether the user has said to own the home. */
  isOwner: boolean
  /** Told when the form opens. */
  matomoFn: () => void
  /** Told when the form has been sent. */
  submitMatomoFn: (firstName: string, phone: string, email: string, isOwner: boolean) => void
  eventCategory: string
  isDisplaySaleIcon?: boolean
  contentContainerStyle?: StyleProp<ViewStyle>
  appraisalBtnContainerStyle?: StyleProp<ViewStyle>
  appraisalBtnTextStyle?: StyleProp<TextStyle>
  titleTextStyle?: StyleProp<TextStyle>
  descriptionTextStyle?: StyleProp<TextStyle>
}

/** Offers the owner of a home to have it appraised by an agent. */
export function GetAppraisal({
  showBrandingTab,
  fullAddress,
  gnafId,
  seoSlug,
  agencyData,
  isOwner,
  matomoFn,
  submitMatomoFn,
  eventCategory,
  isDisplaySaleIcon = true,
  contentContainerStyle,
  appraisalBtnContainerStyle,
  appraisalBtnTextStyle,
  titleTextStyle,
  descriptionTextStyle,
}: Props) {
  const logo = agencyData?.logoResultsUrl ?? ''
  const brandColor = agencyData?.agencyBackgroundColor ?? ''
  const agencyName = agencyData?.agencyName ?? ''

  const openForm = () => {
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.OFF_MARKET_APPRAISAL_FORM,
      formProps: {
        gnafId,
        seoSlug,
        showBrandingTab,
        brandColor,
        brandImage: logo,
        onClose: () => {},
        agencyName,
        isOwner,
        submitMatomoFn,
        eventCategory,
      },
    })
    matomoFn()
  }

  return (
    <View style={styles.card}>
      {showBrandingTab && logo !== '' && (
        <AgencyStrip logo={logo} color={brandColor} name={agencyName} />
      )}
      <View style={[styles.content, contentContainerStyle]}>
        <View style={styles.titleRow}>
          {isDisplaySaleIcon && <Icon iconName={iconConstants.sale} size={24} />}
          <TextView
            title={`${AppStrings.thinkingOfSelling} ${fullAddress}?`}
            containerStyle={styles.shrinking}
            style={[styles.title, titleTextStyle]}
            role="heading"
          />
        </View>
        <TextView
          title={AppStrings.appraisalDescription}
          style={[styles.text, descriptionTextStyle]}
        />
        <Button
          buttonTitle={AppStrings.getAppraisalNow}
          buttonTitleStyle={[styles.buttonTitle, appraisalBtnTextStyle]}
          containerStyle={[styles.button, appraisalBtnContainerStyle]}
          onPress={openForm}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { margin: 16, borderRadius: 12, backgroundColor: AppColors.white, overflow: 'hidden' },
  content: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  titleRow: { flexDirection: 'row', gap: 10 },
  shrinking: { flexShrink: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 26 },
  text: { fontSize: 16, lineHeight: 22 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginTop: 4,
    backgroundColor: AppColors.white,
  },
  buttonTitle: { color: AppColors.primary },
})
