import { chime, effect, thump, tick, whoosh } from '@game/assets/sound/families';

export const sounds = {
  /** The light jumps on. */
  jump: effect('plain', tick(620)),
  /** A cannon comes down on the stage. */
  land: effect('plain', whoosh(1200, 300, 0.3), thump(120), chime('1 3 5')),
};
