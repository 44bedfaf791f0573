import { Component } from '../core/Component';
import type { Point } from '../core/geometry';
import { Node } from '../core/Node';
import { touch } from '../input/touch';
import type { TouchEvent } from '../input/TouchEvent';
import type { BoundAccessors } from '../prefab/bind';
import { addCover, cornerOf, cover, reachLeft, reachUp, roomOf } from './boxes';
import { Layout } from './Layout';
import { Mask } from './Mask';
import { ScrollAxis } from './ScrollAxis';

/** A finger that moves less is still tapping. */
const DRAG_THRESHOLD = 10;
/** A touch on content that glides faster only stops it. */
const CATCH_SPEED = 200;

/**
 * Moves "view/content" under a finger or the wheel. A drag goes to the innermost scroll view of its direction, and
 * cancels the button that it began on. Offsets count from the top left.
 */
export class ScrollView extends Component {
  static readonly boundAccessors: BoundAccessors = { content: Node };

  horizontal = false;
  vertical = true;
  elastic = true;
  inertia = true;
  /** Off, only the game moves it. */
  followsTouch = true;

  protected readonly axes = { x: new ScrollAxis(), y: new ScrollAxis() };
  private held: Node | null = null;
  /** Where the content was last put: if it is elsewhere, the game has moved it. */
  private placed: Point = { x: 0, y: 0 };
  private finger: number | null = null;
  private isDragging = false;
  private isCoasting = false;
  /** Stays true until the content grows or leaves its end, or another drag begins. */
  private isEndTold = false;

  set direction(direction: 'horizontal' | 'vertical' | 'both') {
    this.horizontal = direction !== 'vertical';
    this.vertical = direction !== 'horizontal';
  }

  /** By default "view/content". What a prefab leaves out of that is made; a child "content" is put inside the view. */
  get content(): Node {
    return this.held ?? this.hold(this.node.find('view/content') ?? this.node.child('content'));
  }

  set content(content: Node) {
    this.hold(content);
  }

  /** The window through which the content shows. */
  get view(): Node {
    return this.content.parent ?? this.node;
  }

  get offset(): Point {
    this.measure();
    return { x: this.axes.x.offset, y: this.axes.y.offset };
  }

  get maxOffset(): Point {
    this.measure();
    return { x: this.axes.x.max, y: this.axes.y.max };
  }

  get isScrolling(): boolean {
    return this.isDragging || this.isCoasting;
  }

  override onBuilt(): void {
    this.refit();
  }

  override onEnable(): void {
    const { node } = this;
    node.on('touchStartCapture', this.grab, this);
    node.on('touchMove', this.follow, this);
    node.on('touchEndCapture', this.release, this);
    node.on('touchCancelCapture', this.release, this);
    node.on('wheel', this.turnWheel, this);
    this.refit();
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.finger = null;
    this.isDragging = false;
  }

  override update(dt: number): void {
    // The end of a touch doesn't pass by here if its target has left the content since.
    if (this.finger !== null && !touch.isDown(this.finger)) this.release({ id: this.finger });
    if (this.isDragging) for (const name of this.scrolled) this.axes[name].measureSpeed(dt);
    else if (this.isCoasting && this.finger === null) this.coast(dt);
  }

  scrollToOffset(offset: Partial<Point>, seconds = 0): void {
    if (!this.isValid) return;
    const layout = this.content.getComponent(Layout);
    if (layout?.enabled) layout.updateLayout();
    this.measure();
    for (const name of this.scrolled) this.axes[name].travelTo(offset[name] ?? this.axes[name].offset, seconds);
    this.isCoasting ||= seconds > 0;
    this.place();
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ y: Infinity }, seconds);
  }

  scrollToLeft(seconds = 0): void {
    this.scrollToOffset({ x: 0 }, seconds);
  }

  scrollToRight(seconds = 0): void {
    this.scrollToOffset({ x: Infinity }, seconds);
  }

  stopAutoScroll(): void {
    this.scrollToOffset({});
  }

  /** The finger has let go; the axes know its speed. */
  protected settle(): void {
    if (!this.inertia) for (const name of this.scrolled) this.axes[name].speed = 0;
  }

  /** `delta` is in the view's space, as of a finger. */
  protected roll(delta: Point): void {
    for (const name of this.scrolled) this.axes[name].stop();
    this.step(delta, false);
  }

  protected get scrolled(): ('x' | 'y')[] {
    return (['y', 'x'] as const).filter(name => (name === 'y' ? this.vertical : this.horizontal));
  }

  private hold(given: Node | null): Node {
    const { node } = this;
    const isHoused = given?.parent && given.parent !== node;
    const content = given ?? addCover(node, 'content');
    if (!isHoused) content.parent = node.child('view') ?? this.makeView();
    this.held = content;
    this.placed = content.position;
    for (const each of [content, this.view]) each.on('sizeChanged', () => this.refit());
    this.view.getOrAddComponent(Mask);
    return content;
  }

  /** The view has the node's own space, so the content keeps its place. */
  private makeView(): Node {
    const { node } = this;
    const view = node.addChild(new Node('view'), -1);
    const follow = () => {
      view.setAnchor(node.anchorX, node.anchorY);
      cover(view, node);
    };
    node.on('sizeChanged', follow);
    follow();
    return view;
  }

  private measure(): void {
    const { content, view, axes, placed } = this;
    const room = roomOf(content);
    axes.x.max = Math.max(0, room.width - view.width);
    axes.y.max = Math.max(0, room.height - view.height);
    if (this.horizontal) axes.x.offset -= content.x - placed.x;
    if (this.vertical) axes.y.offset += content.y - placed.y;
    this.placed = content.position;
  }

  private refit(): void {
    if (!this.isValid) return;
    this.isEndTold = false;
    this.measure();
    if (!this.isScrolling) for (const axis of Object.values(this.axes)) axis.offset = axis.inside(axis.offset);
    this.place();
  }

  private place(): void {
    const { content, axes, placed } = this;
    const { left, top } = cornerOf(this.view);
    if (this.horizontal) content.x = left - axes.x.offset + reachLeft(content);
    if (this.vertical) content.y = top + axes.y.offset - reachUp(content);
    this.placed = content.position;
    if (this.scrolled.every(name => axes[name].offset < axes[name].max)) this.isEndTold = false;
    if (content.x !== placed.x || content.y !== placed.y) this.node.emit('scrolling');
  }

  private grab(event: TouchEvent): void {
    if (this.isDragging || !this.followsTouch) return;
    this.finger = event.id;
    if (Math.hypot(this.axes.x.speed, this.axes.y.speed) > CATCH_SPEED) event.stopPropagation();
    for (const name of this.scrolled) this.axes[name].speed = 0;
  }

  private follow(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    if (!this.isDragging) {
      if (!this.isOwnDrag(event)) return;
      this.isDragging = true;
      this.isEndTold = false;
      for (const name of this.scrolled) this.axes[name].stop();
      this.node.emit('scrollBegan');
    }
    event.claim(this.node);
    this.step(this.inView(event.previousPoint, event.point), this.elastic);
  }

  private isOwnDrag({ startPoint, point }: TouchEvent): boolean {
    const { x, y } = this.inView(startPoint, point);
    return Math.hypot(x, y) >= DRAG_THRESHOLD && (Math.abs(x) > Math.abs(y) ? this.horizontal : this.vertical);
  }

  private release({ id }: { id: number }): void {
    if (id !== this.finger) return;
    this.finger = null;
    if (!this.isDragging) return;
    this.isDragging = false;
    this.isCoasting = true;
    this.settle();
  }

  private turnWheel(event: TouchEvent): void {
    const { x, y } = this.maxOffset;
    if (!this.followsTouch) return;
    if (!(this.horizontal && x > 0) && !(this.vertical && y > 0)) return;
    event.stopPropagation();
    const delta = this.inView(event.previousPoint, event.point);
    // Most mice have only the one wheel.
    this.roll(this.vertical ? delta : { x: delta.x || -delta.y, y: 0 });
  }

  private step(delta: Point, elastic: boolean): void {
    this.measure();
    const distances = { x: -delta.x, y: delta.y };
    this.moveBy(
      name => distances[name],
      (axis, distance) => axis.drag(distance, elastic),
    );
  }

  private coast(dt: number): void {
    this.measure();
    this.moveBy(
      name => this.axes[name].speed * dt,
      axis => axis.coast(dt, this.elastic),
    );
    this.isCoasting = this.scrolled.some(name => this.axes[name].isMoving);
    if (!this.isCoasting) this.node.emit('scrollEnded');
  }

  /** Whether a step reaches the end is decided before it and told after it. */
  private moveBy(distanceOn: (name: 'x' | 'y') => number, move: (axis: ScrollAxis, distance: number) => void): void {
    let reachesEnd = false;
    for (const name of this.scrolled) {
      const [axis, distance] = [this.axes[name], distanceOn(name)];
      reachesEnd ||= distance > 0 && axis.offset + distance >= axis.max;
      move(axis, distance);
    }
    this.place();
    if (!reachesEnd || this.isEndTold) return;
    this.isEndTold = true;
    this.node.emit('endReached');
  }

  private inView(from: Point, to: Point): Point {
    const [start, end] = [this.view.fromWorld(from), this.view.fromWorld(to)];
    return { x: end.x - start.x, y: end.y - start.y };
  }
}
