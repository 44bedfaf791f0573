/*
 * Plays the event in a simulated game: the tests tap texts or nodes, wait for what appears, and
 * check the wallet, the sent commands and the red points. Most start from inHub, which enters the
 * event by its advert and, if asked, opens a tab.
 */
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity334';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, Skeleton } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { BingXueDaZuoZhanLayer } from './BingXueDaZuoZhanLayer';
import { snowmanClips } from './snowmanClips';

async function inHub(tab?: string) {
  const game = await startInHall({ scenario: '334' });
  await enterByAdvert(game);
  if (tab) await game.tap(tab);
  await game.quiet();
  /** Whether the rival of a challenge gives up. */
  const rivalYields = (does: boolean) => vi.spyOn(game.world.dice, 'chance').mockReturnValue(does);
  // rivalYields fixes the result of every chance roll in the world, not just the rival's.
  return { game, rivalYields, snowballs: () => game.player.wallet.count(props.SNOWBALL.id) };
}

// Growing from 19 to 20 reaches two of the four entries, which gives idle3, and as 20 is itself an
// entry, animation2 comes first. Level 21 keeps idle3 but has no transformation, nor does a
// snowman that stays at 20. At 40 all four are reached, yet the idle clip stops at idle4 and the
// last entry brings no transformation. Without entries it is idle1.
it.each([
  [[10, 20, 30, 40], 19, 20, 'idle3', 'animation2'],
  [[40, 30, 20, 10], 19, 21, 'idle3', undefined],
  [[10, 20, 30, 40], 20, 20, 'idle3', undefined],
  [[10, 20, 30, 40], 39, 40, 'idle4', undefined],
  [[], 1, 5, 'idle1', undefined],
])('with forms at %j, a snowman that grows from %i to %i shows %s after %s', (forms, before, level, idle, change) => {
  expect(snowmanClips(forms, before, level)).toEqual({ idle, change });
});

it('feeds the snowman into its second form, and says when the snowballs are gone', async () => {
  const { game, snowballs } = await inHub();
  await game.tap('培养一次');
  await game.until('50%');
  await game.step(600);
  await game.tap('一键培养');
  await game.until(() => game.get(BingXueDaZuoZhanLayer).p_snowLevelUpAnim.isPlaying());
  await game.step(1000);
  // The growth is still playing here, and the awards must wait for it to end.
  expect(PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER), 'awards over the growth').toBeNull();
  await closeAwards(game);
  expect(snowballs(), 'also those that the feeding has won').toBeLessThan(5);
  expect(game.get(BingXueDaZuoZhanLayer).p_snowManLevel.string).toBe('11');
  await game.until(() => game.get('snowMan').component(Skeleton).animation === 'idle2');
  // Counted before the tap, so that the check below proves that the shortage is noticed without a
  // request being sent.
  const fed = game.sent(CmdCode.BING_XUE_FEED).length;
  await game.tap('培养一次');
  await game.until('雪球数量不足，快去完成任务后再来培养吧~');
  expect(game.sent(CmdCode.BING_XUE_FEED)).toHaveLength(fed);
  await game.tap('确定');
  await expectSettled(game);
});

it('wins a contest by feeding more, once a day', async () => {
  const { game, rivalYields, snowballs } = await inHub();
  // The rival must not give up, or there would be no contest to win by feeding.
  rivalYields(false);
  await game.tap('发起挑战');
  await game.tap('开始挑战');
  await game.until('contest');
  await game.tap('一键培养');
  await closeAwards(game);
  // Taken after the feeding and its awards, so that the difference below is the contest's prize
  // alone.
  const before = snowballs();
  await game.cue('end the snowman contest');
  await game.until('outcome', 20_000);
  expect(game.texts('outcome')[0]).toContain('获得60个雪球');
  expect(snowballs()).toBe(before + 60);
  expect(game.texts('timer')[0]).toContain('后重置');
  await game.tap('确定');
  await expectSettled(game);
});

it.each([false, true])('wins when the rival refuses, also after the player has left the event: %s', async hasLeft => {
  const { game, rivalYields, snowballs } = await inHub();
  const before = snowballs();
  rivalYields(true);
  await game.tap('发起挑战');
  // Slowed only now, so that the answer is still under way when the layers are closed; the win has
  // to be announced and paid all the same.
  game.network.latencyMs = 300;
  await game.tap('开始挑战');
  if (hasLeft) PopLayerManger.closeAllPopView();
  await game.until('对方已拒绝，系统判定您获胜!');
  expect(snowballs()).toBe(before + 60);
  await expectSettled(game);
});

it('shows a challenge anywhere, with the rival’s name as plain text', async () => {
  const game = await startInHall({ scenario: '334' });
  await game.cue('challenge my snowman');
  await game.tap('拒绝');
  await game.quiet();
  expect(game.sent(CmdCode.BING_XUE_PK_BEGIN, buildProto.BingXueBattleBeginReq)).toEqual([{ accept: 2 }]);
  await game.step(600);
  // The name carries a tag to prove the escaping, 150 minutes must round down to 2 hours, and the
  // omitted number of snowballs reads as 0.
  await game.push(CmdCode.BING_XUE_PK_REQ, buildProto.BingXueBattlePkResp, {
    abUser: 2,
    hisName: '<b>雪',
    pkMinutes: 150,
  });
  await game.until('who');
  expect(game.texts('who')[0]).toBe('&lt;b&gt;雪向您发起雪人培养挑战');
  expect(game.texts('prize')).toEqual(['2个小时内获胜者可得0个雪球']);
  await game.step(60_000);
  expect(game.find('who'), 'a challenge that is over').toBeUndefined();
});

it('claims one level of the pass, and lifts the locks, also of the preview, when its pack is bought', async () => {
  const { game } = await inHub('冰雪悬赏');
  expect(game.texts('preview')).toEqual(expect.arrayContaining(['10级', 'V3加赠']));
  await game.tap('btn_lq');
  await closeAwards(game);
  // Level 1 and not 0: the row's button claims its own level and leaves the others.
  expect(game.sent(CmdCode.BING_XUE_WANTED_AWARD, buildProto.BingXueWantedAwardReq)).toEqual([{ level: 1 }]);
  expect(game.find('btn_lq')).toBeUndefined();
  await game.tap('offer/buy');
  await game.tap('pay');
  // The button was gone after the claim; the purchase makes an award of the pass claimable, so it
  // comes back.
  await game.until('btn_lq');
  expect([game.find('lock1'), game.find('preview/mask')]).toEqual([undefined, undefined]);
});

it('sends the elk out for a key, until none is left', async () => {
  const { game } = await inHub('麋鹿寻宝');
  // Five keys at the start and one spent on each draw: the label must read 5 down to 1, and the
  // loop ends with none.
  for (let held = 5; held > 0; held--) {
    expect(game.texts('keys')).toEqual([`${held}`]);
    await game.tap('寻宝');
    await closeAwards(game);
  }
  expect(game.get('find').component(Button).interactable).toBe(false);
  expect(RedPointManager.getRedPointByKey('ACT_334:rp5')).toBe(false);
  // With no key left, this button leads to the tasks tab.
  await game.tap('获取钥匙');
  await game.until('任务进度:1/1');
  await expectSettled(game);
});
