import { prop } from '../data/props';

export const props = {
  DIE: prop(100547, '骰子', 2, '大富翁活动中用于投掷，捕鱼时有机会掉落', { canuse: 1 }),
};
