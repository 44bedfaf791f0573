/*
 * Plays the death clip and four roars as one chain of five clips, and uses the hook after each
 * clip for the effects. The wheel follows for either seat, since it is the default for the other
 * one.
 */
import { Animation, bindAll, Particles } from '@game/engine';
import { wheel } from './payouts';
import { dying } from './SpeciesFish';
import { centreAsScaled, copies } from './staging';

const ROARS = 4;

/** The dragon with the pearl roars four times, each time with a light and then a spray. */
export class fish113 extends dying({
  place: centreAsScaled,
  clips: ['fish113die', ...copies(ROARS, 'fish113roar')],
  mine: wheel,
}) {
  p_particleAry = bindAll(Particles);
  override delayShowTrunTable = true;

  private get light(): Animation {
    return this.node.children[0].component(Animation);
  }

  override onLoad(): void {
    super.onLoad();
    this.light.node.active = false;
  }

  resetParticle(): void {
    for (const particles of this.p_particleAry) particles.restart();
  }

  protected override onRound(round: number, isLast: boolean): void {
    // Round 1 ends the death clip, so nothing sprays yet. Rounds 2 to 4 spray for the roar just
    // over and light the next, and round 5 only sprays.
    if (round > 1) this.resetParticle();
    if (isLast) return;
    this.light.node.active = true;
    this.light.play();
  }
}
