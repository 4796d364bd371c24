/** Puts off heavy work until the first tile needs it. */
export function once<Made>(make: () => Made) {
  let made: Made | undefined
  return () => {
    made ??= make()
    return made
  }
}
