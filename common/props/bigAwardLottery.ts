/*
 * Defines the token for drawing cannons and a pack of ten; only the single token gets a sale
 * price.
 */
import { PROP_IDS } from '../ids';
import { prop, soldFor } from '../data/props';

export const props = {
  TOKEN: prop(131801, '海神令', 2, '用于在幸运大奖中抽取炮台', soldFor(400)),
  /** The mall delivers it unwrapped. */
  TOKEN_PACK: prop(PROP_IDS.PROPDATA_SEAGODTICKGIFT, '海神令礼包', 2, '内含10枚海神令，可参加幸运大奖抽取炮台'),
};
