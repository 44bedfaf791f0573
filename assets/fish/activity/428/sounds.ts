import { effect, gong, tick } from '@game/assets/sound/families';

/** The hammer on the anvil. */
export const sounds = { strike: effect('plain', tick(1500), gong(560)) };
