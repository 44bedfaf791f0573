import { MusicManger } from '@game/client/util/sound/MusicManger';

/** Ends the guide's last voice, and plays the one of that number if there is one. */
export function speak(voice?: number): void {
  MusicManger.instance.stopGuideEffect();
  if (voice) void MusicManger.instance.playGuideEffect(`/sound/newPlayerGuideSound/${voice}`);
}
