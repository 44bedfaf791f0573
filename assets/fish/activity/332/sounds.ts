import { bubbles, effect, whoosh } from '@game/assets/sound/families';

/** A gust fills the sails, and the bow cuts a wave. */
export const sounds = { gust: effect('plain', whoosh(300, 900, 0.5), whoosh(800, 240, 0.4), bubbles(4, 240)) };
