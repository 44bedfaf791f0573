/*
 * Composes the season's three sounds. The feast view builds paths from lid and seal, which are
 * also its node names, so these keys must match them.
 */
import { bubbles, chime, effect, thump, tick, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

export const sounds = {
  toast: effect('plain', after(0.5, [...tick(1500), ...chime("1'' 5'")]), after(0.95, bubbles(6, 420))),
  lid: effect('plain', tick(1300), whoosh(700, 2000, 0.35), after(0.4, chime("5 1' 3'"))),
  seal: effect('plain', thump(320), after(0.25, bubbles(5, 520))),
};
