// The kit that tells people from bots is no public package. Until a build brings it along, these
// operations stand in its place and behave as it does when it finds nothing to challenge.

/** The steps that an HTTP client takes its traffic through. */
export type BotProtection<Request, Response> = {
  /** Readies a request for sending. */
  onRequest: (request: Request) => Request
  onResponse: (response: Response) => void
  /**
   * Gives the response of a request sent again after a passed challenge, and nothing for one that
   * got no response at all; any other failure goes on.
   */
  onFailure: (failure: unknown) => Promise<Response | undefined>
}

export function setBotProtectionKey(_key: string) {}

/** `sendAgain` sends a request once more, past these steps. */
export const createBotProtection = <Request, Response>(
  _sendAgain: (request: Request) => Promise<Response>,
): BotProtection<Request, Response> => ({
  onRequest: (request) => request,
  onResponse: () => {},
  onFailure: async (failure) => {
    const hasResponse = failure instanceof Error && 'response' in failure && failure.response
    if (hasResponse) throw failure
    return undefined
  },
})

/** Shows a challenge when one is due; it stands above all screens. */
export const BotChallenge = () => null
