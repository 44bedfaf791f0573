/*
 * Describes the chat channels and decides, from the configuration and the player's level and vip,
 * whether one may be used. The chat view asks both when a channel is picked and when a text is
 * sent.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ChatChannel } from '@game/common/data/chat';

interface Channel {
  name: string;
  button: string;
  /** The channel's key in the configuration's "chatVipLimit". */
  vipKey?: string;
}

export const { DESK: _deskChannelId, ROOM: _roomChannelId, CLUB: _clubChannelId } = ChatChannel;

export const CHANNELS: Readonly<Record<number, Channel>> = {
  [_deskChannelId]: { name: '同桌', button: 'fish/chat/btn_tongzhuo', vipKey: 'desk' },
  [_roomChannelId]: { name: '房间', button: 'fish/chat/btn_fangjian', vipKey: 'room' },
  [_clubChannelId]: { name: '俱乐部', button: 'fish/chat/btn_club' },
};

/** Why the player may not use the channel; null when he may. */
export function checkDeskAndRoomSendLimit(channel: number): string | null {
  // The channel must have an entry in CHANNELS, or this throws.
  const { name, vipKey } = CHANNELS[channel];
  const { level, newUserMemberOrder: vip } = GameUtil.userInfo;
  // The order matters, as the first broken rule is the one named.
  const rules: [what: string, owned: number, needed: unknown][] = [
    ['Vip', vip, vipKey && GameUtil.getClientNeedJson('chatVipLimit')?.[vipKey]],
    ['等级', level, GameUtil.getValForKey(`${channel}_levelLimit`)],
    ['Vip', vip, GameUtil.getValForKey(`${channel}_vipLimit`)],
  ];
  // A limit that is undefined becomes NaN, and no number is less than NaN, so the rule holds.
  const broken = rules.find(([, owned, needed]) => owned < Number(needed));
  return broken ? `使用${name}频道需${broken[0]}${broken[2]}` : null;
}
