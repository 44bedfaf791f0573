import { ROOM_HEIGHT, ROOM_WIDTH, trackThrough } from '@game/common/fish/curve';
import { BOSS_FISH, FISHNAMETYPE } from '@game/common/fish/kinds';
import { LONG_FISH, ROUTES, trackOfPath } from '@game/common/fish/paths';
import { speciesOf } from '@game/common/fish/species';
import {
  buildProto,
  CmdCode,
  type Draft,
  type GameServerBossFishInfo,
  type GameServerFishInfo,
} from '@game/common/proto';
import { range } from '@game/common/range';
import type { Formation } from './formations';
import type { HitRule } from './Haul';
import { Latecomers } from './Latecomers';
import type { Room } from './Room';
import { scattered, type School } from './scatter';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

const CALM_ROUTES = ROUTES.filter(route => route.calm);
const LIVELY_ROUTES = ROUTES.filter(route => !route.calm);

const BOSS_PATH = -1;
/** How far outside a boss starts, in his own lengths. He is announced by then, so he must soon be in sight. */
const BOSS_OFFSTAGE = 0.4;
const BOSS_LIVE_SECONDS = 55;
/** How long clients announce a boss before he enters. He needs as long again to swim off. */
const BOSS_WARNING_SECONDS = 5;
const STANDING_KINDS = new Set<number>([FISHNAMETYPE.PIRATESSHIP, FISHNAMETYPE.LION, FISHNAMETYPE.POSEIDON]);

export interface BossCall {
  kind: number;
  /** How long the boss stays. */
  seconds?: number;
  /** Whether the boss keeps his place, as a big boss to the clients. The ship and the two club bosses always do. */
  isStanding?: boolean;
  /** The path, for kinds that clients take only on a path of the table. */
  pathId?: number;
  /** Fields for the clients' boss information: blood, talks, awards, the delay of the entrance. */
  info?: Draft<GameServerBossFishInfo>;
  onHit?: HitRule;
}

interface BossEntry {
  description: Draft<GameServerBossFishInfo>;
  pathId: number;
}

/** Puts fish into a room's sea and tells its players of them. */
export class Spawner {
  private readonly standing = new WeakMap<Fish, BossEntry>();
  /** The bosses that swim. From the description, clients work out where they are by now. */
  private readonly swimming = new WeakMap<Fish, BossEntry>();

  private readonly latecomers: Latecomers;

  constructor(private readonly room: Room) {
    this.latecomers = new Latecomers(room);
  }

  stop(): void {
    this.latecomers.stop();
  }

  /** Releases one fish on each of the paths, all in one push. `fields` are added to each entry. */
  release(
    kind: number,
    pathIds: readonly number[],
    speed = speciesOf(kind).speed,
    fields?: Draft<GameServerFishInfo>,
  ): Fish[] {
    const species = speciesOf(kind);
    const fishInfo: Draft<GameServerFishInfo>[] = [];
    const school: Fish[] = [];
    for (const fishpath of pathIds) {
      const track = trackOfPath(fishpath);
      const seconds = track.length / speed;
      const fish = this.room.sea.add(species, seconds, track);
      const entry = { ...describe(fish), fishpath, fishspeed: speed, liveSeconds: Math.ceil(seconds), ...fields };
      school.push(fish);
      fishInfo.push(entry);
      this.latecomers.noteOnPath(fish, { entry, seconds });
    }
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
    return school;
  }

  /** A school with a size and a speed that suit the kind. */
  schoolOf(kind: number): School {
    const { dice } = this.room.world;
    const species = speciesOf(kind);
    const count = dice.integer(Math.ceil(species.school / 2), species.school);
    return { species, count, speed: Math.round(species.speed * dice.between(0.88, 1.15)) };
  }

  /** Releases a school. It swims in from an edge, on a route that suits the kind. */
  releaseSchool(kind: number, fields?: Draft<GameServerFishInfo>): Fish[] {
    const school = this.schoolOf(kind);
    return this.release(kind, this.lanesFor(school), school.speed, fields);
  }

  /** Releases schools all over the room at once. They travel as walls, whose fish may start anywhere. */
  scatter(schools: readonly School[]): void {
    const { sea, world } = this.room;
    const walls = scattered(schools, world.dice).map(({ species, speed, direction, ways }) => ({
      fishArrayType: buildProto.FishArrayType.FISHARRAYTYPETWO,
      fishDirection: direction,
      fishArray: ways.map(way => {
        const track = trackThrough(way);
        const fish = sea.add(species, track.length / speed, track);
        const entry = { ...describe(fish), fishspeed: speed, fishX: way[0].x, fishY: way[0].y };
        this.latecomers.noteStraight(fish, { direction, entry });
        return entry;
      }),
    }));
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, {
      gameServerFishArrayInfo: walls,
    });
  }

  /** Releases any kind, as a boss or as a school. */
  releaseKind(kind: number): Fish[] {
    return BOSS_FISH.has(kind) ? [this.releaseBoss({ kind })] : this.releaseSchool(kind);
  }

  releaseBoss(call: BossCall): Fish {
    const { sea, world, humans } = this.room;
    const { kind, seconds = BOSS_LIVE_SECONDS, pathId = BOSS_PATH, info, onHit } = call;
    const { isStanding = STANDING_KINDS.has(kind) } = call;
    const delayMs = info?.fishOutDelay ?? 0;
    const species = speciesOf(kind);
    const boss = sea.add(species, delayMs / 1000 + (isStanding ? seconds : secondsToSwim(seconds)));
    boss.onHit = onHit;
    // Clients time the boss's stay from his entrance, and a freeze doesn't lengthen it for them.
    boss.keepsTime = isStanding && pathId !== BOSS_PATH;
    const tilt = world.dice.between(-0.35, 0.35);
    const fromLeft = world.dice.chance(0.5);
    const offstage = BOSS_OFFSTAGE * species.size[0];
    const description = {
      fishid: boss.id,
      fishType: kind,
      isBig: isStanding,
      createAt: Math.round(boss.bornAt),
      liveTime: Math.ceil(seconds + (isStanding ? delayMs / 1000 : 0)),
      x: fromLeft ? -offstage : ROOM_WIDTH + offstage,
      y: ROOM_HEIGHT / 2,
      angle: ((fromLeft ? 2 * Math.PI : Math.PI) + tilt) % (2 * Math.PI),
      ...info,
    };
    if (isStanding) this.standing.set(boss, { description, pathId });
    else this.swimming.set(boss, { description, pathId });
    for (const seat of humans) showBoss(seat, boss, { description, pathId });
    return boss;
  }

  isStanding(fish: Fish): boolean {
    return this.standing.has(fish);
  }

  /** Shows a player the fish that have come without him, each where it is by now. */
  show(seat: Seat, bornSince = -Infinity): void {
    for (const [boss, entry] of this.standingNow()) if (boss.bornAt >= bornSince) showBoss(seat, boss, entry);
    for (const [boss, entry] of this.swimmingNow())
      if ((entry.description.createAt ?? 0) >= bornSince) showBoss(seat, boss, entry);
    this.latecomers.show(
      seat,
      this.room.sea.fishInCommon.filter(({ bornAt }) => bornAt >= bornSince),
    );
  }

  /** Lets the bosses enter again that were swept off the screens. A player may have paid a lamp for one. */
  bringBackBosses(): void {
    const now = this.room.world.clock.now();
    for (const [boss, { pathId, description }] of this.swimmingNow()) {
      boss.leavesAt = now + secondsToSwim(description.liveTime ?? 0) * 1000;
      this.swimming.set(boss, { pathId, description: { ...description, createAt: Math.round(now - boss.frozenMs) } });
    }
    for (const seat of this.room.humans) for (const [boss, entry] of this.swimmingNow()) showBoss(seat, boss, entry);
  }

  /** Clients time a ship's leaving by its description, so they need a new one when the ship stays longer. */
  redescribeStandingBosses(): void {
    for (const [, { description }] of this.standingNow()) {
      this.room.broadcast(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, description);
    }
  }

  /** The standing bosses, described as if they came now, with the time that they have left. */
  private standingNow(): [Fish, BossEntry][] {
    const now = Math.round(this.room.world.clock.now());
    return this.room.sea.fish.flatMap((boss): [Fish, BossEntry][] => {
      const entry = this.standing.get(boss);
      const time = { createAt: now, fishOutDelay: 0, liveTime: Math.ceil((boss.leavesAt - now) / 1000) };
      return entry ? [[boss, { ...entry, description: { ...entry.description, ...time } }]] : [];
    });
  }

  /** The swimming bosses, described as they came. */
  private swimmingNow(): [Fish, BossEntry][] {
    return this.room.sea.fish.flatMap((boss): [Fish, BossEntry][] => {
      const entry = this.swimming.get(boss);
      const createAt = (entry?.description.createAt ?? 0) + boss.frozenMs;
      return entry ? [[boss, { ...entry, description: { ...entry.description, createAt } }]] : [];
    });
  }

  /** Opens a scene. Its fish set out after the wave that brings them. */
  releaseFormation({ groups, seconds }: Formation, waveSeconds: number): void {
    const told = groups.map(group => ({
      ...group,
      fishArray: group.fishArray.map(member => ({
        ...member,
        ...describe(this.room.sea.add(speciesOf(member.fishType), waveSeconds + seconds)),
      })),
    }));
    this.latecomers.noteFormation({ groups: told, delayMs: waveSeconds * 1000 });
    this.room.broadcast(CmdCode.GAMESERVER_PUSHCHANGESCENE, buildProto.GameServerFishArrayResp, {
      gameServerFishArrayInfo: told,
    });
  }

  /** Releases small fish that follow each other. Clients let the last one of the list set out first. */
  releaseFile({ species, speed, count }: School): void {
    const [fishArrayPath] = this.room.world.dice.pick(LIVELY_ROUTES).lanes;
    const seconds = trackOfPath(fishArrayPath).length / speed;
    const fishArray = range(1, count).map(place => {
      const wait = (species.size[0] * (count + 1 - place)) / speed;
      const fish = this.room.sea.add(species, wait + seconds);
      const member = { ...describe(fish), fishspeed: speed };
      this.latecomers.noteOnPath(fish, { entry: { ...member, fishpath: fishArrayPath }, seconds });
      return member;
    });
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, {
      gameServerFishArrayInfo: [{ fishArrayType: buildProto.FishArrayType.FISHARRAYTYPEONE, fishArrayPath, fishArray }],
    });
  }

  private lanesFor({ species, count }: School): readonly number[] {
    const [length] = species.size;
    const { dice } = this.room.world;
    if (length >= LONG_FISH) return [dice.pick(CALM_ROUTES).longLane];
    const { lanes } = dice.pick(ROUTES);
    // The paths next to the leader's are too close for larger fish.
    return length > 80 ? [lanes[0], lanes[3], lanes[4]].slice(0, count) : lanes.slice(0, count);
  }
}

const secondsToSwim = (liveTime: number) => liveTime + 2 * BOSS_WARNING_SECONDS;

const describe = ({ id, species }: Fish) => ({
  fishid: id,
  fishType: species.kind,
  fishScore: species.worth,
  fishMultiples: species.worth,
  maxFishMultiple: species.worth,
});

/** Describes a boss, and then shows him. A client without a description half a second later never shows him. */
function showBoss(seat: Seat, boss: Fish, { description, pathId }: BossEntry): void {
  seat.push(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, description);
  seat.push(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, {
    fishInfo: [
      { ...describe(boss), fishpath: pathId, fishspeed: boss.species.speed, liveSeconds: description.liveTime },
    ],
  });
}
