/*
 * Joins the shared pass-tips script to the shared panel in this event's look. The script finds its
 * parts by name, so the panel has to contain nodes called list and buyBtn.
 */
import { ActivityBattlePassTips } from '@game/client/handle/layerScript/Activity/kit/ActivityBattlePassTips';
import { PassTipsPanel } from '../kit/parts/pass';
import { look } from './parts/look';

export default (
  <node name="429BattlePassTips">
    <ActivityBattlePassTips p_list="list" p_buyBtn="buyBtn" />
    <PassTipsPanel look={look} />
  </node>
);
