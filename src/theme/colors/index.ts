export { AppColors } from './palette'
export {
  EListingStatus,
  getColors,
  type StatusBadge,
  tabSelectedForMatomo,
} from './status-badges'
