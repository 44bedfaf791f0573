import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

function richGuest(): ScriptedPeer {
  const peer = new TestServer().guest();
  peer.player.wallet.give(score(10_000));
  return peer;
}

/** The same player, on a server that has only what was saved. */
function afterRestart({ player }: ScriptedPeer): ScriptedPeer {
  return new TestServer({ records: [JSON.parse(JSON.stringify(player.record))] }).connect().logIn('guest');
}

it('refunds, once, the fee of a match that a restart has ended', () => {
  const peer = richGuest();
  const before = peer.player.wallet.score;
  peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
  expect(peer.logIn('guest').player.wallet.score).toBe(before - 2000);
  expect(afterRestart(afterRestart(peer)).player.wallet.score).toBe(before);
});

it('keeps a private room over a restart, unless it was dissolved', () => {
  const door = (owner: ScriptedPeer) =>
    owner.send(CmdCode.PRIVATE_ROOM_TIME_IS_END).take(CmdCode.PRIVATE_ROOM_TIME_IS_END, buildProto.PrivTimeEndResp);
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE };
  const peer = richGuest().send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { serverId } = door(peer);

  const owner = afterRestart(peer);
  expect(door(owner)).toMatchObject({ flag: false, serverId });
  expect(door(afterRestart(owner.send(CmdCode.DISSOLBE_PRIVATE_ROOM))).flag).toBe(true);
});
