/*
 * Composes the sounds of the four symbols rooms from ready-made families, layering them with
 * delays.
 */
import {
  bubbles,
  chime,
  coins,
  drumRoll,
  effect,
  fanfare,
  gong,
  roar,
  thump,
  wheel,
  whoosh,
} from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * Delays let one sound answer another: in `box` the drum roll leads to a thump at 0.7, and the
 * coins follow at 0.75.
 */
export const sounds = {
  element: effect('soft', chime("5 1'")),
  smelt: effect('plain', bubbles(10, 300), after(1.1, whoosh(600, 2400, 0.3)), after(1.3, chime("1 3 5 1' 3'"))),
  coming: effect('loud', gong(110), after(0.4, roar(120))),
  wheel: effect('plain', wheel(3.6)),
  medals: effect('loud', fanfare("3 5 1' - -")),
  box: effect('plain', drumRoll(6), after(0.7, thump(120)), after(0.75, coins(10))),
};
