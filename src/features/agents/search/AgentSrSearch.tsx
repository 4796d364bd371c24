import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { MultiLocationBadge } from '#/ui/search/MultiLocationBadge'
import { AgentAgencyAutoComplete } from './AgentAgencyAutoComplete'

/** Where the results are from, with the ways to another search and to the filter. */
export function AgentSrSearch({ name }: { name: string | undefined }) {
  const [isOpen, setIsOpen] = useState(false)
  const [isFilter, setIsFilter] = useState(false)

  const openSearch = () => setIsOpen(true)
  const openFilter = () => {
    setIsFilter(true)
    setIsOpen(true)
  }

  return (
    <View style={styles.bar}>
      <Pressable
        style={styles.field}
        onPress={openSearch}
        accessible={!name}
        role={name ? undefined : 'button'}
        aria-label={AppStrings.searchBySuburbAgencyOrAgent}
      >
        <Icon iconName={iconConstants.searchIcon} size={20} color={AppColors.iconColor} />
        <MultiLocationBadge
          primaryText={name ?? ''}
          additionalCount={0}
          onPress={openSearch}
          containerStyle={styles.place}
        />
      </Pressable>
      <Touchable style={styles.filter} onPress={openFilter} aria-label={AppStrings.filters}>
        <Icon iconName={iconConstants.filterIcon} size={24} color={AppColors.primary} />
      </Touchable>
      <AgentAgencyAutoComplete
        showModal={isOpen}
        onToggleModal={setIsOpen}
        isFilter={isFilter}
        onToggleFilter={setIsFilter}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: AppColors.white,
  },
  field: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: AppColors.whiteShade1,
  },
  place: { flexShrink: 1 },
  filter: {
    width: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: AppColors.labelBgColor,
  },
})
