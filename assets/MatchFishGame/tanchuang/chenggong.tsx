/*
 * Announces a win in a jackpot race: the score on a red card, with rays behind it and coins thrown
 * up around it.
 */
import { Card, Digits, Icon, Rays } from '@game/assets/theme';
import { Animation, Particles } from '@game/engine';
import { RES } from '../parts/racers';
import { VERDICT } from '../parts/verdict';

/**
 * The scale of 0 hides everything until VERDICT's first scale key at one second; without it the
 * card could show too early.
 */
export default (
  <node name="chenggong" scale={0}>
    <Animation clips={[VERDICT]} />
    <Rays size={[640, 640]} />
    <node>
      <Particles
        spriteFrame="theme/coin"
        rate={24}
        speed={[400, 640]}
        direction={[40, 140]}
        gravity={800}
        life={[1.2, 1.6]}
        diameter={[28, 44]}
      />
    </node>
    <Card name="Node_1" tone="red" size={[480, 170]} at={[0, -10]}>
      <sprite spriteFrame={`${RES}/UI/success`} at={[0, 80]} />
      <Icon picture="theme/coin" side={64} at={[-170, -14]} />
      <Digits name="awardScore" tone="gold" fontSize={70} size={[320, 80]} at={[36, -14]} />
    </Card>
  </node>
);
