import { bind, Component, Label } from '@game/engine';

/** A player and his score, which the list fills in. */
export class Activity102RankItemScript extends Component {
  nameLab = bind(Label);
  scoreLab = bind(Label);
}
