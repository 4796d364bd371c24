import { randomInt, randomUUID } from 'node:crypto'

export type Person = {
  subscriberId: number
  email: string
  firstName: string
  lastName: string
}

/** Who may sign in and who is signed in, for as long as the sandbox runs. */
export function createPeople() {
  const people = new Map<string, Person>()
  const codes = new Map<string, number>()
  const tickets = new Map<string, { person: Person; isNew: boolean }>()
  const sessions = new Map<string, Person>()
  let nextId = 1001

  const keyOf = (email: string) => email.trim().toLowerCase()

  return {
    isKnown: (email: string) => people.has(keyOf(email)),

    /** A new one-time code. It never begins with 0, since the app sends it back as a number. */
    sendCode(email: string) {
      const code = randomInt(1000, 10000)
      codes.set(keyOf(email), code)
      return code
    },

    codeOf: (email: string) => codes.get(keyOf(email)),

    /** Trades a right code for the ticket that signs in; a code works once. */
    verify(email: string, code: number, firstName = '', lastName = '') {
      const key = keyOf(email)
      if (codes.get(key) !== code) return undefined
      codes.delete(key)
      return this.ticketFor(email, firstName, lastName)
    },

    byEmail: (email: string) => people.get(keyOf(email)),

    /** The person with this address, who comes into being when nobody has it yet. */
    meet(email: string, firstName = '', lastName = ''): Person {
      const known = people.get(keyOf(email))
      if (known) return known
      const person = { subscriberId: nextId++, email: email.trim(), firstName, lastName }
      people.set(keyOf(email), person)
      return person
    },

    ticketFor(email: string, firstName = '', lastName = '') {
      const isNew = !people.has(keyOf(email))
      const ticket = randomUUID()
      tickets.set(ticket, { person: this.meet(email, firstName, lastName), isNew })
      return ticket
    },

    signIn(ticket: string) {
      const held = tickets.get(ticket)
      if (!held) return undefined
      tickets.delete(ticket)
      const token = randomUUID()
      sessions.set(token, held.person)
      return { token, ...held }
    },

    personOf: (token: string | undefined) => (token ? sessions.get(token) : undefined),

    signOut: (token: string | undefined) => {
      if (token) sessions.delete(token)
    },

    remove(person: Person) {
      people.delete(keyOf(person.email))
      for (const [token, owner] of sessions) {
        if (owner === person) sessions.delete(token)
      }
    },
  }
}

export type People = ReturnType<typeof createPeople>
