import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const sow = (peer: ScriptedPeer) =>
  peer.send(CmdCode.LABOUR_DAY_PLANT, buildProto.PlantSeedReq, { position: 0, seedType: 1 });
const share = (peer: ScriptedPeer) => peer.send(CmdCode.QUERY_SHOW_CNNON);

it.each([
  ['a ripe crop', '211', sow, undefined],
  ['the prize of a share', '209', share, PropId.LOCK],
  ['a paid day of the sign-in', '212', () => {}, PropId.LAMP],
] as const)('mails %s that its event has left behind', (_what, scenario, earn, prop) => {
  const server = new TestServer({ scenario });
  const { world } = server.game;
  const peer = server.guest();
  earn(peer);
  server.clock.advance(180_000);
  world.scenarios.cue('end the event', peer.player);
  world.today();
  const mail = peer.player.record.mails.find(({ title }) => title === '未领取的奖励');
  expect(mail?.awards.map(({ id }) => id)).toEqual(prop ? expect.arrayContaining([prop]) : [expect.any(Number)]);
});
