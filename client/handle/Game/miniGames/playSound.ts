import { MusicManger } from '@game/client/util/sound/MusicManger';

/** Plays one of the sounds in `assets/fish/game/specialPlay/sounds.ts`. */
export const playSound = (name: string): void => MusicManger.playEffectAt(`fish/game/specialPlay/${name}`);
