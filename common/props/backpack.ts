import { prop, PropType, soldFor } from '../data/props';
import { markedBeans } from '../markedBeans';

const material = (price: number) => ({ type: PropType.MATERIAL, stackable: 99, canCompose: 1, ...soldFor(price) });
const USABLE = { type: PropType.TOOL, stackable: 99, canuse: 1 };

export const props = {
  SHELL: prop(100921, '七彩海螺', 1, '捕鱼时掉落，可合成锁定或定屏', material(20)),
  CORAL: prop(100922, '红珊瑚', 1, '捕鱼时掉落，可合成神灯或幸运宝箱', material(50)),
  PEARL: prop(100923, '深海珍珠', 2, '捕鱼时偶尔掉落，可合成幸运宝箱', material(500)),
  BEAN_POUCH: prop(100924, '幸运豆袋', 1, `每袋装有${markedBeans(1000)}幸运豆，凑满5袋才能打开`, {
    ...USABLE,
    perconsume: 5,
    bonding: 1,
  }),
  DRIFT_BOTTLE: prop(100925, '漂流瓶', 2, '装着海螺和珊瑚，7天内不打开就会漂走', USABLE),
};
