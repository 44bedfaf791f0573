/*
 * Lays out the information panel of a player, in one form for the own seat and one for the other.
 * The seat's bindings reach into it by child name, such as score or levelTag/level, so a renamed
 * child has to be renamed there too. It starts inactive, and the buttons call straight into the
 * seat's script.
 */
import { Bar, colors, Digits, Icon, LEFT, Outlined, RedDot, SignButton } from '@game/assets/theme';
import { SeatBase } from '@game/client/handle/Game/cannon/SeatBase';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type Pair } from '@game/engine';

/**
 * Head, border, title frame and report button share this centre, and the level tag and red dot
 * take their x from it: the dot sits at -96 + 24 = -72. The own score is 116 wide around x 29 and
 * so ends at 87, just short of the pay button, whose left edge is at 88.
 */
const HEAD_AT: Pair = [-96, 2];

/** Head, level, name, VIP badge and score. The own panel has a button to buy more; the other's head reports its player. */
export const PlayerPanel = ({ name, at, isOwn }: { name: string; at: Pair; isOwn?: boolean }) => (
  <node name={name} at={at} active={false}>
    <sprite name="back" spriteFrame="fish/cannon/panel" size={[216, 62]} at={[16, 0]} />
    <Outlined name="nickName" fontSize={18} anchor={LEFT} size={[120, 22]} at={[-58, 17]} />
    <sprite name="vip" size={[56, 24]} sizeMode="contain" at={[92, 18]} />
    <sprite name="purse" spriteFrame="fish/cannon/purse" size={[176, 28]} at={[30, -9]} />
    <Icon name="coin" picture="theme/coin" side={28} at={[-46, -9]} />
    <Digits name="score" tone="gold" fontSize={24} size={[isOwn ? 116 : 136, 28]} at={[isOwn ? 29 : 41, -9]} />
    {isOwn && <SignButton name="pay" sign="plus" side={32} at={[104, -10]} onClick={call(SeatBase, 'callPay')} />}
    <Bar
      name="exp"
      barFrame="fish/cannon/expFill"
      spriteFrame="fish/cannon/expTrack"
      padding={0}
      size={[170, 4]}
      at={[29, -26]}
    />
    <sprite name="head" spriteFrame="fish/personal_data/res/touxiang_0" size={[52, 52]} at={HEAD_AT} />
    <sprite name="border" spriteFrame="fish/cannon/headBox/0_1" scale={0.53} at={HEAD_AT} />
    <node name="titleFrame" at={HEAD_AT} />
    <sprite name="levelTag" spriteFrame="fish/cannon/levelTag" at={[HEAD_AT[0], -21]}>
      <Outlined name="level" text="1" fontSize={18} color={colors.white} at={[8, 1]} size={[24, 20]} />
    </sprite>
    {isOwn && (
      <RedDot name="CANNONHEADBORDER" at={[HEAD_AT[0] + 24, 24]} scale={0.8}>
        <RedPointScript />
      </RedDot>
    )}
    {!isOwn && <button name="report" size={[56, 56]} at={HEAD_AT} onClick={call(SeatBase, 'reportClick')} />}
  </node>
);
