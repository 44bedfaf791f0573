/*
 * Fits a plate to its text, lets it float away and keeps gameState informed whether such a tip is
 * up. isBshielding and positionY are read in onLoad, so they must be set before it runs.
 */
import { bind, Node } from '@game/engine';
import { gameState } from '../gameutil/gameState';
import { FloatingTip } from './FloatingTip';

const PADDING = { x: 48, y: 12 };
const LONGEST_LINE = 860;

/** The small tip: a text on a dark plate. */
export class TipsSml extends FloatingTip {
  private static readonly showing = new Set<TipsSml>();

  bgLay = bind(Node);
  /** The screen blocker. */
  isShielding = bind(Node);
  isBshielding = true;
  positionY: number | null = null;

  override onLoad(): void {
    this.isShielding.active = this.isBshielding;
    this.bgLay.y = this.positionY ?? this.bgLay.y;
    this.fitPlate();
  }

  override start(): void {
    TipsSml.showing.add(this);
    gameState._bShowSmlTips = true;
    void this.floatAway(this.bgLay);
  }

  override onDestroy(): void {
    TipsSml.showing.delete(this);
    // Tips can overlap: the flag stays true until the last one is gone.
    gameState._bShowSmlTips = TipsSml.showing.size > 0;
  }

  private fitPlate(): void {
    const text = this.txtLab.node;
    if (text.width > LONGEST_LINE) {
      this.txtLab.overflow = 'grow';
      text.width = LONGEST_LINE;
    }
    // Measured after the limit: a text cut to 860 gets a plate 956 wide.
    this.bgLay.setSize(text.width + 2 * PADDING.x, text.height + 2 * PADDING.y);
  }
}
