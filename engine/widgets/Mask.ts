import { type Container, Graphics } from 'pixi.js';
import { Component } from '../core/Component';
import type { Point } from '../core/geometry';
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

  private stencil: Graphics | null = null;

  static {
    watch(this, { shape: 'rect', radius: 0, inverted: false }, mask => mask.redraw());
  }

  override onEnable(): void {
    this.stencil = this.node.container.addChild(new Graphics());
    this.node.on('sizeChanged', this.redraw, this);
    this.redraw();
    masks.add(this);
  }

  override onDisable(): void {
    masks.delete(this);
    this.node.container.renderable = true;
    this.node.clipsTouches = false;
    this.node.container.mask = null;
    this.stencil?.destroy();
    this.stencil = null;
  }

  /** Uncovers a round about a point of the node's own space. */
  paint({ x, y }: Point, radius: number): void {
    this.stencil?.circle(x, -y, radius).fill();
  }

  /** Covers everything again. */
  wipe(): void {
    this.redraw();
  }

  private redraw(): void {
    const { stencil, node } = this;
    if (!stencil) return;
    const { x, y, width, height } = node.localBox;
    stencil.clear();
    // A mask without any outline would hide nothing.
    if (this.shape === 'painted') stencil.rect(x, -y, 0.01, 0.01);
    else if (this.shape === 'ellipse') stencil.ellipse(x + width / 2, -y - height / 2, width / 2, height / 2);
    else if (this.radius > 0) stencil.roundRect(x, -y - height, width, height, this.radius);
    else stencil.rect(x, -y - height, width, height);
    node.container.setMask({ mask: stencil.fill(), inverse: this.inverted });
    node.clipsTouches = !this.inverted;
  }
}

/** A stencil is left out of the build. A layer with a drawing list of its own changes unseen, so it always counts. */
function draws(container: Container): boolean {
  const { visible, includeInBuild, isRenderGroup, children } = container;
  return visible && includeInBuild && (isRenderGroup || 'renderPipeId' in container || children.some(draws));
}
