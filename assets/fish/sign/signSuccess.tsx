/*
 * Shows the reward after signing in, with notes on the VIP multiple and buttons to confirm or to
 * go to the first recharge. Pieces that replace each other share a position, and the plainer
 * choice is the one active at the start.
 */
import { Card, colors, Outlined, Rich, TextButton } from '@game/assets/theme';
import { SignInAwardView } from '@game/client/handle/layerScript/sign/SignInAwardView';
import { call } from '@game/engine';

/**
 * The level and ratio arguments are node names whose text is set later; words alone is displayed
 * as given.
 */
const Multiple = ({ name, level, ratio, words }: Record<'name' | 'level' | 'ratio' | 'words', string>) => (
  <layout name={name} gap={6}>
    <Outlined name={level} fontSize={26} color={colors.gold} />
    <Outlined text={words} fontSize={24} />
    <Outlined name={ratio} fontSize={28} color={colors.gold} />
    <Outlined text="倍" fontSize={24} />
  </layout>
);

/**
 * There are two confirm buttons with the same handler. The centred one stands alone, while btn_yes
 * moves left to make room for btn_hssb, so show either the centred button or the pair.
 */
export default (
  <node name="signSuccess">
    <SignInAwardView />
    <Card tone="blue" size={[560, 460]} at={[0, -14]} />
    <node name="iconNode" at={[0, 80]} />
    <sprite spriteFrame="fish/sign/res/signed" at={[0, 214]} />
    <node at={[0, -66]}>
      <Multiple name="spr_vip_tips" level="lb_vip" ratio="lb_ratio" words="可领" />
      <node name="newSignTipNode" active={false}>
        <Multiple name="current" level="newSignTipCurrVipLevel" ratio="newSignTipCurrVipRatio" words="已领" />
        <layout name="newSignTipNextNode" gap={6} at={[0, -40]}>
          <Outlined name="newSignTipNextVipLevel" fontSize={24} color={colors.gold} />
          <Rich
            name="newSignTipNextVipRatio"
            font="font/display"
            fontSize={24}
            outline={colors.night}
            outlineWidth={2}
          />
        </layout>
      </node>
    </node>
    <node at={[0, -176]}>
      <TextButton
        name="btn_hssb"
        tone="gold"
        text="首充领双倍"
        size={[210, 60]}
        at={[120, 0]}
        active={false}
        onClick={call(SignInAwardView, 'onBtnFirstCharge')}
      />
      <TextButton name="btn_yes" text="确定" at={[-130, 0]} active={false} onClick={call(SignInAwardView, 'onBtnOk')} />
      <TextButton name="btn_yes_center" text="确定" onClick={call(SignInAwardView, 'onBtnOk')} />
    </node>
  </node>
);
