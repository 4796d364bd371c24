import { AppStrings } from '#/theme/strings'

const toOptions = (...labels: string[]) => labels.map((label) => ({ label, value: label }))

/** What the user can have to say about an estimate. */
export const topics = toOptions('Attribute', 'Feedback', 'Estimate')

const counts = toOptions('0', '1', '2', '3', '4', '5', '6', '7', '8', '9+')

/** What can be told about a home, by the names that the request has for it. */
export const homeQuestions = {
  propertyRelation: {
    title: AppStrings.relationshipToProperty,
    options: toOptions(
      'I own this property',
      "I live here but it's not mine",
      'This property belongs to someone I know',
      "I'm a real estate agent",
      'Other',
    ),
  },
  property: {
    title: AppStrings.propertyType,
    options: toOptions('House', 'Apartment', 'Unit', 'Townhouse', 'Land', 'Rural'),
  },
  bed: { title: AppStrings.bedLabel, options: counts },
  bath: { title: AppStrings.bathLabel, options: counts },
  car: { title: AppStrings.carLabel, options: counts },
  lockUpGarage: { title: AppStrings.lockUpGarage, options: counts },
  swimingPool: { title: AppStrings.swimmingPool, options: toOptions('Yes', 'No') },
  roofType: {
    title: AppStrings.roofType,
    options: toOptions(
      'Aluminium',
      'Concrete',
      'Fibro',
      'Iron/Colorbond',
      'Shingle',
      'Slate',
      'Tiles',
      'Other',
    ),
  },
  constructionType: {
    title: AppStrings.constructionType,
    options: toOptions(
      'Aluminium/Metal',
      'Brick Veneer',
      'Concrete',
      'Double Brick',
      'Fibro',
      'Stone',
      'Weatherboard/wood',
      'Other',
    ),
  },
}

export type HomeQuestion = keyof typeof homeQuestions

/** Any question may stay open. */
export type HomeAnswers = { [Question in HomeQuestion]?: string }
