/*
 * Lets players train the heroes of their camp, and has the camps fight by the clock. A hero's
 * level is worked out on demand from the day of the season and the experience that players have
 * added, which is the part that is stored. A war isn't stored either: it is fought again from dice
 * named by camp and round whenever a page needs it, so training must be refused while its result
 * can be seen. Each day's training also ranks the players within their camp for mailed prizes.
 */
import { MELEE_HEROES, MeleePhase } from '@game/common/data/meleeHeroes';
import { amountOf, score } from '@game/common/data/props';
import { CAMPS } from '@game/common/data/provinces';
import { SeasonFunction, SEASONS } from '@game/common/data/seasons';
import { props } from '@game/common/props/campMelee';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { campOf, campOfUser, joinCamp } from '../../families/camps';
import { dayProgress } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { brassMissiles, diamonds } from '../../families/goods';
import { prizeAt, type Prizes, rank, sendPrizes } from '../../families/rank';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { type Fighter, fight } from './melee/fight';
import { timesAt } from './melee/schedule';
import { VETERAN } from '../../scenarios/Scenario';

const manuals = amountOf(props.MANUAL.id);
const WITH_MELEE = SEASONS.filter(({ openFunction }) => openFunction.includes(SeasonFunction.MELEE));

const EXP_PER_MANUAL = 1;
const BEANS_PER_MANUAL = 50;
/** The experience that each level takes. */
const NEEDED = range(1, 20).map(level => 200 * level);
/** By how much a camp's made-up players train each of its heroes in a day. */
const TRAINED_A_DAY = 500;
const PRIZES: Prizes = [
  [1, brassMissiles(2), score(30_000)],
  [3, brassMissiles(1), score(15_000)],
  [10, diamonds(25), score(5000)],
  [30, score(2500)],
];
const LISTED = 50;

const RULE = [
  '1. 加入魏、蜀、吴其中一个阵营，与同阵营的玩家一起培养武将。',
  '2. 在赛季渔场捕鱼可获得兵书，使用兵书可提升本阵营武将的等级，并获得幸运豆。',
  '3. 每10分钟进行一次阵营战，开战前2分钟公布对手。',
  '4. 阵营战及公布战果期间不能培养武将。',
  '5. 各阵营的培养排行每日0点结算，奖励通过邮件发放。',
].join('<br/>');
const FIGHT_RULE =
  '双方武将轮流出手，率先击倒对方全部武将的阵营获胜，每击倒一名武将得1分。武将等级越高，生命与伤害越高。';

/** The heroes of two camps fight every few minutes; between the wars their players train them. */
export const campMelee = feature('campMelee', owner => {
  const kit = seasonKit(owner, ...WITH_MELEE.map(({ id }) => id));
  servesOnly(kit, props.MANUAL);
  const { world, occasion, onPlayer } = kit;
  /** By hero, the experience that players have added. */
  const trained = kit.shared((): Record<number, number> => ({}));
  // Kept per day, so the ranking compares one day's training and not the whole season's.
  const effortOf = kit.state(() => ({ exp: 0 }), { per: 'day' });
  const times = () => timesAt(world.clock.now());
  const held = (player: Player) => player.wallet.count(props.MANUAL.id);
  // The camps stand in a ring: 1 faces 2, 2 faces 3 and 3 faces 1. Two camps thus don't name each
  // other as the enemy, and each camp has a war of its own.
  const enemyOf = (camp: number) => (camp % CAMPS.length) + 1;

  function experienceOf(hero: number, player: Player): number {
    const zeal = world.company.dice(`campMelee ${hero}`, occasion.runOf(player)?.firstDay).between(0.7, 1.3);
    // On the first day the made-up share is 0. On day 5 a zeal of 1.1 gives 1.1 * 500 * 4 = 2200,
    // to which the players' own share is added.
    return Math.round(zeal * TRAINED_A_DAY * (occasion.dayOf(player) - 1)) + (trained()[hero] ?? 0);
  }

  function cardOf(hero: number, player: Player) {
    let [lv, exp] = [1, experienceOf(hero, player)];
    // The index uses the level before it is raised. With 700 experience, 200 goes for level 2 and
    // 400 for level 3, which leaves 100 towards the next 600. At the top level the loop stops, and
    // further experience just piles up in `exp`.
    while (lv < NEEDED.length && exp >= NEEDED[lv - 1]) exp -= NEEDED[lv++ - 1];
    return { id: hero, lv, exp };
  }

  const cardsOf = (camp: number, player: Player): (Fighter & { exp: number })[] =>
    MELEE_HEROES.flatMap(([side], index) => (side === camp ? [cardOf(index + 1, player)] : []));

  /** The war of a camp. It ends the same way whenever it is asked for, since nobody trains until the round is over. */
  const warOf = (camp: number, player: Player) =>
    fight(
      world.company.dice(`campMelee war ${camp}`, times().round),
      cardsOf(camp, player),
      cardsOf(enemyOf(camp), player),
    );

  /** What each camp has won. The player's own war counts for both its sides; the third camp has a war of its own. */
  function scoresOf(camp: number, player: Player) {
    // Counts the blows that left their target with nothing; `isSelf` chooses which side struck
    // them.
    const felled = (side: number, isSelf = true) =>
      warOf(side, player).reports.filter(({ self, targetRemainHp }) => self === isSelf && targetRemainHp === 0).length;
    // For a player of camp 1, the scores of camps 1 and 2 are the two sides of the war that camp 1
    // fights, and camp 3 gets its score from its own war against camp 1.
    return CAMPS.map(it => ({ camp: it, score: it === enemyOf(camp) ? felled(camp, false) : felled(it) }));
  }

  kit.dot('melee', player => campOf(world, player) === 0 || held(player) > 0);

  function pageOf(player: Player) {
    const camp = campOf(world, player);
    if (!camp) return { showType: MeleePhase.NO_CAMP, rule: RULE };
    const { phase, secondsLeft } = times();
    // Until the result phase `success` is false and the scores are empty, so a page asked for
    // during the war doesn't tell how it ends.
    const hasResult = phase === MeleePhase.RESULT;
    return {
      showType: phase,
      camp,
      armyCamp: enemyOf(camp),
      selfCards: cardsOf(camp, player),
      armyCards: cardsOf(enemyOf(camp), player),
      nextTimeSeconds: secondsLeft,
      fightRule: FIGHT_RULE,
      success: hasResult && warOf(camp, player).success,
      campScore: hasResult ? scoresOf(camp, player) : [],
      rule: RULE,
      cost: { id: props.MANUAL.id, myCount: held(player) },
      addExp: EXP_PER_MANUAL,
      needExp: NEEDED.map(exp => ({ exp })),
    };
  }

  // Filled by the main page during the result phase, and emptied by the timer once that phase is
  // over.
  const spectators = new Set<Player>();

  /** The result stays until the next war, so a player who looks at it is told when his heroes can train again. */
  world.timers.every(1000, () => {
    if (spectators.size === 0 || times().phase === MeleePhase.RESULT) return;
    for (const player of spectators) {
      // The season may have closed for a player since he looked.
      if (occasion.isOpen(player))
        player.push(CmdCode.SEASON_SGLD_MAIN_PAGE, buildProto.SeasonSgldMainPage, pageOf(player));
    }
    // Each look earns one push. A player who wants to hear after the next war has to open the page
    // again during its result.
    spectators.clear();
  });

  kit.page(CmdCode.SEASON_SGLD_MAIN_PAGE, buildProto.SeasonSgldMainPage, player => {
    if (times().phase === MeleePhase.RESULT) spectators.add(player);
    return pageOf(player);
  });

  kit.page(CmdCode.SEASON_SGLD_FIGHT, buildProto.SeasonSgldFightResp, player => {
    const camp = campOf(world, player);
    if (!camp || times().phase !== MeleePhase.RESULT) throw new Refusal('暂无可回放的阵营战');
    return warOf(camp, player);
  });

  const training = { request: buildProto.SeasonSgldDevelopReq, reply: buildProto.SeasonSgldDevelopRes };
  onPlayer(CmdCode.SEASON_SGLD_DEVELOP, training, ({ player, request: { cardId, count }, reply }) => {
    const { phase } = times();
    // Searching the player's own camp covers two refusals at once: a hero of another camp isn't
    // found, and neither is any hero for a player who has no camp.
    const card = cardsOf(campOf(world, player), player).find(({ id }) => id === cardId);
    if (!card) throw new Refusal('只能培养本阵营的武将');
    if (phase === MeleePhase.WAR || phase === MeleePhase.RESULT) throw new Refusal('阵营战期间不能培养武将');
    if (card.lv === NEEDED.length) throw new Refusal('该武将已达到最高等级');
    // Zero or less has to stop here, before the count is used to take manuals and to work out
    // experience and beans.
    if (count < 1) throw new Refusal('请选择兵书数量');
    // Comes before the gains, so if it throws, neither the hero nor the ranking has changed.
    player.wallet.take(manuals(count));
    // Thirty manuals give 30 experience and 1500 beans.
    const [exp, award] = [count * EXP_PER_MANUAL, score(count * BEANS_PER_MANUAL)];
    trained()[cardId] = (trained()[cardId] ?? 0) + exp;
    // The same experience counts twice: for the hero, whom the whole camp shares, and for the
    // player's own place in the day's ranking.
    effortOf(player).exp += exp;
    player.wallet.give(award);
    reply({ awards: [award] });
  });

  // One board holds the players of all camps, and `members` picks a camp's rows out of it. A limit
  // on its size could cut off rows that rank high within their own camp.
  const board = rank(kit, {
    measure: player => effortOf(player).exp,
    rivals: { count: 150, best: 1500, least: 20 },
    progress: () => dayProgress(world),
    size: Infinity,
  });

  function members(camp: number) {
    // The filter keeps the board's order, so the ranks can be counted anew: players at 2, 5 and 9
    // overall become 1, 2 and 3 of their camp.
    const rows = board().top.filter(({ userId }) => campOfUser(world, userId) === camp);
    return rows.map((row, index) => ({
      ...row,
      rank: index + 1,
      points: row.value,
      awards: prizeAt(index + 1, PRIZES),
    }));
  }

  const ranking = { request: buildProto.SeasonSgldRankReq, reply: buildProto.ActRankPage };
  onPlayer(CmdCode.SEASON_SGLD_RANK_PAGE, ranking, ({ player, request: { rankType }, reply }) => {
    const rows = members(rankType);
    const unlisted = { rank: -1, nickname: player.record.nickname };
    // The player is looked up among all rows and not just the 50 listed, so one at place 73 still
    // sees his rank. On another camp's list he gets the row with -1.
    reply({ rankList: rows.slice(0, LISTED), myRank: rows.find(({ userId }) => userId === player.id) ?? unlisted });
  });

  kit.when('dayEnds', () => {
    // Ranks start at 1 in each camp, so every camp has its own full set of prizes.
    for (const camp of CAMPS) sendPrizes(world, '三国乱斗', members(camp), PRIZES);
  });

  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.02), awards: [manuals(2)] });

  owner.scenario('campMelee', {
    ...VETERAN,
    about: 'The melee of the camps in the season’s centre, for a player of Shu',
    season: WITH_MELEE[0].id,
    props: [manuals(400)],
    arrange: player => joinCamp(world, player, 2),
  });
  owner.cue('go on to the melee’s next phase', () => {
    // Phases are read from the world's clock, so moving it by what is left of this one is enough
    // to start the next.
    world.clock.leap(times().msLeft);
  });
});
