/*
 * Shows the player's balances, the box prices and the tasks from one page reply, and turns clicks
 * into requests to open a box or claim a task. The page never works out a new balance itself: each
 * action ends in a fresh query, and the labels change in setData alone. The price label also
 * serves as storage, since the confirmation prompt reads the price back from it.
 */
import { taskStateOf } from '@game/common/data/claims';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type QingLongBaoZangPageInfoResp, type RoomPlayTask } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, List, type Node } from '@game/engine';
import { presentAtOnce } from '../../playTasks';
import { TaskItem } from '../../TaskItem';
import { openThreeTonedTip } from '../threeTonedTip';
import { AzureDragonEvent, AzureDragonSubIndex } from './AzureDragonConfig';

/** Box types count from 1. */
export const BOX_NAMES = ['青铜宝箱', '白银宝箱', '黄金宝箱'];

/** The page with the three boxes that medals open, and the tasks. */
export class AzureDragonTreasure extends ActivitySubContentBaseComponent<QingLongBaoZangPageInfoResp> {
  boxBtns = bindAll(Button);
  priceLabels = bindAll(Label);
  /** The medals, the score and the points. */
  xzLabel = bind(Label);
  scoreLabel = bind(Label);
  jfLabel = bind(Label);
  list = bind(List);

  override subIndex = AzureDragonSubIndex.Treasure;

  private taskDataList: RoomPlayTask[] = [];

  override onLoad(): void {
    this.listen(CmdCode.QING_LONG_OPEN_TREASURE_BOX, buildProto.QingLongOpenTreasureBoxResp, ({ chairId }) => {
      // The message carries a chair, so an opening by the other seat is ignored here: it doesn't
      // change the own medals.
      if (GameUtil.isMyChair(chairId)) this.refreshData();
    });
    // The wheel of a boss that auto fire caught lies over the page.
    events.on(AzureDragonEvent.AzureDragonBeCatched, () => this.node.active && this.refreshData(), this);
  }

  refreshData(): void {
    this.sendGameMsg(CmdCode.QING_LONG_TREASURE_PAGE_INFO);
  }

  setData(page: QingLongBaoZangPageInfoResp): void {
    this.jfLabel.string = addComma(page.currentPoints);
    this.xzLabel.string = addComma(page.currentMedalCount);
    // The score alone is scaled by the multiplier for display; points and medals appear as the
    // server counts them.
    this.scoreLabel.string = addComma(page.currentTotalScore * PropmultManager.MultRate);
    this.taskDataList = page.taskList;
    // The cut keeps the index within the named boxes, whatever the length of the server's list.
    page.treasureBoxList.slice(0, BOX_NAMES.length).forEach(({ costMedal }, index) => {
      // onClickOpenBox drops the first character to get the price, so "x100" must keep a prefix of
      // exactly one character.
      this.priceLabels[index].string = `x${costMedal}`;
      // An exact match is enough: 100 medals enable a box that costs 100.
      this.setBtnState(this.boxBtns[index], costMedal <= page.currentMedalCount);
    });
    this.list.numItems = page.taskList.length;
  }

  setBtnState(button: Button, isEnabled: boolean): void {
    button.interactable = isEnabled;
  }

  renderEvent(row: Node, index: number): void {
    const task = this.taskDataList[index];
    // The task is spread into a new object, so the stored one keeps its raw status.
    row
      .component(TaskItem)
      .setData({ ...task, taskState: taskStateOf(task.status) }, this.onClickGetReward.bind(this), index);
  }

  onClickGetReward(_event: ClickEvent, index: string): void {
    // The index comes back from the click as a string and is looked up in the list of that moment.
    const { taskId } = this.taskDataList[Number(index)];
    const claim = request(
      CmdCode.QING_LONG_RECEIVE_TASK_REWARD,
      buildProto.QingLongReceiveTaskRewardResp,
      buildProto.QingLongReceiveTaskRewardReq,
      { taskId },
      { onGameChannel: true },
    );
    void playTurn(this, claim, { present: presentAtOnce, refresh: () => this.refreshData() });
  }

  onClickOpenBox(_event: ClickEvent, type: string): void {
    // The click passes a type from 1, the arrays start at 0: "2" reads the label at index 1 and
    // the name 白银宝箱, while the request still carries 2.
    const index = Number(type) - 1;
    const price = this.priceLabels[index].string.slice(1);
    openThreeTonedTip(['是否消耗', price, '勋章开启', BOX_NAMES[index], '?'], () => void this.openBox(Number(type)));
  }

  /** The play's layer shows and credits what was in it. */
  private async openBox(boxType: number): Promise<void> {
    // With a reply there is nothing left to do here, as the listener in onLoad refreshes the page
    // on the same command.
    if (
      await this.askGameData(
        CmdCode.QING_LONG_OPEN_TREASURE_BOX,
        buildProto.QingLongOpenTreasureBoxResp,
        buildProto.QingLongOpenTreasureBoxReq,
        { boxType },
      )
    )
      return;
    // The box may be open although the reply was lost. After a lost line, the room answers once its cannons stand.
    this.catchUp();
    events.once(ConstantVals.NOTIFY_CREATECANNONSUCESS, this.catchUp, this);
  }

  private catchUp(): void {
    // Everything is asked for anew instead of being credited here, which holds whether the box was
    // opened or not.
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
    this.refreshData();
  }
}
