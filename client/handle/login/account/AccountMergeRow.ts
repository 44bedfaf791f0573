import { bind, Component, Label, Node, Sprite } from '@game/engine';

/** One of the accounts that can be merged. */
export class AccountMergeRow extends Component {
  head = bind(Sprite);
  nickname = bind(Label);
  chosenMark = bind(Node);
}
