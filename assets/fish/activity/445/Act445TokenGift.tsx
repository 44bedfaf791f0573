/*
 * Offers the packs that unlock the pass, in the terse form of UnlockPacks, and hands closing to
 * Act445TokenGift.
 */
import { Act445TokenGift } from '@game/client/handle/layerScript/Activity/445/Act445TokenGift';
import { call } from '@game/engine';
import { UnlockPacks } from '../kit/parts/unlock';
import { look } from './parts/look';

export default (
  <node name="act445TokenGift">
    <Act445TokenGift />
    <UnlockPacks terse look={look} onClose={call(Act445TokenGift, 'clickCloseCb')} />
  </node>
);
