/*
 * Raises the hunter through levels and stages and derives his power from his level and the skills
 * he knows. Pills fill the experience of a level, and at the end of a stage only stones lead on.
 * Both ways go through `raise`, which compares the hunter before and after and pays the awards of
 * the new level. The skills read his stage from here, while the returned functions let other parts
 * read his level and power.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import type { EventKit } from '../../../families/event';
import { drain, mailLeftovers, partOf } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { costOf, dailySale, drawTickets, pills, points, stones } from './goods';
import { added, powerAt } from './power';
import { skills, STAGES } from './skills';
import type { Strength } from './strength';

const LEVELS_A_STAGE = 5;
const HIGHEST_LEVEL = LEVELS_A_STAGE * STAGES.length;
const EXP_A_PILL = 10;
const PILLS_A_PURCHASE = 10;

const RULES = rulesOf(
  `每颗经验丹增加${EXP_A_PILL}点经验，升级可提升攻击、防御、生命，并获得奖励。`,
  `每${LEVELS_A_STAGE}级为一个境界，消耗突破石突破后才能继续升级。`,
  '功法可在试炼宝库、秘境夺宝与祈福中获得，境界越高，功法可修炼的等级越高。',
  '活动结束后，人物与功法的等级将重置。',
);

/**
 * Stages count from 0: levels 1 to 5 give 0, level 6 gives 1 and level 40 gives 7, the last index
 * of `STAGES`.
 */
const stageAt = (level: number) => Math.floor((level - 1) / LEVELS_A_STAGE);
/**
 * True at 5, 10 and so on up to 35. Level 40 is left out because no stage follows it.
 */
const isThreshold = (level: number) => level % LEVELS_A_STAGE === 0 && level < HIGHEST_LEVEL;
/**
 * Stays a multiple of a pill's worth, so that whole pills fill a level exactly. Level 1 needs 50
 * experience, or five pills.
 */
const expAt = (level: number) => (4 + level) * EXP_A_PILL;
/**
 * The first breakthrough, at level 5, costs 2 stones, and the last, at level 35, costs 8.
 */
const stonesAt = (level: number) => stones(stageAt(level) + 2);

/** The page cuts amounts from 10,000 on to whole 万, so the beans are round. */
const stageBeans = (level: number) => (level < 10 ? 1000 * level : Math.round(level / 10) * 10_000);

/**
 * Takes the level being reached, not the one being left. Level 6 follows a threshold and pays 6000
 * score, 50 points and 2 tickets, while level 2 pays 200 score and 10 points.
 */
const awardsFor = (level: number): Award[] =>
  isThreshold(level - 1) ? [score(stageBeans(level)), points(50), drawTickets(2)] : [score(100 * level), points(10)];

export type Practice = ReturnType<typeof practice>;

/** The hunter: pills raise him within a stage, and stones into the next. */
export function practice(kit: EventKit, strength: Strength) {
  const hunterOf = kit.state(() => ({ level: 1, exp: 0 }), { key: 'hunter' });
  const levelOf = (player: Player) => hunterOf(player).level;
  // The stage is passed as a function, so the skills see the hunter's present stage at each call.
  const arts = skills(kit, player => stageAt(levelOf(player)));
  const powerOf = (player: Player) => arts.gains(player).reduce(added, powerAt(levelOf(player)));
  const sale = dailySale(kit, 'pills', { price: 20, limit: 5 });

  const pillsWanted = (player: Player) => pills((expAt(levelOf(player)) - hunterOf(player).exp) / EXP_A_PILL);

  /** Describes the hunter before and after. If the next level is `earned`, the hunter rises to it. */
  function raise(player: Player, { earned }: { earned: boolean }) {
    // Both values must be read before the level changes, or the reply would show no growth.
    const [beforeLevel, before] = [levelOf(player), powerOf(player)];
    const rewards = earned ? awardsFor(beforeLevel + 1) : [];
    if (earned) Object.assign(hunterOf(player), { level: beforeLevel + 1, exp: 0 });
    player.wallet.give(...rewards);
    const after = powerOf(player);
    return {
      beforeLevel,
      afterLevel: levelOf(player),
      beforeAttack: before.attack,
      afterAttack: after.attack,
      beforeDefense: before.defense,
      afterDefense: after.defense,
      beforeHealth: before.health,
      afterHealth: after.health,
      rewards,
    };
  }

  kit.page(CmdCode.SHAN_HAI_XIU_LIAN_PAGE, buildProto.ShanHaiXiuLianPageResp, player => {
    const { level, exp } = hunterOf(player);
    return {
      level,
      maxLevel: HIGHEST_LEVEL,
      name: STAGES[stageAt(level)],
      ...powerOf(player),
      strength: strength.of(player),
      currentExp: level % LEVELS_A_STAGE === 0 ? expAt(level) : exp,
      needExp: expAt(level),
      needBreak: isThreshold(level),
      levelUpCostProps: costOf(player, pillsWanted(player)),
      breakCostProps: costOf(player, stonesAt(level)),
      nextLevelReward: level < HIGHEST_LEVEL ? awardsFor(level + 1) : [],
      gongfas: arts.rows(player),
      rules: RULES,
    };
  });

  kit.page(CmdCode.SHAN_HAI_XIU_LIAN_UPGRADE, buildProto.ShanHaiXiuLianUpgradeResp, player => {
    const hunter = hunterOf(player);
    if (hunter.level === HIGHEST_LEVEL) throw new Refusal('已达最高等级');
    if (isThreshold(hunter.level)) throw new Refusal('请先突破境界');
    // Takes what is held, up to what the level still needs, so experience can't overshoot. With no
    // pills at all it still asks for one, so that an empty wallet doesn't pass as a free upgrade.
    const taken = Math.min(pillsWanted(player).count, Math.max(1, player.wallet.count(props.PILL.id)));
    player.wallet.take(pills(taken));
    hunter.exp += taken * EXP_A_PILL;
    // Equality is enough, since experience grows in whole pills and is capped at the need. A
    // partial payment yields the same figures before and after, and no awards.
    return raise(player, { earned: hunter.exp === expAt(hunter.level) });
  });

  kit.page(CmdCode.SHAN_HAI_XIU_LIAN_BREAKTHROUGH, buildProto.ShanHaiXiuLianBreakthroughResp, player => {
    if (!isThreshold(levelOf(player))) throw new Refusal('当前无需突破');
    player.wallet.take(stonesAt(levelOf(player)));
    return { breakthroughResp: raise(player, { earned: true }) };
  });

  kit.page(
    CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET_PAGE,
    buildProto.ShanHaiXiuLianBuyExpPelletPageInfoResp,
    player => ({
      costDiamondCount: sale.price,
      onceBuycount: PILLS_A_PURCHASE,
      totalBuyCount: sale.limit * PILLS_A_PURCHASE,
      hasBuyCount: sale.bought(player) * PILLS_A_PURCHASE,
      currentDiamondCount: player.wallet.count(PropId.DIAMOND),
    }),
  );

  kit.page(CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET, buildProto.ShanHaiXiuLianBuyExpPelletResp, player => {
    sale.charge(player);
    player.wallet.give(pills(PILLS_A_PURCHASE));
    return { rewards: [pills(PILLS_A_PURCHASE)] };
  });

  /** The pills since the last level are worth their part of the next level's awards. */
  mailLeftovers(kit, undefined, player => {
    // A hunter at level 1 with 20 of 50 experience is owed two fifths of the awards for level 2.
    const hunter = hunterOf(player);
    return partOf(awardsFor(hunter.level + 1), drain(hunter, 'exp') / expAt(hunter.level));
  });

  kit.cue(
    'set the hunter’s level',
    (player, level = LEVELS_A_STAGE) =>
      Object.assign(hunterOf(player), { level: Math.min(Math.max(1, Math.floor(level)), HIGHEST_LEVEL), exp: 0 }),
    'level',
  );

  // Asks for the whole price of the next step, although an upgrade also accepts fewer pills.
  function isDue(player: Player): boolean {
    const level = levelOf(player);
    const { id, count } = isThreshold(level) ? stonesAt(level) : pillsWanted(player);
    return level < HIGHEST_LEVEL && player.wallet.count(id) >= count;
  }

  return { levelOf, powerOf, isDue };
}
