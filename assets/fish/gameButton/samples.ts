import type { Samples } from '@game/assets/Sample';
import type { DrawData } from '@game/client/handle/Game/prizePool/prizes';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PropId } from '@game/common/data/props';
import { clock } from '@game/engine';
import { enterNewbieRoom } from '../../scenes/parts/room/samples';

const SEATED_MS = 1000;

const inRoom = (view: ViewDescriptor) => ({
  loggedIn: true,
  async show() {
    await enterNewbieRoom();
    await clock.sleep(SEATED_MS);
    void PopLayerManger.popView(view);
  },
});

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
  prizePoolStages: inRoom(ViewConstantVals.PRIZEPOOL),
  prizePoolCards: { view: ViewConstantVals.PRIZEPOOLAWARD, data: draw },
};
