import { Hono } from 'hono'
import { numberOf, textOf } from '../search/request'
import { nextNumber } from './numbering'
import { readBody, type SignedIn } from './subscribers'

export function compareRoutes() {
  const routes = new Hono<SignedIn>()

  routes.get('/', (context) =>
    context.json({ success: true, data: context.get('subscriber').compareGroups }),
  )

  routes.post('/', async (context) => {
    const groupName = textOf((await readBody(context)).groupName).trim()
    const { compareGroups } = context.get('subscriber')
    if (!groupName || compareGroups.some((group) => group.groupName === groupName)) {
      return context.json({ success: false, message: 'Please choose another name.' })
    }
    const group = { id: nextNumber(), groupName, listings: [], properties: [], projects: [] }
    compareGroups.unshift(group)
    return context.json({ success: true, data: group })
  })

  routes.post('/save-listings', async (context) => {
    const { groupId, ...items } = await readBody(context)
    const group = context.get('subscriber').compareGroups.find(({ id }) => id === numberOf(groupId))
    if (!group) return context.json({ success: false, message: 'There is no such group.' })
    Object.assign(group, items, { id: group.id })
    return context.json({ success: true, data: group })
  })

  return routes
}
