/*
 * Extends the shared pass tips with a second list, filled from the award data that the base class
 * holds.
 */
import { ActivityBattlePassTips } from '@game/client/handle/layerScript/Activity/kit/ActivityBattlePassTips';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { bind, List, type Node } from '@game/engine';

/** Also shows what the paid line adds over the whole pass. */
export class Activity431BattlePassTips extends ActivityBattlePassTips {
  p_list1 = bind(List);

  override onLoad(): void {
    super.onLoad();
    // Without gift data the list gets no items. Otherwise it has one cell per award, so the index
    // in listCall1 stays within the awards.
    if (this._giftInfo) this.p_list1.numItems = this._awardInfo.length;
  }

  listCall1(cell: Node, index: number): void {
    const { id, count } = this._awardInfo[index];
    cell.component(AwardIconComponent).setIcon(id, count);
  }
}
