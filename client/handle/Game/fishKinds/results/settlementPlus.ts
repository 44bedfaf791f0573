import { bind, Label } from '@game/engine';
import { countUp, ResultView } from './ResultView';

type Data = { score: number; callback?: () => void } | undefined;

/** A result that tells its opener when it has played. */
export class settlementPlus extends ResultView<Data> {
  p_scoreLb = bind(Label);

  protected show(data: Data): void {
    countUp(this.p_scoreLb, data?.score ?? 0);
  }

  protected override onEnd(data: Data): void {
    data?.callback?.();
  }
}
