import { Fall } from '@game/common/data/activity442';
import { type Award, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, silverMissiles } from '../../../families/goods';
import { drain, mailLeftovers, partOf } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import type { Strength } from './strength';

const jades = (count: number): Award => ({ id: props.JADE.id, count });
const ORDER: Award = { id: props.ORDER.id, count: 1 };

export const BOSSES = [
  { id: 1, price: 500, blood: 3000, hurt: [80, 120], jades: 1, kill: [score(18_000), jades(5), diamonds(5)] },
  { id: 2, price: 2000, blood: 8000, hurt: [110, 170], jades: 2, kill: [score(64_000), jades(15), brassMissiles(1)] },
  {
    id: 3,
    price: 10_000,
    blood: 20_000,
    hurt: [160, 240],
    jades: 4,
    kill: [score(430_000), jades(40), silverMissiles(1)],
  },
].map(boss => ({ ...boss, hits: prizesFor(boss) }));

/** Chances are in hundredths of a per cent, like the bonuses. */
const WHOLE = 10_000;
const CRITICAL_CHANCE = 1000;
const CRITICAL_FACTOR = 2;
const EXECUTION_CHANCE = 100;
/** A boss can be executed once he has less than this share of his blood, or the bonus would pay for all blows. */
const WEAK = 0.2;

/** The share of blows that win something. With what the kill brings, this pays for the beans and the order. */
export const WINNING_SHARE = 0.55;

function prizesFor({ price, jades: count }: { price: number; jades: number }) {
  return [
    { ...score(3 * price), weight: 10, isRare: true },
    { ...score(price), weight: 28, isRare: false },
    { ...jades(2 * count), weight: 12, isRare: false },
    { ...diamonds(2 * count), weight: 5, isRare: false },
  ];
}

const rowOf = ({ id, count }: Award, isMarked = false) => ({ i1: id, i2: count, i3: Number(isMarked) });

/** The bosses, whom each player fights alone. A fallen one is back at once. The result tells who can pay for a blow. */
export function bosses(kit: EventKit, might: Strength): (player: Player) => boolean {
  const { dice } = kit.world;
  const woundsOf = kit.state((): Record<number, number> => ({}), { key: 'wounds' });
  /** The players who know that they can't pay. The bullets that are still on their way aren't refused one by one. */
  const refused = new WeakSet<Player>();
  const heldOrders = (player: Player) => ({ ...ORDER, count: player.wallet.count(ORDER.id) });
  const happens = (player: Player, chance: number, bonus: 'criticalAdd' | 'killAdd') =>
    dice.chance((chance + might.bonusesOf(player)[bonus]) / WHOLE);

  /** The awards with the player's bonus on their beans. */
  const grown = (player: Player, awards: readonly Award[]): Award[] =>
    awards.map(({ id, count }) => ({
      id,
      count: id === PropId.SCORE ? might.raised(player, count, 'scoreAdd') : count,
    }));

  /** Each wound of a boss who is still standing is worth its part. */
  mailLeftovers(kit, undefined, player =>
    BOSSES.flatMap(({ id, blood, kill }) => partOf(grown(player, kill), drain(woundsOf(player), id) / blood)),
  );

  kit.page(CmdCode.XLZL_CHALLENGE_PAGE, buildProto.XlzlChallengePage, player => ({
    ...might.bonusesOf(player),
    bossInfo: BOSSES.map(({ id, price, blood, hits, kill }) => ({
      id,
      costScore: price,
      curBlood: blood - (woundsOf(player)[id] ?? 0),
      blood,
      hitAwards: grown(player, hits).map((award, index) => rowOf(award, hits[index].isRare)),
      killAwards: grown(player, kill).map((award, index) => rowOf(award, index === kill.length - 1)),
    })),
    have: heldOrders(player),
    totalHurt: might.damage(player),
  }));

  const messages = { request: buildProto.CmOneIntParamReq, reply: buildProto.XlzlBossAttackResp };
  kit.onPlayer(CmdCode.XLZL_ATTACK_BOSS, messages, ({ player, request, reply }) => {
    const boss = BOSSES.find(({ id }) => id === request.param);
    if (!boss) throw new Refusal('首领不存在');
    if (kit.world.rooms.seatOf(player)) throw new Refusal('请回到大厅进行挑战');
    try {
      player.wallet.take(score(boss.price), ORDER);
    } catch (shortage) {
      if (refused.has(player)) return;
      refused.add(player);
      throw shortage;
    }
    refused.delete(player);

    const critical = happens(player, CRITICAL_CHANCE, 'criticalAdd');
    const damage =
      might.raised(player, dice.integer(boss.hurt[0], boss.hurt[1]), 'hurtAdd') * (critical ? CRITICAL_FACTOR : 1);
    const wounds = woundsOf(player);
    const left = boss.blood - (wounds[boss.id] ?? 0) - damage;
    const isExecuted = left > 0 && left < WEAK * boss.blood && happens(player, EXECUTION_CHANCE, 'killAdd');
    const bled = left > 0 ? Fall.NONE : Fall.BLED;
    const die = isExecuted ? Fall.EXECUTED : bled;
    wounds[boss.id] = die === Fall.NONE ? boss.blood - left : 0;
    might.struck(player, damage);
    const won = dice.chance(WINNING_SHARE) ? [dice.weighted(boss.hits)] : [];
    const awards = grown(player, die === Fall.NONE ? won : boss.kill);
    might.give(player, awards);
    reply({
      score: player.wallet.score,
      have: heldOrders(player),
      curBlood: die === Fall.NONE ? left : 0,
      blood: boss.blood,
      damage,
      critical,
      die,
      awards,
    });
  });

  kit.cue('weaken the bosses', player => {
    for (const { id, blood } of BOSSES) woundsOf(player)[id] = blood - 1;
  });

  return ({ wallet }) => wallet.count(ORDER.id) > 0 && wallet.score >= BOSSES[0].price;
}
