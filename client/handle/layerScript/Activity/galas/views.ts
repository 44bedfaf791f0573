/*
 * Lists the views of the events between 442 and 453 by folder, in one object whose keys are also
 * merged into the type of the common view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

/**
 * Entries are spread in order, so keys must stay unique across the folders. The object form is
 * used where a view is a singleton; the others give just their file.
 */
export const views = {
  ...viewsIn('fish/activity/442', { ACTIVITY_442: '442Main', ACTIVITY_442GAME: 'challengeGame' }),
  ...viewsIn('fish/activity/443', { ACTIVITY_443_RULE: 'act443Rule' }),
  ...viewsIn('fish/activity/445', { ACTIVITY_445: 'Act445MainView', ACTIVITY_445AD: 'act445AD' }),
  ...viewsIn('fish/activity/446', { ACTIVITY_446: 'act446MainView', ACTIVITY_446AD: 'act446AD' }),
  ...viewsIn('fish/activity/447', { ACTIVITY_447: '447Main', ACTIVITY_447AD: 'act447AD' }),
  ...viewsIn('fish/activity/448', { ACTIVITY_448: { file: '448Main', singleton: true }, ACTIVITY_448AD: 'act448AD' }),
  ...viewsIn('fish/activity/449', { ACTIVITY_449: { file: '449Main', singleton: true }, ACTIVITY_449RUEL: '449rule' }),
  ...viewsIn('fish/activity/450', { ACTIVITY_450: 'act450MainView', ACTIVITY_450_RULE: 'act450Rule' }),
  ...viewsIn('fish/activity/451', { ACTIVITY_451: { file: '451Main', singleton: true } }),
  ...viewsIn('fish/activity/453', { ACTIVITY_453: { file: 'act453MainView', singleton: true } }),
};

type Views = typeof views;
/**
 * Affects types only; the values are not registered by this.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
