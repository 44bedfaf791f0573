import { ensureChildren } from '@game/client/util/pure/nodes';
import { CLUB_PAGE_SIZE } from '@game/common/data/clubs';
import { Component, type ComponentType, Node, Prefab } from '@game/engine';

export interface PageAsked {
  index: number;
  pageSize: number;
}

/** Counts the pages of a list that is asked for page by page. */
export class Pager {
  _pageIndex = 1;

  constructor(private readonly askFor: (page: PageAsked) => void) {}

  askCurrent(): void {
    this.askFor({ index: this._pageIndex, pageSize: CLUB_PAGE_SIZE });
  }

  askFirst(): void {
    this._pageIndex = 1;
    this.askCurrent();
  }

  /** False when `total`, the number of pages, leaves no further one. */
  askNext(total: number): boolean {
    if (this._pageIndex >= total) return false;
    this._pageIndex++;
    this.askCurrent();
    return true;
  }

  /** For a list that is scrolled to its end: the next page's place is known once the one before it is there. */
  askMore(shown: readonly unknown[], total: number): void {
    if (shown.length >= this._pageIndex * CLUB_PAGE_SIZE) this.askNext(total);
  }

  /** Adds the page that was asked for last. When it comes again, it takes the place that it had. */
  place<Entry>(page: readonly Entry[], entries: Entry[], total: number): void {
    const replaced = this._pageIndex < total ? CLUB_PAGE_SIZE : Infinity;
    entries.splice((this._pageIndex - 1) * CLUB_PAGE_SIZE, replaced, ...page);
  }
}

export const addRow = <Row extends Component>(list: Node, prefab: Prefab, type: ComponentType<Row>): Row =>
  list.addChild(prefab.instantiate()).component(type);

/** A list that loads whole, one page after the other. */
export class WholeList<Entry> {
  private entries: Entry[] = [];
  private isAwaited = false;
  private readonly pager: Pager;

  constructor(
    askFor: (page: PageAsked) => void,
    private readonly show: (entries: readonly Entry[]) => void,
  ) {
    this.pager = new Pager(page => {
      this.isAwaited = true;
      askFor(page);
    });
  }

  load(): void {
    this.pager.askFirst();
  }

  /** `total` is the number of pages. */
  take(page: readonly Entry[], total: number): void {
    // The last page was asked for once more and has changed, and so may have those before it.
    if (!this.isAwaited) return this.load();
    this.isAwaited = false;
    this.pager.place(page, this.entries, total);
    this.pager.askNext(total);
    this.show(this.entries);
  }
}

export function showRows<Entry, Row extends Component & { show(entry: Entry): void }>(
  list: Node,
  prefab: Prefab,
  type: ComponentType<Row>,
  entries: readonly Entry[],
): void {
  ensureChildren(list, entries.length, prefab, (row, index) => row.component(type).show(entries[index]));
}
