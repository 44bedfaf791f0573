/*
 * Runs a real room with a rival in the other chair and checks what the player's own client shows
 * of him. The first test changes the rival's purse without a shot. The second switches on his
 * laser, interrupts the view in two ways and looks whether the laser has outlasted it.
 */
import { CannonLayer } from '@game/client/handle/Game/cannon/CannonLayer';
import { PropId, score } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { offerBossInstance } from './bossInstance';

it('shows the other player’s purse as it is when it has changed without a shot', async () => {
  const { game, rival } = await startRoom({ rivalChair: 0 });
  rival.player.wallet.give(score(123_456));
  // Longer than the second for which the server holds back a purse change, so the news has
  // arrived.
  await game.step(1500);
  expect(game.texts('cannonLayer').join()).toContain(`${rival.player.wallet.score}`);
});

it.each([
  [
    'a new name of his',
    async ({ game, rival }: Room) => {
      // The record is written directly and raises no event, so only the server's regular look at
      // the seats can notice it.
      if (rival) rival.player.record.nickname = '新名字';
      await game.until('新名字');
    },
  ],
  [
    'one’s own boss instance',
    async ({ game, seat }: Room) => {
      offerBossInstance(seat);
      await game.tap('立即挑战');
      await game.until('6000/6000');
      await game.tap('离开');
      await game.until('exitRoom');
    },
  ],
])('shows the other player’s laser on after %s, with one icon', async (_, interrupt) => {
  const room = await startRoom({ rivalChair: 0 });
  const { game, rival, chairIdOther } = room;
  const hasLaser = () => game.get(CannonLayer).m_pTopCannon?.getMyPowerfulStatus(chairIdOther);
  rival.player.wallet.give({ id: PropId.DOUBLE_LASER, count: 1 });
  game.world.rooms.skills.use(rival.seat, SKILL_IDS.SKILL_DOUBLEPOWERFUL);
  await game.until(hasLaser);
  await interrupt(room);
  await game.step(500);
  expect(hasLaser()).toBe(true);
  // Telling the client of a running skill again must not add a second icon.
  expect(game.get('TopDuration').children).toHaveLength(1);
});
