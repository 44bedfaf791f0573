/*
 * Shows a carnival win by counting up in `Payout`, for the number of seconds that the script
 * itself exports.
 */
import { Payout } from '@game/assets/UI1/parts/Payout';
import { COUNT_SECONDS, HongFuAwardAward } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuAwardAward';

export default (
  <node name="carnivalAward">
    <HongFuAwardAward p_lb="score" p_titleSp="heading" p_bgSp="figure/picture" p_coinAnim="." />
    <Payout countSeconds={COUNT_SECONDS} />
  </node>
);
