import { openTipsSml } from './floatingTips';

/** A small tip of two seconds that lets the player go on. */
export function briefTip(text: string): void {
  void openTipsSml(text, { time: 2, isShielding: false });
}
