import { prop } from '../data/props';

const firework = (id: number, name: string, quality: number) =>
  prop(id, name, quality, '爆竹庆新春活动中用于燃放烟花许愿');

export const props = {
  FIRECRACKER: prop(134101, '新春爆竹', 2, '爆竹庆新春活动中用于祈愿'),
  SMALL_FIREWORK: firework(134102, '吉祥烟花', 1),
  BIG_FIREWORK: firework(134103, '如意烟花', 2),
  SUPER_FIREWORK: firework(134104, '龙年超级烟花', 4),
};
