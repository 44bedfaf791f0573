/*
 * Flies one pooled bullet along a curve and then plays its burst. The caller gives the end points
 * with setPos and then calls fly, whose promise ends with the burst; meanwhile update turns the
 * node from frame to frame.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, Animation, Component, type Point } from '@game/engine';

/** One of the two bullets that follow the bird: "brid" flies along a curve, nose first, and "bom" is its burst. */
export class WingSkillAssistBulletItem extends Component {
  private _startPos: Point = { x: 0, y: 0 };
  private _endPos: Point = { x: 0, y: 0 };
  private _lastPos: Point = { x: 0, y: 0 };

  setPos(endPos: Point, startPos: Point): void {
    this._endPos = endPos;
    // Resets the last place too, so that a recycled bullet isn't turned by the jump from its
    // former flight.
    this._startPos = this._lastPos = startPos;
    this.node.angle = 0;
  }

  async fly(seconds: number, control: Point): Promise<void> {
    const { node } = this;
    this.showBurst(false);
    await node.perform(act.bezierTo(seconds, [this._startPos, control, this._endPos]));
    this.showBurst(true);
    await node.component(Animation).perform();
  }

  override update(): void {
    const { node, _lastPos: last } = this;
    // Without a step there is no direction: atan2(0, 0) gives 0, which would turn a resting bullet
    // or its burst.
    if (node.x === last.x && node.y === last.y) return;
    node.angle = (Math.atan2(node.y - last.y, node.x - last.x) * 180) / Math.PI - ConstantVals.BULLETANGLOFFSET;
    this._lastPos = node.position;
  }

  private showBurst(isBurst: boolean): void {
    this.node.get('brid').active = !isBurst;
    this.node.get('bom').active = isBurst;
  }
}
