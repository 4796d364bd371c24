/*
 * Shows a fixed list of articles as a row of cards and opens the pressed one in the app's web
 * view. The list is part of the code, so there is no loading, empty or failed state to handle.
 * Each entry passes through `CardRow` to an `ArticleCard`, which formats the date and builds the
 * address to open.
 */
import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages, homeLatestNewsWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { HIDE_HEADER_FOOTER, WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { ImageView } from '#/ui/pictures/ImageView'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection } from '#/ui/sections/HomeSection'
import { TextView } from '#/ui/text/TextView'

/**
 * `publishedAt` is an ISO time in UTC, but it is formatted in the device's time zone.
 * '2024-09-02T02:52:00.000Z' reads 2 September 2024 in Sydney and 1 September 2024 in New York.
 */
type Article = { picture: string; title: string; link: string; publishedAt: string }

const author = AppStrings.tarnwick.toUpperCase()

/**
 * `link` also serves as the key of a card, so no two entries may share one. The entries stand
 * newest first, and nothing here sorts them: a new article has to be put in its place.
 */
const articles: Article[] = [
  {
    picture: ConstImages.article1,
    title: 'Choosing the right agent to sell your property',
    link: WebLinks.agentArticle1,
    publishedAt: '2025-01-06T03:00:00.000Z',
  },
  {
    picture: ConstImages.article2,
    title: 'Real estate conveyancing: how does the legal transfer of property ownership work?',
    link: WebLinks.agentArticle2,
    publishedAt: '2024-09-02T02:52:00.000Z',
  },
  {
    picture: ConstImages.article3,
    title: 'How seriously should you take price guides?',
    link: WebLinks.agentArticle3,
    publishedAt: '2023-09-14T01:30:00.000Z',
  },
  {
    picture: ConstImages.article4,
    title: 'Property Valuation vs. Appraisal: The differences you need to know',
    link: WebLinks.agentArticle4,
    publishedAt: '2023-04-23T02:25:00.000Z',
  },
]

/** Advice for those who look for an agent. */
export const LatestArticles = () => (
  <HomeSection heading={AppStrings.latestArticlesSubheading}>
    <CardRow
      data={articles}
      getKey={({ link }) => link}
      cardWidth={homeLatestNewsWidth}
      gap={15}
      renderCard={(article) => <ArticleCard article={article} />}
    />
  </HomeSection>
)

function ArticleCard({ article }: { article: Article }) {
  const { picture, title, link, publishedAt } = article

  // The suffix is appended as it is, with no separator added here, and only for opening; the
  // card's key remains the bare link.
  const open = () =>
    guarded('/LatestArticles/navigate', () =>
      NavigationService.navigate(RouteNames.commonWebView, { url: `${link}${HIDE_HEADER_FOOTER}` }),
    )

  return (
    <Touchable style={styles.card} activeOpacity={0.8} onPress={open}>
      <ImageView imageSource={{ uri: picture }} size="custom" style={styles.picture} />
      <TextView title={title} style={styles.title} numberOfLines={2} />
      <TextView
        title={`${formatPublicationDate(publishedAt)} by ${author}`}
        style={styles.source}
      />
    </Touchable>
  )
}

/** "6 January 2025" */
export const formatPublicationDate = (text: string): string => dayjs(text).format('D MMMM YYYY')

/**
 * The card, the picture and the `cardWidth` given to the row share one constant. Change them
 * together, or the row would reckon with a width that the cards do not have.
 */
const styles = StyleSheet.create({
  card: { width: homeLatestNewsWidth, gap: 8 },
  picture: { width: homeLatestNewsWidth, height: 155, borderRadius: 12 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  source: { fontSize: 13, lineHeight: 18, color: AppColors.subTitleGray },
})
