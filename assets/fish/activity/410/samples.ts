/*
 * Supplies sample data with which this activity's views can be opened. The helper card builds the
 * player cards, and each entry of samples names a view and, where needed, a scenario and a
 * function that returns its data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WorldCupQualityEnum as Quality } from '@game/common/data/footballCards';
import { buildProto } from '@game/common/proto';

const { ACTIVITY_410, ACTIVITY_410_CARD, ACTIVITY_410_CHANGE, ACTIVITY_410_RULE, ACTIVITY_410_TP } = ViewConstantVals;

/**
 * Id, level and score are the same for every sample card; only quality, position and count differ.
 */
const card = (quality: Quality, position: number, count = 1) =>
  buildProto.WorldCup22Card.create({ cardId: '1', id: 1, level: 10, cardScore: 60, quality, position, count });
const cards = [
  card(Quality.SSR, 10),
  card(Quality.SUPER, 1),
  card(Quality.GOOD, 4, 2),
  card(Quality.NORMAL, 7),
  card(Quality.UNIVER, 12, 3),
];

/**
 * The first card sample has five cards, which fit one row of the card view; the second adds a
 * sixth and so exceeds it.
 */
export const samples: Samples = {
  act410: { scenario: '410', view: ACTIVITY_410 },
  act410Cards: { view: ACTIVITY_410_CARD, data: () => ({ cards, isOverlay: true }) },
  act410TenCards: { view: ACTIVITY_410_CARD, data: () => ({ cards: [...cards, card(Quality.GOOD, 9, 2)] }) },
  act410Change: { scenario: '410', view: ACTIVITY_410_CHANGE, data: () => 10 },
  act410Rule: { view: ACTIVITY_410_RULE, data: () => '1. 捕鱼、完成任务可获得球探卡、金球和挑战书。' },
  act410Breakthrough: {
    scenario: '410',
    view: ACTIVITY_410_TP,
    // Two cards of equal quality, both level 10 and both for position 10, as the breakthrough step
    // on the description page asks.
    data: () => ({ pos: 10, array: [card(Quality.SUPER, 10), card(Quality.SUPER, 10)] }),
  },
};
