/*
 * Plays the season of the marching camps: the way into its rooms, the choice of a camp, the march
 * from city to city, and the silk bags with their locks. The tests start from one of three
 * scenarios, for a player without a camp, one on the march, and one with silk bags to open. Pushed
 * pages set up positions that would take long to play out, and muted commands or a cut line check
 * that the views catch up with what the server has done.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/seasonSix';
import { buildProto, CmdCode } from '@game/common/proto';
import { List, RichText } from '@game/engine';
import { DAY_MS } from '@game/common/days';
import { SEASON_ROOMS } from '@game/server/families/season';
import { startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { Season6DataConfig } from './season6Data';

const [kind] = SEASON_ROOMS;
const PANEL = 'campMarchEntrance/big';

/**
 * Opens the march for a player who has a camp already, and gives the view a second to come to rest
 * before the first tap.
 */
async function march() {
  const { game } = await startRoom({ scenario: 'campMarch', kind });
  await game.until(PANEL);
  await game.tap(PANEL);
  await game.until('西蜀军');
  await game.step(1000);
  return game;
}

// The one test that begins outside a room, with the login and the hall, hence the longer wait for
// the panel at its end.
it('enters the rooms from the season’s own list in the hall', async () => {
  const game = await startGame({ scenario: 'season6' });
  await game.login();
  await game.goTo('Hall');
  await game.tap('seasonTile');
  await game.until('seasonNode/junior');
  await game.tap('seasonNode/junior');
  await game.until(PANEL, 20_000);
});

it('lets a player choose a camp once, and leads on to the march', async () => {
  const { game } = await startRoom({ scenario: 'season6', kind });
  await game.until(PANEL);
  await game.tap(PANEL);
  await game.until('season6ChooseCamp');
  // The button isn't there at first: it appears when the animation of the flags and then that of
  // the description are over, which the next wait relies on.
  expect(game.find('加入阵营')).toBeUndefined();
  await game.until('加入阵营');
  await game.tap('加入阵营');
  await game.until('请先选择阵营旗帜');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('camps/camp0');
  // The second flag replaces the first, so the camp joined is 西凉军 and not that of camp0.
  await game.tap('camps/camp3');
  await game.tap('加入阵营');
  await game.until('campMarch');
  await game.until(() => game.texts('own').includes('西凉军'));
  expect(game.find('season6ChooseCamp')).toBeUndefined();
  expect(game.texts(PANEL)).toContain('西凉军');
  await expectSettled(game);
});

it('leaves the choice of a camp when its answer was lost, and shows the camp', async () => {
  const { game } = await startRoom({ scenario: 'season6', kind });
  await game.tap(await game.until(PANEL));
  // Stands for the end of both opening animations, as the button shows only then.
  await game.until('加入阵营');
  await game.tap('camps/camp3');
  game.network.latencyMs = 300;
  await game.tap('加入阵营');
  // At 400 ms the request has got through, but its answer is still on the way when the line is
  // cut.
  await game.step(400);
  game.cut();
  // With no reply, the view asks for the entrance page and closes itself, so the camp shows up on
  // the panel and the choice is gone.
  await game.until(() => game.texts(PANEL).includes('西凉军'), 15_000);
  expect(game.find('season6ChooseCamp')).toBeUndefined();
});

it('marches once for each press, runs its horses, and announces the next city', async () => {
  const game = await march();
  const { wallet } = game.player;
  // One step short of the goal, 2999 of 3000, so that the next march reaches the city and brings
  // the announcement.
  await game.cue('bring the camp before its next city');
  await game.until(() => game.texts('present').includes('2999/3000'));
  await game.tap('进军');
  await game.tap('急行军');
  await game.until('season6Notify');
  expect(game.find('horse')).toBeDefined();
  await closeAwards(game);
  // Two buttons were tapped, but a single march may have gone out.
  expect(game.sent(CmdCode.SEASON_WCZB_FORWARD)).toHaveLength(1);
  expect(wallet.count(props.PROVISIONS.id)).toBe(39);
  await game.step(3000);
  await game.tap('全军疾驰');
  await closeAwards(game);
  expect(wallet.count(props.WAR_HORSE.id)).toBe(10);

  // Takes the last ten horses, as counted above, so that the final tap finds none and leads to the
  // gifts.
  wallet.take({ id: props.WAR_HORSE.id, count: 10 });
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_WCZB_FORWARD });
  await game.step(4000);
  await game.tap('全军进军');
  // 29 is ten below the 39 counted before: the muted march was carried out, and the view has
  // noticed without a reply.
  await game.until(() => game.texts('heldA').includes('29'));
  await game.step(10_000);
  await closeAwards(game);
  await game.tap('急行军');
  await game.until('道具不足');
  await game.tap('确定');
  await game.until('season6Gift');
  await expectSettled(game);
});

it('pays a city’s tasks once, and shows what a march may win', async () => {
  const game = await march();
  const { world, player } = game;
  // Counted for this very room, enough to complete a task of the city.
  world.tally.add(player, 'catches', 200, { room: kind.serverId });
  await game.push(CmdCode.SEASON_WCZB_CAMP_STEP, buildProto.SeasonWczbCampForwardPush, { campId: 1, cityId: 2 });
  await game.until('state/get');
  // The pushed step belongs to camp 1 and brings this player no announcement, though the tasks are
  // up to date.
  expect(game.find('season6Notify')).toBeUndefined();
  const [first] = game.get('pages/task').component(List).content.children;
  // The description starts in one colour, and the count of what is done follows in another.
  expect(first.get('task_desc', RichText).string).toMatch(/^<color=#634b28>.*<color=#519f48>\d+</);
  await game.tap('state/get');
  await closeAwards(game);
  // Once paid, the button is gone, so the same task can't be claimed a second time.
  expect(game.find('state/get')).toBeUndefined();
  await game.tap('进军所得');
  await game.until('进军+10,可得:');
  await expectSettled(game);
});

it('mails what was due in a city that the camp leaves', async () => {
  const game = await march();
  const { world, player } = game;
  world.tally.add(player, 'catches', 200, { room: kind.serverId });
  // Filters the mails at each call, so the same check works before and after the city is left.
  const letters = () => player.record.mails.filter(({ title }) => title === '城池任务奖励');
  await game.cue('bring the camp before its next city');
  // Reaching the goal's edge sends nothing yet; the letter is due only when the march leaves the
  // city.
  expect(letters()).toHaveLength(0);
  await game.tap('进军');
  await game.until('season6Notify');
  expect(letters()).toHaveLength(1);
  await game.step(1000);
  // A second later there is still one letter: the reward isn't mailed twice.
  expect(letters()).toHaveLength(1);
});

it('shows the flags of those who have arrived in the middle, and the buffs on the own road ahead', async () => {
  const game = await march();
  // The three cities have a buff except city 4, where the camp itself stands: Number turns the
  // comparison into 1, 0, 1.
  const city = [3, 4, 5].map(cityId => ({ cityId, haveBuff: Number(cityId !== 4), curSch: 35, needSch: 120 }));
  await game.push(CmdCode.SEASON_WCZB_MAIN_PAGE, buildProto.SeasonWczbMainPage, {
    myCamp: 3,
    camps: [
      { campId: 1, on: 9 },
      { campId: 2, on: 9 },
      { campId: 3, on: 4, city },
      { campId: 4, on: 2, city },
    ],
  });
  expect(game.texts('present')).toContain('35/120');
  const taken = (area: number) =>
    game.get(`area${area}/citys`).children.filter(it => it.get('state/occupy').active).length;
  // The player's camp is at city 4, so the second area marks four cities as taken. The first marks
  // none.
  expect([taken(0), taken(1)]).toEqual([0, 4]);
  // Each road has eight cities before 洛阳, which makes it number 9, and two camps are pushed to 9.
  expect(game.find('luoyang/two')).toBeDefined();
  expect(game.find('city5/buffer')).toBeDefined();
  // City 3 has a buff as well, but it lies behind the camp at 4, so only city 5 ahead keeps a
  // marker.
  expect(game.find('city3/buffer')).toBeUndefined();
  await game.tap('buffer/touch');
  await game.until('抵达后可获得增益');
  // The marker flips its state at each touch, so the second one has to take the bubble away.
  await game.tap('buffer/touch');
  expect(game.find('抵达后可获得增益')).toBeUndefined();
});

it('leaves the city’s buff open for its reader while the camps march', async () => {
  const game = await march();
  const city = [{ cityId: 3, haveBuff: 1, curSch: 35, needSch: 120 }];
  const page = { myCamp: 3, camps: [{ campId: 3, on: 3, city }], buff: { type: 1, desc: '府库充盈' } };
  const push = () => game.push(CmdCode.SEASON_WCZB_MAIN_PAGE, buildProto.SeasonWczbMainPage, page);
  await push();
  await game.tap('buffIcon');
  // The same page once more, as another camp's march would bring it; the open box has to outlive
  // the refresh.
  await push();
  expect(game.texts('buffBox')).toContain('府库充盈');
});

it('ranks the player in his own camp alone, and sells the packs of the march', async () => {
  const game = await march();
  await game.open(Season6DataConfig.SubViewConfig.RANK, { camp: 3 });
  await game.until('未上榜');
  await game.tap('season6Rank/panel/body/tagList/tab0');
  await game.until('只有该阵营的成员才能参与此排行');
  // In the ranking of another camp the player has no row of his own, not even one without a rank.
  expect(game.find('own/rank')).toBeUndefined();
  await game.open(Season6DataConfig.SubViewConfig.GIFT);
  await game.until(() => game.texts('gift0').includes('3'));
  await game.tap('gift0/buyBtn');
  await game.tap('pay');
  await closeAwards(game);
  await game.until(() => game.texts('gift0').includes('2'));

  // One that nobody has heard of counts too.
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await game.step(1000);
  await game.tap('gift0/buyBtn');
  await game.tap('pay');
  // The exchange's reply never comes, so the fall from 2 to 1 has to reach the view some other
  // way, which takes longer.
  await game.until(() => game.texts('gift0').includes('1'), 20_000);
  await expectSettled(game);
});

it('keeps a locked pack or bonus through the next draw, and sells the pack with its bonus', async () => {
  const { game } = await startRoom({ scenario: 'silkBags', kind });
  const { wallet } = game.player;
  const orders = () => wallet.count(props.SILK_ORDER.id);
  await game.open(ViewConstantVals.SEASON_6_JNMJ);
  await game.until('寻找锦囊');
  await game.step(1000);
  await game.tap('packLock/unlock/btn');
  // Before the first draw there is no pack, so the lock is refused.
  await game.until('没有可锁定的礼包');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('寻找锦囊');
  await game.until('packResult', 8000);
  expect(orders()).toBe(29);

  const [price] = game.texts('packResult');
  await game.step(1000);
  await game.tap('packLock/unlock/btn');
  await game.tap('寻找锦囊');
  await game.step(5000);
  // The lock keeps the price through the draw, but makes it dearer: from 29 orders to 26, three
  // for one draw.
  expect([game.texts('packResult'), orders()]).toEqual([[price], 26]);
  expect(game.find('packLock/lock/btn')).toBeDefined();
  await game.tap('rateLock/unlock/btn');
  await game.tap('寻找锦囊');
  // Three taps on the draw, two requests: with pack and bonus both locked there is nothing left to
  // draw.
  expect(game.sent(CmdCode.SEASON_JNMJ_REFRESH)).toHaveLength(2);

  // What was paid for outlasts the day.
  game.world.clock.leap(DAY_MS);
  // Drops the first and last character of the text to leave the bare number.
  const [rate] = game.texts('rateResult').map(text => Number(text.slice(1, -1)));
  // Copies both numbers before the purchase, while wallet.tickets and wallet.score below are read
  // after it.
  const { score, tickets } = wallet;
  await game.tap('buy');
  await closeAwards(game);
  expect(tickets - wallet.tickets).toBe(Number(price));
  // Ten points for each ticket, times the bonus: a price of 6 with a bonus of 2 would give 120.
  expect(wallet.score - score).toBe(Number(price) * 10 * rate);
  await game.until(() => game.texts('buy').includes('????'));
  await expectSettled(game);
});

it('keeps a lock while what it holds is there, though a draw is refused or another tier looked at', async () => {
  const { game } = await startRoom({ scenario: 'silkBags', kind });
  const { wallet } = game.player;
  // The test before has 29 orders after its first draw, so here 1 is left, too few for the three
  // that a locked draw costs.
  wallet.take({ id: props.SILK_ORDER.id, count: 28 });
  await game.open(ViewConstantVals.SEASON_6_JNMJ);
  await game.until('寻找锦囊');
  await game.step(1000);
  await game.tap('寻找锦囊');
  await game.until('packResult', 8000);
  await game.step(2000);
  await game.tap('packLock/unlock/btn');
  await game.tap('寻找锦囊');
  await game.tap(await game.until('确定'));
  await game.step(2000);
  // The refused draw has changed nothing, so the pack is still there and so is its lock.
  expect(game.find('packLock/lock/btn')).toBeDefined();
  // Locks are kept for each tier apart: the second has none, and the first must show its own again
  // on return.
  for (const [tier, lock] of [
    ['tab1', 'unlock'],
    ['tab0', 'lock'],
  ]) {
    await game.tap(`tagList/${tier}`);
    await game.step(1000);
    expect(game.find(`packLock/${lock}/btn`)).toBeDefined();
  }
  game.network.latencyMs = 300;
  await game.tap('tagList/tab1');
  // Back before the page of the other tier can have arrived; when it comes late, it must not clear
  // this tier's lock.
  await game.tap('tagList/tab0');
  await game.step(2000);
  expect(game.find('packLock/lock/btn'), 'after a glance on a slow line').toBeDefined();
});
