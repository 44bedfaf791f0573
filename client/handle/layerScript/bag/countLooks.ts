import type { Label, Node } from '@game/engine';

/** What a prop cell changes about its count for the lucky props, and puts back afterwards. */
export type CountLook = Pick<Label, 'font' | 'fontSize' | 'letterSpacing'> & Pick<Node, 'x' | 'anchorX' | 'anchorY'>;

export const LUCKY_LOOK = { x: 53, letterSpacing: -2, fontSize: 18, anchorX: 1, anchorY: 0.5 };
export const RED_PACK_LOOK = { letterSpacing: -3 };

export function lookOf({ font, fontSize, letterSpacing, node: { x, anchorX, anchorY } }: Label): CountLook {
  return { font, fontSize, letterSpacing, x, anchorX, anchorY };
}

export function wearLook(label: Label, { x, anchorX, anchorY, ...type }: CountLook): void {
  Object.assign(label, type);
  Object.assign(label.node, { x, anchorX, anchorY });
}
