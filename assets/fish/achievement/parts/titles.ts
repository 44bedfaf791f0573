/** By id, from 1: the name, the emblem and the colour of each title. */
export const TITLES = [
  ['渔场新秀', 'tropical-fish', 'go'],
  ['百发百中', 'bullseye', 'blue'],
  ['捕鱼达人', 'fishing-pole', 'teal'],
  ['深海猎手', 'shark', 'purple'],
  ['富甲四海', 'money-bag', 'red'],
  ['四海龙王', 'dragon-face', 'gold'],
] as const;
