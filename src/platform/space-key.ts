/** What each key presses elsewhere on the web, and the views leave alone. */
const pressedBy: Record<string, string> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab]',
  Enter: '[role=link]:not(a)',
}

/** Lets the space bar press boxes, options, switches and tabs, and the enter key open links. */
export const pressControlsWithKeys = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const { key, target, repeat } = event
      const controls = pressedBy[key]
      if (!controls || !(target instanceof HTMLElement) || !target.matches(controls)) return
      event.preventDefault()
      if (!repeat) target.click()
    },
    // What can be pressed keeps the enter key from rising to the document.
    { capture: true },
  )
