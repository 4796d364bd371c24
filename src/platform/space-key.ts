const choices = '[role=checkbox], [role=radio], [role=tab]'

/** Lets the space bar press boxes, options and tabs, which the views leave to the enter key. */
export const pressChoicesWithSpaceKey = () =>
  document.addEventListener('keydown', (event) => {
    const { key, target, repeat } = event
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(choices)) return
    event.preventDefault()
    if (!repeat) target.click()
  })
