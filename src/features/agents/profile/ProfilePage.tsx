import { type ReactNode, type Ref, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { callNumber } from '#/features/forms/listing/contact'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from '#/platform/keyboard'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { FailedPage } from '#/ui/states/FailedPage'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { AgentLocationMap } from './AgentLocationMap'
import { ContactTile } from './ContactTile'
import { profileStyles } from './profile-styles'

type Props = {
  ref: Ref<KeyboardAwareScrollViewRef>
  scrollToPosition: ScrollToPosition
  /** The sections above the enquiry form. */
  children: ReactNode
  enquiryForm: ReactNode
  mapUrl: string
  phoneNumber: string
  isAgency?: boolean
  onReveal: () => void
  onEnquire: () => void
  onAskAppraisal: () => void
}

/** A profile with an enquiry form near its end, and how to make contact below it. */
export function ProfilePage({
  ref,
  scrollToPosition,
  children,
  enquiryForm,
  mapUrl,
  phoneNumber,
  isAgency,
  onReveal,
  onEnquire,
  onAskAppraisal,
}: Props) {
  const content = useRef<View>(null)
  const form = useRef<View>(null)
  const [isContactOpen, setIsContactOpen] = useState(false)

  // Measured when it is wanted: what stands above the form grows and shrinks.
  const scrollToForm = () =>
    guarded('/onEnquireClick/requestAnimationFrame', () => {
      if (!content.current) return
      form.current?.measureLayout(content.current, (_left, top) => scrollToPosition(top))
    })

  const enquire = () => {
    onEnquire()
    requestAnimationFrame(scrollToForm)
  }

  const closeContact = () => setIsContactOpen(false)

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={ref}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        onScroll={closeContact}
        onTouchStart={closeContact}
        style={styles.scroll}
      >
        <View ref={content}>
          <BuiltInSteps first={3}>
            {children}
            <View ref={form} style={[profileStyles.card, styles.form]}>
              {enquiryForm}
            </View>
            <AgentLocationMap mapUrl={mapUrl} />
          </BuiltInSteps>
        </View>
      </KeyboardAwareScrollView>
      <ContactTile
        isExpanded={isContactOpen}
        onCollapse={setIsContactOpen}
        phoneNumber={phoneNumber}
        isAgency={isAgency}
        trackCallMatomo={onReveal}
        onClickPhone={() => guarded('/ContactTile/onClickPhone', () => callNumber(phoneNumber))}
        onPressEnquire={enquire}
        onPressRequestAppraisal={onAskAppraisal}
      />
    </View>
  )
}

type MissingProps = { hasFailed: boolean; onTryAgain: () => void }

/** Stands where a profile loads or could not be loaded. */
export const MissingProfile = ({ hasFailed, onTryAgain }: MissingProps) =>
  hasFailed ? (
    <FailedPage onTryAgain={onTryAgain} containerStyle={styles.failure} />
  ) : (
    <ScreenLoadingSkeleton
      width="full"
      spaces={2}
      skeletonHeights={[220, 250, 210, 60, 16, 12, 200]}
    />
  )

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  scroll: { flex: 1 },
  form: { paddingHorizontal: 0, paddingVertical: 0 },
  failure: { flex: 1, backgroundColor: AppColors.white },
})
