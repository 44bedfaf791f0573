/*
 * Reports finished guides through one call whose first argument tells the kinds apart: 0 group, 1
 * step, 2 module step, 3 prop guide. standAt only sets the shared step id.
 */
import { GameUtil } from '@game/client/util/GameUtil';

export const reportGroup = (id: number) => GameUtil.onSendNewPlayerGuideDone(0, id);
export const reportStep = (id: number) => GameUtil.onSendNewPlayerGuideDone(1, id);
export const reportModuleStep = (id: number, keepModuleState = false) =>
  GameUtil.onSendNewPlayerGuideDone(2, id, keepModuleState);
export const reportPropGuide = (id: number) => GameUtil.onSendNewPlayerGuideDone(3, id);

/** Moves the current step without telling the server. */
export function standAt(id: number): void {
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = id;
}
