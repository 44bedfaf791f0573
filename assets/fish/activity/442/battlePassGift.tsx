/*
 * Hands the three pack nodes to the script by name and lets the shared unlock panel draw them,
 * with this event's bonus cell and a close button that calls the script.
 */
import { Activity442BattlePassGift } from '@game/client/handle/layerScript/Activity/442/Activity442BattlePassGift';
import { call } from '@game/engine';
import { UnlockPacks } from '../kit/parts/unlock';
import { BonusCell } from './parts/BonusCell';
import { look } from './parts/look';

export default (
  <node name="battlePassGift">
    <Activity442BattlePassGift p_node={['pack0', 'pack1', 'pack2']} />
    <UnlockPacks
      classic
      look={look}
      cell={<BonusCell side={58} />}
      onClose={call(Activity442BattlePassGift, 'onClose')}
    />
  </node>
);
