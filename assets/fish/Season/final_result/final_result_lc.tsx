/*
 * Shows the hero's settlement: the script takes this root as its animation node and `score` as its
 * label, over a shared Payout.
 */
import { Payout } from '@game/assets/UI1/parts/Payout';
import { settlementMainView as Settlement } from '@game/client/handle/Game/fishKinds/results/settlementMainView';
import { res } from '../match3Play/parts/look';

export default (
  <node name="heroSettlement">
    <Settlement p_mainAnim="." p_scoreLb="score" p_viewNmae="SEASON_1_LCSETTLEMENT" />
    <Payout figure={`${res}/hero`} title={`${res}/won`} countSeconds={3} color="#8fb8ff" />
  </node>
);
