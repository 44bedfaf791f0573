import { ask, closeViews } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';

const { CLUBCREATE, CLUBAPPLY, CLUBJOIN } = ViewConstantVals;
const ENTRIES = [CLUBCREATE, CLUBAPPLY, CLUBJOIN];

/** Whether the player is looking for a club. */
export const isAtEntry = (): boolean => ENTRIES.some(view => PopLayerManger.getPopView(view));

/** Without the reply to a founding or a join, the player may or may not have a club. The hall opens the view that fits. */
export function startOver(): void {
  closeViews(...ENTRIES);
  ask(CmdCode.GET_LABOUR_UNION);
}
