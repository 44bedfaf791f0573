/*
 * Runs the first season's temple, where incense pays for draws, draws can win heroes' tokens, and
 * tokens activate heroes, raise them and pay tribute. Each hero's level and the tokens paid
 * towards the next one live in the kit's state, while unspent tokens stay in the wallet. The token
 * handlers check the level, then spend, then change the standing or give a prize. Draws and spent
 * tokens add points for the contest, and the sum of the levels is the cannon's bonus while the
 * season is open.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { DrawCount } from '@game/common/data/seasonPlays';
import { HeroCard, HeroState, TEMPLE_HEROES } from '@game/common/data/templeHeroes';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode, type YueMiaoRole } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { draw } from '../../families/draw';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

type Hero = (typeof TEMPLE_HEROES)[number];

const incense = amountOf(props.INCENSE.id);
const piecesOf = ({ pieceId }: Hero, count: number): Award => ({ id: pieceId, count });

/**
 * Reaching it takes 5 + 10 + 15 + 20 + 25 = 75 tokens for one hero.
 */
const TOP_LEVEL = 5;
const TRIBUTE = 5;
/** How many pieces activate a hero, and how many each further level takes. */
const piecesFor = (level: number) => 5 + 5 * level;
const levelAward = (level: number) => [score(1500 * level)];

/**
 * The first numbers are weights. A gold hero has 6 + 1 = 7 in all, another hero 10 + 3 = 13, and
 * the prizes that aren't tokens have 30 together.
 */
const PRIZES = chances(
  ...TEMPLE_HEROES.flatMap((hero): [number, Award][] => [
    [hero.card === HeroCard.gold ? 6 : 10, piecesOf(hero, 1)],
    [hero.card === HeroCard.gold ? 1 : 3, piecesOf(hero, 3)],
  ]),
  [10, score(800)],
  [4, score(3000)],
  [5, locks(1)],
  [5, freezes(1)],
  [3, lamps(1)],
  [3, diamonds(3)],
);
const TRIBUTE_PRIZES = chances([60, score(2000)], [25, score(4000)], [10, diamonds(10)], [5, score(15_000)]);
const POINTS = { draw: 10, piece: 5 };

/**
 * The text repeats numbers that the code sets elsewhere, such as POINTS and the 1% for each level,
 * so they must change together.
 */
const RULE = [
  '1. 在第一赛季渔场捕鱼有机会获得祈福香，每支可祈福1次。',
  '2. 祈福可获得好汉令牌，集齐后激活好汉，继续使用令牌可提升等级。',
  '3. 每位好汉每级使第一赛季渔场的射速提高1%，效果叠加。',
  '4. 满级好汉可消耗令牌供奉，获得丰厚奖励。',
  '5. 每次祈福得10积分，每使用1枚令牌得5积分。赛季结束时按积分发放排行奖励。',
].join('<br/>');

/** Incense wins the heroes' tokens, and each hero who is won over makes the cannon faster. */
export const templePrayers = feature('templePrayers', owner => {
  const kit = seasonKit(owner, 1);
  servesOnly(kit, props.INCENSE, ...TEMPLE_HEROES.map(({ pieceId: id }) => ({ id })));
  const { world, onPlayer, occasion } = kit;
  const levelsOf = kit.state((): Record<number, { level: number; exp: number }> => ({}));
  const bowl = draw(kit, { cost: incense(1), pool: PRIZES });
  // The name must be the one that addPoints books under, or the board would miss those points.
  const pointsOf = (player: Player) => world.tally.count(player, occasion, 'templePrayers.points');
  const board = contest(kit, { points: pointsOf, rivals: { count: 60, best: 60_000, least: 300 }, title: '岳庙祈福' });

  // Stores a blank standing at the first look and returns the stored object, so callers can change
  // it in place.
  const standingOf = (player: Player, { id }: Hero) => (levelsOf(player)[id] ??= { level: 0, exp: 0 });
  const held = (player: Player, { pieceId }: Hero) => player.wallet.count(pieceId);
  // Heroes at levels 3 and 5 make 8, shown as percent. While the season is closed it is 0,
  // whatever the levels.
  const speedOf = (player: Player) =>
    occasion.isOpen(player) ? TEMPLE_HEROES.reduce((sum, hero) => sum + standingOf(player, hero).level, 0) : 0;
  /** Whether the player has enough for the hero's next step: to win him over, to raise him, or to pay him tribute. */
  function canGoOn(player: Player, hero: Hero): boolean {
    const { level, exp } = standingOf(player, hero);
    // At level 2 with 4 tokens paid, 15 - 4 = 11 more are needed. Fewer can still be paid in, but
    // they don't count as a step here.
    return held(player, hero) >= (level === TOP_LEVEL ? TRIBUTE : piecesFor(level) - exp);
  }
  const isDue = (player: Player) =>
    player.wallet.count(props.INCENSE.id) > 0 || TEMPLE_HEROES.some(hero => canGoOn(player, hero));

  const panelOf = (player: Player) => ({ score: pointsOf(player), rp: Number(isDue(player)) });

  /** Adds points and updates the room's panel. */
  function addPoints(player: Player, points: number): void {
    world.tally.add(player, 'templePrayers.points', points);
    player.push(CmdCode.SEASON_YUMIAO_RP, buildProto.YueMiaoRpResp, panelOf(player));
  }

  function heroOf(id: number): Hero {
    const hero = TEMPLE_HEROES.find(hero => hero.id === id);
    if (!hero) throw new Refusal(Refusal.INVALID);
    return hero;
  }

  function spend(player: Player, hero: Hero, count: number): void {
    player.wallet.take(piecesOf(hero, count));
    addPoints(player, count * POINTS.piece);
  }

  // Callers must have checked the level and spent the tokens, as nothing is checked here. The
  // speed is pushed after the change so that it includes the new level. The award is given here,
  // and callers only pass the returned list on in their reply.
  function raise(player: Player, hero: Hero): Award[] {
    const standing = standingOf(player, hero);
    Object.assign(standing, { level: standing.level + 1, exp: 0 });
    player.push(CmdCode.SEASON_YUMIAO_SPEED_BUFF, buildProto.YueMiaoSpeedBuffResp, { speedup: speedOf(player) });
    const awards = levelAward(standing.level);
    player.wallet.give(...awards);
    return awards;
  }

  /** The tokens since a hero's last level are worth their part. */
  mailLeftovers(kit, undefined, player =>
    TEMPLE_HEROES.flatMap(hero => {
      const standing = standingOf(player, hero);
      // Level 2 with 6 tokens paid gets 6 / 15 = 0.4 of the award for level 3. At the top level
      // exp stays 0, so the share is 0.
      return partOf(levelAward(standing.level + 1), drain(standing, 'exp') / piecesFor(standing.level));
    }),
  );

  function roleOf(player: Player, hero: Hero): YueMiaoRole {
    const { level, exp } = standingOf(player, hero);
    // Matters only at level 0: a hero with a level is shown as active, even when his next step is
    // due.
    const asleep = canGoOn(player, hero) ? HeroState.READY : HeroState.ASLEEP;
    return {
      id: hero.id,
      type: hero.card,
      name: hero.name,
      state: level > 0 ? HeroState.ACTIVE : asleep,
      curLevel: level,
      maxLevel: TOP_LEVEL,
      curExp: exp,
      maxExp: piecesFor(level),
      piecesId: hero.pieceId,
      piecesCount: held(player, hero),
      tributeCost: TRIBUTE,
      desc: Array.from({ length: TOP_LEVEL }, (_, i) => ({
        desc: `${i + 1}级：赛季渔场射速+${i + 1}%`,
        state: Number(i < level),
      })),
    };
  }

  kit.dot('prayGift', isDue);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.004, 0.6), awards: [incense(1)] });

  kit.page(CmdCode.SEASON_YUMIAO_RP, buildProto.YueMiaoRpResp, panelOf);
  kit.page(CmdCode.SEASON_YUMIAO_PAGE, buildProto.YueMiaoMainPage, player => ({
    roles: TEMPLE_HEROES.map(hero => roleOf(player, hero)),
    leftSecond: occasion.secondsLeft(player),
    score: pointsOf(player),
    txItemId: props.INCENSE.id,
    txCount: player.wallet.count(props.INCENSE.id),
    txOne: 1,
    txTen: 10,
    rule: RULE,
  }));
  onPlayer(
    CmdCode.SEASON_YUMIAO_ROLE_ENABLE,
    { request: buildProto.YueMiaoRoleEnableReq, reply: buildProto.YueMiaoRoleEnableResp },
    ({ player, request, reply }) => {
      const hero = heroOf(request.id);
      if (standingOf(player, hero).level > 0) throw new Refusal('该好汉已激活');
      // Activation takes all 5 tokens at once, so exp plays no part before level 1. They earn 5 *
      // 5 = 25 points.
      spend(player, hero, piecesFor(0));
      reply({ awards: raise(player, hero) });
    },
  );
  onPlayer(
    CmdCode.SEASON_YUMIAO_ROLE_UPGRADE,
    { request: buildProto.YueMiaoRoleUpgradeReq, reply: buildProto.YueMiaoRoleUpgradeResp },
    ({ player, request, reply }) => {
      const hero = heroOf(request.id);
      const standing = standingOf(player, hero);
      if (standing.level === 0 || standing.level === TOP_LEVEL) throw new Refusal('该好汉无法升级');
      const need = piecesFor(standing.level);
      // Takes what the player holds, up to what the level still lacks: at level 1 with exp 4 and 8
      // tokens held, 6 are used, exp reaches 10 and the hero rises. With none held it still asks
      // the wallet for 1, so a request never counts as spending zero.
      const used = Math.min(need - standing.exp, Math.max(1, held(player, hero)));
      // Comes before exp grows, so that if the wallet throws, the standing is left as it was.
      spend(player, hero, used);
      standing.exp += used;
      reply({ awards: standing.exp === need ? raise(player, hero) : [] });
    },
  );
  onPlayer(
    CmdCode.SEASON_YUMIAO_ROLE_TRIBUTE,
    { request: buildProto.YueMiaoRoleTributeReq, reply: buildProto.YueMiaoRoleTributeResp },
    ({ player, request, reply }) => {
      const hero = heroOf(request.id);
      if (standingOf(player, hero).level < TOP_LEVEL) throw new Refusal('满级后才能供奉');
      spend(player, hero, TRIBUTE);
      const { id, count } = world.dice.weighted(TRIBUTE_PRIZES);
      player.wallet.give({ id, count });
      reply({ awards: [{ id, count }] });
    },
  );
  onPlayer(
    CmdCode.SEASON_YUMIAO_TX_LOTTERY,
    { request: buildProto.YueMiaoTxLotteryReq, reply: buildProto.YueMiaoTxLotteryResp },
    ({ player, request, reply }) => {
      // Any type other than TEN counts as a single draw.
      const times = request.type === DrawCount.TEN ? 10 : 1;
      const won = bowl.roll(player, times);
      // Follows the roll, so a roll that throws earns no points.
      addPoints(player, times * POINTS.draw);
      reply({ awards: merged(won) });
    },
  );
  onPlayer(CmdCode.SEASON_YUMIAO_RANK_INFO, { reply: buildProto.YueMiaoRankInfoResp }, ({ player, reply }) => {
    const { rankList, myRank } = board.page(player);
    const rowOf = ({ nickname: nick, points, rank, awards }: (typeof rankList)[number] | typeof myRank) => ({
      nick,
      score: points,
      rank,
      awards,
    });
    reply({ rankInfo: rankList.map(rowOf), myRank: rowOf(myRank) });
  });

  // The cannon asks this in the rooms of every season.
  owner.onPlayer(CmdCode.SEASON_YUMIAO_SPEED_BUFF, { reply: buildProto.YueMiaoSpeedBuffResp }, ({ player, reply }) =>
    reply({ speedup: speedOf(player) }),
  );

  // The 40 tokens cover 5 + 10 + 15 = 30 for the first three levels and leave 10 of the 20 for the
  // fourth.
  kit.scenario('temple', {
    ...VETERAN,
    season: 1,
    about: 'In a season room, with incense, and tokens for the first hero',
    props: [incense(60), piecesOf(TEMPLE_HEROES[0], 40)],
  });
});
