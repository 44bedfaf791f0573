import { bind, Label } from '@game/engine';
import { countUp, ResultView } from './ResultView';

/** The result of most species: just the score. */
export class settlementMainView extends ResultView<number | undefined> {
  p_scoreLb = bind(Label);

  protected show(score = 0): void {
    countUp(this.p_scoreLb, score);
  }
}
