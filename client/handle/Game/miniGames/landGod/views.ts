/*
 * Names the two views of the card game and ties the card table to the type of the deal that it is
 * opened with.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { UserCatchedEarthGodBlessFishResp } from '@game/common/proto';

export const views = viewsIn('fish/game/specialPlay/landGod', {
  LANDGODFISHVIEW: typed<UserCatchedEarthGodBlessFishResp>({ file: 'landGodFishView', banEscKey: true }),
  LANDGODFISHRULEVIEW: { file: 'landGodFishRuleView', banEscKey: true },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
