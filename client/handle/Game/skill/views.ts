/*
 * Registers two skill award views under one folder, each tied to the type of data it is opened
 * with, and merges their keys into the shared ViewTable so that the type checker knows them
 * everywhere.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export interface MissileAward {
  score: number | string;
  skillId: number;
}

export interface ChainAward {
  totalBombScore: number | string;
  profitScore: number;
  /** The missile's prop. */
  skillId: number;
}

export const views = viewsIn('fish/game/skill', {
  MISSILEANIMAWARDVIEW: typed<MissileAward>({ file: 'missileAnimAwardView', stacks: true, isBanner: true }),
  MISSILECONTINUEANIMAWARDVIEW: typed<ChainAward>({
    file: 'missileContinueAnimAwardView',
    stacks: true,
    isBanner: true,
  }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
