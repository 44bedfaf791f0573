/*
 * Holds what the six tabs of event 429 share: their numbers, the command and reply type of each
 * page, the views, the keys of the red dots and the event that switches tabs. A tab's number links
 * them, as it is the index both into the message map and into the list of dot keys. Pages look up
 * their own entry by it, and the hub takes the whole map.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';
import type { PassTipsData } from '../kit/ActivityBattlePassTips';

/**
 * The order counts: the values index Activity429RedType, whose length of 6 has to grow with a new
 * tab.
 */
export enum Activity429ViewEnum {
  QueQiao,
  Lottery,
  Task,
  BattlePass,
  Gift,
  Rank,
}

export const Activity429SubMsgMap = {
  [Activity429ViewEnum.QueQiao]: { cmdCode: CmdCode.QXQQH_MEET_PAGE, resp: buildProto.QiXiQueQiaoMeetPage },
  [Activity429ViewEnum.Lottery]: { cmdCode: CmdCode.QXQQH_XUN_BAO_PAGE, resp: buildProto.QiXiQueQiaoXunBaoPage },
  [Activity429ViewEnum.Task]: { cmdCode: CmdCode.QXQQH_TASK_PAGE, resp: buildProto.QiXiQueQiaoTaskPage },
  [Activity429ViewEnum.BattlePass]: { cmdCode: CmdCode.QXQQH_TOKEN_PAGE, resp: buildProto.QiXiQueQiaoTokenPage },
  [Activity429ViewEnum.Gift]: { cmdCode: CmdCode.QXQQH_LIBAO_PAGE, resp: buildProto.QiXiQueQiaoLibaoPage },
  [Activity429ViewEnum.Rank]: { cmdCode: CmdCode.QXQQH_RANK_PAGE, resp: buildProto.QiXiQueQiaoRankPage },
};

export const Activity429Config = {
  ACTIVITY_CODE: 429,
  ViewConfig: viewsIn('fish/activity/429', {
    RULE: typed<{ str: string }>({ name: 'ACTIVITY_429_RULE', file: 'rule' }),
    TASK: { name: 'ACTIVITY_429_TASK', file: 'task' },
    BATTLEPASS: { name: 'ACTIVITY_429_BATTLEPASS', file: 'battlePass' },
    BATTLEPASSTIPS: typed<PassTipsData>({ name: 'BATTLEPASSTIPS', file: 'battlePassTips' }),
    RANK: { name: 'ACTIVITY_429_RANK', file: 'rank' },
    QUEQIAO: { name: 'ACTIVITY_429_QUEQIAO', file: 'queqiao' },
    GIFT: { name: 'ACTIVITY_429_GIFT', file: 'gift' },
    LOTTERY: { name: 'ACTIVITY_429_lottery', file: 'lottery' },
  }),
  /** How an award pop-up shows the chances to hunt for treasure. */
  XUNBAOYUPROP: { ICON: '/fish/activity/429/xunbaozhiicon', NAME: '寻宝次数' },
  /** Asks the hub for another tab. */
  SwitchToTag: '429SwitchToTag',
  TIPSPOS: { x: 630, y: 550 },
} as const;

/** By tab. */
export const Activity429RedType = Array.from({ length: 6 }, (_, tab) => `ACT_429:rp${tab}`);

/**
 * Gives the switch event its argument type, so that emitting it with anything but a tab fails to
 * compile. A computed key in an interface must have a literal type, which is why the config needs
 * its `as const`.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity429Config.SwitchToTag]: [tab: Activity429ViewEnum];
  }
}
