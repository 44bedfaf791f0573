/*
 * Plays the prize pool through a started room, from the catches that fill it to the closed card
 * view. catchFish and atTheCards bring a player to the state a test needs; they step past
 * celebrations and close those views, which would otherwise lie over the next tap. The cases then
 * check the stage offered, the arrangement of the cards, the credited sums, and the closing after
 * an unlisted win or a refusal.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { land } from '@game/server/room/catches';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';

const GOLDEN_SHARK = 19;
const GOLDEN_DRAGON = 24;
const MINNOW = 1;
const AHEAD = { x: 568, y: 300 };

async function catchFish({ game, place, setLuck }: Room, kinds: number[]): Promise<void> {
  setLuck(true);
  for (const kind of kinds) {
    const fish = await place(kind, AHEAD);
    // Counted before the tap, so that the wait below ends on a new catch message and not on an
    // earlier one.
    const catches = game.received(CmdCode.GAMESERVER_FISHCATCHFISH).length;
    await game.tap(AHEAD);
    await game.until(() => game.received(CmdCode.GAMESERVER_FISHCATCHFISH).length > catches && fish);
    await game.step(6000);
  }
  // The first crystal may have dropped, which is celebrated in a view a little later.
  await game.step(1500);
  PopLayerManger.closeAllPopView();
}

/** With a pool that has reached the first stage, and its cards ready for the pick. */
async function atTheCards() {
  const room = await startRoom();
  room.game.player.gainExperience(1000);
  // The new level is celebrated first.
  await room.game.step(10_000);
  PopLayerManger.closeAllPopView();
  await catchFish(room, [GOLDEN_DRAGON, GOLDEN_DRAGON, GOLDEN_DRAGON]);
  await room.game.tap('(一阶奖励)');
  // Three dragons meet the first stage's need of three fish, so the draw button is live for the
  // next tap.
  await room.game.until('3 / 3');
  await room.game.tap('drawBtn');
  await room.game.until('card1');
  // Longer than the shuffle of SHUFFLE_SECONDS, 3 seconds, during which the cards are locked.
  await room.game.step(3200);
  return room;
}

it('fills from prize fish only, and keeps the draw shut until a stage is met', async () => {
  const room = await startRoom();
  const { game } = room;
  // Caught before the player has a pool, so this shark must not count later.
  await catchFish(room, [GOLDEN_SHARK]);
  // From this level on the player has a pool.
  game.player.record.experience = 1000;
  await catchFish(room, [MINNOW, GOLDEN_SHARK]);
  // The view raises -1 to 0 and so falls back to the first tab.
  await game.open(ViewConstantVals.PRIZEPOOL, -1);
  await game.until('60/500');
  // Of two sharks and a minnow, just the shark caught with a pool counts.
  expect(game.texts('fishPro')).toEqual(['1 / 3']);
  expect(game.get('drawBtn').getComponent(Button)?.interactable).toBe(false);
  await game.tap('三阶奖励');
  // Another tab changes the cost, not the 60 points owned.
  expect(game.texts('integralPro')).toEqual(['60/2.5w']);
});

it.each([
  ['a prop', 2, '10'],
  ['score', 4, '1000'],
])('puts %s under the picked card and credits it once', async (_, listedAt, amount) => {
  const { game } = await atTheCards();
  // Fixes the server's pick to the prize at listedAt, for one roll.
  vi.spyOn(game.world.dice, 'weighted').mockImplementationOnce(prizes => prizes[listedAt]);
  game.get(GameButtonLayer).autFish(null);
  await game.tap('card1');
  await game.until('恭喜获得');
  // A backpack that arrives in mid-turn mustn't lead to a second credit; the comparisons with the
  // wallet below would show one.
  game.player.pushBackpack();
  // The win now lies under card 1, and the 2500 that was there has moved to the win's old place.
  expect([game.texts('slot1'), game.texts(`slot${listedAt}`)]).toEqual([[amount], ['2500']]);
  expect(game.get(GameButtonLayer).autoFireOver).toBe(true);

  await game.until(() => !game.find('prizePoolAward'));
  await game.step(500);
  expect(game.get(GameButtonLayer).autoFireOver).toBe(false);
  expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
  expect(BackpackManager.getUserItemCount(PropId.SPAR)).toBe(game.player.wallet.count(PropId.SPAR));
  expect(game.find('(一阶奖励)')).toBeUndefined();
});

it('offers the highest stage that the diamonds still pay for', async () => {
  const room = await startRoom();
  const { game, seat } = room;
  const { wallet } = game.player;
  game.player.gainExperience(1000);
  const dragon = () => [seat.room.sea.add(speciesOf(GOLDEN_DRAGON), 1)];
  // Lands the fish directly on the server's side, without shots, to reach the second stage
  // quickly.
  for (let i = 0; i < 5; i++) land(seat, { id: 1, multiple: 1000, power: 1 }, dragon());
  await game.until('(二阶奖励)');
  PopLayerManger.closeAllPopView();
  // Takes all diamonds but one. The offer must drop from the second stage to the first, whose cost
  // of 1 is met exactly.
  wallet.take({ id: PropId.DIAMOND, count: wallet.count(PropId.DIAMOND) - 1 });
  await game.until('(一阶奖励)');
  await game.tap('(一阶奖励)');
  await game.until('1 / 1');
  expect(game.get('drawBtn').getComponent(Button)?.interactable).toBe(true);
});

it('shows a win that no card listed, and closes', async () => {
  const { game } = await atTheCards();
  // Holds back the server's own answer, so that the pushed one, with a prize outside the list,
  // decides the turn.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.JU_BAO_PEN_RAFFLE });
  await game.tap('card0');
  await game.push(CmdCode.JU_BAO_PEN_RAFFLE, buildProto.JuBaoPenRaffleResp, { winId: PropId.HAMMER, winCount: 7 });
  await game.until(() => game.find('slot0') && game.texts('slot0').includes('7'));
  await game.until(() => !game.find('prizePoolAward'));
});

it('closes when the server refuses a stage that is not met', async () => {
  const { game } = await startRoom();
  const before = game.player.wallet.score;
  // Opens the cards directly, past the pool view's check of the stage. The one listed prize makes
  // card0 the only card that can be picked.
  await game.open(ViewConstantVals.PRIZEPOOLAWARD, { stage: 5, dataInfo: [{ id: PropId.SCORE, cnt: 1 }] });
  await game.step(3200);
  await game.tap('card0');
  await game.until('还没有达到抽奖条件');
  await game.until(() => !game.find('prizePoolAward'));
  expect(game.player.wallet.score).toBe(before);
});
