/*
 * Gathers the views of three folders in one table and merges its type into ViewTable, so that the
 * compiler knows their keys there too.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { RoomRecommendAlertMsg } from '@game/common/proto';

export const views = {
  ...viewsIn('fish/game', { EXIT_GAME_ROOM: 'ExitLayer' }),
  ...viewsIn('fish/game/fishMap', { FISHMAP: 'fishMap' }),
  ...viewsIn('fish/game/tips', { SENIORROOMTIPSVIEW: typed<RoomRecommendAlertMsg>('seniorRoomTipsView') }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
