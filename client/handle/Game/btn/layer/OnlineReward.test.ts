/*
 * Plays the online reward in a simulated room, from the count-down on the button to the payment
 * and the step after it. Some tests tap their way through the real views, others use withPage to
 * push a list of steps into the room and then read the button's labels and red point. The clock is
 * moved with game.step and game.until, so the times expected at the end of a test depend on the
 * steps taken before.
 */
import { OnlineAwardLayerScript } from '@game/client/handle/layerScript/gifts/online/OnlineAwardLayerScript';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameButtonLayer } from '../GameButtonLayer';

/**
 * The steps get the marks 10, 20 and so on, in the order of the statuses. Status 1 counts as
 * claimed, so [1, 0] leaves the step of 20 minutes as the next one.
 */
async function withPage(leftSeconds: number, statuses: number[]) {
  const { game } = await startRoom();
  const itemList = statuses.map((status, index) => ({ minutes: 10 * (index + 1), status }));
  await game.push(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, { leftSeconds, itemList });
  const layer = game.get(GameButtonLayer);
  return { game, layer, online: layer.online };
}

it('lights up after a minute in the room, pays, and counts down to the next step', async () => {
  const { game } = await startRoom();
  const before = game.player.wallet.score;
  await game.until('activityRedPoint', 63_000);
  await game.tap('activityBtn');
  await game.step(300);
  await game.tap('onlineBtn');
  await game.until('onlineTimeLab');
  await game.step(1000);
  expect([game.player.wallet.score, GameUtil.userInfo.serverScore]).toEqual([before + 1000, before + 1000]);
  // The last digit is left open because the time between the claim and this check isn't exact to
  // the second.
  expect(game.texts('timeFrame')).toEqual([expect.stringMatching(/^03:5\d$/)]);
  expect(game.find('activityRedPoint')).toBeUndefined();
  expect(GameUtil.globalDataInfo._sCurrLayerName.map(({ name }) => name)).not.toContain('BANK');
});

it('pays a player who presses again on a slow line, and refuses him nothing', async () => {
  const { game } = await startRoom();
  await game.open(ViewConstantVals.ONLINEAWARD);
  const { getAwardBtn } = game.get(OnlineAwardLayerScript);
  await game.until(() => getAwardBtn.interactable, 63_000);
  game.network.latencyMs = 500;
  // The two presses are 700 ms apart with a latency of 500 ms. Just one reply may come back, be it
  // a grant or a refusal.
  for (let press = 0; press < 2; press++) {
    await game.tap(getAwardBtn.node);
    await game.step(700);
  }
  await game.step(1500);
  expect(game.received(CmdCode.ONLINE_AWARD_PRIZE)).toHaveLength(1);
});

it('gets nothing before the time is up', async () => {
  const { game } = await startRoom();
  const before = game.player.wallet.score;
  // Calling claim directly passes by the red-point check in claimOrOpen, so the request goes out
  // too early and the refusal comes back as a tip.
  game.get(GameButtonLayer).online.claim();
  await game.until('现在不能领取，到期未领的奖励已发至邮箱');
  expect(game.player.wallet.score).toBe(before);
});

it('shows the last seconds and is ready after them', async () => {
  const { game, layer, online } = await withPage(3, [1, 0]);
  const seen = [];
  // The extra 100 ms put each reading between two ticks. From 3 seconds the readings are 2, 1 and
  // 0, and from 0 on the mark of the ready step is recorded instead of the label.
  await game.step(100);
  for (let tick = 1; tick <= 4; tick++) {
    await game.step(1000);
    seen.push(online.getOnileAwardRedPointStatus() ? layer.OnLineAwardTimes : layer.onlineTimeLab.string);
  }
  expect(seen).toEqual(['00:02', '00:01', 20, 20]);
});

it('counts on while the page is hidden', async () => {
  const { game, layer, online } = await withPage(90, [0]);
  const lookAway = async () => {
    appState.hidden = true;
    // 60 of the 90 seconds pass on the first look away, which leaves 30. The second takes more
    // than what is left, so the step must be ready.
    await game.step(60_000, 1000);
    appState.hidden = false;
    await game.step(200);
  };
  await lookAway();
  expect(layer.onlineTimeLab.string).toBe('00:30');
  await lookAway();
  expect(online.getOnileAwardRedPointStatus()).toBe(true);
});

it('writes whole minutes on the button, and hours apart for the view', async () => {
  const { layer } = await withPage(3700, [0]);
  // 3700 seconds are 61 minutes and 40 seconds on the button, but 1 hour, 1 minute and 40 seconds
  // in the view.
  expect([layer.onlineTimeLab.string, ...layer.onlineTime.values()]).toEqual(['61:40', '01', '01', '40']);
});

it('moves on to a step that is due already, and hides after the last', async () => {
  const { game, layer, online } = await withPage(0, [0, 0]);
  // The push names no leftSeconds, which counts as 0, so the step after the claimed one is ready
  // at once.
  const grant = () => game.push(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeResp, { totalScore: 5000 });
  await grant();
  expect([layer.OnLineAwardTimes, online.getOnileAwardRedPointStatus()]).toEqual([20, true]);
  await grant();
  expect(layer.onlineBtn.node.active).toBe(false);
  expect(layer.activiytBtnRedPointNode.active).toBe(false);
});
