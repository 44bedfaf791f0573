import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { type Effect, MusicManger } from '@game/client/util/sound/MusicManger';

/** The music switch silences the whole machine, its effects too. */
export function playSlotEffect(effect: Effect): void {
  if (LocalDataManager.SoundMusic) MusicManger.playEffectById(effect);
}
