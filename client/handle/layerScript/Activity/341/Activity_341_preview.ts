/*
 * Lists the whole prayer pool in rows of six. The opener passes the pool in as view data, onLoad
 * flattens it and sets the number of rows, and the list then calls back to fill each row.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';

const PER_ROW = 6;

/** All that a prayer can bring. */
export class Activity_341_preview extends ResourceKeepComponent {
  p_list = bind(List);

  private awards: readonly Award[] = [];

  override onLoad(): void {
    this.awards = this.view.data.flatMap(({ award }) => award);
    // Rounds up so that a last, partly filled row is shown too: 13 awards need 3 rows.
    this.p_list.numItems = Math.ceil(this.awards.length / PER_ROW);
  }

  listCall(row: Node, index: number): void {
    row.get('ly').children.forEach((cell, place) => {
      // Row 2, place 3 shows award 15. Past the end there is none, and the cell is given no id and
      // an empty text, which also replaces what a reused row held.
      const award = this.awards.at(PER_ROW * index + place);
      const text = award && `${BackpackManager.getPropNameForId(award.id)}x${awardCountText(award.id, award.count)}`;
      cell.component(AwardIconComponent).setIconCustomCount(award?.id, text ?? '');
    });
  }

  clickCloseCb(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY_341_AWARD_PREVIEW);
  }
}
