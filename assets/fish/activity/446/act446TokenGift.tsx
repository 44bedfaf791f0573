/*
 * Pairs the token pack panel with its controller, which also handles the panel's close button
 * through clickCloseCb.
 */
import { Activity446TokenGift } from '@game/client/handle/layerScript/Activity/446/Activity446TokenGift';
import { call } from '@game/engine';
import { UnlockPacks } from '../kit/parts/unlock';
import { look } from './parts/look';

export default (
  <node name="act446TokenGift">
    <Activity446TokenGift />
    <UnlockPacks look={look} onClose={call(Activity446TokenGift, 'clickCloseCb')} />
  </node>
);
