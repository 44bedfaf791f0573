import { seasonLook } from '@game/common/data/seasons';

export const look = seasonLook(4);
export const res = 'fish/Season/season_4/wzzl';

/** The chapters of the king road, by the names of their badges. */
export const CHAPTERS = [
  ['jxl', '举孝廉'],
  ['lyw', '洛阳尉'],
  ['xyj', '西园军'],
  ['syb', '首义兵'],
  ['xtz', '挟天子'],
  ['cww', '称魏王'],
] as const;
