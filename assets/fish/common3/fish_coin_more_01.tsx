import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';

/** A few coins that hop out of a tile of the hall, too low to cover its title. */
export default (
  <node name="fish_coin_more_01">
    <CoinFountain
      node={{ size: [110, 8] }}
      spriteFrame="theme/coin"
      rate={3}
      life={[0.5, 0.8]}
      speed={[90, 140]}
      direction={[60, 120]}
      diameter={[12, 22]}
      gravity={340}
    />
  </node>
);
