/*
 * Forwards path and paint calls to a Pixi graphics object, which becomes the node's picture on
 * attaching. Each call goes through `trace` and returns the component, so calls can be chained.
 * Pixi's y points down, so every y is negated on the way. Colours, width and opacity are read when
 * `stroke` or `fill` runs, so set them first.
 */
import { Graphics as Pen } from 'pixi.js';
import { type Color, toRgb, WHITE } from '../core/color';
import { Drawable } from '../core/Drawable';

/** Lines and plain shapes in its node's space: describe a path, then `stroke` or `fill` it. */
export class Graphics extends Drawable<Pen> {
  lineWidth = 2;
  strokeColor: Color = WHITE;
  fillColor: Color = WHITE;
  /** From 0 to 1. */
  fillOpacity = 1;

  override onAttach(): void {
    super.onAttach();
    this.showPicture(new Pen());
  }

  moveTo(x: number, y: number): this {
    return this.trace(pen => pen.moveTo(x, -y));
  }

  lineTo(x: number, y: number): this {
    return this.trace(pen => pen.lineTo(x, -y));
  }

  close(): this {
    return this.trace(pen => pen.closePath());
  }

  circle(x: number, y: number, radius: number): this {
    return this.trace(pen => pen.circle(x, -y, radius));
  }

  /** A rectangle, given by its bottom-left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    // Pixi wants the top-left corner: y 20 and height 30 give -50, and the box reaches down to
    // -20.
    return this.trace(pen => pen.rect(x, -y - height, width, height));
  }

  stroke(): this {
    return this.trace(pen =>
      pen.stroke({ color: toRgb(this.strokeColor), width: this.lineWidth, cap: 'round', join: 'round' }),
    );
  }

  fill(): this {
    return this.trace(pen => pen.fill({ color: toRgb(this.fillColor), alpha: this.fillOpacity }));
  }

  clear(): this {
    return this.trace(pen => pen.clear());
  }

  protected fit(): void {}

  /**
   * Without a picture the step is dropped, not kept for later.
   */
  private trace(step: (pen: Pen) => unknown): this {
    if (this.picture) step(this.picture);
    return this;
  }
}
