/*
 * Offers the packs that unlock the pass's paid lines. The opener, SeasonTokenV2, passes the total
 * awards of each line as the view's data, while the packs, their state and their texts come from
 * the server. Row, pack and line share one index: row 1 shows the second pack above the second
 * list of totals. Buying is handed to GameUtil.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type Award, buildProto, CmdCode, type CmTokenLibao, type CmTokenLibaoPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node } from '@game/engine';
import { Season1007Config } from './Season1007Config';

/** By the pack's state. */
const FACES = ['already', 'buy', 'unbuy'];

/** Sells the pass's paid lines: each pack's own contents, and all that its line will bring. */
export class Season1007TokenGift extends WebsocketComponent {
  gifts = bind(Node);

  private _vipAwards: readonly (readonly Award[])[] = [];
  private _normalAwards: (readonly Award[])[] = [];
  private packs: readonly CmTokenLibao[] = [];

  override onLoad(): void {
    // The totals are read before the request goes out, so they are there when the answer draws the
    // lower lists.
    this._vipAwards = PopDataLayer.of(this, Season1007Config.SubViewConfig.TOKEN_GIFT).data;
    this.listen(CmdCode.SEASON_ZHANLING_LIBAO, buildProto.CmTokenLibaoPage, this.initView);
    this.sendLoginMsg(CmdCode.SEASON_ZHANLING_LIBAO);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickBuyTokenGift({ target }: ClickEvent, row: string): void {
    GameUtil.unMadClick(target);
    // The row number comes from the button. A row without a pack falls back to id 0, and nothing
    // is bought unless pack information is found.
    const pack = GameUtil.getGiftPackPropInfo(this.packs[Number(row)]?.libaoId ?? 0);
    if (pack) GameUtil.buyTicketPackage(pack.cid, chestOf(Number(row)));
  }

  /** `row` names the pack of the list that is drawn. */
  listCallTop(cell: Node, index: number, row: string): void {
    initSignAwardInfo(cell, this._normalAwards[Number(row)]?.[index]);
  }

  listCallDown(cell: Node, index: number, row: string): void {
    initSignAwardInfo(cell, this._vipAwards[Number(row)]?.[index]);
  }

  private initView({ libaos }: CmTokenLibaoPage): void {
    this.packs = libaos;
    // A pack that isn't known gets an empty list instead of being left out, which keeps the
    // indexes in step with the rows. This has to be filled before showPack, which reads the
    // lengths and sets off the drawing of the cells.
    this._normalAwards = libaos.map(({ libaoId }) => GameUtil.getGiftPackPropInfo(libaoId)?.awards ?? []);
    libaos.forEach((pack, index) => this.showPack(this.gifts.children[index], pack, index));
  }

  private showPack(row: Node | undefined, { libaoId, state, awardDesc, priceDesc }: CmTokenLibao, index: number): void {
    const pack = GameUtil.getGiftPackPropInfo(libaoId);
    if (!row || !pack) return;
    // Both buttons get the price because the state chosen below decides which of them is seen.
    for (const button of ['buy', 'unbuy']) row.get(`state/${button}`, BuyBtnPlus).setBtnTitle(String(pack.price));
    // State 0 shows "already", 1 shows "buy" and 2 shows "unbuy".
    showOnly(row.get('state'), FACES[state]);
    row.get('desc1', Label).string = awardDesc;
    row.get('desc2', Label).string = priceDesc;
    row.get('awards/sv1', List).numItems = this._normalAwards[index].length;
    // The opener may have passed fewer lists than there are packs; such a row shows no totals.
    row.get('awards/sv2', List).numItems = this._vipAwards[index]?.length ?? 0;
  }
}

function initSignAwardInfo(cell: Node, award?: Award): void {
  if (award) cell.get('award', AwardIconComponent).setIcon(award.id, award.count);
}
