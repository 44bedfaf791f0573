/** The folder of the crit gifts' `eventLook`, and of their own pictures. */
export const look = 'fish/activity/344';

export const GIFT_NAMES = ['热身礼包', '射手礼包', '冠军礼包'];
