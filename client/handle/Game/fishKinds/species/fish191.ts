/*
 * Drives the labels by the events of the death clip, whatever their names: each event shows the
 * next label, and the last one sets off the coins. `shown` and `sum` carry the state from event to
 * event.
 */
import { randomA2B, rnd } from '@game/client/util/math/draws';
import { act, bindAll, Label } from '@game/engine';
import { dying } from './SpeciesFish';
import { coinBurst } from './staging';

const RANDOM_PARTS = 3;
const BURSTS = 4;
const PARTS_STAY_SECONDS = 1;
const PAUSE_SECONDS = 0.5;
const POP = act.sequence(act.scaleTo(0.2, 1.2), act.scaleTo(0.2, 1));

/** It cracks its multiple into four parts, one at each event of its death, and at the fifth shows their sum. */
export class fish191 extends dying({ place: fish => fish.resetPosCenter() }) {
  p_lbAry = bindAll(Label);

  private shown = 0;
  private sum = 0;

  hideLb(): void {
    this.scheduleOnce(() => {
      for (const label of this.p_lbAry.slice(0, -1)) label.node.active = false;
    }, PARTS_STAY_SECONDS);
  }

  protected override present(finish: () => void): void {
    const isCounted = () => this.shown === this.p_lbAry.length;
    this.p_sk?.setEventListener(() => {
      // Events after the last label would run past the array and scatter the coins again.
      if (isCounted()) return;
      this.showNext();
      if (isCounted()) void this.scatterCoins().then(finish);
    });
    // If the clip ends before all labels are shown, the finish comes from here; otherwise it comes
    // after the coins, so it is never called twice.
    this.play([this.deathClip], () => isCounted() || finish());
  }

  private showNext(): void {
    const index = this.shown++;
    // For a multiple of 100 the first three parts are drawn up to 33, say 20, 5 and 30. The fourth
    // is the rest, 45, and at the fifth the rest is 0, so the sum stays 100.
    const part = index < RANDOM_PARTS ? rnd(0, Math.floor(this.fishMult / RANDOM_PARTS)) : this.fishMult - this.sum;
    this.sum += part;
    const label = this.p_lbAry[index];
    label.string = `${index > RANDOM_PARTS ? this.sum : part}倍`;
    label.node.active = true;
    label.node.scale = 0;
    label.node.run(POP);
    if (index === RANDOM_PARTS) this.hideLb();
  }

  private async scatterCoins(): Promise<void> {
    for (let burst = 0; burst < BURSTS; burst++) {
      coinBurst(this);
      await this.wait(randomA2B(0, 0.5));
    }
    await this.wait(PAUSE_SECONDS);
  }
}
