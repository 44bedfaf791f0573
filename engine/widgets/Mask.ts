import { type Container, Graphics, Rectangle } from 'pixi.js';
import { Component } from '../core/Component';
import type { Point } from '../core/geometry';
import { Scissor } from './Scissor';
import { watch } from './watch';

const masks = new Set<Mask>();

/** A mask takes several draw calls, also while there is nothing to cut. Only what joins or leaves the drawing changes that. */
export function leaveOutEmptyMasks(): void {
  for (const { node } of masks) {
    const { container } = node;
    if (container.parentRenderGroup?.structureDidChange !== false)
      container.renderable = container.children.some(draws);
  }
}

/**
 * Cuts off whatever its node and all inside it draw beyond its box; nothing can be touched there either. The shape
 * "painted" shows nothing at first, and then what `paint` uncovers.
 */
export class Mask extends Component {
  declare shape: 'rect' | 'ellipse' | 'painted';
  /** The radius of a rectangle's corners. */
  declare radius: number;
  /** Cuts a hole instead. */
  declare inverted: boolean;

  /** The shape, unless it is a plain box. */
  private stencil: Graphics | null = null;
  private scissor: Scissor | null = null;

  static {
    watch(this, { shape: 'rect', radius: 0, inverted: false }, mask => mask.redraw());
  }

  override onEnable(): void {
    this.node.on('sizeChanged', this.redraw, this);
    masks.add(this);
    this.redraw();
  }

  override onDisable(): void {
    masks.delete(this);
    this.node.container.renderable = true;
    this.node.clipsTouches = false;
    this.lift();
  }

  /** Uncovers a round about a point of the node's own space. */
  paint({ x, y }: Point, radius: number): void {
    this.stencil?.circle(x, -y, radius).fill();
  }

  /** Covers everything again. */
  wipe(): void {
    this.redraw();
  }

  private lift(): void {
    const { container } = this.node;
    if (this.scissor) container.removeEffect(this.scissor);
    container.mask = null;
    this.stencil?.destroy();
    this.scissor = this.stencil = null;
    this.noteChange();
  }

  /** A cut alone changes no child, and yet may uncover what a backdrop hides: see `changedCovers`. */
  private noteChange(): void {
    this.node.container._onUpdate();
  }

  private redraw(): void {
    const { node } = this;
    if (!masks.has(this)) return;
    const { x, y, width, height } = node.localBox;
    const isPlain = this.shape === 'rect' && this.radius === 0 && !this.inverted;
    if (isPlain && this.scissor) {
      // Another size needs no new drawing list, which a bar that fills would ask for in each frame.
      Object.assign(this.scissor.box, { x, y: -y - height, width, height });
      return this.noteChange();
    }
    this.lift();
    node.clipsTouches = !this.inverted;
    if (isPlain) {
      this.scissor = new Scissor(new Rectangle(x, -y - height, width, height));
      node.container.addEffect(this.scissor);
      return;
    }
    const stencil = (this.stencil = node.container.addChild(new Graphics()));
    // A mask without any outline would hide nothing.
    if (this.shape === 'painted') stencil.rect(x, -y, 0.01, 0.01);
    else if (this.shape === 'ellipse') stencil.ellipse(x + width / 2, -y - height / 2, width / 2, height / 2);
    else if (this.radius > 0) stencil.roundRect(x, -y - height, width, height, this.radius);
    else stencil.rect(x, -y - height, width, height);
    node.container.setMask({ mask: stencil.fill(), inverse: this.inverted });
  }
}

/** A stencil is left out of the build. A layer with a drawing list of its own changes unseen, so it always counts. */
function draws(container: Container): boolean {
  const { visible, includeInBuild, isRenderGroup, children } = container;
  return visible && includeInBuild && (isRenderGroup || 'renderPipeId' in container || children.some(draws));
}
