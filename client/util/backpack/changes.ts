/*
 * Applies gains, losses and server totals to the held props and to the player record, then tells
 * the views by events. The score goes to the player record; other counts go to the holdings, and a
 * few are mirrored in the record. State is written before the events go out, since they carry or
 * announce the new values. Auto-fire props are also asked from the server.
 */
import type { Award } from '@game/common/proto';
import { events } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { gameState } from '../gameutil/gameState';
import { sendQueryPropInfo } from '../gameutil/queries';
import { isAutoFireProp, refreshAutoFirePropLeftTimeInfo } from './autoFire';
import { getUserItemCount, setUserItemInfo } from './holdings';

const { PROPDATA_LUCKYSCORE, PROPDATA_DIMAONDID, PROPDATA_SJLQ, PROPDATA_GIFTID, SPAR_ID } = ConstantVals;
const PRIMARY_MATCH_CARD = 100145;

function tellSeat(): void {
  const { lUserScore: score, chairId } = gameState.userInfo;
  events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
}

function tellSkills(): void {
  events.emit(ConstantVals.SKILL_REFRESH_COUNT);
  events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
}

/** Applies a reply that carries the new score and new totals. */
export function refreshTreasureUpdate(update?: { score: number; toolsChange?: readonly Award[] } | null): void {
  // Without a list of totals the score isn't taken either, yet the events still go out. An empty
  // list does let the score through.
  if (update?.toolsChange) {
    // The score's own entry is passed over, because `update.score` sets it.
    for (const { id, count } of update.toolsChange) if (id !== PROPDATA_LUCKYSCORE) takeTotal(id, count);
    gameState.userInfo.lUserScore = update.score;
  }
  events.emit(ConstantVals.UPDATEUSERINFO);
  tellSeat();
  tellSkills();
}

function takeTotal(propId: number, count: number): void {
  if (propId === PROPDATA_DIMAONDID) gameState.userInfo.greenDiamond = count;
  else if (propId === PROPDATA_SJLQ) gameState.userInfo.crystalNum = count;
  else if (isAutoFireProp(propId)) sendQueryPropInfo([propId]);
  // The holdings must get the total too: `refreshCrystalMatchCardGreenDiamond` later copies them
  // over the record's diamonds and crystals.
  setUserItemInfo(propId, count);
}

/** Adds to a count or to the score; a negative amount spends. */
export function addBackPackCountAndRefresh(propId: number, amount: number): void {
  const held = propId === PROPDATA_LUCKYSCORE ? gameState.userInfo.serverScore : getUserItemCount(propId);
  if (propId === SPAR_ID) gameState.userInfo.Spar += amount;
  if (propId === PROPDATA_GIFTID) gameState.userInfo.giftCount += amount;
  changeCount(propId, held + amount, amount);
}

/** Sets a count or the score. */
export function resetBackPackCountAndRefresh(propId: number, total: number): void {
  if (propId === PROPDATA_GIFTID) gameState.userInfo.giftCount = total;
  // The gain is worked out before the holdings change: 3 held and a total of 5 give 2.
  changeCount(propId, total, total - getUserItemCount(propId));
}

/**
 * For an auto-fire prop the total isn't written: the server is asked instead, and the gain serves
 * to extend its time in a room.
 */
function changeCount(propId: number, total: number, gain: number): void {
  if (propId === PROPDATA_LUCKYSCORE) coveredMyGameScore(total);
  else if (isAutoFireProp(propId)) sendQueryPropInfo([propId]);
  else setUserItemInfo(propId, total);
  refreshAutoFirePropLeftTimeInfo(propId, gain);
  // Comes after the count is written, or the mirrors would keep the old number.
  refreshCrystalMatchCardGreenDiamond();
  events.emit(ConstantVals.UPDATEUSERINFO);
  tellSkills();
  events.emit(ConstantVals.ONUPDATEMALLBEAN);
}

/** Sets the score, in the server's units, everywhere it shows. */
export function refreshHallAllScore(score: number): void {
  gameState.userInfo.lUserScore = score;
  events.emit(ConstantVals.UPDATEUSERINFO);
  tellSeat();
}

/** Sets the score and tells only the seat. */
export function coveredMyGameScore(score: number): void {
  gameState.userInfo.lUserScore = score;
  tellSeat();
}

/** Copies the counts that the player record mirrors. */
export function refreshCrystalMatchCardGreenDiamond(): void {
  const { userInfo } = gameState;
  userInfo.greenDiamond = getUserItemCount(PROPDATA_DIMAONDID);
  userInfo.matchCardPrimary = getUserItemCount(PRIMARY_MATCH_CARD);
  userInfo.crystalNum = getUserItemCount(PROPDATA_SJLQ);
}
