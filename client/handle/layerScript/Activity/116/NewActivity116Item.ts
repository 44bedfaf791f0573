/*
 * Draws one fish task as a row and reports clicks through events, leaving the request to the page.
 * setData keeps the task and its room's type, which onClickGet later reads to build the claim.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo as amountText } from '@game/client/util/math/amounts';
import type { LoginServerNQZDYRoomItem } from '@game/common/proto';
import { bind, events, Label, log, Node, Prefab, ProgressBar, Sprite } from '@game/engine';
import { fishIconOf } from '@game/client/util/gameutil/pictures';
import { NewActivityDefine116 } from './NewActivityDefine116';

const { ActEvent, BtnTaskStatus, RewardStatus } = NewActivityDefine116;

/**
 * Pairs a task with the type of its room, because a claim must name the room as well as the fish
 * and count.
 */
interface TaskOfRoom {
  type: number;
  taskInfo: LoginServerNQZDYRoomItem;
}

export class NewActivity116Item extends ResourceKeepComponent {
  spr_fish_icon = bind(Sprite);
  progress_jindu = bind(ProgressBar);
  lb_jindu = bind(Label);
  lay_reward = bind(Node);
  btn_get_status = bind(TaskStateButton);
  pre_prop = bind(Prefab);

  private data?: TaskOfRoom;

  private get propItemList(): readonly Node[] {
    return this.lay_reward.children;
  }

  setData(data: TaskOfRoom): void {
    const { fishType, fishCount, totalCount, allow, toolItems } = data.taskInfo;
    this.data = data;
    this.progress_jindu.progress = totalCount / fishCount;
    this.lb_jindu.string = GameUtil.addStrSpace(`${amountText(totalCount)}/${amountText(fishCount)}`, true);
    this.btn_get_status.setTaskSpirteFrame(BtnTaskStatus[allow]);
    // Without a picture for the fish, the icon is left as it was and a line is logged; the rest of
    // the row is still filled in.
    if (GameUtil.getResourFileIsExist(fishIconOf(fishType)))
      GameUtil.setSmallFishIcon(this, this.spr_fish_icon, fishType);
    else log.info(`${fishType}号鱼不存在`);
    // Existing award nodes are used again and just the shortfall is created: one node and three
    // awards adds two. Nodes beyond the number of awards are not removed here.
    while (this.propItemList.length < toolItems.length) this.lay_reward.addChild(this.pre_prop.instantiate());
    GameUtil.setAwardIconComponent(this.propItemList, toolItems);
  }

  onClickGet(): void {
    // Does nothing before setData has run or while the task can't be claimed.
    if (this.data?.taskInfo.allow === RewardStatus.CANGET) {
      const { fishType, fishCount } = this.data.taskInfo;
      events.emit(ActEvent.REQ_REWARD_116, { type: this.data.type, fishType, fishCount });
    }
    // Runs whether or not a claim was sent, so a click on the button also closes the page's box
    // tip.
    this.onClickBG();
  }

  onClickBG(): void {
    events.emit(ActEvent.CLICK_ITEM_BG116);
  }
}
