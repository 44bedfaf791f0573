/*
 * Plays event 409 through its hub and its views. openHub starts the event with a number of mallets
 * and enters by the entrance; the tests then press cards and buttons, and check dots, open views,
 * counts and requests. Single faults and pushed pages bring about the cases that play alone
 * wouldn't, and the tables at the end check how points and shares are written.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity409';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { BarterRow } from '../kit/rows/BarterRow';
import { Activity409ConstantVals } from './Activity409ConstantVals';
import { scoreText, shareText } from './Activity409RankView';

/**
 * The count is of no matter where this only names the item, as in count(mallets(0)).
 */
const mallets = (count: number) => ({ id: props.MALLET.id, count });
const { viewList, jqzllbView, yqldzView } = Activity409ConstantVals;

async function openHub(held = [mallets(0)]) {
  const event = await startEvent(409, held);
  await event.game.tap('entrance409');
  await event.game.quiet();
  // A function, because until has to ask again and again; it gives null while no awards are open.
  const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);
  return { ...event, awardsShown };
}

it('opens a view behind each card, whose dot goes out with what was due', async () => {
  const { game, press, isOpen } = await openHub();
  // One digit to a dot, from the first card to the last: '100010' means that cards 1 and 5 are
  // lit.
  const dots = () => [0, 1, 2, 3, 4, 5].map(card => Number(Boolean(game.find(`dot${card}`)))).join('');
  expect(dots()).toBe('100010');
  for (const [card, key] of Object.entries(viewList)) {
    await press(`card${card}`);
    expect(isOpen(Activity409ConstantVals[key]), key).toBe(true);
    if (key === 'ttlshView') await press('签到');
    // Signing in brings up awards, which would otherwise lie over the hub when the next card is
    // pressed.
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    PopLayerManger.closeView(Activity409ConstantVals[key]);
    await game.quiet();
  }
  // Signing in has put out the first dot, and by now the third is lit.
  expect(dots()).toBe('001010');
  await expectSettled(game);
});

it('strikes for one and for ten mallets, once at a time, and pays also when it is closed meanwhile', async () => {
  const { game, press, count, awardsShown } = await openHub([mallets(30)]);
  await press('card3');
  await game.tap('敲1次');
  await game.step(1000);
  // Comes a second after the first stroke, while that is still going on, and must do nothing: 30
  // less 1 is 29, not 19.
  await game.tap('敲10次');
  await game.until(awardsShown);
  expect(count(mallets(0))).toBe(29);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(1000);
  await game.tap('敲10次');
  await game.step(500);
  // Half a second in, the ten mallets are already gone but no awards are shown yet. Closing the
  // view at this moment must not lose them.
  expect([count(mallets(0)), awardsShown()]).toEqual([19, null]);
  PopLayerManger.closeView(yqldzView);
  await game.until(awardsShown);
  await expectSettled(game);
});

it('sells mallets in the place of the tree when ten are too many', async () => {
  // One mallet short of the ten strokes, and still enough for a single one.
  const { game, press, isOpen } = await openHub([mallets(9)]);
  await press('card3');
  await press('敲10次');
  expect(isOpen(jqzllbView)).toBe(true);
  expect(isOpen(yqldzView)).toBe(false);
  // No request at all: the shortage is found from the page's own counts.
  expect(game.sent(CmdCode.JIN_QIU_OPT)).toEqual([]);
});

it('goes on after a refusal and after a lost reply', async () => {
  const { game, press, count } = await openHub([mallets(30)]);
  await press('card3');
  // A refused stroke costs nothing, so 30 stay. With a lost reply the server has struck all the
  // same, so 29 are left and the page has to catch up.
  for (const [kind, left] of [
    ['refuse', 30],
    ['mute', 29],
  ] as const) {
    game.world.faults.add({ kind, command: CmdCode.JIN_QIU_OPT, times: 1 });
    await game.tap('敲1次');
    // Long enough to outlast the wait for a reply that doesn't come.
    await game.step(12_000);
    if (kind === 'refuse') await press('确定');
    expect([count(mallets(0)), game.texts('held')]).toEqual([left, [`${left}`]]);
  }
  await expectSettled(game);
});

it('tells what can be exchanged from what is short or used up', async () => {
  const { game, press } = await openHub();
  await press('card2');
  // Three pears against a need of two. The second offer below adds a need of four and falls short;
  // the third could be paid but has no exchange left.
  const costs = [{ id: props.PEAR.id, count: 2, myCount: 3 }];
  await game.push(CmdCode.JIN_QIU2_EXCHANGE_PAGE, buildProto.JinQiu2ExchangePage, {
    itemList: [
      { costs, leftCount: 2, maxCount: 5 },
      { costs: [...costs, { ...costs[0], count: 4 }], leftCount: 2, maxCount: 5 },
      { costs, leftCount: 0, maxCount: 5 },
    ],
  });
  await game.step(100);
  const rows = game.get('409FtysView').getComponentsInChildren(BarterRow);
  const facesShown = rows.map(({ state }) => state.children.find(({ active }) => active)?.name);
  expect(facesShown).toEqual(['exchange', 'short', 'already']);
});

// 99999 is the last number written in full. At 100000 no decimals are shown, and 123456 is cut to
// 12.34万 where rounding would give 12.35万.
it.each([
  [99_999, '99999'],
  [100_000, '10万'],
  [123_456, '12.34万'],
])('writes %i points as %s', (points, text) => {
  expect(scoreText(points)).toBe(text);
});

it('writes a share as a whole percent, and none at all for nothing', () => {
  // 100 times 0.29 comes out slightly below 29 in floating point, so cutting off the decimals
  // would give 28%.
  expect([0, 0.123, 0.29].map(shareText)).toEqual(['', '12%', '29%']);
});
