/*
 * Drives the ranking boards and the report form as a player would: tap, wait for a text, then
 * check the shown texts, the sent messages and the server's world. Tallies, clubs and seats are
 * changed directly in `game.world`, and the boards must show them when they are next opened. The
 * scenario decides which view of the boards a test gets.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('worships three times a day, lifts the own row with play, and mails the prize after midnight', async () => {
  const game = await startInHall({ scenario: 'ranks' });
  await game.tap('排行');
  await game.tap('捕鱼榜');
  await game.quiet();
  expect(game.texts('myRankInfo')).toContain('未上榜');
  await game.tap('firstPlayer/state');
  await closeAwards(game);
  expect(game.texts('firstPlayer')).toContain('已膜拜');
  // The worship of the first player above was one of the three a day; rows 0 and 1 use up the
  // other two.
  for (const row of [0, 1]) {
    await game.tap(
      game
        .get('rankList')
        .subtree()
        .filter(({ name }) => name === 'state')[row],
    );
    await closeAwards(game);
  }
  expect(game.find('mb')).toBeUndefined();

  game.world.tally.add(game.player, 'winnings', 123_456_789);
  // Ten hours in milliseconds. They give the player a place on the board of time online too, so
  // midnight has a second prize to mail.
  game.world.tally.add(game.player, 'playedMs', 36_000_000);
  await game.tap('捕鱼榜');
  // Digits are grouped by four, so 123456789 reads as 1,2345,6789.
  await game.until(() => game.texts('firstPlayer').includes('1,2345,6789'));
  // The player now leads the board himself, and nobody can worship his own row.
  expect(game.find('firstPlayer/state')).toBeUndefined();
  await game.cue('go on a day');
  // After midnight the finished board is found under yesterday, with the player's rank and
  // winnings kept.
  await game.tap('昨日');
  await game.quiet();
  expect(game.texts('myRankInfo')).toEqual(expect.arrayContaining(['1', '1,2345,6789']));
  const titles = game.player.record.mails.map(({ title }) => title);
  // The second board stands only in the older view.
  expect(titles).toEqual(expect.arrayContaining(['捕鱼榜排行奖励', '在线榜排行奖励']));
  await expectSettled(game);
});

it('praises on the older boards, also at a display rate', async () => {
  const game = await startInHall({ scenario: 'olderRanks' });
  PropmultManager.MultRate = 10;
  GameUtil.queryUserScore();
  // 3,725 seconds are 1 hour, 2 minutes and 5 seconds, shown as 01:02:05.
  game.world.tally.add(game.player, 'playedMs', 3_725_000);
  await game.tap('排行');
  await game.until('还可赞3次');
  await game.tap('在线榜');
  await game.until('01:02:05');
  await game.tap(
    game
      .get('rankScr')
      .subtree()
      .find(({ name, active }) => name === 'praiseBtn' && active)!,
  );
  await game.until('"点赞"成功,获得2000幸运豆!');
  await game.until('还可赞2次');
  await game.tap('昨日');
  await game.until('已结算');
  await expectSettled(game);
});

it('applies to a club of the board, whose name stays text', async () => {
  const game = await startInHall({ scenario: 'olderRanks' });
  const club = game.world.clubs.all[2];
  // Angle brackets are markup in a rich text. They must arrive escaped in the tip, but unchanged
  // in the later message.
  Object.assign(club.record, { name: '<海盗团>', activity: 1_000_000 });
  await game.tap('排行');
  await game.until('还可赞3次');
  await game.tap('俱乐部榜');
  await game.until('暂无俱乐部');
  await game.tap(
    game
      .get('rankScr')
      .get('view/content')
      .subtree()
      .find(({ name }) => name === 'joinBtn')!,
  );
  expect(game.texts(await game.until('clubTipTxt'))[0]).toContain('您已向&lt;海盗团&gt;俱乐部发出了申请');
  await game.until('您申请加入<海盗团>已通过');
  expect(game.world.clubs.of(game.player.id)).toBe(club);
});

it('reports the other seat once', async () => {
  const { game } = await startRoom({ robots: true });
  // The first report succeeds; the second, on the same day, is turned down.
  for (const verdict of ['举报成功!', '您今天已举报过该玩家']) {
    await game.tap(await game.until('report', 30_000));
    await game.tap('其他问题');
    await game.tap('提交');
    await game.until(() => game.texts().some(text => text.startsWith(verdict)));
    await game.tap('确定');
    await game.step(500);
  }
  expect(game.find('提交')).toBeDefined();
  expect(game.sent(CmdCode.USER_REPORT, buildProto.ReportReq)[0]).toEqual({ reportType: 0, reportContent: '' });
});

it('reports nobody who has only taken the seat of the one to be reported', async () => {
  const { game, rival } = await startRoom({ rivalChair: 1 });
  await game.tap('report');
  await game.until('提交');
  // The seat empties while the form is open. The form must close by itself, or the report could
  // hit whoever sits down there next.
  game.world.rooms.leave(rival.player);
  await game.until('该玩家已离开房间');
  expect(game.find('提交')).toBeUndefined();
});
