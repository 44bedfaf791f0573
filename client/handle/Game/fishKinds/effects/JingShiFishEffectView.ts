import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bindAll, Label } from '@game/engine';

const MOST = 999999;

/** Reveals a count of spar digit by digit, from the units up, and then removes itself. */
export class JingShiFishEffectView extends ResourceKeepComponent {
  /** One label for each digit, the units first. */
  scoreLabArr = bindAll(Label);

  private digits: string[] = [];

  onSetScore(score: number): void {
    this.digits = [...String(Math.min(score, MOST))].toReversed();
    void this.getComponent(Animation)
      ?.perform()
      .then(() => this.node.destroy());
  }

  /** Called by the clip for each label in turn. */
  reveal(place: number): void {
    this.scoreLabArr[place].string = this.digits[place] ?? '0';
  }
}
