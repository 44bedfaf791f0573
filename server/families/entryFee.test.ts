import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { TestServer } from '../testing/TestServer';

const enrol = (peer: ScriptedPeer) =>
  peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
const rent = (peer: ScriptedPeer) =>
  peer.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, {
    roomRuleItem: { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE, count: 1 },
  });

it.each([
  ['match', 'matches', enrol],
  ['private room', 'privateRooms', rent],
] as const)('takes no fee for a %s from a player who couldn’t fire there', (_, scenario, enter) => {
  const peer = new TestServer({ scenario }).guest();
  const { wallet } = peer.player;
  wallet.take(score(wallet.score - 2500));
  expect(enter(peer).refusal().msg).toContain('需要携带');
  peer.player.record.bank = 100_000;
  expect(enter(peer).refusal().msg).toContain('您的银行存款足够');
  expect(wallet.score).toBe(2500);
});
