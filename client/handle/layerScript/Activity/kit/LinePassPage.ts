/*
 * Draws each level of a pass as a title and a row of line cells, and offers the unlock view while
 * a paid line is closed. `showRow` pairs the cells it finds in a row with the entries of `linesOf`
 * by position.
 */
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { type Award, type CmTxzLevel } from '@game/common/proto';
import { Label, Node } from '@game/engine';
import type { Message } from './MessageBox';
import { PassLineCell } from './rows/PassLineCell';
import { TokenPassPage } from './TokenPassPage';

/** The layout with a `PassLineCell` for each line, below a row's "title/lb". */
export abstract class LinePassPage extends TokenPassPage {
  protected abstract readonly tipsView: ViewDescriptor<Message>;
  protected override previewsLastLevel = false;

  onBuy(): void {
    if (this.hasLockedLine) this.openUnlockView();
  }

  protected get hasLockedLine(): boolean {
    // A state of 0 counts as locked. Before the first reply both sides are undefined, not 0, so
    // `onBuy` opens nothing.
    return this.data?.lb1State === 0 || this.data?.lb2State === 0;
  }

  protected override onNothingToClaim(): void {
    open(this.tipsView, { str: '暂无可领取的奖励', cancel: false });
  }

  protected override scrollToLevel(level: number): void {
    this.glideToLevel(level);
  }

  /** What the cells of a row show, in their order. */
  protected linesOf(level: CmTxzLevel): [state: number, awards: readonly Award[]][] {
    return [
      [level.lb0state, level.lb0awards],
      [level.lb1state, level.lb1awards],
      [level.lb2state, level.lb2awards],
    ];
  }

  protected showLine(cell: PassLineCell, state: number, awards: readonly Award[]): void {
    cell.show(state, awards);
  }

  protected override showRow(node: Node, level: CmTxzLevel): void {
    const lines = this.linesOf(level);
    node.get('title/lb', Label).string = this.titleOf(level.level, node === this.previewAward);
    // The cells' order in the node tree decides which line each shows. A row may have fewer cells
    // than lines, but a cell without an entry in `linesOf` would throw here.
    node.getComponentsInChildren(PassLineCell).forEach((cell, index) => this.showLine(cell, ...lines[index]));
  }
}
