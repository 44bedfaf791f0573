import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/318/prefabs', {
  /** `type` is the activity whose tab comes first. */
  BIGAWARDLOTTERY: typed<{ type: number } | undefined>('bigAwardLottery'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
