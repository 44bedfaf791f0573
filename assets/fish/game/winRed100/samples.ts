/*
 * Sets up the event's views for display, with the state each one needs. Views that read the
 * event's record share a base entry that fills it first, and the others bring their own data or
 * none.
 */
import type { Samples } from '@game/assets/Sample';
import { ConstantVals, Func, ViewConstantVals as Views } from '@game/client/handle/Game/winRed100/winRed100InnerUse';
import { winRed100SharedData as shared } from '@game/client/handle/Game/winRed100/winRed100SharedData';
import { GameUtil } from '@game/client/util/GameUtil';
import { assets, Prefab } from '@game/engine';
import { fillRecord } from './parts/sampleRecord';

/**
 * The record is filled inside the function, so its end time counts from the moment of the call and
 * not from module load.
 */
const IN_ROOM = { scenario: 'winRed100', scene: 'Game', data: () => fillRecord() };

/**
 * The score has to be zeroed before the reason is asked for, because the reason is worked out from
 * the user's state at that time.
 */
function refuseForLackOfBeans(): void {
  GameUtil.userInfo.lUserScore = 0;
  shared.rejectReason = Func.getRejectEnterReason(ConstantVals.roomName.wanpao);
}

export const samples: Samples = {
  winRedRule: { view: Views.ruleLayer },
  winRedDraw: { ...IN_ROOM, view: Views.drawLayer },
  winRedAward: { view: Views.awardLayer, data: () => 50 },
  winRedExchange: { ...IN_ROOM, view: Views.exchangeLayer },
  winRedProps: { ...IN_ROOM, view: Views.exchangeTipsLayer },
  winRedRefusal: { loggedIn: true, view: Views.rejectEnterTipLayer, data: refuseForLackOfBeans },
  winRedButton: {
    ...IN_ROOM,
    // Replaces the full progress with 2500 before the button exists, so its script starts from
    // that record. If the prefab does not load, the canvas is left without a button.
    async show(canvas) {
      fillRecord({ nowScore: 2500 });
      const button = await assets.load(ConstantVals.enterButtonPrefabPath, Prefab);
      if (button) canvas.addChild(button.instantiate()).setPosition(380, 190);
    },
  },
};
