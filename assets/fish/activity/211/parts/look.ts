export const look = 'fish/activity/211';

/** A picture of each of the four crops. */
export const ofKinds = (picture: 'seed' | 'seedling' | 'fruit') =>
  [1, 2, 3, 4].map(kind => `${look}/${picture}${kind}`);

export const CROP_NAMES = ['胡萝卜', '玉米', '西瓜', '金南瓜'];

/** The bindings of four labels "stock0" …. */
export const STOCK_LABELS = {
  lb_one_num: 'stock0',
  lb_two_num: 'stock1',
  lb_three_num: 'stock2',
  lb_four_num: 'stock3',
};
