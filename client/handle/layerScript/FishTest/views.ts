/*
 * Defines three views of `fish/FishTest`, one typed with an optional number, and merges their
 * types into the shared `ViewTable`.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/FishTest', {
  FISH_TEST_VIEW: 'fishTestView',
  FISH_TEST_LOTTLY: 'fishTestLottly',
  FISH_TEST_RESULT: typed<number | undefined>('fishTestResult'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
