/*
 * Declares the popups under one resource folder, with the types of their data and results, and
 * merges them into the shared ViewTable so that other code can use them by type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { UserCatchedLuckyCarpResp } from '@game/common/proto';

export const views = viewsIn('fish/game/specialPlay/luckyCrap', {
  /** Its result is true when the player wants to bet. */
  LUCKCARPSTARTTIPSVIEW: typed<UserCatchedLuckyCarpResp, boolean>({ file: 'luckCarpStartTipsView', banEscKey: true }),
  LUCKCARPVIEW: typed<UserCatchedLuckyCarpResp>({ file: 'luckCarpView', banEscKey: true }),
  LUCKCARPLOSEVIEW: 'luckCarpLoseView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
