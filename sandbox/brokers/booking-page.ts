import { html, raw } from 'hono/html'
import { today, weekdayOf } from '../country/calendar'

const DAY_MS = 86_400_000
const TIMES = ['9:00 am', '9:30 am', '11:00 am', '1:30 pm', '3:00 pm', '4:30 pm']

const days = new Intl.DateTimeFormat('en-AU', {
  weekday: 'long',
  day: 'numeric',
  month: 'long',
  timeZone: 'UTC',
})

/** The next five days on which somebody works. */
const workdays = () =>
  Array.from({ length: 7 }, (_, index) => today() + 1 + index).filter(
    (day) => ![0, 6].includes(weekdayOf(day)),
  )

const named = (broker: string) => broker.charAt(0).toUpperCase() + broker.slice(1)

/** Takes a day, a time and what the app knows about the caller. */
export const bookingPage = (broker: string, query: Record<string, string>) => html`<!doctype html>
  <html lang="en-AU">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Book a call with ${named(broker)}</title>
    <style>
      body { margin: 0; padding: 16px; font: 16px/1.5 system-ui; color: #25292e }
      h1 { font-size: 22px; margin: 0 0 4px }
      label { display: block; margin: 14px 0 }
      input, select { display: block; width: 100%; box-sizing: border-box; padding: 10px; font: inherit; border: 1px solid #c8ccd0; border-radius: 8px }
      fieldset { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; margin: 14px 0; padding: 0; border: 0 }
      fieldset label { margin: 0; padding: 8px 0; text-align: center; border: 1px solid #c8ccd0; border-radius: 8px; font-size: 14px }
      fieldset label:has(:checked) { color: #fff; background: #1d6b57; border-color: #1d6b57 }
      fieldset input { position: absolute; width: auto; opacity: 0 }
      button { width: 100%; padding: 12px; font: inherit; font-weight: 600; color: #fff; background: #1d6b57; border: 0; border-radius: 8px }
    </style>
    <form>
      <h1>Book a call</h1>
      15 minutes with ${named(broker)}, by phone
      <label>Day
        <select name="day">${workdays().map((day) => html`<option>${days.format(day * DAY_MS)}</option>`)}</select>
      </label>
      <fieldset>
        ${TIMES.map((time) => html`<label><input type="radio" name="time" value="${time}" required />${time}</label>`)}
      </fieldset>
      <label>First name <input required value="${query.firstname ?? ''}" /></label>
      <label>Last name <input required value="${query.lastname ?? ''}" /></label>
      <label>Email <input required type="email" value="${query.email ?? ''}" /></label>
      <label>Phone <input required type="tel" value="${query.mobilephone ?? query.phone ?? ''}" /></label>
      <button>Confirm</button>
    </form>
    <script>${raw(`
      document.querySelector('form').addEventListener('submit', (event) => {
        event.preventDefault()
        const chosen = new FormData(event.target)
        event.target.innerHTML = '<h1>Your call is booked</h1>'
        event.target.append(chosen.get('day') + ' at ' + chosen.get('time'))
      })
    `)}</script>
  </html>`
