export { formatPrice as formatPriceForPriceEstimator } from '#/core/text/numbers'
