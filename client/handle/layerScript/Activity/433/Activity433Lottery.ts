/*
 * Runs the draws of the shop event: prizes in a list, the vouchers held, the progress towards a
 * box and the boxes ready to open. The page's reply fills all of this in initView, and the clicks
 * read the same data to decide what to send. Draws and boxes both go through option and play,
 * while a lack of vouchers leads to another tab.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { GameUtil } from '@game/client/util/GameUtil';
import { Draw } from '@game/common/data/activity433';
import { type Award, CmdCode, type MyShopShopPageRes } from '@game/common/proto';
import { bind, events, Label, Node, ProgressBar, Skeleton } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity433Config, Activity433SubMsgMap, Activity433ViewEnum, option } from './Activity433Data';

const { OPT, CHANGE_VIEW } = Activity433Config;

const turnTo = (tab: Activity433ViewEnum) => events.emit(CHANGE_VIEW, tab);

/** The cook serves a prize for each voucher; so many orders fill a box. */
export class Activity433Lottery extends ListPage<MyShopShopPageRes, Award> {
  progressBar = bind(ProgressBar);
  progressLb = bind(Label);
  timesLb = bind(Label);
  /** What is held, and what a draw costs. */
  ticket = bind(AwardIconComponent);
  cost = bind(AwardIconComponent);
  box = bind(Node);
  boxLb = bind(Label);
  boxAwards = bind(ShowAwardPanel);
  figure = bind(Skeleton);

  protected page = Activity433SubMsgMap[Activity433ViewEnum.LOTTLY];
  protected override afterTurn = [CmdCode.MY_SHOP_SHOP_PAGE, CmdCode.MY_SHOP_MAIN_PAGE];

  onClickLotteryOne(): void {
    this.draw(Draw.ONE);
  }

  onClickLotteryAll(): void {
    this.draw(Draw.ALL);
  }

  onAdd(): void {
    turnTo(Activity433ViewEnum.GIFT);
  }

  /**
   * With a box ready the click claims it; otherwise it shows or hides the preview of the box's
   * awards.
   */
  onClickBox(): void {
    if (this.data?.completeAward?.completeTimes) void this.play(option(OPT.LOTTERYAWARD, 0));
    else this.boxAwards.node.active = !this.boxAwards.node.active;
  }

  /**
   * The super awards come first in the list.
   */
  protected rowsOf({ superAwards, normalAwards }: MyShopShopPageRes) {
    return [...superAwards, ...normalAwards];
  }

  protected showRow(cell: Node, prize: Award): void {
    GameUtil.setAwardIconComponent([cell], [prize]);
  }

  /**
   * An order count of 3 out of 10 fills the bar to 0.3. A total of 0 is replaced by 1, as 0 / 0
   * would give NaN. Without a completeAward the box shows 0份, stays unlit and has an empty
   * preview.
   */
  protected override initView(data: MyShopShopPageRes): void {
    super.initView(data);
    const { currentProgress, totalProgress, completeTimes, cost, completeAward } = data;
    this.progressBar.progress = currentProgress / (totalProgress || 1);
    this.progressLb.string = `${currentProgress}/${totalProgress}`;
    this.timesLb.string = String(completeTimes);
    this.ticket.setIcon(cost?.id, cost?.myCount);
    this.cost.setIconCustomCountPrefix(cost?.id, cost?.count, { prefix: 'x' });
    const ready = completeAward?.completeTimes ?? 0;
    this.box.get('gx_1').active = ready > 0;
    this.boxLb.string = `${ready}份`;
    this.boxAwards.setData(completeAward?.awards ?? []);
  }

  /**
   * Both modes pass the cost of a single draw, so one draw's worth of vouchers is enough for
   * Draw.ALL too. When they fall short, the tip leads to the tasks, whereas the add button leads
   * to the gifts.
   */
  private draw(mode: number): void {
    const cost = this.data?.cost;
    if (!cost) return;
    const onShort = () => GameUtil.propInsufficientTips(cost.id, () => turnTo(Activity433ViewEnum.TASK));
    void this.play(option(OPT.LOTTERY, mode), {
      cost: { id: cost.id, count: cost.count, held: cost.myCount, onShort },
      show: () => this.cook(),
    });
  }

  /**
   * The serving animation must end before the idle one is set to loop, or it would be cut off.
   */
  private async cook(): Promise<void> {
    await this.figure.perform('animation2');
    this.figure.setAnimation(0, 'animation', true);
  }
}
