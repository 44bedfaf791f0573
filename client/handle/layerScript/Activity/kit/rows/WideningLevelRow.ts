import { bind, bindAll, Node } from '@game/engine';
import { type PassCell, PassLevelRow } from './PassLevelRow';

/** How wide a level is. */
export interface LevelWidth {
  row: number;
  /** The width of "ly", which holds the paid awards. */
  paid: number;
  /** Where the preview stands. */
  previewX?: number;
}

/** A level that grows wider for many paid awards. */
export class WideningLevelRow extends PassLevelRow {
  ly = bind(Node);
  /** These keep their distance from the level's edges. */
  grounds = bindAll(Node);
  narrow: LevelWidth = { row: 0, paid: 0 };
  wide: LevelWidth = { row: 0, paid: 0 };
  /** The most paid awards that a narrow level has room for. */
  mostNarrow = 2;
  isPreview = false;

  override show(caption: string, entries: readonly (PassCell | undefined)[], isReached: boolean): void {
    super.show(caption, entries, isReached);
    const { row, paid, previewX } = entries.length - 1 > this.mostNarrow ? this.wide : this.narrow;
    for (const ground of this.grounds) ground.width += row - this.node.width;
    this.node.width = row;
    this.ly.width = paid;
    if (this.isPreview && previewX !== undefined) this.node.x = previewX;
  }
}
