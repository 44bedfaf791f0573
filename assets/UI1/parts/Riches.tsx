/*
 * Stages a 3.4-second big-win show by joining the money view to the shared `BigWin` scene. The
 * clip's events and `countSeconds` both come from `COUNT`, so view and timeline agree on the sum.
 */
import { BurstMoneyView } from '@game/client/handle/Game/effect/bigWin/BurstMoneyView';
import { AniStartScript } from '@game/client/handle/Game/effect/special/AniStartScript';
import { Animation } from '@game/engine';
import { BigWin, bigWinClip } from './BigWin';

const SECONDS = 3.4;
/** The title comes down on the sea. */
const STAMP_AT = 0.32;
/**
 * The count lasts 2.1 - 0.5 = 1.6 seconds, which leaves 1.3 seconds to read the sum.
 */
const COUNT = { from: 0.5, until: 2.1 };
const CLIP = bigWinClip(
  SECONDS,
  [COUNT.until],
  [
    [STAMP_AT, 'showSceneShake'],
    [COUNT.from, 'callback1'],
    [COUNT.until, 'callback2'],
  ],
);

/** The burst-money view, under a rain of coins. */
export const Riches = ({ look }: { look: 'riches' | 'carp' }) => (
  <node name="riches">
    <Animation clips={[CLIP]} />
    <AniStartScript />
    <BurstMoneyView
      p_score="score"
      p_anim1="."
      p_anim2="picture"
      p_winner="picture"
      countSeconds={COUNT.until - COUNT.from}
    />
    <BigWin seconds={SECONDS} title={look} />
  </node>
);
