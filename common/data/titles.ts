/** What players call themselves. No title may stand for two deeds. */

/** The titles by level. Each ten levels bring the next. */
export const LEVEL_TITLES = [
  '见习渔夫',
  '初级渔夫',
  '熟练渔夫',
  '捕鱼能手',
  '捕鱼达人',
  '深海猎手',
  '远洋船长',
  '七海霸主',
  '龙宫贵客',
  '海神',
] as const;

/** The titles that are worn at the seat, by id from 1. */
export const WORN_TITLES = ['渔场新秀', '百发百中', '满载而归', '乘风破浪', '富甲四海', '四海龙王'] as const;
