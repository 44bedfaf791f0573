/*
 * Spreads the awards the view was opened with over a fixed set of icon cells, in order.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindAll } from '@game/engine';
import { CarpJumpDoorSubContentConfig, CarpJumpDoorViewEnum } from './CarpJumpDoorData';

/** What the carp gate gives, in three tiers that fill up one after another. */
export class CarpJumpDoorAwardView extends ResourceKeepComponent {
  cells = bindAll(AwardIconComponent);

  override start(): void {
    const awards = this.view.data;
    this.cells.forEach((cell, index) => {
      // When there are fewer awards than cells, the empty object leaves id and count undefined for
      // the rest and keeps the destructuring from throwing.
      const { id, count } = awards.at(index) ?? {};
      // Lucky score is shown as a bare number, other awards as x and the count.
      cell.setIconCustomCountPrefix(id, count, { prefix: id === ConstantVals.PROPDATA_LUCKYSCORE ? '' : 'x' });
    });
  }

  clickClose(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, CarpJumpDoorSubContentConfig[CarpJumpDoorViewEnum.AWARD]);
  }
}
