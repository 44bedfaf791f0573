import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';

/** A few coins that hop out of a tile of the hall. */
export default (
  <node name="fish_coin_more_01">
    <CoinFountain
      node={{ size: [110, 8] }}
      spriteFrame="theme/coin"
      rate={3}
      speed={[130, 230]}
      direction={[50, 130]}
      diameter={[12, 22]}
      gravity={340}
    />
  </node>
);
