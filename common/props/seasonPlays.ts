import { prop, soldFor } from '../data/props';
import { TEMPLE_HEROES } from '../data/templeHeroes';

/** What the plays in the seasons' rooms are paid with. Their ids are 1701 to 1704, for the season, and two digits. */
export const props = {
  ESCORT_ORDER: prop(170101, '押镖令', 2, '第一赛季渔场掉落，用于托运神秘镖车', soldFor(500)),
  INCENSE: prop(170102, '祈福香', 2, '第一赛季渔场掉落，用于岳庙祈福', soldFor(150)),
  ...Object.fromEntries(
    TEMPLE_HEROES.map(({ name, pieceId }) => [
      name,
      prop(pieceId, `${name}令牌`, 2, `岳庙祈福获得，用于激活、升级和供奉${name}`, soldFor(300)),
    ]),
  ),
  WINE: prop(170201, '佳酿', 2, '第二赛季渔场掉落，用于行者对饮', soldFor(300)),
  VISITING_CARD: prop(170301, '拜帖', 2, '第三赛季渔场掉落，用于三顾茅庐', soldFor(250)),
  PROVISIONS: prop(170401, '粮草', 2, '第四赛季渔场掉落，用于王者之路出征', soldFor(500)),
  SUMMONS: prop(170402, '招贤榜', 2, '第四赛季渔场掉落，用于王者之路招募武将', soldFor(300)),
};
