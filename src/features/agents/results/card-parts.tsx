import { StyleSheet, View } from 'react-native'
import type { AgentAgency } from '#/core/agents/records'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { AgencyBanner } from '#/ui/pictures/AgencyBanner'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import { TextView } from '#/ui/text/TextView'

type BandProps = { agency: Pick<AgentAgency, 'logoFileName' | 'brandColour' | 'name'> }

/** The agency's logo on its colour. */
export const LogoBand = ({ agency: { logoFileName, brandColour, name } }: BandProps) =>
  logoFileName ? (
    <AgencyBanner
      logo={getProfilePicture(logoFileName)}
      color={brandColour}
      name={name}
      style={styles.band}
      logoStyle={styles.logo}
    />
  ) : null

type FigureProps = {
  label: string
  value: number | string | undefined
  isCentred?: boolean
}

export const Figure = ({ label, value, isCentred = false }: FigureProps) => (
  <View style={[styles.figure, isCentred && styles.centred]}>
    <TextView title={label} style={styles.figureLabel} />
    <TextView title={String(value || 0)} style={styles.figureValue} />
  </View>
)

type ButtonsProps = { onEnquire: () => void; onAskAppraisal?: () => void }

export const CardButtons = ({ onEnquire, onAskAppraisal }: ButtonsProps) => (
  <View style={styles.buttons}>
    <Button
      buttonTitle={AppStrings.enquiry}
      buttonTitleStyle={styles.enquireTitle}
      containerStyle={[styles.button, styles.enquire]}
      onPress={onEnquire}
    />
    {onAskAppraisal && (
      <Button
        buttonTitle={AppStrings.Appraisal}
        buttonTitleStyle={styles.appraisalTitle}
        containerStyle={[styles.button, styles.appraisal]}
        onPress={onAskAppraisal}
      />
    )}
  </View>
)

/** The looks that the cards of agents and agencies share. */
export const cardStyles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  body: { paddingTop: 16, paddingHorizontal: 16 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 20, lineHeight: 26 },
  subtitle: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
  figures: { flexDirection: 'row' },
})

const styles = StyleSheet.create({
  band: { height: 60, alignItems: 'center' },
  logo: { width: 160, height: 40, borderRadius: 0 },
  figure: { flex: 1, paddingRight: 8 },
  centred: { alignItems: 'center', paddingRight: 0 },
  figureLabel: { fontSize: 13, lineHeight: 18, color: AppColors.subTitleGray },
  figureValue: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  buttons: { flexDirection: 'row', gap: 8, padding: 16 },
  button: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center' },
  enquire: { flex: 1, borderColor: AppColors.blackColor, backgroundColor: AppColors.white },
  enquireTitle: { color: AppColors.blackColor },
  appraisalTitle: { textAlign: 'center' },
  appraisal: {
    flex: 2,
    borderColor: AppColors.readMoreColor,
    backgroundColor: AppColors.readMoreColor,
  },
})
