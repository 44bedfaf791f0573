export const look = 'fish/activity/427';

export const SUPPLY_TABS = ['补给等级', '助理馈赠', '补给挑战', '点球夺宝', '仙玉兑换', '补给礼包'];

/** The pictures "folder/0" … of the league. */
export const picturesOf = (folder: string, count: number): string[] =>
  Array.from({ length: count }, (_, index) => `${look}/${folder}/${index}`);
