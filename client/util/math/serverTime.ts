import { dayAt } from '@game/common/days';
import { clock } from '@game/engine';
import { sessionState } from '../sessionState';

const state = sessionState(() => ({ aheadMs: null as number | null }));

export function noteServerTime(ms: number): void {
  state.aheadMs = ms - clock.elapsed();
}

/** Now by the server's clock, in milliseconds: compare with it what the server dates, since the device's may be wrong. */
export const serverNow = (): number => (state.aheadMs === null ? clock.now() : clock.elapsed() + state.aheadMs);

/** The server's day. Whatever begins or ends with a day does so by this one, wherever the player is. */
export const today = (): number => dayAt(serverNow());
