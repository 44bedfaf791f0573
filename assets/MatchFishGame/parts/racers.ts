/** What the race's pictures and its prefabs both go by. */

export const RES = 'MatchFishGame/res';

export const RACERS = [
  { name: '橙旋风', tone: 'orange' },
  { name: '蓝闪电', tone: 'blue' },
  { name: '绿泡泡', tone: 'go' },
  { name: '粉飞侠', tone: 'pink' },
] as const;

/** The middle of each fish's lane, from the bottom of the screen. */
export const LANES = [474, 364, 254, 144];
export const LANE_WIDTH = 110;

/** How many kinds of spectators there are, and of what lies on the floor. */
export const [FAN_KINDS, GROWTH_KINDS] = [8, 6];

export const racerPicture = (index: number): string => `${RES}/game/racer${index + 1}`;
export const numberPicture = (index: number): string => `${RES}/game/number${index + 1}`;
