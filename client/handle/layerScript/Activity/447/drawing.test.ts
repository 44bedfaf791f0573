/*
 * Plays the dragon drawing of activity 447 from the blank paper to its verdict, with touches
 * placed around `CHECK_POINTS`. A drawing is judged by how many of those points were met: seven
 * send the param 2 and read as lifelike, six send 1 and read as plain. The later cases hand a
 * drawing in by the clock, over a dropped line or with a lost answer, and check what becomes of
 * the paper or the brushes.
 */
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import { touch } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity447Config } from './Activity447Data';
import { CHECK_POINTS, SPINE } from './checkPoints';

/**
 * No `opt` is filtered out, so an expected `[2]` also shows that no other order was sent.
 */
const drawings = (game: Game) =>
  game.sent(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq).map(({ params }) => params);

async function atThePaper() {
  const event = await startEvent(447, [{ id: props.BRUSH.id, count: 3 }]);
  await event.press('close');
  await event.game.open(Activity447Config.SubView.PlayerMethod.HLDJ);
  await event.press('开始画龙');
  return event;
}

/** Touches the paper at so many of the dragon's points, each a little off. */
function dab(points: number, off: number): void {
  for (const [x, y] of CHECK_POINTS.slice(0, points)) {
    touch.start({ x: x + off, y: y + off });
    touch.end({ x: x + off, y: y + off });
  }
}

it.each([
  ['seven points met', 7, -10, 2, '惟妙惟肖'],
  ['six points met', 6, -10, 1, '平平无奇'],
  ['all points just missed, though painted over', 14, 10, 1, '平平无奇'],
])('judges a drawing with %s', async (_case, points, off, params, verdict) => {
  const { game, press, count } = await atThePaper();
  dab(points, off);
  await press('画好了');
  await game.until('画龙成绩');
  expect(game.texts('447AwardTips')).toContain(verdict);
  await press('收下');
  expect([drawings(game), count(props.BRUSH)]).toEqual([[params], 2]);
  expect(game.find('开始画龙')).toBeDefined();
  await expectSettled(game);
});

it.each([
  [12, 12],
  [12, -12],
  [-12, 12],
  [-12, -12],
])('finds a dragon lifelike whose body was followed %i to the right and %i up', async (right, up) => {
  const { game, press } = await atThePaper();
  // `SPINE` lies 17.5 to the left of the points and as far below, so a shift of 12 leaves the
  // touches between 5.5 and 29.5 away on each axis, still under the radius of 35.
  const stroke = SPINE.map(([x, y]) => ({ x: x + right, y: y + up }));
  touch.start(stroke[0]);
  for (const point of stroke) touch.move(point);
  touch.end(stroke[stroke.length - 1]);
  await press('画好了');
  await game.until('惟妙惟肖');
  expect(drawings(game)).toEqual([2]);
});

it('hands a drawing in when the time is up, and again after a refusal', async () => {
  const { game, press, count } = await atThePaper();
  dab(7, -10);
  game.world.faults.add({ kind: 'refuse', command: CmdCode.DRAGON_OPT, times: 1 });
  // The time runs out in this step, so the refused order is the clock's own. The marks must
  // outlast it: the second order is again 2, and only one of the three brushes is gone.
  await game.step(20_000);
  await press('确定');
  await press('画好了');
  await game.until('画龙成绩');
  expect([drawings(game), count(props.BRUSH)]).toEqual([[2, 2], 2]);
  await press('收下');
  await expectSettled(game);
});

it('keeps a drawing whose time runs out while the line is down', async () => {
  const { game, press, count } = await atThePaper();
  dab(7, -10);
  await game.step(10_000);
  game.cut({ stayDown: true });
  // 10,000 before the cut and 12,000 after it reach past the limit while nothing can be sent.
  await game.step(12_000);
  game.network.isDown = false;
  await game.step(10_000);
  await press('画好了');
  await game.until('惟妙惟肖');
  expect(count(props.BRUSH)).toBe(2);
});

it('keeps no drawing that has been paid for, though the answer was lost', async () => {
  const { game, press } = await atThePaper();
  game.world.faults.add({ kind: 'mute', command: CmdCode.DRAGON_OPT, times: 1 });
  await press('画好了');
  await closeAwards(game);
  expect(game.find('开始画龙')).toBeDefined();
  await expectSettled(game);
});
