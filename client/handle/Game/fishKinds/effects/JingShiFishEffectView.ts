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

  // The clip's key frames, one for each label

  one(): void {
    this.reveal(0);
  }

  two(): void {
    this.reveal(1);
  }

  three(): void {
    this.reveal(2);
  }

  four(): void {
    this.reveal(3);
  }

  five(): void {
    this.reveal(4);
  }

  six(): void {
    this.reveal(5);
  }

  private reveal(place: number): void {
    this.scoreLabArr[place].string = this.digits[place] ?? '0';
  }
}
