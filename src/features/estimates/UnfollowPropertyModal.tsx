import { AppStrings } from '#/theme/strings'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'

type Props = { visible: boolean; toggleModal: () => void; handleUnfollowProperty: () => void }

/** Asks before a home is no longer tracked. */
export const UnfollowPropertyModal = ({ visible, toggleModal, handleUnfollowProperty }: Props) => (
  <ConfirmationModal
    visible={visible}
    heading={AppStrings.unfollowSubHeading}
    text={AppStrings.unfollowSubHeadingDescription}
    buttonTitle="Yes, stop tracking"
    onCancel={toggleModal}
    onConfirm={handleUnfollowProperty}
  />
)
