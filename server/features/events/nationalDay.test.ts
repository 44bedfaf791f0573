/*
 * Plays two events through whole message exchanges: guests of a `TestServer` send commands, and
 * the checks read the replies, the mails and the names of the messages heard. The scenario picks
 * the event for each test, and a cue or the clock then moves it on.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('shares the jackpot by blessings among those who blessed a region near the top', () => {
  const server = new TestServer({ scenario: '323' });
  const { world } = server.game;
  const peers = ['generous', 'modest', 'idle'].map(account => server.guest(account));
  peers[0].send(CmdCode.HUA_DAN_HUAN_QING_RANK);
  const { itemList } = peers[0].take(CmdCode.HUA_DAN_HUAN_QING_RANK, buildProto.HuaDanHuanQingRankResp);
  const bless = { areaId: itemList[0].areaId, wishCount: 10 };
  // The generous guest blesses twice with 10 and the modest one once, so 20 against 10 gives the
  // ratio of 2 checked below. The idle one sends nothing.
  for (const index of [0, 0, 1])
    peers[index].send(CmdCode.HUA_DAN_HUAN_QING_WISH, buildProto.HuaDanHuanQingWishReq, bless);

  world.scenarios.cue('end the event', peers[0].player);
  world.today();
  const [generous, modest, idle] = peers.map(
    ({ player }) =>
      player.record.mails.find(({ title }) => title === '举国欢庆奖池奖励')?.awards.find(({ id }) => id === -1)?.count,
  );
  expect(modest).toBeGreaterThan(100);
  expect(generous! / modest!).toBeCloseTo(2, 2);
  expect(idle).toBeUndefined();
});

it('hands out the supply that is due once, and the next one when it has arrived', () => {
  const server = new TestServer({ scenario: '328' });
  const peer = server.guest();
  const statuses = () => {
    peer.send(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE);
    const { itemList } = peer.take(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE, buildProto.BuJiZhanPageResp);
    return itemList.map(({ status }) => status).join('');
  };
  const claim = () => {
    // Empties what was heard before, so that the result holds just the messages that the claim
    // brings.
    peer.heard();
    peer.send(CmdCode.HANG_HAI_BU_JI_ZHAN_AWARD);
    return peer.heard();
  };
  peer.send(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq, { type: -1 });
  // It is noon.
  expect(statuses()).toBe('331222');
  expect([claim(), claim()]).toEqual([['HANG_HAI_BU_JI_ZHAN_AWARD', 'RED_POINT_QUERY'], ['SERVER_ERROR']]);
  // The claim turns the third digit from 1 to 3. Three hours later the fourth turns from 2 to 1.
  expect(statuses()).toBe('333222');
  server.clock.advance(3 * 3_600_000);
  expect(statuses()).toBe('333122');
});
