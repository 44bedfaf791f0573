import { score } from '@game/common/data/props';
import { Grade, RANK_POINTS_PER_CATCH, RankState } from '@game/common/data/seasonCentre';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { diamonds, goldMissiles } from '../../families/goods';
import { prizeAt, type Prizes, rank, sendPrize, tiersOf } from '../../families/rank';
import { SEASON_ROOM_IDS, seasonKit, seasonProgress } from '../../families/season';
import { feature, Refusal } from '../../feature';

const coins = (count: number) => ({ id: props.COIN.id, count });

/** The grades from the lowest up: the least score, and how much of the best prize the grade's leader wins. */
const GRADES = [
  { code: Grade.BRONZE, name: '青铜', from: 3000, share: 0.1 },
  { code: Grade.SILVER, name: '白银', from: 150_000, share: 0.2 },
  { code: Grade.GOLD, name: '黄金', from: 450_000, share: 0.4 },
  { code: Grade.DIAMOND, name: '钻石', from: 900_000, share: 0.7 },
  { code: Grade.KING, name: '王者', from: 1_800_000, share: 1 },
];
const NEEDED = GRADES.map(({ from }) => from);

const BEST_PRIZE = [score(500_000), diamonds(300), coins(1000), goldMissiles(2)];
/** By last place, where a prize lies between that of the leader one grade below, at 0, and that of the own one. */
const TIERS = [
  [1, 1],
  [2, 0.8],
  [3, 0.6],
  [10, 0.4],
  [20, 0.2],
  [Infinity, 0.1],
];

/** A grade's prizes. All exceed those of the grade below, since a player who has risen can't step back. */
function prizesOf(grade: number): Prizes {
  const [below, own] = [GRADES[grade - 1]?.share ?? 0, GRADES[grade].share];
  return TIERS.map(([last, part]) => {
    const share = below + part * (own - below);
    const awards = BEST_PRIZE.map(({ id, count }) => ({ id, count: Math.round(count * share) }));
    return [last, ...awards.filter(({ count }) => count > 0)];
  });
}

/** The season's leaders. Each player is ranked among those of his grade. */
export const seasonRank = feature('seasonRank', owner => {
  const kit = seasonKit(owner);
  const { world, occasion: season } = kit;
  const pointsOf = (player: Player) =>
    RANK_POINTS_PER_CATCH * world.tally.count(player, season, 'catches', { rooms: SEASON_ROOM_IDS });
  const firstDay = () => season.runOf()?.firstDay ?? 0;
  const gradeAt = (points: number) => NEEDED.findLastIndex(from => points >= from);

  const everybody = rank(kit, {
    measure: pointsOf,
    rivals: { count: 200, best: 4_000_000, least: 9000 },
    // The best rival is a king even on the first day.
    progress: () => seasonProgress(season, 0.65),
    period: firstDay,
    size: Infinity,
  });
  /** The players of a grade, from its own first place. */
  function standings(player: Player, grade: number) {
    const [from, next = Infinity] = NEEDED.slice(grade);
    return everybody(player).top.filter(({ value }) => value >= from && value < next);
  }
  const placeOf = (player: Player, grade: number) =>
    1 + standings(player, grade).findIndex(({ userId }) => userId === player.id);

  kit.when('runEnds', (player, ended) => {
    const grade = gradeAt(pointsOf(player));
    if (ended === season && grade >= 0)
      sendPrize(world, player, `赛季${GRADES[grade].name}组`, placeOf(player, grade), prizesOf(grade));
  });

  function stateOf(player: Player, grade: number): number {
    const own = gradeAt(pointsOf(player));
    if (own === grade) return RankState.LISTED;
    return own < grade ? RankState.BELOW : RankState.ABOVE;
  }

  const messages = { request: buildProto.SeasonRankReq, reply: buildProto.SeasonRankResp };
  kit.onPlayer(CmdCode.SEASON_RANK_INFO, messages, ({ player, request, reply }) => {
    const grade = GRADES.findIndex(({ code }) => code === request.type);
    if (grade < 0) throw new Refusal(Refusal.INVALID);
    const rows = standings(player, grade);
    const prizes = prizesOf(grade);
    const place = placeOf(player, grade);
    reply({
      // Each tier is one row, which names its first player and its lowest score.
      ranks: tiersOf(prizes)
        .filter(({ first }) => first <= rows.length)
        .map(({ first: begin, last, awards }) => {
          const end = Math.min(last, rows.length);
          const nick = rows[begin - 1].nickname + (end > begin ? ' 等' : '');
          return { begin, end, nick, score: rows[end - 1].value, awards };
        }),
      myRank: {
        begin: place,
        end: place,
        nick: player.record.nickname,
        score: pointsOf(player),
        awards: place > 0 ? prizeAt(place, prizes) : [],
      },
      state: stateOf(player, grade),
      limit: NEEDED[grade],
      seasonExtend: GRADES[gradeAt(pointsOf(player))]?.code ?? 0,
    });
  });
});
