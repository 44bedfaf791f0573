import { prop, soldFor } from '../data/props';

const material = (id: number, name: string, price: number) =>
  prop(id, name, 1, '团圆元宵活动中用于制作元宵的食材', soldFor(price));
/** Each day a player may exchange only a few of them, so they sell for almost as much. */
const dumpling = (id: number, name: string, price: number) =>
  prop(id, name, 2, '团圆元宵活动中可兑换丰厚奖励', soldFor(price));

export const props = {
  FLOUR: material(141201, '糯米粉', 140),
  BEAN_PASTE: material(141202, '绿豆沙', 80),
  PUMPKIN: material(141203, '南瓜泥', 80),
  YAM: material(141204, '紫薯泥', 80),
  JUJUBE: material(141205, '红枣泥', 300),
  FIREWORK: prop(141206, '盛世烟花', 3, '团圆元宵活动中用于燃放烟花', soldFor(1200)),
  RICE_DUMPLING: dumpling(100936, '糯米元宵', 1000),
  BEAN_DUMPLING: dumpling(100937, '绿沙元宵', 450),
  PUMPKIN_DUMPLING: dumpling(100938, '南瓜元宵', 700),
  YAM_DUMPLING: dumpling(100939, '紫薯元宵', 800),
  JUJUBE_DUMPLING: dumpling(100940, '红枣元宵', 1800),
};
