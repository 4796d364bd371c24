export { AppColors } from './palette'
export {
  EListingStatus,
  getColors,
  tabSelectedForMatomo,
} from './status-badges'
