/*
 * Describes sample states for four views of the game room, so that they can be shown without
 * playing up to them. Each sample is a logged-in game scene with one view, and the prize cards
 * also get made-up draw data.
 */
import type { Samples } from '@game/assets/Sample';
import type { DrawData } from '@game/client/handle/Game/prizePool/prizes';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PropId } from '@game/common/data/props';

const inRoom = (view: ViewDescriptor) => ({ loggedIn: true, scene: ConstantVals.GAMESCENENAME, view });

/**
 * A function, so a call builds a fresh object. The score gets a count of 25,000 and the other five
 * props get 2.
 */
const draw = (): DrawData => ({
  stage: 1,
  bGuide: false,
  dataInfo: [PropId.GOLD_MISSILE, PropId.SCORE, PropId.SPAR, PropId.DIAMOND, PropId.LOCK, PropId.FREEZE].map(id => ({
    id,
    cnt: id === PropId.SCORE ? 25_000 : 2,
  })),
});

export const samples: Samples = {
  exitRoom: inRoom(ViewConstantVals.EXIT_GAME_ROOM),
  fishMap: inRoom(ViewConstantVals.FISHMAP),
  prizePoolStages: inRoom(ViewConstantVals.PRIZEPOOL),
  prizePoolCards: { ...inRoom(ViewConstantVals.PRIZEPOOLAWARD), data: draw },
};
