import { AppStrings } from '#/theme/strings'
import { EmptyScreen } from '#/ui/EmptyScreen'

type Props = { hasFailed?: boolean; onTryAgain: () => void }

/** Stands where results would, and tells none from not known. */
export const NoResults = ({ hasFailed, onTryAgain }: Props) =>
  hasFailed ? (
    <EmptyScreen
      primaryText={AppStrings.somethingWrong}
      buttonText="Try again"
      leftIconName=""
      onPress={onTryAgain}
    />
  ) : (
    <EmptyScreen primaryText={AppStrings.noDataFound} />
  )
