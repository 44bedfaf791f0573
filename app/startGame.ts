import { ConstantVals } from '@game/client/util/ConstantVals';
import { scenes } from '@game/engine';
import { prepareClient } from './prepareClient';
import { registerEntrance } from './registerEntrance';

/**
 * Resolves when the first scene runs; from there the game goes its own way. `otherArt` brings the pictures that the
 * first screen does without. It shows when its `fonts` are there.
 */
export async function startGame(otherArt?: () => Promise<void>, fonts?: Promise<unknown>): Promise<void> {
  registerEntrance(otherArt);
  await prepareClient();
  const scene = ConstantVals.WELCOMESCENE;
  const [first] = await Promise.all([scenes.preload(scene), fonts]);
  if (!first) throw new Error(`The scene "${scene}" can't be loaded`);
  await new Promise(launched => scenes.load(scene, launched));
}
