import { drumRoll, effect, whoosh } from '@game/assets/sound/families';

export const sounds = {
  arrows: effect('soft', whoosh(1400, 500, 0.5), whoosh(1700, 600, 0.4)),
  fleet: effect('plain', drumRoll(6)),
};
