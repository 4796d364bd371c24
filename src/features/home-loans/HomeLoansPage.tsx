import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { homeLoandPageView } from '#/features/forms/brokers/broker-analytics'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { ImageView } from '#/ui/pictures/ImageView'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { KorText } from '#/ui/text/KorText'
import { HomeLoanCategoryTabs } from './HomeLoanCategoryTabs'
import { HomeLoanFAQ } from './HomeLoanFAQ'
import { HomeLoanGuide } from './HomeLoanGuide'
import {
  type Banner,
  getFreeExpertAdviceBanner,
  getHomeLoanPageTitle,
  HOME_LOAN_CATEGORIES,
  HomeLoanCategory,
} from './home-loan-categories'
import { STEP_BY_STEP_GUIDE } from './home-loan-guides'
import { HOME_LOAN_FAQS } from './home-loan-questions'
import { HOME_LOAN_PARALLAX_STEPS } from './home-loan-steps'
import { IconHeading } from './IconHeading'
import { ParallaxStepper } from './ParallaxStepper'
import { openBrokerForm, openBrokerPage, openPage } from './targets'

/** Help with home loans, by what the loan is for. */
export function HomeLoansPage() {
  const [selected, setSelected] = useState<HomeLoanCategory>(HomeLoanCategory.FirstHome)
  useStatusBarEffect(false)
  useEffect(() => {
    const { title, url } = getHomeLoanPageTitle(selected)
    homeLoandPageView(title, url)
  }, [selected])

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
    >
      <ImageView
        imageSource={{ uri: ConstImages.homeLoanHeroImage }}
        size="fill"
        imageContainer={styles.hero}
      />
      <View style={styles.intro}>
        <KorText text={AppStrings.homeLoanHeaderText} style={styles.title} role="heading" />
        <KorText text={AppStrings.homeLoanHeaderSubText} style={styles.text} />
      </View>
      <HomeLoanCategoryTabs
        selectedCategory={selected}
        setSelectedCategory={setSelected}
        onPressAdvice={openBrokerPage}
      />
      {HOME_LOAN_CATEGORIES.map(
        (category) =>
          category.key === selected && (
            <ParallaxStepper
              key={category.key}
              category={category}
              steps={HOME_LOAN_PARALLAX_STEPS[category.key]}
            />
          ),
      )}
      <ExpertAdviceBanner {...getFreeExpertAdviceBanner(selected)} />
      <HomeLoanGuide {...STEP_BY_STEP_GUIDE[selected]} />
      {selected === HomeLoanCategory.FirstHome && <QuestionPage />}
      <HomeLoanFAQ key={selected} questions={HOME_LOAN_FAQS[selected]} />
    </ScrollView>
  )
}

const ExpertAdviceBanner = ({ title, subtitle, buttonText }: Banner) => (
  <View style={styles.banner}>
    <KorText text={title} style={styles.bannerTitle} role="heading" />
    <KorText text={subtitle} style={styles.text} />
    <SubmitButton title={buttonText} onPress={() => openBrokerForm({ isReported: true })} />
  </View>
)

/** Leads to the site's page of questions. */
const QuestionPage = () => (
  <View>
    <ImageView
      imageSource={{ uri: ConstImages.homeLoanFaqs }}
      size="fill"
      imageContainer={styles.questionPicture}
    />
    <View style={styles.questions}>
      <IconHeading iconName={iconConstants.filesearch02} text={AppStrings.homeLoanQuestHeading} />
      <KorText text={AppStrings.homeLoanQuestDescription} style={styles.text} />
      <Button
        buttonTitle={AppStrings.homeLoanViewFaqs}
        buttonTitleStyle={styles.outlinedTitle}
        containerStyle={styles.outlined}
        onPress={() => openPage(WebLinks.homeLoanFAQ)}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { paddingBottom: 24 },
  hero: { height: 210 },
  intro: { gap: 8, padding: 16, paddingTop: 24 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 26,
    lineHeight: 32,
    color: AppColors.blackColor,
  },
  text: { fontSize: 15, lineHeight: 22 },
  banner: {
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: AppColors.primaryBackgroundColor,
  },
  bannerTitle: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.blackColor,
  },
  questionPicture: { height: 200 },
  questions: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  outlined: { borderColor: AppColors.primary, backgroundColor: AppColors.white },
  outlinedTitle: { color: AppColors.primary },
})
