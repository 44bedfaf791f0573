/** A result that is there at once in a test, and later where the work is done on another thread. */
export type Eventually<T> = T | Promise<T>;

export const andThen = <T, Next>(value: Eventually<T>, next: (value: T) => Next): Eventually<Next> =>
  value instanceof Promise ? value.then(next) : next(value);
