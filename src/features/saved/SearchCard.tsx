import { memo, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { EAlertTypes } from '#/core/enums'
import type { SavedSearchRecord } from '#/core/records'
import { useOpenSavedSearch } from '#/features/notifications/open-saved-search'
import { guarded } from '#/shell/guarded'
import { useAppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { CardLink } from '#/ui/controls/CardLink'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { Icon } from '#/ui/pictures/Icon'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { ESaveSearchFrequency } from './alert-frequency'
import { type AlertFrequency, SaveSearchModal } from './SaveSearchModal'
import {
  getCountText,
  getLandText,
  getPlaceText,
  getSaleMethodText,
  priceData,
} from './saved-search-display'
import { deleteSaveSearch, updateSaveSearch } from './search-and-alert-slice'
import { deleteSavedSearchMatomo } from './searches-and-alerts-analytics'

/** A saved search: what it looks for, its alerts, and the way to delete it. */
export const SearchCard = memo(function SearchCard({
  cardDetails: search,
}: {
  cardDetails: SavedSearchRecord
}) {
  const openSavedSearch = useOpenSavedSearch()
  const place = getPlaceText(search)
  const price = priceData(search)
  const land = getLandText(search)

  const open = () =>
    requestAnimationFrame(() =>
      guarded('/SearchCard/onPressSavedSearch', () => openSavedSearch(search)),
    )

  return (
    // Screen readers could not reach the buttons inside one large button: the first line is theirs.
    <Pressable
      style={styles.card}
      onPress={open}
      accessible={false}
      tabIndex={place === '' ? 0 : -1}
    >
      {place !== '' && (
        <CardLink onPress={open}>
          <Text numberOfLines={1} style={styles.place}>
            {place}
          </Text>
        </CardLink>
      )}
      <TextView title={price} style={styles.price} />
      <View style={styles.counts}>
        <AccommodationCard
          data={{
            bedCount: getCountText(search.bedrooms, search.exactBeds),
            bathCount: getCountText(search.bathrooms, search.exactBaths),
            carCount: getCountText(search.carSpaces, search.exactCars),
          }}
        />
        {land !== '' && (
          <View style={styles.land}>
            <Icon iconName={iconConstants.sqmt} size={18} color={AppColors.iconColor} />
            <TextView title={land} style={styles.landText} />
          </View>
        )}
      </View>
      <View style={styles.bottom}>
        <View style={styles.chips}>
          <Label
            text={getSaleMethodText(search.saleMethod)}
            containerStyle={styles.saleMethod}
            textStyle={styles.saleMethodText}
          />
          {search.propertyTypes?.length ? (
            search.propertyTypes.map(({ id, name }) => <Label key={id} text={name} />)
          ) : (
            <Label text={AppStrings.allpropertyTypes} />
          )}
        </View>
        <AlertButton search={search} place={place} />
        <DeleteButton search={search} />
      </View>
    </Pressable>
  )
})

function AlertButton({ search, place }: { search: SavedSearchRecord; place: string }) {
  const dispatch = useAppDispatch()
  const [isOpen, setIsOpen] = useState(false)
  const { sendAlert, sendFrequency } = search
  const current: AlertFrequency = sendAlert
    ? (sendFrequency ?? ESaveSearchFrequency.daily)
    : ESaveSearchFrequency.none

  const save = (frequency: AlertFrequency) => {
    if (frequency === current) {
      const message = `You have already selected ${current}, Choose a different frequency`
      handleToast(message, true, false, true)
      return
    }
    dispatch(
      updateSaveSearch({
        ...search,
        // The frequency stays for the day when alerts are switched on again.
        ...(frequency === ESaveSearchFrequency.none
          ? { sendAlert: false }
          : { sendAlert: true, sendFrequency: frequency }),
        alertType: EAlertTypes.list,
      }),
    )
    setIsOpen(false)
  }

  return (
    <>
      <Icon
        iconName={sendAlert ? iconConstants.bellRinging03 : iconConstants.bellOff03}
        size={24}
        strokeWidth={1.25}
        color={sendAlert ? AppColors.quaternary : AppColors.lightGreyColor}
        isDisabled={false}
        onPress={() => setIsOpen(true)}
        aria-label={`Alerts: ${current}`}
      />
      {isOpen && (
        <SaveSearchModal
          defaultFrequency={current}
          searchLocationText={place}
          onClose={() => setIsOpen(false)}
          onPressSaveSearch={save}
        />
      )}
    </>
  )
}

function DeleteButton({ search }: { search: SavedSearchRecord }) {
  const dispatch = useAppDispatch()
  const [isConfirming, setIsConfirming] = useState(false)

  const remove = () => {
    dispatch(deleteSaveSearch(search.id))
    deleteSavedSearchMatomo(search)
    setIsConfirming(false)
  }

  return (
    <>
      <Icon
        iconName={iconConstants.trash02}
        size={26}
        strokeWidth={1.25}
        isDisabled={false}
        onPress={() => setIsConfirming(true)}
        aria-label="Remove this search"
      />
      <ConfirmationModal
        visible={isConfirming}
        heading={AppStrings.removeSearchTitle}
        text={AppStrings.removeSearchDescription}
        buttonTitle={AppStrings.remove}
        onCancel={() => setIsConfirming(false)}
        onConfirm={remove}
      />
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  place: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  price: { fontSize: 14, lineHeight: 20 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  land: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  landText: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, marginTop: 4 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  saleMethod: { backgroundColor: AppColors.primary },
  saleMethodText: { color: AppColors.white },
})
