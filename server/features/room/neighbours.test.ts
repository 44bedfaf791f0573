import { CannonLayer } from '@game/client/handle/Game/cannon/CannonLayer';
import { PropId, score } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('shows the other player’s purse as it is when it has changed without a shot', async () => {
  const { game, rival } = await startRoom({ rivalChair: 0 });
  rival.player.wallet.give(score(123_456));
  await game.step(1500);
  expect(game.texts('cannonLayer').join()).toContain(`${rival.player.wallet.score}`);
});

it('shows the other player’s laser on after he has taken a new name', async () => {
  const { game, rival, chairIdOther } = await startRoom({ rivalChair: 0 });
  const hasLaser = () => game.get(CannonLayer).m_pTopCannon?.getMyPowerfulStatus(chairIdOther);
  rival.player.wallet.give({ id: PropId.DOUBLE_LASER, count: 1 });
  game.world.rooms.skills.use(rival.seat, SKILL_IDS.SKILL_DOUBLEPOWERFUL);
  await game.until(hasLaser);
  rival.player.record.nickname = '新名字';
  await game.until('新名字');
  await game.step(500);
  expect(hasLaser()).toBe(true);
});
