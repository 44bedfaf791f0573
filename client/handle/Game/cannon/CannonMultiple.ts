import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, bind, Button, Component, events, Handler, Node, type SizeMode, Sprite } from '@game/engine';
import type { MultipleStep } from './seatEvents';

const BOUNCE = act.sequence(act.scaleTo(0.1, 1.2), act.scaleTo(0.1, 1));

/** The panel of a stacked cannon with its plus and minus buttons. */
export class CannonMultiple extends Component {
  add = bind(Button);
  reduce = bind(Button);
  bg = bind(Sprite);
  bg1 = bind(Sprite);
  /** Holds the animated head of some kinds. */
  p_specialNode = bind(Node);
  p_normalNode = bind(Node);
  /** The basic cannon's decoration. */
  p_ptpNode = bind(Node);
  p_addredBg = bind(Node);

  override onLoad(): void {
    this.add.dips = this.reduce.dips = false;
    // Bound here, since the seat moves the buttons out of the panel.
    this.add.onClick = Handler.of<CannonMultiple>(this, 'addClick');
    this.reduce.onClick = Handler.of<CannonMultiple>(this, 'reduceClick');
  }

  addClick(): void {
    this.step(this.add, true);
  }

  reduceClick(): void {
    this.step(this.reduce, false);
  }

  setAddOrReduceSpriteMode(sizeMode: SizeMode): void {
    for (const { node } of [this.add, this.reduce]) node.getOrAddComponent(Sprite).sizeMode = sizeMode;
  }

  /** Hides the controls, as is done on the other player's seat. */
  hideControls(): void {
    for (const node of [this.add.node, this.reduce.node, this.bg.node, this.p_addredBg]) node.active = false;
  }

  private step({ node }: Button, addORReduce: boolean): void {
    node.run(BOUNCE, 'bounce');
    events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, { addORReduce } satisfies MultipleStep);
  }
}
