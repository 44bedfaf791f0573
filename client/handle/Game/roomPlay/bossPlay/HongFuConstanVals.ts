import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** By award type, from 1. */
export const AWARD_LEVELS = ['xiao', 'zhong', 'da', 'ju'] as const;
export type AwardLevel = (typeof AWARD_LEVELS)[number];

export const TEXTURES = 'fish/game/bossPlay/texture';

/** A level's title is "zxj" and its background "bxj", with the level's initial in the middle. */
export const titleOf = (level: AwardLevel): string => `${TEXTURES}/z${level[0]}j`;
export const backgroundOf = (level: AwardLevel): string => `${TEXTURES}/b${level[0]}j`;

export const HongFuConstanVals = viewsIn('fish/game/bossPlay/prefabs', {
  RULE: { file: 'rule', name: 'HongFuConstanValsRANK' },
  AWARD: typed<{ score: number; type: AwardLevel }>({ file: 'award', name: 'HongFuConstanValsAWARD' }),
  LOTTERY: typed<{ index: number }>({ file: 'lottery', name: 'HongFuConstanValsLOTTERY' }),
});
