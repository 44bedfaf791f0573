/*
 * Lists the states in which the carnival's room and its windows can be looked at, with invented
 * data where a window needs some.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { CsFuKaConfig } from '@game/client/handle/Game/roomPlay/bossPlay/CsFuKaData';
import { HongFuConstanVals } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { range } from '@game/common/range';

/**
 * Serves as a sample by itself and as the base of the main window, which opens on top of the room.
 */
const inRoom: Sample = { scenario: 'bossCarnival', scene: 'Game', room: 1001 };
const { More, Rule } = CsFuKaConfig.SubView;

/**
 * Multiplying 1 to 11 gives eleven different long card numbers, from 73915207 to 813067277, enough
 * to fill several rows of the two-column list.
 */
export const samples: Samples = {
  carnivalRoom: inRoom,
  carnivalLottery: { view: HongFuConstanVals.LOTTERY, data: () => ({ index: 3 }) },
  carnivalAward: { view: HongFuConstanVals.AWARD, data: () => ({ score: 800_000, type: 'ju' }) },
  carnivalRule: { view: HongFuConstanVals.RULE },
  fortuneCards: { ...inRoom, view: ViewConstantVals.CS_FUKA },
  fortuneCardsAll: { view: More, data: () => ({ fuKa: range(1, 11).map(card => card * 73_915_207) }) },
  fortuneCardsRule: { view: Rule, data: () => '每周日24时揭晓。' },
};
