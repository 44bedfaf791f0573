type Write = (...parts: unknown[]) => void;

/** Where the engine and the game write. The members can be replaced: to mute, or to watch in a test. */
export const log: Record<'info' | 'warn' | 'error', Write> = {
  info: (...parts) => console.log(...parts),
  warn: (...parts) => console.warn(...parts),
  error: (...parts) => console.error(...parts),
};

/** Calls game code so that neither a throw nor a rejected promise goes further than the log. */
export function guard<A extends unknown[]>(
  place: unknown,
  fn: (...args: A) => unknown,
  self?: unknown,
  args?: A,
): void {
  try {
    const result = fn.apply(self, args as A);
    if (result instanceof Promise) result.catch(error => report(place, error));
  } catch (error) {
    report(place, error);
  }
}

export function report(place: unknown, error: unknown): void {
  log.error(`Error in ${String(place)}:`, error);
}
