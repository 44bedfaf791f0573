/*
 * Runs the energy plays from a started game: the booms up to their wheels, the widget, and what
 * falls on the fish. Most tests enter a room through sitDown, then cue a scenario or push a
 * message, and step the clock to the moment in question. Several expected values come from the
 * timing and the counts in the boom classes.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { seaOf } from '@game/tests/harness/room';
import { afterEach, expect, it, vi } from 'vitest';
import { TurntableLayerScript } from '../effect/TurntableLayerScript';

afterEach(() => void vi.restoreAllMocks());

/**
 * Waits for "0%", which shows that the widget has had its first answer, so that later messages
 * find their listener.
 */
async function sitDown(type: number) {
  const game = await startInHall({ scenario: `${type}` });
  await game.enterRoom();
  await game.until('0%');
  await game.step(1000);
  return { game, ...seaOf(game) };
}

// Type of the activity, command of its boom, and kind of fish whose wheel has to come.
it.each([
  [401, CmdCode.XUN_GUA_ENERGY_BOOM, 111],
  [406, CmdCode.JRJL_ENERGY_BOOM, 130],
  [411, CmdCode.XWZJ_ENERGY_BOOM, 140],
  [413, CmdCode.CNHK_ENERGY_BOOM, 167],
])('plays the boom of %i to its wheel, and leaves nothing behind', async (type, cmd, wheel) => {
  const { game } = await sitDown(type);
  // The spy still calls the real method, so the wheel truly plays.
  const wheels = vi.spyOn(game.get(TurntableLayerScript), 'createZhuanPan');
  const before = game.player.wallet.score;
  await game.cue(`release the boom of ${type}`);
  await game.step(1000);
  // The wallet has its win by now, but the display keeps the old score until the wheel tells it.
  expect(game.texts('bottomInfo')).toContain(String(before));
  await game.until(() => wheels.mock.calls.length > 0, 12_000);
  await game.step(100);
  const [{ score }] = game.received(cmd, buildProto.XunGuaEnergyBoomResp);
  // Compares just the score and the kind of fish, and proves that a single wheel came.
  expect(wheels.mock.calls.map(call => call.slice(0, 2))).toEqual([[score, wheel]]);
  expect([game.player.wallet.score - before, game.get('energyBoom').children]).toEqual([score, []]);
  await expectSettled(game);
});

it('tells a player who has left before the wheel what the boom has paid', async () => {
  const { game } = await sitDown(401);
  await game.cue('release the boom of 401');
  await game.step(1000);
  // Leaves a second after the cue, while the win waits for its wheel, so the awards have to tell
  // it.
  GameUtil.gameBackHall();
  expect(await closeAwards(game)).toContain('幸运豆');
});

it('fills with paid shots, shows exact percents, and tells its rule', async () => {
  const { game } = await sitDown(401);
  for (let shot = 0; shot < 4; shot++) {
    await game.tap({ x: 700, y: 300 });
    await game.step(300);
  }
  await game.until('1%');
  await game.push(CmdCode.XUN_GUA_ENERGY_INFO, buildProto.XunGuaEnergyInfoResp, { leftSeconds: 9, energy: 29 });
  await game.until('29%');
  const fills = game.get('segments').children.map(segment => segment.get('mask').width / segment.width);
  // Five segments share the full energy, 20 to each: 29 fills the first and leaves 9 for the
  // second, which is 9 / 20 = 0.45.
  expect(fills).toEqual([1, expect.closeTo(0.45), 0, 0, 0]);
  await game.tap('panel/help');
  await game.until('活动规则');
  // The energy is still 29, so it is the lack of time that hides the widget.
  await game.push(CmdCode.XUN_GUA_ENERGY_INFO, buildProto.XunGuaEnergyInfoResp, { leftSeconds: 0, energy: 29 });
  await game.until(() => !game.find('29%'));
});

it('brings the widget of an event that begins while the player fishes', async () => {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [] } });
  await game.enterRoom();
  const { scenarios } = game.world;
  scenarios.programme = scenarios.programme && { ...scenarios.programme, activities: [401] };
  // The programme has changed on the server's side only, and this event makes the client take
  // notice.
  events.emit(ConstantVals.TODAYEND);
  await game.until('0%');
});

it('takes the widget away when the event has ended while the line was down', async () => {
  const { game } = await sitDown(401);
  game.cut({ stayDown: true });
  // The event ends while the line is down, so the client can learn of it only after the line is
  // back.
  game.world.scenarios.cue('end the event', game.player);
  await game.step(1000);
  game.network.isDown = false;
  await game.until(() => !game.find('0%'));
  // The player must still be in the room and not back in the hall.
  expect(game.scene).toBe(ConstantVals.GAMESCENENAME);
});

it('hides a swimming fish under a snowman, spills seven coins from it, and shows it where the server has it', async () => {
  const { game, release, seat } = await sitDown(411);
  const fish = await release(5);
  await game.until(() => fish.inScreen, 20_000);
  const coins = game.heard(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN);
  await game.push(CmdCode.XWZJ_ENERGY_BOOM, buildProto.XunGuaEnergyBoomResp, { score: 0, guapi: 1 });
  // Long enough for the meal to end and the snowman to stand, and short of the end of the stun.
  await game.step(3200);
  const [snowman] = game.get('energyBoom').children;
  // Copied now, as the place to which the snowman is compared six seconds later.
  const place = { ...fish.node.worldPosition };
  await game.step(6000);
  expect([fish.node.active, snowman.worldPosition.x, coins.length]).toEqual([false, expect.closeTo(place.x), 7]);
  await game.step(2000);
  const { sea } = seat.room;
  expect(fish.node.active).toBe(true);
  // A precision of -1 allows a difference of less than 5.
  expect(fish.node.x).toBeCloseTo(sea.positionOf(sea.find(fish.fishId)!)!.x, -1);
});

it('stuns the fish under two peels once, and takes the peels away that hit it', async () => {
  const { game, release } = await sitDown(401);
  const fish = await release(5);
  await game.until(() => fish.inScreen, 20_000);
  const boom = game.get('energyBoom');
  // Sends both peels onto the fish. The calls for the scattering are known by their upper limits,
  // 600 across and 225 up, and get the fish's place within the boom's node. Other callers get
  // their least value.
  vi.spyOn(MathUtil, 'getRandomArbitrary').mockImplementation((least, most) => {
    if (most !== 600 && most !== 225) return least;
    return boom.fromWorld(fish.node.worldPosition)[most === 600 ? 'x' : 'y'];
  });
  const coins = game.heard(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN);
  await game.push(CmdCode.XUN_GUA_ENERGY_BOOM, buildProto.XunGuaEnergyBoomResp, { score: 0, guapi: 2 });
  await game.step(3200);
  const place = { ...fish.node.worldPosition };
  await game.step(6500);
  // One mark is left and no peel: the second hit brought no second stun, yet its seven coins make
  // 14.
  expect([boom.children.map(({ name }) => name), fish.node.worldPosition, coins.length]).toEqual([
    ['dizziness'],
    place,
    14,
  ]);
  await game.step(1500);
  // The stun has run out, so the fish swims on.
  expect(fish.node.worldPosition).not.toEqual(place);
});
