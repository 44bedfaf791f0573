/*
 * Shows the result of an upgrade over the whole screen. The root is itself a button of backdrop
 * size, so a tap anywhere calls onClickClose. It holds a star page and a level page in the same
 * area.
 */
import { BACKDROP_SIZE, Outlined, Rays, Title } from '@game/assets/theme';
import { ShenQiTipsView as View } from '@game/client/handle/layerScript/shenQi/ShenQiTipsView';
import { call } from '@game/engine';
import { RES } from '../parts/look';
import { Plaque, Seal, Stars } from '../parts/pieces';

/**
 * Neither page is hidden here, and activated and starred overlap exactly, so the choice is left to
 * the script. The order in p_showNode matters, since the arrays carry no other labels.
 */
export default (
  <button name="ShenQiTipsView" size={BACKDROP_SIZE} dips={false} onClick={call(View, 'onClickClose')}>
    <View
      p_showNode={['starPage', 'levelPage']}
      p_levelLbAry={['before', 'after']}
      p_hhcgTitle={['activated', 'starred']}
    />
    <Rays size={[600, 600]} />
    <Seal />
    <Plaque size={[460, 120]} at={[0, -30]} />
    <node name="starPage">
      <sprite name="activated" spriteFrame={`${RES}activated`} at={[0, 90]} />
      <sprite name="starred" spriteFrame={`${RES}starred`} at={[0, 90]} />
      <Stars side={72} at={[0, -28]} />
    </node>
    <node name="levelPage">
      <sprite spriteFrame={`${RES}levelled`} at={[0, 90]} />
      <Outlined text="等级" fontSize={36} at={[-150, -28]} />
      <Outlined name="before" fontSize={56} at={[-50, -28]} />
      <sprite spriteFrame="theme/right" size={[56, 56]} at={[36, -28]} />
      <Title name="after" fontSize={72} at={[130, -28]} />
    </node>
    <Outlined text="点击任意位置继续" at={[0, -250]} />
  </button>
);
