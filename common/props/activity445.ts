import { prop } from '../data/props';

/** `id` is the part's number in the custom cannon's table. */
const part = (id: number, name: string, kind: string) => prop(144510 + id, name, 3, `自制炮台的${kind}部件`);

export const props = {
  HAMMER: prop(144501, '好运锤', 2, '冰雪天梯活动中用于砸开金蛋'),
  SNOWFLAKE: prop(144502, '雪花币', 2, '冰雪天梯活动中用于兑换炮台部件'),
  PT1: part(1, '冰雪精灵', '炮身'),
  PT2: part(2, '幸运麋鹿', '炮身'),
  PT3: part(3, '打上花火', '炮身'),
  PZ1: part(4, '雪夜温馨', '炮座'),
  PZ2: part(5, '好运之夜', '炮座'),
  PZ3: part(6, '星灯遥寄', '炮座'),
  PD1: part(7, '欢快雪球', '炮弹'),
  PD2: part(8, '圣诞雪松', '炮弹'),
  PD3: part(9, '幸运花炮', '炮弹'),
  NET1: part(10, '雪花六出', '渔网'),
  NET2: part(11, '圣诞老人', '渔网'),
  NET3: part(12, '元旦烟花', '渔网'),
};

/** The props of the parts by kind: barrels, bases, bullets and nets. */
export const PARTS_BY_KIND = [
  [props.PT1, props.PT2, props.PT3],
  [props.PZ1, props.PZ2, props.PZ3],
  [props.PD1, props.PD2, props.PD3],
  [props.NET1, props.NET2, props.NET3],
];
