/*
 * Plays the god of wealth's match-3 in a simulated room, from the entrance to the paid pot, and
 * then the ways in which a game can fail. openPlay brings each test to the open view and hands it
 * the end events heard since then and a count of the lit hearts. The failures cover a refused or
 * lost request, a cut connection, unusable map data and a play that may not start yet.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { setStar } from '@game/server/families/wardrobe';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { StartOptions } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { events } from '@game/engine';
import { expect, it } from 'vitest';
import { CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';
import { CannonPlayerCaiShenMain } from './CannonPlayerCaiShenMain';

const PLAY = CmdCode.CAI_SHEN_XXL_PLAY;

async function openPlay(scenario: StartOptions['scenario'] = 'godOfWealth') {
  const { game } = await startRoom({ scenario });
  await game.tap(await game.until('entrancePT10'));
  await game.until('godOfWealth');
  await game.step(600);
  // Collects from here on, so its length is the number of ended games.
  const ends = game.heard(Data.CAISHEN_NOTIFYXXLEND);
  const hearts = () => game.get('heartRow').children.filter(({ active }) => active).length;
  return { game, ends, hearts };
}

it('plays a game for each heart, however often it is pressed, and pays the pot doubled', async () => {
  const { game, ends, hearts } = await openPlay();
  const { wallet } = game.player;
  const [score, tickets] = [wallet.score, wallet.count(PropId.TICKET)];
  for (const played of [1, 2, 3]) {
    await game.tap('开始');
    // Pressed while the first start is still locked, so it must not send a second request.
    await game.tap('开始');
    await game.until(() => ends.length === played, 15_000);
    await game.step(1200);
    // After each game there is one request more and one heart less, and the board still has its 6
    // × 5 = 30 cells.
    expect([game.sent(PLAY).length, hearts(), game.get('cells').children.length]).toEqual([played, 3 - played, 30]);
  }
  // The first page came on opening and one more after each of the three games, so index 3 is the
  // page after the last game.
  const page = game.received(CmdCode.CAI_SHEN_XXL_MAIN_PAGE, buildProto.XiaoXiaoLeMainPageResp)[3];
  expect(game.texts('pot')).toEqual([GameUtil.formatNumberThousands(page.score)]);
  await game.tap('双倍');
  await game.until(`是否消耗${page.ticketNeed}点券获得双倍奖励?`);
  await game.step(400);
  await game.tap('确定');
  await game.until(String(2 * page.score));
  await game.step(3000);
  // The double is the whole payment, not an addition to a plain one, and it costs just the tickets
  // that the page named.
  expect([wallet.score - score, tickets - wallet.count(PropId.TICKET)]).toEqual([2 * page.score, page.ticketNeed]);
  expect([game.find('godOfWealth'), game.find('entrancePT10/full')]).toEqual([undefined, undefined]);
  await expectSettled(game);
});

it.each(['refuse', 'swallow'] as const)('can be started again after a game that the server did %s', async kind => {
  const { game, ends } = await openPlay();
  // The fault strikes once, so the second start gets through.
  game.world.faults.add({ kind, command: PLAY, times: 1 });
  await game.tap('开始');
  await game.step(11_000);
  // Only some failures leave a dialog open, and it has to be closed before the button can be
  // pressed.
  if (game.find('确定')) await game.tap('确定');
  await game.tap('开始');
  // The failed start adds no end event, because the view then ends the play by a direct call; the
  // one counted here is the real game's.
  await game.until(() => ends.length === 1, 15_000);
});

it('shows the hearts that are left after a cut that took a game’s reply', async () => {
  const { game, hearts } = await openPlay();
  game.network.latencyMs = 200;
  await game.tap('开始');
  await game.step(250);
  await game.cut();
  await game.step(6000);
  // The reply was never received, yet one of the three hearts is gone: the renewed page has told
  // it.
  expect([game.received(PLAY), hearts()]).toEqual([[], 2]);
  await expectSettled(game);
});

it.each([
  ['no JSON', 'nonsense'],
  ['a removal off the board', '{"x":"9,9","y":[[1,1,1]],"xl":[""]}'],
  ['too few moves', '{"x":"0,0,0,1","y":[[1,1,1]],"xl":[]}'],
  ['a move from nowhere', '{"x":"0,0;0,1","y":[[1,1,1]],"xl":["3,0,0,0|0,1"]}'],
])('ends a game with %s', async (_, text) => {
  const { game, ends } = await openPlay();
  // Given to the board directly, past the server. The board must still tell its end, or the start
  // button would stay locked.
  events.emit(Data.CAISHEN_NOTIFYXXLCREATEMAP, text);
  await game.step(2000);
  expect(ends).toHaveLength(1);
});

it.each([
  [0, '欢喜财神达到2星，可激活此功能'],
  [2, '进度不足'],
])('with %i stars and an empty bar says %s, also when the page has been renewed', async (stars, text) => {
  // The bar is empty in both cases; with 0 stars the message about the stars must win over the one
  // about the bar.
  const { game } = await openPlay({ ...VETERAN, skin: 'PT10', arrange: player => setStar(player, 'PT10', stars) });
  // A second page before the press: the button must remain pressable as long as no game has been
  // played, or no message could appear.
  game.get(CannonPlayerCaiShenMain).sendGameMsg(CmdCode.CAI_SHEN_XXL_MAIN_PAGE);
  await game.step(500);
  await game.tap('开始');
  await game.until(text);
  expect(game.sent(PLAY)).toEqual([]);
});
