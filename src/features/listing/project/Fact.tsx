import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import type { IconName } from '#/theme/icons'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { TextView } from '#/ui/text/TextView'

type Props = { iconName: IconName; iconColor?: string; title: string; text?: Maybe<string> }

/** A small heading with its icon, and what it says below. */
export const Fact = ({ iconName, iconColor, title, text }: Props) => (
  <View style={styles.fact}>
    <SectionHeader
      leftIconName={iconName}
      leftIconSize={20}
      leftIconColor={iconColor}
      titleText={title}
      titleTextStyle={styles.title}
    />
    {text ? <TextView title={text} style={styles.text} /> : null}
  </View>
)

const styles = StyleSheet.create({
  fact: { gap: 8 },
  title: { fontSize: 16, lineHeight: 20, color: AppColors.darkColor },
  text: { fontSize: 16, lineHeight: 20, color: AppColors.iconColor },
})
