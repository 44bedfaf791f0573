/*
 * Seats scripted players, lets them talk and checks who hears what, which messages are refused,
 * how a flood is held back and when a robot answers. Time moves only by the test clock, and the
 * dice are fixed where an answer depends on them.
 */
import { experienceAt } from '@game/common/data/levels';
import { buildProto, type ChatReq, CmdCode, type Draft } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

/**
 * The message needn't be text, so that a malformed one can be sent too. Fields in the last
 * argument override the defaults, such as the channel.
 */
const say = (peer: ScriptedPeer, msg: unknown, more: Draft<ChatReq> = {}) =>
  peer.send(CmdCode.GAME_SERVER_SEND_FACE, buildProto.ChatReq, {
    channel: 1,
    content: JSON.stringify({ msg }),
    ...more,
  });
const heard = (peer: ScriptedPeer) => peer.takeAll(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp);

function seatThree() {
  const server = new TestServer({ robots: false, director: false });
  const [sender, mate, stranger] = ['sender', 'deskmate', 'stranger'].map(name => server.guest(name).enterRoom());
  return { server, sender, mate, stranger };
}

it('takes sender and audience from the seat, whoever the request names', () => {
  const { sender, mate, stranger } = seatThree();
  const { record } = sender.seat.player;
  // The request names the stranger, yet only the sender's own room hears it, and the line break
  // arrives as a space.
  say(sender, '你\n好', { mates: [{ uid: stranger.seat.player.record.id }] });
  expect(heard(mate)).toMatchObject([{ fromUid: record.id, name: record.nickname, content: '{"msg":"你 好"}' }]);
  expect([heard(sender).length, heard(stranger).length]).toEqual([1, 0]);

  // The room channel needs level 3, so the experience is raised before the stranger can be
  // reached.
  record.experience = experienceAt(3);
  say(sender, '大家好', { channel: 2 });
  expect(heard(stranger)).toMatchObject([{ channel: 2 }]);
});

it.each([
  ['字'.repeat(21), {}, '最大只能输入20个字符！'],
  [' ', {}, '不能发送空内容！'],
  [{ no: 'text' }, {}, '不能发送空内容！'],
  ['好', { channel: 2 }, '使用房间频道需等级3'],
  ['好', { channel: 5 }, '您当前没有俱乐部，请先加入'],
  ['好', { channel: 9 }, '没有这个频道'],
])('refuses %j with %j', (msg, more, reason) => {
  const { sender, mate } = seatThree();
  expect(JSON.stringify(say(sender, msg, more).refusal())).toContain(reason);
  expect(heard(mate)).toEqual([]);
});

it('holds back a flood for a while', () => {
  const { server, sender, mate } = seatThree();
  for (let i = 0; i < 7; i++) say(sender, '刷屏');
  expect(heard(mate)).toHaveLength(5);
  server.clock.advance(10_000);
  say(sender, '好了');
  expect(heard(mate)).toHaveLength(1);
});

it('lets the robot answer, unless it has made way meanwhile', () => {
  const server = new TestServer({ robots: true, director: false });
  const player = server.guest('sender').enterRoom();
  server.clock.advance(5000);
  // A roll of 0 makes the robot's chance come true. The 4 seconds that follow outlast its longest
  // pause of 3.5.
  server.roll = 0;
  say(player, '你好');
  server.clock.advance(4000);
  expect(heard(player).at(-1)?.fromUid).toBe(player.seat.opposite?.player.record.id);

  say(player, '还在吗');
  server.guest('deskmate').enterRoom();
  server.clock.advance(4000);
  // Only the player's own words arrive: the second guest has taken the robot's place before its
  // pause was over.
  expect(heard(player)).toHaveLength(1);
});
