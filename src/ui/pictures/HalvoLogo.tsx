import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Icon } from './Icon'

export const HalvoLogo = () => (
  <Icon
    iconName={iconConstants.halvoLogo}
    width={72}
    height={24}
    viewBox="0 0 72 24"
    color={AppColors.primary}
    aria-label="Halvo"
  />
)
