import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode, type HaiShenTaskPageResp } from '@game/common/proto';

/** The tapped stop of the voyage, as the page knew it. */
export interface TappedStop {
  maininfo: HaiShenTaskPageResp;
  itemindex: number;
  /** When its time runs out, in seconds since 1970. */
  endstamptime: number;
}

export const SeaGodViewConstantVals = viewsIn('fish/activity/321/prefabs', {
  /** Its data is the rule's text. */
  RuleLayer: typed<string>({ name: 'SEA_GOD_ROAD_RULE', file: 'seagod_rule' }),
  /** Its result is the id of the task to claim, if any. */
  TaskDetailLayer: typed<TappedStop, number | undefined>({
    name: 'SEA_GOD_ROAD_TASK_DETAIL',
    file: 'hanghairenwu/seagod_task_detail',
  }),
  seaGodWishLayer: 'haishenxuyuan/haishenxuyuan',
  LuckyFuCaiLayer: { name: 'XINGYUNFUCAI', file: 'xingyunfucai/xingyunfucai' },
  NameListLayer: { name: 'XINGYUNFUCAI_MINGDAN', file: 'xingyunfucai/mingdan' },
});

/** The place of a tab, of its page among the hub's prefabs, and of its flag on the main page. */
export enum SeaGodSubContentIndex {
  OpenManual,
  Manual,
  TreasureHunting,
  Task,
  HaiShenXuYuan,
  XingYunFuCai,
  GiftPackage,
}

const Tab = SeaGodSubContentIndex;

export const SeaGodRoadMsgMap = {
  [Tab.OpenManual]: { cmdCode: CmdCode.HAI_SHEN_SHOU_CE_PAGE, resp: buildProto.HaiShenShouCePageResp },
  [Tab.Manual]: { cmdCode: CmdCode.HAI_SHEN_SHENG_JI_PAGE, resp: buildProto.HaiShenShengJiPageResp },
  [Tab.TreasureHunting]: { cmdCode: CmdCode.HAI_SHEN_TAN_BAO_PAGE, resp: buildProto.HaiShenTanBaoPageResp },
  [Tab.Task]: { cmdCode: CmdCode.HAI_SHEN_TASK_PAGE, resp: buildProto.HaiShenTaskPageResp },
  [Tab.HaiShenXuYuan]: { cmdCode: CmdCode.HAI_SHEN_WISH_PAGE, resp: buildProto.HaiShenWishPageResp },
  [Tab.XingYunFuCai]: { cmdCode: CmdCode.HAI_SHEN_FU_CAI_PAGE, resp: buildProto.HaiShenFuCaiPageResp },
  [Tab.GiftPackage]: { cmdCode: CmdCode.HAI_SHEN_LI_BAO_PAGE, resp: buildProto.HaiShenLiBaoPageResp },
};

export { SeaGodTaskStatusType } from '@game/common/data/seaGodRoad';

export const SeaGodNotifyEvent = { SwitchToTag: 'SwitchToTag' } as const;

declare module '@game/engine' {
  interface GlobalEvents {
    SwitchToTag: [tab: number];
  }
}
