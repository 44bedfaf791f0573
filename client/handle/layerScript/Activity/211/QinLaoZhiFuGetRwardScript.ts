import { bind, Component, Label, Sprite } from '@game/engine';

/** One award of a harvest. */
export class QinLaoZhiFuGetRwardScript extends Component {
  spr_icon = bind(Sprite);
  lb_num = bind(Label);
}
