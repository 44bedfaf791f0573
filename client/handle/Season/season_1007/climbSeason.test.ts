/*
 * Plays the pass, the tasks and the exchange of season 1007 as a player would, tapping nodes and
 * texts in a simulated hall. Two plain checks of rowToShow and totalsOf come first and need no
 * game. The other tests start a game, act on the screen, then compare what it shows with the
 * wallet and the mall held by the same game object. Animations and replies take time, so a test
 * waits with `until`, `quiet` or `step` before the next tap. Most game tests end with
 * expectSettled.
 */
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropId } from '@game/common/data/props';
import { props as seasonProps } from '@game/common/props/seasons';
import { props } from '@game/common/props/skyClimb';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { SEASON_VIP_PACK } from '@game/server/families/season';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { Season1007Config } from './Season1007Config';
import { rowToShow, totalsOf } from './SeasonTokenV2';

const { TOKEN, TASK, EXCHANGE } = Season1007Config.SubViewConfig;

/**
 * `before` goes to startInHall, ahead of the view's opening, so a test can stock the wallet there.
 * `held` reads the wallet anew at each call and so follows purchases and rewards.
 */
async function inView(view: ViewDescriptor, before?: (game: Game) => unknown) {
  const game = await startInHall({ scenario: 'skyClimb', before });
  await game.open(view);
  await game.quiet();
  return { game, held: (id: number) => game.player.wallet.count(id) };
}

describe('the road of the pass', () => {
  // Only the row at `claimable` gets fs 1, the others get 3. The default of -1 matches no index,
  // so nothing is left to claim.
  const steps = (count: number, claimable = -1) =>
    Array.from({ length: count }, (_, index) =>
      buildProto.SeasonZhanLingLevel.create({ fs: index === claimable ? 1 : 3, ss: 4, ts: 4 }),
    );

  // A row to claim outweighs the level: at level 9 the list begins at 7, but with row 3 to claim
  // it begins at 1. With nothing to claim, level 1 begins at 0 and not below it.
  it.each([
    [1, 2, 2],
    [9, 3, 1],
    [9, -1, 7],
    [1, -1, 0],
  ])('at level %i, with row %i to claim, begins at row %i', (level, claimable, row) => {
    expect(rowToShow({ level, awards: steps(10, claimable) })).toBe(row);
  });

  it('adds up by prop, the score last', () => {
    const [score, gems, locks] = [PropId.SCORE, PropId.DIAMOND, PropId.LOCK].map(id => ({ id, count: 2 }));
    // The score is given twice with 2 each, so it must merge into one entry of 4. The locks stand
    // before the gems to show that the rest is sorted by id and not left in the order given.
    const totals = totalsOf([score, locks, gems, score]);
    expect(totals.at(-1)).toEqual({ id: PropId.SCORE, count: 4 });
    expect(totals.map(({ id }) => id).slice(0, 2)).toEqual([PropId.DIAMOND, PropId.LOCK].sort((a, b) => a - b));
  });

  it('is walked in sandals, claimed at once, and unlocked by one pack for both lines', async () => {
    const { game, held } = await inView(TOKEN);
    expect(game.texts('way')).toContain('一键可前进至13米');
    await game.tap('一键前进');
    await game.until(() => game.texts('walked').includes('13'));
    expect(held(props.SANDAL.id)).toBe(0);
    await game.step(600);
    await game.tap('一键领取');
    await closeAwards(game);
    await game.tap('至尊');
    await game.until('双享战令');
    await game.quiet();
    await game.tap('pack2/state/buy');
    await game.tap('pay');
    await closeAwards(game);
    // One purchase has to mark three labels as unlocked, not just the pack that was tapped.
    expect(game.texts('packs').filter(text => text === '已解锁')).toHaveLength(3);
    // The sale is tried on the mall itself, so the refusal can't come merely from a button that is
    // gone.
    expect(() => game.world.mall.sell(game.player, '408001', 1)).toThrow();
    await expectSettled(game);
  });
});

it('leads by its red points to what can be claimed, and then puts them out', async () => {
  const game = await startInHall({ scenario: 'skyClimb' });
  // These shots fulfil the task of 5000 that is claimed at the end of the test.
  game.world.tally.add(game.player, 'shots', 5000);
  game.world.mall.sell(game.player, SEASON_VIP_PACK, 1);
  await game.tap('九重天');
  await game.until('寻师之路');
  await game.quiet();
  // With the pack already sold, its entry must carry no red point. The second value keeps the
  // first from passing on a screen where the page isn't there at all.
  expect([Boolean(game.find('views/gift/rp')), Boolean(game.find('season/Season'))]).toEqual([false, true]);
  await game.tap('views/pass');
  await game.tap('一键领取');
  await closeAwards(game);
  PopLayerManger.closeView(TOKEN);
  await game.until(() => !game.find('views/pass/rp'));

  await game.tap('views/tasks');
  await game.until('choice2/rp');
  await game.tap('choice2');
  await game.until('累计发射 5000 发炮弹');
  await game.step(600);
  await game.tap('领取');
  await closeAwards(game);
  await game.until('累计捕获 1000 条鱼');
  await expectSettled(game);
});

it('claims a task, and unlocks the next week in its turn', async () => {
  const { game, held } = await inView(TASK, it => it.player.wallet.give({ id: seasonProps.WEEK_KEY.id, count: 1 }));
  await game.tap('choice0');
  await game.until('登录游戏1次');
  await game.step(600);
  await game.tap('领取');
  await closeAwards(game);
  expect(held(seasonProps.COIN.id)).toBe(10);
  await game.tap('options/tab1');
  await game.quiet();
  // The weeks open in order: while tab1 is locked, a tap on tab2 must bring no question. The step
  // gives a dialog time to appear, so that its absence means something.
  await game.tap('weeks/tab2/mask');
  await game.step(500);
  expect(game.find('解锁任务')).toBeUndefined();
  await game.tap('weeks/tab1/mask');
  await game.until('解锁任务');
  await game.step(500);
  await game.tap('解锁');
  await game.until(() => !game.find('解锁任务'));
  await game.quiet();
  expect(game.get('weeks/tab1').get('mask').active).toBe(false);
  expect(game.texts('weekTasks')).toContain('0/1200');
  await expectSettled(game);
});

it('sells by the day for the season’s coins, and keeps the last packs for those who have climbed', async () => {
  const { game, held } = await inView(EXCHANGE, it => it.player.wallet.give({ id: seasonProps.COIN.id, count: 10 }));
  // A function, so that each tap looks the button up afresh.
  const offer = () => game.get('挑战令').parent!.get('state');
  await game.tap(offer());
  await closeAwards(game);
  expect(held(props.CHALLENGE.id)).toBe(51);
  // Another view's question is no news of the shop's currency.
  await game.push(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountRes, { itemId: PropId.LOCK, count: 9000 });
  // The first purchase has left too few of the ten coins for a second, and the 9000 locks just
  // pushed must not be taken for coins.
  await game.tap(offer());
  await game.until('道具数量不足');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('purse/plus');
  await game.until('通关十重天解锁');
  expect(() => game.world.mall.sell(game.player, '100704', 1)).toThrow('通关');
  // Being on floor 11 means that the tenth is passed, which is what the pack asks for.
  await game.cue('go to a floor of heaven', 11);
  expect(() => game.world.mall.sell(game.player, '100704', 1)).not.toThrow();
  game.player.pushBelongings();
  await expectSettled(game);
});

it('marks in the hall what has become due since', async () => {
  const game = await startInHall({ scenario: 'skyClimb' });
  events.emit(ConstantVals.LOADINGSCENENAME);
  const marked = () => game.find('pass/rp') !== undefined;
  await game.until(marked);
  await game.tap('寻师之路');
  await game.tap('一键领取');
  await closeAwards(game);
  PopLayerManger.closeAllPopView();
  // The mark has to go out first. Otherwise the last wait would pass on the old mark and prove
  // nothing about the raised pass.
  await game.until(() => !marked());
  await game.cue('raise the season’s pass');
  await game.until(marked);
});
