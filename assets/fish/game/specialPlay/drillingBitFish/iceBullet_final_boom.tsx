/*
 * Builds the drill's final blast: a ring that spreads and fades, a flash, flames and coins.
 */
import { CoinFountain, Flames } from '@game/assets/fish/texiao/parts/sprays';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The flash stays opaque while it swells to 4, then shrinks and fades, so it ends with the ring at
 * opacity 0.
 */
const BOOM: Clip = {
  name: 'boom',
  seconds: 1.1,
  easing: ease.quadOut,
  nodes: { wave: { scale: [0.2, 7], opacity: [255, 0] }, flash: { scale: [1, 4, 2], opacity: [255, 255, 0] } },
};

export default (
  <node name="drillBlast">
    <node name="boom">
      <Animation clips={[BOOM]} />
      <sprite name="wave" spriteFrame="fish/texiao/ring" color="#8fe6ff" blend="add" />
      <Flames burst={28} />
      <sprite name="flash" spriteFrame="fish/texiao/flash" blend="add" />
      <CoinFountain burst={24} life={[0.7, 1]} />
    </node>
  </node>
);
