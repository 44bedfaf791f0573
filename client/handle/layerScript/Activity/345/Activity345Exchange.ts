/*
 * Shows two prizes beside the player's point balance and asks the server to exchange the one that
 * is clicked. The page's reply reaches initView, which draws the balance and hands the offers to
 * showOffer by position. A click takes the same position back to the offer in `data` and sends its
 * item id as an operation.
 */
import { WingUtil } from '@game/client/handle/Game/wing/WingUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type DaTanXianJiSiResp, type DaTanXianOffer } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity345ConstanVals, operation } from './Activity345ConstanVals';

/** Two prizes, each once, for the merits of the expedition. */
export class Activity345Exchange extends EventPage<DaTanXianJiSiResp> {
  /** Left and right. Beside each stand "name", "icon" and "wingNode". */
  p_exchangeBtn = bindAll(Node);
  /** The marks "exchanged". */
  p_ydhBtn = bindAll(Node);
  p_scoreLb = bind(Label);

  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_JI_SI, resp: buildProto.DaTanXianJiSiResp };
  /**
   * DA_TAN_XIAN_PAGE is the page Activity345Main listens for, so its red dots follow an exchange
   * as well.
   */
  protected override afterTurn = [CmdCode.DA_TAN_XIAN_JI_SI, CmdCode.DA_TAN_XIAN_PAGE];

  private readonly _btnIndexMap = { left: 0, right: 1 };

  onClickLeft(): void {
    this.exchange(this._btnIndexMap.left);
  }

  onClickRight(): void {
    this.exchange(this._btnIndexMap.right);
  }

  protected initView({ myPoint, itemList }: DaTanXianJiSiResp): void {
    this.p_scoreLb.string = `当前可用积分:${myPoint}`;
    // Offers beyond the bound buttons are dropped, because showOffer would find no button at their
    // index.
    itemList.slice(0, this.p_exchangeBtn.length).forEach((offer, index) => this.showOffer(offer, index));
  }

  private showOffer({ itemId, windId, needPoint, status }: DaTanXianOffer, index: number): void {
    const button = this.p_exchangeBtn[index];
    const place = button.parent!;
    // Status 0 means the prize can still be taken. Any other value swaps the button for its mark,
    // so one of the two is visible.
    button.active = status === 0;
    this.p_ydhBtn[index].active = status !== 0;
    button.get('ly/score', Label).string = `${needPoint}`;
    place.get('name', Label).string = BackpackManager.getPropNameForId(itemId);
    if (windId)
      void WingUtil.getNewShowWingNodeInMall(this, GameUtil.subWingId(windId), place.get('wingNode'), this, true);
    else void BackpackManager.setSpriteFrameForItemId(this, itemId, place.get('icon', Sprite));
  }

  private exchange(index: number): void {
    // Before the first reply there is no data, and then a click sends nothing.
    const offer = this.data?.itemList.at(index);
    if (offer) void this.play(operation(Activity345ConstanVals.optType.exchange, offer.itemId));
  }
}
