// Runs inside each measured page, before anything of the page itself.
globalThis.probes = {
  /** When a text that matches has been drawn, on the clock of the page. */
  whenShown(pattern) {
    const wanted = new RegExp(pattern)
    const isShown = () => {
      const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT)
      while (texts.nextNode()) {
        const { data, parentElement } = texts.currentNode
        if (!wanted.test(data) || parentElement.getClientRects().length === 0) continue
        // What still lies under a skeleton is hidden from screen readers too.
        if (!parentElement.closest('[aria-hidden=true]')) return true
      }
      return false
    }
    return new Promise((resolve) => {
      const look = () => {
        if (!isShown()) return requestAnimationFrame(look)
        // The next frame begins when this one has been drawn.
        requestAnimationFrame(() => resolve(performance.now()))
      }
      look()
    })
  },

  /** Milliseconds from the next tap to the text, less those spent waiting for the answer to a request. */
  async fromTapToText(pattern, request) {
    const tap = await new Promise((resolve) => {
      addEventListener('pointerup', ({ timeStamp }) => resolve(timeStamp), {
        capture: true,
        once: true,
      })
    })
    const shown = await probes.whenShown(pattern)
    const answer = performance
      .getEntriesByType('resource')
      .find(({ name, startTime }) => name.includes(request) && startTime > tap)
    return shown - tap - (answer?.duration ?? 0)
  },

  /** Counts the frames until `frameTime`, which gives the average time of one. */
  watchFrames() {
    let frames = 0
    let first
    let last
    const count = (time) => {
      first ??= time
      last = time
      frames += 1
      next = requestAnimationFrame(count)
    }
    let next = requestAnimationFrame(count)
    probes.frameTime = () => {
      cancelAnimationFrame(next)
      return (last - first) / (frames - 1)
    }
  },

  /** The scrolled box in the middle of the screen. */
  list() {
    let box = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    while (
      box &&
      !(box.scrollHeight > box.clientHeight && /auto|scroll/.test(getComputedStyle(box).overflowY))
    ) {
      box = box.parentElement
    }
    return box
  },
}
