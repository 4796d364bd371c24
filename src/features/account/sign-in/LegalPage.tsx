import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { WebView } from '#/platform/WebView'
import type { RouteNames, Routes } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { NavigationHeader } from '#/ui/NavigationHeader'

type Props = NativeStackScreenProps<Routes, typeof RouteNames.commonWebView>

/** The pages that the disclaimer links to, for somebody who is not signed in yet. */
export function LegalPage({ route: { params } }: Props) {
  const url = params && 'url' in params ? String(params.url) : ''
  return (
    <View style={styles.page}>
      <NavigationHeader title={AppStrings.NavigateToBackText} />
      <WebView url={url} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
