import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { type Effect, MusicManger } from '@game/client/util/sound/MusicManger';

/** The music switch silences the whole machine, its effects too. */
export function playSlotEffect(effect: Effect): void {
  if (LocalDataManager.SoundMusic) MusicManger.playEffectById(effect);
}

/** A reel as it stops: any but the last, the last, and the last while much hangs on it. */
export function playReelSound(sound: 'reel' | 'last-reel' | 'hope'): void {
  if (LocalDataManager.SoundMusic) MusicManger.playEffectAt(`fish/ShuiGuoJi/res/sound/${sound}`);
}
