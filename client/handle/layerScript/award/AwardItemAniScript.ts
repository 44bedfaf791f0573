import { bind, Component, Label, Sprite } from '@game/engine';

/** An icon with its count, which others fill. */
export class AwardItemAniScript extends Component {
  cntLab = bind(Label);
  iconSp = bind(Sprite);
}
