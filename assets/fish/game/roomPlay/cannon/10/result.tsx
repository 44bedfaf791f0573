/*
 * Shows the winnings with the shared payout, which counts for 1.5 seconds; `score` names the label
 * for the script.
 */
import { Payout } from '@game/assets/UI1/parts/Payout';
import { CannonPlayerCaiShenReuslt } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenReuslt';
import { look, res } from './parts/look';

export default (
  <node name="wealthResult">
    <CannonPlayerCaiShenReuslt p_scoreLb="score" />
    <Payout figure={`${look}/look/figure`} title={`${res}/won`} countSeconds={1.5} />
  </node>
);
