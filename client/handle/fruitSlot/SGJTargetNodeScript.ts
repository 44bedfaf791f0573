import { act, bind, Component, Node, Sprite } from '@game/engine';

const BLINK = act.sequence(
  act.blink(1.5, 3),
  act.call(ring => (ring.active = false)),
);

/** One cell of the result. */
export class SGJTargetNodeScript extends Component {
  iconSp = bind(Sprite);
  circleNode = bind(Node);
  /** The number of the cell. */
  index = -1;

  ring(): void {
    this.circleNode.active = true;
    this.circleNode.run(BLINK);
  }
}
