import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { assets, clock, type Node, scenes } from '@game/engine';

const { LONGINSCENENAME: LOGIN, HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** A scene asks for its own things first. */
const HEAD_START_MS = 1500;

/** By the start of a scene's name, which a new-year skin goes on from. */
const LIKELY_NEXT = [
  [LOGIN, HALL],
  [HALL, ROOM],
];

/** While the player looks at one scene and nothing else is loading, fetches the one that he will want next. */
export function lookAhead(): void {
  scenes.on('launched', async (scene: Node) => {
    const [, next] = LIKELY_NEXT.find(([name]) => scene.name.startsWith(name)) ?? [];
    if (!next || PlatformAPI.instance.isReleaseCache()) return;
    await clock.sleep(HEAD_START_MS);
    await assets.idle();
    if (scene.isValid) await scenes.preload(next);
  });
}
