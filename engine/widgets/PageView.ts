import { clamp, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { bindOptional } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { cornerOf, reachLeft, reachUp, roomOf } from './boxes';
import { PageIndicator } from './PageIndicator';
import { ScrollView } from './ScrollView';

const TURN_SECONDS = 0.3;
/** A flick counts as if the finger had gone on for this long. */
const FLICK_SECONDS = 0.4;
/** The share of a page that a drag must cover to turn it. */
const TURN_SHARE = 0.3;

/** A scroll view that comes to rest on whole pages. The children of its content are the pages, each as large as the view. */
export class PageView extends ScrollView {
  override horizontal = true;
  override vertical = false;
  /** By default, the first indicator inside the page view's node. */
  indicator = bindOptional(PageIndicator);
  /** Called with (page view, custom data) when another page becomes the current one. */
  pageEvents: Handler[] = [];

  private page = 0;

  set onTurn(handler: Handler) {
    this.pageEvents = [handler];
  }

  get pages(): Node[] {
    return this.content.children.filter(page => page.isValid);
  }

  get currentPage(): number {
    return this.page;
  }

  override onBuilt(): void {
    this.indicator ??= this.node.getComponentInChildren(PageIndicator);
    this.content.on('childrenChanged', this.arrange, this);
    this.view.on('sizeChanged', this.arrange, this);
    this.arrange();
  }

  override onLoad(): void {
    this.onBuilt();
  }

  addPage(page: Node): void {
    this.content.addChild(page);
  }

  /** Removes the pages and destroys them. */
  removeAllPages(): void {
    this.content.destroyAllChildren();
  }

  scrollToPage(index: number, seconds = TURN_SECONDS): void {
    if (!this.isValid) return;
    const { view, page: before } = this;
    const count = this.pages.length;
    const page = (this.page = clamp(index, 0, Math.max(0, count - 1)));
    this.scrollToOffset({ x: page * view.width, y: page * view.height }, seconds);
    this.indicator?.show(count, page);
    if (page === before) return;
    for (const handler of this.pageEvents.slice()) handler.emit(this);
    this.node.emit('pageTurned', page);
  }

  protected override settle(): void {
    const [axis, length] = this.horizontal ? [this.axes.x, this.view.width] : [this.axes.y, this.view.height];
    if (axis.excess !== 0) this.node.emit('pulledBeyond', axis.excess < 0 ? -1 : 1);
    const pulled = (axis.offset + axis.speed * FLICK_SECONDS) / length - this.page;
    this.scrollToPage(this.page + (Math.abs(pulled) < TURN_SHARE ? 0 : Math.sign(pulled)));
  }

  protected override roll({ x, y }: Point): void {
    if (!this.isScrolling) this.scrollToPage(this.page + Math.sign(this.horizontal ? -x : y));
  }

  private arrange(): void {
    const { content, view, pages, horizontal } = this;
    if (!this.isValid) return;
    const count = Math.max(1, pages.length);
    content.setSize(view.width * (horizontal ? count : 1), view.height * (horizontal ? 1 : count));
    const { left, top } = cornerOf(content);
    pages.forEach((page, i) => {
      const room = roomOf(page);
      page.x = left + (horizontal ? i * view.width : 0) + (view.width - room.width) / 2 + reachLeft(page);
      page.y = top - (horizontal ? 0 : i * view.height) - (view.height - room.height) / 2 - reachUp(page);
    });
    this.scrollToPage(this.page, this.isScrolling ? TURN_SECONDS : 0);
  }
}
