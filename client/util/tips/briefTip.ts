import { clock } from '@game/engine';
import { openTipsSml } from './floatingTips';

/** A small tip of two seconds that lets the player go on. */
export function briefTip(text: string): void {
  void openTipsSml(text, { time: 2, isShielding: false });
}

const READING_SECONDS = 4;

/** A small tip with news of a line or two. Settles when it has been read, so that the next news waits for it. */
export async function readableTip(text: string): Promise<void> {
  await openTipsSml(text, { time: READING_SECONDS, isShielding: false });
  await clock.sleep(READING_SECONDS * 1000);
}
