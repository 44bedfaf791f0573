import { Container, DEG_TO_RAD } from 'pixi.js';
import { type Color, toRgb, WHITE } from './color';
import { Emitter } from './Emitter';
import { mapRect, type Point, type Rect } from './geometry';
import type { NodeEvents } from './nodeEvents';

/**
 * The half of a node that has a place and a look. It is the only code that knows that PixiJS's y points down.
 *
 * PixiJS walks whatever it is given, in every frame and shown or not. So it is given no more than there is to draw: a node
 * without a look has nothing there, one that is just a picture has that picture alone, and a hidden one is left out. A
 * container comes with the first child that draws.
 */
export abstract class Placement extends Emitter<NodeEvents> {
  abstract readonly parent: Placement | null;
  abstract readonly drawOrder: readonly Placement[];

  private _x = 0;
  private _y = 0;
  private _angle = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _skewX = 0;
  private _skewY = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _color = WHITE;
  private _haze = 0;
  private shown = true;
  private _covered = false;

  /** What carries the transform: the container if there is one, else the picture, if any. */
  private carrier: Container | null = null;
  private picture: Container | null = null;
  private stretchX = 1;
  private stretchY = 1;
  private tinted = true;
  private dipScale = 1;
  private dipDepth = 0;

  get x(): number {
    return this._x;
  }
  set x(x: number) {
    this.setPosition(x, this._y);
  }

  get y(): number {
    return this._y;
  }
  set y(y: number) {
    this.setPosition(this._x, y);
  }

  /** A copy: writing to it doesn't move the node. */
  get position(): Point {
    return { x: this._x, y: this._y };
  }
  set position({ x, y }: Point) {
    this.setPosition(x, y);
  }

  setPosition(x: number, y: number): void {
    this._x = x;
    this._y = y;
    this.carrier?.position.set(x, this.dipDepth - y);
  }

  /** Degrees, counter-clockwise, never normalised. */
  get angle(): number {
    return this._angle;
  }
  set angle(angle: number) {
    if (angle === this._angle) return;
    this._angle = angle;
    if (this.carrier) this.carrier.rotation = -angle * DEG_TO_RAD;
  }

  get scale(): number {
    return this._scaleX;
  }
  set scale(scale: number) {
    this.setScale(scale, scale);
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(scale: number) {
    this.setScale(scale, this._scaleY);
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(scale: number) {
    this.setScale(this._scaleX, scale);
  }

  setScale(x: number, y = x): void {
    this._scaleX = x;
    this._scaleY = y;
    const { carrier, dipScale } = this;
    if (carrier === this.picture) carrier?.scale.set(x * dipScale * this.stretchX, y * dipScale * this.stretchY);
    else carrier?.scale.set(x * dipScale, y * dipScale);
  }

  /** Degrees. */
  get skew(): Point {
    return { x: this._skewX, y: this._skewY };
  }
  set skew({ x, y }: Point) {
    this._skewX = x;
    this._skewY = y;
    this.carrier?.skew.set(-x * DEG_TO_RAD, -y * DEG_TO_RAD);
  }

  get width(): number {
    return this._width;
  }
  set width(width: number) {
    this.setSize(width, this._height);
  }

  get height(): number {
    return this._height;
  }
  set height(height: number) {
    this.setSize(this._width, height);
  }

  setSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    this.boxChanged();
  }

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(anchor: number) {
    this.setAnchor(anchor, this._anchorY);
  }

  /** 0 is the bottom edge. */
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(anchor: number) {
    this.setAnchor(this._anchorX, anchor);
  }

  setAnchor(x: number, y: number): void {
    if (x === this._anchorX && y === this._anchorY) return;
    this._anchorX = x;
    this._anchorY = y;
    this.boxChanged();
  }

  /** 0 to 255; children inherit it. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(opacity: number) {
    this._opacity = opacity;
    if (this.carrier) this.carrier.alpha = Math.min(1, Math.max(0, opacity / 255));
  }

  /** Tints the node's own picture only. */
  get color(): number {
    return this._color;
  }
  set color(color: Color) {
    this._color = toRgb(color);
    if (this.picture && this.tinted) this.picture.tint = this._color;
    else this.emit('colorChanged');
  }

  /** The water before the node's own picture, from `haze()`. */
  get haze(): number {
    return this._haze;
  }
  set haze(haze: number) {
    const isNew = haze !== this._haze;
    this._haze = haze;
    if (!this.picture) return;
    const picture: Container & { haze?: number; onViewUpdate?(): void } = this.picture;
    picture.haze = haze;
    // PixiJS packs a picture that rests only when it is told of a change.
    if (isNew) picture.onViewUpdate?.();
  }

  /** A point of this node's space, which counts from its anchor, in the parent's. */
  toParent({ x, y }: Point): Point {
    const [a, b, c, d] = this.axes();
    return { x: a * x + c * y + this._x, y: b * x + d * y + this._y };
  }

  fromParent(point: Point): Point {
    const [a, b, c, d] = this.axes();
    const x = point.x - this._x;
    const y = point.y - this._y;
    const determinant = a * d - b * c;
    return { x: (d * x - c * y) / determinant, y: (a * y - b * x) / determinant };
  }

  /** Written out, since a room asks hundreds of times in a frame: a point for each step on the way would be thrown away. */
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    let { x, y } = this.toParent(point);
    for (let node = this.parent; node; node = node.parent) {
      const [a, b, c, d] = node.axes();
      const right = a * x + c * y + node._x;
      y = b * x + d * y + node._y;
      x = right;
    }
    return { x, y };
  }

  fromWorld(point: Point): Point {
    return this.fromParent(this.parent?.fromWorld(point) ?? point);
  }

  get worldPosition(): Point {
    return this.toWorld();
  }
  set worldPosition(point: Point) {
    this.position = this.parent?.fromWorld(point) ?? point;
  }

  /** Size and anchor as a box in the node's own space. */
  get localBox(): Rect {
    const { _width: width, _height: height } = this;
    return { x: -width * this._anchorX, y: -height * this._anchorY, width, height };
  }

  /** The node's bounds in its parent's space. */
  get box(): Rect {
    return mapRect(this.localBox, corner => this.toParent(corner));
  }

  get worldBox(): Rect {
    return mapRect(this.localBox, corner => this.toWorld(corner));
  }

  /** For widgets: the PixiJS container of the picture and the children, for masks and filters. */
  get container(): Container {
    if (this.carrier && this.carrier !== this.picture) return this.carrier;
    const container = new Container();
    this.handOver(container);
    if (this.picture) this.nest(this.picture, container);
    return container;
  }

  /** For the engine: another number whenever the picture changes, or the place or opacity of anything that it lies in. */
  get look(): number {
    let look = 0;
    for (let container = this.picture; container; container = container.parent)
      look = (31 * look + container._didContainerChangeTick + container._didViewChangeTick) | 0;
    return look;
  }

  /** For widgets: what the node itself draws, beneath its children. One that isn't `tinted` colours itself. */
  setPicture(picture: Container | null, tinted = true): void {
    const old = this.picture;
    if (picture === old) return;
    const container = this.carrier === old ? null : this.carrier;
    this.picture = picture;
    this.stretchX = this.stretchY = 1;
    this.tinted = tinted;
    if (picture && tinted) picture.tint = this._color;
    // Written also without a haze: the browser reads a property faster where all pictures have the same ones.
    this.haze = this._haze;
    if (!container) return this.handOver(picture);
    old?.removeFromParent();
    if (picture) this.nest(picture, container);
  }

  /** For widgets: the scale that the picture needs to fill the node. */
  stretchPicture(x: number, y: number): void {
    this.stretchX = x;
    this.stretchY = y;
    if (this.carrier === this.picture) this.setScale(this._scaleX, this._scaleY);
    else this.picture?.scale.set(x, y);
  }

  /** For widgets: draws the node smaller and lower, unseen by actions, layouts and touches. */
  dip(scale: number, depth: number): void {
    this.dipScale = scale;
    this.dipDepth = depth;
    this.setPosition(this._x, this._y);
    this.setScale(this._scaleX, this._scaleY);
  }

  protected set visible(visible: boolean) {
    this.shown = visible;
    if (visible) this.joinDrawing();
    else this.leaveDrawing();
  }

  /** Left out of the drawing, and of nothing else: see `leaveOutCovered`. */
  set covered(covered: boolean) {
    this._covered = covered;
    if (this.carrier) this.carrier.visible = !covered;
  }

  /** Takes the node's place among its siblings in the drawing, if there is anything of it to draw. */
  protected joinDrawing(): void {
    const { carrier, parent, shown } = this;
    if (!carrier || !parent || !shown) return;
    const { container, drawOrder } = parent;
    let next = drawOrder.lastIndexOf(this) + 1;
    while (next < drawOrder.length && drawOrder[next].carrier?.parent !== container) next++;
    const above = drawOrder[next]?.carrier;
    container.addChildAt(carrier, above ? container.getChildIndex(above) : container.children.length);
  }

  protected leaveDrawing(): void {
    this.carrier?.removeFromParent();
  }

  private boxChanged(): void {
    this.emit('sizeChanged');
    this.parent?.emit('childrenChanged');
  }

  private axes(): [number, number, number, number] {
    // Most nodes stand upright, and places in the world are asked for all the time.
    if (this._angle === 0 && this._skewX === 0 && this._skewY === 0) return [this._scaleX, 0, 0, this._scaleY];
    const xAxis = (this._angle + this._skewY) * DEG_TO_RAD;
    const yAxis = (this._angle - this._skewX) * DEG_TO_RAD;
    const { _scaleX: x, _scaleY: y } = this;
    return [Math.cos(xAxis) * x, Math.sin(xAxis) * x, -Math.sin(yAxis) * y, Math.cos(yAxis) * y];
  }

  /** Lets `next` carry the transform, in the place of the carrier before it. */
  private handOver(next: Container | null): void {
    this.leaveDrawing();
    this.carrier = next;
    if (!next) return;
    next.rotation = -this._angle * DEG_TO_RAD;
    next.skew.set(-this._skewX * DEG_TO_RAD, -this._skewY * DEG_TO_RAD);
    next.visible = !this._covered;
    this.opacity = this._opacity;
    this.setPosition(this._x, this._y);
    this.setScale(this._scaleX, this._scaleY);
    this.joinDrawing();
  }

  private nest(picture: Container, container: Container): void {
    picture.position.set(0, 0);
    picture.skew.set(0, 0);
    picture.scale.set(this.stretchX, this.stretchY);
    picture.rotation = 0;
    picture.alpha = 1;
    picture.visible = true;
    container.addChildAt(picture, 0);
  }
}
