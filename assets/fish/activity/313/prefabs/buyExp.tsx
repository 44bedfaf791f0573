/*
 * Offers experience pills in the shared purchase panel, without `onProp`, so the picture takes no
 * touches.
 */
import { ShanHaiBuyExpTIps } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiBuyExpTIps';
import { props } from '@game/common/props/demonHunt';
import { Offer, OFFER_NODES } from '../parts/popUps';

export default (
  <node name="buyExp">
    <ShanHaiBuyExpTIps {...OFFER_NODES} />
    <Offer title="购买经验丹" prop={props.PILL} />
  </node>
);
