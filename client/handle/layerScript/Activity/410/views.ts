/*
 * Registers the event's views with their files and the data each one takes. The table's type is
 * then merged into the shared ViewTable, so that code which opens a view by its key gets that data
 * type checked.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { WorldCup22Card } from '@game/common/proto';

export interface DealtCards {
  cards: readonly WorldCup22Card[];
  /** Shows each record once with its count, and not as that many cards. */
  isOverlay?: boolean;
}

export const views = viewsIn('fish/activity/410', {
  ACTIVITY_410: 'worldCupMainView',
  ACTIVITY_410_CARD: typed<DealtCards>({ file: 'playerCardView', name: 'ACTIVITY_410_card', stacks: true }),
  ACTIVITY_410_CHANGE: typed<number | undefined>({ file: 'changePlayerView', name: 'ACTIVITY_410_change' }),
  ACTIVITY_410_RULE: typed<string>({ file: 'ruleView', name: 'ACTIVITY_410_rule' }),
  ACTIVITY_410_TP: typed<{ pos: number; array: readonly WorldCup22Card[] }>({
    file: 'breakthrough',
    name: 'ACTIVITY_410_Tp',
  }),
});

type Views = typeof views;
/**
 * The merging works only through an interface, which is why the type is extended here with an
 * empty body.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
