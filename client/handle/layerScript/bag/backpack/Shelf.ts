/*
 * Draws a list of entries as pooled cells, one page at a time, so that a long list costs no more
 * than what has been scrolled to. The entries have to be set before show, which empties the grid
 * and draws it anew; after that the scroll view's endReached event appends further pages. The
 * field page is the index of the last page drawn, and both ways of drawing rely on it.
 */
import type { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';
import type { Node, ScrollView } from '@game/engine';
import { PropFrameNoolPoolUtil } from '../PropFrameNoolPoolUtil';
import { PropFrameScript } from '../PropFrameScript';

const PAGE = 30;
const COLUMNS = 5;
const SPARE_ROWS = 2;

/** One tab of the backpack: a grid of pooled cells that grows by a page whenever it is scrolled to its end. */
export class Shelf {
  entries: readonly BackpackItemInfo[] = [];
  private page = 0;

  constructor(
    private readonly tab: string,
    private readonly grid: Node,
    private readonly scroll: ScrollView,
  ) {
    scroll.node.on('endReached', () => this.drawNextPage());
  }

  /** From its top, or as far as the player has scrolled it. */
  show(isNew: boolean): void {
    PropFrameNoolPoolUtil.recycleChildrenToPool(this.grid);
    // The list may have shrunk since the last drawing, so the old page is capped. With 65 entries
    // the cap is 2: the loop draws pages 0 and 1, and the call after it draws page 2.
    const last = isNew || this.entries.length <= PAGE ? 0 : Math.min(this.page, Math.floor(this.entries.length / PAGE));
    for (this.page = 0; this.page < last; this.page++) this.drawPage();
    this.drawPage();
    this.scroll.node.active = true;
    if (isNew) this.scroll.scrollToTop();
  }

  hide(): void {
    this.scroll.node.active = false;
    PropFrameNoolPoolUtil.recycleChildrenToPool(this.grid);
  }

  mark(position: number): void {
    this.grid.children.forEach((cell, index) => {
      // Works by child index, so the cells must stand in the order of the entries, without gaps
      // before the blank ones.
      cell.component(PropFrameScript).selectSp.node.active = index === position;
    });
  }

  private drawNextPage(): void {
    // With exactly 60 entries a third page is still drawn. It has no entries and only adds the
    // blank rows.
    if (this.entries.length <= PAGE || (this.page + 1) * PAGE > this.entries.length) return;
    this.page++;
    this.drawPage();
  }

  private drawPage(): void {
    const first = this.page * PAGE;
    const run = this.entries.slice(first, first + PAGE);
    run.forEach((entry, index) => this.addProp(entry, first + index));
    // A list of exactly one page never gets a second, so its blank cells are added at once.
    if (run.length < PAGE || this.entries.length === PAGE) this.addNullProp(run.length);
  }

  private addProp(entry: BackpackItemInfo, nBagClickID: number): void {
    const cell = this.grid.addChild(PropFrameNoolPoolUtil.getItemPre()).component(PropFrameScript);
    Object.assign(cell, {
      bBag: true,
      nBagClickID,
      bagLayName: this.tab,
      expireTime: entry.expireTime,
      bNew: entry.bNew,
      bBagShowUse: entry.bFreqCanUse,
      bTimeLimit: Number(entry.tGetTimeStr) > 0,
    });
    cell.onSetProp(entry.nID, entry.nCnt);
  }

  private addNullProp(drawn: number): void {
    // Pages are whole rows, so the page's own count is enough. Three drawn cells need 2 to end the
    // row, and 10 spare ones follow; five need none but the spare.
    const toRowEnd = (COLUMNS - (drawn % COLUMNS)) % COLUMNS;
    for (let left = toRowEnd + SPARE_ROWS * COLUMNS; left > 0; left--) {
      this.grid.addChild(PropFrameNoolPoolUtil.getNullProp());
    }
  }
}
