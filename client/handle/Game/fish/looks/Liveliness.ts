import { bind, bindOptional, Component, Node, random, SwimMesh } from '@game/engine';

const BLINK = { seconds: 0.13, rest: [1.8, 5] } as const;
/** A fish under fire opens its jaws this often in this time, and holds still before it does so again. */
const BITES = { seconds: 0.5, count: 2, rest: 0.8 };
/** The fin beats once to so many strokes of the tail. */
const PADDLE = { degrees: 15, strokes: 2 };

/** Small pictures on a fish's body give it life: it blinks, beats the fin on its near side and snaps when it is hit. */
export class Liveliness extends Component {
  lids = bind(Node);
  jaws = bindOptional(Node);
  paddle = bindOptional(Node);
  isHit = false;
  isCaught = false;

  private body: SwimMesh | null = null;
  private readonly restingHeights = new Map<Node, number>();
  private untilBlink = 0;
  private biting = 0;
  private stroke = random.next();

  override onLoad(): void {
    this.body = this.getComponent(SwimMesh);
    for (const part of [this.lids, this.jaws, this.paddle]) if (part) this.restingHeights.set(part, part.y);
  }

  override onEnable(): void {
    this.untilBlink = random.between(...BLINK.rest);
    this.biting = -BITES.rest;
  }

  override get isSlow(): boolean {
    return true;
  }

  override update(dt: number): void {
    this.untilBlink -= dt;
    if (this.untilBlink < -BLINK.seconds) this.untilBlink = random.between(...BLINK.rest);
    this.show(this.lids, this.isCaught || (this.untilBlink < 0 && !this.isHit));

    this.biting -= dt;
    if (this.isHit && this.biting < -BITES.rest) this.biting = BITES.seconds;
    const half = Math.ceil((this.biting / BITES.seconds) * 2 * BITES.count);
    if (this.jaws) this.show(this.jaws, !this.isCaught && half > 0 && half % 2 === 0);

    if (!this.paddle || !this.body) return;
    this.stroke = (this.stroke + (dt * this.body.rate) / PADDLE.strokes) % 1;
    this.paddle.angle = PADDLE.degrees * Math.sin(2 * Math.PI * this.stroke);
    this.show(this.paddle, true);
  }

  /** Shuts its eyes now, and for no longer than it always does. */
  blink(): void {
    this.untilBlink = 0;
  }

  /** In the body's colour, where its wave has carried that place. */
  private show(part: Node, isShown: boolean): void {
    if (part.active !== isShown) part.active = isShown;
    if (!isShown || !this.body) return;
    if (part.color !== this.node.color) part.color = this.node.color;
    if (part.haze !== this.node.haze) part.haze = this.node.haze;
    part.y = (this.restingHeights.get(part) ?? 0) + this.body.liftAt(part.x);
  }
}
