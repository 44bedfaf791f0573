export const Activity427Config = {
  ACTIVITY_CODE: 427,
  NOTIFY_CHANGE_ASSISTANT_ROLE: 'NOTIFY_CHANGE_ASSISTANT_ROLE',
  /** The trial points, which are no prop. */
  XIANYUPROP: { ICON: '/fish/activity/427/resources/common/propicon/icon_465', NAME: '试炼积分' },
} as const;

export const ASSISTANT_COUNT = 3;

/** Of a task, a stage, a tier or an offer. */
export const LeagueStatus = { canGet: 1, undone: 2, done: 3 } as const;

export const isClaimable = ({ status }: { status: number }): boolean => status === LeagueStatus.canGet;

declare module '@game/engine' {
  interface GlobalEvents {
    /** The assistant on show, counted from 0. */
    [Activity427Config.NOTIFY_CHANGE_ASSISTANT_ROLE]: [index: number];
  }
}
