/*
 * Registers the popups of this folder and merges their keys into ViewTable, so that code using
 * ViewConstantVals knows them and the data they take.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { LevelUpData } from './levelUp/LevelUpScript';

export const views = viewsIn('fish/game/effect', {
  BIGWINNER: typed<number | undefined>({ file: 'bigWinner', stacks: true, isBanner: true }),
  CRYSTALTIPSANIMATION: 'crystalTipsAnimation',
  LEVELUPVIEW: typed<LevelUpData | undefined>({ file: 'levelUpView', isBanner: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
