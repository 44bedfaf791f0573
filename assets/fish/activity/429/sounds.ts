/*
 * Defines the two sounds that the walking and meeting clips ask for by key.
 */
import { chime, effect, pluck, tick } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  hop: effect('plain', tick(640), chime("3'")),
  meet: effect('plain', pluck("5 1' 3' 5'", 0.09), after(0.4, chime("1'' 5' 3' 1''", 0.12))),
};
