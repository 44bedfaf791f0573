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
}

export const addRow = <Row extends Component>(list: Node, prefab: Prefab, type: ComponentType<Row>): Row =>
  list.addChild(prefab.instantiate()).component(type);

/** Calls back once for each scroll that reaches the bottom, though the scroll view tells of it at every step. */
export function whenAtBottom(scrollView: Node, callback: () => void, owner: Component): void {
  let isTold = false;
  const atEdge = (edge: string) => {
    if (edge !== 'bottom' || isTold) return;
    isTold = true;
    callback();
  };
  scrollView.on('scrollToEdge', atEdge, owner);
  scrollView.on('scrollBegan', () => (isTold = false), owner);
}
