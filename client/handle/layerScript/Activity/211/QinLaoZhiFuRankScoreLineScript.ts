import { bind, Component, Label } from '@game/engine';

/** A place in the planting's rank. */
export class QinLaoZhiFuRankScoreLineScript extends Component {
  lb_no = bind(Label);
  lb_name = bind(Label);
  lb_score = bind(Label);
}
