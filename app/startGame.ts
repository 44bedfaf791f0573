import { ConstantVals } from '@game/client/util/ConstantVals';
import { scenes } from '@game/engine';

const FIRST_SCENE = ConstantVals.WELCOMESCENE;

/** Resolves when the first scene runs; from there the game goes its own way. */
export function startGame(): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(`The scene "${FIRST_SCENE}" can't be loaded`));
    scenes.once('failed', fail);
    if (!scenes.load(FIRST_SCENE, resolve)) fail();
  });
}
