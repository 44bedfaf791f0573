import { bind, Component, Label, Node } from '@game/engine';

/** What a level of the wanted pass shows besides its awards. */
export class BingXueWantedRow extends Component {
  btn_lq = bind(Node);
  mask = bind(Node);
  jiazengNode = bind(Node);
  vip = bind(Label);
}
