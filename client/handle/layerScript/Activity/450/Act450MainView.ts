/*
 * Shows daily coins that rise with a bonus in percent, the tasks that raise it, and a line of
 * stages to claim. The page reply fills everything in initView, and the stage rows read the same
 * data again by their index. Buttons arrive as codes and are looked up in a table of actions.
 * Claims and the unlocking all go through option, which builds one command with the kind of claim
 * and a parameter.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { daysAndHours } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Option, StageStatus } from '@game/common/data/activity450';
import { PropId } from '@game/common/data/props';
import { parseJson } from '@game/common/parseJson';
import {
  buildProto,
  CmdCode,
  type NewbieWelfareMainPageRes,
  type NewbieWelfareStage,
  type NewbieWelfareTask,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, Node, ProgressBar } from '@game/engine';
import { TaskPage } from '../kit/TaskPage';

/**
 * Strings, because clickBtnCb receives its code as text and uses it as the key of actions.
 */
export const Button450 = { CLAIM: '1', DOUBLE: '2', CLOSE: '3', RULE: '4', UNLOCK: '5' };

/** What a task says beyond the common row. */
interface Extra {
  /** In percent. */
  add?: number;
  doneTimes?: number;
  total?: number;
}

/** A newcomer's daily coins, which grow with the tasks done. */
export class Act450MainView extends TaskPage<NewbieWelfareMainPageRes> {
  taskList = bind(List);
  /**
   * Holds the stages but for the last, which bigAward shows.
   */
  proList = bind(List);
  /** The last stage, in a row of its own. */
  bigAward = bind(Node);
  baseScore = bind(Label);
  multLabel = bind(Label);
  totalCoinA = bind(Label);
  totalCoinB = bind(Label);
  totalMult = bind(Label);
  actTime = bind(Label);
  oneKeyBtn = bind(Button);
  doubleBtn = bind(Button);
  /** Covers the tasks until the welfare is unlocked. */
  resetView = bind(Node);

  protected page = { cmdCode: CmdCode.NEWBIE_WELFARE_MAIN_PAGE, resp: buildProto.NewbieWelfareMainPageRes };

  /**
   * Functions, so each looks at the page's data at the time of the click and not when the view is
   * made.
   */
  private readonly actions: Record<string, () => void> = {
    [Button450.CLAIM]: () => this.playOption(Option.COINS),
    [Button450.DOUBLE]: () => this.claimDouble(),
    [Button450.CLOSE]: () => this.onClose(),
    [Button450.RULE]: () => this.data && open(ViewConstantVals.ACTIVITY_450_RULE, this.data.rule),
    [Button450.UNLOCK]: () => this.unlock(),
  };

  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    this.actions[code]();
  }

  clickGetProgressAward({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    this.playOption(Option.STAGE, Number(index));
  }

  /**
   * Fills a row of proList, and also bigAward, from the stage with this index.
   */
  listCallProgress(row: Node, index: number): void {
    const { stageAward = [], totalAdd = 0 } = this.data ?? {};
    const stage = stageAward.at(index);
    // With no stages initView passes -1, for which at() finds nothing, and the row is left alone.
    if (!stage) return;
    const { needProgress, award, status } = stage;
    row.get('mult', Label).string = `${needProgress}%`;
    row.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
    for (const mark of ['getEff', 'getBtn']) row.get(mark).active = status === StageStatus.CLAIMABLE;
    row.get('already').active = status === StageStatus.CLAIMED;
    // The index travels as text and is turned back into a number by clickGetProgressAward.
    GameUtil.setButtonClickEvent<Act450MainView>(row.get('getBtn', Button), this, 'clickGetProgressAward', `${index}`);
    const next: NewbieWelfareStage | undefined = stageAward[index + 1];
    // The bar covers the way from this stage to the next: with needs of 20 and 50, a total of 35
    // gives 0.5. The last stage has no next and leaves its bar untouched.
    if (next)
      row.get('ProgressBar', ProgressBar).progress = (totalAdd - needProgress) / (next.needProgress - needProgress);
  }

  protected override get list() {
    return this.taskList;
  }

  protected rowsOf({ taskItem }: NewbieWelfareMainPageRes) {
    return taskItem;
  }

  protected claimOf({ taskId }: Pick<NewbieWelfareTask, 'taskId'>) {
    return option(Option.TASK, taskId);
  }

  protected override showRow(node: Node, task: NewbieWelfareTask, index: number): void {
    super.showRow(node, task, index);
    // The extra is optional JSON; an empty object stands in when parsing gives null, so the fields
    // are merely undefined.
    const { add, doneTimes, total } = (parseJson(task.extra) ?? {}) as Extra;
    node.get('multDesc', Label).string = add ? `加成+${add}%` : '';
    // Compared with undefined, so that a count of 0 is still written.
    node.get('times', Label).string = doneTimes === undefined || total === undefined ? '' : `${doneTimes}/${total}`;
    const { progressData, taskDesc } = node.component(newTaskItem);
    const factor = PropmultManager.getLabelOrRichTextMult(taskDesc);
    // Both numbers are scaled by the factor found for the description's label: with 10, a task at
    // 3 of 5 reads 30/50.
    progressData.string = `${task.doneCount * factor}/${task.needCount * factor}`;
  }

  protected override initView(data: NewbieWelfareMainPageRes): void {
    super.initView(data);
    const { remainSeconds, baseAward, dayAdd, totalAdd, stageAward, unlockCost, yesterdayScore } = data;
    this.actTime.string = `${daysAndHours(remainSeconds)}后结束`;
    const base = PropmultManager.convertNumberByMultRate(baseAward);
    this.baseScore.string = String(base);
    this.multLabel.string = `${dayAdd}%`;
    this.totalMult.string = `${totalAdd}%`;
    // The day's bonus is a percentage of the converted base, rounded down: 25 percent of 1000 is
    // 250, and 33 percent of 50 is 16.
    const coins = Math.floor((dayAdd * base) / 100);
    this.totalCoinA.string = this.totalCoinB.string = addComma(coins);
    // Without a bonus there are no coins, and neither claim button can be pressed.
    this.oneKeyBtn.interactable = this.doubleBtn.interactable = coins > 0;

    this.proList.numItems = stageAward.length - 1;
    // The last stage is filled by hand, since the list above stops one short of it.
    this.listCallProgress(this.bigAward, stageAward.length - 1);
    // A cost of null means that the welfare is unlocked; otherwise the cover stays and shows the
    // price.
    this.resetView.active = unlockCost !== null;
    if (unlockCost)
      this.resetView
        .get('cost', AwardIconComponent)
        .setIconCustomCountPrefix(unlockCost.id, unlockCost.count, { showPropName: true });
    // Shows on any page reply that carries an amount for yesterday, without a claim by the player.
    if (yesterdayScore > 0) GameUtil.showAward([{ id: PropId.SCORE, count: yesterdayScore }]);
  }

  private playOption(opt: number, param = 0): void {
    void this.play(option(opt, param));
  }

  private claimDouble(): void {
    if (!this.data) return;
    const { canDouble, doubleLbId } = this.data;
    // The parameter 1 asks for the doubled coins; the plain claim sends 0.
    if (canDouble) return this.playOption(Option.COINS, 1);
    // The double claim hangs on a purchase, either a pack paid with coupons or the month card.
    // This choice decides both the name in the question and what confirming opens.
    const isSoldForCoupons = GameUtil.getIsGiftCharge(doubleLbId);
    const name = isSoldForCoupons
      ? GameUtil.getGiftPackPropInfo(doubleLbId)?.name
      : BackpackManager.getPropNameForId(PropId.MONTH_CARD);
    void ResourceLoadUtil.openTips({
      str: `需要先购买${name},才能双倍领取`,
      okCall: () => {
        if (isSoldForCoupons) GameUtil.buyTicketPackage(doubleLbId, SPECIALSHOPICONPATH.xiguaGjGift);
        else open(ViewConstantVals.MONTHCARD);
      },
    });
  }

  private unlock(): void {
    // Checked here before anything is sent. Without a cost the price counts as 0, so the request
    // goes out.
    if (GameUtil.userInfo.giftCount < (this.data?.unlockCost?.count ?? 0)) GameUtil.ticketInsufficientTips();
    else this.playOption(Option.UNLOCK);
  }
}

/**
 * Tasks, stages, coins and unlocking share one command, so a reply belongs to this request only if
 * it repeats its opt.
 */
const option = (opt: number, param = 0) =>
  request(
    CmdCode.NEWBIE_WELFARE_OPT,
    buildProto.NewbieWelfareOptRes,
    buildProto.NewbieWelfareOptReq,
    { opt, param },
    { isOwn: reply => reply.opt === opt },
  );
