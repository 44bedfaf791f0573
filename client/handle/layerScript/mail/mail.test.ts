/*
 * Plays the mailbox in a started game, through taps and the texts that show. inMailbox() opens a
 * box with three letters plus the extra ones asked for, and readMarks() writes the visible rows as
 * digits, 1 for read and 0 for unread. The tests steer timing through latency, a swallowed command
 * or a cut connection, and let the game come to rest before they compare.
 */
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { MailItemScript } from './MailItemScript';

async function inMailbox(more = 0) {
  const game = await startInHall({ scenario: 'mail' });
  for (let sent = 0; sent < more; sent++) game.world.post.send(game.player, { title: '新闻', content: [] });
  await game.step(1000);
  await game.open(ViewConstantVals.MAIL);
  await game.until(`数量: ${3 + more}/50`);
  await game.quiet();
  const rows = () =>
    game
      .get('itemLay')
      .getComponentsInChildren(MailItemScript)
      .filter(row => row.node.active);
  return {
    game,
    rows,
    readMarks: () =>
      rows()
        .map(row => Number(row.readSp.active))
        .join(''),
  };
}

it('shows the newest mail, and pays its attachments once', async () => {
  const { game, readMarks } = await inMailbox();
  const before = game.player.wallet.score;
  // Opening the box already opens the newest letter, which stands in the first row, so that one is
  // read without a tap.
  expect(readMarks()).toBe('100');
  expect(game.texts('smlScro')[1]).toBe(
    '\n       一点见面礼，祝您满载而归！\n       每天签到、完成任务，还有更多奖励。',
  );
  await game.tap('getAwardBtn');
  await closeAwards(game);
  expect(game.player.wallet.score).toBe(before + 2000);
  expect([game.find('getAwardBtn'), game.find('oneKeyGetBtn'), game.find('enclosureSp')].filter(Boolean)).toEqual([]);
  await expectSettled(game);
});

it('pays a letter that was chosen a moment ago, and keeps it open', async () => {
  const { game, rows } = await inMailbox();
  // The new letter takes the top row once the box is reopened, which moves the letter with the
  // 2000 to index 1.
  await game.cue('send a mail');
  await game.tap('mail/panel/close');
  await game.open(ViewConstantVals.MAIL);
  await game.quiet();
  const before = game.player.wallet.score;
  // The slow network lets the claim follow while the answer to the choice may still be on its way.
  game.network.latencyMs = 400;
  await game.tap(rows()[1].node);
  await game.tap('getAwardBtn');
  await closeAwards(game);
  expect(game.player.wallet.score).toBe(before + 2000);
  // Four rows, and the second is still the selected one: the claim hasn't thrown the selection
  // back to the newest letter.
  expect(rows().map(row => row.blueSp.active)).toEqual([false, true, false, false]);
});

it('shows what an open letter has become, as when its event ends', async () => {
  const { game } = await inMailbox();
  // The record's last mail is the newest, the one that is open. It changes on the server's side
  // only, so the page must fetch it again to show the new text.
  Object.assign(game.player.record.mails.at(-1)!, { awards: [score(777)], content: ['折算成了幸运豆'] });
  noteGain();
  await game.until(() => game.texts('smlScro').join().includes('折算成了幸运豆'));
  expect(game.texts('awardScro')).toEqual(['777']);
});

describe('the mark of a read mail', () => {
  it('goes to the mail that each reply is for, though another is selected by then', async () => {
    const { game, rows, readMarks } = await inMailbox();
    game.network.latencyMs = 600;
    await game.tap(rows()[1].node);
    // The second report leaves 300 ms after the first, so with 600 ms of latency there is a moment
    // when only the first is answered: "110", then "111".
    await game.step(300);
    await game.tap(rows()[2].node);
    await game.tap(rows()[0].node);
    await game.until(() => readMarks() !== '100');
    expect(readMarks()).toBe('110');
    await game.quiet();
    expect(readMarks()).toBe('111');
  });

  it('spares a mail whose report was lost with the connection', async () => {
    const { game, rows, readMarks } = await inMailbox();
    // Swallows a single report, the one for the second row. That row must stay unread, while the
    // third, tapped after the connection was cut, gets its mark: "101".
    game.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_SERVER_OPT_MAIL, times: 1 });
    await game.tap(rows()[1].node);
    game.cut();
    await game.step(4000);
    await game.tap(rows()[2].node);
    await game.quiet();
    expect(readMarks()).toBe('101');
  });
});

it('claims all, and puts out the red point', async () => {
  const { game, readMarks } = await inMailbox();
  await game.cue('send a mail');
  await game.tap('mail/panel/close');
  await game.open(ViewConstantVals.MAIL);
  await game.until('数量: 4/50');
  await game.quiet();
  await game.tap('一键领取');
  expect(await closeAwards(game)).toContain('2500');
  expect(readMarks()).toBe('1111');
  await game.tap('mail/panel/close');
  await game.until(() => !game.find('RD_ROOM_Mail'));
  await expectSettled(game);
});

it('forgets the letters that a full box has lost to a newer one, and deletes the others', async () => {
  // The 47 extra letters and the first three make 50, a full box, so the next letter pushes one
  // out that the open list still holds.
  const { game } = await inMailbox(47);
  for (const mail of game.player.record.mails) mail.isRead = true;
  await game.tap('mail/panel/close');
  await game.open(ViewConstantVals.MAIL);
  await game.quiet();
  await game.cue('send a mail');
  await game.quiet();
  await game.tap('删除已读');
  await game.tap('tipsSureBtn');
  await game.until('数量: 2/50');
});

it('says so when none of the letters can be deleted yet', async () => {
  const { game } = await inMailbox();
  // Removes the two oldest. What remains is the letter with unclaimed attachments, which deleting
  // all must spare.
  game.player.record.mails.splice(0, 2);
  await game.tap('mail/panel/close');
  await game.open(ViewConstantVals.MAIL);
  await game.quiet();
  await game.tap('删除已读');
  await game.tap('tipsSureBtn');
  await game.until('暂无可删除的邮件');
});

it('deletes one letter while the player taps on, who hasn’t read the next', async () => {
  const { game } = await inMailbox(3);
  // The place is kept, not the node, so that later taps land on the same spot whatever stands
  // there by then.
  const place = game.get('删除').worldPosition;
  for (let taps = 0; taps < 4; taps++) {
    await game.tap(place);
    await game.step(300);
  }
  await game.quiet();
  // Six letters less one: of the four taps only the first may delete, as the next letter comes up
  // under the player's finger.
  expect(game.texts()).toContain('数量: 5/50');
});

it('spares attachments and unread letters when all is deleted, and asks before it deletes attachments', async () => {
  const { game, rows } = await inMailbox();
  // Makes the second letter read. The first still holds attachments and the third is unread, so
  // deleting all takes one of three.
  await game.tap(rows()[1].node);
  await game.quiet();
  await game.tap('删除已读');
  await game.tap('tipsSureBtn');
  await game.until('数量: 2/50');
  await game.quiet();
  await game.tap(rows()[0].node);
  await game.tap('删除');
  await game.until('邮件中有物品尚未领取,确定要删除吗?');
  await game.tap('tipsSureBtn');
  await game.until('数量: 1/50');
  // Keeps only requests whose `opt` isn't 0, which leaves the two deletions: the one for all read
  // letters, then the single one.
  const deletions = game.sent(CmdCode.LOGIN_SERVER_OPT_MAIL, buildProto.LoginServerOptMailReq).filter(({ opt }) => opt);
  expect(deletions).toEqual([
    { opt: 2, mailId: '2', title: '' },
    { opt: 1, mailId: '3', title: '欢迎来到《深海捕鱼》' },
  ]);
});
