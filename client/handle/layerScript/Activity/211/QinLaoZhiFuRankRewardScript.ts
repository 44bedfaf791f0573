/*
 * Builds one line for each prize entry and joins the entry's items into a single text, such as two
 * awards with '、' between them.
 */
import type { PlanterPrize } from '@game/common/proto';
import { bind, Component, Node, Prefab } from '@game/engine';
import { awardText } from '../awardText';
import { QinLaoZhiFuRankRewardLineScript } from './QinLaoZhiFuRankRewardLineScript';

/** The prizes of the planting's rank. */
export class QinLaoZhiFuRankRewardScript extends Component {
  lay_content = bind(Node);
  pre_reward_line = bind(Prefab);

  setData(awardList: readonly PlanterPrize[]): void {
    // Each answer brings the whole list, so without this the lines of an earlier one would stay
    // above.
    this.lay_content.destroyAllChildren();
    for (const { rank, items } of awardList) {
      const line = this.lay_content.addChild(this.pre_reward_line.instantiate());
      const { lb_no, lb_reward } = line.component(QinLaoZhiFuRankRewardLineScript);
      lb_no.string = rank;
      lb_reward.string = items.map(awardText).join('、');
    }
  }
}
