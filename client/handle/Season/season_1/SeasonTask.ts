/*
 * Puts the pass's tasks into a pop-up: the parent lists and claims them, while this class asks for
 * the main page itself and closes its views before the player is led elsewhere.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type SeasonTaskInfo } from '@game/common/proto';
import { SeasonActConfig } from './SeasonOneData';
import { SeasonPassTasks } from './SeasonPassTasks';

/** The pass's tasks in a pop-up. */
export class SeasonTask extends SeasonPassTasks {
  override onLoad(): void {
    super.onLoad();
    // Sent after the parent's onLoad, which registers the listener that turns this reply into the
    // red dots.
    this.sendLoginMsg(CmdCode.SEASON_ZHANLING_MAIN_PAGE);
  }

  clickCloseCb(): void {
    PopLayerManger.closeView(SeasonActConfig.SEASON_NEW_TASK);
  }

  override clickBeToVipCb(): void {
    this.clickCloseCb();
    super.clickBeToVipCb();
  }

  protected override leaveFor(task: SeasonTaskInfo): void {
    this.clickCloseCb();
    PopLayerManger.closeView(ViewConstantVals.SEASON_1_ENTRANCE);
    super.leaveFor(task);
  }
}
