/*
 * Plays catches, coin events and jackpot wins in a started room and checks what the coin layer
 * shows, sounds and books. Some tests call addCoin or emit a coin event, then read the coin nodes,
 * label texts, spied sounds or pool sizes. The tests of the seat's score mostly push a catch
 * message instead, so the win passes through the pending gains: it is booked at once, but the seat
 * shows it when coins or the end of a show bring it. Steps of the game are in milliseconds while
 * the layer's delays are in seconds, so the checks depend on how far the steps before them have
 * gone.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Label, Sprite } from '@game/engine';
import { configured } from '@game/tests/harness/configured';
import { LARGE_BEANS } from '@game/tests/harness/largeBeans';
import { type Room, type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { Cannon } from '../cannon/Cannon';
import { getCoinCount, getJbpGoldCount } from './coin/coinMath';
import { DelayedCalls } from './coin/DelayedCalls';
import { pendingGainOf } from './coin/pendingGains';
import { CoinLayerSprite } from './CoinLayerSprite';

const AT = { x: 300, y: 400 };

/**
 * The coins are the live child list, so a test sees them come and go without asking again. A test
 * that looks at coins after they have landed must copy the list first, because landing takes them
 * out of it.
 */
async function coinRoom(options?: RoomOptions) {
  const room = await startRoom(options);
  const layer = room.game.get(CoinLayerSprite);
  return {
    ...room,
    layer,
    coins: layer.node.get('coins').children,
    labels: () => room.game.texts(layer.node.get('labels')),
  };
}

/** Catches a fish, and gives a way to read how much of its win the seat shows. */
async function catchOne({ game, place, chairId }: Room, kind: number, fishScore: number) {
  const { fishId: fishid } = await place(kind, AT);
  const seat = game.get(Cannon);
  const shown = () => Number(seat.scoreLabel[seat.side].string);
  const before = shown();
  // The wallet is credited before the push, so the balance in the message already includes the
  // win.
  game.player.wallet.give({ id: -1, count: fishScore });
  await game.push(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, {
    charid: chairId,
    fishscore: game.player.wallet.score,
    gameServerFishFishState: [{ fishid, fishState: true, charid: chairId, fishScore }],
  });
  // A difference, so the room's starting balance doesn't matter: 0 while the win is held back, the
  // whole fishScore once it has been counted up.
  return () => shown() - before;
}

// The row 4.99 scores 499 at a multiple of 100 and just misses the third coin; a win of nothing
// still gets two.
it.each([
  [100, 10],
  [50, 8],
  [30, 6],
  [20, 5],
  [10, 4],
  [5, 3],
  [4.99, 2],
  [0, 2],
])('shows a win of %d multiples as %d coins', (ratio, count) => {
  expect(getCoinCount(ratio * 100, 100)).toBe(count);
});

it.each([{}, LARGE_BEANS])('shows a missile’s win by its worth in shots, with beans shown by %o', async config => {
  const { game, coins, chairId } = await coinRoom(configured(config));
  // The layer multiplies the event's score by MultRate, so the shot is divided by it here. A
  // hundred such shots then come to 100 times the cannon's multiple, which makes ten coins under
  // either config.
  const shot = game.get(Cannon).nCannonmultiple / PropmultManager.MultRate;
  events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT, 100 * shot, AT, chairId);
  expect(coins).toHaveLength(10);
});

it('lets a catch ring higher with its worth', async () => {
  const { game, layer, chairId } = await coinRoom();
  // At a multiple of 100 these are wins of 3, 15, 40 and 200 multiples, so 2, 4, 6 and 10 coins.
  // The pitch is taken from the number of coins, not from the score.
  for (const score of [300, 1500, 4000, 20_000]) layer.addCoin(null, score, 100, 0, 0, AT, chairId);
  await game.step();
  const catches = game.sounds.plays.filter(({ path }) => path.endsWith('deadfishcoin'));
  expect(catches.map(({ pitch }) => pitch)).toEqual([1, 4 / 3, 3 / 2, 2]);
});

it('shows between 3 and 15 pieces of jackpot gold', () => {
  // At a multiple of 10, the jackpot of 20 is worth 2 and is raised to 3, 76 gives 7.6 and is cut
  // to 7, 159 gives 15, and 900 would give 90 but stops at 15.
  expect([20, 76, 159, 900].map(jackpot => getJbpGoldCount(jackpot, 10))).toEqual([3, 7, 15, 15]);
});

it('lets a queued call wait behind one that was queued before it', () => {
  const [calls, made] = [new DelayedCalls(), [] as string[]];
  calls.add(() => made.push('now'), 0);
  calls.add(() => made.push('late'), 2);
  // Due after 1 second, but the call ahead of it needs 2. At 1.5 seconds neither has run, and at 2
  // both run in the order in which they were added.
  calls.add(() => made.push('behind'), 1);
  calls.advance(1.5);
  expect(made).toEqual(['now']);
  calls.advance(0.5);
  expect(made).toEqual(['now', 'late', 'behind']);
});

describe("the seat's score", () => {
  it('counts up when the coins land, and the win is booked once', async () => {
    const room = await coinRoom();
    const { game } = room;
    const gained = await catchOne(room, 12, 150);
    await game.step(1500);
    // The server's score is booked with the message, while the seat still shows the old balance
    // because the coins are on their way.
    expect([gained(), GameUtil.userInfo.serverScore]).toEqual([0, game.player.wallet.score]);
    // The seat's gain label appears when the first coin lands. From then on the number climbs, so
    // 200 ms later it is strictly between 0 and 150.
    await game.until('+150');
    await game.step(200);
    expect(gained()).toBeGreaterThan(0);
    expect(gained()).toBeLessThan(150);
    await game.step(12_000);
    expect([gained(), GameUtil.userInfo.serverScore]).toEqual([150, game.player.wallet.score]);
  });

  it('lands a win that no show has brought, though a play has one under way that may take longer', async () => {
    const { game, layer, chairId } = await coinRoom();
    // A hold of 60 seconds gets its own timer. In the shared queue it would keep the second win,
    // with the usual 15 seconds, from landing in time.
    layer.expectGain(1, chairId, 70, 60);
    layer.expectGain(2, chairId, 5);
    const waiting = () => pendingGainOf(chairId) / PropmultManager.MultRate;
    expect(waiting()).toBe(75);
    await game.step(16_000);
    expect(waiting()).toBe(70);
    // Brings the total to 61 seconds, just past the longer hold. Both wins land by their
    // reminders, and each reminder logs an error, which the test has to expect.
    await game.step(45_000, 100);
    expect(waiting()).toBe(0);
    game.log.expectError(/No show has brought/);
  });

  it('takes the win of a burst-money fish, which flies no coins, at the end of its show', async () => {
    const room = await coinRoom();
    const gained = await catchOne(room, 28, 3000);
    await room.game.step(3000);
    expect(gained()).toBe(0);
    await room.game.step(3000);
    expect(gained()).toBe(3000);
  });

  it.each([97, 111, 114, 184])('takes the win of kind %i, which flies no coins, when its death ends', async kind => {
    const room = await coinRoom();
    const gained = await catchOne(room, kind, 3000);
    await room.game.step(500);
    expect(gained()).toBe(0);
    // The death lasts differently long for these kinds, so the test waits for the fish to leave
    // the sea instead of for a fixed time.
    await room.game.until(() => room.fishLayer.fishNode.children.length === 0, 10_000);
    await room.game.step(600);
    expect(gained()).toBe(3000);
  });

  it("leaves a bomb's win to the coins of its victims", async () => {
    const room = await coinRoom();
    const { game, chairId: charid } = room;
    const [bomb, victim] = [await room.place(28, AT), await room.place(5, AT)];
    const seat = game.get(Cannon);
    const shown = () => Number(seat.scoreLabel[seat.side].string);
    const before = shown();
    // The total of 300 is 200 for the bomb itself and 100 for its victim, and the seat must show
    // the sum once, not the parts on top of it.
    await game.push(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishDeathResp, {
      charid,
      fishscore: before + 300,
      totalGetScore: 300,
      fishid: bomb.fishId,
      fishSpecialScore: 200,
      gameServerFishFishState: [{ fishid: victim.fishId, fishState: true, charid, fishScore: 100 }],
    });
    await game.until(() => room.layer.node.get('coins').children.length > 0, 10_000);
    // The coins wait 1 second before they fly, so after 900 ms none has landed and the seat must
    // be unchanged.
    await game.step(900);
    expect(shown()).toBe(before);
    await game.step(5000);
    expect(shown()).toBe(before + 300);
  });

  it('counts in display units', async () => {
    const room = await coinRoom();
    PropmultManager.MultRate = 100;
    // MultRate is static and would carry over into the tests that follow.
    onTestFinished(() => void (PropmultManager.MultRate = 1));
    await catchOne(room, 12, 150);
    // The win of 150 is shown as 150 × 100, while the booked score stays in the server's units.
    await room.game.until('+15000');
    expect(GameUtil.userInfo.serverScore).toBe(room.game.player.wallet.score);
  });
});

it("flies the other seat's coins in silver and silence to its own end", async () => {
  const { game, layer, coins, chairIdOther } = await coinRoom({ rivalChair: 0 });
  const sounds = vi.spyOn(MusicManger, 'playEffectById');
  onTestFinished(() => sounds.mockRestore());
  layer.addCoin(3, 50, 10, 0, 0, AT, chairIdOther);
  // Five multiples make three coins. They are copied here because they return to the pool on
  // landing, where they keep their last position, the other seat's end point.
  const flown = [...coins];
  expect(flown.map(coin => coin.component(Sprite).spriteFrame?.path)).toEqual(Array(3).fill('fish/texiao/coinSilver'));
  await game.step(5000);
  expect(flown.map(coin => coin.position)).toEqual(Array(3).fill(layer._endPostion.top));
  expect(sounds.mock.calls.filter(([id]) => id === Effect.COINLUORU || id === Effect.FISHDIECOIN)).toEqual([]);
});

it("keeps the player's own win above one of the other seat that comes later", async () => {
  const { layer, coins, chairId, chairIdOther } = await coinRoom({ rivalChair: 0 });
  layer.addCoin(3, 50, 10, 0, 0, AT, chairId);
  const own = [...coins];
  layer.addCoin(3, 50, 10, 0, 0, AT, chairIdOther);
  // The end of the draw order lies on top. Within one layer the later coins would cover the
  // earlier ones, so this holds only because own coins get the higher layer.
  expect(own[0].parent?.drawOrder.slice(-own.length)).toEqual(own);
});

it('still clinks after a coin landed while the sound was off', async () => {
  const { game, layer, chairId } = await coinRoom();
  // A false result means that no sound started, so its end callback won't come. The layer must not
  // count such a sound as playing, or later coins would stay silent.
  const sounds = vi.spyOn(MusicManger, 'playEffectById').mockReturnValue(false);
  onTestFinished(() => sounds.mockRestore());
  layer.addCoin(1, 20, 10, 0, 0, AT, chairId);
  await game.step(5000);
  sounds.mockClear().mockReturnValue(true);
  layer.addCoin(1, 1000, 10, 0, 0, AT, chairId);
  await game.step(6000);
  // Ten coins land, but the mock reports a playing sound and never calls back its end, so the
  // first coin's clink is the only one.
  expect(sounds.mock.calls.filter(([id]) => id === Effect.COINLUORU)).toHaveLength(1);
});

// The label shows the amount plus the jackpot of 50 less the buff of 120: 1000 + 50 - 120 = 930,
// or 430 when a labelScore of 500 replaces the score. Extra and buff get texts of their own, and
// an extra of 0 gets none.
it.each([
  { kind: 5, extra: 0, labelScore: 0, texts: ['930', '+120'] },
  { kind: 5, extra: 40, labelScore: 500, texts: ['430', '+40', '+120'] },
  { kind: 62, extra: 0, labelScore: 0, texts: [] },
])('labels a win of kind $kind with $texts', async ({ kind, extra, labelScore, texts }) => {
  const { layer, labels, chairId } = await coinRoom();
  layer.addCoin(kind, 1000, 10, extra, 50, AT, chairId, true, 0, labelScore, 1, 120);
  expect(labels()).toEqual(texts);
});

it('sends jackpot gold only from the level of the prize pool', async () => {
  const { game, layer, chairId } = await coinRoom();
  const pieces = () => layer.node.children.filter(node => node.name === 'gold').length;
  layer.addCoin(5, 50, 10, 0, 76, AT, chairId);
  expect(pieces()).toBe(0);
  GameUtil.userInfo.level = ConstantVals.UNLOCK_PRIZE_POOL_LEVEL;
  layer.addCoin(5, 50, 10, 0, 76, AT, chairId);
  expect(pieces()).toBe(7);
  await game.step(4000);
  // The seven pieces go back after their journey, which fills the pool to its 50 again.
  expect([pieces(), layer.goldPool.size()]).toEqual([0, 50]);
});

it('takes back the coins of an event when told to', async () => {
  const { layer, coins, chairId } = await coinRoom();
  events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN, AT, chairId, 25);
  events.emit(ConstantVals.NOTIFY_CLEAN_ALLCOIN, false);
  // The event asks for 25 coins, but a queue holds 20 at most. The false in the clean event leaves
  // them all in flight.
  expect(coins).toHaveLength(20);
  const left = layer.coinPool.size();
  events.emit(ConstantVals.NOTIFY_CLEAN_ALLCOIN, true);
  expect([coins.length, layer.coinPool.size()]).toEqual([0, left + 20]);
});

it('leaves nothing but full pools after forty catches in one frame', async () => {
  const { game, layer, coins, chairId } = await coinRoom();
  const pools = [layer.coinPool, layer.coinLabelPool];
  const sizes = pools.map(pool => pool.size());
  // Ten multiples make four coins a catch, so 160 are out at once, far more than the 50 that the
  // pool starts with. It has to make new ones and still be full afterwards.
  for (let fish = 0; fish < 40; fish++)
    layer.addCoinFuncToList(() => layer.addCoin(5, 100, 10, 0, 0, { x: 28 * fish, y: 300 }, chairId), 0);
  await game.step(70);
  expect(coins).toHaveLength(160);
  await game.step(6000);
  expect([coins, layer.node.getComponentsInChildren(Label)]).toEqual([[], []]);
  pools.forEach((pool, index) => expect(pool.size()).toBeGreaterThanOrEqual(sizes[index]));
});
