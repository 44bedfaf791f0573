const resets: (() => void)[] = [];

/** For what a module keeps of one player's session in its own variables. Call it while the module loads. */
export function onSessionEnd(reset: () => void): void {
  resets.push(reset);
}

/** A feature's memory of one player's session. It stays the same object, and is filled anew when the session ends. */
export function sessionState<State extends object>(initial: () => State): State {
  const state = initial();
  onSessionEnd(() => {
    for (const key of Object.keys(state)) Reflect.deleteProperty(state, key);
    Object.assign(state, initial());
  });
  return state;
}

/** Makes every feature forget the player. The login scene calls it, and so does the start of each test. */
export function endSession(): void {
  for (const reset of resets) reset();
}
