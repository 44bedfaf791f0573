/**
 * Holds four tab labels, in order, and the folder path of one activity.
 */
export const BAZAAR_TABS = ['活动介绍', '活动集市', '悬赏任务', '特惠礼包'];
export const SPRING = 'fish/activity/413';
