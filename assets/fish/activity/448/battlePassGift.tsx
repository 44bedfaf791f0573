/*
 * Shows the packs that unlock the battle pass of activity 448, with the shared pack layout under
 * this event's look. The script gets three node names, one for each pack, and also handles the
 * close button.
 */
import { Activity448BattlePassGift } from '@game/client/handle/layerScript/Activity/448/Activity448BattlePassGift';
import { call } from '@game/engine';
import { UnlockPacks } from '../kit/parts/unlock';
import { look } from './parts/look';

export default (
  <node name="battlePassGift">
    <Activity448BattlePassGift p_node={['pack0', 'pack1', 'pack2']} />
    <UnlockPacks classic look={look} onClose={call(Activity448BattlePassGift, 'onClose')} />
  </node>
);
