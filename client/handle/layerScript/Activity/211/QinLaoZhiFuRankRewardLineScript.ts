import { bind, Component, Label } from '@game/engine';

/** Some places of the planting's rank, and what they win. */
export class QinLaoZhiFuRankRewardLineScript extends Component {
  lb_no = bind(Label);
  lb_reward = bind(Label);
}
