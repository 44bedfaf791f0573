/*
 * Defines a firecracker to pray with and three fireworks to wish with.
 */
import { prop, soldFor } from '../data/props';

/**
 * The fireworks share a description, so only name, quality and price tell them apart, up to 12,000
 * at quality 4.
 */
const firework = (id: number, name: string, quality: number, price: number) =>
  prop(id, name, quality, '爆竹庆新春活动中用于燃放烟花许愿', soldFor(price));

export const props = {
  FIRECRACKER: prop(134101, '新春爆竹', 2, '爆竹庆新春活动中用于祈愿', soldFor(130)),
  SMALL_FIREWORK: firework(134102, '吉祥烟花', 1, 450),
  BIG_FIREWORK: firework(134103, '如意烟花', 2, 1800),
  SUPER_FIREWORK: firework(134104, '龙年超级烟花', 4, 12_000),
};
