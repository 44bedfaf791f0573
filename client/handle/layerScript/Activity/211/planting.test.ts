/*
 * Plays the planting through the client's own buttons against a game started in the hall, and
 * checks what is drawn, sent and credited. Each test on the field begins with onTheField, which
 * opens the event and returns helpers for tapping, reading the nine plots as a string and letting
 * seeds ripen. Time and server events are moved by steps and cues. One test needs no game and
 * checks the layout of a harvest by its numbers.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { md5Upper } from '@game/common/md5';
import { buildProto, CmdCode } from '@game/common/proto';
import { turnWheel } from '@game/engine/testing';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { LARGE_BEANS } from '@game/tests/harness/largeBeans';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { getTargetPosition } from './QinLaoZhiFuGetRewardView';
import { QinLaoZhiFuRankScoreScript } from './QinLaoZhiFuRankScoreScript';

async function onTheField(config?: typeof LARGE_BEANS) {
  const game = await startInHall({ scenario: '211', config });
  await game.tap('立即参加');
  await game.until('一键播种');
  await game.quiet();
  const tapAndWait = async (...targets: string[]) => {
    for (const target of targets) await game.tap(target);
    // Leaves time for the reply, the animation and the page that is asked for after it.
    await game.step(1500);
  };
  /** A sign for each plot: empty, growing or ripe. */
  const field = () =>
    Array.from({ length: 9 }, (_, index) => {
      // Plots are read in order, so '....g....' means that the fifth, plot4, is growing and the
      // others are empty.
      const plot = game.get(`plot${index}/land`);
      if (!plot.get('plant').active) return '.';
      return plot.get('ripe').active ? 'R' : 'g';
    }).join('');
  const ripen = async () => {
    await game.cue('go on an hour');
    // Sowing plot 8 makes the view fetch the page, which shows that the older seeds are ripe by
    // now. This new seed is the 'g' that remains at the end.
    await tapAndWait('plot8/land/soil', 'seed0');
  };
  return { game, tapAndWait, field, ripen };
}

it('grows a seed by itself, and pays its harvest once', async () => {
  const { game, tapAndWait, field } = await onTheField(LARGE_BEANS);
  await tapAndWait('plot4/land/soil', 'seed0');
  expect(field()).toBe('....g....');
  // One or two full minutes are left, so the 122 seconds below are enough to ripen the seed.
  expect(game.texts('plot4')[0]).toMatch(/^0[12]:\d\d$/);
  expect(game.texts('stock0')).toEqual(['5']);

  await game.step(122_000);
  expect(field()).toBe('....R....');
  // The second tap comes before the harvest has settled and must not send a second request.
  await game.tap('plot4/land/soil');
  await game.tap('plot4/land/soil');
  await game.until('+10');
  // The plot is no longer ripe, so the view answers by itself and the number of reap requests
  // stays at one.
  await game.tap('一键收获');
  await game.until('您当前没有可收获的土地!');
  await game.step(3500);
  expect(game.sent(CmdCode.LABOUR_DAY_REAP)).toHaveLength(1);
  expect([field(), game.find('GETREWARD'), game.texts('own').at(-1)]).toEqual(['.........', undefined, '10']);
  await expectSettled(game);
});

it('speeds up, pulls out, and stops asking once the player says so', async () => {
  const { game, tapAndWait, field } = await onTheField();
  const isLit = () => RedPointManager.getRedPointByKey('ACT_211');
  expect(isLit()).toBe(true);
  await tapAndWait('一键播种');
  // The stock is enough for six of the nine plots, and with nothing left to sow the red point goes
  // out.
  expect([field(), isLit()]).toEqual(['gggggg...', false]);
  await tapAndWait('plot0/land/soil', '加速');
  expect([field(), game.texts('speedUps')]).toEqual(['Rggggg...', ['7']]);
  await tapAndWait('plot1/land/soil', '铲除', '不再提示', '确定');
  // No confirmation is tapped this time. Plot 2 is empty below only if the ticked box was
  // remembered.
  await tapAndWait('plot2/land/soil', '铲除');
  expect(field()).toBe('R..ggg...');
});

it('counts in the open panel what has been earned since', async () => {
  const { game, tapAndWait } = await onTheField();
  await tapAndWait('plot0/land/soil');
  const inPanel = () => [0, 1, 2, 3].map(seed => game.texts(`seed${seed}`).at(-1));
  const before = inPanel();
  await game.cue('earn seeds');
  // The connection drops after the seeds are earned, and the panel has to catch up once it is
  // back.
  await game.cut();
  await game.step(3000);
  // The two sides would also be equal if neither had moved, so the change is checked first.
  expect(inPanel()).not.toEqual(before);
  expect(inPanel()).toEqual([0, 1, 2, 3].map(seed => game.texts(`stock${seed}`).at(-1)));
});

// The first tip comes from the view without a request. In the second case the panel sends the seed
// without looking at the stock, and the refusal is shown.
it.each([
  [['一键收获'], '您当前没有可收获的土地!'],
  [['plot0/land/soil', 'seed3'], '种子数量不足'],
])('answers %j with a tip', async (taps, tip) => {
  const { game, tapAndWait, field } = await onTheField();
  await tapAndWait(...taps);
  await game.until(tip);
  expect(field()).toBe('.........');
});

it.each(['lost', 'closed in mid-show', 'without icons'])('settles a harvest that is %s', async trouble => {
  const { game, tapAndWait, field, ripen } = await onTheField();
  await game.cue('earn seeds');
  await tapAndWait('plot0/land/soil', 'seed3');
  await ripen();
  // The delay leaves a gap between the credit in the wallet and the arrival of the reply, and the
  // trouble is made to fall into it.
  game.network.latencyMs = 400;
  if (trouble === 'without icons') vi.spyOn(BackpackManager, 'getIconForItemId').mockResolvedValue(null);
  // Score and missiles are added up so that either kind of prize shows as a rise.
  const wealth = () => game.player.wallet.score + game.player.wallet.count(PropId.BRASS_MISSILE);
  const before = wealth();
  await game.tap('一键收获');
  await game.until(() => wealth() > before);
  if (trouble === 'lost') await game.cut();
  await game.step(800);
  if (trouble === 'closed in mid-show') PopLayerManger.closeView(ViewConstantVals.QINLAOZHIFUVIEW);
  await game.step(12_000);
  // A closed view has no field left to read, so in that case settling is all that is checked.
  if (trouble !== 'closed in mid-show') expect([field(), game.find('GETREWARD')]).toEqual(['........g', undefined]);
  await expectSettled(game);
});

it('asks only once for a field whose event has ended', async () => {
  const { game, tapAndWait } = await onTheField();
  await tapAndWait('一键播种');
  await game.cue('end the event');
  // Long enough for a seed to ripen after the end, which makes the field ask for its page and be
  // refused. The five seconds after it must add no request.
  await game.step(125_000);
  const asked = game.sent(CmdCode.LABOUR_DAY_PAGE_INFO).length;
  await game.step(5000);
  expect(game.sent(CmdCode.LABOUR_DAY_PAGE_INFO)).toHaveLength(asked);
});

it('lays a harvest out in rows of four', () => {
  // Of five items, number 3 ends the first row at x 205 and number 4 begins the next at -245, 140
  // lower. Halfway between these is -20, where a single item stands.
  expect([getTargetPosition(0, 1), getTargetPosition(3, 5), getTargetPosition(4, 5)]).toEqual([
    { x: -20, y: 0 },
    { x: 205, y: 70 },
    { x: -245, y: -70 },
  ]);
});

it('loads the rank page by page as it is scrolled to its end, and shows prizes and rules', async () => {
  const { game, tapAndWait } = await onTheField();
  await tapAndWait('排行榜');
  const list = game.get('rankList');
  // Opening the view asks for page 1, so five turns could lead up to page 6. The requests have to
  // stop at 4.
  for (let turns = 0; turns < 5; turns++) {
    turnWheel(list, 2000);
    await game.step(1000);
  }
  const pages = game.sent(CmdCode.LABOUR_DAY_RANK, buildProto.ScoreRankReq).map(({ pageNumber }) => pageNumber);
  expect([pages, list.get('view/content').children.length]).toEqual([[1, 2, 3, 4], 48]);
  await tapAndWait('排行奖励');
  expect(game.texts('rewards')).toContain('青铜弹头x1、幸运豆x2.5万');
  await tapAndWait('玩法规则');
  // A '<' in the text would mean that a tag is shown instead of being applied.
  expect(game.texts('rules').join()).toMatch(/^玩法[^<]+$/);
});

it('moves the player’s own row with the rank', async () => {
  const { game, tapAndWait } = await onTheField();
  await tapAndWait('排行榜');
  const rowOf = (rank: number) => game.get(`rankList/view/content/${rank}/no`).color;
  // The first place given is the player's, and the other belongs to user 7. So [2, 1] puts the
  // player second, and [1, 2] swaps the two.
  const tell = (places: number[]) =>
    game.push(CmdCode.LABOUR_DAY_RANK, buildProto.ScoreRankResp, {
      rankList: places.map((rank, index) => ({ rank, score: 900, userId: index === 0 ? game.player.id : 7 })),
    });
  await tell([2, 1]);
  const [own, other] = [rowOf(2), rowOf(1)];
  await tell([1, 2]);
  // Both lines exist already and must exchange their colours. The last value makes sure that the
  // colours differ at all.
  expect([rowOf(1), rowOf(2), own === other]).toEqual([own, other, false]);
  const { lb_my_no, lb_my_score } = game.get(QinLaoZhiFuRankScoreScript);
  expect([lb_my_no.string, lb_my_score.string]).toEqual(['1', '900']);
});

it('shares a signed link', async () => {
  // Has to be in place before the view starts, because start decides then whether the share button
  // is active.
  vi.spyOn(MySdk.prototype, 'canShare').mockReturnValue(true);
  const { game } = await onTheField();
  const share = vi.spyOn(MySdk.ins, 'getThirdshare');
  const { key, url } = JSON.parse(GameUtil.getValForKey('labour_day_share'));
  await game.tap('分享');
  const { id } = game.player;
  // The digest is taken over the player's id, the server id 1 and the configured key, joined
  // without separators. The key itself stays out of the link.
  expect(share.mock.calls[0][3]).toBe(`${url}?userid=${id}&serverid=1&sign=${md5Upper(`${id}1${key}`)}`);
});
