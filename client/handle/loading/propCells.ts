import { assets } from '@game/engine';

/** Undefined when the script doesn't arrive. Nobody needs it up to the login view. */
async function fetchPools() {
  const script = await assets.track(import('../layerScript/bag/PropFrameNoolPoolUtil')).catch(() => null);
  return script?.PropFrameNoolPoolUtil;
}

/** Fills the pools of prop cells ahead of the hall. Answers whether they are there. */
export async function fillPropCells(): Promise<boolean> {
  return (await (await fetchPools())?.init()) ?? false;
}

export async function dropPropCells(): Promise<void> {
  (await fetchPools())?.destroy();
}
