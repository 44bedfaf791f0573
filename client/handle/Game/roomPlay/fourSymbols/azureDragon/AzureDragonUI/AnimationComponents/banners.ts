import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { bind, Label } from '@game/engine';
import { AzureAnimationBaseComponent } from './AzureAnimationBaseComponent';

/** What the own catch of the boss has brought. */
export class AzureDragonDropScoreAndMedal extends AzureAnimationBaseComponent {
  score = bind(Label);
  medal = bind(Label);

  setData({ score, medal, callback }: { score: number; medal: number; callback?: () => void }): void {
    this.score.string = getNumStrKeepPointTwo(score);
    this.medal.string = String(medal);
    this.callback = callback;
    this.play();
  }
}

/** The other seat is at the medal wheel. */
export class AzureOtherKillAzureDragon extends AzureAnimationBaseComponent {
  setData(_score: number, callback?: () => void): void {
    this.callback = callback;
    this.play();
  }
}

export class AzurePoints extends AzureAnimationBaseComponent {
  pointsLabel = bind(Label);

  setData(points: number): void {
    this.play();
    this.pointsLabel.string = String(points);
  }
}

/** The score of a caught boss, on either seat. */
export class AzureTurntableSelf extends AzureAnimationBaseComponent {
  scoreLabel = bind(Label);

  setData(score: number): void {
    this.play();
    this.scoreLabel.string = String(score);
  }
}

/** The score of a box that the other seat has opened. */
export class AzureTurntableOther extends AzureTurntableSelf {}
