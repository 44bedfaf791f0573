import { TASK_STATES } from '@game/common/data/claims';
import { type Award, score } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import { merged, periodOf } from './awards';
import { claims } from './claims';
import { brassMissiles, goldMissiles, silverMissiles } from './goods';
import type { Pack } from './Mall';
import { refundRest } from './refund';

interface CreditLadder {
  levels: number;
  creditPerLevel: number;
  credit(player: Player): number;
  /** Whether the paid track is open. */
  isUnlocked(player: Player): boolean;
  freeAt(level: number): Award[];
  paidAt(level: number): Award[];
}

/** Rewards for thirty levels: the two lists by turns, with beans on the paid track, and missiles at each tenth level. */
export const ladderRewards = (
  free: readonly Award[],
  paid: readonly Award[],
): Pick<CreditLadder, 'freeAt' | 'paidAt'> => ({
  freeAt: level => [level % 10 ? free[level % free.length] : brassMissiles(1)],
  paidAt: level => [
    level % 10 ? score(10_000) : [silverMissiles(2), goldMissiles(1), goldMissiles(3)][level / 10 - 1],
    paid[level % paid.length],
  ],
});

/** Levels of credit, each with a free and a paid reward that are claimed apart. */
export function creditLadder(kit: Kit, { levels, creditPerLevel, credit, isUnlocked, freeAt, paidAt }: CreditLadder) {
  const levelOf = (player: Player) => Math.min(levels, Math.floor(credit(player) / creditPerLevel));
  const track = (key: string, awardsAt: CreditLadder['freeAt'], progress: (player: Player) => number) =>
    claims(kit, {
      key,
      goals: Array.from({ length: levels }, (_, i) => ({ id: i + 1, need: i + 1, awards: awardsAt(i + 1) })),
      progress,
    });
  const free = track('freeTrack', freeAt, levelOf);
  const paid = track('paidTrack', paidAt, player => (isUnlocked(player) ? levelOf(player) : 0));
  const dueTo = (player: Player) => [free, paid].filter(it => it.isDue(player));

  function rows(player: Player) {
    const paidRows = paid.rows(player);
    return free.rows(player).map(({ id, status, awards }, index) => ({
      level: id,
      freeState: TASK_STATES[status],
      free: awards,
      paidState: TASK_STATES[paidRows[index].status],
      paid: paidRows[index].awards,
    }));
  }

  function claimAll(player: Player): Award[] {
    if (dueTo(player).length === 0) throw new Refusal('暂无可领取的奖励');
    return merged(dueTo(player).flatMap(it => it.claimAll(player)));
  }

  return {
    levelOf,
    /** The credit towards the next level. At the top this is a whole level's credit. */
    creditOf: (player: Player) => (levelOf(player) < levels ? credit(player) % creditPerLevel : creditPerLevel),
    rows,
    claim: (player: Player, level: number, isFree: boolean) => (isFree ? free : paid).claim(player, level),
    claimAll,
    isDue: (player: Player) => dueTo(player).length > 0,
  };
}

interface CardLadder extends Pick<CreditLadder, 'creditPerLevel' | 'freeAt' | 'paidAt'> {
  /** The award that brings so much credit. */
  credit(count: number): Award;
  /** The pack that opens the paid track. */
  card: Pack;
  /** The name of the cue that gives credit. */
  cue: string;
}

const TOP_LEVEL = 30;
const FREE = 0;

/** A ladder whose credit is a prop, and whose paid track is opened by a card that brings credit too. */
export function cardLadder(kit: Kit, { credit, creditPerLevel, card, cue, freeAt, paidAt }: CardLadder) {
  const { tally, mall } = kit.world;
  const hasCard = (player: Player) => mall.bought(player, card.cid) > 0;
  const ladder = creditLadder(kit, {
    levels: TOP_LEVEL,
    creditPerLevel,
    credit: player => tally.count(player, periodOf(kit), 'gained', { kinds: [credit(1).id] }),
    isUnlocked: hasCard,
    freeAt,
    paidAt,
  });
  kit.offer({ ...card, limit: { times: 1, per: periodOf(kit) } });
  refundRest(kit, {
    packs: [{ id: card.cid }],
    gainsOf: player =>
      ladder
        .rows(player)
        .slice(0, ladder.levelOf(player))
        .flatMap(({ paid }) => paid),
  });
  kit.cue(
    cue,
    (player, count = 450) => {
      player.wallet.give(credit(count));
      player.pushBackpack();
    },
    'how much',
  );

  return {
    isDue: ladder.isDue,
    claimAll: ladder.claimAll,
    /** The reply echoes the request: that tells the client what it has claimed. */
    claim: (player: Player, { levelShift, type }: { levelShift: number; type: number }) => ({
      awards: ladder.claim(player, levelShift, type === FREE),
      levelShift,
      type,
    }),
    page: (player: Player) => ({
      level: ladder.levelOf(player),
      points: ladder.creditOf(player),
      pointsShift: creditPerLevel,
      hasBoughtLiBao: hasCard(player),
      libaoId: card.cid,
      liBaoAward: card.awards,
      levelAwardAndReceiveStatus: ladder.rows(player).map(row => ({
        level: row.level,
        nornalAwardReceiveStatus: row.freeState,
        normalAwards: row.free,
        specialAwardReceiveStatus: row.paidState,
        specialAwards: row.paid,
      })),
    }),
  };
}
