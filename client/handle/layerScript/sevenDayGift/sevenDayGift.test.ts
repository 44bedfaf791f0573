/*
 * Plays the newcomer's gift from the hall through its buttons: the claim on the first day and on a
 * later one, a refusal, the reminder, and the change of day. Each test starts its own game through
 * openGift, at a chosen age of the player. Some also emit engine or global events to stand for the
 * back key and midnight.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { appState, events } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expect, it } from 'vitest';
import { startInHall } from '@game/tests/harness/startInHall';
import { NewPlayerSevenDayGiftLayerScript } from './NewPlayerSevenDayGiftLayerScript';

/**
 * Age 0 puts the first day in front, 1 the second and 6 the last. It returns once the claim button
 * can be seen and the view has had time to settle.
 */
async function openGift(age: number) {
  const game = await startInHall({ scenario: { activities: [501], age } });
  await game.tap('501/btnNode');
  await game.until('领 取');
  await game.step(600);
  return game;
}

it('leads from the first day’s gift into a room', async () => {
  const game = await openGift(0);
  // The first gift is still unclaimed, so there must be no way to close the layer.
  expect(game.get(NewPlayerSevenDayGiftLayerScript).closeBtnNode.active).toBe(false);
  await game.tap('领 取');
  await game.until('goFishing');
  await game.step(600);
  await game.tap('goFishing');
  await game.until(() => game.world.rooms.seatOf(game.player));
  await game.step(3000);
  await expectSettled(game);
});

it('can be left when the first day’s claim is refused', async () => {
  const game = await openGift(0);
  // Added before the tap, so that this claim is the one refused.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.NEW_USER_SEVEN_DAY_AWARD });
  await game.tap('领 取');
  await game.step(500);
  expect(game.get(NewPlayerSevenDayGiftLayerScript).closeBtnNode.active).toBe(true);
});

it('marks a missed day, flies a later gift home, offers its chest, and reminds of tomorrow', async () => {
  const game = await openGift(1);
  const { btnLab } = game.get(NewPlayerSevenDayGiftLayerScript);
  // At age 1 the first day's gift went unclaimed, so the card to the left has expired.
  await game.tap('newUserSevenDayGift/left');
  expect(btnLab.string).toBe('已过期');
  await game.tap('newUserSevenDayGift/right');
  await game.tap('领 取');
  await game.until('openItem/get');
  await game.step(600);
  await game.tap('openItem/get');
  await game.until('useNow', 5000);
  await game.step(1000);
  await game.tap('skip');
  await expectSettled(game);

  // Listening starts only after the claim, so just the reminder's own exit is counted.
  const leavings = game.heard(ConstantVals.BACKLOGIN);
  expect(GameUtil.globalDataInfo.bShowTomorrowSevenDayGift).toBe(true);
  await game.open(ViewConstantVals.NEWUSERSEVENDAYGIFT, { bBack: true });
  await game.tap('我知道了');
  expect(leavings).toHaveLength(1);
});

it('lets the hall’s advert follow the package, though the back key closes that', async () => {
  const game = await openGift(1);
  const adverts = game.heard(ConstantVals.SHOWPOPUPURL);
  GameUtil.globalDataInfo.bFirstInSevenDayGift = true;
  await game.tap('领 取');
  await game.until('openItem/get');
  await game.step(600);
  // The gift layer has closed by now, but the package view has taken over, so the start-up gift
  // hasn't ended and no advert may appear.
  expect(adverts).toHaveLength(0);
  appState.emit('keydown', { key: 'Back' });
  await game.step(600);
  expect(adverts).toHaveLength(1);
});

it('brings the new day’s gift to the front at midnight', async () => {
  const game = await openGift(0);
  // On the first day there is no card to the left. The arrow's appearance therefore shows that the
  // second day has come to the front.
  const { leftBtn } = game.get(NewPlayerSevenDayGiftLayerScript);
  expect(leftBtn.active).toBe(false);
  await game.cue('end the day');
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => leftBtn.active);
  expect(game.texts()).toContain('领 取');
});

it('closes with a word when the last day is over', async () => {
  const game = await openGift(6);
  await game.cue('end the day');
  // After the last day the page reply holds no awards, which makes the layer give the message and
  // close itself.
  events.emit(ConstantVals.TODAYEND);
  await game.until('活动已结束');
  expect(game.find('newUserSevenDayGift')).toBeUndefined();
});
