/*
 * Pins down the amount and time texts, the geometry of bullets and fish, the random draws and the
 * frame-based delay of `MathUtil`. The pure functions are checked row by row against exact
 * results. The draws need a seeded generator, and the delay needs a clock that the test itself
 * moves on.
 */
import { step } from '@game/engine/testing';
import { clock, random } from '@game/engine';
import { describe, expect, test } from 'vitest';
import { MathUtil as M } from './MathUtil';

const { PI } = Math;
/**
 * Months count from zero, so this is 7 March 2026, 09:05:03 in local time.
 */
const MORNING = new Date(2026, 2, 7, 9, 5, 3).getTime();

// Amounts are mostly cut and not rounded: 99,999 gives 9.99万, though `getNum2Str` rounds 19,999 up
// to 2.0万. 90,000 seconds are one day and one hour, so a pattern without a day shows 01:00:00 and
// drops the day.
test.each<[() => unknown, unknown]>([
  [() => M.getNumStrKeepPointTwo(9999), '9999'],
  [() => M.getNumStrKeepPointTwo(99_999), '9.99万'],
  [() => M.getNumStrKeepPointTwo(123_456_789), '1.23亿'],
  [() => M.getNumStrKeepPointTwo(15_000, true), '1.5w'],
  [() => M.getNumStrKeepPointTwo(-50_000), '-50000'],
  [() => M.getNumStrToInteger(99_999), '9万'],
  [() => M.getNumStrHundredMillion(1e10), '100亿'],
  [() => M.getNumStrHundredMillion(1e10 - 1), '9999999999'],
  [() => M.getNumStrYToInteger(1e8), '10000万'],
  [() => M.getNum2Str(19_999, 1), '2.0万'],
  [() => M.getNumToW(12_345), '1.2345w'],
  [() => M.addComma(1234), '1234'],
  [() => M.addComma(123_456_789), '1,2345,6789'],
  [() => M.addComma('-12345'), '-1,2345'],
  [() => M.addComma(-1234), '-1234'],
  [() => M.formatSpeNumString('{15000}或{20}'), '1.5万或20'],
  [() => M.prefixInt(12_345, 3), '345'],
  [() => M.getNumberStrByLength(123.9, 5).join(''), '00123'],
  [() => M.getNumberStrByLength(123_456, 5).join(''), '99999'],
  [() => M.splitStringToArray('7,2;9,1', ';', ',')[1], { itemId: 9, count: 1 }],
  [() => M.cutStr('深海捕鱼', 4), '深海...'],
  [() => M.cutStr('深海', 4), '深海'],
  [() => M.converSecondTime(90_000), '01:00:00'],
  [() => M.converSecondTime(90_000, 'd天%h时'), '01天01时'],
  [() => M.waitText(3725), '01:02:05'],
  [() => M.waitText(90_000), '1天01:00:00'],
  [() => M.unixTimeConver(MORNING, 'Y-%M-%D %h:%m'), '2026-03-07 09:05'],
  [() => M.unixTimeConver(MORNING, 'h:%Y-%m'), '09:'],
  [() => M.converCutDownToDHMS(59), '0时0分59秒'],
  [() => M.converCutDownToDHMS(86_400), '1天0时0分0秒'],
  [() => M.converMinTime(1501), '1天1时1分'],
  [() => M.formatDateTime(MORNING), '2026年3月7日9时'],
  [() => M.simpleSinCos(450).sin, 1],
  [() => M.simpleSinCos(-30.5), { sin: -0.5, cos: 0.866 }],
  [() => M.getCannoHdAngl({ x: 0, y: 0 }, { x: 0, y: 1 }), 1.5 * PI],
])('%s is %j', (call, expected) => expect(call()).toEqual(expected));

describe('a ray and the border', () => {
  const from = { x: 500, y: 300 };

  // Each row holds the angle, the point of impact and the angle afterwards. Angles between 0 and
  // PI lower y. At PI / 4 the bullet rises 220 to y = 80 and moves as far to the right, to x =
  // 720. A side turns an angle a into PI - a, top and bottom into 2 * PI - a. The last row lies
  // beyond a full turn and hits nothing.
  test.each([
    [0, 1056, 300, PI],
    [PI / 2, 500, 80, 1.5 * PI],
    [PI, 80, 300, 0],
    [1.5 * PI, 500, 560, PI / 2],
    [PI / 4, 720, 80, 1.75 * PI],
    [1.25 * PI, 240, 560, 0.75 * PI],
    [Math.atan(0.1), 1056, 244.4, PI - Math.atan(0.1)],
    [PI + Math.atan(0.1), 80, 342, 2 * PI - Math.atan(0.1)],
    [2.5 * PI, 0, 0, -1],
  ])('a bullet at %f bounces at (%f, %f)', (angle, x, y, after) => {
    // The angle after the bounce comes back in the first element; the -1 stays when no side is
    // hit.
    const reflected = [-1];
    expect(M.getBulletTargetPoint(from, angle, reflected)).toEqual({ x: expect.closeTo(x), y: expect.closeTo(y) });
    expect(reflected[0]).toBeCloseTo(after);
  });

  test('a leaving fish gets its margin on the right and at the top only', () => {
    // 1236 is the edge at 1136 plus the margin of 100. Bullets turn earlier, at 1056.
    expect(M.getTargetPoint(from, 0, 100).x).toBe(1236);
    expect(M.getTargetPoint(from, PI, 100).x).toBe(0);
  });
});

test('a cubic path is measured along its curve', () => {
  // The usual handle length, about 0.5523 of the radius, with which a cubic curve comes close to a
  // quarter circle. The arc is 50 * PI, or 157.1, while the straight line between its ends would
  // give only 141.4.
  const handle = 55.22847;
  const quarterCircle = [
    { x: 100, y: 0 },
    { x: 100, y: handle },
    { x: handle, y: 100 },
    { x: 0, y: 100 },
  ];
  expect(M.getFishPathLength(quarterCircle)).toBeCloseTo(50 * PI, 1);
});

test('rnd reaches both ends and nothing beyond', () => {
  random.seed(1);
  // A hundred draws from three values, with a fixed seed, so the result is the same in each run.
  expect(new Set(Array.from({ length: 100 }, () => M.rnd(2, 4)))).toEqual(new Set([2, 3, 4]));
});

test.each([
  [0, 60, 1],
  [1000, 60, 60],
  [1000, 30, 30],
])('delayTime(%i) at %i frames a second lasts %i frames', async (milliseconds, rate, frames) => {
  const start = clock.frame;
  // The frame is noted when the delay ends, since the clock is moved on for 1100 milliseconds,
  // past the end of the longest wait.
  const waited = M.delayTime(milliseconds).then(() => clock.frame - start);
  await step(1100, 1000 / rate);
  expect(await waited).toBe(frames);
});
