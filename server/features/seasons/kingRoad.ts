/*
 * Spends two season items on one campaign per player: summons draw heroes into the roster, and
 * provisions pay for fights. A won fight moves the campaign's level up by one, and that same
 * number chooses the next enemies and prizes, feeds the ranking and tells who passed a level
 * first. The roster functions change the campaign object in place, so draws, formation changes and
 * fights share one state. Handlers throw a Refusal when a request can't be met and reply after the
 * change.
 */
import { OWN_HEROES, PLACES, RosterOption } from '@game/common/data/kingRoad';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode, wasSent } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { diamonds, locks } from '../../families/goods';
import { packs } from '../../families/packs';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { fight, powerOf } from './kingRoad/army';
import { enemiesOf, LEVELS, placeOf, prizesOf } from './kingRoad/levels';
import {
  armyOf,
  fill,
  isPlaceDue,
  listPage,
  raise,
  type Roster,
  station,
  veterans,
  wants,
  welcome,
} from './kingRoad/roster';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Each of these turns a count into an award of its item, so the same helper serves for prices,
 * prizes and drops.
 */
const [provisions, summons] = [props.PROVISIONS, props.SUMMONS].map(({ id }) => amountOf(id));

const MARCH = provisions(1);
/** What draws cost, by their number. */
const DRAWS: readonly Award[] = [
  { id: 1, count: 1 },
  { id: 10, count: 9 },
];
/**
 * The chance doesn't count for an empty roster, whose first draw brings a hero for certain.
 */
const HERO_CHANCE = 0.6;
/**
 * The weights add up to 100. With 40% of draws missing a hero, the 1000 beans come in about 0.4 *
 * 0.4 = 16% of draws.
 */
const FINDS = [
  { ...score(1000), weight: 40 },
  { ...score(3000), weight: 15 },
  { ...provisions(1), weight: 25 },
  { ...diamonds(2), weight: 10 },
  { ...locks(1), weight: 10 },
];
const PACKS = [
  { id: 17041, name: '招贤礼包', price: 30, awards: [score(30_000), summons(5)] },
  { id: 17042, name: '纳士礼包', price: 60, awards: [score(60_000), summons(12)] },
  { id: 17043, name: '求贤礼包', price: 180, awards: [score(180_000), summons(40), provisions(10)] },
];

const RULE = [
  '1. 在第四赛季渔场捕鱼有机会获得粮草与招贤榜。',
  '2. 招募的武将可上阵五个阵位，重复获得的武将化为将魂，用于提升等级。',
  '3. 每次出征消耗粮草，我方出手前转动转盘：两个图案相同伤害2倍，三个相同3倍。',
  '4. 击败关卡全部敌将即可进入下一关，全服首位通关者另有首通奖励。',
  '5. 赛季结束时按关卡进度发放排行奖励。',
].join('<br/>');
/**
 * The text repeats HERO_CHANCE and the prices in DRAWS by hand, so they must change together.
 */
const DRAW_RULE = [
  '1. 每次招募消耗1张招贤榜，招募10次只需9张。',
  '2. 首次招募必得武将，此后每次有60%概率获得武将，否则获得其他奖励。',
  '3. 曹操、郭嘉、司马懿、典韦、许褚出现的概率相同。',
  '4. 武将的将魂足够升至满级后，不再招募到该武将。',
].join('<br/>');

/**
 * A campaign is itself a roster, so it can go straight to the roster functions.
 */
interface Campaign extends Roster {
  /** The level that the player fights next. */
  level: number;
}

/** The way to the throne: heroes are drawn, raised and lined up, and fight from level to level. */
export const kingRoad = feature('kingRoad', owner => {
  const kit = seasonKit(owner, 4);
  servesOnly(kit, props.PROVISIONS, props.SUMMONS);
  const { world, onPlayer } = kit;
  const campaignOf = kit.state((): Campaign => ({ level: 0, heroes: [], souls: {} }));
  /** By level, the name of the player who passed it first. The ranking tells the levels that others passed before. */
  const firsts = kit.shared((): Record<number, string> => ({}));
  const shop = packs(kit, { per: 'day', list: PACKS.map(pack => ({ ...pack, limit: 3 })) });
  const held = ({ wallet }: Player, { id }: Award) => wallet.count(id);

  // Levels count from 0 but are shown from 1: level 26 lies in the fourth chapter of eight levels,
  // at its third step, and gives "4_3".
  const text = (level: number) => {
    const { chapter, step } = placeOf(level);
    return `${chapter}_${step}`;
  };

  // Points are the number of levels passed, so whoever has passed level 5 has at least 6, hence
  // the strict comparison. A recorded name goes before the ranking. The board is declared further
  // down, which works because this runs only on later calls.
  function firstAt(level: number, player: Player): string | undefined {
    return firsts()[level] ?? board.page(player).rankList.find(({ points }) => points > level)?.nickname;
  }

  const isArmyDue = (player: Player) => PLACES.some(place => isPlaceDue(campaignOf(player), place));
  // Apart from the provisions, these are the conditions that challenge checks, so the dot doesn't
  // invite to a march that would be refused.
  const canMarch = (player: Player) =>
    held(player, MARCH) >= MARCH.count && campaignOf(player).level < LEVELS && armyOf(campaignOf(player)).length > 0;
  const canDraw = (player: Player) => held(player, summons(1)) > 0;
  const dotsOf = (player: Player) => [isArmyDue(player) || canMarch(player), canDraw(player), false];

  function challengePage(player: Player) {
    const campaign = campaignOf(player);
    // After the last level, its enemies and prizes stay in sight, but there is no price to fight again.
    const level = Math.min(campaign.level, LEVELS - 1);
    const price = campaign.level < LEVELS ? MARCH.count : 0;
    const [army, enemy] = [armyOf(campaign), enemiesOf(level)];
    return {
      chapter: text(campaign.level),
      levelInfo: {
        recommendPower: powerOf(enemy, false),
        firstPassName: firstAt(level, player) ?? '虚位以待',
        ...prizesOf(level),
        enemy,
      },
      power: powerOf(army, true),
      cost: { id: MARCH.id, count: price, myCount: held(player, MARCH) },
      upHero: army,
      rp: PLACES.map(place => Number(isPlaceDue(campaign, place))),
    };
  }

  // Expects a level below LEVELS, which challenge has checked. It returns the awards without
  // paying them.
  function conquer(player: Player): Award[] {
    const campaign = campaignOf(player);
    const { passAward, firstAward } = prizesOf(campaign.level);
    // This must come before the level goes up. Afterwards the player's own points would exceed
    // this level, and his row in the ranking could pass for an earlier winner.
    const isFirst = firstAt(campaign.level, player) === undefined;
    if (isFirst) firsts()[campaign.level] = player.record.nickname;
    campaign.level++;
    return merged(isFirst ? [...passAward, ...firstAward] : passAward);
  }

  function challenge(player: Player) {
    const campaign = campaignOf(player);
    const self = armyOf(campaign);
    if (campaign.level >= LEVELS) throw new Refusal('已通关全部关卡');
    if (self.length === 0) throw new Refusal('请先上阵武将');
    // Both refusals come first, so they cost no provisions. A lost fight does cost them, and
    // leaves the level as it was.
    player.wallet.take(MARCH);
    // The enemies are taken before conquer raises the level, so the reply shows those who were
    // fought.
    const enemy = enemiesOf(campaign.level);
    const { reports, success } = fight(world.dice, self, enemy);
    const awards = success ? conquer(player) : [];
    player.wallet.give(...awards);
    return { success, awards, self, enemy, reports };
  }

  /** Draws once: adds a hero to the roster, or returns what was found instead. */
  function drawOne(roster: Roster): { hero?: number; find?: Award } {
    const { dice } = world;
    // A hero at level 1 is wanted until he has 3+3+6+6+9+9+12+12+15 = 75 souls, which makes 76
    // cards with the one that brought him.
    const wanted = OWN_HEROES.filter(id => wants(roster, id));
    const isHero = roster.heroes.length === 0 || dice.chance(HERO_CHANCE);
    // When no hero is wanted any more, even a lucky draw turns into a find.
    if (!isHero || wanted.length === 0) {
      // The weight is left out, so that only the award itself goes on to the wallet and the reply.
      const { id, count } = dice.weighted(FINDS);
      return { find: { id, count } };
    }
    const hero = dice.pick(wanted);
    welcome(roster, hero);
    return { hero };
  }

  function draw(player: Player, times: number) {
    // The id of a price is the number of draws, so only 1 and 10 are accepted, and ten draws take
    // 9 summons.
    const price = DRAWS.find(({ id }) => id === times);
    if (!price) throw new Refusal(Refusal.INVALID);
    player.wallet.take(summons(price.count));
    // The draws run one after another on the same roster. A hero from the first draw is already
    // there for the second, where his card becomes a soul.
    const draws = Array.from({ length: times }, () => drawOne(campaignOf(player)));
    const awardItem = merged(draws.flatMap(({ find }) => find ?? []));
    player.wallet.give(...awardItem);
    // The cards are only reported here, since drawOne has already put them into the roster. The
    // finds above still had to be paid.
    const awardCard = merged(draws.flatMap(({ hero }) => (hero ? { id: hero, count: 1 } : [])));
    return { remain: held(player, summons(1)), awardCard, awardItem };
  }

  const board = contest(kit, {
    // The plain count of passed levels is needed here, because firstAt compares it with a level.
    points: player => campaignOf(player).level,
    rivals: { count: 80, best: LEVELS - 1, least: 3 },
    title: '王者之路',
  });
  // Packs chapter and step into one number for display: 26 points become 403, and 0 points become
  // 101.
  const onRoad = <Row extends { points: number }>(row: Row) => {
    const { chapter, step } = placeOf(row.points);
    return { ...row, points: 100 * chapter + step };
  };

  kit.dot('kingRoad', player => dotsOf(player).includes(true));
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.0004), awards: [MARCH] });
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.0003), awards: [summons(1)] });

  kit.page(CmdCode.SEASON_KING_ROAD_MAIN_PAGE, buildProto.SeasonMainPage, player => ({
    rule: RULE,
    rp: dotsOf(player),
  }));
  kit.page(CmdCode.SEASON_KING_ROAD_QUERY_CHAPTER, buildProto.SeasonQueryChapterResp, player => ({
    chapter: text(campaignOf(player).level),
  }));
  kit.page(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE, buildProto.SeasonKingRoadChallengePageRes, challengePage);
  // Unlike the other pages, this one changes state: each accepted request pays for a march and
  // fights it.
  kit.page(CmdCode.SEASON_KING_ROAD_CHALLENGE, buildProto.SeasonKingRoadFightResp, challenge);
  // The cost carries the summons that the player holds, while the prices of the draws are in
  // costInfo.
  kit.page(CmdCode.SEASON_KING_ROAD_DRAW_PAGE, buildProto.SeasonKingRoadDrawPageRes, player => ({
    cost: summons(held(player, summons(1))),
    costInfo: DRAWS,
    libaoInfo: shop.rows(player),
    propDesc: DRAW_RULE,
  }));
  kit.page(CmdCode.SEASON_KING_ROAD_RANK_PAGE, buildProto.ActRankPage, player => {
    const { rankList, myRank, ...rest } = board.page(player);
    return { ...rest, rankList: rankList.map(onRoad), myRank: onRoad(myRank) };
  });
  onPlayer(
    CmdCode.SEASON_KING_ROAD_DRAW,
    { request: buildProto.SeasonKingRoadDrawReq, reply: buildProto.SeasonKingRoadDrawResp },
    ({ player, request, reply }) => reply(draw(player, request.type)),
  );
  onPlayer(
    CmdCode.SEASON_KING_ROAD_LIST_PAGE,
    { request: buildProto.SeasonKingRoadListReq, reply: buildProto.SeasonKingRoadListPage },
    ({ player, request, reply }) => reply(listPage(campaignOf(player), request.heroId)),
  );
  onPlayer(
    CmdCode.SEASON_KING_ROAD_OPT,
    { request: buildProto.SeasonKingRoadOpt, reply: buildProto.SeasonKingRoadOpt },
    ({ player, request, reply }) => {
      const { opt, heroId, params } = request;
      const roster = campaignOf(player);
      // Place 0 takes a hero out, so a request without a place must not be read as 0. It becomes
      // -1, which station refuses.
      if (opt === RosterOption.STATION) station(roster, heroId, wasSent(request, 'params') ? params : -1);
      else if (opt === RosterOption.RAISE) raise(roster, heroId);
      else if (opt === RosterOption.FILL) fill(roster);
      else throw new Refusal(Refusal.INVALID);
      reply({ opt });
    },
  );

  kit.scenario('kingRoad', {
    ...VETERAN,
    season: 4,
    about: 'In a season room, with heroes halfway along the king road',
    props: [provisions(30), summons(40)],
    // Copies into the player's existing campaign, so the stored object itself changes. Level 26 is
    // the third step of chapter 4.
    arrange: player => void Object.assign(campaignOf(player), { ...veterans(3), level: 26 }),
  });
  kit.scenario('kingRoadStart', {
    ...VETERAN,
    season: 4,
    about: 'In a season room, at the beginning of the king road, without a hero',
    props: [provisions(5), summons(10)],
  });
  // The level given counts from 1: 1 leads to level 0, and the default 48 to level 47, the last
  // fight. Anything above 48 stops at 48, where all levels are passed.
  kit.cue(
    'march to a level of the king road',
    (player, level = LEVELS) => (campaignOf(player).level = Math.min(LEVELS, Math.max(0, level - 1))),
    'level',
  );
});
