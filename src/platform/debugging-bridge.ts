/** A browser has its own inspector. */
export function connectDebuggingBridge(_name: string): void {}
