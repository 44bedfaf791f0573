import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { ActRedFirstShowList } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type HuaDanDuoBaoResp, type HuaDanHuaDanFireResp } from '@game/common/proto';
import { views } from './views';

const FOLDER = '/fish/activity/323/';
const ACT_RED_NAME = 'ACT_323';

/** The pages, in the order of their tabs. */
export enum ActType {
  /** The blessing of the five regions. */
  JU_GUO_HUAN_QING,
  /** The fireworks. */
  GONG_QING_HUA_DAN,
  GUO_QING_REN_WU,
  /** The express gifts. */
  DONG_FENG_KUAI_DI,
  /** The medal wheel. */
  XUN_ZHANG_DUO_BAO,
  GUO_QING_PAI_HANG,
}

const pageRow = (name: string, file: string, cmd: number, resp: NonNullable<PageReply['resp']>) => ({
  name,
  cmd,
  resp,
  path: `${FOLDER}${file}_323`,
});

/** For each region the pictures of its four colours. */
const coloursOf = (region: string) => [1, 2, 3, 4].map(stage => `${region}_0${stage}`);

/** The national-day celebration. */
export const GuoQingView323 = {
  MainView: views.ACTIVITY_323,
  RuleView: views.GUO_QING_RULE_VIEW_323,
  JGHQRankView: views.JGHQ_RANK_VIEW_323,
  /** The pages raise the requests; the hub sends them, and hands back the replies. */
  ActEvent: {
    REQ_GUOQING_DATA_323: 'req_guoqing_data_323',
    RECV_GUOQING_DATA_323: 'recv_guoqing_data_323',
    REQ_GUOQING_ZHUFU_323: 'req_guoqing_zhufu_323',
    REQ_HUADAN_FIRE_323: 'req_huadan_fire_323',
    RECV_HUADAN_FIRE_323: 'recv_huadan_fire_323',
    REQ_RENWU_REWARD_323: 'req_renwu_reward_323',
    REQ_XUNZHANG_DUOBAO_323: 'req_xuanzhang_duobao_323',
    RECV_XUNZHANG_DUOBAO_323: 'recv_xunzhang_duobao_323',
  },
  ActType,
  ActViewParam: [
    pageRow('JU_GUO_HUAN_QING', 'juguohuanqing', CmdCode.HUA_DAN_HUAN_QING_PAGE, buildProto.HuaDanHuanQingPageResp),
    pageRow('GONG_QING_HUA_DAN', 'gongqinghuadan', CmdCode.HUA_DAN_HUA_DAN_PAGE, buildProto.HuaDanHuaDanPageResp),
    pageRow('GONG_QING_REN_WU', 'guoqingrenwu', CmdCode.HUA_DAN_TASK_PAGE, buildProto.HuaDanTaskPageResp),
    pageRow('DONG_FENG_KUAI_DI', 'dongfengkuaidi', CmdCode.HUA_DAN_KUAI_DI_PAGE, buildProto.HuaDanKuaiDiPageResp),
    pageRow('XUN_ZHANG_DUO_BAO', 'xunzhangduobao', CmdCode.HUA_DAN_DUO_BAO_PAGE, buildProto.HuaDanDuoBaoPageResp),
    pageRow('GUO_QING_PAI_HANG', 'guoqingpaihang', CmdCode.HUA_DAN_RANK_PAGE, buildProto.HuaDanRankPageResp),
  ],
  /** By region id, less 1. */
  AreaName: ['东部地区', '西部地区', '南部地区', '北部地区', '中部地区'],
  SprAreaPath: `${FOLDER}juguohuanqing/`,
  SprFrameAreaName: ['dongbu', 'xibu', 'nanbu', 'beibu', 'zhongbu'].map(coloursOf),
  /** The medals of the first three places. */
  SprFrameRankName: ['paiming1', 'paiming2', 'paiming3'],
  FireType: { NORMAL: 1, GUOQING: 2 },
  /** The red points of its pages, which show until each page has been opened. */
  RedType: Object.keys(ActRedFirstShowList).filter(key => key.startsWith(`${ACT_RED_NAME}:`)),
  ACT_RED_TYPE: 323,
  ACT_RED_NAME,
} as const;

const { ActEvent } = GuoQingView323;

declare module '@game/engine' {
  interface GlobalEvents {
    [ActEvent.REQ_GUOQING_DATA_323]: [page: ActType];
    [ActEvent.RECV_GUOQING_DATA_323]: [page: ActType, reply: unknown];
    [ActEvent.REQ_GUOQING_ZHUFU_323]: [areaId: number, count: number];
    [ActEvent.REQ_HUADAN_FIRE_323]: [kind: number, count: number];
    [ActEvent.RECV_HUADAN_FIRE_323]: [reply: HuaDanHuaDanFireResp];
    [ActEvent.REQ_RENWU_REWARD_323]: [taskId: number];
    [ActEvent.REQ_XUNZHANG_DUOBAO_323]: [draws: number];
    [ActEvent.RECV_XUNZHANG_DUOBAO_323]: [reply: HuaDanDuoBaoResp];
  }
}
