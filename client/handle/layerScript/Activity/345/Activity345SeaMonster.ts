/*
 * Lets the player strike a monster with harpoons, one at a time or ten at once, above a list of
 * the prizes to be won. Both buttons end in sendOptMsg, which holds back quick repeats and hands
 * the request to `play` together with the animation to show for the reply. showStrike lowers the
 * harpoon count, runs the flight and the monster's reaction, and keeps the view from closing
 * meanwhile.
 */
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type DaTanXian5HaiGuaiResp,
  type DaTanXianOptResp,
  type DaTanXianPrize,
} from '@game/common/proto';
import { Animation, bind, bindAll, Label, type Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import { ListPage } from '../kit/ListPage';
import { Activity345ConstanVals, operation } from './Activity345ConstanVals';

const { optType, GIFT } = Activity345ConstanVals;
/**
 * How long a further strike is ignored after one that could be paid.
 */
const STRIKE_REST_SECONDS = 3;
/**
 * The flight starts first, and the monster reacts this much later.
 */
const SECONDS_TO_IMPACT = 0.3;

/** The sea monster. Every harpoon that hits it wins something. */
export class Activity345SeaMonster extends ListPage<DaTanXian5HaiGuaiResp, DaTanXianPrize> {
  /** The grounds of the cells, by `special`. */
  p_iconSpf = bindAll(SpriteFrame);
  p_tenLb = bind(Label);
  p_oneLb = bind(Label);
  p_myCounLb = bind(Label);
  p_monsterAnim = bind(Animation);
  /** The harpoons' flight. */
  p_spine = bind(Skeleton);

  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_HAI_GUAI, resp: buildProto.DaTanXian5HaiGuaiResp };

  /**
   * Key 9 belongs to the button for ten strikes, key 1 to that for a single one.
   */
  private readonly _spinNameList = { 9: 'animation01', 1: 'animation02' };
  private readonly _animName = { idel: 'monsterclip', attack: 'monsterattack' };
  /**
   * True from the start of showStrike until sendOptMsg is done with the operation. onClose does
   * nothing in that time.
   */
  private _animPlaying = false;

  override onLoad(): void {
    super.onLoad();
    this.p_monsterAnim.play();
  }

  /** Offers all harpoons, of which the server takes as many as ten strikes need. */
  onClikTen(): void {
    // Passes no cost, so the purse is not checked on this side. With 3 harpoons left it offers 3.
    if (this.data) void this.sendOptMsg(this.data.myItemCount, this._spinNameList[9]);
  }

  onClickOne(): void {
    if (!this.data) return;
    const { itemId: id, drawCost1: count, myItemCount: held } = this.data;
    // The cost lets a lack of harpoons show before anything is sent.
    void this.sendOptMsg(count, this._spinNameList[1], { id, count, held });
  }

  onClickPlayRule(): void {
    const type = ConstantVals.RULEVIEWTYPE.probability;
    open(ViewConstantVals.RULE1, { str: this.data?.playRule ?? '', type });
  }

  onClickBuy(): void {
    open(GIFT);
    this.onClose();
  }

  override onClose(): void {
    // onClickBuy comes through here too: during a strike the gift view opens, but this one stays.
    if (!this._animPlaying) super.onClose();
  }

  protected rowsOf({ awardList }: DaTanXian5HaiGuaiResp) {
    return awardList;
  }

  protected override initView(data: DaTanXian5HaiGuaiResp): void {
    super.initView(data);
    this.p_myCounLb.string = `${data.myItemCount}`;
    this.p_tenLb.string = `x${data.drawCost10}`;
    this.p_oneLb.string = `x${data.drawCost1}`;
  }

  protected showRow(cell: Node, { itemId, itemCount, special }: DaTanXianPrize): void {
    const count = awardCountText(itemId, itemCount);
    cell.component(AwardIconComponent).setIconCustomCount(itemId, count);
    // A `special` without a ground of its own leaves the cell's present frame as it is.
    if (this.p_iconSpf[special]) cell.component(Sprite).spriteFrame = this.p_iconSpf[special];
  }

  private async sendOptMsg(count: number, spinAnimName: string, cost?: Cost): Promise<void> {
    const canPay = !cost || cost.held >= cost.count;
    // A strike that cannot be paid skips the pause, so with 0 held and 1 needed `play` gets the
    // cost at once, and no rest period begins.
    if (canPay && this.getAutoBanClick({ banClickInterval: STRIKE_REST_SECONDS })) return;
    await this.play(operation(optType.seaMonster, count), {
      cost,
      show: reply => this.showStrike(reply, spinAnimName),
    });
    // Here and not with the next page, which may get lost.
    this._animPlaying = false;
  }

  private async showStrike({ optVal }: DaTanXianOptResp, spinAnimName: string): Promise<void> {
    this._animPlaying = true;
    // Counts down before the next page arrives: optVal is the number of harpoons taken, so 13 less
    // 10 shows 3. `data` itself stays unchanged.
    this.p_myCounLb.string = `${this.data!.myItemCount - optVal}`;
    // Not awaited, because the monster must react while the harpoons are still in the air.
    void this.showFlight(spinAnimName);
    await this.wait(SECONDS_TO_IMPACT);
    // Asks for the map's page, so that the view underneath catches up.
    this.sendLoginMsg(CmdCode.DA_TAN_XIAN_PAGE);
    // Awaited, so that the idle animation does not cut the attack short and the strike counts as
    // running until its end.
    await this.p_monsterAnim.perform(this._animName.attack);
    this.p_monsterAnim.play(this._animName.idel);
  }

  private async showFlight(animation: string): Promise<void> {
    this.p_spine.node.active = true;
    await this.p_spine.perform(animation);
    this.p_spine.node.active = false;
  }
}
