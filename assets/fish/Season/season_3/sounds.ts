import { effect, thump, tick, wheel } from '@game/assets/sound/families';

export const sounds = {
  spin: effect('plain', wheel(3)),
  hop: effect('soft', thump(260), tick(700)),
};
