/*
 * Reads the feedback configuration and sends ratings and comments. The calls differ in how they
 * fail: a send resolves to an answer with `success: false`, while a configuration read rejects,
 * which lets its caller fall back on an older copy.
 */
import { messageOf } from '../failures'
import type { ConfigPort, HttpPort } from '../ports'
import { entriesWith, type Sent } from '../records'
import type { FeedbackAnswer, FeedbackBody, FeedbackConfigEntry, FeedbackId } from './records'

/** A rating or a comment that could not be sent is told by its answer, not by a rejection. */
export class FeedbackRepositoryImpl {
  constructor(
    private readonly httpClient: Pick<HttpPort, 'get' | 'post' | 'put'>,
    private readonly config: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  async getFeedbackConfig(): Promise<FeedbackConfigEntry[]> {
    const path = this.config.getApiPaths().getFeedbackConfig
    const { data } = await this.httpClient.get<{ data?: Sent<FeedbackConfigEntry>[] }>({ path })
    return entriesWith(data, 'id', 'pagePath', 'feedbackType')
  }

  submitFeedback(body: FeedbackBody): Promise<FeedbackAnswer> {
    const path = this.config.getApiPaths().submitFeedback
    return answerOf(this.httpClient.post({ path, body }), 'Failed to submit feedback')
  }

  submitComment(body: { id: FeedbackId; comment: string }): Promise<FeedbackAnswer> {
    const path = this.config.getApiPaths().submitComment
    return answerOf(this.httpClient.put({ path, body }), 'Failed to submit comment')
  }
}

async function answerOf(request: Promise<FeedbackAnswer>, message: string) {
  try {
    // The `await` matters: a promise returned without it would reject outside this `try`.
    return await request
  } catch (problem) {
    // A rejection such as `{ status: 500 }` carries no message, so its `error` becomes "Unknown
    // error occurred".
    return { success: false, message, error: messageOf(problem) ?? 'Unknown error occurred' }
  }
}

declare module '#/core/registry' {
  interface Services {
    FeedbackRepository: FeedbackRepositoryImpl
  }
}
