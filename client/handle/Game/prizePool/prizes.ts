import { awardCountText } from '@game/client/util/amountText';
import { MathUtil } from '@game/client/util/MathUtil';
import { MODULEGUIDE_LIST } from '@game/common/data/guides';

export interface Prize {
  id: number;
  cnt: number;
}

/** What the pool view hands to the card view. */
export interface DrawData {
  dataInfo: Prize[];
  stage: number;
  bGuide?: boolean;
}

/** The steps of the pool's module guide, and of the one that follows a win of spar. */
export const PoolGuide = { group: MODULEGUIDE_LIST.OpenJubaoPen, open: 10101, draw: 10102, spar: 10301 };

export function prizesOf(awards: string): Prize[] {
  return MathUtil.splitStringToArray(awards, ';', ',').map(({ itemId, count }) => ({ id: itemId, cnt: count }));
}

export function amountOf({ id, cnt }: Prize): string {
  return awardCountText(id, cnt);
}
