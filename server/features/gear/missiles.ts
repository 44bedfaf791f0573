import { type Award, PropId } from '@game/common/data/props';
import { ORDINARY_SPECIES } from '@game/common/fish/species';
import { SKILL_GROUPS, SKILL_IDS as ID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { byValue } from '../../families/Drops';
import { beansOf } from '../../families/goods';
import { feature } from '../../feature';
import { scoreOfHaul } from '../../room/Haul';
import { MissileChain } from '../../room/MissileChain';
import type { Right } from '../../room/Rights';
import type { Seat } from '../../room/Seat';
import { AWAIT_FISH, hasOpenSea, type SkillRule, type SkillRun } from '../../room/Skills';
import { VETERAN } from '../../scenarios/Scenario';

interface Missile {
  id: number;
  prop: number;
  /** The missile strikes all its targets at once. */
  isSweeping?: boolean;
  /** The price for a player without the prop. */
  price?: Award;
}

export const MISSILES: readonly Missile[] = [
  { id: ID.SKILL_BRASSMISSILE, prop: PropId.BRASS_MISSILE },
  { id: ID.SKILL_SILVERMISSILE, prop: PropId.SILVER_MISSILE },
  { id: ID.SKILL_GOLDMISSILE, prop: PropId.GOLD_MISSILE },
  { id: ID.SKILL_PLATINUMMISSILE, prop: PropId.PLATINUM_MISSILE },
  {
    id: ID.SKILL_NUCLEARMISSILE,
    prop: PropId.NUCLEAR_MISSILE,
    isSweeping: true,
    price: { id: PropId.DIAMOND, count: 300 },
  },
  { id: ID.SKILL_ROSEFINCHMISSILE, prop: PropId.ROSEFINCH_MISSILE, isSweeping: true },
];

/** What the missile pays on average, whatever the cannon and the fish. */
const beansIn = ({ prop }: Missile) => beansOf([{ id: prop, count: 1 }]);

const AIMING_SECONDS = 10;
/** How long a missile flies on a slow line, and how long its show goes on after the strike. */
const FLIGHT_SECONDS = 4;
const AFTERGLOW_SECONDS = 2;
const LEAST_WORTH_TO_AIM_AT = 8;
const CHAIN_CHANCE = 0.35;
const ROBOT_MS = { aiming: 1500, flight: 1100 };
/** The share of all stakes that comes back as missiles. */
const DROP_RETURN = 0.01;

const targetsOf = ({ isSweeping }: Missile) =>
  ORDINARY_SPECIES.filter(({ worth }) => isSweeping || worth >= LEAST_WORTH_TO_AIM_AT).map(({ kind }) => kind);

/** A missile is paid for when it strikes, so one that finds no fish costs nothing. */
export const missiles = feature('missiles', ({ onSeat, when, state, drop, scenario, world }) => {
  const { dice } = world;
  const { skills } = world.rooms;
  const luckOf = state(() => ({ alwaysChains: false }));
  const flights = new WeakMap<Seat, { missile: Missile; run: SkillRun; right: Right }>();
  const chains = new WeakMap<Seat, MissileChain>();
  const payoutOf = (missile: Missile) => 10 * Math.round((beansIn(missile) * dice.between(0.9, 1.1)) / 10);

  function arm(missile: Missile, run: SkillRun): void {
    const { seat, cost } = run;
    const kinds = targetsOf(missile);
    const right = seat.rights.grant({
      bulletIds: [-missile.id],
      seconds: AIMING_SECONDS + FLIGHT_SECONDS,
      budget: Infinity,
      catches: 1,
      takes: fish => !fish.onHit && kinds.includes(fish.species.kind),
      payout: () => payoutOf(missile),
      isPast: () => run.isOver,
      settle() {
        if (cost) seat.player.wallet.take(cost);
        if (run.isOver) seat.player.pushBackpack();
      },
    });
    flights.set(seat, { missile, run, right });
    if (seat.isRobot) run.timers.after(ROBOT_MS.aiming, () => launchForRobot(missile, run, right));
  }

  function launchForRobot(missile: Missile, { seat, timers }: SkillRun, right: Right): void {
    const targets = seat.room.robot?.fishInReach.filter(fish => right.terms.takes?.(fish)) ?? [];
    if (targets.length === 0) return;
    const struck = missile.isSweeping ? targets : [dice.pick(targets)];
    if (!missile.isSweeping) showLaunch(seat, String(struck[0].id), struck[0].species.kind);
    seat.room.robot?.pause(FLIGHT_SECONDS);
    timers.after(ROBOT_MS.flight, () => right.claim(struck, { isSpecial: missile.isSweeping }));
  }

  function showLaunch(seat: Seat, id: string, fishType: number): void {
    const run = flights.get(seat)?.run;
    if (!run) return;
    run.endIn(FLIGHT_SECONDS);
    seat.opposite?.push(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish, {
      id,
      fishType,
      uid: seat.player.id,
    });
  }

  /** Ends a missile's run. Its right lasts longer, since a target picked in the last moment may still be struck. */
  function disarm({ seat }: SkillRun): void {
    flights.delete(seat);
    chains.get(seat)?.end();
    chains.delete(seat);
    // The client has counted a missile off at its launch, also if diamonds have paid for it.
    seat.player.pushBackpack();
  }

  const ruleOf = (missile: Missile): SkillRule => ({
    id: missile.id,
    group: SKILL_GROUPS.SKILL_GROUP_MISSILE,
    duration: AIMING_SECONDS,
    costs: [{ id: missile.prop, count: 1 }, missile.price],
    isPaidLater: true,
    hold: 'missile',
    goesWith: ['crab'],
    describe: missile.isSweeping ? '全屏轰炸' : '点击目标发射',
    isOffered: hasOpenSea,
    refusal: ({ room: { director } }) => (director.isChangingScene ? AWAIT_FISH : undefined),
    begin: run => arm(missile, run),
    end: disarm,
  });
  skills.add(...MISSILES.map(ruleOf));

  when(
    'caught',
    (seat, haul) => {
      const flight = flights.get(seat);
      if (!flight || haul.right !== flight.right) return;
      const { missile, run } = flight;
      run.endIn(AFTERGLOW_SECONDS);
      if (missile.isSweeping || seat.player.wallet.count(missile.prop) === 0) return;
      if (!luckOf(seat.player).alwaysChains && !dice.chance(CHAIN_CHANCE)) return;
      const chain = new MissileChain(run, missile.prop, () => payoutOf(missile));
      chains.set(seat, chain);
      chain.begin(scoreOfHaul(haul));
    },
    { robots: true },
  );

  onSeat(CmdCode.GAME_SERVER_QUERY_BOMB_CONFIG, { reply: buildProto.GameServerBombConfigResp }, ({ reply }) =>
    reply({ items: MISSILES.map(missile => ({ id: missile.prop, fishTypes: targetsOf(missile) })) }),
  );
  onSeat(CmdCode.SKILL_USE_BOMB_LOCK_FISH, { request: buildProto.UseBombLockFish }, ({ seat, request }) =>
    showLaunch(seat, request.id, request.fishType),
  );
  onSeat(CmdCode.LIAN_ZHA_BOMB, {}, ({ seat }) => chains.get(seat)?.bomb());

  // A dearer missile is rarer, so that each kind pays back the same share.
  const drops = MISSILES.map(missile => ({ id: missile.prop, count: 1, weight: 1 / beansIn(missile) }));
  const perBean = drops.reduce((sum, { weight }) => sum + weight, 0) * (DROP_RETURN / drops.length);
  drop({ chance: byValue(perBean, 0.5), awards: drops });

  scenario('missileChain', {
    ...VETERAN,
    about: 'Every aimed missile opens a chain',
    props: MISSILES.map(({ prop }) => ({ id: prop, count: 8 })),
    arrange: player => (luckOf(player).alwaysChains = true),
  });
});
