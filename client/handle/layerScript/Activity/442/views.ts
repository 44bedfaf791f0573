/*
 * Registers the main view and the game view of activity 442, and merges their names into
 * ViewTable.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Challenge } from './Activity442Data';

export const views = viewsIn('fish/activity/442', {
  ACTIVITY_442: '442Main',
  ACTIVITY_442GAME: typed<Challenge>('challengeGame'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
