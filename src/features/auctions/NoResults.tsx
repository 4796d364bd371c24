import { AppStrings } from '#/theme/strings'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'

type Props = { hasFailed?: boolean; onTryAgain: () => void }

/** Stands where results would, and tells none from not known. */
export const NoResults = ({ hasFailed, onTryAgain }: Props) =>
  hasFailed ? (
    <FailedPage onTryAgain={onTryAgain} />
  ) : (
    <EmptyScreen primaryText={AppStrings.noDataFound} />
  )
