import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, events, Skeleton, WORLD_CENTRE } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, startRoom } from '@game/tests/harness/room';
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { Fish } from '../fish/Fish';

const AHEAD = { x: 568, y: 330 };

afterEach(() => vi.restoreAllMocks());

async function call({ game, fishLayer }: Room, kind: number): Promise<Fish> {
  await game.cue('release a fish', kind);
  return game.until(() => fishLayer.getFishForFishType(kind));
}

async function shoot({ game, setLuck }: Room, fish: Fish): Promise<void> {
  setLuck(true);
  for (let shots = 0; shots < 30 && !fish.isDie; shots++) {
    await game.tap(AHEAD);
    await game.step(500);
  }
  setLuck(false);
  expect(fish.isDie).toBe(true);
}

describe('rare kinds', { timeout: 60_000 }, () => {
  it('are announced one at a time, in the order of their coming', async () => {
    const { game, release } = await startRoom();
    for (const kind of [28, 12, 68, 113, 157, 94]) await release(kind);
    for (const tip of ['???', '嫦娥驾到', 'BOSS 来袭', '游进了渔场']) {
      await game.until(() => game.texts().includes(tip), 10_000);
      expect(game.find('fishTips')?.children.filter(({ isValid }) => isValid)).toHaveLength(1);
    }
    await game.until(() => game.find('fishTips')?.children.length === 0);
  });

  it('the ship loses blood, sinks and pays', async () => {
    const room = await startRoom();
    const { game, fishLayer } = room;
    await game.cue('call a leaky pirate ship');
    const ship = await game.until(() => fishLayer.getFishForFishType(71));
    await game.tap(AHEAD);
    await game.until(() => game.texts(ship.node).includes('90%'));
    await shoot(room, ship);
    await game.until(() => !ship.isValid, 15_000);
    await game.step(8000);
    await expectSettled(game);
  });

  it('a thaw sends the ship off, but not before its time', async () => {
    const room = await startRoom();
    const ship = await call(room, 71);
    events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value: false });
    await room.game.step(10_000);
    expect([ship.isValid, ship.node.x > 700]).toEqual([true, true]);
    await room.game.until(() => !ship.isValid, 80_000);
  });

  it.each([106, 107, 110, 181, 201, 202])('boss %i enters, is caught by touches and leaves nothing', async kind => {
    const room = await startRoom();
    const boss = await call(room, kind);
    await room.game.step(5000);
    await shoot(room, boss);
    await room.game.until(() => !boss.isValid, 10_000);
    await room.game.step(8000);
    await expectSettled(room.game);
  });

  it('bosses that nobody catches leave the list by themselves', async () => {
    const room = await startRoom();
    for (const kind of [106, 107, 110, 182, 201]) await call(room, kind);
    await room.game.step(50_000);
    expect([room.fishLayer.fishArray, room.fishLayer.fishNode.children]).toEqual([[], []]);
  });

  it('a monster of the north sea strikes back at the third hit beyond its threshold', async () => {
    const monster = await call(await startRoom(), 227);
    let hits = 0;
    while (monster.node.component(Skeleton).animation !== 'fish227attack' && hits++ < 300)
      monster.hitTest(WORLD_CENTRE, 15, 1);
    expect(hits >= 153 && hits <= 203).toBe(true);
  });

  it.each([89, 90, 94, 95, 112])('kind %i dies and pays', async kind => {
    const room = await startRoom();
    const fish = await call(room, kind);
    fish.operationFishMove(true);
    fish.resetPosCenter(AHEAD);
    await shoot(room, fish);
    await room.game.step(15_000);
    expect(fish.isValid).toBe(false);
    await expectSettled(room.game);
  });

  it('a black hole catches the fish near it, and spares the far ones', async () => {
    const room = await startRoom();
    const { game, place } = room;
    const [near, far] = [await place(12, { x: 720, y: 400 }), await place(13, { x: 100, y: 400 })];
    await shoot(room, await place(78, AHEAD));
    await game.until(() => near.isDie);
    await game.until(() => !game.find('heidong2'), 8000);
    await game.step(4000);
    expect(far.isDie).toBe(false);
    await expectSettled(game);
  });

  it.each([
    [40, true],
    [0, false],
  ])('the card game ends after a card of %i, and is paid once', async (card, isWon) => {
    const room = await startRoom();
    const { game } = room;
    vi.spyOn(game.world.dice, 'shuffled').mockReturnValue([0, card]);
    await shoot(room, await room.place(79, AHEAD));
    const before = game.player.wallet.score;
    await game.tap(await game.until('start'));
    await game.step(5000);
    await game.tap(await game.until('back2'));
    await game.step(1500);
    if (isWon) await game.tap(await game.until('Button_2'));
    await game.step(8000);
    expect(game.player.wallet.score - before).toBe(isWon ? 20 * room.seat.multiple + card : 0);
    await expectSettled(game);
  });

  it.each([true, false])('the monkey king gives the fish back (his prefabs load: %s)', async isLoading => {
    const { game, release } = await startRoom();
    const [fish, waiting] = [await release(12), await release(13)];
    waiting.node.active = false;
    if (!isLoading) vi.spyOn(assets, 'load').mockResolvedValue(null);
    events.emit(ConstantVals.SUNWUKONGSKILL, { score: 3600, mult: 360 });
    if (isLoading) await game.until(() => !fish.node.active && fish.follower?.isStop, 8000);
    await game.step(12_000);
    expect([fish.node.active, fish.follower?.isStop, waiting.node.active]).toEqual([true, false, false]);
    expect(game.find('monkeySkill')?.children).toEqual([]);
  });

  it('a bubble ends with the life of its pooled fish', async () => {
    const { game, release, fishLayer } = await startRoom();
    const fishTalkMessage = [{ fishId: 3, messageInfos: [{ message: '你好', time: 0.2, messageDelay: 0.5 }] }];
    await game.push(CmdCode.GET_FISH_WORDS, buildProto.FishMessageResp, { fishTalkMessage });
    const fish = await release(3);
    await game.until(() => game.texts().includes('你好'));
    await game.step(1000);
    fishLayer.popFishForFishId(fish.fishId);
    await game.step(100);
    expect(fishLayer._fishTalkNode.children).toEqual([]);
  });
});
