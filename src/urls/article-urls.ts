/*
 * Reads and writes the URLs of articles, authors, article categories and article searches. The
 * readers check the kind of URL, cut the path at its slashes and return the decoded query as an
 * object. The writers, apart from the search, append a query string that is already encoded. Pages
 * stand in the path, not in the query.
 */
import { isSubCategory, isSubCategoryOf } from './article-categories'
import { decodeQueryParams, type QueryParams, removeEmptyValues, splitUrl } from './query-params'
import { slugify, slugToName } from './slugs'
import { UrlType } from './url-type'
import { toWholeNumber } from './whole-numbers'

/**
 * Readers hand out a decoded object here while writers expect a string, so a result with a query
 * can't go straight back into a writer.
 */
type ReadQuery = { queryParams?: QueryParams }
/** Writers take the query as it shall stand in the URL. */
type WrittenQuery = { queryParams?: string }

type ArticleDetail = { articleSlug: string }
type AuthorDetail = { name: string; id: number; page?: number }
type ArticleCategory = { categorySlug: string; subCategorySlug: string; page?: number }
type ArticleSearch = { categorySlug: string; queryParams?: QueryParams }

const authorBaseUrl = '/author'

const writeQuery = (query: string | undefined) => (query ? `?${query}` : '')
/**
 * Page 0 and a missing page both add nothing; page 3 adds "3/".
 */
const writePage = (page: number | undefined) => (page ? `${page}/` : '')

/** The editorial pages of the web site. */
export const Article = {
  baseUrl: '/news/',
  authorBaseUrl,

  getArticleDetailDataFromUrl(url: string): (ArticleDetail & ReadQuery) | undefined {
    const { path, query } = splitUrl(url)
    // For "/news/some-title/" the pieces are "", "news", "some-title" and "", hence the two
    // skipped places.
    const [, , articleSlug = ''] = path.split('/')
    // "/news/vic/" has the shape of an article too, but "vic" is a subcategory, so such slugs are
    // ruled out.
    const isArticle =
      UrlType.isArticleDetailNewStructure(url) && !isSubCategory(slugify(articleSlug))
    if (!isArticle) return undefined
    return removeEmptyValues({ articleSlug, queryParams: decodeQueryParams(query) })
  },

  getArticleDetailUrlFromData(data: Partial<ArticleDetail> & WrittenQuery): string | undefined {
    return data.articleSlug
      ? `/news/${data.articleSlug}/${writeQuery(data.queryParams)}`
      : undefined
  },

  getAuthorDetailDataFromUrl(url: string): (AuthorDetail & ReadQuery) | undefined {
    if (!UrlType.isAuthorDetail(url)) return undefined
    const { path, query } = splitUrl(url)
    const [, , author = '', page] = path.split('/')
    // The id follows the last hyphen: in "jane-doe-17" idStart is 9, the id 17 and the name comes
    // from "jane-doe". Without a whole number there, the URL is refused.
    const idStart = author.lastIndexOf('-') + 1
    const id = toWholeNumber(author.slice(idStart))
    if (id === undefined) return undefined
    return removeEmptyValues({
      name: slugToName(author.slice(0, idStart - 1)),
      id,
      page: toWholeNumber(page) || undefined,
      queryParams: decodeQueryParams(query),
    })
  },

  getAuthorDetailUrlFromData: (data: AuthorDetail & WrittenQuery) =>
    `${authorBaseUrl}/${slugify(data.name)}-${data.id}/${writePage(data.page)}${writeQuery(data.queryParams)}`,

  getArticleCategoryDataFromUrl(url: string): (ArticleCategory & ReadQuery) | undefined {
    if (!UrlType.isArticleCategory(url)) return undefined
    const { path, query } = splitUrl(url)
    // Here the category is the first segment, the subcategory the second and the page, if there is
    // one, the third.
    const [, category, subCategory, page] = path.split('/')
    return removeEmptyValues({
      categorySlug: slugify(category),
      subCategorySlug: slugify(subCategory),
      page: toWholeNumber(page) || undefined,
      queryParams: decodeQueryParams(query),
    })
  },

  getArticleCategoryUrlFromData(data: ArticleCategory & WrittenQuery): string | undefined {
    const category = slugify(data.categorySlug)
    const subCategory = slugify(data.subCategorySlug)
    // A pair that doesn't belong together has no page, so "news" with "finance" gives undefined.
    // The check runs on the slugs, so display names may be passed in as well.
    if (!isSubCategoryOf(category, subCategory)) return undefined
    return `/${category}/${subCategory}/${writePage(data.page)}${writeQuery(data.queryParams)}`
  },

  getArticleSearchDataFromUrl(url: string): ArticleSearch | undefined {
    if (!UrlType.isArticleSrPage(url)) return undefined
    const { path, query } = splitUrl(url)
    return { categorySlug: slugify(path.split('/')[1]), queryParams: decodeQueryParams(query) }
  },

  getArticleSearchUrlFromData({ categorySlug, queryParams }: ArticleSearch): string | undefined {
    // A search without words has no URL. Of the query, only the words and the category are
    // written; other keys are dropped.
    if (!queryParams?.query) return undefined
    const category = queryParams.category ? `&category=${queryParams.category}` : ''
    return `/${slugify(categorySlug)}/search/?query=${queryParams.query}${category}`
  },
}
