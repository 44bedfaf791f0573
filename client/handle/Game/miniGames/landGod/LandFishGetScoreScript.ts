/*
 * Shows how a win is made up, for example 200 times 5 giving 1000, and hides it again when the
 * clip has ended.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, bindAll, Label, Particles } from '@game/engine';

/** The sum of a winning turn: cannon times card. */
export class LandFishGetScoreScript extends ResourceKeepComponent {
  p_getScoreCannonLb = bind(Label);
  p_getScoreMutipleLb = bind(Label);
  p_totalScoreAry = bindAll(Label);
  p_getScoreParicle = bind(Particles);
  p_getScoreAnim = bind(Animation);

  async playAnim(cannon: number, multiple: number): Promise<void> {
    this.p_getScoreCannonLb.string = String(cannon);
    this.p_getScoreMutipleLb.string = `${multiple}倍`;
    for (const total of this.p_totalScoreAry) total.string = String(cannon * multiple);
    // The node rests inactive between wins, so it is switched on before its clip is played and off
    // only after the wait.
    this.p_getScoreAnim.node.active = true;
    this.p_getScoreParicle.restart();
    await this.p_getScoreAnim.perform();
    this.p_getScoreCannonLb.string = this.p_getScoreMutipleLb.string = '';
    this.p_getScoreAnim.node.active = false;
  }
}
