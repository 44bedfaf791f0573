import { CannonChengHao } from '@game/client/handle/Game/cannon/CannonChengHao';
import type { Children } from '@game/engine';
import { PlayerPanel } from './PlayerPanel';

const inBothPanels = (name: string) => [`bottomInfo/${name}`, `topInfo/${name}`];

/** What every make of seat binds. */
export const SEAT_FIELDS = {
  vipImage: Array.from({ length: 11 }, (_, level) => `fish/common2/vip/vip${level}`),
  headSprite: inBothPanels('head'),
  headBorderSprite: inBothPanels('border'),
  levelLabel: inBothPanels('levelTag/level'),
  nickNameLabel: inBothPanels('nickName'),
  vipSprite: inBothPanels('vip'),
  scoreLabel: inBothPanels('score'),
  levelProgressBar: inBothPanels('exp'),
  bottomInfoNode: 'bottomInfo',
  topInfoNode: 'topInfo',
  cannonNode: 'cannonNode',
  p_bankRuptcy: 'bankRuptcy',
};

/** These cannons all turn about the seat's anchor, and their barrels are of one length. */
export const FROM_THE_ANCHOR = { _firePosMap: {}, _fireCannonPosMap: {} };

/** A seat around its script. Its origin is the cannon's pivot. */
export const Seat = ({ children, standIns }: { children?: Children; standIns?: Children }) => (
  <node name="seat">
    {children}
    <node name="cannonNode">{standIns}</node>
    <PlayerPanel name="bottomInfo" at={[-250, 10]} isOwn />
    <PlayerPanel name="topInfo" at={[250, -10]} />
    <node name="title">
      <CannonChengHao p_bChBox="../bottomInfo/titleFrame" p_tChBox="../topInfo/titleFrame" />
    </node>
    <node name="bankRuptcy" zIndex={10} />
  </node>
);
