/*
 * Plays the sign-in through the harness as a player would: the month's calendar with multiplied,
 * doubled and lost claims, and the seven-day view. Each test starts its own game, taps nodes by
 * name or text, and compares what is shown with what was sent, received or credited.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Sprite } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/** The third of a month, on which a VIP's award is multiplied. */
const date = '2030-04-03';

it('signs today alone, multiplies a VIP’s award, and opens the box of seven days', async () => {
  const game = await startInHall({
    scenario: { date, vip: 2 },
    // Six days on the tally make today's signing the seventh, which the box needs.
    before: ({ world, player }) => world.tally.add(player, 'signIn.days', 6),
  });
  await game.tap('签到');
  await game.until('6天');
  // April has 30 days, so the calendar stops at item_30.
  expect([game.find('item_30'), game.find('item_31')].map(Boolean)).toEqual([true, false]);
  // This is tomorrow's item and must send nothing: the count of SIGN_IN below stays at 1.
  await game.tap('item_4');
  await game.tap('item_3');
  await game.until('幸运豆×4000');
  expect(game.sent(CmdCode.SIGN_IN)).toHaveLength(1);
  await game.tap('btn_yes_center');
  await game.until('7天');
  await game.step(600);
  await game.tap('continueAwardBtn');
  expect(await closeAwards(game)).toContain('5000');
  await game.until('box15');
  expect(game.find('RD_ROOM_DailyRegister')).toBeUndefined();
  await expectSettled(game);
});

it('doubles the award after a first payment, once', async () => {
  const game = await startInHall({ scenario: { date, tickets: 200 } });
  await game.tap('签到');
  await game.tap('item_3');
  await game.tap(await game.until('首充领双倍'));
  await game.tap(await game.until('offer1/buyBtn'));
  await game.tap('pay');
  await game.until('签到奖励已翻倍，多得幸运豆x2000');
  await game.until(() => !game.find('item_3'));
  // A single reply in the list proves that the double was paid once.
  expect(game.received(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, buildProto.RechargeDoubleAwardResp)).toEqual([
    { awards: [{ id: -1, count: 2000 }] },
  ]);
  await expectSettled(game);
});

it('lands the flicker of the seven days on the server’s multiple', async () => {
  const game = await startInHall();
  const before = game.player.wallet.score;
  // Keeps the entry of SIGN but swaps its path, so that the seven-day design opens.
  await game.open({ ...ViewConstantVals.SIGN, path: 'fish/sign/sevenDaySign' });
  await game.tap('一键领取');
  await closeAwards(game);
  await game.tap('翻倍');
  await game.step(1300);
  const [{ multi }] = game.received(
    CmdCode.SEVEN_DAY_SIGN_IN_NOVICE_MULTI_REWARD,
    buildProto.SevenDaySignInNoviceMultiRewardResp,
  );
  expect(game.texts('flicker')).toEqual([`×${multi}`]);
  await game.until('明日再来');
  // The day pays 500 at once and the draw adds the rest: at a multiple of 3 that is 500 + 1000 =
  // 1500.
  expect(game.player.wallet.score).toBe(before + 500 * multi);
  await expectSettled(game);
});

it('knows the day as signed though the reply was lost', async () => {
  const game = await startInHall({ scenario: { date } });
  // The first reply to SIGN_IN is lost, so the tick awaited below cannot come from it.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SIGN_IN, times: 1 });
  await game.tap('签到');
  await game.tap('item_3');
  await game.until('item_3/tick', 15_000);
  expect(game.find('RD_ROOM_DailyRegister')).toBeUndefined();
  await expectSettled(game);
});

it('puts the marks out when a new month begins', async () => {
  const game = await startInHall({
    scenario: { date: '2030-01-31' },
    before: ({ world, player }) => world.tally.add(player, 'signIn.days', 15),
  });
  await game.tap('签到');
  await game.until('15天');
  // A function, so that the pictures are read anew after the month has changed.
  const marks = () => [7, 15, 25].map(days => game.get(`mark${days}`).component(Sprite).spriteFrame?.path);
  // With 15 days the marks for 7 and 15 are lit and the one for 25 is not. The skipped middle one
  // is then compared with the first.
  const [lit, , unlit] = marks();
  expect(marks()).toEqual([lit, lit, unlit]);
  await game.cue('end the day');
  // Sent after the cue, so that the client hears of the day's end when the world has already moved
  // on to February.
  events.emit(ConstantVals.TODAYEND);
  await game.until('0天');
  expect(marks()).toEqual([unlit, unlit, unlit]);
});
