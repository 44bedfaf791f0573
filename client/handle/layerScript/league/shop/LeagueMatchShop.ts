/*
 * Fills the shop with one cell for each entry of the page's gift list and lends the cells the
 * request for the free gift, since playing it is the view's part.
 */
import { request } from '@game/client/util/Components/turn/request';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { buildProto, CmdCode, type LeagueShopPage } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { LeagueView } from '../LeagueView';
import { LeagueShopItem } from './LeagueShopItem';

/** The league's free gift and packs. */
export class LeagueMatchShop extends LeagueView<LeagueShopPage> {
  cellPrefab = bind(Prefab);
  content = bind(Node);

  protected page = { cmdCode: CmdCode.XXLS_SHOP_PAGE, resp: buildProto.LeagueShopPage };
  /**
   * Takes the method from the prototype, so the page's reply and a direct call run the same code.
   */
  protected initView = this.onLeagueShopResp;

  onLeagueShopResp({ giftList }: LeagueShopPage): void {
    ensureChildren(this.content, giftList.length, this.cellPrefab, (cell, position) => {
      const item = cell.component(LeagueShopItem);
      // Set anew on each page, before the cell is filled.
      item.claim = () => void this.play(request(CmdCode.XXLS_SHOP_FREE_AWARD, buildProto.LeagueShopFreeAwardResp));
      item.updateShopItem(giftList[position], position);
    });
  }
}
