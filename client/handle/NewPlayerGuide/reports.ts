import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

export const reportGroup = (id: number) => GameUtil.onSendNewPlayerGuideDone(0, id);
export const reportStep = (id: number) => GameUtil.onSendNewPlayerGuideDone(1, id);
export const reportModuleStep = (id: number, keepModuleState = false) =>
  GameUtil.onSendNewPlayerGuideDone(2, id, keepModuleState);
export const reportPropGuide = (id: number) => GameUtil.onSendNewPlayerGuideDone(3, id);

/** Moves the current step without telling the server. */
export function standAt(id: number): void {
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = id;
}

/** Reports the new-player guide as over at that step, and forgets it. The room shows what it has held back. */
export function endNewPlayerGuide(id = -1): void {
  const session = GameUtil.globalDataInfo;
  const wasGuided = session.bNewPlayerGuide;
  reportStep(id);
  standAt(-1);
  session.bNewPlayerGuide = false;
  session._newPlayerGuideResp = session._newPlayerGuide3Resp = null;
  if (wasGuided) events.emit(ConstantVals.NEWPLAYERGUIDEOVER);
}
