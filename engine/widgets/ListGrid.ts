import { clamp, type Point, type Size } from '../core/geometry';
import { pairOf, type Spacing } from './boxes';

interface Arrangement {
  columns: number;
  gap: Spacing;
  padding: Spacing;
  lackCenter: boolean;
}

/** Where the cells of a list lie, from the top left of its content. "Along" is the direction of scrolling. */
export class ListGrid {
  readonly size: Size;
  readonly fitsInView: boolean;

  private readonly perLine: number;
  private readonly viewLength: number;
  private readonly padding: number;
  private readonly pitch: { along: number; across: number };
  private readonly first: { along: number; across: number };

  constructor(
    private readonly count: number,
    cellSize: Size,
    viewSize: Size,
    private readonly vertical: boolean,
    { columns, lackCenter, ...spacing }: Arrangement,
  ) {
    const turn = (x: number, y: number) => (vertical ? { along: y, across: x } : { along: x, across: y });
    const cell = turn(cellSize.width, cellSize.height);
    const view = turn(viewSize.width, viewSize.height);
    const gap = turn(...pairOf(spacing.gap));
    const padding = turn(...pairOf(spacing.padding));
    const pitch = { along: Math.max(1, cell.along + gap.along), across: Math.max(1, cell.across + gap.across) };
    this.perLine = columns || Math.max(1, Math.floor((view.across - 2 * padding.across + gap.across) / pitch.across));
    const length = Math.ceil(count / this.perLine) * pitch.along - gap.along + 2 * padding.along;
    const breadth = (lackCenter ? Math.min(count, this.perLine) : this.perLine) * pitch.across - gap.across;
    const slack = lackCenter ? Math.max(0, view.along - length) : 0;
    const extent = Math.max(length, view.along);

    this.pitch = pitch;
    this.padding = padding.along;
    this.viewLength = view.along;
    this.first = { along: padding.along + slack / 2, across: (view.across - breadth) / 2 };
    this.fitsInView = length <= view.along;
    this.size = vertical ? { width: view.across, height: extent } : { width: extent, height: view.across };
  }

  /** The top-left corner of a cell, y down. */
  cornerOf(index: number): Point {
    const along = this.startOf(index);
    const across = this.first.across + (index % this.perLine) * this.pitch.across;
    return this.vertical ? { x: across, y: along } : { x: along, y: across };
  }

  /** The scroll offset at which that cell comes first. */
  offsetOf(index: number): number {
    return this.startOf(index) - this.padding;
  }

  /** The cells in view. Content that is pulled beyond an end keeps those that it shows at that end. */
  indexesAt({ x, y }: Point): number[] {
    const max = (this.vertical ? this.size.height : this.size.width) - this.viewLength;
    const start = clamp(this.vertical ? y : x, 0, max) - this.first.along;
    const from = Math.max(0, Math.floor(start / this.pitch.along)) * this.perLine;
    const to = Math.min(this.count, Math.ceil((start + this.viewLength) / this.pitch.along) * this.perLine);
    return Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i);
  }

  private startOf(index: number): number {
    return this.first.along + Math.floor(index / this.perLine) * this.pitch.along;
  }
}
