export const look = 'fish/Season/season_2/xzdy';

/** From the mildest to the strongest. */
export const WINES = [
  { name: '清泉酿', colour: '#5ab8e8' },
  { name: '桂花酿', colour: '#ffb83a' },
  { name: '女儿红', colour: '#e8485a' },
  { name: '透瓶香', colour: '#9a5ae8' },
] as const;
