/*
 * Shows the monk's settlement, wired like the hero's but with its own view name, pictures from
 * lzsPlay and a warmer colour.
 */
import { Payout } from '@game/assets/UI1/parts/Payout';
import { settlementMainView as Settlement } from '@game/client/handle/Game/fishKinds/results/settlementMainView';
import { res } from '../lzsPlay/parts/look';

export default (
  <node name="monkSettlement">
    <Settlement p_mainAnim="." p_scoreLb="score" p_viewNmae="SEASON_1_LZSSETTLEMENT" />
    <Payout figure={`${res}/monk`} title={`${res}/won`} countSeconds={3} color="#ffd28f" />
  </node>
);
