export const look = 'fish/activity/447';

/** In the order of the plays' types. */
export const PLAY_NAMES = ['画龙点睛', '鸣鼓迎龙', '舞龙祈福', '合成神龙', '集龙换福', '龙珠连线', '烟花贺岁'];

/** From the left of the party's calendar. */
export const DRAGONS = ['huilong', 'huanglong', 'lvlong', 'honglong', 'zilong', 'bailong', 'fenlong'] as const;

/** The middle of the painter's paper, in the world's space. */
export const PAPER_AT = [610, 316] as const;
