import { layers } from '@game/client/handle/Game/layers';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { endNewPlayerGuide, isInHundredRoom, offerHundredRoom } from '@game/client/handle/login/manager/guideDispatch';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { inTurn, isInRoom } from '@game/client/util/shorthands';
import { clock } from '@game/engine';
import { skillButton, TASK_PANEL } from '../controls';
import { reportStep, standAt } from '../reports';
import type { NewPlayerLayer, NewPlayerStep, NewPlayerSteps } from './NewPlayerStep';
import { claim, reportAndClose, reportAndGoOn, SHOOT, showTask, stopFire, toHundredRoom, useSkill } from './shared';

const FIRST_CHARGE_AFTER_MS = 500;

/** Closes, and lets the player try what he has learnt before the next step. In the hall that waits for a room. */
const pauseFor = (ms: number) => (layer: NewPlayerLayer) => {
  const next = layer.guideTypeID + 1;
  reportAndClose(layer);
  void clock.sleep(ms).then(() => isInRoom() && LoginManger.onDealNewPlayerGuide(next));
};

const skill = (skillId: number, then = reportAndClose): NewPlayerStep => ({
  target: skillButton(skillId),
  shown: showTask,
  touched(layer) {
    useSkill(skillId);
    then(layer);
  },
});

const TALK: NewPlayerStep = { says: 'npc', dims: true, shown: stopFire, touched: reportAndGoOn };

/** The hall resumes after the recorded step, but there is nothing to shoot at in it. */
const WAIT_FOR_ROOM: NewPlayerStep = {
  shown(layer) {
    standAt(1);
    layer.onCloseView();
  },
};

const ARRIVED: NewPlayerStep = {
  shown(layer) {
    reportStep(12);
    layer.goTo(14);
  },
};

/** The player may have fired since the room was offered to him. It will be offered again. */
const TOO_POOR: NewPlayerStep = { shown: layer => layer.onCloseView() };

/**
 * Offers the first charge, after any other guide that the end of this one has let begin. The offer covers the task that
 * has just been pointed at, so the task shows itself again afterwards.
 */
async function offerFirstCharge(): Promise<void> {
  await clock.sleep(FIRST_CHARGE_AFTER_MS);
  const offer = async () => {
    if (GameUtil.userInfo.firstChargeDone) return;
    GameUtil.globalDataInfo.backLoginShowAdList.FIRSTCHARGE = true;
    await GameUtil.popFirstChargeGiftView();
    layers.buttons()?.tasks.remind();
  };
  inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, offer, true);
}

/** The item-list guide. Between its steps the room's tasks, two fish and the player's level move it on. */
export const ITEM_STEPS: NewPlayerSteps = {
  1: { shown: reportAndGoOn },
  2: () => (isInRoom() ? SHOOT : WAIT_FOR_ROOM),
  3: { ...TALK, voice: 206 },
  4: claim(reportAndClose),
  5: { ...skill(ConstantVals.SKILL_LOCKFISH), voice: 216 },
  6: claim(reportAndClose),
  7: skill(ConstantVals.SKILL_LOCKSCREEN),
  8: claim(pauseFor(1500)),
  9: skill(ConstantVals.SKILL_LOCKFISH, pauseFor(3000)),
  10: skill(ConstantVals.SKILL_QUICKBULLET),
  11: TALK,
  12: claim(layer => {
    reportAndClose(layer);
    offerHundredRoom();
  }),
  13: () => (isInHundredRoom() ? ARRIVED : GameUtil.affordsRoom('百') ? toHundredRoom(12) : TOO_POOR),
  14: {
    ...TALK,
    target: TASK_PANEL,
    anywhere: true,
    shown(layer) {
      stopFire();
      showTask(layer);
    },
  },
  15: {
    ...TALK,
    voice: 232,
    touched(layer) {
      endNewPlayerGuide();
      layer.onCloseView();
      void offerFirstCharge();
    },
  },
};
