/*
 * Lists the tasks, takes their rewards, and sells the token pack in a number the player sets. The
 * list itself is run by the base class, which gets its rows and its claim request from here. The
 * chosen number lives in `_curCount`; each change of it and each new page go through `initGift`,
 * so that the number and the total price stay in step.
 */
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type RichManTaskPageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node } from '@game/engine';
import { payWithCoupons } from '../kit/payWithCoupons';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity418SubMsgMap, Activity418ViewEnum, option, Option } from './Act418Data';

export const CountButton = { MORE: '1', LESS: '2' } as const;

const PICTURE = 'fish/activity/418/icon_lingpai';

/** The tasks that bring tokens, and a pack of them. */
export class Act418Task extends TaskPage<RichManTaskPageRes> {
  taskList = bind(List);
  tokenCount = bind(Label);
  /** What the pack holds. */
  awards = bind(Node);
  buyBtn = bind(BuyBtnPlus);

  protected page = Activity418SubMsgMap[Activity418ViewEnum.TOKEN];
  protected override afterTurn = [CmdCode.RICH_MAN_TASK_PAGE, CmdCode.RICH_MAN_MAIN_PAGE];

  private _curCount = 1;

  protected override get list() {
    return this.taskList;
  }

  /**
   * Undefined until the page has brought the pack's id.
   */
  private get pack() {
    return this.data && GameUtil.getGiftPackPropInfo(this.data.libaoId);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    // Anything but MORE counts down. The number stops at 1 and has no upper bound here.
    this._curCount = Math.max(1, this._curCount + (button === CountButton.MORE ? 1 : -1));
    this.initGift();
  }

  /** An unfinished task leads nowhere. */
  override clickTaskCb(event: ClickEvent): void {
    if (this.rowAt(event).status === GameTaskCommonState.KLJ) super.clickTaskCb(event);
  }

  clickBuyCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Read once, so that the payment and the request carry the same number even if it is changed
    // in between.
    const count = this._curCount;
    const buy = () => void this.play(option(Option.BUY_TOKENS, count));
    if (this.pack) payWithCoupons(this, this.pack, PICTURE, buy, count);
  }

  protected rowsOf({ taskItem }: RichManTaskPageRes) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return option(Option.CLAIM_TASK, taskId);
  }

  protected override initView(data: RichManTaskPageRes): void {
    super.initView(data);
    this.initGift();
  }

  private initGift(): void {
    this.tokenCount.string = String(this._curCount);
    if (!this.pack) return;
    GameUtil.setAwardIconComponent(this.awards.children, this.pack.awards);
    // The title is the total: a pack at 10 chosen three times shows 30.
    this.buyBtn.setBtnTitle(String(this.pack.price * this._curCount));
  }
}
