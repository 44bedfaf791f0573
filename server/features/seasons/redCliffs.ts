/*
 * Lets a player join one of two camps for the season and spend ship orders on fights that bring
 * spoils and points. Orders drop in the season's rooms, and the draw is set up to cost one of them
 * per fight. Points live in a world tally, which the season's contest ranks, while the camp is
 * kept in the player's own state. A camp must be chosen before the first fight and can't be
 * changed through the same message afterwards.
 */
import { amountOf, score } from '@game/common/data/props';
import { Camp, Fights } from '@game/common/data/redCliffs';
import { props } from '@game/common/props/redCliffs';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { draw } from '../../families/draw';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const orders = amountOf(props.SHIP_ORDER.id);

/**
 * The most fights that one request can ask for, by its kind. It also serves as the list of valid
 * kinds.
 */
const MOST_FIGHTS: Record<number, number> = { [Fights.ONE]: 1, [Fights.ALL]: 10 };
/**
 * For each fight, whatever its spoils are.
 */
const POINTS = 10;

/**
 * The weights add up to 100, so they read as percentages. The four score rows bring 240 + 300 +
 * 250 + 200 = 990 score for an average fight, besides the props of the other rows.
 */
const SPOILS = chances(
  [40, score(600)],
  [25, score(1200)],
  [10, score(2500)],
  [2, score(10_000)],
  [8, locks(1)],
  [6, freezes(1)],
  [4, lamps(1)],
  [5, diamonds(3)],
);

/**
 * Shown to players as it stands. It names 10 points a fight and at most 10 orders at once, so it
 * has to change together with POINTS and MOST_FIGHTS.
 */
const RULE = [
  '1. 在第五赛季渔场捕鱼有机会获得战船令，每枚可出战1次。',
  '2. 蜀吴一方派出草船，趁大雾借箭；曹魏一方派出水师，巡弋江面。',
  '3. 每次出战都有战利品，并获得10积分。“草船齐发”“水师尽出”会一次用掉所持的战船令，最多10枚。',
  '4. 赛季结束时按积分发放排行奖励。',
].join('<br/>');

/** Before the battle: straw boats that borrow arrows, and the fleet that shoots them. */
export const redCliffs = feature('redCliffs', owner => {
  const kit = seasonKit(owner, 5);
  servesOnly(kit, props.SHIP_ORDER);
  const { world, onPlayer, occasion } = kit;
  // Starts without a camp. Both the choice and the fight take NONE to mean that the player hasn't
  // chosen yet.
  const sideOf = kit.state(() => ({ camp: Camp.NONE as number }));
  const fights = draw(kit, { cost: orders(1), pool: SPOILS });
  const pointsOf = (player: Player) => world.tally.count(player, occasion, 'redCliffs.points');
  // The contest reads the points through pointsOf, so a fight only has to add to the tally for the
  // rank to follow.
  const board = contest(kit, { points: pointsOf, rivals: { count: 60, best: 45_000, least: 200 }, title: '草船借箭' });
  const held = ({ wallet }: Player) => wallet.count(props.SHIP_ORDER.id);

  kit.page(CmdCode.SEASON_CCJJ_QUERY_CAMP, buildProto.SeasonCcjjCamp, sideOf);
  onPlayer(
    CmdCode.SEASON_CCJJ_CHOOSE_CAMP,
    { request: buildProto.SeasonCcjjCamp, reply: buildProto.SeasonCcjjCamp },
    ({ player, request: { camp }, reply }) => {
      // Refuses NONE as well as unknown numbers, so a request can't reset a player to having no
      // camp.
      if (camp !== Camp.SHU && camp !== Camp.WEI) throw new Refusal('请选择一个阵营');
      // Must come before the assignment below, as it is what makes the choice final.
      if (sideOf(player).camp !== Camp.NONE) throw new Refusal('您已加入阵营，本赛季不可更改');
      sideOf(player).camp = camp;
      reply({ camp });
    },
  );

  // Lights up as long as the player holds at least one order, even before he has chosen a camp.
  kit.dot('campFight', player => held(player) > 0);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.003, 0.5), awards: [orders(1)] });
  kit.page(CmdCode.SEASON_CCJJ_ENTER_PAGE, buildProto.SeasonCcjjEnterPageRes, player => ({
    rankScore: pointsOf(player),
  }));
  // Spreading the state sends the chosen camp along with the price, the orders held and the time
  // left.
  kit.page(CmdCode.SEASON_CCJJ_MAIN_PAGE, buildProto.SeasonCcjjMainPageRes, player => ({
    ...sideOf(player),
    cost: { ...orders(1), myCount: held(player) },
    remainSeconds: occasion.secondsLeft(player),
    rule: RULE,
  }));
  kit.page(CmdCode.SEASON_CCJJ_RANK_PAGE, buildProto.ActRankPage, player => board.page(player));
  onPlayer(
    CmdCode.SEASON_CCJJ_FIGHT,
    { request: buildProto.SeasonCcjjFightReq, reply: buildProto.SeasonCcjjFightRes },
    ({ player, request, reply }) => {
      // A player who jumps into the rooms from elsewhere hasn't passed the choice of a camp.
      if (sideOf(player).camp === Camp.NONE) throw new Refusal('请先在赛季大厅选择阵营');
      // A kind that isn't in the table gives undefined and is refused before anything is rolled.
      const most = MOST_FIGHTS[request.times];
      if (!most) throw new Refusal(Refusal.INVALID);
      // Fights as often as the orders allow, up to the limit: with ALL, 7 orders make 7 fights and
      // 25 make 10. With none, the result is raised from 0 to 1, so that the roll is asked for one
      // fight and its price, not for an empty round.
      const times = Math.max(1, Math.min(most, held(player)));
      const awards = merged(fights.roll(player, times));
      // Comes after the roll, so that a roll that throws leaves no points behind. Seven fights add
      // 70.
      world.tally.add(player, 'redCliffs.points', times * POINTS);
      reply({ awards });
    },
  );

  kit.scenario('redCliffs', {
    ...VETERAN,
    season: 5,
    props: [orders(30)],
    about: 'In a season room, straw boats wait for their arrows',
    // Sets the camp directly, so that the player can fight at once without passing the choice.
    arrange: player => (sideOf(player).camp = Camp.SHU),
  });
  kit.scenario('redCliffsWei', {
    ...VETERAN,
    season: 5,
    props: [orders(30)],
    about: 'The same, from the other bank',
    arrange: player => (sideOf(player).camp = Camp.WEI),
  });
});
