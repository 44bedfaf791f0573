/*
 * Lets the player strike a tree once or ten times for prizes. A page fills the prize rows, the
 * mallets held and the prices. A stroke goes through dazao, which takes price and stock from the
 * latest page and hands the request to play; strike then moves the tree. When mallets are short,
 * the packs open instead and close this view.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JinQiu3DaZaoPage } from '@game/common/proto';
import { bind, bindAll, Label, List, type Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity409ConstantVals, claim } from './Activity409ConstantVals';

const PRIZES_IN_ROW = 3;
const IDLE = 'idle';
const STRIKE = 'animation';

/** The tree that yields a prize for every stroke of a mallet. */
export class Activity409YqldzView extends EventPage<JinQiu3DaZaoPage> {
  /** A row holds its cells in "ly". */
  p_list = bind(List);
  p_myCount = bind(Label);
  p_tenCount = bind(Label);
  p_oneCount = bind(Label);
  p_specialSpf = bind(SpriteFrame);
  p_normalSpf = bind(SpriteFrame);
  p_propIconAry = bindAll(Sprite);
  p_treeSk = bind(Skeleton);

  protected page = { cmdCode: CmdCode.JIN_QIU3_DA_ZAO_PAGE, resp: buildProto.JinQiu3DaZaoPage };
  protected override afterClose = [CmdCode.JIN_QIU0_PAGE];

  onClickOne(): void {
    this.dazao(1);
  }

  onClickTen(): void {
    this.dazao(10);
  }

  /** The packs take this view's place. */
  onClickGetMore(): void {
    // The true tells the packs' view to close this one.
    open(Activity409ConstantVals.jqzllbView, true);
  }

  onClickRule(): void {
    open(Activity409ConstantVals.probDesc, this.data?.probDesc ?? '');
  }

  listCall(row: Node, index: number): void {
    row.get('ly').children.forEach((cell, place) => {
      // Row 2, place 1 is prize 7. In the last row the index can pass the end; prize is then
      // undefined, and the cell is set with no item and the normal frame.
      const prize = this.data?.itemList.at(PRIZES_IN_ROW * index + place);
      cell.component(AwardIconComponent).setIcon(prize?.itemId, prize?.itemCount, true);
      cell.component(Sprite).spriteFrame = prize?.special ? this.p_specialSpf : this.p_normalSpf;
    });
  }

  protected initView({ itemList, userItemCount, daZao1Cost, costItemId }: JinQiu3DaZaoPage): void {
    // Rounded up, so that a rest still gets a row: 8 prizes need 3 rows, the last with one cell
    // over. The rows are filled from this.data and not from the argument, so data has to be set by
    // now.
    this.p_list.numItems = Math.ceil(itemList.length / PRIZES_IN_ROW);
    this.p_myCount.string = `${userItemCount}`;
    this.p_oneCount.string = `x${daZao1Cost}`;
    this.p_tenCount.string = `x${10 * daZao1Cost}`;
    for (const icon of this.p_propIconAry) void BackpackManager.setSpriteFrameForItemId(this, costItemId, icon, true);
  }

  private dazao(times: number): void {
    // Before the first page neither the price nor the stock is known, so a tip is shown and
    // nothing is sent.
    if (!this.data) return void ResourceLoadUtil.openTipsSml('数据错误');
    const { userItemCount: held, daZao1Cost, costItemId: id } = this.data;
    // Ten strokes at a price of 1 need 10 mallets; with 9 held, onShort opens the packs and no
    // request goes out.
    void this.play(claim(Activity409ConstantVals.getAwardOptIndex.dazao, times), {
      cost: { id, count: times * daZao1Cost, held, onShort: () => this.onClickGetMore() },
      // Returns the promise of strike, which lets play wait for the end of the stroke.
      show: () => this.strike(),
    });
  }

  /** The counts follow while the tree still shakes. */
  private async strike(): Promise<void> {
    this.refresh();
    // Awaited because the idle loop would otherwise replace the stroke at once.
    await this.p_treeSk.perform(STRIKE);
    this.p_treeSk.setAnimation(0, IDLE, true);
  }
}
