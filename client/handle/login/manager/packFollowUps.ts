/*
 * Sets off what particular packs lead to once they are delivered: deliverPack hands over the
 * pack's id, and the first matching row of the table closes views, updates the first-charge flag
 * or asks the server for fresh data.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isInHall } from '@game/client/util/shorthands';
import { events } from '@game/engine';
import { CmdCode } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';

/** Packs, by the number in their id "DJ_n", and what their purchase sets off. */
const FOLLOW_UPS: [packs: number[], followUp: (manager: LoginManger) => void][] = [
  [[114, 116, 228, 229, 230, 593, 594, 595], endFirstCharge],
  [[102, 103], () => closeViews(ViewConstantVals.GOODLUCKGIFTLAYERSCRIPT, ViewConstantVals.SEAGODGIFTLAYERSCRIPT)],
  [[104], () => closeViews(ViewConstantVals.BANKRUPTCYVIEW)],
  [[105, 106, 107, 108, 109, 110, 240, 241, 596, 597, 598, 599], refreshInvestment],
];

export function followUpPack(packId: string, manager: LoginManger): void {
  // The whole id has to match, so DJ_1140 does not count as 114. A pack in no row sets off
  // nothing.
  const row = FOLLOW_UPS.find(([packs]) => packs.some(number => packId === `DJ_${number}`));
  row?.[1](manager);
}

function endFirstCharge(manager: LoginManger): void {
  closeViews(ViewConstantVals.FIRSTRECHARGE, ViewConstantVals.JIUJIJIN);
  // Set before the event and the query, so whatever they refresh can already read it.
  GameUtil.userInfo.firstChargeDone = 1;
  events.emit(ConstantVals.NOTIFY_GAMEBUTTONLAYER_LEFTREFRESH);
  manager.queryLeftActList();
}

function refreshInvestment(manager: LoginManger): void {
  manager.scheduleOnce(() => ask(CmdCode.INVEST_TREE_PAGE), 1);
  if (isInHall()) ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
}
