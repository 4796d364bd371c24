import { ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { ImageView } from '#/ui/pictures/ImageView'
import { KorText } from '#/ui/text/KorText'
import {
  HOME_LOAN_CATEGORIES,
  HOME_LOAN_CATEGORY_CARDS,
  type HomeLoanCategory,
} from './home-loan-categories'

type Props = {
  selectedCategory: HomeLoanCategory
  setSelectedCategory: (category: HomeLoanCategory) => void
  onPressAdvice: () => void
}

/** What a loan can be for, and what the chosen purpose is about. */
export function HomeLoanCategoryTabs({
  selectedCategory,
  setSelectedCategory,
  onPressAdvice,
}: Props) {
  const { image, title, description, buttonTitle } = HOME_LOAN_CATEGORY_CARDS[selectedCategory]
  return (
    <View>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
      >
        {HOME_LOAN_CATEGORIES.map(({ key, label }) => {
          const isSelected = key === selectedCategory
          return (
            <Touchable
              key={key}
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={[styles.pill, isSelected && styles.selectedPill]}
              onPress={() => setSelectedCategory(key)}
            >
              <KorText text={label} style={[styles.pillText, isSelected && styles.selectedText]} />
            </Touchable>
          )
        })}
      </ScrollView>
      <View style={styles.card}>
        <ImageView
          imageSource={{ uri: image }}
          size="fill"
          imageContainer={styles.picture}
          resizeMode="cover"
        />
        <View style={styles.texts}>
          <KorText text={title} style={styles.title} role="heading" />
          <KorText text={description} style={styles.description} />
          <Button buttonTitle={buttonTitle} onPress={onPressAdvice} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  pills: { gap: 12, padding: 16 },
  pill: {
    paddingHorizontal: 16,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: AppColors.whiteShade2,
    backgroundColor: AppColors.white,
  },
  selectedPill: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  pillText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.quaternary,
  },
  selectedText: { color: AppColors.white },
  card: {
    marginHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: AppColors.whiteShade2,
    overflow: 'hidden',
  },
  picture: { height: 250 },
  texts: { gap: 12, padding: 16 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.blackColor,
  },
  description: { fontSize: 15, lineHeight: 22 },
})
