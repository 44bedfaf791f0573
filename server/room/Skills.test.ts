import { PropId } from '@game/common/data/props';
import { SKILL_IDS as ID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../testing/TestServer';

it('lets what is used during a wave wait for its end, and sells nothing that would not go with what waits', () => {
  const server = new TestServer({ scenario: 'skills' });
  const peer = server.guest().enterRoom();
  const { seat } = peer;
  const { wallet } = peer.player;
  const held = () => [PropId.DOUBLE_LASER, PropId.DIAMOND].map(id => wallet.count(id));
  const use = (...ids: number[]) =>
    ids.forEach(id => peer.send(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(id) }));
  server.clock.advance(1000);
  use(ID.SKILL_LOCKFISH, ID.SKILL_ATTACKFURY);
  const before = held();

  seat.room.director.changeScene();
  use(ID.SKILL_DOUBLEPOWERFUL, ID.SKILL_ATTACKDOUBLE, ID.SKILL_QUICKBULLET);
  expect(held()).toEqual(before);
  server.clock.advance(1000);
  const running = () => server.game.world.rooms.skills.runsOf(seat).map(run => [run.rule.id, run.secondsLeft]);
  expect(running()).toEqual([]);
  while (running().length === 0) server.clock.advance(10);
  expect(running()).toEqual([
    [ID.SKILL_LOCKFISH, 20],
    [ID.SKILL_ATTACKFURY, 30],
    [ID.SKILL_QUICKBULLET, 20],
  ]);
});
