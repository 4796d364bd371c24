import dayjs from 'dayjs'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)

/** The date library as it is where dates are read as UTC: modules load when they are first used. */
export { dayjs }
