/*
 * Ties each article category to its subcategories and answers two questions: whether a slug
 * belongs to a given category, and whether it is a subcategory of any.
 */
import {
  EArticleCategory,
  editorsPicksSubCategories,
  guidesAndInsightsSubCategories,
  halvoLivingSubCategories,
  moneyAndMarketsSubCategories,
  newsSubCategories,
} from './enums'

const subCategories = new Map<string, readonly string[]>([
  [EArticleCategory.news, newsSubCategories],
  [EArticleCategory.halvoLiving, halvoLivingSubCategories],
  [EArticleCategory.editorsPicks, editorsPicksSubCategories],
  [EArticleCategory.guidesAndInsights, guidesAndInsightsSubCategories],
  [EArticleCategory.moneyAndMarkets, moneyAndMarketsSubCategories],
])

/**
 * An unknown category gives false, just as a subcategory of another category does.
 */
export const isSubCategoryOf = (category: string, subCategory: string) =>
  subCategories.get(category)?.includes(subCategory) ?? false

export const isSubCategory = (slug: string) =>
  [...subCategories.values()].some((list) => list.includes(slug))
