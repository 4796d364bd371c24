import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { NavigationHeader } from '../screen/NavigationHeader'
import { FailedPage } from './FailedPage'

type Props = {
  /** What the error log calls the part. */
  name: string
  /** Stands over the failed page. */
  header?: ReactNode
  children: ReactNode
}

/** A fault while its children are drawn is logged, and shows the failed page in their place alone. */
export class FaultBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    logError({ error, eventName: `/FaultBoundary/${this.props.name}` })
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <View style={styles.page}>
        {this.props.header}
        <FailedPage
          onTryAgain={() => this.setState({ hasFailed: false })}
          containerStyle={styles.page}
        />
      </View>
    )
  }
}

type Screen = {
  route: { name: string }
  options: { headerShown?: boolean }
  navigation: { canGoBack: () => boolean }
  children: ReactNode
}

/** The `screenLayout` of every navigator. A screen that draws its own way back loses it with a fault. */
export const screenInBoundary = ({ route, options, navigation, children }: Screen) => (
  <FaultBoundary
    name={route.name}
    header={options.headerShown === false && <WayBack navigation={navigation} />}
  >
    {children}
  </FaultBoundary>
)

const WayBack = ({ navigation }: Pick<Screen, 'navigation'>) =>
  navigation.canGoBack() ? <NavigationHeader title={AppStrings.NavigateToBackText} /> : null

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.white } })
