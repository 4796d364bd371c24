import { Hono } from 'hono'
import { numberOf } from '../search/request'
import { nextNumber } from './numbering'
import { readBody } from './subscribers'

/** On which pages the app asks what people think, and how. The first fitting entry counts. */
const PLACES_TO_ASK = [
  {
    id: 1,
    pagePath: ['/property/listing-detail'],
    feedbackType: 'stars',
    isCommentEnabled: true,
    showFeedbackAgainInSameSession: false,
    showFeedbackOnSimilarPages: false,
    suppressTime: 86_400,
  },
  {
    id: 2,
    pagePath: ['/for-sale/*', '/for-rent/*'],
    feedbackType: 'up_down',
    isCommentEnabled: false,
    showFeedbackAgainInSameSession: false,
    showFeedbackOnSimilarPages: true,
  },
]

/** Visitors give feedback too, so nobody need be signed in. */
export function feedbackRoutes() {
  const given = new Map<number, Record<string, unknown>>()
  const routes = new Hono()
  routes.get('/config', (context) => context.json({ success: true, data: PLACES_TO_ASK }))
  routes.post('/', async (context) => {
    const id = nextNumber()
    given.set(id, await readBody(context))
    return context.json({ success: true, data: { id } })
  })
  routes.put('/comment', async (context) => {
    const { id, comment } = await readBody(context)
    const feedback = given.get(numberOf(id))
    if (!feedback) return context.json({ success: false, message: 'There is no such feedback.' })
    feedback.comment = comment
    return context.json({ success: true })
  })
  return routes
}
