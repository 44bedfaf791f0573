import { DEG_TO_RAD } from 'pixi.js';
import { type Easing, linear } from '../actions/ease';
import { mixRgb } from '../core/color';
import { UNSEEN_SPEED } from '../core/frame';
import { lerp } from '../core/geometry';
import { log } from '../core/log';
import type { Node } from '../core/Node';
import type { Animated, Clip, Curve, Key } from './Clip';

/** A property that is written by its name would be looked up anew in each frame, for dozens of curves. */
const WRITERS: Readonly<Record<Animated, (node: Node, value: number) => unknown>> = {
  x: (node, value) => (node.x = value),
  y: (node, value) => (node.y = value),
  angle: (node, value) => (node.angle = value),
  scale: (node, value) => (node.scale = value),
  scaleX: (node, value) => (node.scaleX = value),
  scaleY: (node, value) => (node.scaleY = value),
  opacity: (node, value) => (node.opacity = value),
  color: (node, value) => (node.color = value),
  width: (node, value) => (node.width = value),
  height: (node, value) => (node.height = value),
  active: (node, value) => (node.active = value > 0),
  haze: (node, value) => (node.haze = value),
};

/** Stands for the size of a node that has none, since it holds others. */
const USUAL_SIZE = 100;

/** By how many units a node's edge moves when the property changes by one. An opacity that jumps is seen, too. */
function reachOf({ width, height }: Node, property: Animated): number {
  const size = Math.max(width, height) || USUAL_SIZE;
  if (property === 'angle') return size * DEG_TO_RAD;
  if (property.startsWith('scale')) return size / 2;
  if (property === 'opacity') return 0.15;
  return ['x', 'y', 'width', 'height'].includes(property) ? 1 : 0;
}

const hold: Easing = () => 0;

/** One curve of a clip, for one node. Its keys lie in flat lists, since a frame waits for every object that it reads. */
interface Channel {
  node: Node;
  write: (node: Node, value: number) => unknown;
  rest: number;
  seconds: number[];
  values: number[];
  /** The easings of the way to each key. */
  easings: Easing[];
  mix: typeof lerp;
}

/** A clip's curves tied to the nodes of one tree, with the values that they had before. */
export class Pose {
  /** The nodes move so slowly that nobody sees whether the pose is shown in each frame or in every second one. */
  readonly isSlow: boolean;
  private readonly channels: Channel[] = [];

  constructor(
    private readonly clip: Clip,
    private readonly root: Node,
  ) {
    this.isSlow = !clip.drive;
    for (const [path, curves] of Object.entries(clip.nodes ?? {})) {
      const node = root.find(path);
      if (!node) {
        log.warn(`Clip "${clip.name}" finds no "${path}" under "${root.path}"`);
        continue;
      }
      for (const [property, curve] of Object.entries(curves) as [Animated, Curve][]) {
        const channel = channelOf(clip, node, property, curve);
        this.channels.push(channel);
        this.isSlow &&= isSlow(channel, property);
      }
    }
  }

  show(time: number): void {
    const { seconds, drive } = this.clip;
    for (const channel of this.channels) channel.write(channel.node, sample(channel, time));
    drive?.(this.root, seconds > 0 ? time / seconds : 1);
  }

  restore(): void {
    for (const { node, write, rest } of this.channels) write(node, rest);
  }
}

function isSlow({ node, seconds, values }: Channel, property: Animated): boolean {
  const most = UNSEEN_SPEED / reachOf(node, property);
  return values.every((value, i) => i === 0 || Math.abs(value - values[i - 1]) <= most * (seconds[i] - seconds[i - 1]));
}

function channelOf({ seconds, easing = linear }: Clip, node: Node, property: Animated, curve: Curve): Channel {
  const gap = seconds / Math.max(1, curve.length - 1);
  const keys = curve.map((key, index): Key => (typeof key === 'number' ? [index * gap, key] : key));
  const holds = property === 'active' || property === 'haze';
  return {
    node,
    write: WRITERS[property],
    rest: Number(node[property]),
    seconds: keys.map(([second]) => second),
    values: keys.map(([, value]) => value),
    easings: keys.map(key => (holds ? hold : (key[2] ?? easing))),
    mix: property === 'color' ? mixRgb : lerp,
  };
}

function sample({ seconds, values, easings, mix }: Channel, time: number): number {
  let next = 0;
  while (next < seconds.length && seconds[next] <= time) next++;
  const last = Math.max(0, next - 1);
  if (next === 0 || next === seconds.length) return values[last];
  return mix(values[last], values[next], easings[next]((time - seconds[last]) / (seconds[next] - seconds[last])));
}
