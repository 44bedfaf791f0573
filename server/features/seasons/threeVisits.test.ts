/*
 * Walks to the cottage through a test server and compares what the page says with what the walk
 * does. One test checks the quoted price against the wallet after each walk. The other moves the
 * world on by a week and expects the same page as before.
 */
import { VisitOption } from '@game/common/data/threeVisits';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('asks on the page what the next walk takes, also where the cottage cuts it short', () => {
  const peer = new TestServer({ scenario: 'threeVisits' }).guest();
  const { SEASON_SGML_MAIN_PAGE: page, SEASON_SGML_OPT: option } = CmdCode;
  const prices = new Set<number>();
  for (let walks = 0; walks < 5; walks++) {
    const { costInfo } = peer.send(page).take(page, buildProto.SeasonSgmlMainPage);
    const { id = 0, count, myCount } = costInfo.find(({ type }) => type === 10)?.costItem ?? {};
    peer.send(option, buildProto.SeasonSgmlOptReq, { opt: VisitOption.WALK, runTimes: 10 });
    // Cards can lie on the way too, so those found are added back before the wallet is compared.
    const found = peer
      .take(option, buildProto.SeasonSgmlOptResp)
      .awards.reduce((sum, award) => sum + (award.id === id ? award.count : 0), 0);
    expect(peer.player.wallet.count(id)).toBe(Number(myCount) - Number(count) + found);
    prices.add(Number(count));
  }
  // A second price shows that the cottage cut at least one walk short; otherwise the loop would
  // have tested the full price alone.
  expect(prices.size).toBeGreaterThan(1);
});

it('leaves a player where he stands on Monday, since he has paid for every step', () => {
  const server = new TestServer({ scenario: 'threeVisits' });
  const peer = server.guest();
  const { SEASON_SGML_MAIN_PAGE: page, SEASON_SGML_OPT: option } = CmdCode;
  const wayNow = () => {
    const { currentPos, grid } = peer.send(page).take(page, buildProto.SeasonSgmlMainPage);
    return { currentPos, grid };
  };
  peer.send(option, buildProto.SeasonSgmlOptReq, { opt: VisitOption.WALK, runTimes: 10 });
  const before = wayNow();
  server.game.world.scenarios.cue('go on a week', peer.player);
  expect(before.currentPos).toBe(10);
  expect(wayNow()).toEqual(before);
});
