/*
 * Groups a coin explosion, fed a gold coin sprite as its prefab, with glints.
 */
import { CoinExplosionView } from '@game/client/handle/Game/effect/drop/CoinExplosionView';
import { Glints, GOLD_COIN } from '../texiao/parts/sprays';

export default (
  <node name="coingLight">
    <CoinExplosionView coinPrefab={<sprite name="coin" spriteFrame={GOLD_COIN} />} />
    <Glints burst={30} />
  </node>
);
