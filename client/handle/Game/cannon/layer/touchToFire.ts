import { ConstantVals } from '@game/client/util/ConstantVals';
import { noteSeaTouch } from '@game/client/util/views/strayTaps';
import { events, type Point, type TouchEvent } from '@game/engine';
import type { CannonLayer } from '../CannonLayer';

function fireAt({ x, y }: Point): void {
  if (y >= ConstantVals.CANNONTOUCHPOSYMIM) events.emit(ConstantVals.CONTINUOUSFIRE, { x, y, normalFire: true });
}

/** Turns touches on the sea, however wide the screen is, into orders for the own seat. */
export function fireOnTouch(layer: CannonLayer): void {
  const { node } = layer;
  /** Where each finger holds the sea. */
  const held = new Map<number, Point>();
  const on = (
    phase: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel',
    handler: (point: Point, finger: number) => void,
  ) =>
    node.on(
      phase,
      ({ id, target, point: { x, y } }: TouchEvent) => {
        // The seats' buttons lie inside the layer, and their touches pass through it.
        if (target !== node) return;
        noteSeaTouch();
        handler({ x, y }, id);
      },
      layer,
    );

  node.hitTest = () => true;
  const lift = (point: Point, finger: number, onStopped?: () => void) => {
    held.delete(finger);
    events.emit(ConstantVals.STOPFIRE, point);
    onStopped?.();
    const other = [...held.values()].at(-1);
    if (other && !layer.bankRuptcy) fireAt(other);
  };
  on('touchStart', (point, finger) => {
    held.set(finger, point);
    events.emit(ConstantVals.PAOTAI_HIDE_SKILL_DESC);
    fireAt(point);
  });
  on('touchMove', (point, finger) => {
    held.set(finger, point);
    if (!layer.bankRuptcy) fireAt(point);
  });
  on('touchCancel', (point, finger) => lift(point, finger));
  on('touchEnd', (point, finger) => lift(point, finger, () => events.emit(ConstantVals.GAME_CUSTOM_TOUCH_END, point)));
}
