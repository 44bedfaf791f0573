/*
 * Checks the ball game from two sides. The first group tests the computed ways as plain numbers,
 * against the layout of the pegs. The other tests open the whole view against a simulated server,
 * steer it with cues and faults, and follow a ball through draw, fall and prize, also when the
 * view is closed or the line breaks midway. Most of their timing rests on the length of a fall,
 * and many end with a check that the game has settled.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity340';
import { buildProto, CmdCode } from '@game/common/proto';
import { random } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { describe, expect, it, vi } from 'vitest';
import { Activity_340Main } from './Activity_340Main';
import { ballPathsTo } from './ballPaths';

/**
 * The delay of 125 ms, the drop of 200, fourteen hops of 400 and the jump into the bucket of 400
 * add up to 6325.
 */
const FALL_MS = 6325;
const GOLD = props.GOLD.id;
const [MAIN, TOUCH] = [CmdCode.TU_FU_QIU_MAIN_PAGE, CmdCode.TU_FU_QIU_TOUCH];

async function openBoard(balls = 20, cues: Record<string, number> = {}) {
  // With no balls the player starts without any entry for them, rather than with one that counts
  // zero.
  const event = await startEvent(340, balls ? [{ id: GOLD, count: balls }] : [], cues);
  const { game } = event;
  await game.open(ViewConstantVals.ACTIVITY_340);
  await game.quiet();
  // Looks the view up at each call, so the answer is the current state and not the one at opening.
  return { ...event, isBlocked: () => game.get(Activity_340Main).p_blockInput.active };
}

describe('the ways of a ball', () => {
  // Five launchers times eleven buckets make 55 cells. Cell 23, for example, is launcher 2 and
  // bucket 1.
  const ways = Array.from({ length: 55 }, (_, cell) => {
    const [launcher, bucket] = [Math.floor(cell / 11), cell % 11];
    return ballPathsTo(launcher, bucket).map(way => ({ launcher, bucket, way }));
  }).flat();

  it('lead from peg to peg, from each launcher into each bucket', () => {
    for (const { launcher, bucket, way } of ways) {
      // A step goes to the peg half a spacing left or right, here turned into 0 or 1. A narrower
      // row starts half a spacing further right, so its indices lag by one: from peg 4 in row 7
      // the ball reaches 3 or 4 in row 8, and adding 1 gives 0 or 1 again.
      const hops = way.slice(1).map((peg, row) => peg - way[row] + (row >= 7 && row % 2 === 1 ? 1 : 0));
      // The last peg lies one place beside the bucket, on either side, so the final jump always
      // goes sideways.
      expect([way.length, way[0], Math.abs(way[14] - bucket)], way.join()).toEqual([15, launcher, 1]);
      expect(
        hops.every(hop => hop === 0 || hop === 1),
        way.join(),
      ).toBe(true);
    }
  });

  it('pass the award pegs now and then', () => {
    const passing = (peg: number) => ways.filter(({ way }) => way[7] === peg).length;
    // The two pegs share row 7, so no way is counted twice: 25 + 17 = 42 of the 159 ways touch
    // one.
    expect([ways.length, passing(4), passing(7)]).toEqual([159, 25, 17]);
  });
});

it('lets a ball fall into the server’s bucket, and pays when the prize has been shown', async () => {
  const { game, isBlocked, count } = await openBoard(20, { 'send the next ball into a bucket': 6 });
  const before = GameUtil.userInfo.serverScore;
  await game.tap('launcher2');
  // A second launch during the fall must do nothing, which the single draw and the 19 balls left
  // confirm below.
  await game.tap('launcher3');
  await game.step(FALL_MS - 500);
  // Half a second before the landing the ball is already paid for, but the score has not moved and
  // the input is still blocked.
  expect([isBlocked(), GameUtil.userInfo.serverScore - before, count({ id: GOLD })]).toEqual([true, 0, 19]);
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.AWARDTYPE1));
  await game.until(() => !isBlocked());
  const gain = GameUtil.userInfo.serverScore - before;
  expect(gain).toBeGreaterThanOrEqual(11_000_000);
  expect(game.sent(CmdCode.TU_FU_QIU_DRAW)).toHaveLength(1);
  await expectSettled(game);
});

it.each([
  ['watches', false],
  ['leaves', true],
])(
  'reports the award peg on a ball’s way before a fall that its player %s, and pays when the peg is full',
  async (_when, closesEarly) => {
    const { game } = await openBoard();
    await game.cue('let the award pegs lack one touch');
    await game.cue('send the next ball into a bucket', 6);
    const missiles = game.player.wallet.props.length;
    // Fixes the random draw, so that the ball takes the same way in each run, one that touches an
    // award peg.
    vi.spyOn(random, 'next').mockReturnValue(0.5);
    await game.tap('launcher2');
    // Two seconds are well within the fall, so the report, its reply and the new item in the
    // wallet all come before the landing.
    await game.step(2000);
    expect(game.sent(TOUCH, buildProto.TuFuQiuTouchReq)).toEqual([{ touchId: 31, touchCount: 1 }]);
    expect(game.received(TOUCH, buildProto.TuFuQiuTouchResp)[0].awards).toHaveLength(1);
    expect(game.player.wallet.props.length).toBe(missiles + 1);
    if (closesEarly) await game.tap('close');
    // The fixed draw must not last into the settling check or the tests that follow.
    vi.restoreAllMocks();
    await expectSettled(game);
  },
);

it.each(['the hall', 'a room'])('tells the prize of a fall during which it is closed, in %s', async place => {
  const { game, isOpen } = await openBoard(20, { 'send the next ball into a bucket': 6 });
  if (place === 'a room') {
    PopLayerManger.closeAllPopView();
    await game.enterRoom();
    await game.open(ViewConstantVals.ACTIVITY_340);
    await game.quiet();
  }
  await game.tap('launcher0');
  await game.step(2000);
  // The view closes while the ball is in the air, yet the prize window still has to open, whether
  // the player is in the hall or in a room.
  await game.tap('close');
  await game.until(() => !isOpen(ViewConstantVals.ACTIVITY_340));
  await game.until(() => isOpen(ViewConstantVals.AWARDTYPE1));
  await expectSettled(game);
});

it.each([
  ['refused', 'refuse'],
  ['lost on its way', 'swallow'],
  ['answered in vain', 'mute'],
] as const)('can be played on after a draw that was %s', async (_what, kind) => {
  const { game, isBlocked } = await openBoard();
  // The fault hits one draw. Whatever becomes of it, the input has to be free again within 15
  // seconds, more than twice the length of a fall.
  game.world.faults.add({ kind, command: CmdCode.TU_FU_QIU_DRAW, times: 1, message: '稍后再试' });
  await game.tap('launcher0');
  await game.until(() => !isBlocked(), 15_000);
  await expectSettled(game);
});

it('ends a fall during which the line broke', async () => {
  const { game, isBlocked } = await openBoard();
  await game.tap('launcher0');
  await game.step(2000);
  await game.cut();
  await game.until(() => !isBlocked(), 15_000);
  // The displayed number has to catch up with the ball that was spent before the line broke.
  await game.until(() => game.texts('goldKind').includes('19'));
  await expectSettled(game);
});

it('begins with the dearest kind of ball that the player has', async () => {
  // Copper is the one kind in the wallet, so it has to be the chosen one at the start, and the
  // launch has to take a copper ball.
  const { game } = await startEvent(340, [{ id: props.COPPER.id, count: 2 }]);
  await game.open(ViewConstantVals.ACTIVITY_340);
  await game.quiet();
  expect(game.get('copperKind').find('chosen')).toBeTruthy();
  await game.tap('launcher0');
  await game.until(() => game.player.wallet.count(props.COPPER.id) === 1);
});

it('sells balls, and launches none that the player lacks', async () => {
  const { game, isBlocked, count } = await openBoard(0);
  await game.tap('launcher0');
  await game.until('数量不足');
  // The shortage is noticed before anything is sent, and the input must not stay blocked after it.
  expect([game.sent(CmdCode.TU_FU_QIU_DRAW), isBlocked()]).toEqual([[], false]);
  await game.step(2500);
  await game.tap('handle');
  await game.step(500);
  await game.tap('goldBuy');
  await game.until(() => game.texts('goldKind').includes('3'));
  expect(count({ id: GOLD })).toBe(3);
  expect(game.sent(MAIN).length).toBe(2);
  await expectSettled(game);
});
