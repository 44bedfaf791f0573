/*
 * Shows a single pack and sells it. `AiShenFuDaiType` in the edition's shared config decides the
 * source: the server's reply, or the terms stored under `aishen_bag` for the pack named by
 * `FUDAI_ID`. Both end in `showBag`, and a purchase closes the view.
 */
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { showOnly } from '@game/client/util/Components/showOnly';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { parseJson } from '@game/common/parseJson';
import { type AiShenBagResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import type { Edition } from './Edition';

/** One limited pack: the event's own bag, or the one that a refused offering has named. */
export abstract class WorshipSmallGift extends WebsocketComponent {
  awards = bind(Node);
  price = bind(Label);
  limit = bind(Label);
  backValue = bind(Label);
  state = bind(Node);

  protected abstract readonly edition: Edition;

  private _data?: AiShenBagResp;

  override start(): void {
    whenBought(this, this.clickClose);
    const { AiShenFuDaiType, FUDAI_ID: libaoId } = this.edition.config;
    // The config is read once, here, so whoever opens the view must have set it before.
    if (AiShenFuDaiType === 1) {
      this.listen(CmdCode.AISHEN_BAG, buildProto.AiShenBagResp, this.showBag);
      return this.sendLoginMsg(CmdCode.AISHEN_BAG);
    }
    const terms = parseJson<Record<string, string | undefined>>(GameUtil.getValForKey('aishen_bag'))?.[libaoId];
    // A pack without stored terms leaves the view unfilled, and the buy button does nothing.
    if (!terms) return;
    // Terms are two numbers with a comma: "3,200" gives a limit of 3 and a discount of 200. The
    // limit also serves as what is left.
    const [limit, discount] = terms.split(',').map(Number);
    this.showBag({ libaoId, limit, left: limit, discount });
  }

  clickBuyGiftCb(): void {
    if (this._data && this._data.left > 0)
      GameUtil.buyTicketPackage(this._data.libaoId, SPECIALSHOPICONPATH.xiguaCjGift);
  }

  clickClose(): void {
    PopDataLayer.of(this).close();
  }

  private showBag(bag: AiShenBagResp): void {
    const pack = GameUtil.getGiftPackPropInfo(bag.libaoId);
    if (!pack) return;
    // Kept only for a known pack, so `clickBuyGiftCb` has nothing to sell before that.
    this._data = bag;
    GameUtil.setAwardIconComponent(this.awards.children, pack.awards);
    this.price.string = `${pack.price}`;
    this.limit.string = `${bag.limit}次`;
    this.backValue.string = `${bag.discount}%`;
    showOnly(this.state, bag.left > 0 ? 'get' : 'no');
  }
}
