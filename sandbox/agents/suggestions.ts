import type { FindAgentSuggestionResponse } from '#/core/agents/records'
import { type Agency, type Agent, agenciesOf, agentsOf } from '../country/agencies'
import { inHtml, placeFields } from '../search/listing-record'
import { busiestPlaces, matchPlaces, plain, type Query, readQuery } from '../search/matching'

const MOST_OF_A_KIND = 6

type Named<Thing> = { thing: Thing; name: string; state: string }

type Directory = { agencies: Named<Agency>[]; agents: Named<Agent>[] }

let directory: Directory | undefined

/** The people and offices of the places most people look in. */
function readDirectory(): Directory {
  if (directory) return directory
  const agencies = busiestPlaces.flatMap((place) => agenciesOf(place))
  directory = {
    agencies: agencies.map((agency) => ({
      thing: agency,
      name: ` ${plain(agency.name)}`,
      state: agency.place.state,
    })),
    agents: agencies.flatMap((agency) =>
      agentsOf(agency).map((agent) => ({
        thing: agent,
        name: ` ${plain(`${agent.firstName} ${agent.lastName}`)}`,
        state: agency.place.state,
      })),
    ),
  }
  return directory
}

/** Those in whose name a word begins with each of the typed ones. */
function named<Thing>(all: Named<Thing>[], { text, state }: Query): Thing[] {
  const words = text.split(' ')
  return all
    .filter(({ name, state: own }) => {
      const isThere = !state || own === state
      return isThere && words.every((word) => name.includes(` ${word}`))
    })
    .slice(0, MOST_OF_A_KIND)
    .map(({ thing }) => thing)
}

export function suggestAgents(searchText: string): FindAgentSuggestionResponse {
  const query = readQuery(searchText)
  if (!query.text) return { locations: [], agencies: [], agents: [] }
  const { agencies, agents } = readDirectory()
  return {
    locations: matchPlaces(query)
      .slice(0, MOST_OF_A_KIND)
      .map(({ thing: place }) => ({
        locationId: place.id,
        displayText: `${place.name}, ${place.state} ${place.postcode}`,
        ...placeFields(place),
      })),
    agencies: named(agencies, query).map(({ id, name, slug, source }) => ({
      id,
      _id: id,
      displayText: inHtml(name),
      slug,
      listingSource: source,
      agencySource: source,
    })),
    agents: named(agents, query).map(({ id, firstName, lastName, agency }) => ({
      id,
      _id: id,
      displayText: inHtml(`${firstName} ${lastName}, ${agency.name}`),
      firstName,
      lastName: inHtml(lastName),
      agencyId: agency.id,
    })),
  }
}
