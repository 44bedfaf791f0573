export const look = 'fish/game/roomPlay/wanpao';
export const RES = `${look}/res/`;

/** The side of a piece of the treasure map, which has three by three. */
export const PIECE = 76;

export const TABS = ['神弓锻造', '每日任务', '今日排行', '本周排行', '天宫宝库'];
