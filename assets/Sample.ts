import type { Node } from '@game/engine';

/** Something worth looking at on the developers' page. A `samples.ts` beside a feature's prefabs exports `samples`. */
export interface Sample {
  /** Starts the real game first and enters the hall as a guest of the stand-in server. */
  loggedIn?: boolean;
  /** The resource path of a prefab to put on the scene. */
  prefab?: string;
  /** Fills in data or opens views. It gets the prefab's instance, or without a prefab the scene's "Canvas". */
  show?(node: Node): unknown;
}

/** By name, which `npm run shot` takes too: unique in the whole project. */
export type Samples = Record<string, Sample>;
