import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import type { PlantedSeed } from '@game/common/proto';

declare module '@game/engine' {
  interface GlobalEvents {
    QINLAOZHIFU_PLANT: [plot: { seedData: PlantedSeed; index: number }];
    QINLAOZHIFU_REQ_PLANT: [index: number, seedCode: number];
    QINLAOZHIFU_REQ_REWARD: [index: number];
    QINLAOZHIFU_REQ_REMOVE: [index: number];
    QINLAOZHIFU_REQ_ADDSPEED: [index: number];
    QINLAOZHIFU_REMOVE_TIPS: [index: number];
  }
}

export const PLANTING = 211;

/** The server's codes of the kinds 1 to 4. */
export const SEED_CODES = [1, 3, 4, 6];

/** The kind that is drawn for a seed's code; 0 is the empty plot. */
export const checkCurType = (code: number): number => SEED_CODES.indexOf(code) + 1 || code;

/** The stock of the kinds 1 to 4. */
export const STOCK_KEYS = ['oneNum', 'twoNum', 'threeNum', 'fourNum'] as const;
export type SeedNum = Record<(typeof STOCK_KEYS)[number], number>;

/** The storage holds "1" here for a player who pulls out without being asked. */
export const removalKey = (): string => `WORKINGHOLDEL_REMOVE_BOX_${GameUtil.userInfo.dwUserID}`;

export const placeText = (rank: number): string => (rank === -1 ? '未上榜' : addComma(rank));

function isAnyLeft(times: number, ritchStr: string): boolean {
  if (times < 1) void ResourceLoadUtil.openTips({ str: '', ritchStr });
  return times >= 1;
}

/** Both tell the player how to get more when none are left. */
export const checkGetNumber = (times: number): boolean =>
  isAnyLeft(times, '当前收获次数不足\n【获取途径】\n提升vip等级');
export const checkAddSpeedNumber = (times: number): boolean =>
  isAnyLeft(times, '当前加速次数不足\n\n【获取途径】\n\n提升vip等级');
