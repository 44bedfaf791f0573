import { assets, audio, AudioClip } from '@game/engine';
import { MAIN_TRACK_PATH } from './BgMusic';
import { MusicManger } from './MusicManger';

/** Stops the music and, if the main track is loaded, loads it afresh without playing it. */
export function ReleaseMainBgmAndReload(): void {
  audio.stopMusic();
  const clip = assets.get(MAIN_TRACK_PATH, AudioClip);
  if (!clip) return;
  assets.release(clip);
  void MusicManger.instance.getSoundUrl(MAIN_TRACK_PATH);
}
