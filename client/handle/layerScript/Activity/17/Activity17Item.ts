/*
 * Draws one score goal with its goods and its title. The amount row supplies the layout and this
 * class the texts, the icons and the rule for when the button is seen.
 */
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import type { Node } from '@game/engine';
import { Type } from '../centre/rows';
import { AmountRow } from '../stages/AmountRow';
import type { Progress } from '../stages/StageRow';

export class Activity17Item extends AmountRow {
  protected readonly claimEvent = ConstantVals.ACTIVITY17ITEMCLICK;

  override show(award: ActivityAwardRow, progress: Progress): void {
    super.show(award, progress);
    // This is a range test on the numeric values of the states, so renumbering them would change
    // which rows show a button.
    this.getAwardBtn.node.active = award.allow >= Allow.CLAIMED && award.allow <= Allow.CLAIMABLE;
  }

  override list(cell: Node, position: number): void {
    // The position must lie within the goods list, as the entry is unpacked without a check.
    const { id, count } = this._goodsArray[position];
    cell.get('award', AwardIconComponent).setIcon(id, count);
  }

  protected titleOf(actType: number): string {
    return `${actType === Type.qzoneGift ? '累计获得' : '每日累计获得'} ${this.amountText(this.stage)} 鱼分`;
  }

  protected amountText(score: number): string {
    // This calls the imported function of the same name, not the method itself.
    return amountText(score);
  }
}
