/*
 * Runs two short guides of two steps each. Step 10101 points at the draw button and passes by goTo
 * to 10102, which closes the layer and draws. Step 10302 closes the layer itself and has
 * LoginManger start 10303, whose touch shuts the gift views and lets a waiting main-list guide
 * resume.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tellGameServer } from '@game/client/util/gameutil/send';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { control, firstOf } from '../controls';
import { GuideGlobalData } from '../GuideGlobalData';
import { reportModuleStep } from '../reports';
import { speak } from '../voice';
import type { NewPlayerSteps } from './NewPlayerStep';

/** The main-list guide's task that runs meanwhile. */
const POOL_TASK_STEP = 222;

/** The first draw from the prize pool, and the shop that takes its prize. They run beside either new-player guide. */
export const PRIZE_STEPS: NewPlayerSteps = {
  10101: {
    voice: 10101,
    target: control('prizePool', 'drawBtn'),
    overView: true,
    touched(layer) {
      reportModuleStep(10101);
      layer.goTo(10102);
    },
  },
  10102: {
    voice: 10102,
    // The layer closes before the draw starts, so the guide doesn't lie over the prize.
    shown(layer) {
      layer.onCloseView();
      events.emit(ConstantVals.PRIZEPOOLDRAWAWARD);
    },
  },
  10302: {
    says: 'npc',
    overView: true,
    shown: () => events.emit(ConstantVals.GIFTLAYERCLICKSJLQEVENT),
    touched(layer) {
      speak(10302);
      layer.onCloseView();
      reportModuleStep(10302);
      LoginManger.onDealModuleGuide(10303);
    },
  },
  10303: {
    target: firstOf(control('giftLayer', 'btns', 'close'), control('giftLayer2', 'close')),
    overView: true,
    shown() {
      if (GuideGlobalData.ins.bHallMainNodeShow) events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, { bVisible: false });
    },
    touched(layer) {
      // Both views are named because the close button of either may have been the target.
      closeViews(ViewConstantVals.GIFTLAYER, ViewConstantVals.GIFTLAYER2);
      layer.onCloseView();
      reportModuleStep(10303);
      // In the hall the guide ends here; the task query and the return to step 222 are for a
      // player in a room.
      if (!isInRoom()) return;
      tellGameServer(CmdCode.GAME_TASK_QUERY);
      // These steps used the layer that would have pointed at a complete task.
      if (GameUtil.globalDataInfo.nNewPlayerGuideTypeID === POOL_TASK_STEP)
        LoginManger.onDealNewPlayerGuide(POOL_TASK_STEP);
    },
  },
};
