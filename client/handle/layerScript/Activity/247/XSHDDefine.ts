/** The novice event. */
export const XSHDRedType = {
  ACT_TYPE: 247,
  XIN_SHOU_FU_LI: 'ACT_247:welfare',
  XIN_SHOU_QI_TIAN_LE: 'ACT_247:qitianle',
  XIN_SHOU_CHONG_ZHI: 'ACT_247:chongzhi',
} as const;

export const XSHDView = {
  MainView: { name: 'XIN_SHOU_HUO_DONG_VIEW', path: '/fish/activity/247/mainview' },
  /** By tab. */
  ChildrenPath: [
    { name: 'XIN_SHOU_FU_LI', path: '/fish/activity/247/xinshoufuli' },
    { name: 'XIN_SHOU_QI_TIAN_LE', path: '/fish/activity/247/qitianle' },
    { name: 'XIN_SHOU_LEIJICONGZHI', path: '/fish/activity/247/czHaoLi' },
  ],
} as const;

export const XSHDType = { XIN_SHOU_FU_LI: 0, XIN_SHOU_QI_TIAN_LE: 1, LEIJICONGZHI: 2 } as const;

/** What the pages ask of the hub. */
export const XSHDEvent = {
  REQ_XINSHOUFULI_TASK: 'req_xinshoufuli_task',
  REQ_XINSHOUFULI_JIFEN: 'req_xinshoufuli_jifen',
  REQ_XINSHOUQITIANLE_MAIN: 'req_xinshouqitianle_main',
  REQ_XINSHOUQITIANLE_CHOUJIANG: 'req_xinshouqitianle_choujiang',
  REQ_XINSHOUQITIANLE_REWARD: 'req_xinshouqitianle_reward',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [XSHDEvent.REQ_XINSHOUFULI_TASK]: [task: { taskid: number; day: number }];
    [XSHDEvent.REQ_XINSHOUFULI_JIFEN]: [stepVal: number];
    [XSHDEvent.REQ_XINSHOUQITIANLE_CHOUJIANG]: [card: { day: number; type: number }];
    [XSHDEvent.REQ_XINSHOUQITIANLE_REWARD]: [day: number];
  }
}

/** The pictures of a state button. */
export const BtnState = { NONE: 0, CANGET: 1, GONE: 2 } as const;

/** The server's status of a task or a step of points. */
export const XSFLRewardState = { CANGET: 1, NONE: 2, GONE: 3 } as const;

/** The `BtnState` of each `XSFLRewardState`. */
export const RewardState: Partial<Record<number, number>> = { 1: BtnState.CANGET, 2: BtnState.NONE, 3: BtnState.GONE };

export const QTLRewardType = { HAIDAO: 0, HAIWANG: 1, LONGGONG: 2 } as const;
