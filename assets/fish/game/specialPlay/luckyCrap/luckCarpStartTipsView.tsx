/*
 * Offers the choice before the dice play: take the reward now through closeClick, or go for double
 * through startGame. The script gets the multiple's digits and the countdown text by node name.
 */
import { Digits, Outlined, Rays, TextButton } from '@game/assets/theme';
import { luckyCarpStartTipsScript as StartTips } from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpStartTipsScript';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { call } from '@game/engine';
import { Bobbing, CountDownLine } from '../parts/pieces';
import { ART } from './parts/places';

/**
 * The multiple is blank until it is filled in. The name countDown belongs to a node inside
 * CountDownLine, so it can't be changed here alone. Bobbing sets y and angle but not x, so one
 * value of 90 suits both carps and the die.
 */
export default (
  <node name="luckCarpStartTipsView">
    <StartTips p_multipleLb="multiple" p_cutDowntipsLb="countDown" />
    <TimerUtile />
    <Rays size={[620, 620]} at={[0, 80]} opacity={130} />
    <sprite spriteFrame={`${ART}title`} at={[0, 230]} scale={1.15} />
    {['redCarp', 'blueCarp'].map((carp, i) => (
      <sprite spriteFrame={ART + carp} at={[i ? 220 : -220, 90]}>
        <Bobbing y={90} />
      </sprite>
    ))}
    <sprite spriteFrame={`${ART}lit5`} at={[0, 90]}>
      <Bobbing y={90} />
    </sprite>
    <sprite spriteFrame="fish/texiao/band" size={[820, 116]} at={[0, -58]}>
      <Digits name="multiple" tone="gold" text="" fontSize={54} at={[0, 20]} />
      <Outlined text="猜中骰子奖励翻倍，猜错奖励清零" fontSize={25} at={[0, -34]} />
    </sprite>
    <TextButton
      name="giveUp"
      text="直接领取"
      tone="gold"
      size={[220, 72]}
      at={[-135, -175]}
      onClick={call(StartTips, 'closeClick')}
    />
    <TextButton name="start" text="挑战翻倍" size={[220, 72]} at={[135, -175]} onClick={call(StartTips, 'startGame')} />
    <CountDownLine at={[0, -242]} />
  </node>
);
