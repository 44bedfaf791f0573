/*
 * Defines the machine's sound effects and its background music in one table, keyed by sound name.
 * Effects are put together from ready-made families, with `after` holding back a part so that it
 * follows the first. The music is written as two named parts, which `form` then arranges with
 * different instruments.
 */
import { chime, coins, effect, fanfare, pluck, thump, tick, varied, wheel, whoosh } from '@game/assets/sound/families';
import { bell, marimba, steelDrum } from '@game/assets/sound/instruments';
import { after } from '@game/assets/sound/notation';
import { tune } from '@game/assets/sound/tune';

/**
 * The keys are the names the sounds go by, so they keep their spelling. In the music, each part
 * has eight chords and eight bars of eight steps; a bar added to a melody needs its chord as well.
 * `form` plays the two parts twice in turn, lightly at first and then in full.
 */
export const sounds = {
  'sound-tiger-line-button': varied(effect('soft', tick(1040))),
  'sound-tiger-rool-start': effect('plain', wheel(1.6)),
  // They sound when the reel is released, and its symbols fall for a while.
  reel: varied(effect('soft', after(0.2, thump(260)))),
  'last-reel': effect('plain', after(0.5, thump(200))),
  hope: effect('plain', whoosh(500, 2600, 0.5), chime("1 2 3 4 5 6 7 1'", 0.06), after(0.5, thump(200))),
  'sound-tiger-win-line': effect('plain', chime("1 3 5 1'")),
  'sound-tiger-box': effect('loud', fanfare("3 5 6 1' - -"), after(0.3, coins(8))),
  'sound-get-score': effect('plain', coins(12)),
  'sound-box-1': effect('plain', thump(220), after(0.12, chime("5 6 1' 2' 3'"))),
  'sound-777-1': effect('loud', fanfare("5 5 5 1' - 5 1' 3' - - -"), after(0.5, coins(22))),
  'sound-diamond-1': effect('plain', pluck("1 3 5 1'"), after(0.2, chime("1' 5 3' 1' 5'"))),
  'music-tiger-bg': tune({
    tempo: 128,
    key: 5,
    groove: 'festive',
    parts: {
      reels: {
        chords: '1 6 2 5 1 6 4 5',
        melody: `1 3 5 3 1' . 5 . | 6 3 6 1' 6 . 3 . | 2 5 6 5 2' . 6 . | 5 6 5 3 2 . 5 . |
                 1 3 5 3 1' . 5 . | 6 1' 3' 1' 6 . 5 . | 6 . 1' . 6 5 3 5 | 2' . 5 . 2 . 3 5`,
      },
      luck: {
        chords: '4 1 5 1 4 3 2 5',
        melody: `1' . 6 1' 3' . 1' . | 5 . 3 5 1' . . . | 2' . 5 6 2' . 3' . | 1' 6 5 3 5 . . . |
                 6 . 1' 6 3' . 2' 1' | 5 . 6 5 3 . 5 . | 2 3 5 6 2' 1' 6 5 | 2' - 5 5 2 . 3 5`,
      },
    },
    form: [
      ['reels', steelDrum, 'light'],
      ['luck', bell, 'light'],
      ['reels', marimba, 'full'],
      ['luck', steelDrum, 'full'],
    ],
  }),
};
