import { Fragment } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import { getLocationTypes } from '#/features/search/location-labels'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { ELocationType } from '#/ui/search/search-navigation'
import { DividerView } from '#/ui/sections/DividerView'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'

type Suggestion = { id?: string | number; displayText?: string; locationType?: string }

/** Suggestions of one kind, under its name. */
type Group<Row> = { title: string; data: readonly Row[] }

type Props<Row extends Suggestion> = (
  | { isFlatList: true; data: readonly Row[] }
  | { isFlatList?: false; data: readonly Group<Row>[] }
) & {
  onItemClick: (row: Row) => void
  showIcon?: boolean
  iconSize?: number
  iconColor?: string
  /** Whether an empty list says that nothing was found. */
  noDataComponentLoading?: boolean
  /** Given after a search that failed, which an empty list then says. */
  onTryAgain?: () => void
  /** Places the list. */
  containerStyle?: StyleProp<ViewStyle>
  /** Of what scrolls inside it. */
  style?: StyleProp<ViewStyle>
  listitemView?: StyleProp<ViewStyle>
  listTextStyle?: StyleProp<TextStyle>
  titleTextStyle?: StyleProp<TextStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
}

/** Suggestions that float over what lies below their field. */
export function SearchList<Row extends Suggestion>({
  onItemClick,
  showIcon = false,
  iconSize = 18,
  iconColor = AppColors.iconColor,
  noDataComponentLoading = false,
  onTryAgain,
  containerStyle,
  style,
  listitemView,
  listTextStyle,
  titleTextStyle,
  iconContainerStyle,
  ...list
}: Props<Row>) {
  const isEmpty = list.data.length === 0
  if (isEmpty && !noDataComponentLoading && !onTryAgain) return null

  const renderRow = (row: Row, index: number) => (
    <Touchable
      key={row.id ?? index}
      style={[styles.row, listitemView]}
      onPress={() => onItemClick(row)}
    >
      {showIcon && (
        <Icon
          iconName={
            row.locationType === ELocationType.property
              ? iconConstants.homeLine
              : iconConstants.markerpin04
          }
          size={iconSize}
          color={iconColor}
          containerStyle={iconContainerStyle}
        />
      )}
      <TextView
        title={row.displayText}
        containerStyle={styles.shrinking}
        style={[styles.text, listTextStyle]}
      />
    </Touchable>
  )

  const renderGroup = ({ title, data }: Group<Row>, index: number) => (
    // A kind may come twice.
    <Fragment key={index}>
      {index > 0 && <DividerView containerStyle={styles.divider} />}
      <KorText
        text={getLocationTypes(title)}
        style={[styles.heading, titleTextStyle]}
        role="heading"
      />
      <View>{data.map(renderRow)}</View>
    </Fragment>
  )

  return (
    <ScrollView
      style={[styles.list, containerStyle]}
      contentContainerStyle={[styles.content, style]}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {list.isFlatList ? list.data.map(renderRow) : list.data.map(renderGroup)}
      {isEmpty &&
        (onTryAgain ? (
          <FailedPage onTryAgain={onTryAgain} containerStyle={styles.failure} />
        ) : (
          <EmptyScreen isTextOnly primaryText={AppStrings.noDataFound} />
        ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    maxHeight: 250,
    marginTop: 4,
    borderRadius: 10,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  content: { paddingHorizontal: 20, paddingVertical: 10 },
  heading: {
    marginVertical: 4,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackShade1,
  },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
  failure: { gap: 8, padding: 0 },
  divider: { marginVertical: 5 },
})
