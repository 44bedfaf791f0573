import { ConstantVals } from '@game/client/util/ConstantVals';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { LoginManger } from '../LoginManger';

const CLOSED_ROOM = 999;

it('leads back to the hall when a change of rooms is refused', async () => {
  const { game } = await startRoom();
  await game.step(2000);
  LoginManger.sendGameLgin(CLOSED_ROOM);
  await game.until('该房间暂未开放');
  await game.tap('确定');
  await game.step(3000);
  expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
});
