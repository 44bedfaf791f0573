import { type Easing, linear } from '../actions/ease';
import { mixRgb } from '../core/color';
import { lerp } from '../core/geometry';
import { log } from '../core/log';
import type { Node } from '../core/Node';
import type { Animated, Clip, Curve, Key } from './Clip';

interface Channel {
  node: Node;
  property: Animated;
  keys: readonly Key[];
  rest: number;
}

/** A clip's curves tied to the nodes of one tree, with the values that they had before. */
export class Pose {
  private readonly channels: Channel[] = [];

  constructor(
    private readonly clip: Clip,
    private readonly root: Node,
  ) {
    for (const [path, curves] of Object.entries(clip.nodes ?? {})) {
      const node = root.find(path);
      if (!node) {
        log.warn(`Clip "${clip.name}" finds no "${path}" under "${root.path}"`);
        continue;
      }
      for (const [property, curve] of Object.entries(curves) as [Animated, Curve][]) {
        this.channels.push({ node, property, keys: toKeys(curve, clip.seconds), rest: Number(node[property]) });
      }
    }
  }

  show(time: number): void {
    const { easing = linear, seconds, drive } = this.clip;
    for (const channel of this.channels) write(channel, sample(channel, time, easing));
    drive?.(this.root, seconds > 0 ? time / seconds : 1);
  }

  restore(): void {
    for (const channel of this.channels) write(channel, channel.rest);
  }
}

function toKeys(curve: Curve, seconds: number): Key[] {
  const gap = seconds / Math.max(1, curve.length - 1);
  return curve.map((key, index) => (typeof key === 'number' ? [index * gap, key] : key));
}

function sample({ keys, property }: Channel, time: number, easing: Easing): number {
  let next = 0;
  while (next < keys.length && keys[next][0] <= time) next++;
  const from = keys[Math.max(0, next - 1)];
  if (next === 0 || next === keys.length || property === 'active' || property === 'haze') return from[1];
  const to = keys[next];
  const t = (to[2] ?? easing)((time - from[0]) / (to[0] - from[0]));
  return property === 'color' ? mixRgb(from[1], to[1], t) : lerp(from[1], to[1], t);
}

function write({ node, property }: Channel, value: number): void {
  if (property === 'active') node.active = value > 0;
  else node[property] = value;
}
