/*
 * Makes the player win in a season room and sends him to the hall before the show is due, then
 * waits there for the amount to turn up as text. Each row pairs a way to win with a way to read
 * the amount.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PrizeFishNews } from '@game/common/data/prizeFish';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Game } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

const catchPrizeFish = (game: Game) =>
  game.push(CmdCode.PRIZE_FISH_FISH_DEAD, buildProto.BroadcastNews, {
    messagetype: PrizeFishNews.CAUGHT,
    userID: game.player.id,
    message: `${FISHNAMETYPE.BONUS},5000`,
  });

// The amount is read late, through a function, because the monk's score is known only from the
// server's reply, while the prize fish's 5000 stands in the pushed news.
it.each([
  ['the prize fish', catchPrizeFish, () => 5000],
  [
    'the monk',
    (game: Game) => game.cue('link the monk’s beads'),
    (game: Game) => game.received(CmdCode.SEASON_ROOM_LZS_SCORE, buildProto.LzsScoreInfoResp)[0].score,
  ],
])('tells in the hall what %s has won whose catcher leaves before it has died', async (_kind, win, wonIn) => {
  const { game } = await startRoom({ scenario: 'season1' });
  await win(game);
  GameUtil.gameBackHall();
  await game.until('经典捕鱼', 15_000);
  await game.until(`${wonIn(game)}`, 15_000);
  expect(game.texts()).toContain('经典捕鱼');
});
