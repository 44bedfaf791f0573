/*
 * Drives the lantern event as a player would: the tests tap nodes by name or text, wait for texts
 * to appear, and then read what was sent, the wallet or the mailbox. Except for the room test they
 * start with `open`, which goes from the hall to the hub and, if asked, on to one lantern's page.
 * `closeAwards` ends a paid action and resolves to the texts that were shown. Tests that fix the
 * dice or lose an answer do so after `open`, so that the way in stays ordinary.
 */
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity339';
import { CmdCode } from '@game/common/proto';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { appState, Sprite } from '@game/engine';
import { expect, it, vi } from 'vitest';

const { ACTIVITY_339, OPENAWARDLAYER } = ViewConstantVals;
/**
 * Lanterns 0 to 7 can be opened in this scenario, so a test may go straight to the page it needs.
 */
const LAST_DAY = '339';
/**
 * Here lanterns 0 and 1 are lit while 2 and 7 are dark, and the player lacks the materials for 麻糖.
 */
const FIRST_DAY = 'newYearBegins';

/** On the page behind that lantern, or among the lanterns. */
async function open({ scenario = LAST_DAY, lantern = -1 } = {}) {
  const game = await startInHall({ scenario });
  await game.tap('立即参与');
  await game.until('廿三');
  await game.quiet();
  // The default of -1 stays at the hub. Lantern 0 is a real page, hence the comparison instead of
  // a truth test.
  if (lantern >= 0) await game.tap(`lantern${lantern}`);
  await game.quiet();
  return game;
}

/** How the lantern is marked. */
const badgeOf = (game: Game, day: number) =>
  game.get(`lantern${day}`).get('btn', Sprite).spriteFrame?.path.replace('fish/activity/339/', '');
const isHubOpen = () => PopLayerManger.getPopView(ACTIVITY_339) !== null;
const areAwardsShown = () => PopLayerManger.getPopView(OPENAWARDLAYER) !== null;

it('lights a lantern for each day that has come, and steps back before it closes', async () => {
  const game = await open({ scenario: FIRST_DAY });
  const isDark = (day: number) => game.get(`lantern${day}`).get('wwc').active;
  expect([0, 1, 2, 7].map(isDark)).toEqual([false, false, true, true]);
  await game.tap('lantern2');
  await game.until('活动未开启');
  // A dark lantern answers with a tip alone; no request for its page may go out.
  expect(game.sent(CmdCode.YING_DA_NIAN_DAY_PAGE)).toEqual([]);

  await game.tap('lantern1');
  await game.until('扫院子');
  // `ranking` is on the hub and not on a day's page, so its return after `close` proves that the
  // first close went back one step.
  expect(game.find('ranking')).toBeUndefined();
  await game.tap(game.get('errands').getComponentsInChildren(TaskStateButton)[0].node);
  await closeAwards(game);
  await game.tap('close');
  await game.until('ranking');
  // What was due there has been claimed.
  await game.quiet();
  // Lantern 1 falls back to `open` because its errand was claimed, while lantern 0 still has
  // something due.
  expect([0, 1].map(day => badgeOf(game, day))).toEqual(['due', 'open']);
  await game.tap('close');
  await game.until(() => !isHubOpen());
  await game.tap('entrance339');
  await game.until('廿三');
  await expectSettled(game);
});

it('opens from its icon in a room too, and lets no shot through', async () => {
  const game = await startInHall({ scenario: LAST_DAY });
  await game.enterRoom();
  await game.step(2000);
  await game.tap(game.get(GameButtonLayer).activiytBtnRedPointNode.parent!);
  await game.step(500);
  await game.tap('entrance339');
  await game.tap('lantern3');
  await game.tap('买肉');
  await closeAwards(game);
  // Taps on the event's layers must not reach the room beneath, where they would count as shots.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toEqual([]);
  await expectSettled(game);
});

// `made` is what the dice give. Tofu, meat and wine are counted in tenths, so 15 shows as 1.5 and
// 8 as 0.8, while sweets and chickens are whole. The second chicken row rolls 0, a catch that
// fails.
it.each([
  { lantern: 0, button: '做糖饼', made: 1, food: ['糖饼', '1'], progress: '1/12' },
  { lantern: 1, button: '掸灰尘', made: 1, food: [], progress: '1/12' },
  { lantern: 2, button: '磨豆腐', made: 15, food: ['豆腐', '1.5'], progress: '1.5/10斤' },
  { lantern: 3, button: '买肉', made: 8, food: ['肉', '0.8'], progress: '0.8/10斤' },
  { lantern: 4, button: '捉鸡', made: 1, food: ['鸡', '1'], progress: '1/5' },
  { lantern: 4, button: '捉鸡', made: 0, food: [], progress: '0/5' },
  { lantern: 5, button: '贴窗花', made: 1, food: [], progress: '1/10' },
  { lantern: 6, button: '打酒', made: 12, food: ['酒', '1.2'], progress: '1.2/10' },
])('shows after $button what came of it', async ({ lantern, button, made, food, progress }) => {
  const game = await open({ lantern });
  // The dice are fixed once the page is open, so rolls made on the way there are not affected.
  vi.spyOn(game.world.dice, 'integer').mockReturnValue(made);
  await game.tap(button);
  const texts = await closeAwards(game);
  expect(texts).toEqual(expect.arrayContaining(food));
  // `arrayContaining([])` accepts any texts, so the failed catch needs this check: neither bird
  // may be named when `made` is 0.
  expect(texts.some(text => ['鸡', '鸭'].includes(text))).toBe(food.includes('鸡'));
  await game.until(progress);
  await expectSettled(game);
});

it('offers the sweets once there are enough of each, and tells what is missing', async () => {
  const game = await open({ lantern: 0 });
  await game.tap('祭灶');
  await game.until('麻糖数量不足');
  await game.tap('确定');
  // One offering takes three of each sweet, hence nine makes.
  for (const sweet of ['麻糖', '糖饼', '年糕'])
    for (let count = 0; count < 3; count++) {
      await game.tap(`做${sweet}`);
      await closeAwards(game);
    }
  await game.tap('祭灶');
  await game.step(2500);
  // The award must still be waiting 2500 ms into the offering; `closeAwards` then has to find it.
  expect(areAwardsShown()).toBe(false);
  await closeAwards(game);
  expect(game.texts('altar').join()).toContain('0/3');
  await expectSettled(game);
});

it('sends a player without materials nowhere', async () => {
  const game = await open({ scenario: FIRST_DAY, lantern: 0 });
  await game.tap('做麻糖');
  await game.until(() => game.texts().some(text => text.includes('不足')));
  expect(game.sent(CmdCode.YING_DA_NIAN_AWARD)).toEqual([]);
});

it.each([
  ['is closed in mid-show', 2, '磨豆腐'],
  ['is closed while the waiter serves', 6, '打酒'],
])('pays once when the hub %s', async (_, lantern, button) => {
  const game = await open({ lantern });
  await game.tap(button);
  await game.step(900);
  // Proves that the hub is closed before the award comes up, which is the situation under test.
  expect(areAwardsShown()).toBe(false);
  PopLayerManger.closeView(ACTIVITY_339);
  await closeAwards(game);
  await expectSettled(game);
});

it('gives the page back after a lost answer', async () => {
  const game = await open();
  // Mutes the command once, so the second try gets its answer.
  const lose = (command: number) => game.world.faults.add({ kind: 'mute', command, times: 1 });
  lose(CmdCode.YING_DA_NIAN_DAY_PAGE);
  await game.tap('lantern3');
  await game.step(12_000);
  await game.tap('lantern3');
  await game.until('买肉');
  lose(CmdCode.YING_DA_NIAN_AWARD);
  await game.tap('买肉');
  await game.step(10_000);
  await closeAwards(game);
  // The count on the page and the wallet must agree even though the answer to the purchase was
  // lost.
  expect([game.texts('material0'), game.player.wallet.count(props.COPPER.id)]).toEqual([['19'], 19]);
  await game.tap('close');
  await game.until('ranking');
  await expectSettled(game);
});

it.each([0, 6])('sells the packs of page %i, and shows what is in them', async lantern => {
  const game = await open({ lantern });
  await game.tap('gift0/box');
  expect(game.texts('panel0')).toContain('6万');
  await game.tap('gift0/btn_2');
  await game.tap('pay');
  await game.until(() => game.texts('gift0').some(text => text.includes('1/5')));
  await game.step(2000);
  await expectSettled(game);
});

it('seats a guest whose gains grow, and mails them in the end', async () => {
  const game = await open({ lantern: 7 });
  await game.tap('seat1');
  await closeAwards(game);
  expect(game.find('seat1')).toBeUndefined();
  expect(game.find('guest1')).toBeDefined();
  // The first gain follows a total of 0, from which none is told.
  await game.step(8000);
  await game.until(() => game.texts().some(text => /^\+\d+$/.test(text)));
  await game.tap('close');
  await game.until(() => badgeOf(game, 7) === 'open');
  await game.cue('end the event');
  // Length 0 counts as not yet, so the wait ends with the first mail.
  await game.until(() => game.world.post.boxOf(game.player).length, 15_000);
  expect(game.world.post.boxOf(game.player)).toEqual(
    expect.arrayContaining([expect.objectContaining({ title: '年夜饭', awards: [{ id: -1, count: 40_000 }] })]),
  );
});

it('counts on to the dinner’s end behind a hidden page', async () => {
  const game = await open({ lantern: 7 });
  await game.step(1100);
  // `parseInt` keeps the leading number, the hours, and drops the rest of the countdown.
  const hoursLeft = () =>
    parseInt(
      game.texts().find(text => text.includes('后结束'))!,
      10,
    );
  const before = hoursLeft();
  appState.hidden = true;
  // An hour passes while the page is hidden, so the countdown has to lose exactly one hour once it
  // is visible again.
  await game.step(3_600_000, 60_000);
  appState.hidden = false;
  await game.step(1100);
  expect(hoursLeft()).toBe(before - 1);
});

it('hangs a red packet into the lantern of a day whose chore was done', async () => {
  const game = await open({ lantern: 4 });
  vi.spyOn(game.world.dice, 'integer').mockReturnValue(1);
  // The chore's goal is 5, so five catches of one chicken complete it and bring `denglong_4` to
  // the dinner's page.
  for (let caught = 0; caught < 5; caught++) {
    await game.tap('捉鸡');
    await closeAwards(game);
  }
  await game.tap('close');
  await game.tap('lantern7');
  await game.quiet();
  await game.tap('denglong_4/btn');
  await closeAwards(game);
  await expectSettled(game);
});
