/*
 * Lays out the daily top-up popup, a framed panel with a figure, an added amount and a confirm
 * button. The p_ values on View are names of nodes further down, which is how the script reaches
 * them, so a node can only be renamed together with its p_ value. The frame's close control and
 * the confirm button both call onClickClose.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon, LEFT, Rich, Text, TextButton, Title } from '@game/assets/theme';
import { ShenQiLoginView as View } from '@game/client/handle/layerScript/shenQi/ShenQiLoginView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { look, RES } from '../parts/look';

/**
 * Nodes such as about, props, beans and added carry no text here and stay blank until it is
 * supplied at run time.
 */
export default (
  <node name="ShenQiLoginView">
    <View
      p_sqInfoLb="about"
      p_leftInfoLb="props"
      p_rightInfoLb="beans"
      p_addScore="added"
      p_addScoreTipsNode="addedTip"
    />
    <DestroyUnLockPopViewList />
    <EventPanel look={look} title="每日补足" size={[780, 460]} onClose={call(View, 'onClickClose')}>
      <Rich name="about" fontSize={22} wrap={false} at={[0, 146]} />
      <sprite spriteFrame={`${RES}figure4`} at={[-210, -10]} />
      <Text name="props" fontSize={24} anchor={LEFT} at={[-50, 80]} />
      <Text name="beans" fontSize={24} anchor={LEFT} at={[-50, 38]} />
      <Icon picture="theme/coin" side={56} at={[-22, -30]} />
      <Title name="added" fontSize={52} size={[170, 64]} anchor={LEFT} at={[16, -30]} />
      <Text name="addedTip" text="已为您补足" anchor={LEFT} at={[196, -34]} />
      <TextButton text="收下" at={[110, -126]} onClick={call(View, 'onClickClose')} />
    </EventPanel>
  </node>
);
