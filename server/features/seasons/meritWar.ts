import { type Award, score } from '@game/common/data/props';
import { SeasonFunction, seasonsWith } from '@game/common/data/seasons';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { prizeAt, type Prizes, rank, sendPrize } from '../../families/rank';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Wei, Shu and Wu: what each pays for a merit, and how much its best made-up donor gives. The weaker camps pay more,
 * but none pays as much as the cheapest catch costs.
 */
const CAMPS = [
  { price: 12, best: 360_000 },
  { price: 15, best: 300_000 },
  { price: 18, best: 250_000 },
];
const PRICES = CAMPS.map(({ price }) => price);
const BEST_PAYING = 1 + PRICES.indexOf(Math.max(...PRICES));
const DONORS = { count: 30, least: 5000 };

/** A leader is ahead of a rival when he has this share of their common merit. */
const LEADS_AT = 0.7;
const REFRESH_SECONDS = 60;

const PRIZES: Prizes = [
  [1, goldMissiles(1), score(200_000), diamonds(100)],
  [3, silverMissiles(2), score(100_000)],
  [10, silverMissiles(1), score(40_000)],
  [30, brassMissiles(1), score(10_000)],
];
const doubled: Prizes = PRIZES.map(([last, ...awards]) => [
  last,
  ...awards.map(({ id, count }) => ({ id, count: 2 * count })),
]);

const RULE = [
  '1. 在赛季渔场每捕获1条鱼获得1点功勋。',
  '2. 功勋可捐赠给魏、蜀、吴任一阵营，每点功勋按该阵营的价格兑换幸运豆。首次捐赠的阵营即为您的阵营。',
  `3. 领先阵营与另外两国的功勋比例均达到${LEADS_AT * 10}:${10 - LEADS_AT * 10}时，天下归心，该阵营的功勋榜奖励翻倍。`,
  '4. 只有捐给自己阵营的功勋计入功勋榜，奖励在赛季结束后通过邮件发放。',
].join('<br/>');

const SEASON_IDS = seasonsWith(SeasonFunction.MERIT_WAR);

/** Three camps compete for the merit that players bring home from the season's rooms. */
export const meritWar = feature('meritWar', owner => {
  const kit = seasonKit(owner, ...SEASON_IDS);
  const { world, occasion: season } = kit;

  /** `given` is by camp. A player's own camp is the first one that he has given to. */
  const recordOf = kit.state(() => ({ camp: 0, given: CAMPS.map(() => 0) }));
  const donated = (player: Player) => recordOf(player).given.reduce((sum, merit) => sum + merit, 0);
  const heldBy = (player: Player) =>
    world.tally.count(player, season, 'catches', { rooms: SEASON_ROOM_IDS }) - donated(player);
  const firstDay = () => season.runOf()?.firstDay ?? 0;

  /** How much a camp's made-up donors have given by now. Each camp has a pace of its own, so the lead can change. */
  function progress(camp: number): number {
    const length = (season.runOf()?.days ?? 1) * DAY_MS;
    const elapsed = 1 - (season.secondsLeft() * 1000) / length;
    return 0.05 + 0.95 * elapsed ** world.company.dice(`merit ${camp}`, firstDay()).between(0.6, 1.6);
  }

  const givenBy = (player: Player, camp: number) => recordOf(player).given[camp - 1];

  const boards = CAMPS.map(({ best }, index) =>
    rank(kit, {
      key: `merit${index + 1}`,
      measure: player => (recordOf(player).camp === index + 1 ? givenBy(player, index + 1) : 0),
      rivals: { ...DONORS, best },
      progress: () => progress(index + 1),
      period: firstDay,
      size: Infinity,
    }),
  );

  function totals(player: Player): number[] {
    return boards.map((board, index) => {
      const madeUp = board(player).top.filter(({ userId }) => world.company.isMadeUp(userId));
      const real = world.accounts.players.map(it => givenBy(it, index + 1));
      return [...madeUp.map(({ value }) => value), ...real].reduce((sum, merit) => sum + merit, 0);
    });
  }

  /** The camp that leads both others clearly enough, if any. */
  function ruler(player: Player): number | undefined {
    const merits = totals(player);
    const leader = merits.indexOf(Math.max(...merits));
    const isAhead = merits.every(
      (merit, camp) => camp === leader || merits[leader] / (merits[leader] + merit) >= LEADS_AT,
    );
    return isAhead ? leader + 1 : undefined;
  }

  const prizesOf = (player: Player, camp: number) => (ruler(player) === camp ? doubled : PRIZES);

  function donate(player: Player, camp: number, merit: number): Award {
    const record = recordOf(player);
    record.camp ||= camp;
    record.given[camp - 1] += merit;
    return score(merit * PRICES[camp - 1]);
  }

  // Merit is worthless after the season, so the rest goes to the player's own camp, or else to the one that pays most.
  mailLeftovers(kit, season, player => {
    const merit = heldBy(player);
    return merit > 0 ? [donate(player, recordOf(player).camp || BEST_PAYING, merit)] : [];
  });

  kit.when('runEnds', (player, ended) => {
    const { camp } = recordOf(player);
    if (ended === season && camp)
      sendPrize(world, player, '功勋榜', boards[camp - 1](player).own?.rank, prizesOf(player, camp));
  });

  kit.scenario('meritWar', {
    ...VETERAN,
    about: 'With merit to donate',
    season: SEASON_IDS[0],
    day: 15,
    arrange: player => world.tally.add(player, 'catches', 1200, { room: SEASON_ROOM_IDS[0] }),
  });
  kit.dot('meritWar', player => heldBy(player) > 0);
  kit.page(CmdCode.SEASON_ZHSG_MAIN_PAGE, buildProto.SeasonZhsgMainPage, player => {
    const merits = totals(player);
    return {
      remainSeconds: season.secondsLeft(player),
      myGongxun: heldBy(player),
      donation: donated(player),
      camp: recordOf(player).camp,
      campInfo: PRICES.map((price, index) => ({ camp: index + 1, gongXun: merits[index], price })),
      probLimit: LEADS_AT,
      nextRefreshTime: REFRESH_SECONDS,
      rule: RULE,
    };
  });

  const donation = { request: buildProto.SeasonZhsgDonationReq, reply: buildProto.SeasonZhsgDonationRes };
  kit.onPlayer(CmdCode.SEASON_ZHSG_DONATION, donation, ({ player, request, reply }) => {
    const { camp, score: merit } = request;
    if (!CAMPS[camp - 1]) throw new Refusal('请选择阵营');
    if (merit < 1 || merit > heldBy(player)) throw new Refusal('功勋不足');
    const awards = donate(player, camp, merit);
    player.wallet.give(awards);
    reply({ awards });
  });

  const ranking = { request: buildProto.SeasonZhsgRankPageReq, reply: buildProto.SeasonZhsgRankPageRes };
  kit.onPlayer(CmdCode.SEASON_ZHSG_RANK_PAGE, ranking, ({ player, request: { camp }, reply }) => {
    const board = boards[camp - 1];
    if (!board) throw new Refusal('请选择阵营');
    const prizes = prizesOf(player, camp);
    const { top, own } = board(player);
    const rows = top.slice(0, 50).map(row => ({ ...row, points: row.value, awards: prizeAt(row.rank, prizes) }));
    const unlisted = { rank: -1, nickname: player.record.nickname, points: 0, awards: [] };
    reply({ camp, rankPage: { rankList: rows, myRank: rows.find(row => row.rank === own?.rank) ?? unlisted } });
  });
});
