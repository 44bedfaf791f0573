/*
 * Lets players of the second season spend wine on draws from four pools and earn points for each
 * jar. WINES is the table behind it all: its order sets the client's type numbers, the draws and
 * the price list, so entries must keep their places. drink() checks the type, rolls and then adds
 * the points, which the pages and the rank board read back from the world's tally.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { DrawCount } from '@game/common/data/seasonPlays';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { type Chance, chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { draw } from '../../families/draw';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const wine = amountOf(props.WINE.id);

/** What a drink of each wine takes, and what it may bring. */
const WINES: { jars: number; pool: Chance[] }[] = [
  { jars: 1, pool: chances([40, score(400)], [25, score(1000)], [15, locks(1)], [15, freezes(1)], [5, diamonds(3)]) },
  { jars: 3, pool: chances([40, score(1400)], [25, score(3000)], [15, locks(3)], [15, diamonds(5)], [5, lamps(2)]) },
  { jars: 5, pool: chances([45, score(2500)], [30, score(5000)], [15, diamonds(10)], [10, brassMissiles(1)]) },
  { jars: 10, pool: chances([50, score(5000)], [30, score(10_000)], [15, brassMissiles(2)], [5, silverMissiles(2)]) },
];

const RULE = [
  '1. 在第二赛季渔场捕鱼有机会获得佳酿，可与行者武松对饮。',
  '2. 四种酒消耗的佳酿不同，酒越烈，奖励越丰厚。',
  '3. 每饮用1坛佳酿得10积分，赛季结束时按积分发放排行奖励。',
].join('<br/>');
const POINTS_PER_JAR = 10;

/** Drinks with the tiger slayer. A stronger wine costs and brings more. */
export const wineDrinking = feature('wineDrinking', owner => {
  const kit = seasonKit(owner, 2);
  servesOnly(kit, props.WINE);
  const { world, onPlayer, occasion } = kit;
  // Built once in the order of WINES, so that the same index finds a wine and its draw. Cost and
  // pool are handed over here; drink() itself doesn't touch the wallet.
  const draws = WINES.map(({ jars, pool }) => draw(kit, { cost: wine(jars), pool }));
  const pointsOf = (player: Player) => world.tally.count(player, occasion, 'wineDrinking.points');
  const board = contest(kit, { points: pointsOf, rivals: { count: 60, best: 90_000, least: 400 }, title: '行者对饮' });
  const held = ({ wallet }: Player) => wallet.count(props.WINE.id);

  kit.dot('drink', player => held(player) > 0);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.006, 0.8), awards: [wine(1)] });

  function drink(player: Player, type: number, times: number): Award[] {
    // Types count from 1, so 0 or 5 finds no entry and is refused before a draw is looked up.
    const { [type - 1]: chosen } = WINES;
    if (!chosen) throw new Refusal(Refusal.INVALID);
    // Comes before the points are added, so a roll that throws earns none.
    const won = draws[type - 1].roll(player, times);
    // Ten drinks of the third wine take 10 * 5 = 50 jars and bring 500 points.
    world.tally.add(player, 'wineDrinking.points', times * chosen.jars * POINTS_PER_JAR);
    return merged(won);
  }

  kit.page(CmdCode.SEASON_XZDY_ROOM_RP, buildProto.XzdyRpResp, player => ({
    score: pointsOf(player),
    rp: Number(held(player) > 0),
  }));
  // The price list keeps the order of WINES, so its first entry belongs to type 1.
  const pageOf = (player: Player) => ({
    leftSecond: occasion.secondsLeft(player),
    itemCount: held(player),
    itemId: props.WINE.id,
    score: pointsOf(player),
    costInfo: WINES.map(({ jars }) => ({ txOne: jars, txTen: 10 * jars })),
    rule: RULE,
  });
  // The season's tasks and shops ask for this in every season.
  owner.onPlayer(CmdCode.SEASON_XZDY_MAIN_PAGE, { reply: buildProto.XzdyMainPage }, ({ player, reply }) => {
    // The handler is registered on the owner and not on the season's kit, so it checks the season
    // itself. Outside the season the request gets no reply.
    if (occasion.isOpen(player)) reply(pageOf(player));
  });
  // Any value of oneOrTen other than TEN counts as a single drink.
  onPlayer(
    CmdCode.SEASON_XZDY_LOTTERY,
    { request: buildProto.XzdyLotteryReq, reply: buildProto.XzdyLotteryResp },
    ({ player, request: { type, oneOrTen }, reply }) =>
      reply({ awards: drink(player, type, oneOrTen === DrawCount.TEN ? 10 : 1) }),
  );
  onPlayer(CmdCode.SEASON_XZDY_RANK_INFO, { reply: buildProto.XzdyRankInfoResp }, ({ player, reply }) => {
    const { rankList: rankInfo, myRank } = board.page(player);
    reply({ rankInfo, myRank });
  });

  kit.scenario('drinks', {
    ...VETERAN,
    season: 2,
    about: 'In a season room, with wine to drink',
    props: [wine(200)],
  });
});
