import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it.each([true, false])('reports of the last battle what it has paid; the monster fell: %s', hasFallen => {
  const server = new TestServer({ scenario: 'northSea' });
  const { scenarios } = server.game.world;
  const ann = server.guest().enterRoom(811);
  scenarios.cue('leave the north-sea monster one hit', ann.player);
  if (hasFallen) ann.fire(1).hit(1, ann.seat.room.sea.fish[0].id);
  else scenarios.cue('let the north-sea monster escape', ann.player);
  scenarios.cue('call a north-sea monster', ann.player);

  const { rankList, lastKiller } = ann
    .send(CmdCode.POWER_BOSS_MAIN_PAGE)
    .take(CmdCode.POWER_BOSS_MAIN_PAGE, buildProto.PowerBossMainPage);
  expect([rankList[0].nickname, lastKiller !== null]).toEqual([ann.player.record.nickname, hasFallen]);
  const letter = ann.player.record.mails.find(({ title }) => title === '北海巨妖讨伐奖励');
  expect(letter?.awards).toEqual([...rankList[0].awards, ...(lastKiller?.awards ?? [])]);
});
