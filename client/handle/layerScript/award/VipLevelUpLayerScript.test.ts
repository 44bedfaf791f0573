/*
 * Pushes a VIP change into a running hall and follows the level-up pop-up to its end, once with
 * the table of levels and once with that table's reply dropped. Both runs finish by expecting the
 * game to settle.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expect, it } from 'vitest';
import { startInHall } from '@game/tests/harness/startInHall';
import { VipLevelUpLayerScript } from './VipLevelUpLayerScript';

/**
 * The table's totals for these levels are 100, 300 and 600, so the ring runs from 0.4 to 1, from 0
 * to 1, and from 0 to 420 / 600 = 0.7.
 */
const RISE = { oldVip: 2, newVip: 4, lastTotalPayMoney: 40, currentTotalPayMoney: 420 };

it('fills the ring once for each level, and then lets the queue go on', async () => {
  const game = await startInHall();
  await game.push(CmdCode.VIP_CHANGE, buildProto.VipChangeResp, RISE);
  expect(GameUtil.userInfo.newUserMemberOrder).toBe(4);
  await game.until('closeArea', 5000);
  const { p_levelLb, p_progressLb, p_progressbar } = game.get(VipLevelUpLayerScript);
  const seen = [];
  // A filling lasts 2.5 s, so 1.25 s lands in the middle of the first and each further 2.5 s in
  // the middle of the next. The taps must not close the pop-up there.
  for (const ms of [1250, 2500, 2500]) {
    await game.step(ms);
    await game.tap('closeArea');
    seen.push([p_levelLb, ...p_progressLb].map(label => label.string).join());
  }
  expect(seen).toEqual(['2,100,100', '3,300,300', '4,420,600']);
  await game.until('点击空白处关闭（1s）', 10_000);
  expect(p_progressbar.fillRange).toBeCloseTo(0.7);
  await game.step(1500);
  expect(game.find('closeArea')).toBeFalsy();
  await expectSettled(game);
});

it('ends without the table', async () => {
  const game = await startInHall();
  game.world.faults.add({ kind: 'drop', command: CmdCode.LGOIN_SERVER_VIP_ALL_SHOW });
  await game.push(CmdCode.VIP_CHANGE, buildProto.VipChangeResp, RISE);
  await game.until('点击空白处关闭（5s）', 15_000);
  await game.tap('closeArea');
  await expectSettled(game);
});
