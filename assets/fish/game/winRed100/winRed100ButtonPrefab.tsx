/*
 * Lays out the event's button inside a room: a packet that opens the draw layer, a status line
 * below it and a balance pill that toggles a short explanation. The script switches between three
 * status nodes and fills in the labels. The light and the details start hidden.
 */
import { Bar, colors, Icon, Outlined } from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { winRed100StatusButton as StatusButton } from '@game/client/handle/Game/winRed100/winRed100StatusButton';
import { call } from '@game/engine';
import { RES } from './parts/look';

/**
 * Used for both the bar's width and the spark's origin, so the two have to change together.
 */
const BAR = 96;

/**
 * The three status nodes overlap, and collecting alone starts visible. The spark's parent sits at
 * -48, the bar's left end, so an x of 0 to 96 inside it covers the bar from empty to full. The
 * details hang inside the toggle button, just under the balance.
 */
export default (
  <node name="winRed100Button">
    <StatusButton
      statusList={['collecting', 'ready', 'over']}
      progress="bar"
      particleNode="spark"
      drawNeedLabel="shots"
      animationNode="light"
      moneyLabel="balance/money"
      detailsNode="details"
    />
    <node name="light" active={false}>
      <TurningLight side={170} color="#ffd84a" />
    </node>
    <button
      name="openDraw"
      spriteFrame={`${RES}packet`}
      size={[70, 94]}
      onClick={call(StatusButton, 'onClickOpenDrawLayer')}
    />
    <node name="collecting" at={[0, -56]}>
      <Outlined text="还需" fontSize={18} at={[0, 38]} />
      <Bar name="bar" tone="gold" dark padding={0} size={[BAR, 22]} />
      <node at={[-BAR / 2, 0]}>
        <Icon name="spark" picture="theme/sparkle" side={30} />
      </node>
      <Outlined name="shots" fontSize={18} size={[56, 22]} at={[-12, 0]} />
      <Outlined text="发" fontSize={18} at={[28, 0]} />
    </node>
    <Outlined name="ready" text="抽红包" fontSize={24} color={colors.gold} at={[0, -52]} active={false} />
    <Outlined name="over" text="已抽完" at={[0, -52]} active={false} />
    <button name="toggle" size={[110, 40]} at={[0, -92]} onClick={call(StatusButton, 'onClickShowAndHideDetails')}>
      <sprite name="balance" spriteFrame="theme/pill" size={[110, 32]}>
        <Outlined name="money" color={colors.gold} size={[96, 28]} />
      </sprite>
      <sprite name="details" spriteFrame={`${RES}table`} size={[170, 76]} at={[0, -22]} active={false}>
        <Outlined text={'开炮攒进度抽红包\n余额可兑换道具'} fontSize={18} lineHeight={26} />
      </sprite>
    </button>
  </node>
);
