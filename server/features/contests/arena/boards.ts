import { dateOf, firstDayOfWeek } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { rank, sendPrizes } from '../../../families/rank';
import type { Kit } from '../../../feature';
import { ATTEMPTS_A_DAY, DAY_PRIZES, WEEK_PRIZES } from './terms';

const NOT_RANKED = -1;

function dayText(day: number): string {
  const { month, date } = dateOf(day);
  return `${month}月${date}日`;
}

/** Ranks the best single score of each day and each week. */
export function openBoards(kit: Kit, attemptsToday: (player: Player) => number) {
  const { when, state, world } = kit;
  const thisWeek = () => firstDayOfWeek(world.today());
  const todayOf = state(() => ({ best: 0 }), { key: 'best', per: 'day' });
  /** The player's best score of each week, by the week's first day. */
  const weeksOf = state((): Record<number, number> => ({}), { key: 'weeks' });

  /** A single attempt suffices for a best score, so the rivals have theirs from the start. */
  const progress = () => 1;
  const days = rank(kit, {
    key: 'day',
    measure: player => todayOf(player).best,
    rivals: { count: 29, best: 2900, least: 900 },
    progress,
  });
  const weeks = rank(kit, {
    key: 'week',
    measure: (player, week) => weeksOf(player)[week] ?? 0,
    rivals: { count: 12, best: 3600, least: 3000 },
    progress,
    period: thisWeek,
  });

  when('dayEnds', () => sendPrizes(world, '竞技场日榜', days().top, DAY_PRIZES));
  when('weekEnds', () => sendPrizes(world, '竞技场周榜', weeks().top, WEEK_PRIZES));

  /** An attempt that was begun before midnight has its score today, so it counts as one of today's. */
  const countOf = (player: Player) => Math.max(attemptsToday(player), todayOf(player).best > 0 ? 1 : 0);

  function attemptsOf(userId: number, value: number): number {
    const player = world.accounts.withId(userId);
    return player ? countOf(player) : 1 + (value % ATTEMPTS_A_DAY);
  }

  return {
    /** The day's board, with the player's own line. */
    day(player: Player) {
      const { top, own } = days(player);
      return {
        rank: own?.rank ?? NOT_RANKED,
        name: player.record.nickname,
        vip: player.record.vip,
        count: countOf(player),
        highestScore: todayOf(player).best,
        items: top.map(({ userId, nickname, value, ...row }) => ({
          rank: row.rank,
          vip: row.vip,
          name: nickname,
          highestScore: value,
          count: attemptsOf(userId, value),
        })),
      };
    },

    /** The player's place of the week, as a text. The week's own page doesn't show it. */
    weekText(player: Player): string {
      const { own } = weeks(player);
      return own ? `第${own.rank}名（${own.value}分）` : '未上榜';
    },

    champion(player: Player, week = thisWeek()) {
      const [{ nickname, value, vip }] = weeks(player, week).top;
      return { name: nickname, score: value, vip, beginDate: dayText(week), endDate: dayText(week + 6) };
    },

    note(player: Player, score: number): void {
      const [today, best, week] = [todayOf(player), weeksOf(player), thisWeek()];
      today.best = Math.max(today.best, score);
      best[week] = Math.max(best[week] ?? 0, score);
    },
  };
}

export type Boards = ReturnType<typeof openBoards>;

export function answerBoards({ onPlayer, world }: Kit, { day, champion }: Boards): void {
  const pastWeeks = () => range(0, 7).map(ago => firstDayOfWeek(world.today()) - 7 * ago);

  onPlayer(
    CmdCode.LOGIN_ARENA_QUERY_UPPER_BOARD,
    { reply: buildProto.LoginServerArenaQueryBoardUpperResp },
    ({ player, reply }) => reply({ flag: true, weektop: champion(player), dayrank: day(player) }),
  );
  onPlayer(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, { reply: buildProto.LoginServerArenaRank }, ({ player, reply }) =>
    reply(day(player)),
  );
  onPlayer(CmdCode.LOGIN_SERVER_ARENA_WEEK_RANK, { reply: buildProto.LoginServerArenaRankWeek }, ({ player, reply }) =>
    reply({ items: pastWeeks().map(week => champion(player, week)) }),
  );
}
