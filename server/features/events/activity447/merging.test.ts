/*
 * Checks through the compare page that merging dragons is worth more than exchanging them singly.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { beansOf } from '../../../families/goods';
import { TestServer } from '../../../testing/TestServer';

it('pays more for a dragon than for the two that it was merged from', () => {
  const peer = new TestServer({ scenario: '447' }).guest();
  const { DRAGON_COMPARE_PAGE: page } = CmdCode;
  const { exchange } = peer.send(page).take(page, buildProto.DragonNewYearComparePageRes);
  const worths = exchange.map(({ award }) => beansOf(award ? [award] : []));
  // The slice shifts the indexes by one, so `below` points at the level beneath: 7250 must exceed
  // twice 3500, which is 7000.
  expect(worths.slice(1).every((worth, below) => worth > 2 * worths[below])).toBe(true);
});
