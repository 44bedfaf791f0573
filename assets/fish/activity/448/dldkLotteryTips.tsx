/*
 * Announces a new floor: a dimmed blocker, a glow, the coin with a hero on it, and the notice
 * below. The hero has no picture of its own here and is handed to the script by name. It is a
 * child of the coin, so it moves and scales with it.
 */
import { Dim } from '@game/assets/theme';
import { Activity448LotteryDldkTips } from '@game/client/handle/layerScript/Activity/448/Activity448LotteryDldkTips';
import { look } from './parts/look';

export default (
  <node name="dldkLotteryTips">
    <Activity448LotteryDldkTips p_zi="text" p_tu="picture" p_bg="ground" p_hero="hero" />
    <blocker>
      <Dim />
    </blocker>
    <sprite name="ground" spriteFrame={`${look}/heartGlow`} scale={2} />
    <sprite name="picture" spriteFrame={`${look}/look/token`} at={[0, 10]}>
      <sprite name="hero" at={[0, 10]} scale={1.2} />
    </sprite>
    <sprite name="text" spriteFrame={`${look}/upFloor`} at={[0, -160]} />
  </node>
);
