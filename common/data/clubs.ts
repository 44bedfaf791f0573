export const NO_CLUB = -1;
export const CLUB_PAGE_SIZE = 10;
export const CLUB_NAME_LENGTH = { least: 2, most: 8 };
export const CLUB_INTRODUCTION = '欢迎来到我的俱乐部，希望大家在这里玩的开心，生活幸福美满！';

export const JoinWay = { QUICK: 1, CHOSEN: 2 } as const;
export const JoinResult = { JOINED: 0, APPLIED: 1, NONE_OPEN: 2 } as const;
export const Verdict = { REFUSE: 0, ACCEPT: 1, REFUSE_ALL: 10, ACCEPT_ALL: 11 } as const;
export const Outcome = { REFUSED: 0, DONE: 1 } as const;
/** Whether a member is online. A higher number is the days since he last was. */
export const Presence = { OFFLINE: -1, ONLINE: 0 } as const;

/** The places of the red points in the club's main view. */
export const ClubDot = { UPGRADE: 1, EARN: 2, REQUESTS: 3, WELFARE: 4 } as const;
export const WelfareStatus = { LOCKED: 0, WAITING: 1, OPEN: 2, SUMMONABLE: 3 } as const;
export const Project = { CLUB: 1, MALL: 2, FISHERY: 3, BOSS_WAR: 4, WORLD_BOSS: 5 } as const;
/** The club's levels at which its projects open. */
export const OPENS_AT = { CLUB: 1, MALL: 2, FISHERY: 4, BOSSES: 4 } as const;
export const UpgradeStatus = { LOCKED: 0, NOT_NOW: 1, READY: 2 } as const;
export const TOP_CLUB_LEVEL = 5;
/** Stands for the next level and for its needs, when the top is reached. */
export const NO_NEXT = -1;

/** The beans that earn one point of contribution, and the most that a member may give in a day. */
export const DONATION = { perPoint: 1000, most: 1_000_000 };

/** What a summon of the boss is paid with. Both belong to the club. */
export const SummonCost = { FUNDS: -1, STONE: 100168 } as const;
export const SUMMONS_USED_UP = -2;
