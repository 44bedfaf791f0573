import { events, type Node } from '@game/engine';
import { CLOSE_WAIT_LAYERS, LoadDataLayer } from './LoadDataLayer';
import { spawnOverScene } from './overScene';
import { CLOSE_LOAD_LAYERS, ResLoadLayer } from './ResLoadLayer';

const WAIT_LAYER = '/fish/common2/perfab/commonwait';

let closings = 0;

/** Blocks the screen until `closeLoadLayer`, for ten seconds at most. */
export async function openLoadLayer(maskOpacity?: number): Promise<void> {
  const closingsBefore = closings;
  const layer = await spawnOverScene(WAIT_LAYER, LoadDataLayer, {
    setup: ({ maskNode }) => (maskNode.opacity = maskOpacity ?? maskNode.opacity),
  });
  // The reply has overtaken the layer's own load.
  if (closings !== closingsBefore) layer?.node.destroy();
}

/** Blocks the screen until the result is called. Other answers, which close the usual layers, leave this one alone. */
export function holdLoadLayer(): () => void {
  const layer = spawnOverScene(WAIT_LAYER, LoadDataLayer, {
    setup: wait => (wait.isHeld = true),
  });
  return () => void layer.then(wait => wait?.node.destroy());
}

/** Closes every wait layer. One that is held closes only when the player himself asks for it. */
export function closeLoadLayer(byPlayer = false): true {
  closings++;
  events.emit(CLOSE_WAIT_LAYERS, byPlayer);
  return true;
}

/** The layer comes hidden, and starts to work when it is made active. */
export async function openResLoadLayer(): Promise<Node | null> {
  const layer = await spawnOverScene('/fish/common2/perfab/reswait', ResLoadLayer, {
    setup: ({ node }) => (node.active = false),
  });
  return layer?.node ?? null;
}

export function closeResLoadLayer(): void {
  events.emit(CLOSE_LOAD_LAYERS);
}
