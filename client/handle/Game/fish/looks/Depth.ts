import { bindAll, bindOptional, type Color, Component, haze, Node, Sprite, SwimMesh } from '@game/engine';
import { Fish } from '../Fish';
import { GLOW_NODE } from './HitGlow';

/** The share of its colours that a giant loses to the water in the deep plane. */
const THICKEST = 0.78;
/** How much of the way it covers in a second. One that is aimed at comes up fast, and one that is caught is there. */
const PACE = { drifting: 1.3, wanted: 9 };
const NEARLY_THERE = 0.01;
const HALFWAY = 0.4;
/** Behind all that swim in the near plane. */
const DEEP_PLANE = 10_000;

/** Where in the water a giant is to swim, and in what light. */
export interface Berth {
  /** From 0, near and in all its colours, to 1, where the water takes them and small fish pass before it. */
  depth: number;
  isStar: boolean;
  /** Somebody has aimed at it. */
  isWanted: boolean;
  water: Color;
}

const NEAR: Berth = { depth: 0, isStar: false, isWanted: true, water: 0 };

/** Takes a giant slowly from one plane of the water to another. A figure outside the sea just has all its colours. */
export class Depth extends Component {
  /** What takes the water's colour, with all that lies in it but lights. What is to be read on a fish is none of it. */
  parts = bindAll(Node);
  /** The light around it that only the star of the sea wears. */
  rim = bindOptional(Node);

  private fish: Fish | null = null;
  private berth = NEAR;
  private isNew = true;
  private depth = 0;
  private light = 0;
  private pictures: Node[] | null = null;

  override onEnable(): void {
    this.fish = this.node.getComponentInParents(Fish);
    if (this.fish) this.fish.swimDepth = this;
    this.isNew = true;
  }

  /** Clears what this fish left on the node, which the pool will hand to another. */
  override onDisable(): void {
    this.berth = NEAR;
    this.sink(0);
    this.shine(0);
  }

  /** A fish that has just come is there already. */
  moveTo(berth: Berth): void {
    this.berth = berth;
    if (this.isNew) this.sink(berth.depth);
    this.isNew = false;
  }

  override get isSlow(): boolean {
    return true;
  }

  override update(dt: number): void {
    const isCaught = this.isCaught();
    const { depth, isStar, isWanted } = isCaught ? NEAR : this.berth;
    const pace = isCaught ? 1 : Math.min(1, dt * (isWanted ? PACE.wanted : PACE.drifting));
    if (depth !== this.depth) this.sink(approach(this.depth, depth, pace));
    if (Number(isStar) !== this.light) this.shine(approach(this.light, Number(isStar), pace));
  }

  /** At a scene change all fish count as dead, yet they swim on. */
  private isCaught(): boolean {
    return !!this.fish?.isDie && !!this.fish.follower?.isStop;
  }

  private sink(depth: number): void {
    if (depth === this.depth) return;
    this.depth = depth;
    this.pictures ??= this.parts.flatMap(part => part.subtree()).filter(takesHaze);
    const veil = haze(this.berth.water, THICKEST * depth);
    for (const picture of this.pictures) picture.haze = veil;
    if (this.fish) changePlane(this.fish.node, depth > HALFWAY);
  }

  private shine(light: number): void {
    this.light = light;
    if (!this.rim) return;
    this.rim.active = light > 0;
    this.rim.opacity = 255 * light;
  }
}

const approach = (from: number, to: number, pace: number): number =>
  Math.abs(to - from) < NEARLY_THERE ? to : from + (to - from) * pace;

function takesHaze(node: Node): boolean {
  if (node.name === GLOW_NODE) return false;
  return node.getComponent(Sprite)?.blend === 'normal' || !!node.getComponent(SwimMesh);
}

/** A death may have given it a place of its own meanwhile. */
function changePlane(node: Node, isDeep: boolean): void {
  if (isDeep === node.zIndex < 0) return;
  node.zIndex += isDeep ? -DEEP_PLANE : DEEP_PLANE;
}
