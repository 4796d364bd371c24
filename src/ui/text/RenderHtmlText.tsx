import RenderHTML, {
  type CustomTagRendererRecord,
  type HTMLElementModelRecord,
  type HTMLSourceInline,
  type MixedStyleDeclaration,
  type RenderersProps,
} from '@native-html/render'
import { StyleSheet, type TextStyle, useWindowDimensions } from 'react-native'
import { followOutsideLink } from '#/platform/outside-links'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { withFontFace } from './font-face'

type TagStyles = Readonly<Record<string, MixedStyleDeclaration>>

type Props = {
  htmlSource: Partial<HTMLSourceInline>
  /** Laid over the app's body text style. */
  textStyle?: MixedStyleDeclaration
  tagsStyles?: TagStyles
  renderersProps?: Partial<RenderersProps>
  renderers?: CustomTagRendererRecord
  customHTMLElementModels?: HTMLElementModelRecord
}

/** A text that the API sends as HTML. */
export function RenderHtmlText({
  htmlSource,
  textStyle,
  tagsStyles,
  renderersProps,
  renderers,
  customHTMLElementModels,
}: Props) {
  const { width } = useWindowDimensions()
  const { html } = htmlSource
  if (!html) return null

  const style = { ...baseStyle, ...textStyle }
  return (
    <RenderHTML
      source={{ ...htmlSource, html }}
      contentWidth={width}
      systemFonts={fontFamilies}
      baseStyle={inFontFace(style, style.fontFamily)}
      tagsStyles={tagStylesIn(style.fontFamily, tagsStyles)}
      renderersProps={{ a: checkedLinks, ...renderersProps }}
      {...(renderers && { renderers })}
      {...(customHTMLElementModels && { customHTMLElementModels })}
    />
  )
}

/** The library would hand any address to the system. */
const checkedLinks: RenderersProps['a'] = {
  onPress: (_press, address) =>
    followOutsideLink(address).catch((error) =>
      logError({ error, eventName: '/RenderHtmlText/onPressLink' }),
    ),
}

const fontFamilies = Object.values(FONT_FAMILY)

const bold = { fontWeight: '700' } as const
/** The tags that are bold without a style of their own. */
const boldTags = { b: bold, strong: bold, th: bold, h1: bold, h2: bold, h3: bold, h4: bold }

const tagStylesIn = (family: string, tagsStyles?: TagStyles) =>
  Object.fromEntries(
    Object.entries({ ...boldTags, ...tagsStyles }).map(([tag, style]) => [
      tag,
      inFontFace(style, family),
    ]),
  )

/** Each weight of the app's fonts is a family of its own; the plain weight undoes the tag's. */
function inFontFace(style: MixedStyleDeclaration, family: string): MixedStyleDeclaration {
  if (!style.fontWeight) return style
  const faced = withFontFace({ fontFamily: family, ...style } as TextStyle)
  return { ...(StyleSheet.flatten(faced) as MixedStyleDeclaration), fontWeight: 'normal' }
}

const baseStyle = {
  fontFamily: FONT_FAMILY.SANS_REGULAR as string,
  fontSize: 14,
  lineHeight: 20,
  color: AppColors.darkColor,
}
