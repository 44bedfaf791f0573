import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type { Node } from '@game/engine';

/** Something worth looking at on the developers' page. A `samples.ts` beside a feature's prefabs exports `samples`. */
export interface Sample {
  /** Logs in first, as a guest of the stand-in server. */
  loggedIn?: boolean;
  /** The same, in the server's scenario of this name. */
  scenario?: string;
  /** The name of a scene to enter, such as "Hall"; without one the scene is empty. The room gives a seat. */
  scene?: string;
  /** The `serverId` of the room to sit in; the newbies', unless said. */
  room?: number;
  /** The resource path of a prefab to put on the scene. */
  prefab?: string;
  /** A view to open, and what its opener gives it. The test of all views opens it the same way. */
  view?: ViewDescriptor;
  data?(): unknown;
  /** Fills in data or opens views. It gets the prefab's instance, or without a prefab the scene's "Canvas". */
  show?(node: Node): unknown;
}

/** Samples by name. `npm run shot` takes the same name, so it must be unique in the whole project. */
export type Samples = Record<string, Sample>;
