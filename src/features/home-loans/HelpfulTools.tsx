import { ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import type { IconName } from '#/theme/icons'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import type { Target } from './targets'

export type HelpfulToolCard = {
  iconName: IconName
  title: string
  subTitle?: string
  buttonTitle: string
  target: Target
}

type Props<Card> = {
  heading: string
  cards: readonly Card[]
  onPress: (card: Card) => void
}

/** Tools that help with the next step, side by side. */
export const HelpfulTools = <Card extends HelpfulToolCard>({
  heading,
  cards,
  onPress,
}: Props<Card>) => (
  <View style={styles.section}>
    <KorText text={heading} style={styles.heading} role="heading" />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tiles}
    >
      {cards.map((card) => (
        <Tiles key={card.title} {...card} onPressButton={() => onPress(card)} />
      ))}
    </ScrollView>
  </View>
)

type TileProps = Omit<HelpfulToolCard, 'target'> & { onPressButton: () => void }

const Tiles = ({ iconName, title, subTitle, buttonTitle, onPressButton }: TileProps) => (
  <View style={styles.tile}>
    <Icon iconName={iconName} size={32} color={AppColors.primary} />
    <View style={styles.texts}>
      <KorText text={title} style={styles.title} />
      <KorText text={subTitle} style={styles.subTitle} />
    </View>
    <Button
      buttonTitle={buttonTitle}
      buttonTitleStyle={styles.buttonTitle}
      containerStyle={styles.button}
      activeOpacity={0.9}
      onPress={onPressButton}
    />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 24, paddingVertical: 24 },
  heading: {
    paddingHorizontal: 16,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
    color: AppColors.quaternary,
  },
  tiles: { gap: 20, paddingHorizontal: 16 },
  tile: {
    width: 260,
    gap: 24,
    padding: 24,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: AppColors.whiteShade2,
    backgroundColor: AppColors.white,
  },
  /** Lines up the buttons of all tiles. */
  texts: { flexGrow: 1, gap: 8 },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.blackColor,
  },
  subTitle: { fontSize: 14, lineHeight: 20 },
  button: { padding: 0, borderWidth: 0, backgroundColor: AppColors.transparent },
  buttonTitle: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, color: AppColors.primary },
})
