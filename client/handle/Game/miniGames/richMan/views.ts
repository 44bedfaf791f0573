/*
 * Registers the dice game's views under one folder and ties some of them to the type of data they
 * open with. Merging the result into `ViewTable` lets `ViewConstantVals` offer them with those
 * types.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { FinishedLevel, SquareEvent } from './events';

export const views = viewsIn('fish/activity/240', {
  RICHMAN: 'richman',
  RICHMANAD: 'richmanAd',
  RICHMANGAMEATTACKTASK: typed<SquareEvent>({ file: 'richmanGameAttackTask', banEscKey: true }),
  RICHMANGAMENORMALTASK: typed<SquareEvent>('richmanGameNormalTask'),
  RICHMANNEXTLEVELLAYER: typed<FinishedLevel>('richmanNextLevelLayer'),
  RICHMANRULELAYER: typed<string>('richmanRuleLayer'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
