import * as amounts from './math/amounts';
import * as border from './math/border';
import * as curves from './math/curves';
import * as draws from './math/draws';
import * as geometry from './math/geometry';
import * as text from './math/text';
import * as time from './math/time';
import { convertNumberToChPlus } from './pure/numerals';

/** Amount and time texts, random draws, and the geometry of the design screen. */
export const MathUtil = {
  ...amounts,
  ...text,
  ...time,
  ...draws,
  ...geometry,
  ...border,
  ...curves,
  ChineseNumbers: convertNumberToChPlus,

  /** Starts at the time of loading, so that the ids of two runs never meet. */
  bulletId: time.getUnix(),
  getNewBulletId(): number {
    return ++MathUtil.bulletId;
  },
};
