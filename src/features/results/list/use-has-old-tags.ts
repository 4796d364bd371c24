import { useState } from 'react'
import { useRunningSearches } from '#/core/state'
import { useAppSelector } from '#/shell/store'

/** The tags of the homes tell what the user could spend when these were found. */
export function useHasOldTags(): boolean {
  const changes = useAppSelector(({ global }) => global.budgetChanges)
  const { written } = useRunningSearches()
  const [found, setFound] = useState({ written, changes })
  if (written !== found.written) setFound({ written, changes })
  return changes !== found.changes
}
