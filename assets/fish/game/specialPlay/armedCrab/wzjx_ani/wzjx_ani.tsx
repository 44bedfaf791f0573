/*
 * Lays out the wheel that draws one of the two cannons: a strip slides behind a masked window in
 * the casing, and the lottery script moves it and plays the clips. The strip starts at -230, so
 * `power` at 230 shows in the middle, while `free` at -101 lands at -331, well outside the mask's
 * half width of 143.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow, Rays } from '@game/assets/theme';
import { armedCrablotteryScript as Lottery } from '@game/client/handle/Game/miniGames/armedCrab/armedCrablotteryScript';
import { Animation } from '@game/engine';
import { Bobbing, selfClip } from '../../parts/pieces';
import { ART } from '../parts/gear';

/** Where the strip brings its target to rest, and half of the strip's length. */
const [WINDOW_X, APART] = [230, 331];

/**
 * The order of nodes is the order of painting: the casing covers the crab's lower part, and the
 * rays lie behind the cannons while the blink lies over them. Both lights sit in the strip, so
 * they move and are clipped with it. `fly` stands outside the mask, or its drop to -220 would be
 * cut off at the window.
 */
export default (
  <node name="crabWheel">
    <Lottery
      p_anim="machine"
      p_cannonAry={['power', 'free']}
      p_blinkLight="blink"
      p_flyLight="fly"
      p_binkLightMask="chosen"
    />
    <node name="machine">
      <Animation clips={[selfClip('open', 0.5, { scale: [0, 1.15, 1] })]} />
      <sprite name="crab" spriteFrame={`${ART}crab`} at={[0, 176]} scale={0.9}>
        <Bobbing y={176} />
      </sprite>
      <sprite name="casing" spriteFrame={`${ART}casing`} />
      <mask name="window" size={[286, 180]}>
        <node name="strip" at={[-WINDOW_X, 0]}>
          <Rays name="chosen" size={[340, 340]} degreesPerSecond={90} active={false} />
          {['power', 'free'].map((cannon, i) => (
            <sprite name={cannon} spriteFrame={ART + cannon} at={[WINDOW_X - i * APART, 0]}>
              <sprite spriteFrame={`${ART}spacer`} at={[APART / 2, 0]} />
            </sprite>
          ))}
          <Glow name="blink" size={[300, 260]} blend="add" opacity={0}>
            <Animation clips={[selfClip('blink', 1, { opacity: [0, 200, 0, 200, 0, 200, 0] })]} />
          </Glow>
        </node>
      </mask>
    </node>
    <Glow name="fly" size={[200, 200]} blend="add" active={false}>
      <Animation clips={[selfClip('fly', 0.45, { y: [0, 30, -220], scale: [0.5, 1.3, 0.7] })]} />
      <Glints rate={70} speed={[40, 220]} />
    </Glow>
  </node>
);
