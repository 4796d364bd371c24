import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = { title: string; subTitle: string; children?: ReactNode }

/** Says why there are no homes to show. */
export const NoPropertiesMatching = ({ title, subTitle, children }: Props) => (
  <View style={styles.panel}>
    <Icon iconName={iconConstants.infoCircle} size={22} color={AppColors.infoCircleStroke} />
    <View style={styles.texts}>
      <TextView title={title} style={styles.title} />
      <TextView title={subTitle} style={styles.subTitle} />
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    width: '94%',
    flexDirection: 'row',
    gap: 12,
    marginVertical: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1, gap: 8 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  subTitle: { fontSize: 14, lineHeight: 18 },
})
