import { bind, clamp, Component, DESIGN, ease, lerp, type Point, random, Sprite, SpriteFrame } from '@game/engine';

/** What the coins of one trail share. */
export interface Trail {
  readonly from: Point;
  readonly to: Point;
  readonly count: number;
  readonly isMine: boolean;
  /** Seconds from `from` to `to`. */
  readonly flight: number;
  /** How far the way bends aside, as a share of its length. */
  readonly bow: number;
  onLand(coin: Coin): void;
}

const BURST_SECONDS = 0.65;
/** The share of the burst that the first, high hop takes. */
const FIRST_HOP = 0.68;
const SWOOP = ease.rateIn(1.6);
const SCREEN_MARGIN = 24;
const HALF_TURNS_PER_SECOND = 4;

/** The height of a hop and its rebound, from 0 to 1. */
function hop(share: number): number {
  const isFirst = share < FIRST_HOP;
  const part = isFirst ? share / FIRST_HOP : (share - FIRST_HOP) / (1 - FIRST_HOP);
  return (isFirst ? 4 : 1) * part * (1 - part);
}

/**
 * One spinning coin: it hops out of the fish, waits for its turn and swoops to the seat. Hundreds fly at once, so it
 * works its place out from its age and allocates nothing.
 */
export class Coin extends Component {
  face = bind(Sprite);
  gold = bind(SpriteFrame);
  silver = bind(SpriteFrame);

  private trail: Trail | null = null;
  private age = 0;
  private departure = 0;
  private restX = 0;
  private restY = 0;
  private hopHeight = 0;
  private spinPhase = 0;

  /** Leaves for the seat after `departure` seconds. The coins of a trail rest in a ring around the fish. */
  launch(trail: Trail, place: number, departure: number): void {
    const { from, count, isMine } = trail;
    const direction = ((place + random.between(-0.3, 0.3)) / count) * 2 * Math.PI;
    const reach = (22 + 9 * Math.min(count, 12)) * random.between(0.75, 1.15);
    this.trail = trail;
    this.age = 0;
    this.departure = departure;
    this.restX = clamp(from.x + Math.cos(direction) * reach, SCREEN_MARGIN, DESIGN.width - SCREEN_MARGIN);
    this.restY = clamp(from.y + Math.sin(direction) * reach * 0.6, SCREEN_MARGIN, DESIGN.height - SCREEN_MARGIN);
    this.hopHeight = random.between(45, 80) * (isMine ? 1 : 0.6);
    this.spinPhase = random.next();
    this.face.spriteFrame = isMine ? this.gold : this.silver;
    this.update(0);
  }

  override update(dt: number): void {
    const { trail } = this;
    if (!trail) return;
    this.age += dt;
    if (this.age < this.departure + trail.flight) return this.pose(trail);
    this.trail = null;
    this.node.position = trail.to;
    trail.onLand(this);
  }

  private pose({ from, to, flight, bow, isMine }: Trail): void {
    const burst = Math.min(1, this.age / BURST_SECONDS);
    const spread = ease.quadOut(burst);
    const x = lerp(from.x, this.restX, spread);
    const y = lerp(from.y, this.restY, spread) + hop(burst) * this.hopHeight;
    const way = this.age > this.departure ? SWOOP((this.age - this.departure) / flight) : 0;
    const aside = 4 * way * (1 - way) * bow;
    this.node.setPosition(lerp(x, to.x, way) - (to.y - y) * aside, lerp(y, to.y, way) + (to.x - x) * aside);

    const size = (isMine ? 1 : 0.75) * Math.min(1, 0.3 + burst * 4) * lerp(1, 0.65, way);
    const turn = Math.abs(Math.cos((this.age * HALF_TURNS_PER_SECOND + this.spinPhase) * Math.PI));
    this.node.setScale(size * lerp(0.18, 1, turn), size);
  }
}
