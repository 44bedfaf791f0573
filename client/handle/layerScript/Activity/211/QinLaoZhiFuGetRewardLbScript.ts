import { bind, Component, Label } from '@game/engine';

/** The points that rise from a reaped plot. */
export class QinLaoZhiFuGetRewardLbScript extends Component {
  lb_score = bind(Label);
}
