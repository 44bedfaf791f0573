/*
 * Plays the camp melee through the client's views against a test server: joining a camp, training
 * heroes, the phases up to the replayed war, and the rank popup. One test talks to the server
 * alone, without a client. The melee helper opens the tab and returns goTo, which moves the server
 * on by one phase and reopens the tab, so the phases have to be taken in their order.
 */
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { ask } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/campMelee';
import { buildProto, CmdCode } from '@game/common/proto';
import { TestServer } from '@game/server/testing/TestServer';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { SeasonLuanDouConfig } from '../SeasonLuanDouConfig';
import { SeasonOneActEnum } from '../SeasonOneData';

const NEXT = 'go on to the melee’s next phase';
/**
 * What the scenario's player holds at the start; the slider opens at this number.
 */
const MANUALS = 400;

async function melee(scenario = 'campMelee') {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.SEASON_1_ENTRANCE, SeasonOneActEnum.SEASON_SGLD);
  await game.until('SEASON_SGLD');
  const held = () => game.player.wallet.count(props.MANUAL.id);
  /** The server's clock leaps, and the tab hears of it when it is chosen again. */
  async function goTo(view: string) {
    await game.cue(NEXT);
    await game.tap('赛季排行');
    await game.tap('三国乱斗');
    await game.until(view);
  }
  return { game, held, goTo };
}

it('leads from the choice of a camp to its heroes', async () => {
  const { game } = await melee('season1006');
  await game.tap('选择阵营');
  await game.until('season5SelectCamp');
  expect(game.find('rule')).toBeUndefined();
  await game.tap('shields/wu');
  await game.tap('加入阵营');
  await game.until('周瑜');
  await game.step(1000);
  expect(game.find('season5SelectCamp')).toBeUndefined();
  expect(game.find('SEASON_SGLD')).toBeDefined();
  await expectSettled(game);
});

it('trains a hero with as many manuals as were chosen', async () => {
  const { game, held } = await melee();
  await game.tap('state/btn');
  await game.until('seasonCult');
  const slider = game.get('countSlider').component(SlidePlus);
  await game.until(() => slider.DisplayProgress === MANUALS);
  // In this scenario one manual is worth one point, so 200 manuals show 200 points, enough for one
  // level.
  slider.SlideProgressValue(200);
  expect([game.texts('exp'), game.texts('levels')]).toEqual([['200'], ['1']]);
  // Others ask for the page too, which leaves the choice alone.
  ask(CmdCode.SEASON_SGLD_MAIN_PAGE);
  await game.step(500);
  expect(slider.DisplayProgress).toBe(200);
  await game.tap('btn_sure');
  await closeAwards(game);
  await game.until(() => slider.DisplayProgress === MANUALS - 200);
  expect(held()).toBe(MANUALS - 200);
  await expectSettled(game);
});

// Each manual adds 10 points, and the levels need 30, 50 and 80. So 8 manuals bring 80 = 30 + 50,
// exactly two levels; 11 bring 110, still short of the 160 for a third; 16 reach it exactly.
it.each([
  [8, ['80'], ['2']],
  [11, ['110'], ['2']],
  [16, ['160'], ['3']],
])('tells what %i manuals would bring', async (myCount, exp, levels) => {
  const { game } = await melee();
  // The server's own pages are held back, so that none replaces the one pushed below.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.SEASON_SGLD_MAIN_PAGE, times: 99 });
  await game.open(SeasonLuanDouConfig.SubView.Cult, { heroID: 8 });
  await game.push(CmdCode.SEASON_SGLD_MAIN_PAGE, buildProto.SeasonSgldMainPage, {
    showType: 1,
    selfCards: [{ id: 8, lv: 1 }],
    cost: { id: props.MANUAL.id, myCount },
    addExp: 10,
    needExp: [30, 50, 80].map(need => ({ exp: need })),
  });
  expect([game.texts('exp'), game.texts('levels')]).toEqual([exp, levels]);
});

it('goes through its phases to a war that can be watched, and mails the prizes at midnight', async () => {
  const { game, goTo } = await melee();
  await game.open(SeasonLuanDouConfig.SubView.Cult, { heroID: 8 });
  await game.until(() => game.get('countSlider').component(SlidePlus).DisplayProgress === MANUALS);
  await game.tap('btn_sure');
  await closeAwards(game);
  await game.tap('panel/close');

  await goTo('view2');
  expect(game.texts('view2')).toEqual(expect.arrayContaining(['诸葛亮', '周瑜']));
  await goTo('view3');
  await goTo('view4');
  await game.tap('战斗回放');
  await game.until('cards/heroCard');
  // The flying copy shows that a strike is under way, so this closes the popup in the middle of
  // it. The 2 seconds let the interrupted replay run out before a new one is opened.
  await game.tap('seasonPlayback/close');
  await game.step(2000);
  await game.tap('战斗回放');
  const { reports, success } = await game.until(
    () => game.received(CmdCode.SEASON_SGLD_FIGHT, buildProto.SeasonSgldFightResp)[0],
  );
  // Rows follow the camp numbers, so the skipped first score is camp 1's, and camps 2 and 3 are
  // the two at war here.
  const [, ours, theirs] = game.texts('view4/layout').filter(text => /^\d$/.test(text));
  expect([ours, theirs].map(Number).indexOf(3)).toBe(success ? 0 : 1);
  // A strike's timed moves take 0.35 + 0.15 + 0.35 = 0.85 seconds, so 900 ms for each report
  // leaves a little room. The 4,000 are for the rest, such as the opening animation.
  await game.until(`seasonPlayback/result/${success ? 'victory' : 'defeat'}`, 4000 + 900 * reports.length);
  const losers = game.texts(success ? 'seasonPlayback/enemy' : 'seasonPlayback/mine');
  expect(losers.filter(text => text === '阵亡')).toHaveLength(3);
  await game.tap('seasonPlayback/close');
  await game.cue('end the day');
  await game.step(11_000);
  expect(game.player.record.mails.map(({ title }) => title)).toContain('三国乱斗排行奖励');
  await expectSettled(game);
});

it('tells a player who looks at the result, once, that his heroes can be trained again', () => {
  const server = new TestServer({ scenario: 'campMelee' });
  const peer = server.guest();
  const pages = () =>
    peer.takeAll(CmdCode.SEASON_SGLD_MAIN_PAGE, buildProto.SeasonSgldMainPage).map(page => page.showType);
  // Seven minutes lead to the result phase, where each request gets its own page.
  server.clock.advance(7 * 60_000);
  peer.send(CmdCode.SEASON_SGLD_MAIN_PAGE).send(CmdCode.SEASON_SGLD_MAIN_PAGE);
  expect(pages()).toEqual([4, 4]);
  server.clock.advance(4 * 60_000);
  // Two requests were made, yet the change of phase brings a single page, and it comes unasked.
  expect(pages()).toEqual([1]);
});

it('ranks the trainers of each camp, and shows the own row with the own camp only', async () => {
  const { game } = await melee();
  await game.tap('排行');
  await game.until('seasonLuanDouRank');
  await game.until('未上榜');
  await game.tap('seasonLuanDouRank/tagList/tab0');
  // The first tab is camp 1, while the player belongs to another, so the tips take the place of
  // the own row.
  await game.until('加入该阵营的玩家才能参与此排行');
});
