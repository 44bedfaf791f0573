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
  const on = (phase: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', handler: (point: Point) => void) =>
    node.on(
      phase,
      ({ target, point: { x, y } }: TouchEvent) => {
        // The seats' buttons lie inside the layer, and their touches pass through it.
        if (target !== node) return;
        noteSeaTouch();
        handler({ x, y });
      },
      layer,
    );

  node.hitTest = () => true;
  on('touchStart', point => {
    events.emit(ConstantVals.PAOTAI_HIDE_SKILL_DESC);
    fireAt(point);
  });
  on('touchMove', point => layer.bankRuptcy || fireAt(point));
  on('touchCancel', point => events.emit(ConstantVals.STOPFIRE, point));
  on('touchEnd', point => {
    events.emit(ConstantVals.STOPFIRE, point);
    events.emit(ConstantVals.GAME_CUSTOM_TOUCH_END, point);
  });
}
