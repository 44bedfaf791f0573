/*
 * Composes the activity's short effects from shared sound families. Most pair a motion with
 * closing notes, which after delays. The wine page's second clip asks for pour by its key.
 */
import { babble, bubbles, chime, effect, pluck, thump, whoosh } from '@game/assets/sound/families';
import { after, repeat } from '@game/assets/sound/notation';

/**
 * In wipe, five strokes start 0.25 apart, the last at 1.0, so the chime at 1.3 follows them.
 */
export const sounds = {
  offer: effect('plain', pluck("1' 3' 5' 1''", 0.12), after(0.6, chime("5' 1''", 0.14))),
  ascend: effect('plain', whoosh(300, 1500, 1.4), after(0.5, chime("1' 2' 3' 5' 6' 1''", 0.16))),
  sweep: effect(
    'plain',
    repeat(3, 0.5, () => whoosh(900, 2200, 0.35)),
  ),
  wipe: effect(
    'plain',
    repeat(5, 0.25, () => whoosh(2400, 1500, 0.2)),
    after(1.3, chime("5'' 1''")),
  ),
  dust: effect(
    'plain',
    repeat(4, 0.4, () => thump(170, 0.4)),
    after(1.4, chime("1'' 5''")),
  ),
  mill: effect(
    'plain',
    repeat(6, 0.2, () => thump(110, 0.6)),
    after(1.3, chime("3' 5'")),
  ),
  cluck: effect('plain', babble('girl', 'glad', '5 5 1 5 5 1')),
  pour: effect('plain', bubbles(9, 420), after(1.2, pluck("5 1' 3'"))),
};
