import type { Easing } from '../actions/ease';
import type { Node } from '../core/Node';

/** A value at a second of the clip, and the easing of the way there. */
export type Key = readonly [seconds: number, value: number, easing?: Easing];

/** Keys, or bare values that are spread evenly over the clip. */
export type Curve = readonly Key[] | readonly number[];

/** `active`, which is 0 or 1, and `haze` hold until their next key. */
export type Animated =
  | 'x'
  | 'y'
  | 'angle'
  | 'scale'
  | 'scaleX'
  | 'scaleY'
  | 'opacity'
  | 'color'
  | 'width'
  | 'height'
  | 'active'
  | 'haze';

export type Curves = Readonly<Partial<Record<Animated, Curve>>>;

/** An animation as plain data. The prefab is its rest pose: what it changed is put back when another clip begins. */
export interface Clip {
  readonly name: string;
  readonly seconds: number;
  readonly loop?: boolean;
  /** The curves of each node, by its path; "." is the animated node itself. */
  readonly nodes?: Readonly<Record<string, Curves>>;
  /** The easing of keys that name none. */
  readonly easing?: Easing;
  /** Each event calls that method on the components of the animated node, and is told to the event listener. */
  readonly events?: readonly (readonly [seconds: number, name: string, ...args: unknown[]])[];
  /** For what curves can't say: called in every frame with the share of the clip that has passed. */
  readonly drive?: (node: Node, share: number) => void;
}
