/*
 * Lists what the vouchers can buy and orders it through the panel and checks of WebShopView. start
 * fetches a single list and lays it out in pages; a click on a cell brings the base class to
 * askFor, which swaps the list for a form. Tips stand in the view's own node until hidden, and the
 * voucher count follows each UPDATEUSERINFO event.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GoodsType, type ShopItem } from '@game/common/data/giftShop';
import { bind, events, Label, Node } from '@game/engine';
import { build, getFromShop, SUCCESS } from '../shopApi';
import type { PickedItem } from './GiftLayerMainPropScript';
import type { FormRules, OrderForm } from './OrderForm';
import { emptyOrder, hasPhoneLength, setCrystals, WebShopView } from './WebShopView';

const IN_GAME = { from: 'innerGame' };
const GIFTS_PER_PAGE = 3;
const PHONE_ONLY_TYPES = [1, 4, 5];
const PARCEL_TYPES = [2, 6, 7, 8, 9];

/** What the player's crystal vouchers can buy, to be ordered without leaving the room. */
export class gameGiftShopView extends WebShopView {
  greenDiaLab = bind(Label);
  mainNode = bind(Node);
  exchangePropCnt = bind(Label);
  tipNode = bind(Node);
  tipLab = bind(Label);

  protected override _propInfo = { ...emptyOrder(), ...IN_GAME };
  protected override readonly codeParams = IN_GAME;

  protected get rules(): FormRules {
    // With no phone bound, an order is held back unless the code goes to the typed number. The
    // getter is read at each confirmation, so a number bound meanwhile counts.
    return { isPhone: hasPhoneLength, lacksBoundPhone: !GameUtil.userInfo.mobilePhone && !this.sendsToTypedPhone };
  }

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.UPDATEUSERINFO, this.showCrystals, this);
    this.showCrystals();
  }

  override async start(): Promise<void> {
    const query = { ...build(), canBuy: '1', ...IN_GAME };
    const reply = await getFromShop<{ status: string; data: ShopItem[] }>('searchDiffCatelogyData.php', query, {
      view: this,
    });
    if (reply?.status === SUCCESS) this.showCells(reply.data ?? [], GIFTS_PER_PAGE, 'small_img');
  }

  closeClick(): void {
    closeViews(ViewConstantVals.GAMEGIFTSHOPVIEW);
  }

  onClickHideTipNode(): void {
    this.tipNode.active = false;
  }

  protected override isWhole(item: PickedItem): boolean {
    // askFor prints the price, so an item without one is refused; 0 passes.
    return super.isWhole(item) && item.propCnt != null;
  }

  protected askFor({ typeID, propCnt }: PickedItem): void {
    const form = this.formFor(Number(typeID));
    this.mainNode.active = false;
    this.exchangePropCnt.string = `${propCnt}`;
    if (form) this.showForm(form);
  }

  protected showWait(label: Label, left: number): void {
    label.node.active = left > 0;
    label.string = `${left}s重新发送`;
  }

  protected onShowTip(text: string): void {
    // An order's reply may come after the view has closed.
    if (!this.isValid) return;
    this.tipNode.active = true;
    this.tipLab.string = text;
  }

  /**
   * No itemID is set in this view, so vouchers pay for its orders and the second argument isn't
   * needed.
   */
  protected onOrdered(crystalsLeft: number): void {
    setCrystals(crystalsLeft);
  }

  private showCrystals(): void {
    this.greenDiaLab.string = `${GameUtil.userInfo.crystalNum}`;
  }

  /**
   * Type 6, for example, gives the second form. With undefined nothing is asked, and the order
   * goes out with empty contact fields.
   */
  private formFor(type: number): OrderForm | undefined {
    if (PHONE_ONLY_TYPES.includes(type)) return this.exchangeTypeNode1;
    if (PARCEL_TYPES.includes(type)) return this.exchangeTypeNode2;
    return type === GoodsType.CARD ? this.exchangeTypeNode3 : undefined;
  }
}
