/*
 * Builds the shop of trial points and carries out its purchases. `reloadData` throws the old
 * shelves away and makes new ones from the page, handing each item its fields and the shop's
 * `buy`. After a purchase `buy` asks for the main page, whose reply is to bring the new stock and
 * points back here.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type ShanHaiTrial } from '@game/common/proto';
import { bind, Node, Prefab, ScrollView } from '@game/engine';
import { ShanHaiTrialShopItem } from './ShanHaiTrialShopItem';

/**
 * Seven items make shelves of 3, 3 and 1.
 */
const _rowMaxCnt = 3;
const FIRST_OFFSET = 35;
/**
 * Any other status leaves the item on sale.
 */
const BOUGHT = 1;

/** Shelves of what trial points buy. A shelf lays its items out in its child "a". */
export class ShanHaiTrialShop extends WebsocketComponent {
  p_rowPre = bind(Prefab);
  p_itemPre = bind(Prefab);
  p_content = bind(Node);
  p_scroll = bind(ScrollView);

  /**
   * Just the first filling scrolls, so a refresh after a purchase doesn't move the player's place
   * in the list.
   */
  private _firstOpen = true;

  reloadData({ baoKuList }: ShanHaiTrial): void {
    for (const row of this.p_content.children) row.destroy();
    for (let first = 0; first < baoKuList.length; first += _rowMaxCnt) {
      const shelf = this.p_content.addChild(this.p_rowPre.instantiate()).get('a');
      for (const { itemId, costItemId, myCostItemCount, price, status } of baoKuList.slice(first, first + _rowMaxCnt)) {
        const item = this.p_itemPre.instantiate();
        const fields = { propId: itemId, costItemId, myCostItemCount, scoreCnt: price, state: status === BOUGHT };
        // The fields are set before the item joins its shelf, because its `onLoad` reads them once
        // and doesn't look again.
        Object.assign(item.component(ShanHaiTrialShopItem), { ...fields, buy: this.buy });
        shelf.addChild(item);
      }
    }
    if (this._firstOpen)
      this.scheduleOnce(() => this.p_scroll.scrollToOffset({ x: this.p_scroll.offset.x, y: FIRST_OFFSET }), 0.01);
    this._firstOpen = false;
  }

  /**
   * An arrow function, since it is handed to the items as a plain field and `this` must remain the
   * shop.
   */
  private readonly buy = (itemId: number): void => {
    const purchase = request(
      CmdCode.SHAN_HAI_TASK_BAO_KU_BUY,
      buildProto.ShanHaiBaoKuBuyResp,
      buildProto.ShanHaiBaoKuBuyReq,
      { itemId },
      { awardsOf: bought => [{ id: bought.itemId, count: 1 }] },
    );
    void playTurn(this, purchase, {
      present: GameUtil.GetReward,
      refresh: () => this.sendLoginMsg(CmdCode.SHAN_HAI_MAIN_PAGE),
    });
  };
}
