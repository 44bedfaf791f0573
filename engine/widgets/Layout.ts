import { Component } from '../core/Component';
import { phases } from '../core/frame';
import type { Node } from '../core/Node';
import { cornerOf, pairOf, reachLeft, reachUp, roomOf, type Spacing } from './boxes';
import { watch } from './watch';

type Alignment = 'start' | 'center' | 'end';

interface Strip {
  nodes: Node[];
  length: number;
  thickness: number;
}

const SHARES = { start: 0, center: 0.5, end: 1 };

/** Arranges the active children by `drawOrder`, from the top left, whenever one comes, goes or changes its size. */
export class Layout extends Component {
  /** A grid is a row that wraps at the node's width. */
  declare type: 'row' | 'column' | 'grid';
  declare gap: Spacing;
  declare padding: Spacing;
  /** Lays the children out from the right, or from the bottom. */
  declare reverse: boolean;
  /** Where the children gather when there is room to spare; by default at the end that they begin from. */
  declare justify: Alignment | null;
  /** Across the direction. Null leaves each child of a row its y, and of a column its x. */
  declare align: Alignment | null;
  /** Whether the node takes its children's extent. At first it does so where it was given no size. */
  declare autoWidth: boolean;
  declare autoHeight: boolean;

  static {
    const spacing = { gap: 0, padding: 0, reverse: false, justify: null, align: null };
    watch(this, { type: 'row', autoWidth: false, autoHeight: false, ...spacing }, layout => layout.askForLayout());
  }

  override onAttach(): void {
    this.autoWidth = this.node.width === 0;
    this.autoHeight = this.node.height === 0;
    this.node.on('childrenChanged', this.askForLayout, this);
    this.node.on('sizeChanged', this.askForLayout, this);
  }

  override onBuilt(): void {
    this.layOutIfEnabled();
  }

  override onEnable(): void {
    this.askForLayout();
  }

  /** Arranges now, even while the component is disabled. */
  updateLayout(): void {
    if (!this.isValid) return;
    const children = this.node.drawOrder.filter(child => child.active && child.isValid);
    for (const child of children) child.getComponent(Layout)?.layOutIfEnabled();
    const strips = this.stripsOf(children);
    this.resizeAround(strips);
    let across = 0;
    for (const strip of strips) {
      this.place(strip, across);
      across += strip.thickness + pairOf(this.gap)[1];
    }
  }

  private get isColumn(): boolean {
    return this.type === 'column';
  }

  /** The room inside the padding: along the direction, and across it. */
  private get inner(): [along: number, across: number] {
    const [x, y] = pairOf(this.padding);
    return this.turned(this.node.width - 2 * x, this.node.height - 2 * y);
  }

  /** Makes (x, y) into (along, across), and back. */
  private turned(first: number, second: number): [number, number] {
    return this.isColumn ? [second, first] : [first, second];
  }

  private extentOf(child: Node): [along: number, across: number] {
    const { width, height } = roomOf(child);
    return this.turned(width, height);
  }

  private stripsOf(children: Node[]): Strip[] {
    const [gap] = this.turned(...pairOf(this.gap));
    const limit = this.type === 'grid' && !this.autoWidth ? this.inner[0] + 0.01 : Infinity;
    const strips: Strip[] = [];
    for (const child of children) {
      const [length, thickness] = this.extentOf(child);
      const last = strips.at(-1);
      if (last && last.length + gap + length <= limit) {
        last.nodes.push(child);
        last.length += gap + length;
        last.thickness = Math.max(last.thickness, thickness);
      } else strips.push({ nodes: [child], length, thickness });
    }
    return strips;
  }

  private resizeAround(strips: Strip[]): void {
    const { node } = this;
    const [x, y] = pairOf(this.padding);
    const gaps = Math.max(0, strips.length - 1) * pairOf(this.gap)[1];
    const thickness = strips.reduce((sum, strip) => sum + strip.thickness, gaps);
    const [width, height] = this.turned(Math.max(0, ...strips.map(strip => strip.length)), thickness);
    node.setSize(this.autoWidth ? width + 2 * x : node.width, this.autoHeight ? height + 2 * y : node.height);
  }

  private place({ nodes, length, thickness }: Strip, across: number): void {
    const { left, top } = cornerOf(this.node);
    const [padX, padY] = pairOf(this.padding);
    const [gap] = this.turned(...pairOf(this.gap));
    const align = this.align ?? (this.type === 'grid' ? 'center' : null);
    const room = this.type === 'grid' ? thickness : this.inner[1];
    let along = (this.inner[0] - length) * SHARES[this.justify ?? (this.reverse ? 'end' : 'start')];
    for (const child of this.reverse ? nodes.toReversed() : nodes) {
      const [ownLength, ownThickness] = this.extentOf(child);
      const [x, y] = this.turned(along, across + (room - ownThickness) * SHARES[align ?? 'start']);
      if (align || !this.isColumn) child.x = left + padX + x + reachLeft(child);
      if (align || this.isColumn) child.y = top - padY - y - reachUp(child);
      along += ownLength + gap;
    }
  }

  private askForLayout(): void {
    phases.layout.add(this.layOutIfEnabled);
  }

  private readonly layOutIfEnabled = () => this.enabled && this.updateLayout();
}
