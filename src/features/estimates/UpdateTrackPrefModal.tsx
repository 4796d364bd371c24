import { AppStrings } from '#/theme/strings'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'

type Props = { visible: boolean; closeModal: () => void; onPressUpdate: () => void }

/** Tells that no more homes can be tracked until the user gives one up. */
export const UpdateTrackPrefModal = ({ visible, closeModal, onPressUpdate }: Props) => (
  <ConfirmationModal
    visible={visible}
    text={AppStrings.updateFollowPropertiesModalText}
    buttonTitle={AppStrings.update}
    onCancel={closeModal}
    onConfirm={onPressUpdate}
  />
)
