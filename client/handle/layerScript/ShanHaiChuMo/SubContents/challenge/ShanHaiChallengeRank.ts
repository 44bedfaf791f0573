/*
 * Fills the ranking and the awards of the next step from the boss page. The rows are kept in a
 * field, from which renderEvent takes one by its index.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { ShanHaiBossPageResp, ShanHaiBossRank } from '@game/common/proto';
import { bind, bindAll, Label, List, type Node } from '@game/engine';
import { rangeText } from './beasts';

/** Who has beaten the most beasts, and what the next step pays. A row has the labels "rank", "name" and "level". */
export class ShanHaiChallengeRank extends WebsocketComponent {
  p_scrollView = bind(List);
  p_lvLb = bind(Label);
  p_awardAry = bindAll(AwardIconComponent);

  private rows: readonly ShanHaiBossRank[] = [];

  reloadData({ rankList, nextStepLevel, stepAwards }: ShanHaiBossPageResp): void {
    // Set before numItems, since rendering a row reads this field.
    this.rows = rankList;
    this.p_scrollView.numItems = rankList.length;
    this.p_lvLb.string = `${nextStepLevel}`;
    // The loop goes over the cells and not over the awards. With three cells and two awards, the
    // third cell gets no item and an empty text.
    this.p_awardAry.forEach((cell, index) => {
      const range = stepAwards.at(index);
      cell.setIconCustomCount(range?.itemId, range ? rangeText(range) : '');
    });
  }

  renderEvent(row: Node, index: number): void {
    const { rank, nickName, doneCount } = this.rows[index];
    row.get('rank', Label).string = `${rank}`;
    row.get('name', Label).string = nickName;
    row.get('level', Label).string = `${doneCount}`;
  }
}
