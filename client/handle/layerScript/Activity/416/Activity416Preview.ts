/*
 * Lists the prizes of a draw in rows of icons. The opener passes the prizes in, onLoad stores them
 * and works out the number of rows, and listCall fills one row from its share of the list. Nothing
 * is asked from the server.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { YuRenJieAwardShow } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { Activity416SubViewConfig } from './Activity416Data';

/**
 * It has to match the number of cells in a row, or prizes would be left out or shown twice.
 */
const AWARDS_A_ROW = 6;

/** Only the score is told at the display rate here. */
function textOf({ itemId, count }: YuRenJieAwardShow): string {
  const rate = itemId === ConstantVals.PROPDATA_LUCKYSCORE ? PropmultManager.MultRate : 1;
  const amount = count > 1 ? getNumStrKeepPointTwo(count * rate) : '1';
  return `${BackpackManager.getPropNameForId(itemId)}x${amount}`;
}

/** All that a draw may bring. */
export class Activity416Preview extends ResourceKeepComponent {
  awardList = bind(List);

  private awards: readonly YuRenJieAwardShow[] = [];

  override onLoad(): void {
    this.awards = PopDataLayer.of(this, Activity416SubViewConfig.JOKER_PREVIEW).data ?? [];
    // A part row counts as a whole one: 13 prizes make 3 rows. The prizes are stored first, since
    // listCall reads them.
    this.awardList.numItems = Math.ceil(this.awards.length / AWARDS_A_ROW);
  }

  listCall(row: Node, index: number): void {
    const first = index * AWARDS_A_ROW;
    row.get('awards').children.forEach((cell, place) => {
      // Past the end this is undefined, and the cell gets no id and an empty text. With 13 prizes,
      // row 2 starts at 12 and only its first cell has a prize.
      const award = this.awards.at(first + place);
      cell.component(AwardIconComponent).setIconCustomCount(award?.itemId, award ? textOf(award) : '');
    });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
