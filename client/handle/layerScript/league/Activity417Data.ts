import { ClaimStatus } from '@game/common/data/claims';
export const Activity427Config = {
  ACTIVITY_CODE: 427,
  NOTIFY_CHANGE_ASSISTANT_ROLE: 'NOTIFY_CHANGE_ASSISTANT_ROLE',
  /** The trial points, which are no prop. */
  XIANYUPROP: { ICON: '/fish/activity/427/resources/common/propicon/icon_465', NAME: '试炼积分' },
} as const;

export const ASSISTANT_COUNT = 3;

export const isClaimable = ({ status }: { status: number }): boolean => status === ClaimStatus.CLAIMABLE;

declare module '@game/engine' {
  interface GlobalEvents {
    /** The assistant on show, counted from 0. */
    [Activity427Config.NOTIFY_CHANGE_ASSISTANT_ROLE]: [index: number];
  }
}
