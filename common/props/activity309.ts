/*
 * Defines the items of a double festival: those spent in its plays, a gift pack without a sale
 * price, and eight collectibles, four for each festival.
 */
import { prop, soldFor } from '../data/props';

/**
 * The index gives the id, so it must stay unique: 3 becomes 130903.
 */
const found = (index: number, name: string, festival: string) =>
  prop(130900 + index, name, 2, `双节狂欢活动的${festival}藏品，捕鱼或打开礼盒可获得`, soldFor(400));

export const props = {
  LEAF: prop(100583, '枫叶', 1, '双节狂欢活动中用于兑换礼盒', soldFor(100)),
  CREDIT: prop(100584, '双节积分', 2, '双节狂欢活动中用于提升积分等级', soldFor(10)),
  TICKET: prop(100585, '双节抽奖券', 2, '双节狂欢活动中用于幸运抽奖', soldFor(1400)),
  OFFER: prop(100441, '30元礼包', 3, '双节狂欢活动的VIP特惠礼包'),
  MOONCAKE: found(1, '莲蓉月饼', '中秋'),
  LANTERN: found(2, '玉兔花灯', '中秋'),
  OSMANTHUS: found(3, '桂花蜜酿', '中秋'),
  POMELO: found(4, '团圆蜜柚', '中秋'),
  FIREWORK: found(5, '盛世礼花', '国庆'),
  BALLOON: found(6, '欢庆气球', '国庆'),
  DRUM: found(7, '威风锣鼓', '国庆'),
  FLOWERS: found(8, '锦绣花篮', '国庆'),
};
