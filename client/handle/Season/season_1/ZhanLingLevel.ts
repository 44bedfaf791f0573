/*
 * Lists packs of pass levels and buys one at a tap. The server's list is stored and drawn by
 * initGiftView, and a tap passes an index into that same list, so nodes and packs must stay in
 * step. Packs for money go to the ticket purchase; the others are bought here with a request whose
 * awards are shown before the pass checks its level. Such a purchase also asks for the list and
 * both pass pages again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonZhanLingDjlb,
  type SeasonZhanLingDjlbInfo,
} from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node } from '@game/engine';
import { SeasonActConfig, SeasonOneEvent } from './SeasonOneData';

const ON_SALE = 0;

/** Sells levels of the season's pass: for tickets or money, and for a prop. */
export class ZhanLingLevel extends WebsocketComponent {
  giftNode = bind(Node);

  private _data?: SeasonZhanLingDjlbInfo;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_ZHANLING_DJLB_INFO, buildProto.SeasonZhanLingDjlbInfo, this.initGiftView);
    ask(CmdCode.SEASON_ZHANLING_DJLB_INFO);
  }

  clickCloseCb(): void {
    PopLayerManger.closeView(SeasonActConfig.SEASON_ZHANLING_LEVEL);
  }

  clickBtnCb(_event: ClickEvent, index: string): void {
    const pack = this._data?.lbInfo[Number(index)];
    // A missing pack gives undefined, which is not 0 either, so a tap before the list has come or
    // beyond its end does nothing.
    if (pack?.state !== ON_SALE) return;
    if (pack.isRmb) this.buyGift(pack.lbId);
    else this.buySparGift(pack.itemId);
  }

  private buyGift(packId: number): void {
    GameUtil.buyTicketPackage(packId, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  /** The pass looks for a new level once the awards have been shown. */
  private buySparGift(itemId: number): void {
    const overCallBack = () => events.emit(ConstantVals.AWARD_SHOW_FINSHED);
    void playTurn(
      this,
      request(
        CmdCode.SEASON_ZHANLING_DJLB_BUY,
        buildProto.SeasonZhanLingBuyDjlbResp,
        buildProto.SeasonZhanLingBuyDjlbReq,
        { itemId },
      ),
      {
        present(awards) {
          // Without awards there is no show to end, so the callback is run directly; otherwise the
          // pass would not hear that it should ask for its new level.
          if (awards.length > 0) GameUtil.showAward(awards, true, { overCallBack });
          else overCallBack();
        },
        refresh: () => this.refresh(),
      },
    );
  }

  private refresh(): void {
    ask(CmdCode.SEASON_ZHANLING_DJLB_INFO, CmdCode.SEASON_ZHANLING_AWARD_PAGE, CmdCode.SEASON_ZHANLING_MAIN_PAGE);
    events.emit(SeasonOneEvent.UPDATE_ASSETS);
  }

  private initGiftView(data: SeasonZhanLingDjlbInfo): void {
    this._data = data;
    // Nodes beyond the list are hidden, and packs beyond the nodes are not shown.
    this.giftNode.children.forEach((node, index) => {
      const pack = data.lbInfo[index];
      node.active = pack !== undefined;
      if (pack) this.showPack(node, pack);
    });
  }

  private showPack(
    node: Node,
    { lbId, isRmb, lv, score, limit, bought, state, costId, cost, ...own }: SeasonZhanLingDjlb,
  ) {
    const pack = GameUtil.getGiftPackPropInfo(lbId);
    // Awards of a money pack come from getGiftPackPropInfo and are empty if it has no entry; those
    // of a prop pack come with the server's data.
    const awards: readonly Award[] = isRmb ? (pack?.awards ?? []) : own.awards;
    const beans = GameUtil.getAwardAllScore(awards);
    node.get('award/item_zhanling_lv/lv', Label).string = String(lv);
    node.get('award/item_lv_score').active = isRmb;
    node.get('award/item_lv_score/lv', Label).string = isRmb ? `x${score}` : '';
    node.get('award/item_xyd/lv', Label).string = amountText(beans);
    node.get('every_day_times').active = limit > 0;
    node.get('every_day_times', Label).string = `每日限购 ${bought}/${limit}`;

    showOnly(node.get('state'), state === ON_SALE ? 'buy' : 'already_buy');
    const button = node.get('state/buy').component(BuyBtnPlus);
    // A price of 30 and 5 levels read as 30升5级; a money pack without an entry shows 0.
    if (isRmb) button.setBtnTitle(pack ? `${pack.price}升${lv}级` : '0');
    else button.setBtnIcon(costId).setBtnTitle(String(cost));
  }
}
