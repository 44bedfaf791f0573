import type { Player } from '../accounts/Player';
import { Timers } from '../core/Timers';
import { type Kit, Refusal } from '../feature';
import { land, RETURN_RATE } from '../room/catches';
import type { HitRule } from '../room/Haul';
import type { Room } from '../room/Room';
import type { Fish } from '../room/Sea';
import type { Seat } from '../room/Seat';
import { seatForCue } from '../scenarios/Scenario';

interface BossTimetable {
  /** Names the boss in its cues: "call …" and "catch …". */
  name: string;
  /** Whether the seat takes part in the boss's play. */
  plays(seat: Seat): boolean;
  /** Seconds from the opening of a room to its first visit, and from the end of a visit to the next. */
  waits: readonly [first: number, later: number];
  release(room: Room): Fish;
  /** Without this, everybody may catch the boss. */
  mayCatch?(seat: Seat, boss: Fish): boolean;
}

interface Visits {
  dueAt: number;
  boss?: Fish;
  caught?: Fish;
  timers: Timers;
}

/** In a scenario the boss comes after so many seconds, and falls after about so many hits. */
const EASY = { seconds: 12, hits: 12 };

/** A play's boss, who visits each of its rooms by the clock. No wave sweeps it away, and no bomb takes it along. */
export function bossTimetable(kit: Kit, { name, plays, waits: [first, later], release, mayCatch }: BossTimetable) {
  const { world, when, state, cue } = kit;
  const luckOf = state(() => ({ isEasy: false }), { key: 'bossLuck' });
  const byRoom = new WeakMap<Room, Visits>();
  const inSeconds = (seconds: number) => world.clock.now() + seconds * 1000;

  const onHit: HitRule = (seat, { bullet, fish, luck }) => {
    if (mayCatch?.(seat, fish) === false) return;
    const chance = luckOf(seat.player).isEasy ? 1 / EASY.hits : RETURN_RATE / fish.species.worth;
    if (world.dice.chance(luck * chance)) land(seat, bullet, [fish]);
  };

  function advance(room: Room): Visits | undefined {
    const visits = byRoom.get(room);
    if (!visits) return undefined;
    const { boss } = visits;
    if (boss && !room.sea.fish.includes(boss)) {
      const isOver = boss === visits.caught || world.clock.now() >= boss.leavesAt;
      Object.assign(visits, { boss: undefined, dueAt: isOver ? inSeconds(later) : 0 });
    }
    const isDue = !visits.boss && world.clock.now() >= visits.dueAt;
    if (isDue && !room.director.isSweeping && room.sea.frozenMs === 0)
      visits.boss = Object.assign(release(room), { onHit });
    return visits;
  }

  when('enterRoom', seat => {
    const { room, player } = seat;
    if (!plays(seat)) return;
    const dueAt = inSeconds(luckOf(player).isEasy ? EASY.seconds : first);
    const visits = byRoom.get(room) ?? { timers: new Timers(world), dueAt };
    byRoom.set(room, visits);
    visits.timers.cancelAll();
    visits.timers.every(1000, () => advance(room));
  });
  when(
    'caught',
    ({ room }, haul) => {
      const visits = byRoom.get(room);
      if (visits) visits.caught = haul.fish.find(({ fish }) => fish === visits.boss)?.fish ?? visits.caught;
    },
    { robots: true },
  );
  when('leaveRoom', ({ room }) => room.humans.length === 1 && byRoom.get(room)?.timers.cancelAll());

  cue(`call ${name}`, player => {
    const { room } = seatForCue(world, player);
    const visits = advance(room);
    if (!visits) throw new Refusal('It never comes to this room');
    visits.dueAt = 0;
    advance(room);
  });
  cue(`catch ${name}`, player => {
    const seat = seatForCue(world, player);
    const boss = advance(seat.room)?.boss;
    if (!boss) throw new Refusal('Call it first');
    land(seat, { id: 0, multiple: seat.multiple, power: 1 }, [boss]);
  });

  return {
    /** The boss, if it is here, with the milliseconds until it leaves. Otherwise the milliseconds until it comes. */
    statusIn(room: Room): { boss?: Fish; ms: number } {
      const { boss, dueAt = 0 } = advance(room) ?? {};
      return { boss, ms: Math.max(0, (boss?.leavesAt ?? dueAt) - world.clock.now()) };
    },
    /** A scenario's `arrange` calls this. */
    makeEasy: (player: Player) => void (luckOf(player).isEasy = true),
  };
}
