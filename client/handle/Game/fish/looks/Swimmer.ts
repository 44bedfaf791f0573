import { Animation, bind, clamp, Component, Node, SwimMesh } from '@game/engine';
import { simpleSinCos } from '@game/client/util/math/geometry';
import { Fish } from '../Fish';
import { Liveliness } from './Liveliness';

/** How far past the vertical a fish heads before it rolls over, as a cosine. Without it a diving fish would flutter. */
const ROLL_THRESHOLD = 0.08;
const ROLL_SECONDS = 0.3;
const APPEAR_SECONDS = 0.5;
/** The light comes from above and a little from the left. */
const SHADOW_SLANT = 0.35;
/** How fast and how far the tail beats, and how fast the fish's clip runs, as shares of what is usual. */
const STROKES = {
  free: { rate: 1, sway: 1, clip: 1 },
  held: { rate: 0, sway: 1, clip: 0 },
  caught: { rate: 3.5, sway: 1.6, clip: 1 },
} as const;
type Stroke = keyof typeof STROKES;

/**
 * A fish's bearing: its back stays up through every turn, and its shadow lies below it. It struggles when it is caught,
 * and is stiff while something holds it, such as ice.
 */
export class Swimmer extends Component {
  body = bind(SwimMesh);
  shadow = bind(Node);
  /** How far below the fish its shadow falls. */
  depth = 40;

  private fish: Fish | null = null;
  private age = 0;
  /** 1 upright, -1 mirrored, and between them in a roll. */
  private side = 1;
  private shadowAngle = NaN;
  private stroke: Stroke = 'free';
  private usual = { rate: 1, sway: 0 };

  override onLoad(): void {
    const { rate, sway } = this.body;
    this.usual = { rate, sway };
  }

  override onEnable(): void {
    this.fish = this.getComponent(Fish);
    if (this.fish) this.fish.flesh = this.body.node;
    this.age = this.fish?.follower?.path ? 0 : APPEAR_SECONDS;
    this.node.opacity = (255 * this.age) / APPEAR_SECONDS;
    this.shadowAngle = NaN;
  }

  /** Clears what this fish left on the node, which the pool will hand to another. */
  override onDisable(): void {
    this.beat('free');
    this.node.opacity = 255;
  }

  override get isSlow(): boolean {
    return true;
  }

  override update(dt: number): void {
    const { node, fish } = this;
    const degrees = Math.round(node.angle);
    if (fish) this.beat(strokeOf(fish));
    if (this.age < APPEAR_SECONDS) this.appear(dt);
    else if (degrees === this.shadowAngle && Math.abs(this.side) === 1) return;
    const { sin, cos } = simpleSinCos(degrees);
    if (fish) this.roll(fish, cos, dt);
    this.castShadow(sin, cos);
    this.shadowAngle = degrees;
  }

  /** Formations put fish into the middle of the screen. */
  private appear(dt: number): void {
    this.age += dt;
    this.node.opacity = 255 * Math.min(1, this.age / APPEAR_SECONDS);
  }

  private roll(fish: Fish, cos: number, dt: number): void {
    const headsLeft = Math.abs(cos) < ROLL_THRESHOLD ? this.side < 0 : cos < 0;
    const goal = fish.turnOver(headsLeft) ? -1 : 1;
    const step = this.age < APPEAR_SECONDS ? 2 : (2 * dt) / ROLL_SECONDS;
    this.side += clamp(goal - this.side, -step, step);
    if (Math.abs(goal - this.side) < 1e-6) this.side = goal;
    // Never quite flat: a fish has some thickness.
    this.node.scaleY = (this.side < 0 ? -1 : 1) * (0.3 + 0.7 * Math.abs(this.side));
  }

  /** The shadow is the fish's child, so its place undoes the fish's turn and mirror. */
  private castShadow(sin: number, cos: number): void {
    const x = this.depth * SHADOW_SLANT;
    const y = -this.depth;
    this.shadow.setPosition(x * cos + y * sin, (y * cos - x * sin) / this.node.scaleY);
  }

  private beat(stroke: Stroke): void {
    if (stroke === this.stroke) return;
    this.stroke = stroke;
    const { rate, sway, clip } = STROKES[stroke];
    this.body.rate = this.usual.rate * rate;
    this.body.sway = this.usual.sway * sway;
    const liveliness = this.body.getComponent(Liveliness);
    if (liveliness) liveliness.isCaught = stroke === 'caught';
    const animation = this.getComponent(Animation);
    if (animation) animation.speed = clip;
  }
}

function strokeOf(fish: Fish): Stroke {
  if (!fish.isDie) return fish.isHeld ? 'held' : 'free';
  // At a scene change all fish count as dead, yet they swim on.
  return fish.follower?.isStop ? 'caught' : 'free';
}
