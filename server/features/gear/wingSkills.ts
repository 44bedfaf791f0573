import { OneShotKill, WingStatus } from '@game/common/data/gearCodes';
import { PropId, score } from '@game/common/data/props';
import { wingIdOf, WINGS, type WingSkill } from '@game/common/data/wings';
import type { Player } from '../../accounts/Player';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { grant, wingWith } from '../../families/wardrobe';
import { feature, Refusal } from '../../feature';
import { payBack } from '../../room/catches';
import { type Bullet, type Shot, stakeOf } from '../../room/Magazine';
import type { Right } from '../../room/Rights';
import { isOrdinary } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { LASERS } from '../../room/skillPower';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/** Each skill gives back less than the 3% that a hit keeps, or players would earn beans by firing alone. */
const SHOT_SKILLS = {
  free: { field: 'shotFreeStatus', chance: 1 / 40 },
  assist: { field: 'wingShotStatus', chance: 1 / 40 },
  tiger: { field: 'tigerStatus', chance: 1 / 450 },
} as const;
/** After this time a bird's hit has been reported, unless somebody else has killed its fish. */
const BIRD_MS = 5000 + SLOWEST_ANSWER_MS;
/** The tiger runs for two seconds, but a phone that sees it for the first time has to load its picture before. */
const TIGER = { bulletType: 1, seconds: 8, budget: 12 };

const KILLS: Partial<Record<WingSkill, number[]>> = {
  lotus: [OneShotKill.LOTUS],
  queen: [OneShotKill.ICE, OneShotKill.FIRE],
};
/** These wings make every hit luckier, and claim a share of the larger catches as their own work. */
const ONE_SHOT = { luck: 1.025, leastWorth: 10, share: 0.3 };

type ShotSkill = keyof typeof SHOT_SKILLS;

/**
 * A skill that the player has won and not yet used. It is worth the shot that won it, whatever seat and cannon he has
 * later. It waits while he sits where wings do nothing, or wears another wing.
 */
interface Credit {
  skill: ShotSkill;
  wonBy: Shot;
  /** For a tiger: the rights of all bullets that may turn out to carry it. */
  rights: Right[];
  /**
   * When the client was told that its next bullet carries the skill; 0 if it wasn't told or has forgotten. Bullets that
   * it fired before it heard carry none.
   */
  armedAt: number;
}

/** A bird that carries one of these shots. */
interface Bird {
  shots: Shot[];
  sentAt: number;
}

const isShotSkill = (skill?: WingSkill): skill is ShotSkill => skill !== undefined && skill in SHOT_SKILLS;

/** Wings act in ordinary rooms only. */
const skillOf = ({ player, room, instance }: Seat) =>
  isOrdinary(room.kind) && !instance ? wingWith(player.record.wing)?.skill : undefined;

export const wingSkills = feature('wingSkills', ({ when, scenario, cue, world }) => {
  /** The skills that players have won. A player may have one of each. */
  const credits: Record<ShotSkill, WeakMap<Player, Credit>> = {
    free: new WeakMap(),
    assist: new WeakMap(),
    tiger: new WeakMap(),
  };
  const birds = new WeakMap<Seat, Bird>();
  const cued = new WeakSet<Seat>();
  const sureKills = new WeakSet<Bullet>();
  const withRobots = { robots: true };

  /** Birds and tigers come with a bullet, so they can't come while a laser runs. */
  const mayCome = (seat: Seat, skill: ShotSkill) => skill === 'free' || !world.rooms.skills.running(seat, ...LASERS);

  function creditOf(seat: Seat): Credit | undefined {
    const skill = skillOf(seat);
    return isShotSkill(skill) ? credits[skill].get(seat.player) : undefined;
  }

  const creditsOf = (player: Player) => Object.values(credits).flatMap(owed => owed.get(player) ?? []);

  function settle({ player }: Seat, credit: Credit): void {
    if (credits[credit.skill].get(player) === credit) credits[credit.skill].delete(player);
  }

  function apply(credit: Credit, shot: Shot): void {
    const bonus = Math.min(stakeOf(credit.wonBy), stakeOf(shot));
    if (credit.skill === 'assist') shot.power += bonus / shot.multiple;
    if (credit.skill === 'free')
      shot.price = shot.price.map(cost => (cost.id === PropId.SCORE ? score(Math.max(0, cost.count - bonus)) : cost));
  }

  function awaitTiger(seat: Seat, credit: Credit, { id }: Shot): void {
    const { multiple, power } = credit.wonBy;
    const right: Right = seat.rights.grant({
      ...TIGER,
      bulletIds: [id],
      multiple,
      budget: power * TIGER.budget,
      settle() {
        for (const other of credit.rights) if (other !== right) other.revoke();
        settle(seat, credit);
      },
    });
    credit.rights.push(right);
    if (world.clock.now() - credit.armedAt >= SLOWEST_ANSWER_MS) settle(seat, credit);
  }

  function redeem(seat: Seat, credit: Credit, shot: Shot): void {
    if (credit.rights.length === 0) shot.relay[SHOT_SKILLS[credit.skill].field] = WingStatus.ON_THIS_SHOT;
    // No client reports what a robot's tiger catches.
    if (credit.skill === 'tiger' && !seat.isRobot) awaitTiger(seat, credit, shot);
    else settle(seat, credit);
    if (credit.skill === 'assist') sendBird(seat);
  }

  /** Sends a bird. If its fish is dead when it arrives, no client reports the shot, and its price is paid back. */
  function sendBird(seat: Seat): void {
    const shots: Shot[] = [];
    birds.set(seat, { shots, sentAt: world.clock.now() });
    world.timers.after(BIRD_MS, () => {
      const lost = shots.find(shot => seat.magazine.withdraw(shot));
      if (lost) payBack(seat, lost);
    });
  }

  function followBird(seat: Seat, shot: Shot): void {
    const bird = birds.get(seat);
    if (bird && world.clock.now() - bird.sentAt < SLOWEST_ANSWER_MS) bird.shots.push(shot);
  }

  function mayWin(seat: Seat, wonBy: Shot): Credit | undefined {
    const skill = skillOf(seat);
    if (!isShotSkill(skill) || !mayCome(seat, skill)) return undefined;
    if (!cued.delete(seat) && !world.dice.chance(SHOT_SKILLS[skill].chance)) return undefined;
    const credit = { skill, wonBy, rights: [], armedAt: 0 };
    credits[skill].set(seat.player, credit);
    return credit;
  }

  function arm(credit: Credit, shot: Shot): void {
    credit.armedAt = world.clock.now();
    shot.reply[SHOT_SKILLS[credit.skill].field] = WingStatus.ON_NEXT_SHOT;
  }

  /** The client has forgotten its skill with a change of wings, or with a shot that can't carry the skill. */
  function forgetArming(player: Player): void {
    for (const credit of creditsOf(player)) credit.armedAt = 0;
  }

  when(
    'loading',
    (seat, shot) => {
      const credit = creditOf(seat);
      if (credit?.armedAt && mayCome(seat, credit.skill)) apply(credit, shot);
    },
    withRobots,
  );

  when(
    'firing',
    (seat, shot) => {
      const credit = creditOf(seat) ?? mayWin(seat, shot);
      if (!credit) return forgetArming(seat.player);
      if (!mayCome(seat, credit.skill)) return;
      if (credit.armedAt) redeem(seat, credit, shot);
      else arm(credit, shot);
    },
    withRobots,
  );
  when('fire', followBird, withRobots);
  when('wingChanged', forgetArming);

  // After a lost line or in another room, the client has forgotten the skill, or never heard of it.
  when('enterRoom', seat => {
    for (const credit of creditsOf(seat.player)) Object.assign(credit, { rights: [], armedAt: 0 });
  });

  const killsOf = (seat: Seat) => KILLS[skillOf(seat) ?? 'free'];

  when(
    'hitting',
    (seat, hit) => {
      if (!killsOf(seat) || hit.luck === 0) return;
      hit.luck *= ONE_SHOT.luck;
      if (!cued.delete(seat)) return;
      hit.luck = Infinity;
      sureKills.add(hit.bullet);
    },
    withRobots,
  );

  when(
    'catching',
    (seat, { bullet, right, fish: [caught, ...others] }) => {
      const kills = killsOf(seat);
      if (!kills || right || !caught || others.length > 0 || caught.fish.onHit) return;
      const isLarge = caught.fish.species.worth >= ONE_SHOT.leastWorth;
      if (sureKills.has(bullet) || (isLarge && world.dice.chance(ONE_SHOT.share)))
        caught.reply.oneShotKill = world.dice.pick(kills);
    },
    withRobots,
  );

  // Every other robot wears a wing.
  when('robotArrives', ({ record }) => {
    const wing = WINGS.at(record.id % (2 * WINGS.length));
    if (wing) record.wing = wingIdOf(wing.kind);
  });

  for (const skill of ['free', 'assist', 'tiger', 'lotus', 'queen'] as const)
    scenario(`${skill}Wing`, {
      ...VETERAN,
      about: `All wings are owned, and one with the ${skill} skill is worn: cue it in a room`,
      arrange(player) {
        for (const { kind } of WINGS) grant(world, player, wingIdOf(kind));
        player.record.wing = wingIdOf(WINGS.find(wing => wing.skill === skill)?.kind ?? 0);
      },
    });

  cue('use the wing’s skill', player => {
    const seat = seatForCue(world, player);
    if (!skillOf(seat)) throw new Refusal('Wear a wing with a skill first');
    for (const it of [seat, seat.opposite]) if (it) cued.add(it);
  });
});
