/*
 * Runs the treasure tasks from choosing one to handing it in. A page builds the buttons at the
 * left and selects a task through the same handler as a tap, which asks for its details; the
 * answer arrives either as a list of ways or as the task under way, and each hides the other's
 * panel. Accepting, committing and giving up share one operation, whose reply leads to a new
 * request. _bStartTask ties this together: while it is set, buttons can't select another task.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Option } from '@game/common/data/activity305';
import {
  buildProto,
  CmdCode,
  type RefineTreasureBaseTask,
  type RefineTreasureGetOngoingTaskResp,
  type RefineTreasureGetTaskItemListResp,
  type RefineTreasureOptResp,
  type RefineTreasurePageInfoResp,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  events,
  type EventArgs,
  Label,
  Node,
  Prefab,
  ProgressBar,
  RichText,
} from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { addRow } from '../centre/addRow';
import { descriptionText, isOver, isUnderWay, roomOf } from './tasks';
import { TestTreasureTaskBtnScript } from './TestTreasureTaskBtnScript';
import { showAwards, TestTreasureTaskItemScript } from './TestTreasureTaskItemScript';

/** The task under way tells its time in minutes. */
const MINUTE_SECONDS = 60;

/** The refining of treasures: a task for each room at the left, and its ways, or the one under way, at the right. */
export class TestTreasureLayerScript extends WebsocketComponent {
  timeLab = bind(Label);
  totalTaskCntLab = bind(Label);
  tipLab = bind(Label);
  leftBtnNode = bind(Node);
  leftBtnPre = bind(Prefab);
  /** The ways of the selected task. */
  rightTaskListNode = bind(Node);
  taskLayNode = bind(Node);
  rightTaskItemPre = bind(Prefab);
  /** The task under way. */
  rightTaskDetailNode = bind(Node);
  detailTitleLab = bind(Label);
  detailDescLab = bind(RichText);
  detailAwardNodeArr = bindAll(PropFrameScript);
  detailTaskPro = bind(ProgressBar);
  detailTaskProLab = bind(Label);
  detailLeftTimeRich = bind(RichText);
  goBtnNode = bind(Node);
  commitBtnNode = bind(Node);
  giveUpBtnNode = bind(Node);
  /** Says that the limit was passed. */
  detailTipNode = bind(Node);
  ruleNode = bind(Node);
  ruleRich = bind(RichText);
  finishAllNode = bind(Node);

  /**
   * Raised by a page or a detail that has a task under way, and lowered when a commit or a give-up
   * is answered. It locks the buttons and lets keepUp ask.
   */
  private _bStartTask = false;
  /**
   * Together with _selectTakItemID it names the task under way. showOngoing sets both, and commit
   * and give-up send them.
   */
  private _selectTaskID = 0;
  /** The one whose ways are shown. */
  private lookedAt = 0;
  private _selectTakItemID = 0;
  /**
   * The room of the selected task, where the go button leads; the button does nothing while it is
   * empty.
   */
  private _gameRoomName = '';
  private buttons: readonly TestTreasureTaskBtnScript[] = [];

  /**
   * The listeners are in place before start sends the first request, so its answer can't arrive
   * unheard.
   */
  override onLoad(): void {
    this.listen(CmdCode.REFINE_TREASURE_ACTIVITY_INFO, buildProto.RefineTreasurePageInfoResp, this.showPage);
    this.listen(CmdCode.REFINE_TREASURE_GET_TASK_DETAIL, buildProto.RefineTreasureGetTaskItemListResp, this.showWays);
    this.listen(CmdCode.REFINE_TREASURE_ONGOING_TASK, buildProto.RefineTreasureGetOngoingTaskResp, this.showOngoing);
    events.on(ConstantVals.TESTTREASURELEFTBTNEVENT, this.onLeftBtnClick, this);
    events.on(ConstantVals.TESTTREASURETASKITEMEVENT, this.onClickTaskItemGo, this);
  }

  override start(): void {
    this.askPage();
  }

  onLeftBtnClick({ taskID, gameRoomName }: EventArgs<'TESTTREASURELEFTBTNEVENT'>[0]): void {
    // showPage lowers the flag around its own call, as this check would otherwise stop it too.
    if (this._bStartTask || !taskID) return;
    // The chosen button is switched off, so that a second tap doesn't ask again, and the others
    // are switched on. Buttons of tasks that are over are skipped and stay off.
    for (const { taskBtn, statusID, taskID: id } of this.buttons)
      if (!isOver({ status: statusID })) taskBtn.interactable = id !== taskID;
    this._gameRoomName = gameRoomName;
    this.lookedAt = taskID;
    this.askDetail(taskID);
  }

  onClickTaskItemGo({ optID, taskID, taskItemID }: EventArgs<'TESTTREASURETASKITEMEVENT'>[0]): void {
    void ResourceLoadUtil.openTipsTwo({
      str: '标签接受不可更改，确认接受？',
      okCall: () => this.onSendOpt(optID, taskID, taskItemID),
    });
  }

  /**
   * The one way out for accepting, committing and giving up; optType tells them apart.
   */
  onSendOpt(optType: number, taskId: number, taskItemId: number): void {
    const operation = request(
      CmdCode.REFINE_TREASURE_USER_OPT,
      buildProto.RefineTreasureOptResp,
      buildProto.RefineTreasureOptReq,
      { optType, taskId, taskItemId },
    );
    void playTurn(this, operation, {
      show: reply => this.onOperated(reply),
      present: GameUtil.GetReward,
      // An answered operation has already asked for what it needs in onOperated. Without an answer
      // the outcome is unknown, so the page is requested to find out.
      refresh: wasAnswered => wasAnswered || this.askPage(),
    });
  }

  onClickGoBtn(): void {
    if (!this._gameRoomName) return;
    // A player who already sits in the right room just needs this view out of the way.
    if (GameUtil.sitsIn(this._gameRoomName)) this.onClickClose();
    else GameUtil.goToGameRoomByName(this._gameRoomName);
  }

  onClickCommit(): void {
    void GameUtil.onDealBtnStatus(this.commitBtnNode.component(Button));
    this.onSendOpt(Option.COMMIT, this._selectTaskID, this._selectTakItemID);
  }

  onClickGiveUp(): void {
    void ResourceLoadUtil.openTipsTwo({
      str: '放弃会消耗任务次数，确认放弃？',
      okCall: () => this.onSendOpt(Option.GIVE_UP, this._selectTaskID, this._selectTakItemID),
    });
  }

  onClickRule(): void {
    this.ruleNode.active = true;
  }

  onClickCloseRuleLayer(): void {
    this.ruleNode.active = false;
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.TESTTREASURE);
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.REFINE_TREASURE_ACTIVITY_INFO);
  }

  /** For the task under way, whose fish are caught by auto fire, and whose time runs. */
  private keepUp(): void {
    // The timer may go on firing after the task has ended, and the flag keeps it from asking then.
    if (this._bStartTask) this.askPage();
  }

  private askDetail(taskId: number): void {
    const type = buildProto.RefineTreasureGetTaskItemsOrOngoingTaskReq;
    this.sendLoginMsg(CmdCode.REFINE_TREASURE_GET_TASK_DETAIL, type, { taskId });
  }

  private showPage(page: RefineTreasurePageInfoResp): void {
    const { baseTaskList: tasks } = page;
    this.totalTaskCntLab.string = `${page.todayHasDoneTaskCount}_${page.todayTaskCount}`;
    this.timeLab.string = page.timeStr;
    this.tipLab.string = page.tips;
    this.ruleRich.string = GameUtil.onGetRichText(page.rules);
    this.rightTaskListNode.active = false;
    // Can hide the detail panel but never show it, since its contents are filled by showOngoing,
    // which shows it itself.
    this.rightTaskDetailNode.active &&= tasks.some(isUnderWay);
    // An empty list counts as finished too, as every is true for it.
    this.finishAllNode.active = tasks.every(isOver);
    this.leftBtnNode.destroyAllChildren();
    // The old buttons were just destroyed, so the array has to be replaced along with them.
    this.buttons = tasks.map(task => this.addButton(task));

    // While a task is under way no other can be selected, so that one goes before the first.
    const chosen = tasks.find(task => task.taskId === this.lookedAt && !isOver(task));
    // The first task is the last resort. If it is over, nothing is selected and the player picks a
    // button.
    const shown = tasks.find(isUnderWay) ?? chosen ?? tasks.at(0);
    // Lowered so that onLeftBtnClick lets the next call through, and set again from the new list
    // right after it.
    this._bStartTask = false;
    if (shown && !isOver(shown))
      this.onLeftBtnClick({ taskID: shown.taskId, gameRoomName: roomOf(shown.limitRoomType).name });
    this._bStartTask = tasks.some(isUnderWay);
  }

  private addButton(task: RefineTreasureBaseTask): TestTreasureTaskBtnScript {
    const button = addRow(this.leftBtnNode, this.leftBtnPre, TestTreasureTaskBtnScript);
    button.onSetBtnInfo(task.limitRoomType, task.fishType, task.catchFishCountLimit, task.status, task.taskId);
    return button;
  }

  private showWays({ taskItems }: RefineTreasureGetTaskItemListResp): void {
    this.rightTaskListNode.active = true;
    this.rightTaskDetailNode.active = false;
    // The rows belong to the task shown before and would otherwise pile up under the new ones.
    this.taskLayNode.destroyAllChildren();
    for (const way of taskItems) {
      const row = addRow(this.taskLayNode, this.rightTaskItemPre, TestTreasureTaskItemScript);
      row.onSetInfo(way.taskItemName, way.taskItemDesc, way.awards, way.taskItemType, way.taskId, way.taskItemId);
    }
  }

  private showOngoing(task: RefineTreasureGetOngoingTaskResp): void {
    const { taskItemInfo: way, currentCatchCount: caught, catchFishCountLimit: need, currentVal, tips } = task;
    // An answer without a way has nothing to show, so the panels and the flag stay as they are.
    if (!way) return;
    this.rightTaskListNode.active = false;
    this.rightTaskDetailNode.active = true;
    this.detailTitleLab.string = way.taskItemName;
    this.detailDescLab.string = descriptionText(way.taskItemDesc);
    showAwards(this.detailAwardNodeArr, way.awards);
    this.detailTaskProLab.string = `${caught}/${need}`;
    this.detailTaskPro.progress = caught / need;
    this.detailLeftTimeRich.string = GameUtil.onGetRichText(tips);
    this._selectTaskID = way.taskId;
    this._selectTakItemID = way.taskItemId;
    this._bStartTask = true;
    // keepUp asks for the page, which selects the task under way and so leads back here with fresh
    // figures.
    this.schedule(this.keepUp, MINUTE_SECONDS);

    // Enough fish count as done even if the limit has been passed meanwhile, so this is settled
    // before isLost.
    const isDone = caught >= need;
    // Reaching the limit is still allowed: with a limit of 1500, a value of 1500 goes on and 1501
    // is lost.
    const isLost = !isDone && currentVal > way.limitVal;
    this.goBtnNode.active = !isDone && !isLost;
    this.detailTipNode.active = isLost;
    // A lost task shows the button as well, but greyed and dead, which leaves giving up as the way
    // out.
    this.commitBtnNode.active = isDone || isLost;
    Object.assign(this.commitBtnNode.component(Button), { interactable: isDone, autoGrey: isLost });
  }

  private onOperated({ optType, taskId, taskItemId }: RefineTreasureOptResp): void {
    // The details of the accepted task are requested, and their answer as a task under way
    // switches the panel.
    if (optType === Option.ACCEPT) {
      MusicManger.playEffectAt('fish/activity/305/ignite');
      return this.askDetail(taskId);
    }
    // An operation of another kind is reported with its numbers and changes nothing in the view.
    if (optType !== Option.COMMIT && optType !== Option.GIVE_UP)
      return tell(`操作错误:${optType};${taskId};${taskItemId}`);
    // Lowered at once, so that the buttons are free and keepUp is quiet before the new page
    // arrives.
    this._bStartTask = false;
    this.askPage();
  }
}
