import { bubbles, effect, thump, whoosh } from '@game/assets/sound/families';

/** The drum's beat, and the oars that follow it. */
export const sounds = { stroke: effect('plain', thump(140), whoosh(700, 260, 0.3), bubbles(3, 320)) };
