import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { DisclaimerInfo } from '#/features/property-sections/DisclaimerInfo'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { PropertyEstimationModal, usePartnerLogo } from './PropertyEstimationModal'

type Props = {
  estDetails: Maybe<OrbelDetailRecord>
  isShowCoreLogicLogo?: boolean
  /** Of the button, which is left out without it. */
  title?: string
  mainContainerStyle?: StyleProp<ViewStyle>
}

/** Whose data the estimates around it are made of, with a way to read more. */
export function PropertyAndPriceEstimationInfo({
  estDetails,
  isShowCoreLogicLogo = false,
  title = '',
  mainContainerStyle,
}: Props) {
  const [sheet, { snapToIndex, onChange, setCurrentSheet }] = useCustomBottomSheet()
  const logo = usePartnerLogo(estDetails)

  const open = () => {
    setCurrentSheet(actionSheetType.propertyEstimation)
    snapToIndex()
  }

  return (
    <View style={[styles.row, mainContainerStyle]}>
      {isShowCoreLogicLogo && logo !== '' && (
        <ThirdPartyLogo
          imageSource={{ uri: logo }}
          containerStyle={styles.logo}
          onPress={open}
          aria-label="Data partner"
        />
      )}
      {title !== '' && (
        <DisclaimerInfo
          disclaimerText={title}
          iconSize={18}
          iconColor={AppColors.infoCircleStroke}
          textStyle={styles.title}
          onPress={open}
        />
      )}
      <CustomBottomSheet
        ref={sheet}
        label={AppStrings.estimateInformation}
        handleSheetChanges={onChange}
      >
        <PropertyEstimationModal estDetails={estDetails} />
      </CustomBottomSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 24,
    marginTop: 32,
  },
  logo: { marginVertical: 0 },
  title: { color: AppColors.infoCircleStroke },
})
