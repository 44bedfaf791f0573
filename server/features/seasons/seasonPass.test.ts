/*
 * Tests the limits of the season's pass: packs disappear when their levels no longer fit, a week
 * of tasks can't be finished for a profit, and sandals are sold only up to the end of the road. A
 * cue raises the pass by a given number of levels, so the tests can start close to a limit.
 */
import { amountOf, type Award, PropId } from '@game/common/data/props';
import { PassPackState } from '@game/common/data/seasonCentre';
import { props } from '@game/common/props/seasons';
import { props as climbProps } from '@game/common/props/skyClimb';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

const coins = amountOf(props.COIN.id);
/**
 * Has to agree with the experience of a sandal and of a level in the pass.
 */
const SANDALS_A_LEVEL = 5;

/**
 * Gives the guest 5000 tickets and the given awards, so that purchases don't fail for lack of
 * money.
 */
function start(scenario: string, ...awards: Award[]) {
  const server = new TestServer({ scenario });
  const peer = server.guest();
  peer.player.wallet.give({ id: PropId.TICKET, count: 5000 }, ...awards);
  const raise = (levels: number) => server.game.world.scenarios.cue('raise the season’s pass', peer.player, levels);
  return { peer, raise, mall: server.game.world.mall };
}

it('offers levels only while there is room for them', () => {
  const { peer, raise, mall } = start('season1');
  mall.sell(peer.player, '408001', 1);
  // True for everything on sale: first the packs of levels, then the advance as the last entry.
  const offers = () => {
    peer.send(CmdCode.SEASON_ZHANLING_DJLB_INFO).send(CmdCode.SEASON_ZHANLING_JJLB_INFO);
    const levels = peer.take(CmdCode.SEASON_ZHANLING_DJLB_INFO, buildProto.SeasonZhanLingDjlbInfo).lbInfo;
    const advances = peer.take(CmdCode.SEASON_ZHANLING_JJLB_INFO, buildProto.SeasonZhanLingJjlbInfo);
    return [...levels.map(({ state }) => state === 0), advances.jyjj?.state === PassPackState.ON_SALE];
  };
  expect(offers()).toEqual([true, true, true, true]);
  // After 41 levels one pack of levels and the advance no longer fit, while the smaller packs
  // still do. Ten levels more leave room for none.
  raise(41);
  expect(offers()).toEqual([true, false, true, false]);
  raise(10);
  expect(offers()).toEqual([false, false, false, false]);
});

it('brings less coins for a week of tasks than it costs to finish them at once', () => {
  const { peer } = start('season1');
  const held = () => peer.player.wallet.count(props.COIN.id);
  const before = held();
  // Pays to finish all four tasks of the first week, so that the weekly award below is due.
  for (const taskId of [100, 101, 102, 103])
    peer.send(CmdCode.SEASON_TASK_QUICK_FINISH, buildProto.SeasonTaskQuickFinishReq, { type: 2, taskId, index: 1 });
  peer.send(CmdCode.SEASON_TASK_WEEK_AWARD, buildProto.SeasonGetWeekFinalAwardReq, { week: 1 });
  peer.take(CmdCode.SEASON_TASK_WEEK_AWARD, buildProto.SeasonGetWeekFinalAwardResp);
  // This request credits the coins for the levels gained, so they are part of the balance that is
  // compared.
  peer.send(CmdCode.SEASON_ZHANLING_LEVEL_UP);
  expect(held()).toBeLessThan(before);
});

it('sells no more sandals than lead to the end of the road', () => {
  const { peer, raise } = start('skyClimb', coins(500));
  const held = () => peer.player.wallet.count(climbProps.SANDAL.id);
  // At this level, three more sandals than he holds lead to the end.
  raise(49 - (held() + 3) / SANDALS_A_LEVEL);
  // The raise above leaves exactly this many sandals to go. With 2 in hand it is 49 - 5 / 5 = 48
  // levels, and the last level takes the 5 sandals he may own.
  const most = held() + 3;
  // Tries more often than there is room for, so the later exchanges have to be refused.
  for (let times = 0; times < 5; times++)
    peer.send(CmdCode.SEASON_EXCHANGE_ITEM, buildProto.SeasonExchangeItemReq, { id: 303 });
  expect(held()).toBe(most);
  expect(peer.refusal().msg).toContain('最高等级');
});
