import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** What the wheel shows: its sectors, the steps that were won, and the road of that roll. */
interface Spin {
  steps: readonly number[];
  result: number;
  type: number;
}

export const views = viewsIn('fish/activity/418', {
  ACTIVITY_418: 'BigRicherMainView',
  ACTIVITY_418_RULE: typed<string>('RichManRule'),
  ACTIVITY_418_GIFT: 'RichGift',
  ACTIVITY_418_Lottly: typed<Spin | undefined>('RichLottly'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
