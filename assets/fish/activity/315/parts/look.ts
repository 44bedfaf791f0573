/** The folder of the event's pictures. */
export const look = 'fish/activity/315';

/** The free page, and the order that each other page sells. */
export const SIGNS = ['免费悬赏', '青铜令', '白银令', '黄金令', '铂金令', '钻石令', '王者令'];
