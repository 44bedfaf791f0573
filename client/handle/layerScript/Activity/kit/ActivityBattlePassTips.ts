import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { Award, TicketMallGoodsInfo } from '@game/common/proto';
import { bind, List, Node } from '@game/engine';

export interface PassTipsData {
  /** The pack that unlocks the paid line. */
  dj: string | number;
  /** What that line holds over all levels. */
  awardInfo: readonly Award[];
  /** What the purchase's confirmation shows. */
  icon?: string;
}

/** Shows what the pack of a pass's paid line holds, and sells it. */
export class ActivityBattlePassTips extends WebsocketComponent {
  p_list = bind(List);
  p_buyBtn = bind(Node);

  protected _dj = '';
  protected _giftInfo: TicketMallGoodsInfo | null = null;
  protected _awardInfo: readonly Award[] = [];

  override onLoad(): void {
    const { dj = '', awardInfo = [], icon } = (PopDataLayer.of(this).data ?? {}) as Partial<PassTipsData>;
    this._dj = String(dj);
    this._awardInfo = awardInfo;
    this._giftInfo = GameUtil.getGiftPackPropInfo(dj);
    if (!this._giftInfo) return;
    this.p_list.numItems = this._giftInfo.awards.length;
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, this._dj, { currentBuyCnt: 0, maxBuyCnt: 1, img: icon });
  }

  listCall(cell: Node, index: number): void {
    const award = this._giftInfo?.awards[index];
    if (award) cell.component(AwardIconComponent).setIcon(award.id, award.count);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
