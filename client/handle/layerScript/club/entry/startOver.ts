import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';

/** Without the reply to a founding or a join, the player may or may not have a club. The hall opens the view that fits. */
export function startOver(): void {
  closeViews(ViewConstantVals.CLUBCREATE, ViewConstantVals.CLUBAPPLY, ViewConstantVals.CLUBJOIN);
  ask(CmdCode.GET_LABOUR_UNION);
}
