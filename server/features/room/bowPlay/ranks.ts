/*
 * Keeps a daily and a weekly board for catches of one kind of fish and answers the client's
 * requests about them. Both boards measure a player from the world's tally, so nothing is stored
 * here. The page request compares the places that the client has seen with the present ones, and
 * two further commands send the boards themselves. The caller gets back a single check that covers
 * both boards.
 */
import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { goldMissiles, silverMissiles } from '../../../families/goods';
import { playRank } from '../../../families/roomPlay';
import type { Kit } from '../../../feature';
import { bows, fire } from './goods';

/**
 * Both tallies are narrowed to this list, so winnings and catches from other fish leave the boards
 * unmoved.
 */
const kinds = [FISHNAMETYPE.YUDI];

/** The day's board goes by what the emperor has paid a player, and the week's by how often he has caught him. */
export function bowRanks(kit: Kit) {
  const { onPlayer, world } = kit;
  const day = playRank(kit, {
    title: '后羿神弓每日',
    per: 'day',
    measure: player => world.tally.count(player, 'day', 'winnings', { kinds }),
    rivals: { count: 40, best: 240_000_000, least: 16_000_000 },
    prizes: [
      [1, bows(3), goldMissiles(2)],
      [3, bows(2), goldMissiles(1)],
      [10, bows(1), silverMissiles(1)],
      [50, fire(40)],
    ],
  });
  const week = playRank(kit, {
    title: '后羿神弓每周',
    per: 'week',
    measure: player => world.tally.count(player, 'week', 'catches', { kinds }),
    rivals: { count: 40, best: 60, least: 2 },
    prizes: [
      [1, score(2_000_000), bows(10)],
      [3, score(1_000_000), bows(5)],
      [10, score(400_000), bows(2)],
      [50, score(100_000), bows(1)],
    ],
  });

  onPlayer(
    CmdCode.HOU_YI_FIGHTING_PAGE_RP,
    { request: buildProto.HouYiPageRpInfoReq, reply: buildProto.HouYiPageRpInfoResp },
    ({ player, request, reply }) =>
      reply({
        dayRank: day.placeOf(player),
        weekRank: week.placeOf(player),
        dayRankRp: Number(day.hasClimbed(player, request.dayRank)),
        weekRankRp: Number(week.hasClimbed(player, request.weekRank)),
      }),
  );
  // The two lists differ only in their command and board, so one handler serves both. `as const`
  // keeps each pair a tuple, so that `command` and `board` have their own types.
  for (const [command, board] of [
    [CmdCode.HOU_YI_FIGHTING_DAILY_RANKING_LIST, day],
    [CmdCode.HOU_YI_FIGHTING_WEEKLY_RANKING_LIST, week],
  ] as const) {
    onPlayer(command, { reply: buildProto.HouYiFightingRankingListResp }, ({ player, reply }) => {
      const { rows, own } = board.page(player);
      // The board calls its measure `value`, while this reply carries it as `score`: winnings on
      // the daily board, a number of catches on the weekly one.
      const rankingList = rows.map(row => ({ ...row, score: row.value }));
      reply({ rankingList, myRank: own.rank, nickname: own.nickname, score: own.value, myReward: own.awards });
    });
  }

  // One climb on either board is enough, and the weekly board is not asked when the daily one has
  // already said yes.
  return {
    /** Whether the player stands higher than the places that he has seen. */
    hasClimbed: (player: Player, seen: { dayRank: number; weekRank: number }) =>
      day.hasClimbed(player, seen.dayRank) || week.hasClimbed(player, seen.weekRank),
  };
}
