/*
 * The rustle that both bag rows play as they move.
 */
import { effect, whoosh } from '@game/assets/sound/families';

export const sounds = { rustle: effect('soft', whoosh(900, 1600, 0.22)) };
