/*
 * Runs the fights against a sequence of beasts. A player's level is not stored but is one more
 * than the wins tallied in this occasion, so winning a battle is what moves him on. Battles cost
 * strength, which recovers with time or is bought in a limited daily sale. The function registers
 * the page, the battle and purchase commands and the ranking, and returns the due check for the
 * event's red points.
 */
import { CAVE_BOSSES } from '@game/common/data/caveBosses';
import { BattleType } from '@game/common/data/demonHunt';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import { merged } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { rank } from '../../../families/rank';
import { Refusal } from '../../../feature';
import { dailySale, drawTickets, pills, stones } from './goods';
import { fight, powerAt } from './power';
import type { Practice } from './practice';
import { FULL_STRENGTH, MINUTES_A_POINT, type Strength } from './strength';

const BATTLE_COST = 10;
const STRENGTH_A_PURCHASE = 100;
const LEVELS_A_STEP = 5;
const STEP_AWARDS = [pills(10), stones(1), drawTickets(2)];

/** The tally's measures of fights and of wins. */
export const FIGHTS = 'demonHunt.fights';
export const WINS = 'demonHunt.wins';

const RULES = rulesOf(
  `每次挑战消耗${BATTLE_COST}点体力。体力每${MINUTES_A_POINT}分钟恢复1点，恢复至${FULL_STRENGTH}点为止。`,
  `战胜妖兽可获得奖励并进入下一关，每${LEVELS_A_STEP}关另有阶段奖励。`,
  '一键挑战会连续闯关，直到战败或体力不足。',
  '战败后请先提升人物等级或功法，再来挑战。',
);

/** The beast of a level. After the last one the first comes again, stronger. */
function beastAt(gameLevel: number) {
  // Levels start at 1, hence the minus one before the modulo and the plus one for the image.
  const index = (gameLevel - 1) % CAVE_BOSSES.length;
  // Beasts gain about three levels for every two stages: stages 1, 2, 3 and 4 give 1, 2, 3 and 5.
  // Stage 1 works out as 0, which the fallback lifts to 1, so that powerAt gets 0 and not a
  // negative number.
  const level = Math.floor(gameLevel * 1.5) - 1 || 1;
  const bounty = { itemId: PropId.SCORE, min: 500 + 100 * gameLevel, max: 1000 + 200 * gameLevel };
  return { bossName: CAVE_BOSSES[index], bossImage: index + 1, level, power: powerAt(level - 1), bounty };
}

/** The beasts, one after another. The result tells whether a player's strength is going to waste. */
export function challenge(kit: EventKit, hunter: Practice, strength: Strength) {
  const { tally, dice } = kit.world;
  const sale = dailySale(kit, 'strengthSale', { price: 30, limit: 3 });
  // Strength is no prop, so the player can't sell it. What he has bought and not used is paid back.
  mailLeftovers(kit, undefined, player => {
    // Pays back in proportion to the price: 40 unused points out of 100 bought for 30 return 12
    // diamonds. A single point rounds to 0 and yields no award.
    const paid = Math.round((sale.price * strength.drainBought(player)) / STRENGTH_A_PURCHASE);
    return paid > 0 ? [diamonds(paid)] : [];
  });
  const winsOf = (player: Player) => tally.count(player, kit.occasion, WINS);
  const board = rank(kit, {
    key: 'wins',
    measure: winsOf,
    rivals: { count: 20, best: 42, least: 4 },
    // Ties the board to the first day of the current run, with 0 when there is none.
    period: () => kit.occasion.runOf()?.firstDay ?? 0,
    // Day 1 gives 0.25 and day 7 reaches 1, where it is capped.
    progress: () => Math.min(1, (kit.occasion.dayOf() + 1) / 8),
    size: 20,
  });

  function battle(player: Player) {
    // Must be read before the win is tallied below, or the beast and its step awards would be
    // those of the next level.
    const gameLevel = winsOf(player) + 1;
    const { power, bounty, ...beast } = beastAt(gameLevel);
    const { isWon, blows } = fight(dice, hunter.powerOf(player), power);
    const spoils = [
      ...(gameLevel % LEVELS_A_STEP === 0 ? STEP_AWARDS : []),
      { id: bounty.itemId, count: dice.integer(bounty.min, bounty.max) },
    ];
    // A defeat costs the same strength as a win but pays nothing, and adds 0 to the wins, so the
    // same level comes again.
    const battleAward = isWon ? spoils : [];
    strength.spend(player, BATTLE_COST);
    player.wallet.give(...battleAward);
    tally.add(player, FIGHTS);
    tally.add(player, WINS, Number(isWon));
    return { ...beast, win: Number(isWon), damageList: blows, battleAward };
  }

  kit.page(CmdCode.SHAN_HAI_SHI_LIAN_PAGE, buildProto.ShanHaiBossPageResp, player => {
    // The next step includes the current level: at level 5 it is 5, at level 6 it is 10.
    const gameLevel = winsOf(player) + 1;
    const { level, power, bounty, ...beast } = beastAt(gameLevel);
    const [recoverSeconds1, recoverSeconds2] = strength.waitsOf(player);
    return {
      gameLevel,
      ...beast,
      bossLevel: level,
      bossAttack: power.attack,
      bossDefense: power.defense,
      bossBlood: power.health,
      bossAward: bounty,
      userStrength: strength.of(player),
      battleCost: BATTLE_COST,
      recoverSeconds1,
      recoverSeconds2,
      playRule: RULES,
      userLevel: hunter.levelOf(player),
      userBlood: hunter.powerOf(player).health,
      strengthPrice: sale.price,
      totalBuyCount: sale.limit,
      doneBuyCount: sale.bought(player),
      rankList: board(player).top.map(row => ({ rank: row.rank, nickName: row.nickname, doneCount: row.value })),
      nextStepLevel: Math.ceil(gameLevel / LEVELS_A_STEP) * LEVELS_A_STEP,
      stepAwards: STEP_AWARDS.map(({ id, count }) => ({ itemId: id, min: count, max: count })),
    };
  });

  const messages = { request: buildProto.ShanHaiBossBattleReq, reply: buildProto.ShanHaiBossBattleResp };
  kit.onPlayer(CmdCode.SHAN_HAI_SHI_LIAN_BATTLE, messages, ({ player, request: { battleType }, reply }) => {
    // Both refusals come before the first battle, so a bad request costs no strength.
    if (!Object.values<number>(BattleType).includes(battleType)) throw new Refusal(Refusal.INVALID);
    if (strength.of(player) < BATTLE_COST) throw new Refusal('体力不足');
    const battleList = [battle(player)];
    // Fighting on ends with the first defeat or when less than one battle's cost is left: 35
    // strength allows three battles at most. Strength is read afresh each time because battle
    // spends it.
    while (battleType === BattleType.ALL && battleList.at(-1)?.win && strength.of(player) >= BATTLE_COST)
      battleList.push(battle(player));
    reply({ battleType, battleList, allAwards: merged(battleList.flatMap(it => it.battleAward)) });
  });

  kit.page(CmdCode.SHAN_HAI_SHI_LIAN_BUY_STRENGTH, buildProto.ShanHaiBossBuyStrengthResp, player => {
    // Charging goes first, so that a refused payment adds no strength.
    sale.charge(player);
    strength.buy(player, STRENGTH_A_PURCHASE);
    return {};
  });

  kit.cue('tire the hunter out', player => strength.spend(player, strength.of(player)));
  // Raising the wins moves the player's level and his place on the board together, without
  // counting fights. Fractions are cut off and negative counts add 0.
  kit.cue('skip beasts', (player, count = 10) => tally.add(player, WINS, Math.max(0, Math.floor(count))), 'how many');

  // Due at full strength, since by the rules above recovery stops there and further time would
  // bring nothing.
  return (player: Player) => strength.of(player) >= FULL_STRENGTH;
}
