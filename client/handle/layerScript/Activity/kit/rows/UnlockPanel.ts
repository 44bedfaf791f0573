/*
 * Shows a pack beside the awards that it unlocks, in two lists that draw their cells through
 * callbacks. The show method keeps both award arrays and sets the list lengths, and the callbacks
 * then look up each cell's award by its index. Both lists share showCell, a replaceable field, so
 * a page can draw the cells in its own way.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award } from '@game/common/proto';
import { bind, bindOptional, Component, Label, List, Node } from '@game/engine';

/** One of the three packs that unlock a pass. */
export class UnlockPanel extends Component {
  title = bind(Label);
  /** What the pack holds, and what it unlocks. */
  topAward = bind(List);
  bottomAward = bind(List);
  priceDesc = bindOptional(Label);
  awardDesc = bindOptional(Label);

  /** Draws a cell of either list. */
  showCell = (cell: Node, { id, count }: Award): void => cell.component(AwardIconComponent).setIcon(id, count);

  private contents: readonly Award[] = [];
  private unlocked: readonly Award[] = [];

  show(
    pack: { name: string; awards: readonly Award[] },
    texts: { priceDesc: string; awardDesc: string },
    unlocked: readonly Award[],
  ): void {
    this.title.string = pack.name;
    if (this.priceDesc) this.priceDesc.string = texts.priceDesc;
    if (this.awardDesc) this.awardDesc.string = texts.awardDesc;
    // Both arrays are stored before the lengths are set, because a list that draws its cells at
    // once would otherwise read the previous pack's awards, or run past their end.
    [this.contents, this.unlocked] = [pack.awards, unlocked];
    this.topAward.numItems = pack.awards.length;
    this.bottomAward.numItems = unlocked.length;
  }

  topListCall(cell: Node, index: number): void {
    this.showCell(cell, this.contents[index]);
  }

  bottomListCall(cell: Node, index: number): void {
    this.showCell(cell, this.unlocked[index]);
  }
}
