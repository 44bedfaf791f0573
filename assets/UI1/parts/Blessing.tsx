/*
 * Times a big win to three helpings of the score. One list of moments drives both the sum's beats
 * and the calls to the view's script, so the two can't drift apart.
 */
import { AniEndScript } from '@game/client/handle/Game/effect/special/AniEndScript';
import { Fish86EffectView } from '@game/client/handle/Game/fishKinds/effects/Fish86EffectView';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation } from '@game/engine';
import { BigWin, bigWinClip } from './BigWin';

const SECONDS = 3.9;
/**
 * In pairs, one for each helping; the second of a pair is the beat of the sum.
 */
const KEY_FRAMES = [0.55, 1, 1.3, 1.6, 1.95, 2.6];
/**
 * The odd places give the beats 1, 1.6 and 2.6, while all six moments call `scall`, with "s1" to
 * "s6".
 */
const CLIP = bigWinClip(
  SECONDS,
  KEY_FRAMES.filter((_, index) => index % 2),
  [
    ...KEY_FRAMES.map((time, index) => [time, 'scall', `s${index + 1}`] as const),
    // With the last helping.
    [KEY_FRAMES[KEY_FRAMES.length - 1], 'showSceneShake'],
  ],
);

/**
 * A key also names the root node and the title's picture: "yudi" gives "yudi_dead" and
 * "title-yudi".
 */
const GIVERS = { change: FISHNAMETYPE.CHANGE, yudi: FISHNAMETYPE.YUDI };

/** The death scene of a deity, who hands out the score in three helpings. */
export const Blessing = ({ look }: { look: keyof typeof GIVERS }) => (
  <node name={`${look}_dead`}>
    <node name="change_dead_1">
      <Animation clips={[CLIP]} />
      <AniEndScript />
      <Fish86EffectView p_sAnim="." p_scoreLb="score" />
      <BigWin seconds={SECONDS} title={look} winner={GIVERS[look]} isDazed={false} />
    </node>
  </node>
);
