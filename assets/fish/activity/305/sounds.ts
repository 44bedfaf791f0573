import { effect, gong, whoosh } from '@game/assets/sound/families';

/** The furnace flares up over a new task. */
export const sounds = { ignite: effect('plain', whoosh(300, 1400, 0.5), gong(196)) };
