/*
 * Tells the player that a prop has run out, and offers a jump to the gift page by the festival's
 * event for changing views.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { events } from '@game/engine';
import { Activity448Config, Activity448ViewEnum } from './Activity448Data';

export const goToGifts = (): void => events.emit(Activity448Config.CHANGE_VIEW, Activity448ViewEnum.GIFT);

export function tellShortage(propId: number, okCall?: () => void): void {
  // What happens on confirming is up to the caller, through okCall.
  open(Activity448Config.SubView.TIPS, { str: `${BackpackManager.getPropNameForId(propId)}道具不足!`, okCall });
}
