/*
 * Describes two rule views, each opened with optional `RuleData`, and merges their keys into the
 * shared `ViewTable` type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { RuleData } from './rules/RuleViewScript';

export const views = viewsIn('fish/common3/rule', {
  RULE: typed<RuleData | undefined>('rule'),
  RULE1: typed<RuleData | undefined>('rule1'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
