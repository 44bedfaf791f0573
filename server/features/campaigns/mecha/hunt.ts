import { type Award, PropId, score } from '@game/common/data/props';
import { HOUR_MS } from '@game/common/days';
import { props } from '@game/common/props/mecha';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { exchange } from '../../../families/exchange';
import { diamonds } from '../../../families/goods';
import { partOf } from '../../../families/leftovers';
import { type Kit, Refusal } from '../../../feature';
import { cores, fuel, Operation, type Operations, parts } from './goods';

interface Monster {
  name: string;
  /** The region where players meet the monster. */
  area: number;
  isHard?: boolean;
}

/** The monsters by their ids, which count from 1. */
const MONSTERS: readonly Monster[] = [
  { name: '裂岩古兽', area: 0 },
  { name: '雨林刺龙', area: 1 },
  { name: '珊瑚甲兽', area: 2 },
  { name: '霜冠冰兽', area: 3 },
  { name: '沙海角兽', area: 4 },
  { name: '熔心火兽', area: 1, isHard: true },
  { name: '雷翼暴君', area: 0, isHard: true },
];

interface Target {
  monster: number;
  hp: number;
  /** Where the mecha stands on its way. */
  place: number;
  /** How much fuel has brought the mecha there. */
  burnt: number;
  endsAt: number;
  /** Whether the player has still to go to the monster's region. */
  isOnMap: boolean;
}

const EASY = { level: 1, hp: 1500, bounty: [score(10_000), parts(6)] };
const HARD = { level: 2, hp: 6000, bounty: [score(30_000), parts(15)] };
const gradeOf = (monster: number) => (MONSTERS[monster - 1].isHard ? HARD : EASY);

const STAYS_MS = 12 * HOUR_MS;
/** The place of the monster at the end of the way. */
const LAST_PLACE = 6;
/** What a strike does and pays. `perLevel` is added for each level of the player's mechas. */
const STRIKE = { base: 200, perLevel: 40, spread: 0.2 };

const PACKS = {
  day: [
    { id: 1, cost: diamonds(50), awards: [cores(1)], limit: 1 },
    { id: 2, cost: { id: PropId.TICKET, count: 60 }, awards: [cores(3)], limit: 2 },
  ],
  week: [{ id: 3, cost: { id: PropId.TICKET, count: 300 }, awards: [cores(18), fuel(20)], limit: 2 }],
};

interface Abilities {
  mechaOf(player: Player): number;
  /** The sum of the levels of all the player's mechas. */
  strengthOf(player: Player): number;
  onDamage(player: Player, damage: number): void;
}

/** The march against the monsters, and the packs that make it short. */
export function hunt(kit: Kit, { mechaOf, strengthOf, onDamage }: Abilities) {
  const { world, state, onPlayer } = kit;
  const { clock, dice } = world;
  const huntOf = state((): Target => ({ monster: 0, hp: 0, place: 0, burnt: 0, endsAt: 0, isOnMap: true }), {
    key: 'hunt',
  });
  const dayPacks = exchange(kit, { key: 'dayPacks', per: 'day', offers: PACKS.day });
  const weekPacks = exchange(kit, { key: 'weekPacks', per: 'week', offers: PACKS.week });

  const fuelOf = ({ wallet }: Player) => wallet.count(props.FUEL.id);

  /** Lets the next monster wait in its region. The mecha keeps its place. */
  function meetNext(target: Target): void {
    const monster = dice.pick(range(1, MONSTERS.length).filter(id => id !== target.monster));
    const { hp } = gradeOf(monster);
    Object.assign(target, { monster, hp, endsAt: clock.now() + STAYS_MS, isOnMap: true });
  }

  /** Pays the part of an escaped monster's bounty that the player's blows are worth. */
  function payForWounds(player: Player, { monster, hp }: Target): void {
    const grade = gradeOf(monster);
    const awards = partOf(grade.bounty, 1 - hp / grade.hp);
    if (awards.length > 0)
      world.post.send(player, {
        title: '怪兽已逃离',
        content: [`${MONSTERS[monster - 1].name}带伤逃走了，这是您按所造成的伤害应得的赏金。`],
        awards,
      });
  }

  /** The player's hunt. A monster that nobody has killed in time makes way for the next. */
  function targetOf(player: Player): Target {
    const target = huntOf(player);
    if (clock.now() < target.endsAt) return target;
    if (target.monster > 0) payForWounds(player, target);
    meetNext(target);
    return target;
  }

  /** Strikes the monster. Damage beyond its life still pays. */
  function strike(target: Target, damage: number): { remainHp: number; awards: Award[] } {
    const remainHp = Math.max(0, target.hp - damage);
    const bounty = remainHp === 0 ? gradeOf(target.monster).bounty : [];
    target.hp = remainHp;
    if (remainHp === 0) meetNext(target);
    return { remainHp, awards: [score(damage), ...bounty] };
  }

  function pay(player: Player, damage: number, spoils: readonly Award[]): Award[] {
    const awards = merged(spoils);
    player.wallet.give(...awards);
    onDamage(player, damage);
    return awards;
  }

  function oneStrike(player: Player): number {
    const { base, perLevel, spread } = STRIKE;
    return Math.round((base + perLevel * strengthOf(player)) * dice.between(1 - spread, 1 + spread));
  }

  /**
   * Throws the dice `throws` times. After each strike the mecha returns to the start, and after a monster's fall it
   * goes on against the next one. The reply tells only what life the first monster has left.
   */
  function march(player: Player, throws: number) {
    const target = targetOf(player);
    const spoils: Award[] = [];
    let [step, damage, remainHp] = [0, 0, target.hp];
    for (let left = throws; left > 0; left--) {
      const thrown = dice.integer(1, 6);
      step += thrown;
      target.place += thrown;
      target.burnt++;
      if (target.place < LAST_PLACE) continue;
      target.place = target.burnt = 0;
      const blow = oneStrike(player);
      const result = strike(target, blow);
      damage += blow;
      remainHp = Math.min(remainHp, result.remainHp);
      spoils.push(...result.awards);
    }
    return { step, damage, remainHp, end: target.place, awards: pay(player, damage, spoils) };
  }

  function readyToFight(player: Player) {
    const target = targetOf(player);
    if (!mechaOf(player)) throw new Refusal('请先选择机甲');
    if (target.isOnMap) throw new Refusal('请先前往怪兽所在的区域');
    return target;
  }

  onPlayer(CmdCode.MECHA_MONSTER_INFO_PAGE, { reply: buildProto.MechaMonsterInfoPageRes }, ({ player, reply }) => {
    const { monster, hp, place, endsAt, isOnMap } = targetOf(player);
    const { name, area } = MONSTERS[monster - 1];
    const { level, hp: totalHp } = gradeOf(monster);
    const remainSeconds = Math.ceil((endsAt - clock.now()) / 1000);
    const priceIn = (cost: Award) => ({ ...cost, myCount: player.wallet.count(cost.id) });
    reply({
      showMap: isOnMap,
      mapPage: { area, monterName: name, monsterId: monster, remainSeconds, level },
      remainSeconds,
      killCost: priceIn(cores(1)),
      runCost: priceIn(fuel(1)),
      currentHp: hp,
      totalHp,
      mechaId: mechaOf(player),
      monsterId: monster,
      currentPos: place,
    });
  });

  const run = { request: buildProto.MechaRunReq, reply: buildProto.MechaRunRes };
  onPlayer(CmdCode.MECHA_RUN, run, ({ player, request: { type }, reply }) => {
    readyToFight(player);
    const throws = type === buildProto.MechaRun.ALL_FUEL ? fuelOf(player) : 1;
    // A player without fuel is refused here.
    player.wallet.take(fuel(Math.max(1, throws)));
    world.tally.add(player, 'mecha.runs', throws);
    reply({ type, ...march(player, throws) });
  });

  onPlayer(CmdCode.MECHA_KILL_LIBAO_PAGE, { reply: buildProto.MechaKillLibaoPageRes }, ({ player, reply }) => {
    const rows = [dayPacks.rows(player), weekPacks.rows(player)];
    reply({
      libaoInfo: rows.flatMap((packs, index) =>
        packs.map(pack => ({
          ...pack,
          type: index + 1,
          totalTimes: pack.limit,
          remainTimes: pack.limit - pack.bought,
        })),
      ),
    });
  });

  const operations: Operations = {
    [Operation.KILL](player) {
      const target = readyToFight(player);
      player.wallet.take(cores(1));
      // The mecha returns to the start, so the fuel for its way there comes back.
      const unused = target.burnt > 0 ? [fuel(target.burnt)] : [];
      target.place = target.burnt = 0;
      const damage = target.hp;
      return pay(player, damage, [...strike(target, damage).awards, ...unused]);
    },
    [Operation.BUY_KILL_PACK](player, id) {
      const isDaily = PACKS.day.some(pack => pack.id === id);
      return (isDaily ? dayPacks : weekPacks).trade(player, id);
    },
    [Operation.GO_TO_MONSTER](player) {
      targetOf(player).isOnMap = false;
      return [];
    },
  };

  return {
    operations,
    isDue: (player: Player) => fuelOf(player) > 0,
    letEscape: (player: Player) => void (huntOf(player).endsAt = 0),
  };
}
