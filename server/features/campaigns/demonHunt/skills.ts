/*
 * Keeps the skills of the hunter: which ones a player knows, how far each is trained and what it
 * adds to his power. Knowledge lives in the wallet as a held prop, while levels live in a state of
 * their own, where a missing entry counts as level 1. `bestow` guards prizes against duplicates,
 * and `skills` registers the detail and upgrade requests and returns the gains and rows that the
 * practice page needs.
 */
import type { Award } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { Refusal } from '../../../feature';
import { costOf, pills, points } from './goods';
import type { Power } from './power';

/** What each level of a skill adds to attack, defence and life. */
const GAINS: Record<number, readonly [number, number, number]> = {
  [props.SWORD_ART.id]: [24, 0, 0],
  [props.BELL_ART.id]: [0, 20, 0],
  [props.SPRING_ART.id]: [0, 0, 50],
  [props.FLAME_ART.id]: [30, 0, 30],
  [props.FROST_ART.id]: [0, 24, 50],
  [props.THUNDER_ART.id]: [40, 12, 40],
};
const HIGHEST_LEVEL = 8;

/**
 * Object keys are strings, hence the conversion. Integer keys come out in ascending order, not in
 * the order written above.
 */
export const SKILL_IDS = Object.keys(GAINS).map(Number);
export const PILLS_FOR_A_SKILL = 10;
export const STAGES = ['炼气', '筑基', '金丹', '元婴', '化神', '炼虚', '合体', '大乘'].map(name => `${name}期`);

export const knows = ({ wallet }: Player, id: number): boolean => id in GAINS && wallet.count(id) > 0;

/** Hands a prize over. Returns false if it is a skill that the player knows already: then he gets pills instead. */
export function bestow(player: Player, prize: Award): boolean {
  // Must be asked before the wallet changes, since giving the prop is what makes the skill known.
  const isSurplus = knows(player, prize.id);
  player.wallet.give(isSurplus ? pills(PILLS_FOR_A_SKILL) : prize);
  return !isSurplus;
}

function gainOf(id: number, level: number): Power {
  const [attack, defense, health] = GAINS[id].map(gain => gain * level);
  return { attack, defense, health };
}

/**
 * The price of leaving the given level: from 3 to 4 it is 120 points and 9 pills.
 */
const costsAt = (level: number) => [points(40 * level), pills(3 * level)];

/** A skill is known while its prop is held. Each stage of the hunter allows it one more level. */
export function skills(kit: EventKit, stageOf: (player: Player) => number) {
  /** The level of each skill, noted when the player first looks at it. */
  const levelsOf = kit.state((): Record<number, number> => ({}), { key: 'skills' });
  // Reads without writing, so that listing skills or summing their gains doesn't mark them as
  // seen.
  const levelOf = (player: Player, id: number) => levelsOf(player)[id] ?? 1;
  const knownTo = (player: Player) => SKILL_IDS.filter(id => knows(player, id));
  // A skill at level 3 needs stage index 2, which the hunter reaches at level 11. Leaving level 1
  // needs only index 0, so the first upgrade is open to everyone who can pay.
  const canUpgrade = (player: Player, level: number) => level < HIGHEST_LEVEL && level - 1 <= stageOf(player);

  function study(player: Player, id: number): number {
    if (!knows(player, id)) throw new Refusal('尚未习得该功法');
    // Writes the entry on first use. `rows` takes a skill without an entry for new, so opening its
    // detail or upgrading it clears that mark.
    return (levelsOf(player)[id] ??= 1);
  }

  const detail = {
    request: buildProto.ShanHaiXiuLianGongFaDetailReq,
    reply: buildProto.ShanHaiXiuLianGangFaDetailResp,
  };
  kit.onPlayer(CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_DETAIL, detail, ({ player, request: { itemId }, reply }) => {
    const level = study(player, itemId);
    const next = gainOf(itemId, level + 1);
    reply({
      itemId,
      level,
      maxLevel: HIGHEST_LEVEL,
      ...gainOf(itemId, level),
      nextLevelAttack: next.attack,
      nextLevelDefense: next.defense,
      nextLevelHealth: next.health,
      costItems: costsAt(level).map(cost => costOf(player, cost)),
      nextLevelLimitStateName: level > 1 ? STAGES[level - 1] : '',
    });
  });

  const upgrade = {
    request: buildProto.ShanHaiXiuLianGongFaUpgradeReq,
    reply: buildProto.ShanHaiXiuLianGongFaUpgradeResp,
  };
  kit.onPlayer(CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_UPGRADE, upgrade, ({ player, request: { itemId }, reply }) => {
    const before = study(player, itemId);
    if (!canUpgrade(player, before)) throw new Refusal('境界未达标');
    player.wallet.take(...costsAt(before));
    // Relies on the entry that `study` has written, since incrementing a missing one would give
    // NaN.
    const level = ++levelsOf(player)[itemId];
    reply({ level, ...gainOf(itemId, level) });
  });

  return {
    gains: (player: Player) => knownTo(player).map(id => gainOf(id, levelOf(player, id))),
    // `isNew` is 1 until the skill has an entry among the levels, and 0 from then on.
    rows: (player: Player) =>
      knownTo(player).map(itemId => ({
        itemId,
        level: levelOf(player, itemId),
        maxLevel: HIGHEST_LEVEL,
        canUpgrade: canUpgrade(player, levelOf(player, itemId)),
        isNew: Number(!(itemId in levelsOf(player))),
      })),
  };
}
