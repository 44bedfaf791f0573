import { prop, soldFor } from '../data/props';

export const props = {
  CHALLENGE: prop(1100701, '挑战令', 2, '九重天中用于挑战天将', soldFor(500)),
  PILL: prop(1100702, '九转金丹', 2, '九重天中用于提升属性和神通', soldFor(10)),
  /** Stands for ten of them in a shop whose rows show no count. Nobody ever holds it. */
  TEN_PILLS: prop(1100704, '十颗九转金丹', 2, '九重天中用于提升属性和神通', { displayid: '1100702', ...soldFor(100) }),
  /** Advances the season's pass. */
  SANDAL: prop(1100703, '登云履', 2, '在寻师之路上使用，可继续前行', soldFor(400)),
};
