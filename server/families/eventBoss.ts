import { dateTimeText } from '@game/common/days';
import { News } from '@game/common/data/news';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { speciesOf } from '@game/common/fish/species';
import { GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Measure } from '../calendar/Tally';
import { gold } from '../core/markup';
import { Refusal } from '../feature';
import { land, RETURN_RATE } from '../room/catches';
import type { HitRule } from '../room/Haul';
import { type Bullet, stakeOf } from '../room/Magazine';
import type { Room } from '../room/Room';
import { isOrdinary } from '../room/RoomRules';
import type { Fish } from '../room/Sea';
import type { Seat } from '../room/Seat';
import { seatForCue } from '../scenarios/Scenario';
import type { EventKit } from './event';

interface EventBoss {
  /** Names the boss in its cues: "call …", "catch …" and "let others catch …". */
  name: string;
  kind: number;
  /** The push by which it dies in all other rooms. */
  deathCommand: number;
  /** Called for every hit, with what it adds to the player's damage. */
  onDamage?(player: Player, damage: number): void;
}

interface Fight {
  beganAt: number;
  endsAt: number;
  /** The time at which made-up players catch the boss, unless it has left by then. */
  isLostAt: number;
  bosses: Map<Room, Fish>;
}

/** Any half hour of play meets the boss once. */
const EVERY_MS = 30 * 60_000;
const STAY_MS = 120_000;
/** When and where the boss comes and how long it stays, for the event's rules. */
export const BOSS_COMES = `每逢整点与半点现身${ROOMS_IN_WORDS}，每次停留2分钟，被任一玩家捕获后立即离开`;
/** The boss's announcement and entrance take some seconds, so it comes to no room for less time than this. */
const SHORTEST_STAY_MS = 20_000;

/**
 * An event's boss, which comes to all ordinary rooms at once, on every half hour. A hit adds the bullet's multiple to
 * the player's damage. The player who catches the boss ends the fight for everybody.
 */
export function eventBoss(kit: EventKit, { name, kind, deathCommand, onDamage }: EventBoss) {
  const { world, occasion, cue } = kit;
  const damage: Measure = `${kit.name}.damage`;
  let fight = fightFrom(0);

  function fightFrom(beganAt: number): Fight {
    const stay = STAY_MS * world.company.dice(`${kit.name}.boss`, beganAt).between(0.8, 2);
    return { beganAt, endsAt: beganAt + STAY_MS, isLostAt: beganAt + stay, bosses: new Map() };
  }

  const onHit: HitRule = (seat, { bullet, fish, luck }) => {
    const dealt = stakeOf(bullet);
    if (!seat.isRobot) {
      world.tally.add(seat.player, damage, dealt);
      onDamage?.(seat.player, dealt);
    }
    if (world.dice.chance((luck * RETURN_RATE) / fish.species.worth)) bringDown(seat, bullet, fish);
  };

  function bringDown(seat: Seat, bullet: Bullet, boss: Fish): void {
    land(seat, bullet, [boss]);
    fight.bosses.delete(seat.room);
    endFight(seat.player.record.nickname);
  }

  /** Tells everybody who still fires at the boss why it goes. */
  function endFight(catcher: string): void {
    const message = `${gold(catcher)} 捕获了${speciesOf(kind).name}，它已离开所有渔场`;
    for (const [room, boss] of fight.bosses) {
      room.sea.remove(boss);
      for (const { player } of room.humans) {
        player.session?.send(GAMECODE, deathCommand);
        player.push(CmdCode.COORDINATIONSERVER_SERVER_MESSAGE, buildProto.BroadcastNews, {
          messagetype: News.rooms,
          message,
        });
      }
    }
    fight.endsAt = 0;
    fight.bosses.clear();
  }

  function loseToOthers(): void {
    const [{ nickname }] = world.company.some(`${kit.name}.catcher`, 1, fight.beganAt);
    endFight(nickname);
  }

  function visit(room: Room, seconds: number): void {
    if (!isOrdinary(room.kind) || fight.bosses.has(room) || room.director.isSweeping || room.sea.frozenMs > 0) return;
    const boss = room.spawner.releaseBoss({ kind, seconds, pathId: 0, isStanding: true, onHit });
    fight.bosses.set(room, boss);
  }

  function advance(): void {
    const now = world.clock.now();
    const dueAt = now - (now % EVERY_MS);
    if (dueAt > fight.beganAt) fight = fightFrom(dueAt);
    if (!occasion.isOpen() || now >= fight.endsAt) return;
    if (now >= fight.isLostAt) return loseToOthers();
    const left = fight.endsAt - now;
    if (left >= SHORTEST_STAY_MS) for (const { room } of world.rooms.seated) visit(room, left / 1000);
  }

  world.timers.every(1000, advance);

  cue(`call ${name}`, player => {
    seatForCue(world, player);
    loseToOthers();
    fight = fightFrom(world.clock.now());
    advance();
  });
  cue(`catch ${name}`, player => {
    const seat = seatForCue(world, player);
    const boss = fight.bosses.get(seat.room);
    if (!boss) throw new Refusal('Call it first');
    bringDown(seat, { id: 0, multiple: seat.multiple, power: 1 }, boss);
  });
  cue(`let others catch ${name}`, loseToOthers);

  return {
    damage,
    damageOf: (player: Player) => world.tally.count(player, occasion, damage),
    /** The next times at which the boss comes, such as "12:30". Times after the event's end are empty texts. */
    nextTimes(count: number): string[] {
      const now = world.clock.now();
      const next = now - (now % EVERY_MS) + EVERY_MS;
      const times = Array.from({ length: count }, (_, i) => next + i * EVERY_MS);
      return times.map(time => (occasion.goesOnAt(time) ? dateTimeText(time).slice(11, 16) : ''));
    },
  };
}
