import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import type { RouteNames, Routes } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { CancelButton } from './fields/CancelButton'
import { readMissingProfile } from './fields/missing-profile'
import { FORM_COMPONENTS } from './form-components'

/** One form on a page of its own. */
export function FormRendererScreen() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.formRenderer>>()
  const { formId, formProps } = params
  useStatusBarEffect(false)
  // Whoever opens a form has begun to fill it in.
  useEffect(readMissingProfile, [])

  /** A form that is opened from this page takes its place, without what was typed into the last. */
  const [opened, setOpened] = useState({ params, count: 0 })
  if (params !== opened.params) setOpened({ params, count: opened.count + 1 })

  const Form = FORM_COMPONENTS[formId]
  return (
    <KeyboardAwareScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      bottomOffset={spaceBelowField}
      nestedScrollEnabled
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <Form key={opened.count} {...formProps} />
      <CancelButton isFullWidth onPressCancel={NavigationService.goBack} />
    </KeyboardAwareScrollView>
  )
}

/** Between a field and the keyboard, where suggestions for the field show. */
const spaceBelowField = 150

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { flexGrow: 1, paddingBottom: 24 },
})
