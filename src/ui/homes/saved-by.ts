import type { Maybe } from '#/core/records/api-record'

type Friend = {
  firstName?: string
  /** Without `projectPropertiesId` it is the whole project that was saved. */
  projects?: readonly { projectId?: number; projectPropertiesId?: number | null }[]
}

/** The first names of the friends who saved a project or one home of it, each once. */
export function namesOfSavers(friends: Maybe<readonly Friend[]>, id: Maybe<number>): string[] {
  if (!id) return []
  const savers = (friends ?? []).filter(({ projects }) =>
    projects?.some(
      ({ projectId, projectPropertiesId }) => (projectPropertiesId || projectId) === id,
    ),
  )
  return [...new Set(savers.flatMap(({ firstName }) => firstName ?? []))]
}

/** "Saved by Ann, Ben & 2 others"; nothing without names. */
export function describeSavers([first, second, ...others]: readonly string[]): string {
  if (!first) return ''
  if (!second) return `Saved by ${first}`
  if (others.length === 0) return `Saved by ${first} & ${second}`
  return `Saved by ${first}, ${second} & ${others.length} other${others.length > 1 ? 's' : ''}`
}
