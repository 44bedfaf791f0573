/*
 * Mounts the window of unlock packs, giving its handler three pack names and sending the window's
 * close event to onClose.
 */
import { Activity447BattlePassGift } from '@game/client/handle/layerScript/Activity/447/Activity447BattlePassGift';
import { call } from '@game/engine';
import { UnlockPacks } from '../kit/parts/unlock';
import { look } from './parts/look';

export default (
  <node name="447BattlePassGift">
    <Activity447BattlePassGift p_node={['pack0', 'pack1', 'pack2']} />
    <UnlockPacks classic look={look} onClose={call(Activity447BattlePassGift, 'onClose')} />
  </node>
);
