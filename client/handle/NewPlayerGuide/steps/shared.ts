import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events, type Point } from '@game/engine';
import { noteSeaTouch } from '@game/client/util/views/strayTaps';
import { control, TASK_PANEL } from '../controls';
import { GuideGlobalData } from '../GuideGlobalData';
import { reportStep } from '../reports';
import type { NewPlayerLayer, NewPlayerStep } from './NewPlayerStep';

// What both new-player guides have in common.

const GO_BUTTON = control('new_function', 'go');

export const stopFire = () => events.emit(ConstantVals.STOPFIRE, { x: 0, y: 0 });
export const showTask = ({ taskID }: NewPlayerLayer) => events.emit(ConstantVals.UPDATEGAMETASKINFO, { taskID });
export const useSkill = (skillId: number) => events.emit(ConstantVals.ONCLICKSKILL, { skillId });

export function reportAndGoOn(layer: NewPlayerLayer): void {
  reportStep(layer.guideTypeID);
  layer.goTo(layer.guideTypeID + 1);
}

export function reportAndClose(layer: NewPlayerLayer): void {
  reportStep(layer.guideTypeID);
  layer.onCloseView();
}

function fireAt(_: NewPlayerLayer, point: Point): void {
  noteSeaTouch();
  events.emit(ConstantVals.CONTINUOUSFIRE, { ...point, normalFire: true });
}

export const SHOOT: NewPlayerStep = {
  fires: true,
  voice: 205,
  says: 'frame',
  dims: true,
  hintless: true,
  shown(layer) {
    layer.shootNode.active = true;
    layer.freeCannon();
  },
  touched(layer, point) {
    layer.onSetAllNodeFalse();
    fireAt(layer, point);
  },
  moved: fireAt,
  released(layer, point) {
    events.emit(ConstantVals.STOPFIRE, point);
    events.emit(ConstantVals.GAME_CUSTOM_TOUCH_END, point);
    reportAndClose(layer);
  },
  cancelled: (_, point) => events.emit(ConstantVals.STOPFIRE, point),
};

const isClaimed = ({ taskID }: NewPlayerLayer) => taskID > 0 && GuideGlobalData.ins.hasClaimed(taskID);

/** Asks the player to claim a task. He may have done so by himself while the guide waited for a show. */
export const claim = (then?: (layer: NewPlayerLayer) => void): NewPlayerStep => ({
  voice: 209,
  target: TASK_PANEL,
  shown: layer => isClaimed(layer) && then?.(layer),
  touched(layer) {
    events.emit(ConstantVals.GAMETASKARCHIVE, { taskID: layer.taskID });
    then?.(layer);
  },
});

/** The finger on the unlock tip's button. A cleared sea takes the tip away, and the way must not end with it. */
export const toHundredRoom = (reported: number): NewPlayerStep => ({
  voice: 223,
  target: GO_BUTTON,
  dims: false,
  shown() {
    reportStep(reported);
    events.emit(ConstantVals.LOCKNEWMODULE, { lockType: 'bpc', isShowClose: false });
  },
  touched(layer) {
    // Just after one room's login the next would be dropped, and the guide with it.
    if (GameUtil.globalDataInfo.bSendGameLgin) return;
    if (GO_BUTTON()) events.emit(ConstantVals.JIESUOBAIPAOFANG);
    else GameUtil.goToGameRoomByName('百');
    layer.onCloseView();
  },
});
