import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Component, events } from '@game/engine';

/** While a view covers the room, nobody is sent out of it for not firing. */
export function restIdleCountdown(view: Component): void {
  events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
  view.whenDestroyed(() => events.emit(ConstantVals.GAMEFIRECUTDOWNOPEN));
}
