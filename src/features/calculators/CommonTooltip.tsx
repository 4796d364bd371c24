import type { ReactElement } from 'react'
import { InfoTooltip } from '#/ui/overlays/InfoTooltip'

/** Explains a figure of a calculator. */
export const CommonTooltip = ({ content }: { content: string | ReactElement }) => (
  <InfoTooltip text={content} size={16} />
)
