import { act, ease, type Node } from '@game/engine';

const ABOVE = { x: 0, y: 568 };
const DOWN = act.moveTo(0.3, { x: 0, y: 0 }, ease.backOut);
const UP = act.sequence(
  act.moveTo(0.3, ABOVE, ease.backIn),
  act.call(panel => (panel.active = false)),
);

/** Lets a panel down from above the screen, or draws it up again. */
export function dropDown(panel: Node, isShown: boolean): void {
  panel.stopAllActions();
  if (isShown) Object.assign(panel, { active: true, position: ABOVE });
  panel.run(isShown ? DOWN : UP);
}
