import { bindAll, Label, Node } from '@game/engine';
import { countUp, ResultView } from './ResultView';

type Data = number | { score: number; fishmutiple?: number } | undefined;

/** A multiple above each of these earns one stage more. */
const STAGE_LIMITS = [300, 600];

/** A result whose plate grows grander each second, as far as the fish's multiple allows. */
export class settlementMainViewFish213 extends ResultView<Data> {
  p_nodeAry = bindAll(Node);

  protected show(data: Data = 0): void {
    const { score, fishmutiple = 0 } = typeof data === 'number' ? { score: data } : data;
    STAGE_LIMITS.forEach((limit, stage) => {
      if (fishmutiple > limit) this.scheduleOnce(() => this.showStage(stage + 1), stage + 1);
    });
    for (const node of this.p_nodeAry) countUp(node.get('score', Label), score);
  }

  private showStage(stage: number): void {
    this.p_nodeAry.forEach((node, i) => (node.active = i === stage));
  }
}
