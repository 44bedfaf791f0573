/*
 * Plays the boss carnival from the hall to its rewards against a simulated server: the pool's
 * tile, the opening hours, the bar with its draw, and the fortune cards with their wishes,
 * exchange, weekly draw and packs. Each test starts its own game, and those that play inside the
 * room enter it through enterCarnival. Steps move the game on by milliseconds, cues bring the
 * world into a wanted state, and the checks read both the nodes on screen and the messages that
 * were sent or received.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { Sprite } from '@game/engine';
import { HOUR_MS, startOfDay } from '@game/common/days';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { seaOf } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

async function enterCarnival() {
  const game = await startInHall({ scenario: 'bossCarnival' });
  await game.tap('bossSml');
  await game.until('carnival');
  await game.step(500);
  // Gives the view 1.2 seconds after the tap, so that the next press finds what this one has
  // opened or changed.
  const press = async (target: Parameters<typeof game.tap>[0]) => {
    await game.tap(target);
    await game.step(1200);
  };
  return { game, press };
}

it('counts the pool up on its tile while the room is open, and else tells the opening time', async () => {
  const game = await startInHall({ scenario: 'bossCarnival' });
  const pool = () => Number(game.texts('pool')[0]);
  await game.step(2000);
  const first = pool();
  await game.step(3000);
  expect(pool()).toBeGreaterThan(first);
  // Sent without a pool value, only with an opening time, which the tile must then show in place
  // of the number.
  await game.push(CmdCode.KUANG_HUAN_ROOM_INFO, buildProto.KuangHuanRoomInfoResp, { openTime: '6:00开启' });
  // Counted after the push, so that the comparison below proves that a closed tile stops asking
  // for the room's state over the next seven seconds.
  const asked = game.sent(CmdCode.KUANG_HUAN_ROOM_INFO).length;
  await game.step(7000);
  expect([game.texts('bossSml/closed'), game.sent(CmdCode.KUANG_HUAN_ROOM_INFO).length]).toEqual([['6:00开启'], asked]);
});

it('shows the new day’s pool, though yesterday’s was larger', async () => {
  const game = await startInHall({ scenario: 'bossCarnival' });
  await game.cue('end the day');
  await game.step(70_000);
  // Reversed, so that the first element is the latest message, the one that belongs to the new
  // day.
  const [{ poolValue }] = game.received(CmdCode.KUANG_HUAN_ROOM_INFO, buildProto.KuangHuanRoomInfoResp).toReversed();
  expect(poolValue).toBeLessThan(21_000_000);
  // The tile may still be counting up towards the new pool, so it can be lower but not higher. A
  // tile that refused to go down would keep yesterday's larger number and fail here.
  expect(Number(game.texts('pool')[0])).toBeLessThanOrEqual(poolValue);
});

it('turns a jump away during the night’s rest, and lets it in when the room has opened', async () => {
  const game = await startInHall({ scenario: 'roseFinch' });
  const tomorrowAt = (hour: number) => startOfDay(game.world.today() + 1) + hour * HOUR_MS;
  // Taken before the spy is set, so that the mocked clock can call the real one without calling
  // itself.
  const now = game.world.clock.now.bind(game.world.clock);
  // Distances from the present moment to 4:00 and 7:00 of the next day, one before and one after
  // the opening at 6:00. Added to the real clock they shift the time but let it run on.
  const [night, morning] = [4, 7].map(hour => tomorrowAt(hour) - now());
  const clock = vi.spyOn(game.world.clock, 'now').mockImplementation(() => now() + night);
  await game.until('6:00开启');
  GameUtil.gotoRoom(15);
  await game.until('BOSS狂欢尚未开启');
  await expectSettled(game);
  clock.mockImplementation(() => now() + morning);
  GameUtil.gotoRoom(15);
  await game.until('carnival', 15_000);
});

it('fills its bar by catches, reveals three tokens of the won level and pays once', async () => {
  const { game } = await enterCarnival();
  const { place, setLuck } = seaOf(game);
  await place(1, { x: 568, y: 300 });
  setLuck(true);
  await game.tap({ x: 568, y: 300 });
  // The bar is filled by a cue below, but one real catch must first have been told to the client
  // as progress.
  await game.until(() => game.received(CmdCode.KUANG_HUAN_PROCESS).length === 1);
  await game.cue('fill the carnival’s bar');
  await game.tap('点击抽奖');
  // The second tap must not start a second draw; the check that no further award message follows
  // depends on it.
  await game.tap('点击抽奖');
  await game.until('slot4');
  const [{ awardType, addScore }, ...more] = game.received(CmdCode.KUANG_HUAN_AWARD, buildProto.KuangHuanAwardResp);
  // All five slots are read once the last one, slot4, is there. Token files are numbered from 0
  // and award types from 1, so type 3 must show token2 exactly three times.
  const tokens = range(0, 4).map(slot => game.get(`slot${slot}`).component(Sprite).spriteFrame?.path);
  expect([tokens.filter(path => path?.endsWith(`token${awardType - 1}`)).length, more]).toEqual([3, []]);
  await game.until(String(addScore));
  await game.step(3000);
  // The award has closed by itself, and the draw button is gone because the bar has been spent.
  expect([game.find('carnivalAward'), game.find('点击抽奖')]).toEqual([undefined, undefined]);
  await expectSettled(game);
});

it('fills its bar also by what a skill catches, and by a missile for its beans', async () => {
  const { game } = await enterCarnival();
  const { rights, room } = game.world.rooms.seatOf(game.player)!;
  const [first, other] = [0, 1].map(path => room.spawner.release(10, [path])[0]);
  // The multiple of 1000 is what the missile's payout is measured by: 5000 beans count as 5000 /
  // 1000 = 5 on the bar.
  const terms = { bulletIds: [-112], seconds: 5, budget: Infinity, multiple: 1000 };
  rights.grant(terms).claim([first]);
  rights.grant({ ...terms, payout: () => 5000 }).claim([other]);
  await game.quiet();
  const told = game.received(CmdCode.KUANG_HUAN_PROCESS, buildProto.KuangHuanProcessResp);
  // Progress is told as a running total, so the second message holds the first catch's worth plus
  // 5.
  expect(told.map(({ nowProcess }) => nowProcess)).toEqual([first.species.worth, first.species.worth + 5]);
});

it('tells a player who leaves the room in mid reveal what he has won', async () => {
  const { game } = await enterCarnival();
  await game.cue('fill the carnival’s bar');
  await game.tap('点击抽奖');
  await game.until('slot4');
  // Leaves while the tokens are still jumping, so the panel that asked for the draw is gone when
  // the award is due.
  await game.goTo(ConstantVals.HALLSCENENAME);
  expect(await closeAwards(game)).toContain('幸运豆');
  await expectSettled(game);
});

it('is right again after a cut that took the award’s reply', async () => {
  const { game } = await enterCarnival();
  await game.cue('fill the carnival’s bar');
  game.network.latencyMs = 200;
  await game.tap('点击抽奖');
  // Longer than the latency of 200 ms, so the request is under way to its effect, yet the cut
  // comes before the reply has been received.
  await game.step(250);
  await game.cut();
  await game.step(6000);
  // No award ever reached the client, but the button is gone: the renewed page alone has told it
  // that the bar was spent.
  expect([game.received(CmdCode.KUANG_HUAN_AWARD), game.find('点击抽奖')]).toEqual([[], undefined]);
  await expectSettled(game);
});

it('wishes for cards, marks the new ones, exchanges, and draws them at the end of the week', async () => {
  const { game, press } = await enterCarnival();
  await press('carnival');
  await press('inner1');
  // Before the first wish the card list shows its empty state and offers no further cards.
  expect([game.find('nothing')?.name, game.find('more')]).toEqual(['nothing', undefined]);
  const { dice } = game.world;
  vi.spyOn(dice, 'chance').mockReturnValue(true);
  const integer = dice.integer.bind(dice);
  // Only the draw with this upper bound is fixed, so every wished card gets the number 7; other
  // draws still go to the real dice, which were bound before the spy.
  vi.spyOn(dice, 'integer').mockImplementation((least, most) => (most === 9_999_999_999 ? 7 : integer(least, most)));
  for (const button of ['祈福10次', '祈福1次']) {
    await press(button);
    expect(await closeAwards(game)).toContain('福卡');
  }
  const card = '0000000007';
  expect(game.texts('myCard/cards').filter(text => text === card)).toHaveLength(4);
  expect(game.texts('held')).toEqual([' x21']);

  await press('inner0');
  await press('offer0/buyBtn');
  await closeAwards(game);
  expect(game.texts('offer0/leftTimes')).toEqual(['本周剩余:4 次']);

  // Leaves the order as it is, which makes the weekly draw predictable.
  vi.spyOn(game.world.dice, 'shuffled').mockImplementation(items => [...items]);
  const mail = vi.spyOn(game.world.post, 'send');
  // The days pass singly, so that each day's change is carried out on the way to the end of the
  // week.
  for (const _ of range(1, 7)) await game.cue('go on a day');
  await press('inner2');
  expect(game.texts('week2/one')).toContain(`昵称:${game.player.record.nickname}`);
  const letters = mail.mock.calls.filter(([, { content }]) => content?.join().includes(`福卡${card}获得`));
  // Ten wishes and one more made 11 cards of the same number, and each of them brings its own
  // letter.
  expect(letters).toHaveLength(11);
  await press('inner1');
  // The new week starts without cards, so the list is back in its empty state.
  expect(game.find('nothing')).toBeDefined();
});

it('sells its packs, and counts their charms on the wish page', async () => {
  const { game, press } = await enterCarnival();
  // Opened directly as a view, without a tap on the panel in the room.
  await game.open(ViewConstantVals.CS_FUKA);
  await press('tagList1');
  await press('gift0/buyBtnPlus');
  await press('购买');
  await closeAwards(game);
  expect(game.texts('gift0/left_times/times')).toEqual(['4 次']);
  await press('tagList0');
  // The charms that came with the pack must show on the wish page once the player turns back to
  // it.
  expect(game.texts('held')).toEqual([' x37']);
  await press('csFuKaMain/close');
  await expectSettled(game);
});
