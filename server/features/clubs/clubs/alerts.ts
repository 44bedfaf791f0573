import { CmdCode } from '@game/common/proto';
import { ClubRoom } from './Clubs';

/** What calls players to a boss. */
export interface Alert {
  cmd: number;
  serverId: number;
  tips: string;
}

export const WAR_ALERT: Alert = {
  cmd: CmdCode.LABOUR_UNION_BOSS_BEGIN,
  serverId: ClubRoom.BOSS_WAR,
  /** The title, and two paragraphs. */
  tips: JSON.stringify([
    '圣兽已降临',
    '狮王闯入了俱乐部的海域，成员们正在集结！',
    '限时15分钟，伤害越高，奖励越丰厚。',
  ]),
};

export const WORLD_BOSS_ALERT: Alert = {
  cmd: CmdCode.LABOUR_UNION_WBOSS_BEGIN,
  serverId: ClubRoom.WORLD_BOSS,
  tips: '世界BOSS已现身！',
};
