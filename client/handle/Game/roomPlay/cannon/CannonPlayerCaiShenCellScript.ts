/*
 * Adapts the shared match-3 cell to the god of wealth's board: the place comes from that board's
 * own measures, and a blink goes before the inherited vanishing.
 */
import type { Place } from '@game/common/match3';
import { act, Animation, bind, ease, Node, type Point } from '@game/engine';
import { CellScript } from '../../miniGames/match3/CellScript';
import { CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';

const FALLING = ease.rateOut(0.3);

/** A cell that blinks before it vanishes, and gathers speed as it falls. */
export class CannonPlayerCaiShenCellScript extends CellScript {
  p_lineAnim = bind(Animation);
  p_bgBox = bind(Node);

  /**
   * Shows the line animation for blinkT, 0.3 seconds, and only then hands over to the inherited
   * animation, so a caller that awaits it waits for both.
   */
  override async playXcAanim(): Promise<void> {
    this.p_bgBox.opacity = this.bgsprite.node.opacity = 255;
    this.p_lineAnim.node.active = true;
    await this.wait(Data.blinkT);
    this.p_lineAnim.node.active = false;
    await super.playXcAanim();
  }

  override getpostion(): Point {
    return Data.getPosition(this.pos.x, this.pos.y, this.xXLGame);
  }

  override moveAction(seconds: number, to: Place): void {
    // Set before the move, because getpostion works out the target from it.
    this.pos = to;
    this.node.run(act.moveTo(seconds, this.getpostion(), FALLING));
  }
}
