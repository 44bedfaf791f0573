import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Font, Label } from '@game/engine';

function showGain(label: Label, amount: number): void {
  label.node.active = amount > 0;
  if (amount > 0) label.string = `+${amount}`;
}

/** The amount that pops up over a caught fish, with what a bonus and a seat's buff added. */
export class FishScoreScript extends ResourceKeepComponent {
  fishScore = bind(Label);
  fishVipScore = bind(Label);
  /** The buff under the main line, and under the extra line. */
  lb_jiban_buff = bind(Label);
  lb_jiban_buff2 = bind(Label);
  ownFont = bind(Font);
  otherFont = bind(Font);

  setScore(score: number, extra: number, buff = 0, withPlus = false): void {
    this.fishScore.string = `${withPlus ? '+' : ''}${score}`;
    showGain(this.fishVipScore, extra);
    showGain(this.lb_jiban_buff, extra > 0 ? 0 : buff);
    showGain(this.lb_jiban_buff2, extra > 0 ? buff : 0);
  }

  /** Gold for the player's own wins and larger the more coins they bring; small and silver for the other seat's. */
  dress(isMine: boolean, coinCount: number): void {
    this.fishScore.font = isMine ? this.ownFont : this.otherFont;
    this.node.scale = (isMine ? 1 : 0.7) * (0.7 + coinCount * 0.075);
  }
}
