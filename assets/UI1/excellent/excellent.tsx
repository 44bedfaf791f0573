/*
 * Sets the big win to the timing of `VeryGoodTipsView`. The title and its gleam start inactive,
 * and no winner is given, so these are left to the script.
 */
import { VeryGoodTipsView } from '@game/client/handle/Game/effect/bigWin/VeryGoodTipsView';
import { Animation, type Clip } from '@game/engine';
import { BigWin, bigWinClip } from '../parts/BigWin';

const SECONDS = 2.3;
/**
 * Used for the clip's callbacks and for `countSeconds`, here 0.9, so that the count and its last
 * beat stay together.
 */
const COUNT = { from: 0.45, until: 1.35 };
const CLIP = bigWinClip(
  SECONDS,
  [COUNT.until],
  [
    [COUNT.from, 'callback1'],
    [COUNT.until, 'callback2'],
    [SECONDS, 'stopAnim'],
  ],
);
/**
 * Two zeros at the start leave a pause before each flash.
 */
const GLEAM: Clip = { name: 'gleam', seconds: 0.8, loop: true, nodes: { '.': { opacity: [0, 0, 130, 0] } } };

export default (
  <node name="excellent" scale={0.9}>
    <Animation clips={[CLIP]} />
    <VeryGoodTipsView
      p_score="score"
      p_anim1="."
      p_anim="gleam"
      p_winner="picture"
      p_titleSp="title"
      p_titleGxSp="gleam"
      countSeconds={COUNT.until - COUNT.from}
    />
    <BigWin seconds={SECONDS}>
      <sprite name="title" spriteFrame="UI1/excellent/img/title" active={false} />
      <sprite name="gleam" spriteFrame="UI1/excellent/img/title_gx" blend="add" active={false}>
        <Animation clips={[GLEAM]} />
      </sprite>
    </BigWin>
  </node>
);
