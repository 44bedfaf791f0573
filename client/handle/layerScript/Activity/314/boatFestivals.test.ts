/*
 * Plays the festivals 405 and 332 through their screens and compares what is shown with the items
 * held and the requests sent. openFestival enters by the activity's entrance and can go on to a
 * tab. Where a test changes the day or a tally in the world directly, it opens or changes tabs
 * afterwards, so that the page shows the new state.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props as voyage } from '@game/common/props/activity332';
import { props as festival } from '@game/common/props/activity405';
import { buildProto, CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { Button } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { BoartRaceLayer, LUXURY_AWARDS } from './BoartRaceLayer';
import { DWKite } from './DWKite';

const { OAR, DATE_DUMPLING } = festival;

/**
 * The held items take the form that startEvent expects. The returned dots function reads the red
 * points anew at each call, as 0 or 1 by tab, so it can be used before and after a claim.
 */
async function openFestival(type: 405 | 332, held: Parameters<typeof startEvent>[1] = [], tab?: string) {
  const event = await startEvent(type, held);
  await event.press(`entrance${type}`);
  if (tab) await event.press(tab);
  const { game } = event;
  return { ...event, dots: () => game.get('rps').children.map(({ active }) => Number(active)) };
}

it('flies a kite for each day that the player comes, and marks today’s', async () => {
  const { game, press } = await openFestival(405);
  const page = game.get(DWKite);
  const firstX = page.shark.x;
  expect([game.texts(page.dayTrack.node).length, page.dayTrack.offset.x]).toEqual([7, 0]);
  // The second day's award is pressed too early; the count of 7 requests at the end shows that
  // this sent none.
  await press('第2天领取');
  for (let day = 1; day <= 7; day++) {
    if (day > 1) {
      await game.cue('go on a day');
      // Leaving the tab and coming back loads the page for the new day.
      await press('tab1');
      await press('tab0');
    }
    await press('点击领取');
    await closeAwards(game);
    expect(game.find('点击领取'), 'a second kite on one day').toBeUndefined();
  }
  // By now the marker has moved on six days, from the first to the seventh.
  expect(page.shark.x - firstX).toBeCloseTo(824);
  expect(game.sent(CmdCode.DUAN_WU_PAPER_KITE_AWARD2)).toHaveLength(7);
  await expectSettled(game);
});

it('rows for oars past awards, and takes the boat on with the luxury pack', async () => {
  const { game, press, count } = await openFestival(405, [{ id: OAR.id, count: 12 }], 'tab1');
  const page = game.get(BoartRaceLayer);
  const metres = () => parseInt(page.currDistanceLab.string);
  await game.tap('run');
  // The second tap falls into a row already under way and must not send another request.
  await game.tap('run');
  await game.step(1000);
  expect([page.boartNode.animation, page.runBoartTipNode.active]).toEqual(['move', false]);
  await game.until(() => page.runBoartTipNode.active);
  await game.quiet();
  const rowed = metres();
  // The boat started at 0, so the distance just rowed equals the total.
  expect(page.runDisLab.string).toBe(`+${rowed}米`);
  // One row costs 5 of the 12 oars, which leaves 7, and two taps made one request.
  expect([count(OAR), game.sent(CmdCode.DUAN_WU_JING_DU_BOWING2).length]).toEqual([7, 1]);

  // A refused row must give the button back. The next row then leaves 7 - 5 = 2 oars, too few for
  // another.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.DUAN_WU_JING_DU_BOWING2, times: 1, message: '稍后再试' });
  await press('run');
  await press('确定');
  expect(page.runBtn.interactable, 'after a refusal').toBe(true);
  await game.tap('run');
  await game.step(4000);
  expect([page.runBtn.interactable, page.hlzSpNode.active], 'with too few oars').toEqual([false, true]);

  const before = metres();
  await press('price');
  await press('购买');
  await press('pay');
  await closeAwards(game);
  // The pack moves the boat on by 2000 metres and opens the luxury lane.
  expect([metres() - before, page.haoHuaLockNode.active]).toEqual([2000, false]);
  await game.tap(page.awardScorllNode.getItemByListId(0)!.get('panel_super_1').children[0].get('img_bg'));
  await closeAwards(game);
  await press('claimAll');
  await closeAwards(game);
  expect(page.oneKeyBtnNode.interactable).toBe(false);
  // The tap on a single award names its stage and lane, while claiming all sends -1 for both.
  expect(game.sent(CmdCode.DUAN_WU_JING_DU_GET_AWARD2, buildProto.DuanWuJingDuGetAwardReq)).toEqual([
    { stageShift: 1, type: 1 },
    { stageShift: -1, type: -1 },
  ]);
  await expectSettled(game);
});

// The two distances lie on either side of a limit: at 19,000 metres the scale gets 900 more marks.
it.each([
  [18_999, 2004],
  [19_000, 2904],
])('draws the scale for a boat at %i metres with %i marks', async (distance, marks) => {
  const { game, press } = await openFestival(405);
  // Added before the tab is opened, so that the page loads with this distance.
  game.world.tally.add(game.player, 'activity405.metres', distance);
  await press('tab1');
  const { keDuScrollNode: scale } = game.get(BoartRaceLayer);
  // Fewer than 20 nodes serve thousands of marks, so the list may not create one for each.
  expect([scale.numItems, scale.content.children.length < 20]).toEqual([marks, true]);
  // Rounded to tens, both distances read 19,000.
  expect(game.texts(scale.node), 'where the boat lies').toContain(`${Math.round(distance / 10) * 10}米`);
});

it.each([
  [405, 1, CmdCode.DUAN_WU_JING_DU_PAGE_INFO2, OAR],
  [332, 2, CmdCode.VOYAGE_TIMES_JING_DU_PAGE_INFO, voyage.OAR],
] as const)(
  'pays in %i what the luxury lane promises everybody, and ends the race with the last award',
  async (...edition) => {
    const [type, tab, command, oar] = edition;
    const { game, press, count, dots } = await openFestival(type, [{ id: oar.id, count: 20 }], `tab${tab}`);
    const [{ stageAwardAndReceiveStatus: stages }] = game.received(command, buildProto.DuanWuJingDuPageInfoResp);
    // LUXURY_AWARDS is a list in the client, so each of its items must be among the special awards
    // that the server sends.
    expect(stages.flatMap(({ specialAwards }) => specialAwards.map(({ id }) => id))).toEqual(
      expect.arrayContaining(LUXURY_AWARDS.map(({ id }) => id)),
    );
    expect(dots()[tab]).toBe(1);
    // Takes the boat at least as far as the last stage; the change of tabs below then loads the
    // page again.
    game.world.tally.add(game.player, `activity${type}.metres`, stages.at(-1)!.stageVal);
    await press('tab0');
    await press(`tab${tab}`);
    await press('claimAll');
    await closeAwards(game);
    expect([game.get(BoartRaceLayer).btnRpNode.active, dots()[tab]]).toEqual([false, 0]);
    // A row at the finish must bring only a notice and cost no oar.
    const held = count(oar);
    await press('run');
    await game.until('您已抵达终点，无需再划');
    expect(count(oar)).toBe(held);
  },
);

it('peels a dumpling a day’s limit of times, and tells why not more', async () => {
  // One more than the day's limit of 10, so that the eleventh press is refused for the limit and
  // not for want of a dumpling.
  const { game, press, count } = await openFestival(405, [{ id: DATE_DUMPLING.id, count: 11 }], 'tab2');
  for (let peeled = 1; peeled <= 10; peeled++) {
    await press('open0');
    await closeAwards(game);
  }
  expect(game.texts('treat0')).toEqual(expect.arrayContaining(['1', '10/10']));
  expect([game.texts('points'), count(DATE_DUMPLING)]).toEqual([['20'], 1]);
  await press('open0');
  expect(game.texts('tipsOne').join()).toContain('今日已达剥');
  await press('确定');
  await press('open1');
  expect(game.texts('tipsOne').join()).toContain('您身上没有');
  await press('确定');
  expect(game.sent(CmdCode.DUAN_WU_ZONG_QING_PEEL_ZONG_ZI2)).toHaveLength(10);
  await expectSettled(game);
});

it('opens the age of sail on its tasks, with the time and the red points of all tabs', async () => {
  const { game, press, dots } = await openFestival(332, [{ id: voyage.SHOVEL.id, count: 1 }]);
  expect(game.texts('time').join()).toMatch(/距离活动结束:\d天\d+小时\d+分/);
  expect(dots()).toEqual([1, 1, 0, 0, 0, 0]);
  await press('领取');
  await closeAwards(game);
  // The claim puts out the dot of the tasks and lights that of the race, tab 2.
  expect(dots()).toEqual([1, 0, 1, 0, 0, 0]);
  expect(game.find('tasksPage'), 'no claim brings the first tab to the front').toBeDefined();

  // Spending 60 goes past the step of 50, which still reads 50/50.
  game.player.wallet.take({ id: PropId.TICKET, count: 60 });
  await press('tab3');
  expect(game.texts('stepsPage')).toEqual(expect.arrayContaining(['累计消耗 50 点券', '50/50']));
  await press('领取');
  await closeAwards(game);
  expect(game.find('领取')).toBeUndefined();
  await press('hub/close');
  expect(PopLayerManger.getPopView(ViewConstantVals.ACTIVITY_332)).toBeNull();
  await expectSettled(game);
});

it('lets the boat rest when the player leaves the race in mid-row', async () => {
  const { game, press } = await openFestival(405, [{ id: OAR.id, count: 12 }], 'tab1');
  await game.tap('run');
  await game.step(500);
  await press('tab2');
  await press('tab1');
  const page = game.get(BoartRaceLayer);
  // The first row leaves 7 oars, enough for another, so the button must be free again.
  expect([page.boartNode.animation, page.runBtn.interactable]).toEqual(['idle', true]);
  await game.tap('run');
  await game.step(500);
  await game.tap('hub/close');
  await expectSettled(game);
});

it.each([
  [405, 'tab0', '点击领取', CmdCode.DUAN_WU_PAPER_KITE_AWARD2],
  [405, 'tab1', 'run', CmdCode.DUAN_WU_JING_DU_BOWING2],
  [405, 'tab2', 'open0', CmdCode.DUAN_WU_ZONG_QING_PEEL_ZONG_ZI2],
  [332, 'tab1', '领取', CmdCode.VOYAGE_TIMES_DAILY_TASK_RECEIVE_REWARD],
] as const)('goes on in %i, %s, after the reply to "%s" was lost', async (type, tab, button, command) => {
  const props = [OAR, DATE_DUMPLING].map(({ id }) => ({ id, count: 12 }));
  const { game, press } = await openFestival(type, props);
  // The front tab's button is not interactable, so the tab on which the hub opens needs no press.
  if (game.get(tab).component(Button).interactable) await press(tab);
  await expectCatchUp(game, button, command, () => game.texts('hub').join());
  await expectSettled(game);
});

it.each([
  [405, 'tab1', '30元', 40500],
  [332, 'tab4', '68元', 33204],
] as const)('sells for money in %i, %s', async (type, tab, price, packId) => {
  const game = await startInHall({
    scenario: { ...VETERAN, activities: [type], config: { feature_isShowGiftTicket: 0 } },
    before: () => {
      StandInHost.install({});
      MySdk.reset();
    },
  });
  await game.tap(`entrance${type}`);
  await game.tap(tab);
  await game.tap(price);
  // The luxury pack asks for confirmation before it is paid for; the other pack does not.
  if (tab === 'tab1') await game.tap('购买');
  await closeAwards(game);
  expect(game.world.mall.bought(game.player, `${packId}`)).toBe(1);
  await game.until(() => !isOnOffer(game, price));
  await expectSettled(game);
});

/**
 * Undefined when the price is not on the screen, which counts as not on offer.
 */
const isOnOffer = (game: Game, price: string) => game.find(price)?.getComponentInParents(Button)?.interactable;
