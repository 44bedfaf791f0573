/*
 * Lists the merchant's orders, each as a task to fill or as a wait until the next one comes.
 * rowsOf and showRow feed the list, and showRow picks the face by the seconds left. Clicks carry
 * the row's index as a string, through which the handlers find the order in `rows`. While orders
 * are on their way, a shared countdown rewrites their times, and at its end the page is asked for
 * again.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { converCutDownToMAndS } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type CmTask, type DaTanXian2HeiShiResp, type DaTanXianOrder } from '@game/common/proto';
import { bind, bindAll, Button, Label, type Node, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity345ConstanVals, operation } from './Activity345ConstanVals';

const { optType, GIFT } = Activity345ConstanVals;
const { DA_TAN_XIAN_HEI_SHI, DA_TAN_XIAN_PAGE } = CmdCode;

/** The black-market merchant's orders. One that is filled makes room for another, which takes its time to come. */
export class Activity345Merchant extends ListPage<DaTanXian2HeiShiResp, DaTanXianOrder> {
  /** By grade, less 1. */
  p_gradeSprf = bindAll(SpriteFrame);
  p_myCounLb = bind(Label);
  p_refreshSp = bind(Sprite);

  protected page = { cmdCode: DA_TAN_XIAN_HEI_SHI, resp: buildProto.DaTanXian2HeiShiResp };
  /**
   * Used twice: after an operation, and by initView when a countdown ends. The second command
   * refreshes the map behind this view.
   */
  protected override afterTurn = [DA_TAN_XIAN_HEI_SHI, DA_TAN_XIAN_PAGE];

  onClickGetAward(_event: unknown, index: string): void {
    // taskItem is present here because showOrder, which attaches this handler, runs only for
    // orders that have one.
    const task = this.rows[Number(index)].taskItem!;
    // A finished task is claimed, and an unfinished one leads to the room where it is played. In
    // any other state the click does nothing.
    if (task.status === GameTaskCommonState.KLJ) void this.play(operation(optType.merchantAward, task.taskId));
    else if (task.status === GameTaskCommonState.WWC) GameUtil.gotoRoom(task.roomId);
  }

  onClickRefresh(_event: unknown, index: string): void {
    const { refreshItemId: id, refreshItemCount: held } = this.data!;
    // An order on its way must carry a taskItem too, since its taskId tells the server which one
    // to bring.
    const { taskId } = this.rows[Number(index)].taskItem!;
    void this.play(operation(optType.merchantRefresh, taskId), { cost: { id, count: 1, held } });
  }

  onClickBuy(): void {
    open(GIFT);
    this.onClose();
  }

  protected rowsOf({ taskList }: DaTanXian2HeiShiResp) {
    return taskList;
  }

  protected override initView(data: DaTanXian2HeiShiResp): void {
    super.initView(data);
    const waits = this.rows.map(({ cdSeconds }) => cdSeconds);
    // The waits stay as the page gave them. The first callback redraws the times, and the second
    // fetches the page in which the order has come.
    this.countWaits(
      waits,
      () => this.showWaits(),
      () => this.askFor(this.afterTurn),
    );
    this.p_myCounLb.string = `${data.refreshItemCount}`;
    void BackpackManager.setSpriteFrameForItemId(this, data.refreshItemId, this.p_refreshSp);
  }

  protected showRow(row: Node, order: DaTanXianOrder, index: number): void {
    const isComing = order.cdSeconds > 0;
    const [coming, here] = [row.get('yellow'), row.get('normal')];
    // Both faces are set on every draw, because a row changes from one to the other when its order
    // is claimed or arrives.
    coming.active = isComing;
    here.active = !isComing;
    if (isComing) this.showComing(coming, order, index);
    else if (order.taskItem) this.showOrder(here, order.taskItem, order.grade, index);
  }

  private showComing(face: Node, { cdSeconds, resetCost }: DaTanXianOrder, index: number): void {
    face.get('count', Label).string = `x${resetCost}`;
    // cdSeconds dates from the page, so the age is taken off: 1200 seconds at an age of 5 are
    // shown as 1195. A row drawn late thus agrees with the others.
    face.get('time', Label).string = converCutDownToMAndS(cdSeconds - this.age);
    void BackpackManager.setSpriteFrameForItemId(this, this.data!.refreshItemId, face.get('icon', Sprite));
    GameUtil.setButtonClickEvent<Activity345Merchant>(face.get('btn', Button), this, 'onClickRefresh', `${index}`);
  }

  private showOrder(face: Node, task: CmTask, grade: number, index: number): void {
    const { name, doneCount, needCount, awards, status } = task;
    const title = face.get('title', Label);
    title.string = name;
    // The counts are multiplied only if the title label is marked for it. The platform's
    // conversion then gets the task's name along with the scaled count.
    const factor = title.isMultRate ? PropmultManager.MultRate : 1;
    const amount = (count: number) =>
      getNumStrKeepPointTwo(PlatformAPI.instance.moneyConversionProgress(name, count * factor));
    face.get('progressLabel', Label).string = `${amount(doneCount)}/${amount(needCount)}`;
    // Uses the raw counts, since scaling both would not change their ratio: 50 of 200 fills a
    // quarter of the bar.
    face.get('progressBar', ProgressBar).progress = doneCount / needCount;
    // Grades start at 1 and frames at 0, so grade 1 takes the first frame.
    face.get('gradeSp', Sprite).spriteFrame = this.p_gradeSprf[grade - 1];
    face.get('btn', TaskStateButton).setTaskSpirteFrame(status - 1);
    face.get('btn', TaskStateButton).setClick<Activity345Merchant>(this, 'onClickGetAward', `${index}`);
    GameUtil.setAwardIconComponent(face.get('awards').children, awards);
  }

  private showWaits(): void {
    this.rows.forEach(({ cdSeconds }, index) => {
      // A row may have no node at the moment, and is then skipped. It gets the right time from
      // showComing when it is drawn.
      const time = this.list.getItemByListId(index)?.get('yellow/time', Label);
      if (time && cdSeconds > 0) time.string = converCutDownToMAndS(cdSeconds - this.age);
    });
  }
}
