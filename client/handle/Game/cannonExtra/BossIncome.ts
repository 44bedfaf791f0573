import { bind, Component, Label, Node } from '@game/engine';

/** A row of the boss instance's list: a boss's portrait, and what the player has won from it. */
export class BossIncome extends Component {
  portrait = bind(Node);
  total = bind(Label);
  /** Shown until the boss has paid anything. */
  waiting = bind(Node);

  show(income: number): void {
    this.total.string = income > 0 ? `总收益x${income}` : '';
    this.total.node.active = income > 0;
    this.waiting.active = income <= 0;
  }
}
