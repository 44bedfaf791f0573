/*
 * Lets the player spend an item on one or ten draws and buy packs on the same page. setData keeps
 * the page, and the prices, the draw buttons and the packs are drawn from it. The reply to a draw
 * carries the amount that is left, so it updates the buttons directly, and the draw page is asked
 * for again only when no reply came.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { presentCards } from '@game/client/util/Components/turn/presentCards';
import { GameUtil } from '@game/client/util/GameUtil';
import { singles } from '@game/client/util/pure/singles';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type KingRoadPack, type SeasonKingRoadDrawPageRes } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { Season4WzzlSubContentIndex } from './Season4Data';

/** By the number of draws. */
const BUTTONS = { 1: 'btns/once', 10: 'btns/tenTime' } as const;

/** Draws heroes, and sells what that takes. */
export class Season4CallWuJiang extends ActivitySubContentBaseComponent<SeasonKingRoadDrawPageRes> {
  myProp = bind(AwardIconComponent);
  onceProp = bind(AwardIconComponent);
  tenProp = bind(AwardIconComponent);
  /** The packs. */
  gifts = bind(Node);
  override subIndex: number = Season4WzzlSubContentIndex.CALL_WUJIANG;

  private _data: SeasonKingRoadDrawPageRes | null = null;

  setData(page: SeasonKingRoadDrawPageRes): void {
    // Set before drawing, because priceOf and setCallBtnState read the field and not the argument.
    this._data = page;
    this.initView(page);
  }

  setCallBtnState(held: number): void {
    this.myProp.setIcon(this._data?.cost?.id, held);
    // With prices of 1 and 10, a holding of 7 allows the single draw but not the ten.
    this.node.get(BUTTONS[1], Button).interactable = held >= this.priceOf(1);
    this.node.get(BUTTONS[10], Button).interactable = held >= this.priceOf(10);
  }

  initView({ cost, libaoInfo }: SeasonKingRoadDrawPageRes): void {
    this.setCallBtnState(cost?.count ?? 0);
    this.onceProp.setIcon(cost?.id, this.priceOf(1));
    this.tenProp.setIcon(cost?.id, this.priceOf(10));
    // A cell for which the page has no pack stays as it is.
    this.gifts.children.forEach((cell, index) => libaoInfo[index] && this.showPack(cell, libaoInfo[index]));
  }

  clickBuyGift(_event: ClickEvent, index: string): void {
    // The button passes the pack's index as text. A pack that is sold out, or that the page lacks,
    // isn't bought.
    const { libaoId, remain = 0 } = this._data?.libaoInfo[Number(index)] ?? {};
    if (libaoId && remain > 0) GameUtil.buyTicketPackage(libaoId, chestOf(Number(index)));
  }

  clickCallWuJiangCb({ target }: ClickEvent, times: string): void {
    GameUtil.unMadClick(target);
    const draw = roomRequest(
      CmdCode.SEASON_KING_ROAD_DRAW,
      buildProto.SeasonKingRoadDrawResp,
      buildProto.SeasonKingRoadDrawReq,
      { type: Number(times) },
      { awardsOf: ({ awardItem }) => awardItem },
    );
    void playTurn(this, draw, {
      show: ({ remain }) => this.setCallBtnState(remain),
      present: (awards, { awardCard }) =>
        presentCards(ViewConstantVals.SEASON_4_HEROCARD_VIEW, awardCard.flatMap(singles), awards),
      refresh: wasAnswered => {
        // An answered draw has already set the held amount through show.
        if (!wasAnswered) this.sendGameMsg(CmdCode.SEASON_KING_ROAD_DRAW_PAGE);
        // A hero that was drawn may be ready to be raised.
        this.sendGameMsg(CmdCode.SEASON_KING_ROAD_MAIN_PAGE);
      },
    });
  }

  clickHelpCb(): void {
    open(ViewConstantVals.SEASON_4_DRAWRULE, this._data?.propDesc ?? '');
  }

  private priceOf(times: number): number {
    // The id of a price is its number of draws. A price that isn't listed counts as 0.
    return this._data?.costInfo.find(({ id }) => id === times)?.count ?? 0;
  }

  private showPack(cell: Node, { libaoId, remain, total }: KingRoadPack): void {
    const pack = GameUtil.getGiftPackPropInfo(libaoId);
    // Returns before anything is changed, so a pack without known details leaves its cell as it
    // was.
    if (!pack) return;
    // With 0 of 3 left, the count is hidden and "end" takes the place of "buy".
    const isOnSale = remain > 0;
    GameUtil.setAwardIconComponent(cell.get('awards').children, pack.awards);
    cell.get('times').active = isOnSale;
    cell.get('times/time', Label).string = `${remain}/${total}次`;
    showOnly(cell.get('state'), isOnSale ? 'buy' : 'end');
    cell.get('state/buy', BuyBtnPlus).setBtnTitle(String(pack.price));
  }
}
