/*
 * Shakes the scene when an event asks for it, unless the effects switch or the player's own
 * setting is off. A request with a known flag plays that clip on the first shaker alone; any other
 * request plays every shaker's default.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';
import type { GameSceneHandle } from '../GameSceneHandle';

/** The named shakes, by the flag that asks for them; the first flag that is set wins. */
export const SHAKE_CLIPS = { small: 'bgshake_small', blackHole: 'bg_heidong_shake', caishen: 'Caishenshake' };

export type ShakeRequest = true | Partial<Record<string, unknown>>;

export function listenForShakes(scene: GameSceneHandle): void {
  events.on(ConstantVals.GAME_SCENE_SHAKE, (request?: ShakeRequest) => shake(scene, request), scene);
}

function shake({ p_sceneShake: shakers }: GameSceneHandle, request?: ShakeRequest): void {
  if (!ConstantVals.GAMESPECIALEFFECTSWITCH || !GameUtil.getIsSetOpenByKey(ConstantVals.ZHENPINGSET)) return;
  // With { caishen: 1, blackHole: 1 } the clip is "bg_heidong_shake", because the order of
  // SHAKE_CLIPS decides. No match leaves the clip undefined.
  const [, clip] = Object.entries(SHAKE_CLIPS).find(([flag]) => request !== true && request?.[flag]) ?? [];
  if (clip) shakers[0].play(clip);
  else for (const shaker of shakers) shaker.play();
}
