const labels = new Map([
  ['state', 'State'],
  ['city', 'City'],
  ['suburb', 'Suburb'],
  ['lga', 'Local Council Area'],
  ['street', 'Street'],
  ['property', 'Property'],
  ['agencies', 'Agencies'],
  ['projects', 'Projects'],
])

/** What a kind of place is called, the empty text for one without a name of its own. */
export const getLocationTypes = (kind: string): string => labels.get(kind.toLowerCase()) ?? ''
