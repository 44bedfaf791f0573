/*
 * Celebrates a big win with the shared BigWin show, playing its sound from the clip's first
 * moment. The script is handed its animation and score by node name.
 */
import { BigWin, bigWinClip } from '@game/assets/UI1/parts/BigWin';
import { bigWinnerScirpt as BigWinner } from '@game/client/handle/Game/effect/bigWin/bigWinnerScirpt';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation } from '@game/engine';

/**
 * Goes to both the clip and the BigWin layout, which must agree on the length.
 */
const SECONDS = 3.9;

export default (
  <node name="bigWinner">
    <Animation clips={[bigWinClip(SECONDS, [2.8], [[0, 'playEffect', Effect.ZHUANFANLE]])]} />
    <ClipSound />
    <BigWinner p_anim="." p_scoreLb="score" />
    <BigWin seconds={SECONDS} title="winner" winner={FISHNAMETYPE.DRILLINGBIT} />
  </node>
);
