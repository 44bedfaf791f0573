import { ConstantVals } from '@game/client/util/ConstantVals';
import { noteSeaTouch } from '@game/client/util/views/strayTaps';
import { events, type Point, type TouchEvent } from '@game/engine';
import type { CannonLayer } from '../CannonLayer';

function fireAt(point: Point, finger: number): void {
  if (point.y < ConstantVals.CANNONTOUCHPOSYMIM) return;
  events.emit(ConstantVals.CONTINUOUSFIRE, { ...point, finger, normalFire: true });
}

/** Turns touches on the sea, however wide the screen is, into orders for the own seat. */
export function fireOnTouch(layer: CannonLayer): void {
  const { node } = layer;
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
  const lift = (point: Point, finger: number) => events.emit(ConstantVals.STOPFIRE, { ...point, finger });
  on('touchStart', (point, finger) => {
    events.emit(ConstantVals.PAOTAI_HIDE_SKILL_DESC);
    fireAt(point, finger);
  });
  on('touchMove', (point, finger) => layer.bankRuptcy || fireAt(point, finger));
  on('touchCancel', lift);
  on('touchEnd', (point, finger) => {
    lift(point, finger);
    events.emit(ConstantVals.GAME_CUSTOM_TOUCH_END, point);
  });
}
