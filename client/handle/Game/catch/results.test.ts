/*
 * Checks how the client plays the server's catch results: which fish die and when, who is paid,
 * and when the seat shows the new score. Results come either from a real shot at a placed fish or
 * from a hand-made message pushed to the client, which allows cases such as unknown fish or an
 * absent catcher. Spies on the coins, wheels and lines record the shows, and the clock is stepped
 * to look before, during and after them.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock, events } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { type Room, type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { VisibleBtnSharedData } from '../btn/VisibleBtnSharedData';
import { Cannon } from '../cannon/Cannon';
import { pendingGainOf } from '../effect/coin/pendingGains';
import { CoinLayerSprite } from '../effect/CoinLayerSprite';
import { SpecialEffectLayerScript } from '../effect/SpecialEffectLayerScript';
import { TurntableLayerScript } from '../effect/TurntableLayerScript';
import type { Fish } from '../fish/Fish';
import { WingCommonConfig } from '../wing/WingConstanVals';
import { catchOtherFish } from './results';

const { GameServerFishCatchFishResp: Result, GameServerFishCatchSpecialFishDeathResp: SpecialResult } = buildProto;
/**
 * `shootAhead` taps this point, so a fish placed here is the one to be hit. Fish at `ASIDE` are
 * there as victims or bystanders.
 */
const AHEAD = { x: 568, y: 400 };
const ASIDE = { x: 200, y: 500 };

async function watchedRoom(options?: RoomOptions) {
  const room = await startRoom(options);
  const { game } = room;
  room.setLuck(true);
  const effects = game.get(SpecialEffectLayerScript);
  // The spies still call the real methods, so the shows run in full and the tests read just their
  // arguments.
  return {
    ...room,
    effects,
    coins: vi.spyOn(game.get(CoinLayerSprite), 'addCoin'),
    wheels: vi.spyOn(game.get(TurntableLayerScript), 'createZhuanPan'),
    lines: vi.spyOn(effects, 'createLightning'),
  };
}

/**
 * `more` comes last and can override or extend the defaults. Unless a test says otherwise, a death
 * is worth 100.
 */
const deathOf = ({ fishId }: Pick<Fish, 'fishId'>, charid: number, more = {}) => ({
  fishid: fishId,
  fishState: true,
  fishScore: 100,
  charid,
  ...more,
});

/**
 * 777 is the player's new total, not the win. A test that finds it in `lUserScore` knows that the
 * result was booked.
 */
const pushOwn = ({ game, chairId }: Room, ...gameServerFishFishState: object[]) =>
  game.push(CmdCode.GAMESERVER_FISHCATCHFISH, Result, { charid: chairId, fishscore: 777, gameServerFishFishState });

/**
 * Waiting for the reply and then for quiet makes sure that the result has reached the client
 * before a test counts time from it.
 */
async function shootAhead({ game }: Room, reply: number): Promise<void> {
  await game.tap(AHEAD);
  await game.until(() => game.received(reply).length > 0);
  await game.quiet();
}

describe('an ordinary result', () => {
  it('kills the fish and pays its coins once, even if it comes twice', async () => {
    const room = await watchedRoom();
    const { game, fishLayer } = room;
    await room.place(12, AHEAD);
    await shootAhead(room, CmdCode.GAMESERVER_FISHCATCHFISH);
    // The server's own reply is pushed again unchanged. The second copy must not add a second call
    // for coins.
    await game.push(
      CmdCode.GAMESERVER_FISHCATCHFISH,
      Result,
      game.received(CmdCode.GAMESERVER_FISHCATCHFISH, Result)[0],
    );
    await game.step(4000);
    expect(room.coins.mock.calls.map(call => call.slice(0, 3))).toEqual([[12, 150, 10]]);
    expect([fishLayer.fishArray, fishLayer.fishNode.children]).toEqual([[], []]);
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
  });

  it.each([
    ['shows', 30],
    ['hides', 0],
  ])('sends gold to the prize pool in a room that %s it', async (verb, gold) => {
    const room = await watchedRoom();
    VisibleBtnSharedData.visibleBtn.set('prizepoll', verb === 'shows');
    // The result sends 30 to the pool in both rows; the button's visibility alone decides whether
    // the coins are told 30 or 0.
    await pushOwn(room, deathOf(await room.place(12, AHEAD), room.chairId, { addToJuBaoPen: 30 }));
    await room.game.step(100);
    expect(room.coins.mock.calls.map(call => call[4])).toEqual([gold]);
  });

  it('for a fish that is gone changes the score and nothing else', async () => {
    const room = await watchedRoom();
    // No fish has the id 404 here. `takeScore` books the total without looking at the fish, so the
    // score must change although there is nothing to show.
    await pushOwn(room, deathOf({ fishId: 404 }, room.chairId));
    await room.game.step(1000);
    expect(GameUtil.userInfo.lUserScore).toBe(777);
    expect([room.coins.mock.calls, room.wheels.mock.calls]).toEqual([[], []]);
  });

  it.each([
    [1, 1],
    [2, 0],
  ])('with %i sharks turns %i wheel', async (count, wheels) => {
    const room = await watchedRoom();
    const sharks = await Promise.all(Array.from({ length: count }, () => room.place(18, AHEAD)));
    // A result with exactly one fish counts as single, and just that one turns a wheel. Each score
    // of 100 with 80 before it is split into a base of 80 and an extra of 20.
    await pushOwn(room, ...sharks.map(shark => deathOf(shark, room.chairId, { beforeFishScore: 80 })));
    await room.game.step(100);
    expect(room.wheels).toHaveBeenCalledTimes(wheels);
    expect(room.coins.mock.calls.map(([, base, , extra]) => [base, extra])).toEqual(sharks.map(() => [80, 20]));
  });

  it.each([
    [23, 'showMermaidEffectView'],
    [68, 'showChangeOrYudiEffect'],
    [73, 'showMermaidEffectView'],
  ] as const)('hands kind %i to its view', async (kind, view) => {
    const room = await watchedRoom();
    const show = vi.spyOn(room.effects, view);
    await pushOwn(room, deathOf(await room.place(kind, AHEAD), room.chairId, { addToJuBaoPen: 5 }));
    await room.game.step(1900);
    // The view gets 105, the fish's 100 plus the 5 for the pool, and takes the place of the
    // ordinary coins.
    expect(show.mock.calls.map(call => call.slice(0, 3))).toEqual([[room.chairId, kind, 105]]);
    expect(room.coins).not.toHaveBeenCalled();
  });

  it("of the other seat leaves the player's score alone, and after an absence only removes its fish", async () => {
    const room = await watchedRoom({ rivalChair: 0 });
    const { game, chairIdOther: charid } = room;
    const resultFor = (...shoal: Fish[]) => {
      const gameServerFishFishState = shoal.map(fish => deathOf(fish, charid, { addToJuBaoPen: 9 }));
      return Result.create({ charid, fishscore: 5, gameServerFishFishState });
    };
    const missed = resultFor(await room.place(5, AHEAD), await room.place(5, AHEAD));
    // With `offLineMsg` the two fish of kind 5 are popped and the call ends, so they never show
    // among the coins below.
    await catchOtherFish(room.fishLayer, missed, { offLineMsg: true });
    await game.push(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, Result, resultFor(await room.place(6, AHEAD)));
    await game.step(100);
    // Just the fish of kind 6 is paid, to the other chair, and its pool share of 9 is passed as 0.
    expect(room.coins.mock.calls.map(([kind, , , , jackpot, , chair]) => [kind, jackpot, chair])).toEqual([
      [6, 0, charid],
    ]);
    expect([room.fishLayer.fishArray, GameUtil.userInfo.lUserScore]).toEqual([[], game.player.wallet.score]);
  });

  it('keeps away a fish that is yet to come, also behind a wave', async () => {
    const { game, fishLayer, chairIdOther: charid } = await watchedRoom({ rivalChair: 0 });
    const gameServerFishFishState = [deathOf({ fishId: 404 }, charid)];
    await game.push(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, Result, { charid, gameServerFishFishState });
    await game.step();
    // The death came before its fish. Clearing the screen for a wave must not forget that id, or
    // the fish would still swim in when its path arrives.
    fishLayer.clearAllFish();
    expect(await fishLayer.addFishForPathToUi(404, null, 100, 1, 1, 0)).toBeNull();
  });

  it('of a whole shoal kills it in its order over a few frames, and pays for every fish', async () => {
    const room = await watchedRoom();
    const shoal = await Promise.all(Array.from({ length: 70 }, () => room.place(1, AHEAD)));
    const deaths: { fishId: number; frame: number }[] = [];
    // `die` is replaced by a note of id and frame. The layer must empty all the same, so removal
    // may not rely on what `die` does.
    for (const fish of shoal)
      vi.spyOn(fish, 'die').mockImplementation(() => deaths.push({ fishId: fish.fishId, frame: clock.frame }));
    await pushOwn(room, ...shoal.map(fish => deathOf(fish, room.chairId)));
    await room.game.step(500);
    expect(deaths.map(({ fishId }) => fishId)).toEqual(shoal.map(({ fishId }) => fishId));
    // The 70 deaths are spread over exactly 4 frames, in the order of the result.
    expect(new Set(deaths.map(({ frame }) => frame)).size).toBe(4);
    expect([room.coins.mock.calls.length, room.fishLayer.fishArray]).toEqual([shoal.length, []]);
  });

  it("waits for a wing's show, even if its last fish died otherwise", async () => {
    const room = await watchedRoom();
    const shows = room.game.heard(WingCommonConfig.notifyWingoOneKillPlay);
    const [first, last] = [await room.place(5, AHEAD), await room.place(6, AHEAD)];
    // Only `first` carries a wing kill, so its show is also the last one and gets the callback,
    // although another fish ends the list. Both fish stay until that callback runs.
    await pushOwn(room, deathOf(first, room.chairId, { oneShotKill: 1 }), deathOf(last, room.chairId));
    expect(room.fishLayer.fishArray).toHaveLength(2);
    const seat = room.game.get(Cannon);
    const shown = () => {
      // Makes the seat redraw its label for a score of 777, so that the label tells how much is
      // still held back.
      events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { chairId: room.chairId, score: 777 });
      return seat.scoreLabel[seat.side].string;
    };
    // 777 less the two held wins of 100 each.
    expect(shown()).toBe('577');
    const { callBack, respData } = shows[0][2] as { callBack(result: unknown): void; respData: unknown };
    // The callback releases the first hold, but playing the deaths holds the same wins again for
    // the coins. The booked score is therefore 777 at once, while the label stays at 577 until the
    // coins are in.
    callBack(respData);
    expect([room.fishLayer.fishArray, GameUtil.userInfo.lUserScore, shown()]).toEqual([[], 777, '577']);
    await room.game.step(5000);
    expect(shown()).toBe('777');
  });
});

describe('a special result', () => {
  it('draws its lines at once and kills a second later, once, even if it comes twice', async () => {
    const room = await watchedRoom();
    const { game, place, fishLayer } = room;
    const sounds = vi.spyOn(MusicManger, 'playEffectById');
    // `MusicManger` outlives the room, so its spy would carry over into later tests.
    onTestFinished(() => sounds.mockRestore());
    await Promise.all([place(29, AHEAD), place(1, ASIDE), place(1, ASIDE)]);
    const bystander = await place(2, ASIDE);
    await shootAhead(room, CmdCode.GAMESERVER_FISHCATCHSPEFISH);
    const [result] = game.received(CmdCode.GAMESERVER_FISHCATCHSPEFISH, SpecialResult);
    await game.push(CmdCode.GAMESERVER_FISHCATCHSPEFISH, SpecialResult, result);

    expect(room.lines.mock.calls.map(([colour]) => colour)).toEqual(Array(6).fill(SpecialEffectLayerScript.YELLOW));
    expect(sounds).toHaveBeenCalledWith(Effect.LINEFISH);
    // The three victims no longer count as living but stay in the layer while the lines are drawn.
    // Only after the next step is the bystander alone.
    expect([fishLayer.fishArray.length, fishLayer.livingFish]).toEqual([4, [bystander]]);
    await game.step(1100);
    expect(fishLayer.fishArray).toEqual([bystander]);
    // The victims are paid first and the special fish, kind 29, last.
    expect(room.coins.mock.calls.map(([kind]) => kind)).toEqual([1, 1, 29]);
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
  });

  it('of a bomb stops its victims, lets the fuse burn, and holds their coins back for its view', async () => {
    const room = await watchedRoom();
    const { game, fishLayer } = room;
    const [bomb] = await Promise.all([room.place(28, AHEAD), room.place(5, ASIDE)]);
    await shootAhead(room, CmdCode.GAMESERVER_FISHCATCHSPEFISH);
    // Counted from the result, nothing is drawn at 2600 though both fish have stopped. At 3500 a
    // part of the bomb is hidden, at 7400 the lines are drawn and the fish gone, and by 7800 the
    // coins come in a single call.
    await game.step(2600);
    expect([room.lines.mock.calls, fishLayer.livingFish, fishLayer.fishArray.length]).toEqual([[], [], 2]);
    await game.step(900);
    expect(bomb.node.get('fish28_0').opacity).toBe(0);
    await game.step(3900);
    expect([room.lines.mock.calls.length, fishLayer.fishArray, room.coins.mock.calls]).toEqual([5, [], []]);
    await game.step(400);
    expect(room.coins).toHaveBeenCalledOnce();
  });

  it('of a bomb pays nothing to the next player of a seat that its catcher has left', async () => {
    const room = await watchedRoom({ rivalChair: 0 });
    const { game, fishLayer, chairIdOther: charid } = room;
    const [bomb, victim] = [await room.place(28, AHEAD), await room.place(5, ASIDE)];
    const gameServerFishFishState = [deathOf(victim, charid)];
    const result = { charid, fishid: bomb.fishId, fishSpecialScore: 900, gameServerFishFishState };
    await game.push(CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER, SpecialResult, result);
    // The catcher leaves during the long show and a new player enters. The chair number alone
    // would match again, so the payment has to depend on who sits there.
    game.world.rooms.leave(room.rival.player);
    new ScriptedPeer(game.server).register('next').logIn('next').enterRoom();
    await game.step(9000);
    expect([room.coins.mock.calls, room.wheels.mock.calls, fishLayer.fishArray]).toEqual([[], [], []]);
  });

  it('pays without coins when its fish are gone before their death, and spares new ones out of the pool', async () => {
    const room = await watchedRoom();
    await Promise.all([room.place(62, AHEAD), room.place(1, ASIDE)]);
    await shootAhead(room, CmdCode.GAMESERVER_FISHCATCHSPEFISH);
    // The fish vanish between the result and their death, and a new one of a victim's kind is
    // placed. It may be a reused object, and must not die for the old result.
    room.fishLayer.clearAllFish();
    const newcomer = await room.place(1, ASIDE);
    const isWinHeld = () => pendingGainOf(room.chairId) > 0;
    expect(isWinHeld()).toBe(true);
    await room.game.step(3000);
    // The held win must be let go even though no coins fly. Otherwise the seat would go on showing
    // too little.
    expect([room.fishLayer.livingFish, room.coins.mock.calls, isWinHeld()]).toEqual([[newcomer], [], false]);
  });

  // Both rows get the same result. The nuclear award is 130, the special 30 plus 100 for the one
  // fish that is present, with nothing for the unknown 404. The rose-finch award is the
  // `totalGetScore` of 900.
  it.each([
    ['nuclear', ConstantVals.SKILL_NUCLEARMISSILE, 130],
    ['rose-finch', ConstantVals.SKILL_ROSEFINCHMISSILE, 900],
  ])('of the %s missile kills without lines and shows its award', async (_, skillId, score) => {
    const room = await watchedRoom();
    const { game, chairId: charid } = room;
    const awards = game.heard(ConstantVals.CONTINUEMISSILE_NOTIFY_SHOW_NORMALAWARD);
    await game.push(CmdCode.GAMESERVER_FISHCATCHSPEFISH, SpecialResult, {
      charid,
      bulletId: -skillId,
      fishSpecialScore: 30,
      totalGetScore: 900,
      gameServerFishFishState: [deathOf(await room.place(5, ASIDE), charid), deathOf({ fishId: 404 }, charid)],
    });
    await game.step(1100);
    expect([awards, room.lines.mock.calls, room.fishLayer.fishArray]).toEqual([[[{ score, skillId }]], [], []]);
  });
});

it('turns the wheel for a prize fish of the player, and takes away one that somebody else caught', async () => {
  const room = await watchedRoom();
  const announce = (userID: number, message: string) =>
    room.game.push(CmdCode.PRIZE_FISH_FISH_DEAD, buildProto.BroadcastNews, { messagetype: 6, userID, message });
  await room.place(12, AHEAD);
  // A score of 0 turns no wheel, so the one expected call comes from the 5000 that follows. The
  // last news names another user, and the kind 12 in its text is the fish taken away, without
  // coins.
  await announce(room.game.player.id, '89,0');
  await announce(room.game.player.id, '89,5000');
  await announce(-5, '12,5000');
  // Long enough for the prize fish's dying time to pass, since the wheel is scheduled behind it.
  await room.game.step(2300);
  expect(room.wheels.mock.calls.map(call => call.slice(0, 2))).toEqual([[5000, 89]]);
  expect([room.fishLayer.fishArray, room.coins.mock.calls]).toEqual([[], []]);
});
