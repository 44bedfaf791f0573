/*
 * Ranks players by the merit they earn in each province and in total, and turns those ranks into
 * daily salaries, end-of-season prizes and list pages. Merit goes into a world tally under the
 * province's number as its kind, and the boards measure players by reading that tally back.
 * Officials, fighters and camp members are derived from the boards on each call, so no office is
 * stored. The war object says who owns a province, which decides who may hold office there. The
 * day's end mails salaries, and the end of the run mails the prizes for ranks.
 */
import { NO_OWN_ROW, PROVINCES, RankType } from '@game/common/data/provinces';
import { type Award, score } from '@game/common/data/props';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { campOf, campOfUser } from '../../../families/camps';
import { runProgress } from '../../../families/contest';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { prizeAt, type Prizes, rank } from '../../../families/rank';
import type { Kit } from '../../../feature';
import type { Occasion } from '../../../calendar/Occasion';
import type { Campaign } from './Campaign';

/** The offices of a province, with their daily pay. */
const JOBS: readonly (readonly [name: string, ...salary: Award[]])[] = [
  ['州牧', score(10_000), diamonds(10)],
  ['都督', score(6000), diamonds(5)],
  ['别驾', score(4000)],
  ['治中', score(3000)],
  ['主簿', score(2000)],
];
/**
 * The title shown for a player who holds no office in any province.
 */
const WITHOUT_JOB = '士卒';
/**
 * For a rank within one province. A first place in two provinces is paid twice, since the end of
 * the run goes through all the boards.
 */
const PLACE_PRIZES: Prizes = [
  [1, score(50_000), diamonds(50)],
  [3, score(30_000)],
  [10, score(10_000)],
];
/**
 * For a rank among the members of the player's own camp, counted over the merit of all provinces.
 */
const CAMP_PRIZES: Prizes = [
  [1, goldMissiles(1), score(300_000)],
  [3, silverMissiles(2), score(150_000)],
  [10, silverMissiles(1), score(50_000)],
  [30, brassMissiles(1), score(10_000)],
];
/** The extra prizes for the best players of the camp with the most provinces. */
const VICTORY_PRIZES: Prizes = [
  [3, diamonds(200)],
  [30, diamonds(50)],
];
/**
 * The rank sent to a player who isn't on a province's or a camp's list.
 */
const UNLISTED = -1;
/**
 * How many rows a page carries at most. It limits only what is sent, not who is ranked.
 */
const LISTED = 50;

/** The merits that players earn for their camps, and what they are paid for them. */
export function honours(kit: Kit, season: Occasion, war: Campaign) {
  const { world } = kit;
  // Without a place, or with place 0, no kind is asked for and the merit of all provinces counts
  // together.
  const meritAt = (player: Player, place?: number) =>
    world.tally.count(player, season, 'provinceWar.merit', place ? { kinds: [place] } : {});
  // Shared by all boards, so that they turn over together. The period is the first day of the
  // season's run, or 0 while there is no run.
  const time = {
    period: () => season.runOf()?.firstDay ?? 0,
    progress: () => runProgress(season),
    size: Infinity,
  };
  // One board per province, built once and looked up by province id. The key keeps the boards of
  // the same kit apart.
  const boards = new Map(
    [...PROVINCES.keys()].map(id => [
      id,
      rank(kit, {
        key: `place${id}`,
        measure: player => meritAt(player, id),
        rivals: { count: 45, best: 30_000, least: 400 },
        ...time,
      }),
    ]),
  );
  // The board over all provinces. Camp lists are cut out of it, so a player's rank in his camp
  // follows from his total merit.
  const total = rank(kit, {
    measure: player => meritAt(player),
    rivals: { count: 150, best: 300_000, least: 2000 },
    ...time,
  });

  // Accepts a missing board, so that a province number without one gives an empty list. The camp
  // is looked up for each row on each call.
  const rowsOf = (board?: ReturnType<typeof rank>) =>
    (board?.().top ?? []).map(({ userId, nickname, value }) => ({
      userId,
      nickname,
      score: value,
      camp: campOfUser(world, userId),
    }));

  // Players of all camps count here, whoever owns the province.
  function fighters(place: number) {
    return rowsOf(boards.get(place)).map((row, index) => ({
      ...row,
      rank: index + 1,
      awards: prizeAt(index + 1, PLACE_PRIZES),
    }));
  }

  // A user id without an account counts as present, so such rows of a board can hold office. For
  // an account, a day without a login in the tally means away.
  function isAway(userId: number): boolean {
    const player = world.accounts.withId(userId);
    return player !== undefined && world.tally.count(player, 'day', 'loginDays') === 0;
  }

  /** A province's officials, who all belong to its owner. A player who stays away for a day loses his office. */
  function officials(place: number) {
    const { owner } = war.at(place);
    // Filtering comes before ranking, so gaps close up. If the owner's players stand 2nd, 4th and
    // 7th on the board, they take offices 1, 2 and 3.
    const own = rowsOf(boards.get(place)).filter(({ camp, userId }) => camp === owner && !isAway(userId));
    // The cut to the number of offices also guarantees that JOBS has an entry for each index.
    return own.slice(0, JOBS.length).map((row, index) => {
      const [jobName, ...awards] = JOBS[index];
      return { ...row, rank: index + 1, jobName, awards };
    });
  }

  function members(camp: number) {
    // Camps that tie for the most provinces all lead. With 5, 5 and 2 provinces, the first two
    // camps both get the extra prizes.
    const leads = Math.max(...[1, 2, 3].map(other => war.heldBy(other).length)) === war.heldBy(camp).length;
    return rowsOf(total)
      .filter(row => row.camp === camp)
      .map((row, index) => ({
        ...row,
        rank: index + 1,
        awards: prizeAt(index + 1, CAMP_PRIZES),
        extraAwards: leads ? prizeAt(index + 1, VICTORY_PRIZES) : [],
      }));
  }

  // The cheap tests of owner and own merit come first, so that officials are worked out only for
  // provinces where the player can hold an office. The best office comes first, and between equal
  // ranks the order of PROVINCES decides.
  const jobsOf = (player: Player) =>
    [...PROVINCES]
      .filter(([id]) => war.at(id).owner === campOf(world, player) && meritAt(player, id) > 0)
      .flatMap(([id, { cityName }]) =>
        officials(id)
          .filter(({ userId }) => userId === player.id)
          .map(job => ({ ...job, title: cityName + job.jobName })),
      )
      .sort((a, b) => a.rank - b.rank);

  // Sends no letter when there is nothing to pay. Awards of the same kind from several sources are
  // merged into one entry.
  function mail(player: Player, title: string, awards: readonly Award[]): void {
    if (awards.length > 0)
      world.post.send(player, { title, content: ['感谢您为阵营立下的功劳！'], awards: merged(awards) });
  }

  kit.when('dayEnds', () => {
    // Only players who are in an open season and have merit can draw a salary.
    const fought = world.accounts.players.filter(player => season.isOpen(player) && meritAt(player) > 0);
    // Usually no player has fought, so the long boards of all provinces needn't be read.
    const jobs = fought.length > 0 ? [...PROVINCES.keys()].flatMap(id => officials(id)) : [];
    for (const player of fought) {
      // A player can hold offices in several provinces and is paid for each. Two first offices
      // bring 20,000 score and 20 diamonds in one letter.
      const own = jobs.filter(({ userId }) => userId === player.id);
      const salary = own.flatMap(({ awards }) => awards);
      mail(player, '九州风云官职俸禄', salary);
    }
  });
  // The event comes for other seasons too, so the one that ended is compared first. Players
  // without merit get nothing.
  kit.when('runEnds', (player, ended) => {
    if (ended !== season || meritAt(player) === 0) return;
    // Missing when the player isn't on the list of his camp. The prizes for provinces are still
    // paid then.
    const inCamp = members(campOf(world, player)).find(({ userId }) => userId === player.id);
    // Adds up the prizes of all provinces where the player has a rank. A first place in one
    // province and a 20th in the camp make 50,000 + 10,000 = 60,000 score, before any extra
    // prizes.
    const forPlaces = [...boards.values()].flatMap(board => {
      const { own } = board(player);
      return own ? prizeAt(own.rank, PLACE_PRIZES) : [];
    });
    mail(player, '九州风云排行奖励', [...forPlaces, ...(inCamp?.awards ?? []), ...(inCamp?.extraAwards ?? [])]);
  });

  /** For each board, how its rows are found, and the rank of a player without a row. */
  const LISTS: Record<number, { rowsOf: typeof fighters; rankWithout: number }> = {
    [RankType.OFFICIALS]: { rowsOf: officials, rankWithout: NO_OWN_ROW },
    [RankType.PROVINCE]: { rowsOf: fighters, rankWithout: UNLISTED },
    [RankType.CAMP]: { rowsOf: members, rankWithout: UNLISTED },
  };

  // The type must be a key of LISTS, which the caller checks. The subject is a camp for the camp
  // list and a province for the other two.
  function page(player: Player, type: number, subject: number) {
    const { rowsOf: list, rankWithout } = LISTS[type];
    const rows = list(subject);
    // A player without a row still sees his merit: the total for a camp list, that of the province
    // otherwise.
    const own = rows.find(({ userId }) => userId === player.id) ?? {
      rank: rankWithout,
      nickname: player.record.nickname,
      score: meritAt(player, type === RankType.CAMP ? undefined : subject),
      camp: campOf(world, player),
    };
    // The own row was sought in the uncut list, so a player who stands 60th still learns his rank.
    return { params: subject, rankInfos: rows.slice(0, LISTED), myRank: own };
  }

  return {
    // An unknown list type is answered with an empty page instead of an error.
    page: (player: Player, type: number, subject: number) => (type in LISTS ? page(player, type, subject) : {}),
    at: meritAt,
    officials,
    // The first job is the one with the best rank.
    titleOf: (player: Player) => jobsOf(player).at(0)?.title ?? WITHOUT_JOB,
    // The kind must be the province's number, as meritAt filters by it.
    add: (player: Player, place: number, merit: number) =>
      world.tally.add(player, 'provinceWar.merit', merit, { kind: place }),
  };
}
