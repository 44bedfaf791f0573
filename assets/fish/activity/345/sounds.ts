import { bubbles, effect, roar, thump, whoosh } from '@game/assets/sound/families';

/** A harpoon strikes, and the monster answers. */
export const sounds = {
  strike: effect('plain', thump(170), whoosh(900, 300, 0.25)),
  roar: effect('plain', roar(210, 0.9), bubbles(5, 260)),
};
