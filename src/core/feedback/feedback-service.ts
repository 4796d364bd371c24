/*
 * Decides whether a page asks for feedback and remembers what the visitor did. A check takes the
 * configuration from storage or the server, picks the first entry that matches the page and holds
 * it against the state stored under the entry's id. Ratings and closes are written to that same
 * state, so they count at the next check. Sending to the server is a separate step that saves
 * nothing here.
 */
import type { StoragePort } from '../ports'
import { readStoredRecord } from '../stored-json'
import type { FeedbackRepositoryImpl } from './feedback-repository'
import {
  extractPageTypeFromConfigPath,
  identifyPropertyPageType,
  matchesPage,
  matchesPath,
  matchesPropertyPath,
} from './page-paths'
import type { FeedbackBody, FeedbackConfigEntry, FeedbackId, FeedbackState } from './records'

const FEEDBACK_CONFIG_KEY = 'feedbackConfig'
const FEEDBACK_STATE_KEY = 'feedbackState'
const CACHE_EXPIRY_MS = 600_000
/** Without a time of its own, a close hides the widget only until the next visit. */
const DEFAULT_SUPPRESS_TIME_MS = 0

type CachedConfig = { data: FeedbackConfigEntry[]; timestamp: number }
/**
 * Keyed by entry id. Object keys are strings, so the id 7 finds its state again after a round trip
 * through JSON.
 */
type FeedbackStates = Partial<Record<string, FeedbackState>>

/** Decides on which pages the visitor is asked for feedback, and sends it. */
export class FeedbackService {
  constructor(
    private readonly feedbackRepository: Pick<
      FeedbackRepositoryImpl,
      'getFeedbackConfig' | 'submitFeedback' | 'submitComment'
    >,
    private readonly storageService: Pick<StoragePort, 'getItem' | 'setItem' | 'removeItem'>,
  ) {}

  readonly matchesPath = matchesPath
  readonly extractPageTypeFromConfigPath = extractPageTypeFromConfigPath
  readonly identifyPropertyPageType = identifyPropertyPageType
  readonly matchesPropertyPath = matchesPropertyPath

  /** The first entry for the page decides, also when it is not to be shown now. */
  async getConfigForPage(path: string): Promise<FeedbackConfigEntry | null> {
    try {
      const config = await this.getFeedbackConfig()
      const entry = config.find(({ pagePath }) => pagePath.some((each) => matchesPage(each, path)))
      return entry && this.shouldShowFeedback(entry, path) ? entry : null
    } catch {
      // A failed request with no stored copy ends here, so a caller sees `null` and needs no
      // rejection handling.
      return null
    }
  }

  async getFeedbackConfig(): Promise<FeedbackConfigEntry[]> {
    const cached = this.getCachedConfig()
    if (cached && this.isCacheValid(cached)) return cached.data
    try {
      const config = await this.feedbackRepository.getFeedbackConfig()
      this.setCachedConfig(config)
      return config
    } catch (problem) {
      // An outdated copy is better than none, whatever its age. Its timestamp is not renewed, so
      // the next call asks the server again.
      if (cached) return cached.data
      throw problem
    }
  }

  getCachedConfig(): CachedConfig | null {
    const { data, timestamp } =
      readStoredRecord<CachedConfig>(this.storageService, FEEDBACK_CONFIG_KEY) ?? {}
    // An empty array is truthy, so a configuration without entries is cached like any other.
    return data && timestamp ? { data, timestamp } : null
  }

  isCacheValid({ timestamp }: CachedConfig): boolean {
    // At an age of 599,999 ms the copy still counts, at 600,000 ms it does not.
    return Date.now() - timestamp < CACHE_EXPIRY_MS
  }

  setCachedConfig(data: FeedbackConfigEntry[]): void {
    const cached: CachedConfig = { data, timestamp: Date.now() }
    this.storageService.setItem(FEEDBACK_CONFIG_KEY, JSON.stringify(cached))
  }

  clearCache(): void {
    this.storageService.removeItem(FEEDBACK_CONFIG_KEY)
  }

  /**
   * The checks run from strongest to weakest, and the first that settles the matter returns. The
   * flag for asking again therefore overrides both ratings and closes, and a rating is looked at
   * before a close.
   */
  shouldShowFeedback(entry: FeedbackConfigEntry, path: string): boolean {
    if (entry.showFeedbackAgainInSameSession) return true
    const state = this.getFeedbackState(entry.id)
    if (!state) return true
    if (state.hasBeenSubmitted) {
      const isRated = state.submittedFeedbackPath.some((rated) => matchesPath(rated, path))
      // A rated page stays hidden in either case. With `showFeedbackOnSimilarPages` the entry's
      // other pages go on to the check for a close.
      if (isRated || !entry.showFeedbackOnSimilarPages) return false
    }
    // Compared as exact paths, so closing `/buy/vic` does not hide `/buy/nsw`.
    const close = state.closeFeedbackPath.find((closed) => closed.path === path)
    if (!close) return true
    // Seconds become milliseconds: 1800 gives 1,800,000, which a close one hour (3,600,000 ms) old
    // has passed. A missing time or 0 gives 0, so the page may ask again at once.
    const suppressTime = entry.suppressTime ? entry.suppressTime * 1000 : DEFAULT_SUPPRESS_TIME_MS
    return Date.now() - Date.parse(close.time) >= suppressTime
  }

  getAllFeedbackStates(): FeedbackStates {
    return readStoredRecord<FeedbackStates>(this.storageService, FEEDBACK_STATE_KEY) ?? {}
  }

  saveAllFeedbackStates(states: FeedbackStates): void {
    this.storageService.setItem(FEEDBACK_STATE_KEY, JSON.stringify(states))
  }

  getFeedbackState(id: FeedbackConfigEntry['id']): FeedbackState | null {
    return this.getAllFeedbackStates()[id] ?? null
  }

  saveFeedbackSubmission(id: FeedbackConfigEntry['id'], path: string): void {
    // The set keeps a page that is rated twice from being listed twice.
    this.changeState(id, (state) => ({
      ...state,
      hasBeenSubmitted: true,
      submittedFeedbackPath: [...new Set([...state.submittedFeedbackPath, path])],
    }))
  }

  saveFeedbackIgnored(id: FeedbackConfigEntry['id'], path: string): void {
    // The page's earlier close is dropped first. The check takes the first one it finds, so a
    // leftover would make it measure from the old time.
    this.changeState(id, (state) => ({
      ...state,
      closeFeedbackPath: [
        ...state.closeFeedbackPath.filter((closed) => closed.path !== path),
        { path, time: new Date().toISOString() },
      ],
    }))
  }

  submitFeedbackToAPI(body: FeedbackBody) {
    return this.feedbackRepository.submitFeedback(body)
  }

  submitCommentToAPI(body: { id: FeedbackId; comment: string }) {
    return this.feedbackRepository.submitComment(body)
  }

  /**
   * Reads all states, replaces one and writes all back, so the other entries keep theirs. An id
   * seen for the first time starts from an empty state, which lets `change` rely on both lists
   * being there. No `await` may come between the read and the write, or two saves could overwrite
   * each other.
   */
  private changeState(
    id: FeedbackConfigEntry['id'],
    change: (state: FeedbackState) => FeedbackState,
  ): void {
    const states = this.getAllFeedbackStates()
    const state = states[id] ?? {
      closeFeedbackPath: [],
      hasBeenSubmitted: false,
      submittedFeedbackPath: [],
    }
    this.saveAllFeedbackStates({ ...states, [id]: change(state) })
  }
}

declare module '#/core/registry' {
  interface Services {
    FeedbackService: FeedbackService
  }
}
