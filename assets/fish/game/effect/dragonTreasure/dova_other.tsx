/*
 * A small banner saying that the other player is hunting for treasure, with a dragon bobbing
 * beside the text.
 */
import { Title } from '@game/assets/theme';
import { SHOW_ART } from '@game/assets/UI1/parts/show';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * Starts and ends at 0, so the loop has no jump. The animation hangs on the banner because
 * "dragon" is looked up from there.
 */
const BOB: Clip = {
  name: 'bob',
  seconds: 1.4,
  loop: true,
  easing: ease.sineInOut,
  nodes: { dragon: { y: [0, 8, 0] } },
};

export default (
  <node name="dova_other">
    <sprite name="banner" spriteFrame="fish/texiao/band" size={[380, 52]}>
      <Animation clips={[BOB]} />
      <sprite name="dragon" spriteFrame={`${SHOW_ART}figure-dragon`} at={[-120, 0]} />
      <Title text="对方正在龙宫寻宝" fontSize={24} at={[26, 0]} />
    </sprite>
  </node>
);
