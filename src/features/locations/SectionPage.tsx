import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from '#/platform/keyboard'
import { AppColors } from '#/theme/colors'
import { Tabs } from '#/ui/controls/Tabs'
import { ImageView } from '#/ui/pictures/ImageView'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { spaceForSuggestions } from './LocationHeader'

type Props = {
  ref: Ref<KeyboardAwareScrollViewRef>
  header: ReactNode
  mapAddress: Maybe<string>
  tabs: readonly string[]
  onPressTab: (title: string) => void
  /** The sections, each a direct child, since the tabs jump to their places. */
  children: ReactNode
}

/** A long page about a place, with tabs that jump to its sections. */
export const SectionPage = ({ ref, header, mapAddress, tabs, onPressTab, children }: Props) => (
  <KeyboardAwareScrollView
    ref={ref}
    bottomOffset={spaceForSuggestions}
    style={styles.page}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    nestedScrollEnabled
  >
    {header}
    {mapAddress && (
      <ImageView
        imageSource={{ uri: mapAddress }}
        resizeMode="cover"
        size="custom"
        style={styles.map}
        aria-label="Map"
      />
    )}
    {tabs.length > 0 && (
      <View style={styles.tabs}>
        <Tabs data={tabs} onClick={(index) => onPressTab(tabs[index] ?? '')} />
      </View>
    )}
    <BuiltInSteps first={2}>{children}</BuiltInSteps>
  </KeyboardAwareScrollView>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingBottom: 32 },
  map: { width: '100%', height: 147, borderRadius: 0 },
  tabs: { marginTop: 16, borderBottomWidth: 1, borderColor: AppColors.secondry },
})
