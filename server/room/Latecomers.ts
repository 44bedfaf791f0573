import {
  buildProto,
  CmdCode,
  type Draft,
  type GameServerArrayFish,
  type GameServerFishArrayInfo,
  type GameServerFishInfo,
} from '@game/common/proto';
import { Timers } from '../core/Timers';
import type { Room } from './Room';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** Fish that are shown late are off by a twentieth of a second at most. */
const STEP_MS = 100;

/** A fish on one of the table's paths, as the clients are told of it, and the time that its whole way takes. */
interface OnPath {
  entry: Draft<GameServerFishInfo>;
  seconds: number;
}

/** A fish that swims straight on, as the clients are told of it. */
interface Straight {
  direction: number;
  entry: Draft<GameServerArrayFish>;
}

/** The fish that open a scene, as the clients are told of them. */
interface Formation {
  groups: readonly (Omit<Draft<GameServerFishArrayInfo>, 'fishArray'> & {
    fishArray: (Draft<GameServerArrayFish> & { fishid: number })[];
  })[];
  /** How long the wave takes that brings them. */
  delayMs: number;
}

/** Shows players who sit down or come back the fish that swim already, each where it is by now. */
export class Latecomers {
  private readonly onPaths = new WeakMap<Fish, OnPath>();
  private readonly straight = new WeakMap<Fish, Straight>();
  private formation?: Formation;
  private readonly timers: Timers;

  constructor(private readonly room: Room) {
    this.timers = new Timers(room.world);
  }

  stop(): void {
    this.timers.cancelAll();
  }

  noteOnPath(fish: Fish, way: OnPath): void {
    this.onPaths.set(fish, way);
  }

  noteStraight(fish: Fish, way: Straight): void {
    this.straight.set(fish, way);
  }

  noteFormation(formation: Formation): void {
    this.formation = formation;
  }

  show(seat: Seat, school: readonly Fish[]): void {
    this.showStraight(seat, school);
    this.showFormation(seat, school);
    const now = this.room.world.clock.now();
    const due = new Map<number, Fish[]>();
    for (const fish of school) {
      const way = this.onPaths.get(fish);
      if (!way) continue;
      const wait = waitOf(fish.leavesAt - now, way.seconds * 1000);
      due.set(wait, [...(due.get(wait) ?? []), fish]);
    }
    for (const [wait, group] of due) this.timers.after(wait, () => this.showOnPaths(seat, group));
  }

  private showOnPaths(seat: Seat, school: readonly Fish[]): void {
    const { seats, sea, world } = this.room;
    const fishInfo = school.flatMap(fish => {
      const way = sea.find(fish.id) && this.onPaths.get(fish);
      return way ? [{ ...way.entry, liveSeconds: Math.round((fish.leavesAt - world.clock.now()) / 1000) }] : [];
    });
    if (fishInfo.length > 0 && seats[seat.chair] === seat)
      seat.push(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
  }

  /** The whole formation is shown, since a fish's way depends on its place in it. Under the wave this has to wait. */
  private showFormation(seat: Seat, school: readonly Fish[]): void {
    const { formation, room } = this;
    const ids = new Set(formation?.groups.flatMap(({ fishArray }) => fishArray.map(({ fishid }) => fishid)));
    const here = new Map(school.filter(({ id }) => ids.has(id)).map(fish => [fish.id, fish]));
    const [first] = here.values();
    if (!formation || !first || room.seats[seat.chair] !== seat) return;
    const ageMs = Math.round(room.sea.ageOf(first) - formation.delayMs);
    if (ageMs < 0) return void this.timers.after(-ageMs, () => this.showFormation(seat, room.sea.fishInCommon));
    const gameServerFishArrayInfo = formation.groups.map(group => ({
      ...group,
      fishArray: group.fishArray.map(member => (here.has(member.fishid) ? member : { ...member, fishid: undefined })),
    }));
    seat.push(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, {
      gameServerFishArrayInfo,
      ageMs,
    });
  }

  /** These fish travel as walls, whose fish may start anywhere. */
  private showStraight(seat: Seat, school: readonly Fish[]): void {
    const walls = school.flatMap(fish => {
      const [way, place] = [this.straight.get(fish), this.room.sea.positionOf(fish)];
      if (!way || !place) return [];
      const entry = { ...way.entry, fishX: Math.round(place.x), fishY: Math.round(place.y) };
      const fishArrayType = buildProto.FishArrayType.FISHARRAYTYPETWO;
      return [{ fishArrayType, fishDirection: way.direction, fishArray: [entry] }];
    });
    const message = { gameServerFishArrayInfo: walls };
    if (walls.length > 0) seat.push(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, message);
  }
}

/**
 * How long a fish on a path must wait until it is shown. Its time left is told in whole seconds, so it waits until that
 * is exact. The last fish of a file have yet to set out.
 */
function waitOf(leftMs: number, wholeWayMs: number): number {
  const untilStart = Math.max(0, leftMs - wholeWayMs);
  return Math.round((untilStart + ((leftMs - untilStart) % 1000)) / STEP_MS) * STEP_MS;
}
