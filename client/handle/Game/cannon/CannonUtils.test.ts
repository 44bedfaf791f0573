/*
 * Pins down the arithmetic of multiples, barrel levels and player levels, plus the names under
 * which skins are looked up. The sums are called directly on one shared instance, while the barrel
 * level is read from the notice it emits, which needs a started game. Limits and settings live in
 * globals, so the cases set them before calling.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { experienceAt, levelOf } from '@game/common/data/levels';
import { buildProto } from '@game/common/proto';
import { startGame } from '@game/tests/harness';
import { describe, expect, it, onTestFinished } from 'vitest';
import { CannonData } from './CannonData';
import { CannonUtils, UNKNOWN_LEVEL } from './CannonUtils';

const utils = new CannonUtils();
const LIST = [10, 20, 50, 100];

describe('the next multiple', () => {
  // An empty list steps by the leading digit: 250 has the unit 100, so up gives 250 - 50 + 100 =
  // 300 and down gives 100. From 100 itself, down takes a tenth of the unit and gives 90. A
  // current multiple that isn't in the list stays, as 30 does.
  it.each<[number[], 'up' | 'down' | 'floor', number, number | undefined, number]>([
    [LIST, 'up', 20, undefined, 50],
    [LIST, 'up', 100, undefined, 10],
    [LIST, 'down', 10, undefined, 100],
    [LIST, 'up', 30, undefined, 30],
    [LIST, 'floor', 100, 60, 50],
    [LIST, 'floor', 100, 0, 10],
    [[], 'up', 90, undefined, 100],
    [[], 'up', 250, undefined, 300],
    [[], 'up', 950, undefined, 1000],
    [[], 'up', 1000, undefined, 10],
    [[], 'down', 250, undefined, 100],
    [[], 'down', 100, undefined, 90],
    [[], 'down', 10, undefined, 1000],
    [[], 'floor', 500, 70, 10],
  ])('of %j, %s from %d with the score %s, is %d', (list, way, current, score, next) => {
    expect(utils.getAddOrReduceMultipleCompute(list, way === 'up', 1000, 10, current, way === 'floor', score)).toBe(
      next,
    );
  });

  it.each([
    ['below the limit level, in any room', 2, 100, 50],
    ['from the limit level on, in a low room', 5, 10, 80],
  ])('keeps off the floor %s', (_, level, min, floor) => {
    const usual = ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE;
    // Registered before the limits are replaced, so they come back even if an expectation fails.
    onTestFinished(() => void (ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE = usual));
    ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE = { limitLevel: 5, limitMultiple: 80, limitRoomMultiple: 100, 2: 50 };
    GameUtil.userInfo.level = level;
    // 30 lies under both floors, so going up lands on the floor and going down wraps to the
    // largest, 1000.
    expect([true, false].map(up => utils.getLevelMinCannon(30, min, 1000, up))).toEqual([floor, 1000]);
    expect(utils.getFireLimitScore(level, min)).toBe(floor);
  });
});

// Thirds of 1000 end at 666.67 and start again at 667.67, so 667 fits no band and falls back to
// level 0. The bounds 'x:y' don't parse, so the default 901 to 9000 applies. An upper bound of -1
// becomes the maximum plus one.
it.each<[string, Record<string, string>, number, Record<number, number>]>([
  ['thirds of the largest', {}, 900, { 300: 0, 301: 1, 600: 1, 601: 2, 900: 2 }],
  ['thirds with a gap', {}, 1000, { 667: 0, 668: 2 }],
  ['the default bands', { on: 'true', 3: 'x:y' }, 10_000, { 900: 0, 901: 1, 9000: 1, 9001: 2, 10_000: 2 }],
  ['configured bands', { on: 'true', 2: '0:10', 3: '11:-1' }, 100, { 10: 0, 11: 1, 100: 1 }],
])('chooses the barrel by %s', async (_, config, maxCanoon, levels) => {
  const game = await startGame();
  const notices = game.heard(ConstantVals.CANNONCHANGEMULTIPLE);
  PropmultManager.MultRate = 100;
  for (const [key, value] of Object.entries(config)) GameUtil.setValForKey(`artillery.limit.${key}`, value);
  for (const nowCannoon of Object.keys(levels).map(Number)) {
    utils.setUserArtillery(buildProto.GameServerEnterRoomResp.create({ maxCanoon, nowCannoon }), 0);
  }
  // Integer keys are listed in ascending order both times, so each notice meets its own
  // expectation.
  expect(notices).toMatchObject(Object.entries(levels).map(([it, level]) => [{ level, cannonmultiple: 100 * +it }]));
});

it('finds the level that the server finds, and only moves the bar within it', async () => {
  await (await startGame()).login();
  for (const experience of [0, 99, 100, 4321, experienceAt(40)]) {
    const { level, xp, next } = levelOf(experience);
    expect(utils.getLevel(experience, UNKNOWN_LEVEL)).toMatchObject({ level, progress: xp / next });
  }
  const { bounds } = utils.getLevel(100, UNKNOWN_LEVEL);
  // Level 2 runs from 100 up to 300, so 299 is 199 of 200 steps along and gives no level; 300
  // leaves the bounds and is searched afresh.
  expect(utils.getLevel(299, bounds)).toEqual({ level: undefined, progress: 199 / 200, bounds });
  expect(utils.getLevel(300, bounds).level).toBe(3);
});

it('knows a skin by its stage only if it has stages', () => {
  const data = CannonData.instance;
  // Kind 7 has stages and 8 has none, so the stage 3 is dropped from the name of 8.
  expect([data.lookOf(7), data.lookOf(7, 3), data.lookOf(8, 3)]).toEqual(['7', '7_3', '8']);
  expect([1, 2].map(stage => data.getCannonEnterRoomEffPath(7, stage))).toEqual(['', 'fish/cannon/entrance']);
});
