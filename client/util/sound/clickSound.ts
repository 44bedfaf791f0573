import { type Button, buttons } from '@game/engine';
import { MusicManger } from './MusicManger';

function sound({ silent }: Button): void {
  if (!silent) MusicManger.playClickSound();
}

/** From now on every button that isn't `silent` clicks. */
export function installClickSound(): void {
  buttons.on('click', sound);
}
