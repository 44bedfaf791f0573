/*
 * Defines the event's sounds under the keys that its clips play.
 */
import { bomb, chime, coins, effect, fanfare, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The whoosh starts 0.4 before its bomb, as long as a spark climbs on screen, so no second may be
 * below 0.4.
 */
const launch = (...seconds: number[]) =>
  seconds.flatMap(second => [after(second - 0.4, whoosh(300, 1800, 0.4)), after(second, bomb(0.4))]);

export const sounds = {
  /** Each burst is heard as it is seen. */
  plain: effect('loud', ...launch(0.4, 0.75, 1.1)),
  festive: effect('loud', ...launch(0.4, 0.9, 1.3, 1.6, 2), after(1.6, fanfare("5 6 1' 3' -"))),
  drive: effect('plain', thump(90), after(0.1, whoosh(160, 620, 1.1))),
  horn: effect('plain', chime("5 5 1'", 0.12)),
  prize: effect('plain', chime("1' 3' 5'"), after(0.1, coins(4))),
};
