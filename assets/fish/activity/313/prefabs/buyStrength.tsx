/*
 * Offers strength in the shared purchase panel; here `onProp` is given, so touching the picture
 * calls the script's `onTipClick`.
 */
import { ShanHaiBuyStrength } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiBuyStrength';
import { props } from '@game/common/props/demonHunt';
import { call } from '@game/engine';
import { Offer, OFFER_NODES } from '../parts/popUps';

export default (
  <node name="buyStrength">
    <ShanHaiBuyStrength {...OFFER_NODES} />
    <Offer title="补充体力" prop={props.STRENGTH} onProp={call(ShanHaiBuyStrength, 'onTipClick')} />
  </node>
);
