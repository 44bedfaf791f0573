import { clock } from '@game/engine';

/** Less than a frame, so that the progress goes on moving. */
const WORK_MS = 8;

let begun = -Infinity;

/** Long work awaits this after each small piece: now and then it lets the screen be drawn and touches arrive. */
export async function breathe(): Promise<void> {
  if (clock.elapsed() - begun < WORK_MS) return;
  await clock.sleep(0);
  begun = clock.elapsed();
}
