/**
 * Holds the escort's picture folder and two tables whose order carries meaning: a cart's index
 * plus one is its grade, and a city's index numbers its lettering.
 */
export const look = 'fish/Season/season_1/escort';

/** By grade. */
export const CARTS = [
  { name: '神秘镖车', skin: 'green', colour: '#3cb85a' },
  { name: '普通镖车', skin: 'blue', colour: '#3a8ae8' },
  { name: '高级镖车', skin: 'purple', colour: '#9a5ae8' },
  { name: '豪华镖车', skin: 'red', colour: '#e8383c' },
] as const;

/** Along the road. */
export const CITIES = [
  { name: '青州', at: [-452, 54] },
  { name: '江宁', at: [-272, 136] },
  { name: '扬州', at: [-92, 54] },
  { name: '大名', at: [88, 136] },
  { name: '应天', at: [268, 54] },
  { name: '汴京', at: [448, 136] },
] as const;
