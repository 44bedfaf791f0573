import { ROOM_HEIGHT, ROOM_WIDTH, trackThrough } from '@game/common/fish/curve';
import { LONG_FISH, ROUTES, trackOfPath } from '@game/common/fish/paths';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode, type Draft, type GameServerFishArrayResp } from '@game/common/proto';
import type { Formation } from './formations';
import type { Room } from './Room';
import { scattered, type School } from './scatter';
import type { Fish } from './Sea';

const CALM_ROUTES = ROUTES.filter(route => route.calm);

const BOSS_PATH = -1;
/** Out of sight on the widest screen. */
const BOSS_OFFSTAGE = 290;
const BOSS_LIVE_SECONDS = 55;
/** Clients announce a boss for this long before it enters, and it needs as long again to swim off. */
const BOSS_WARNING_SECONDS = 5;

/** Puts fish into a room's sea and tells its players of them. */
export class Spawner {
  constructor(private readonly room: Room) {}

  /** One fish on each of the paths, all in one push. */
  release(kind: number, pathIds: readonly number[], speed = speciesOf(kind).speed): Fish[] {
    const species = speciesOf(kind);
    const fishInfo = [];
    const school = [];
    for (const fishpath of pathIds) {
      const track = trackOfPath(fishpath);
      const fish = this.room.sea.add(species, track.length / speed, track);
      school.push(fish);
      fishInfo.push({ ...describe(fish), fishpath, fishspeed: speed, liveSeconds: Math.ceil(track.length / speed) });
    }
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
    return school;
  }

  /** Of a size and a pace that suit the kind. */
  schoolOf(kind: number): School {
    const { dice } = this.room.world;
    const species = speciesOf(kind);
    const count = dice.integer(Math.ceil(species.school / 2), species.school);
    return { species, count, speed: Math.round(species.speed * dice.between(0.88, 1.15)) };
  }

  /** It swims in from an edge, on a route that suits the kind. */
  releaseSchool(kind: number): Fish[] {
    const school = this.schoolOf(kind);
    return this.release(kind, this.lanesFor(school), school.speed);
  }

  /** The schools show up all over the room at once. They travel as walls, whose fish may start anywhere. */
  scatter(schools: readonly School[]): void {
    const { sea, world } = this.room;
    const walls = scattered(schools, world.dice).map(({ species, speed, direction, ways }) => ({
      fishArrayType: buildProto.FishArrayType.FISHARRAYTYPETWO,
      fishDirection: direction,
      fishArray: ways.map(way => {
        const track = trackThrough(way);
        const fish = sea.add(species, track.length / speed, track);
        return { ...describe(fish), fishspeed: speed, fishX: way[0].x, fishY: way[0].y };
      }),
    }));
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISHONEARRAY, buildProto.GameServerFishArrayResp, {
      gameServerFishArrayInfo: walls,
    });
  }

  releaseBoss(kind: number): Fish {
    const { sea, world } = this.room;
    const boss = sea.add(speciesOf(kind), BOSS_LIVE_SECONDS + 2 * BOSS_WARNING_SECONDS);
    const tilt = world.dice.between(-0.35, 0.35);
    const fromLeft = world.dice.chance(0.5);
    // The description goes first: a client that has none half a second after the fish never shows the boss.
    this.room.broadcast(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, {
      fishid: boss.id,
      createAt: Math.round(boss.bornAt),
      liveTime: BOSS_LIVE_SECONDS,
      x: fromLeft ? -BOSS_OFFSTAGE : ROOM_WIDTH + BOSS_OFFSTAGE,
      y: ROOM_HEIGHT / 2,
      angle: ((fromLeft ? 2 * Math.PI : Math.PI) + tilt) % (2 * Math.PI),
    });
    this.room.broadcast(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, {
      fishInfo: [{ ...describe(boss), fishpath: BOSS_PATH, fishspeed: boss.species.speed }],
    });
    return boss;
  }

  /** `command` is that of a plain formation or of a scene change, whose wave delays the fish. */
  releaseFormation(command: number, { groups, seconds }: Formation, delaySeconds = 0): void {
    const message: Draft<GameServerFishArrayResp> = {
      gameServerFishArrayInfo: groups.map(group => ({
        ...group,
        fishArray: group.fishArray.map(member => ({
          ...member,
          ...describe(this.room.sea.add(speciesOf(member.fishType), delaySeconds + seconds)),
        })),
      })),
    };
    this.room.broadcast(command, buildProto.GameServerFishArrayResp, message);
  }

  private lanesFor({ species, count }: School): readonly number[] {
    const [length] = species.size;
    const { dice } = this.room.world;
    if (length >= LONG_FISH) return [dice.pick(CALM_ROUTES).longLane];
    const { lanes } = dice.pick(ROUTES);
    // The leader's neighbours are too close for all but the small fry.
    return length > 80 ? [lanes[0], lanes[3], lanes[4]].slice(0, count) : lanes.slice(0, count);
  }
}

const describe = ({ id, species }: Fish) => ({
  fishid: id,
  fishType: species.kind,
  fishScore: species.worth,
  fishMultiples: species.worth,
});
