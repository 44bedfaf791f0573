/*
 * Checks what the hall's marquee tells a player who sits in no room, by moving the test server's
 * clock and reading the messages pushed to him. The first test covers reported feats, and the
 * second the tips that depend on the player's level.
 */
import { rechargeFor } from '@game/common/data/vip';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('tells the hall of a VIP’s arrival, but not that his line has broken, and of a real good that somebody has exchanged', () => {
  const server = new TestServer();
  const reader = server.guest('reader');
  const { player } = server.guest('ann');
  Object.assign(player.record, { nickname: '安安', vip: 6, recharged: rechargeFor(6) });
  player.session?.end();
  server.clock.advance(10 * 60_000);
  reader.heard();
  // Two logins in a row must give a single welcome, which the exact list expected below proves.
  for (let login = 0; login < 2; login++) server.guest('ann');
  server.game.world.hooks.emit('exchanged', player, '10元话费');
  server.clock.advance(60_000);
  const lines = reader.takeAll(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage).map(it => it.msgContent);
  expect(lines.filter(line => line.includes('安安')).map(line => line.replace(/<.*?>/g, ''))).toEqual([
    '欢迎 VIP6 贵宾 安安 驾到！',
    '恭喜玩家 安安 在兑换商城换得 10元话费！',
  ]);
});

it.each([
  [1, 3],
  [12, 1],
  [40, 0],
])('tells a player of level %i of %i rooms that he has yet to unlock', (level, count) => {
  const server = new TestServer({ scenario: { level } });
  const peer = server.guest();
  // Ten rounds of 20 seconds, enough for the longest list here, three general tips and three
  // rooms, to come round once. The set below then drops the repeats.
  server.clock.advance(200_000);
  const told = peer
    .takeAll(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage)
    .map(({ msgContent }) => msgContent);
  expect(told.length).toBeGreaterThan(8);
  expect(new Set(told.filter(text => text.includes('解锁'))).size).toBe(count);
});
