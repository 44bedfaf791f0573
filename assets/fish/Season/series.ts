import { prefabSeries } from '@game/assets/prefabSeries';

/** The seasons with art of their own for the hall's tile, which is drawn small and large. */
const TILES = [
  [1005, 'season_1005/model/season1005'],
  [1007, 'season_1007/model/season1007'],
  [5, 'season_5/modle/season5'],
  [6, 'season_6/modle/season6'],
] as const;

const tiles = TILES.flatMap(([id, path]) =>
  (['min', 'max'] as const).flatMap(size => [
    { id, size, path: `${path}${size}`, isNewYear: false },
    ...(id === 6 ? [{ id, size, path: `${path}${size}_newYear`, isNewYear: true }] : []),
  ]),
);

export default prefabSeries(
  tiles,
  ({ path }) => `fish/Season/${path}`,
  async tile => (await import('./public/parts/SeasonTile')).SeasonTile(tile),
);
