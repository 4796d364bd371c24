import { LocationMapCard } from '#/features/property-sections/LocationMapCard'

/** Where the office is. Without a picture the card shows that there is none. */
export const AgentLocationMap = ({ mapUrl }: { mapUrl: string }) => (
  <LocationMapCard locationImg={{ uri: mapUrl }} />
)
