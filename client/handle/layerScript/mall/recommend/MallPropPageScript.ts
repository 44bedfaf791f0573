import { bind, Component, Node } from '@game/engine';

/** One page of the prop shop. */
export class MallPropPageScript extends Component {
  layout = bind(Node);
}
