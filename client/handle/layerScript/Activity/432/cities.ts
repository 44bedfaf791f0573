/**
 * Turns an ordered list of places into numbered records. A record's id is its position plus one,
 * so the order of the list sets the ids.
 */
export interface City {
  id: number;
  name: string;
  /** Names the place's marker, and the picture of its name. */
  placeName: string;
}

/** The last place of every tour. */
export const FINAL_CITY = 34;

/**
 * Its id of -1 can match no real place, as those start at 1.
 */
export const NOWHERE: City = { id: -1, name: '', placeName: '' };

/**
 * 新疆 gets 1 and 北京 34, which must stay equal to FINAL_CITY. Digits keep equal initials apart, as
 * in hn1, hn2 and hn3.
 */
export const CITIES: readonly City[] = [
  ['新疆', 'xj'],
  ['西藏', 'xz'],
  ['云南', 'yn'],
  ['广西', 'gx'],
  ['海南', 'hn1'],
  ['广东', 'gd'],
  ['澳门', 'am'],
  ['香港', 'xg'],
  ['台湾', 'tw'],
  ['福建', 'fj'],
  ['江西', 'jx'],
  ['湖南', 'hn2'],
  ['贵州', 'gz'],
  ['四川', 'sc'],
  ['青海', 'qh'],
  ['甘肃', 'gs'],
  ['陕西', 'sx1'],
  ['宁夏', 'nx'],
  ['重庆', 'cq'],
  ['湖北', 'hb1'],
  ['安徽', 'ah'],
  ['浙江', 'zj'],
  ['上海', 'sh'],
  ['江苏', 'js'],
  ['河南', 'hn3'],
  ['山东', 'sd'],
  ['天津', 'tj'],
  ['河北', 'hb2'],
  ['山西', 'sx2'],
  ['辽宁', 'ln'],
  ['吉林', 'jl'],
  ['黑龙江', 'hlj'],
  ['内蒙古', 'nmg'],
  ['北京', 'bj'],
].map(([name, placeName], index) => ({ id: index + 1, name, placeName }));
