import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { KorHeading } from '#/ui/text/KorHeading'
import { KorTextIcon } from '#/ui/text/KorTextIcon'
import { type Friend, getFullName } from './friends'
import { removeFriend } from './msp-slice'

type Props = { handleClosePress: () => void }

/** Lets the user end the sharing with a friend. */
export function ManageFriendsSheet({ handleClosePress }: Props) {
  const friends = useAppSelector(({ MSP }) => MSP.friendsList)
  return (
    <>
      <SheetHeading title="Manage Friend's Favourites" />
      {friends.length ? (
        friends.map((friend) => (
          <FriendDetailRow
            key={friend.sfid}
            friendDetails={friend}
            handleClosePress={handleClosePress}
          />
        ))
      ) : (
        <NoFriends />
      )}
    </>
  )
}

export const SheetHeading = ({ title }: { title: string }) => (
  <KorHeading title={title} containerStyle={styles.heading} style={styles.headingText} />
)

export const NoFriends = () => (
  <EmptyScreen
    iconName={iconConstants.search}
    viewBox="-1 -1 21 21"
    size={30}
    primaryText={AppStrings.noFriendsFound}
  />
)

function FriendDetailRow({
  friendDetails: friend,
  handleClosePress,
}: Props & { friendDetails: Friend }) {
  const dispatch = useAppDispatch()
  const [isConfirming, setIsConfirming] = useState(false)
  const name = getFullName(friend)

  const remove = () => {
    // The shortlist counts the friends too.
    dispatch(removeFriend(friend.sfid)).then(() => dispatch(AsyncfetchSavedProperties()))
    setIsConfirming(false)
    handleClosePress()
  }

  return (
    <>
      <KorTextIcon
        text={name}
        iconName={iconConstants.trash}
        size={20}
        iconColor={AppColors.redColor}
        mainContainerStyle={styles.friend}
        containerStyle={styles.row}
        textContainerStyle={styles.nameText}
        aria-label={`Remove ${name}`}
        onPress={() => setIsConfirming(true)}
      />
      <ConfirmationModal
        visible={isConfirming}
        heading="Are you sure you want to delete this person?"
        text="Please note, this action cannot be undone!"
        buttonTitle={AppStrings.Delete}
        onCancel={() => setIsConfirming(false)}
        onConfirm={remove}
      />
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondry,
  },
  headingText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 18, lineHeight: 24 },
  friend: { alignSelf: 'stretch' },
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
  },
  nameText: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 16, lineHeight: 22 },
})
