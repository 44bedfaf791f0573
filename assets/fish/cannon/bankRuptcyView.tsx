/*
 * Builds the notice that appears over the own cannon when the beans have run out. Two nodes share
 * the space: a plain hint to earn or buy more, and a relief offer with a button whose label is
 * bound as the time. The script receives the relief node both as something to hide and as the
 * holder of the animation.
 */
import { Glow, Icon, Outlined, TextButton, Title, Well } from '@game/assets/theme';
import { CannonBankRuptcyView } from '@game/client/handle/Game/cannon/relief/CannonBankRuptcyView';
import { Animation, call, type Clip, ease } from '@game/engine';

/**
 * Each curve ends on the value it starts with, so the loop has no visible jump. The keys are node
 * names inside the relief node.
 */
const READY: Clip = {
  name: 'ready',
  seconds: 1,
  loop: true,
  easing: ease.sineInOut,
  nodes: { glow: { opacity: [120, 255, 120] }, claim: { scale: [1, 1.07, 1] }, buoy: { angle: [-10, 10, -10] } },
};

// Above the barrel of the own cannon.
export default (
  <node name="bankRuptcyView" at={[0, 165]}>
    <CannonBankRuptcyView p_timeLb="time" p_getBtn="getRelief" p_hideNodeAry={['relief']} p_anim="relief" />
    <Well size={[340, 112]} />
    <node name="noRelief">
      <Icon picture="fish/gifts/relief/purse" side={84} at={[-114, 0]} />
      <Outlined text="领取奖励或充值后继续" fontSize={20} at={[46, -22]} />
    </node>
    <node name="relief">
      <Animation clips={[READY]} />
      <blocker name="plate" spriteFrame="theme/row-dark" size={[344, 116]} />
      <Glow at={[-114, 0]} size={[170, 170]} opacity={0} />
      <Icon name="buoy" picture="fish/gifts/relief/buoy" side={92} at={[-114, 0]} />
      <Outlined text="救济金" fontSize={20} at={[-114, -36]} />
      <node name="claim" at={[46, -20]}>
        <TextButton name="getRelief" size={[190, 54]} autoGrey onClick={call(CannonBankRuptcyView, 'click')}>
          <Outlined name="time" fontSize={28} at={[0, 3]} />
        </TextButton>
      </node>
    </node>
    <Title text="幸运豆用完啦" fontSize={26} at={[46, 28]} />
  </node>
);
