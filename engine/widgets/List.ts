import { Component } from '../core/Component';
import { clamp, type Size } from '../core/geometry';
import type { Node } from '../core/Node';
import { bindOptional, type BoundAccessors } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { Prefab } from '../prefab/Prefab';
import { cornerOf, reachLeft, reachUp, roomOf, type Spacing } from './boxes';
import { Button } from './Button';
import { Layout } from './Layout';
import { ListGrid } from './ListGrid';
import { ListItem } from './ListItem';
import { ScrollView } from './ScrollView';

const SCROLL_SECONDS = 0.5;
const SNAP_SECONDS = 0.2;

/** Shows any number of rows in its node's scroll view, with only as many nodes as can be seen. */
export class List extends Component {
  static readonly boundAccessors: BoundAccessors = { row: Prefab };

  /** The row. Its root's size is the room that each row gets, unless its `ListItem` says otherwise. */
  tmpPrefab = bindOptional(Prefab);
  /** Called with (row node, index). Rows are used again, so it sets everything in them. */
  renderEvent: Handler | null = null;
  /** Called with (row node, index, index before) when a row is clicked. */
  selectedEvent: Handler | null = null;
  selectedId = -1;
  /** Makes the rows pages: the list comes to rest on one. Called with its index when that is another than before. */
  pageChangeEvent: Handler | null = null;
  curPageNum = 0;
  /** Cells side by side, across the direction of scrolling; 0 for as many as fit. */
  columns = 1;
  gap: Spacing = 0;
  padding: Spacing = 0;
  /** Rows that don't fill the view lie in its middle, and so do cells that don't fill their line. */
  lackCenter = false;
  /** The row that `pointOut` was last told. */
  pointedOut = -1;

  private count = 0;
  private cell: Size | null = null;
  private grid: ListGrid | null = null;
  private readonly shown = new Map<number, Node>();
  private readonly spare: Node[] = [];
  /** What rows of their own size measured when they were last rendered. */
  private readonly ownSizes = new Map<number, Size>();

  set row(row: Prefab) {
    this.tmpPrefab = row;
  }

  set render(handler: Handler) {
    this.renderEvent = handler;
  }

  get scrollView(): ScrollView {
    return this.node.getOrAddComponent(ScrollView);
  }

  get content(): Node {
    return this.scrollView.content;
  }

  get numItems(): number {
    return this.count;
  }

  /** Every row in view has been rendered when the write returns, also if the count is the same. */
  set numItems(count: number) {
    this.count = Math.max(0, Math.floor(count) || 0);
    this.updateAll();
  }

  override onAttach(): void {
    this.node.on('scrolling', () => this.showRows(), this);
    this.node.on('scrollEnded', this.restOnPage, this);
    this.whenDestroyed(() => this.spare.forEach(row => row.destroy()));
  }

  updateAll(): void {
    if (!this.isValid) return;
    this.scrollView.view.on('sizeChanged', this.updateAll, this);
    this.layOut();
    this.showRows(true);
  }

  /** Renders those rows again, if they are in view. */
  updateItem(indexes: number | readonly number[]): void {
    const resized = [indexes].flat().filter(index => this.renderRow(index));
    if (resized.length === 0 || !this.isValid) return;
    const grid = this.layOut();
    for (const [index, row] of this.shown) this.seat(row, index, grid);
    this.showRows();
  }

  getItemByListId(index: number): Node | null {
    return this.shown.get(index) ?? null;
  }

  /** The index of the row that holds this node, such as a button; -1 if none does. */
  indexOf(node: Node): number {
    for (const [index, row] of this.shown) if (node.isInside(row)) return index;
    return -1;
  }

  /** Brings that row to the start of the view, or as near as the list's end allows. */
  scrollTo(index: number, seconds = SCROLL_SECONDS): void {
    if (!this.grid || !this.isValid) return;
    const row = clamp(index, 0, this.count - 1);
    const offset = this.grid.offsetOf(row);
    this.scrollView.scrollToOffset({ x: offset, y: offset }, seconds);
    this.turnTo(row);
  }

  /**
   * Scrolls to the row that the player should see now; -1 for none. If that is the same row as last time, the list
   * stays where the player has moved it.
   */
  pointOut(index: number, seconds = SCROLL_SECONDS): void {
    if (index >= 0 && index !== this.pointedOut) this.scheduleOnce(() => this.scrollTo(index, seconds));
    this.pointedOut = index;
  }

  private layOut(): ListGrid {
    const { content, view, vertical } = this.scrollView;
    const grid = new ListGrid(this.count, this.cellSize(), view, vertical, this, this.ownSizes);
    // Resizing may scroll, which must not render by the old grid.
    this.grid = null;
    content.setSize(grid.size.width, grid.size.height);
    const { left, top } = cornerOf(view);
    if (vertical) content.x = left + reachLeft(content);
    else content.y = top - reachUp(content);
    if (grid.fitsInView) this.scrollView.stopAutoScroll();
    return (this.grid = grid);
  }

  /** Answers whether the row now needs other room than it has. */
  private renderRow(index: number): boolean {
    const row = this.shown.get(index);
    if (!row) return false;
    this.renderEvent?.emit(row, index);
    if (!row.getComponent(ListItem)?.adaptiveSize) return this.ownSizes.delete(index);
    const layout = row.getComponent(Layout);
    if (layout?.enabled) layout.updateLayout();
    const before = this.ownSizes.get(index);
    const size = roomOf(row);
    this.ownSizes.set(index, size);
    // The row was seated with the size of what it showed before.
    if (this.grid) this.seat(row, index, this.grid);
    return size.width !== before?.width || size.height !== before.height;
  }

  private restOnPage(): void {
    const { grid } = this;
    if (!this.pageChangeEvent || !grid || this.shown.size === 0) return;
    const { offset, maxOffset, vertical } = this.scrollView;
    const axis = vertical ? 'y' : 'x';
    const wayTo = (index: number) => Math.abs(Math.min(grid.offsetOf(index), maxOffset[axis]) - offset[axis]);
    const [nearest] = [...this.shown.keys()].sort((a, b) => wayTo(a) - wayTo(b) || a - b);
    if (wayTo(nearest) > 0.5) this.scrollTo(nearest, SNAP_SECONDS);
    else this.turnTo(nearest);
  }

  private turnTo(page: number): void {
    if (page === this.curPageNum || page < 0) return;
    this.curPageNum = page;
    this.pageChangeEvent?.emit(page);
  }

  private cellSize(): Size {
    if (!this.cell && this.count > 0) {
      const row = this.makeRow();
      this.spare.push(row);
      this.cell = roomOf(row);
    }
    return this.cell ?? { width: 0, height: 0 };
  }

  private showRows(renderAll = false): void {
    const { grid, shown } = this;
    if (!grid) return;
    const wanted = grid.indexesAt(this.scrollView.offset);
    const gone = [...shown.keys()].filter(index => !wanted.includes(index));
    const free = gone.flatMap(index => shown.get(index) ?? []);
    for (const index of gone) shown.delete(index);
    const stale = renderAll ? wanted : wanted.filter(index => !shown.has(index));
    for (const index of stale)
      this.seat(shown.get(index) ?? free.shift() ?? this.spare.pop() ?? this.makeRow(), index, grid);
    for (const row of free) row.removeFromParent();
    this.spare.push(...free);
    this.updateItem(stale);
  }

  private seat(row: Node, index: number, grid: ListGrid): void {
    const { content } = this;
    const { left, top } = cornerOf(content);
    const { x, y } = grid.cornerOf(index);
    row.setPosition(left + x + reachLeft(row), top - y - reachUp(row));
    this.shown.set(index, row);
    content.addChild(row, index);
  }

  private makeRow(): Node {
    if (!this.tmpPrefab) throw new Error(`The list "${this.node.path}" has no row`);
    const row = this.tmpPrefab.instantiate();
    if (this.selectedEvent) row.getOrAddComponent(Button).node.on('click', () => this.select(row));
    return row;
  }

  private select(row: Node): void {
    const before = this.selectedId;
    this.selectedId = this.indexOf(row);
    this.selectedEvent?.emit(row, this.selectedId, before);
  }
}
