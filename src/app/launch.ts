/**
 * Starts once the script has run to its end. React Native for the browser throws and catches an error
 * while it loads; inside a running script the browser would read all of it again to note the lines.
 */
export const launch = (start: () => void) => queueMicrotask(start)
