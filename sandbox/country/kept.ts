/**
 * Remembers up to `limit` made things and forgets the oldest first. Putting used ones back in front
 * would cost more than making one again now and then.
 */
export function kept<Key, Made>(limit: number, make: (key: Key) => Made) {
  const made = new Map<Key, Made>()
  return (key: Key): Made => {
    const found = made.get(key)
    if (found !== undefined) return found
    const fresh = make(key)
    made.set(key, fresh)
    if (made.size > limit) made.delete(made.keys().next().value as Key)
    return fresh
  }
}

/** For small facts about a place, read thousands of times in a search: kept for good. */
export function fixed<Key extends { id: number }, Made>(make: (key: Key) => Made) {
  const made: Made[] = []
  return (key: Key): Made => {
    made[key.id] ??= make(key)
    return made[key.id] as Made
  }
}
