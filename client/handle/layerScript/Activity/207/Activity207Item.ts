/*
 * Draws one login day, with either the claim button or the label for a claimed award. The two are
 * exact opposites, so one of them is on view whatever the state.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { type Progress, StageRow } from '../stages/StageRow';

export class Activity207Item extends StageRow {
  dayLab = bind(Label);
  hasGetLab = bind(Node);

  protected readonly claimEvent = ConstantVals.ACTIVITY207ITEMCLICK;

  override show(award: ActivityAwardRow, progress: Progress): void {
    // The button's visibility is settled after the base has drawn the row.
    super.show(award, progress);
    this.dayLab.string = `第${award.stage}天`;
    this.hasGetLab.active = award.allow === Allow.CLAIMED;
    this.getAwardBtn.node.active = !this.hasGetLab.active;
  }
}
