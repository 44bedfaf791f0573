/*
 * Plays the invitation and share views from the client's side and checks the outcome both in the
 * texts on screen and in the server's records, such as mails, tallies and sent commands. Each test
 * starts its own game in the hall, opens a view, taps or types, and waits for a text before it
 * goes on. inInvitations is the common start of those that need the view with 200 points.
 */
import { SaveFileComponent } from '@game/client/util/Components/SaveFileComponent';
import { ask } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';

async function inInvitations() {
  const game = await startInHall({ scenario: 'invitations' });
  await game.open(ViewConstantVals.INVITEGIFT);
  await game.until('200分');
  // Each verdict must be confirmed before the next action; the step afterwards lets the game run
  // on after the tap.
  async function told(text: string): Promise<void> {
    await game.until(text);
    await game.tap('确定');
    await game.step(600);
  }
  return { game, told };
}

it('sends gifts and beans by mail, as far as they last', async () => {
  const { game, told } = await inInvitations();
  // The player starts with 200 points. gift2 costs 50, which the exchange record shows at the end,
  // and gift3 is then refused with the 150 that are left.
  for (const [gift, verdict] of [
    ['gift2', '兑换成功!请前往邮件中查看'],
    ['gift3', '积分不足'],
  ]) {
    await game.tap(`${gift}/exchange`);
    await told(verdict);
  }
  for (const verdict of ['领取成功,请去邮箱中查收', '暂无可领取的幸运豆']) {
    await game.tap('collect');
    await told(verdict);
  }
  // The comparison is exact, so the refused gift and the second collecting must not have sent a
  // mail of their own.
  expect(game.player.record.mails.map(({ awards }) => awards)).toEqual([
    [{ id: PropId.LAMP, count: 1 }],
    [score(1500)],
  ]);
  await game.tap('详情');
  await game.tap('兑换记录');
  await game.until('50');
});

it('counts the card that a player without a host has saved as an invitation, which brings friends the next day', async () => {
  const game = await startInHall();
  await game.open(ViewConstantVals.INVITEGIFT);
  await game.until('0人');
  await game.tap('p_shareBtn');
  // The saving is replaced for one call, which resolves to a file name without writing a picture.
  vi.spyOn(SaveFileComponent.prototype, 'startSaveFile').mockResolvedValueOnce('card.png');
  await game.tap('getShareAwardNode');
  // The invitation has to be counted before the day changes, and the tally is what shows it. The
  // page is then asked for again, since its number moves from 0 to 3 only with the new day.
  await game.until(() => game.world.tally.count(game.player, 'day', 'sharing.invitations') === 1);
  await game.cue('go on a day');
  ask(CmdCode.PROMOTION_PAGE);
  await game.until('3人');
});

it('tells a player that his friend’s code was taken, also on the centre’s page of gift codes', async () => {
  const game = await startInHall({ scenario: { activities: [111] } });
  await game.open(ViewConstantVals.ACTIVITY, { type: 111 });
  await game.type('codeEdit', '900001');
  await game.tap('main/exchange');
  await game.until('兑换成功');
  await expectSettled(game);
});

it('shows what an exchange has left, though its reply was lost', async () => {
  const { game } = await inInvitations();
  // The exchange takes effect although its reply is held back. After the connection is cut the
  // view has to show 200 - 50 = 150; a second exchange would have left 100.
  game.world.faults.add({ kind: 'mute', command: CmdCode.PROMOTION_EXCHANGE });
  await game.tap('gift2/exchange');
  await game.step(500);
  game.cut();
  await game.until('150分');
});

it('welcomes a player by mail, whose play then pays his inviter after midnight', async () => {
  const { game, told } = await inInvitations();
  const inviter = new ScriptedPeer(game.server).register('inviter').logIn('inviter');
  // Three codes are tried but the bind command is counted twice below, so one of them is refused
  // by the client without being sent.
  const tries = [
    ['码', '邀请码不能为空!'],
    [`${game.player.id}`, '不能绑定自己或自己邀请的好友'],
    // As the hall copies it.
    [`A.${inviter.player.id}`, '邀请码绑定成功'],
  ];
  for (const [code, verdict] of tries) {
    await game.type('inviterEdit', code);
    await game.tap('绑定');
    await told(verdict);
  }
  expect(game.sent(CmdCode.PROMOTION_BIND_INVITER)).toHaveLength(2);
  expect(game.player.record.mails.map(({ awards }) => awards)).toEqual([[score(5000)]]);
  // Ninety minutes of play are booked straight into the tally. After the change of day they must
  // appear as 60 points in the inviter's own rank.
  game.world.tally.add(game.player, 'playedMs', 90 * 60_000);
  await game.cue('go on a day');
  const { rankItemList } = inviter
    .send(CmdCode.PROMOTION_CONT_RANK)
    .take(CmdCode.PROMOTION_CONT_RANK, buildProto.AllInviteRankResp);
  expect(rankItemList[0]).toMatchObject({ nickname: game.player.record.nickname, totalPoints: 60, status: 1 });
});

it('offers the day’s share gift until it is taken', async () => {
  const game = await startInHall();
  // The first pass finds the gift due and takes it, so the second must show the everyday wording.
  // In both the view has to close by itself once the award was asked for.
  for (const text of ['现在分享给群好友,立即获得2000幸运豆!', '每日首次分享可获得2000幸运豆']) {
    ask(CmdCode.SHARING_GIFTS_INFO);
    await game.quiet();
    await game.open(ViewConstantVals.SHAREGIFT);
    await game.until(text);
    ask(CmdCode.SHARING_GIFTS_AWARD);
    await game.until(() => !game.find('shareGift'));
  }
  await expectSettled(game);
});

it('asks no player for an invitation whose level is too high to accept one', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  await game.open(ViewConstantVals.GIFTCODE);
  expect(game.texts('giftCodeLayer').join()).not.toContain('邀请码');
});

it.each([
  ['an invitation', 'A.900001', '您已绑定过邀请码'],
  ['the choice of a season', 'SEASON3', '重新登录后即可进入该赛季'],
])('takes %s among the gift codes, once', async (_what, code, refusal) => {
  const game = await startInHall({ scenario: 'invitations' });
  await game.open(ViewConstantVals.GIFTCODE);
  await game.type('code', code);
  // The same code is entered twice: the first time it is accepted, the second time it must get the
  // refusal of its own case.
  for (const verdict of ['兑换成功', refusal]) {
    await game.tap('exchange');
    await game.until(verdict);
    await game.step(3000);
    if (game.find('确定')) await game.tap('确定');
  }
  await expectSettled(game);
});
