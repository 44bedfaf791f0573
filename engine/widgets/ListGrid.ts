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
  private readonly lackCenter: boolean;
  private readonly viewLength: number;
  private readonly padding: number;
  private readonly across: { first: number; pitch: number };
  /** Where each line begins, and where one more would. */
  private readonly starts = [0];
  private readonly first: number;

  constructor(
    private readonly count: number,
    cellSize: Size,
    viewSize: Size,
    private readonly vertical: boolean,
    { columns, lackCenter, ...spacing }: Arrangement,
    ownSizes: ReadonlyMap<number, Size>,
  ) {
    const turn = (x: number, y: number) => (vertical ? { along: y, across: x } : { along: x, across: y });
    const cell = turn(cellSize.width, cellSize.height);
    const view = turn(viewSize.width, viewSize.height);
    const gap = turn(...pairOf(spacing.gap));
    const padding = turn(...pairOf(spacing.padding));
    const pitch = Math.max(1, cell.across + gap.across);
    this.perLine = columns || Math.max(1, Math.floor((view.across - 2 * padding.across + gap.across) / pitch));
    const lengthOf = (index: number) => (ownSizes.get(index) ?? cellSize)[vertical ? 'height' : 'width'];
    let end = 0;
    for (let head = 0; head < count; head += this.perLine) {
      let longest = 0;
      for (let index = head; index < Math.min(count, head + this.perLine); index++)
        longest = Math.max(longest, lengthOf(index));
      this.starts.push((end += Math.max(1, longest + gap.along)));
    }
    const length = end - gap.along + 2 * padding.along;
    const breadth = this.perLine * pitch - gap.across;
    const slack = lackCenter ? Math.max(0, view.along - length) : 0;
    const extent = Math.max(length, view.along);

    this.lackCenter = lackCenter;
    this.across = { first: (view.across - breadth) / 2, pitch };
    this.padding = padding.along;
    this.viewLength = view.along;
    this.first = padding.along + slack / 2;
    this.fitsInView = length <= view.along;
    this.size = vertical ? { width: view.across, height: extent } : { width: extent, height: view.across };
  }

  /** The top-left corner of a cell, y down. */
  cornerOf(index: number): Point {
    const along = this.startOf(index);
    const place = index % this.perLine;
    const missing = this.lackCenter ? Math.max(0, this.perLine - this.count + index - place) : 0;
    const across = this.across.first + (place + missing / 2) * this.across.pitch;
    return this.vertical ? { x: across, y: along } : { x: along, y: across };
  }

  /** The scroll offset at which that cell comes first. */
  offsetOf(index: number): number {
    return this.startOf(index) - this.padding;
  }

  /** The cells in view. Content that is pulled beyond an end keeps those that it shows at that end. */
  indexesAt({ x, y }: Point): number[] {
    const max = (this.vertical ? this.size.height : this.size.width) - this.viewLength;
    const start = clamp(this.vertical ? y : x, 0, max) - this.first;
    const from = Math.max(0, this.countStarts(at => at <= start) - 1) * this.perLine;
    const to = Math.min(this.count, this.countStarts(at => at < start + this.viewLength) * this.perLine);
    return Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i);
  }

  private startOf(index: number): number {
    return this.first + (this.starts[Math.floor(index / this.perLine)] ?? 0);
  }

  /** How many lines, from the first on, begin where `isBefore` holds. */
  private countStarts(isBefore: (start: number) => boolean): number {
    let [low, high] = [0, this.starts.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (isBefore(this.starts[middle])) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}
