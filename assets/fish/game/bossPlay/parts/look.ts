export const look = 'fish/game/bossPlay';

/** The fortune cards' tabs, and the inner ones of their wish page. */
export const TABS = ['祈福', '礼包', '福卡说明'];
export const INNER_TABS = ['本周奖池', '我的福卡', '上周揭晓'];
