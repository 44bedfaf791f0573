/** The portraits that a player can wear, by face id: the glyph that draws each, and what it is called. */
export const HEADS: readonly (readonly [glyph: string, name: string])[] = [
  ['penguin', '企鹅'],
  ['penguin', '企鹅'],
  ['dolphin', '海豚'],
  ['octopus', '章鱼'],
  ['tropical-fish', '小鱼'],
  ['spouting-whale', '鲸鱼'],
  ['cat-face', '小猫'],
  ['panda', '熊猫'],
  ['fox', '狐狸'],
  ['tiger-face', '老虎'],
  ['rabbit-face', '兔子'],
  ['dragon-face', '小龙'],
  ['lion', '狮子'],
  ['frog', '青蛙'],
  ['koala', '考拉'],
  ['unicorn', '小马'],
  ['monkey-face', '猴子'],
  ['bear', '小熊'],
  ['hamster', '仓鼠'],
  ['owl', '猫头鹰'],
  ['crab', '螃蟹'],
];

/** Id 0 stands in for a missing face; the ids that are given out run from 1 to this. */
export const LAST_HEAD = HEADS.length - 1;
