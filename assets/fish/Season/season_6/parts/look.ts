import type { Pair } from '@game/engine';

export const march = 'fish/Season/season_6/march';
export const silk = 'fish/Season/season_6/silk';
export const images = 'fish/Season/season_6/image';

/** The room that the map has on the screen. */
export const MAP_SIZE: Pair = [744, 412];

/** One road from the edge to the middle. The others mirror it. */
const ROAD: readonly Pair[] = [
  [326, 58],
  [326, 152],
  [246, 152],
  [246, 58],
  [166, 58],
  [166, 152],
  [86, 152],
  [86, 66],
  [0, 0],
];

/** In the order of the map's areas: Xiliang, Western Shu, Liaodong, Jiangdong. Each is a list of its cities' places. */
export const ROADS: readonly (readonly Pair[])[] = [
  [-1, 1],
  [-1, -1],
  [1, 1],
  [1, -1],
].map(([side, height]) => ROAD.map(([x, y]): Pair => [x * side, y * height]));

/** How the city at a place of its road is built: the camp's home, the pass before the capital, or a town. */
export const buildAt = (place: number) => (place === 0 ? 'home' : place === ROAD.length - 2 ? 'pass' : 'town');

export const TIERS = [
  { name: '冢虎', colour: '#8a5ae0', sign: '虎' },
  { name: '凤雏', colour: '#e8563c', sign: '凤' },
  { name: '卧龙', colour: '#1fa88a', sign: '龙' },
] as const;

/** How many silk bags a row shows at once, and what it lies on. */
export const BAGS = 5;
export const TRAY: Pair = [630, 144];
