/*
 * Answers a tap on one race award according to its status. A collectable award is claimed through
 * a global event that carries its stage and lane, a collected one brings a tip, and with another
 * status the item's info panel opens. The fields have to be filled in from outside before that.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { TaskState } from '@game/common/data/claims';
import { bind, Button, events, scenes } from '@game/engine';
import { DWConstantVals } from './DuanWuConstanVals';

/** An award beside the race's course. */
export class BoartRacePropItem extends ResourceKeepComponent {
  bgBtn = bind(Button);
  /** Its lane: 0 for the normal one, 1 for the luxury one. */
  type = 0;
  stage = 0;
  itemID = 0;
  status = TaskState.Unfinished;

  onClickItem(): void {
    const { stage, type, status, itemID } = this;
    if (status === TaskState.Collectable) {
      // Not awaited, so the event goes out within the same tap.
      void GameUtil.onDealBtnStatus(this.bgBtn);
      events.emit(DWConstantVals.BOARTRACEAWARDPROPCLICKEVENT, { stage, type });
    } else if (status === TaskState.Collected) briefTip('亲，奖励已领取了哦');
    else if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, itemID);
  }
}
