/**
 * Requests to the portal's API. A path is one of the configuration's API paths, with whatever the
 * caller appends. Answers other than 200 and 201 reject with `{ status }`.
 */
export interface HttpPort {
  get<Answer>(request: { path: string; queryParams?: object }): Promise<Answer>
  post<Answer>(request: HttpBody): Promise<Answer>
  put<Answer>(request: HttpBody): Promise<Answer>
  /** The body travels with the request. */
  delete<Answer>(request: HttpBody): Promise<Answer>
}

export type HttpBody = {
  path: string
  body?: object
  config?: { credentials?: 'include' | 'omit' | 'same-origin' }
}
