import { BigWin, bigWinClip } from '@game/assets/UI1/parts/BigWin';
import { bigWinnerScirpt as BigWinner } from '@game/client/handle/Game/effect/bigWin/bigWinnerScirpt';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation } from '@game/engine';

const SECONDS = 3.9;

export default (
  <node name="bigWinner">
    <Animation clips={[bigWinClip(SECONDS, [2.8])]} />
    <BigWinner p_anim="." p_scoreLb="score" />
    <BigWin seconds={SECONDS} title="winner" winner={FISHNAMETYPE.DRILLINGBIT} />
  </node>
);
