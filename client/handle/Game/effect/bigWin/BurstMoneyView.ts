/*
 * Runs a second clip beside the counting one, and can be cut short.
 */
import { Animation, bind } from '@game/engine';
import { BigWinView } from './BigWinView';

/** The show of the very biggest wins. */
export class BurstMoneyView extends BigWinView {
  p_anim2 = bind(Animation);

  protected splitNum = 1000;

  override playAnim(): void {
    super.playAnim();
    this.p_anim2.play();
  }

  stopAnim(): void {
    this.p_anim1.stop();
    this.p_anim2.stop();
    this.node.name = 'richestrue';
    this.node.active = false;
    // The end call is cleared when made, so a repeat does nothing.
    this.finish();
  }
}
