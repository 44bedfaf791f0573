/*
 * Composes the figures' sounds in one map: a step for each move, a cry for each kind in `LOOKS`
 * and the march of a result. A dance asks for a step by the move's name through `soundOf`, so
 * these keys are also the ends of sound paths.
 */
import {
  babble,
  bomb,
  bubbles,
  chime,
  countUp,
  effect,
  fanfare,
  finale,
  gong,
  pluck,
  roar,
  thump,
  whoosh,
} from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';
import type { Score } from '@game/engine';
import { type Look, LOOKS } from './looks';
import type { MoveName } from './moves';

/**
 * The `Record` makes a new move fail to compile until it has a sound here. `after` delays a part:
 * the thump of `slash` comes 0.12 seconds behind its whoosh.
 */
const STEPS: Record<MoveName, Score> = {
  slash: effect('plain', whoosh(2200, 500, 0.25), after(0.12, thump(190))),
  sweep: effect('plain', whoosh(600, 2400, 0.7), thump(170)),
  cast: effect('plain', chime("1 3 5 1' 3'")),
  stomp: effect('plain', bomb(1.4)),
  roar: effect('plain', roar(120, 0.7)),
  hop: effect('soft', bubbles(3, 420)),
  twirl: effect('soft', pluck("5 6 1' 2' 3'")),
  tumble: effect('soft', whoosh(400, 1500, 0.4), after(0.4, thump(220))),
  sway: effect('soft', pluck('3 5 3', 0.16)),
  dash: effect('soft', whoosh(1600, 500, 0.5)),
  soar: effect('soft', whoosh(400, 1800, 0.6), after(0.3, chime("5 1'"))),
};

/**
 * A beast's roar ignores the tune, but the chime at 0.45 seconds plays it for either kind of
 * voice.
 */
const cryOf = ({ voice, tune }: Look) =>
  effect('plain', voice === 'beast' ? roar(95, 0.9) : babble(voice, 'glad', tune), after(0.45, chime(tune)));

/** A figure's cry is named by its kind. */
export const sounds = {
  ...STEPS,
  ...Object.fromEntries(Object.entries(LOOKS).map(([kind, look]) => [kind, cryOf(look)])),
  /** A hero's march for as long as the score counts, and its last word. */
  result: effect(
    'great',
    gong(196),
    fanfare("1 - 3 5 6 - 5 6 1' - 6 1' 2' - 3' 2' 5' -", 0, 0.165),
    countUp(3),
    after(3, finale("3 5 1' 3'", 1.2)),
  ),
};
