/*
 * Draws one duel: two stamina bars with their numbers, the damage that rises from a hit, and the
 * result. open has to come before showHit, because it stores the full stamina against which later
 * values are measured. In each pair, index 0 is the player's side and index 1 the enemy's.
 */
import { NUMBER_RISE } from '@game/client/handle/Season/battle/Strikes';
import { bind, Component, Label, Node, type Point, ProgressBar } from '@game/engine';

const RISE = 'rise';

/** The ring of one duel, with the stamina of both fighters. */
export class Activity431Venue extends Component {
  /** The fighters jump into it. */
  ring = bind(Node);
  ui = bind(Node);
  myBar = bind(ProgressBar);
  myLv = bind(Label);
  enemyBar = bind(ProgressBar);
  enemyLv = bind(Label);
  shengliicon = bind(Node);
  shibai = bind(Node);
  moveHpLb = bind(Label);

  private full: readonly number[] = [];

  open(blood: readonly number[]): void {
    this.ui.active = true;
    // A copy, so that a caller who lowers its own array during the fight doesn't lower the maximum
    // with it.
    this.full = [...blood];
    this.showBlood(blood);
  }

  showHit(blood: readonly number[], hurt: number, at: Point): void {
    const { node } = this.moveHpLb;
    this.showBlood(blood);
    this.moveHpLb.string = `-${hurt}`;
    // One label serves hit after hit, so position, scale and opacity are put back before it rises
    // again.
    Object.assign(node, { active: true, position: at, scale: 1, opacity: 255, zIndex: 1 });
    node.run(NUMBER_RISE, RISE);
  }

  showResult(isWon: boolean): void {
    this.shengliicon.active = isWon;
    this.shibai.active = !isWon;
  }

  private showBlood(blood: readonly number[]): void {
    // Stamina 50 of 200 gives 0.25. A full value of 0 or none is replaced by 1, which avoids
    // dividing by zero.
    [this.myBar, this.enemyBar].forEach((bar, side) => (bar.progress = blood[side] / (this.full[side] || 1)));
    [this.myLv, this.enemyLv].forEach((label, side) => (label.string = `${blood[side]}/${this.full[side]}`));
  }
}
