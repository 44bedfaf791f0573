import type { Container, TextStyle, TextStyleOptions } from 'pixi.js';
import { Font } from '../../assets/Font';
import { type Color, toRgb, WHITE } from '../../core/color';
import { Drawable } from '../../core/Drawable';
import { phases } from '../../core/frame';
import type { Point, Rect, Size } from '../../core/geometry';
import type { BoundAccessors } from '../../prefab/bind';
import { greyColor } from '../grey';
import { watch } from '../watch';
import { canDrawText, typesetter } from './typesetter';
import { breakLines, type Line, type Run } from './lines';

/** "none": the node takes the text's size. "grow": it keeps its width and the text wraps. "shrink": the text fits in. */
export type Overflow = 'none' | 'grow' | 'shrink';

/** The lines of a text, their size, and the scale at which they are drawn. */
export interface TextBlock extends Size {
  lines: Line[];
  scale: number;
}

const SHARES = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 };
const LINE_SPACING = 1.25;
const isLight = (color: Color) => (toRgb(color) & 0xff00) >= 0x8000;
const SHRINK_STEP = 0.95;
const SMALLEST_WRAPPED_SCALE = 0.3;

/** What labels and rich texts share. The node's size is right at once; drawing waits for the end of the frame. */
export abstract class TextWidget<Picture extends Container = Container> extends Drawable<Picture> {
  static readonly boundAccessors: BoundAccessors = { font: Font };

  /** Null for the default font. */
  declare font: Font | null;
  declare fontSize: number;
  /** 0 goes by the font size. */
  declare lineHeight: number;
  declare letterSpacing: number;
  /** At first "shrink" on a node with a size, "grow" on one with only a width, else "none". */
  declare overflow: Overflow;
  /** Whether a text that shrinks breaks its lines first. */
  declare wrap: boolean;
  /** Null goes by the anchor: a text anchored at its left edge is aligned left. */
  declare align: 'left' | 'center' | 'right' | null;
  declare verticalAlign: 'top' | 'center' | 'bottom' | null;
  declare outline: Color | null;
  declare outlineWidth: number;
  declare grey: boolean;
  /** Set by the rewrite when the text held a marked number. */
  isMultRate = false;

  protected block: TextBlock = { lines: [], width: 0, height: 0, scale: 1 };
  private text = '';
  private isSizing = false;

  static {
    watch(this, { font: null, fontSize: 22, lineHeight: 0, letterSpacing: 0, overflow: 'none', wrap: false }, text =>
      text.layOut(),
    );
    watch(this, { align: null, verticalAlign: null, outline: null, outlineWidth: 2, grey: false }, text =>
      text.redraw(),
    );
  }

  get string(): string {
    return this.text;
  }

  set string(string: string) {
    const text = typesetter.rewrite(String(string ?? ''), this);
    if (text === this.text) return;
    this.text = text;
    this.layOut();
  }

  /** The text as it is broken into lines, without tags and markers. */
  get shownLines(): string[] {
    return this.block.lines.map(line => line.runs.map(run => run.text).join(''));
  }

  /** Below 1 where the text had to shrink. */
  get textScale(): number {
    return this.block.scale;
  }

  /** Where the text is drawn, in the node's own space, whatever the node's size. */
  get textBox(): Rect {
    const { block, corner } = this;
    const [width, height] = [block.width * block.scale, block.height * block.scale];
    return { x: corner.x * block.scale, y: -corner.y * block.scale - height, width, height };
  }

  override onAttach(): void {
    super.onAttach();
    const { node } = this;
    node.on('sizeChanged', this.layOut, this);
    node.on('colorChanged', this.redraw, this);
    typesetter.on('fontsChanged', this.layOut, this);
    if (node.width > 0) this.overflow = node.height > 0 ? 'shrink' : 'grow';
  }

  protected abstract runs(): Run[];

  /** Brings the picture up to date with `block`. */
  protected abstract draw(): void;

  protected fit(): void {}

  protected get face(): Font {
    return this.font ?? typesetter.defaultFont;
  }

  /** How much of a line's spare room lies to its left. */
  protected get alignShare(): number {
    return this.align ? SHARES[this.align] : Math.round(this.node.anchorX * 2) / 2;
  }

  /** The block's top-left corner from the node's anchor, in the picture's own units, y down. */
  protected get corner(): Point {
    const { node, block } = this;
    const [width, height] = [node.width / block.scale, node.height / block.scale];
    const downShare = this.verticalAlign ? SHARES[this.verticalAlign] : Math.round((1 - node.anchorY) * 2) / 2;
    return {
      x: (width - block.width) * this.alignShare - width * node.anchorX,
      y: (height - block.height) * downShare - height * (1 - node.anchorY),
    };
  }

  protected heightOf({ runs }: Line): number {
    const size = runs.length > 0 ? Math.max(...runs.map(run => run.size)) : this.fontSize;
    return this.lineHeight ? Math.max(this.lineHeight, size) : Math.round(size * LINE_SPACING);
  }

  /** The colour is in the fill and not a tint, which would stain the outline. A white node leaves a font its own fill. */
  protected styleOf(options: TextStyleOptions, color = this.node.color): TextStyle {
    const { face, outline, letterSpacing } = this;
    if (face.bitmap) return typesetter.styleOf(face, { ...options, letterSpacing });
    const shade = (value: Color) => (this.grey ? greyColor(toRgb(value)) : this.inkOf(value));
    const keepsFill = color === WHITE && face.style.fill !== undefined && !this.grey;
    return typesetter.styleOf(face, {
      ...options,
      letterSpacing,
      ...(!keepsFill && { fill: shade(color) }),
      ...(outline !== null && { stroke: { color: shade(outline), width: this.outlineWidth * 2, join: 'round' } }),
    });
  }

  /** Over something dark, a text has a dark outline, or else it is light, at least in part. */
  get isOnDark(): boolean {
    const { face, outline, node, block } = this;
    if (face.bitmap) return true;
    // An outline in the text's own colour only makes it bold.
    if (outline !== null && toRgb(outline) !== node.color) return !isLight(outline);
    return block.lines.some(({ runs }) => runs.some(run => run.text.trim() && isLight(run.color ?? node.color)));
  }

  protected inkOf(color: Color): number {
    return toRgb(typesetter.inkFor(toRgb(color), this));
  }

  private layOut(): void {
    const { node, overflow } = this;
    if (this.isSizing || this.$life.marked) return;
    this.block = overflow === 'shrink' ? this.shrunk() : this.measured(overflow === 'grow' ? node.width : Infinity);
    this.isSizing = true;
    if (overflow !== 'shrink') node.setSize(overflow === 'grow' ? node.width : this.block.width, this.block.height);
    this.isSizing = false;
    this.redraw();
  }

  private measured(maxWidth: number): TextBlock {
    const { face, letterSpacing } = this;
    const measure = (character: string, size: number) => typesetter.widthOf(character, face) * size + letterSpacing;
    const lines = breakLines(this.runs(), measure, maxWidth);
    const height = lines.reduce((sum, line) => sum + this.heightOf(line), 0);
    return { lines, width: Math.max(...lines.map(line => line.width)), height, scale: 1 };
  }

  private shrunk(): TextBlock {
    const { width, height } = this.node;
    // The air above the first line and below the last may stand out of the box.
    const air = this.heightOf({ runs: [], width: 0 }) - this.fontSize;
    for (let scale = 1; ; scale *= SHRINK_STEP) {
      const block = this.measured(this.wrap ? width / scale : Infinity);
      const fitting = Math.min(scale, width / block.width || scale, height / (block.height - air) || scale);
      if (!this.wrap || fitting === scale || scale < SMALLEST_WRAPPED_SCALE) return { ...block, scale: fitting };
    }
  }

  private redraw(): void {
    if (canDrawText) phases.layout.add(this.drawIfValid);
  }

  private readonly drawIfValid = () => !this.$life.marked && this.draw();
}
