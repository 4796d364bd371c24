/*
 * Holds the state of the feedback widget for one page and gives the screen its values and
 * handlers. A new path loads the entry that decides whether the widget shows. A rating is sent
 * and, if taken, saved on the device; the id in its answer is what a later comment refers to.
 * Closing resets the widget at once, while an outcome stays visible for a moment first.
 */
import { useEffect, useRef, useState } from 'react'
import { isRefusal } from '#/shell/refusal'
import { useSharedService } from '../contexts'
import type { FeedbackAnswer, FeedbackConfigEntry, FeedbackVisitor } from './records'

/** How long the visitor sees what became of the feedback. */
const RESET_DELAY_MS = 2000

type Page = { pagePath: string; analytics?: FeedbackVisitor; clarityUserId?: string }

/** The state of the widget that asks the visitor to rate a page. */
export function useFeedback({ pagePath, analytics, clarityUserId }: Page) {
  const { feedbackService } = useSharedService()
  const [showFeedback, setShowFeedback] = useState(false)
  const [feedbackConfig, setFeedbackConfig] = useState<FeedbackConfigEntry | null>(null)
  const [submittingFeedback, setSubmittingFeedback] = useState(false)
  const [submittingComment, setSubmittingComment] = useState(false)
  const [feedbackResponse, setFeedbackResponse] = useState<FeedbackAnswer | null>(null)
  const [commentResponse, setCommentResponse] = useState<FeedbackAnswer | null>(null)
  const [feedbackSubmitted, setFeedbackSubmitted] = useState(false)

  const reset = () => {
    setShowFeedback(false)
    setFeedbackConfig(null)
    setFeedbackResponse(null)
    setCommentResponse(null)
    setFeedbackSubmitted(false)
  }
  const resetLater = useResetLater(reset)

  useEffect(() => {
    // When the path changes, the cleanup marks the earlier request as outdated. Without that, a
    // slow answer for the previous page could replace the entry of the current one.
    let isCurrent = true
    // Needs no `catch` for a failed request, because the service then resolves to `null`.
    feedbackService.getConfigForPage(pagePath).then((entry) => {
      if (!isCurrent) return
      setFeedbackConfig(entry)
      setShowFeedback(entry !== null)
    })
    return () => {
      isCurrent = false
    }
  }, [feedbackService, pagePath])

  const onSubmitFeedback = async (feedbackValue: string | number) => {
    if (!feedbackConfig) return
    const { id, feedbackType, isCommentEnabled } = feedbackConfig
    setSubmittingFeedback(true)
    const answer = await feedbackService.submitFeedbackToAPI({
      ...(analytics?.UserId && { subscriberId: analytics.UserId }),
      visitorId: analytics?.VisitorId ?? '',
      clarityUserId: clarityUserId ?? '',
      feedbackConfigurationId: id,
      feedbackType,
      feedbackValue,
      pagePath,
      analytics,
    })
    setFeedbackResponse(answer)
    const isTaken = !isRefusal(answer)
    if (isTaken) {
      // Done only for a rating that was taken, so a refused one does not mark the page as rated.
      feedbackService.saveFeedbackSubmission(id, pagePath)
      setFeedbackSubmitted(true)
    }
    // The widget stays for a comment on a rating that arrived.
    if (!isTaken || !isCommentEnabled) resetLater()
    setSubmittingFeedback(false)
  }

  const ignoreFeedback = () => {
    // The close is stored before the reset, with the path, as it hides the entry on this page
    // only.
    if (feedbackConfig) feedbackService.saveFeedbackIgnored(feedbackConfig.id, pagePath)
    reset()
  }

  const onSubmitComment = async (comment: string) => {
    // The id exists only after a rating was answered with one, and a reset removes it. Without it
    // the comment is dropped silently.
    const id = feedbackResponse?.data?.id
    if (!id) return
    setSubmittingComment(true)
    setCommentResponse(await feedbackService.submitCommentToAPI({ id, comment }))
    // Runs whatever the answer was, so a failed comment also closes the widget after the delay.
    resetLater()
    setSubmittingComment(false)
  }

  // `ignoreComment` is the bare reset: turning down the comment stores no close, unlike
  // `ignoreFeedback`.
  return {
    showFeedback,
    submittingFeedback,
    submittingComment,
    feedbackConfig,
    feedbackResponse,
    commentResponse,
    feedbackSubmitted,
    onSubmitFeedback,
    ignoreFeedback,
    onSubmitComment,
    ignoreComment: reset,
  }
}

/** Runs the reset a little later, unless the page closes first. */
function useResetLater(reset: () => void) {
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  useEffect(() => {
    // The array is only ever pushed to, never replaced, so the cleanup on unmount also reaches
    // timers that were started after this effect ran.
    const started = timers.current
    return () => started.forEach(clearTimeout)
  }, [])

  // The timer may hold the `reset` of an earlier render. That does no harm, as it calls only state
  // setters, which React keeps the same between renders.
  return () => {
    timers.current.push(setTimeout(reset, RESET_DELAY_MS))
  }
}
