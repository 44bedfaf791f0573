import { viewsIn } from '@game/client/util/views/viewsIn';

/** The season's page of the hall as a view of its own. */
export const Season7PreConfig = {
  SubViewConfig: viewsIn('fish/Season/season_1007/modle', {
    HALL_ROOM: { name: 'SEASON_1007_PRE_HALLROOM', file: 'season1007RoomView' },
  }),
} as const;
