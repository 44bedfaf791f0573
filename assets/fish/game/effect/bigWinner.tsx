import { celebrate, Celebration, Spotlight } from '@game/assets/UI1/parts/show';
import { bigWinnerScirpt as BigWinner } from '@game/client/handle/Game/effect/bigWin/bigWinnerScirpt';
import { Animation } from '@game/engine';

const SECONDS = 3.9;

export default (
  <node name="bigWinner">
    <Animation clips={[celebrate(SECONDS, [2.8])]} />
    <BigWinner p_anim="." p_scoreLb="score" />
    <Spotlight coins={40} seconds={SECONDS} />
    <Celebration figure="winner" title="winner" />
  </node>
);
