import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import type { RouteNames, Routes } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { CancelButton } from './fields/CancelButton'
import { FORM_COMPONENTS } from './form-components'

/** One form on a page of its own. */
export function FormRendererScreen() {
  const { formId, formProps } = useRoute<RouteProp<Routes, typeof RouteNames.formRenderer>>().params
  useStatusBarEffect(false)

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
      <Form {...formProps} />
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
