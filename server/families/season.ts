import { DAY_MS } from '@game/common/days';
import type { MessageType, Draft } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { SeasonSpan } from '../calendar/Occasion';
import type { World } from '../core/World';
import type { Kit } from '../feature';
import type { Room } from '../room/Room';
import type { Seat } from '../room/Seat';

/** The junior and the senior room of the running season. */
export const SEASON_ROOMS = [
  {
    typeId: 7,
    serverId: 701,
    name: '赛季初级场',
    minScore: 0,
    multiples: [10, 20, 50, 100, 200, 300, 500, 800, 1000, 2000],
    expRate: 1.5,
  },
  {
    typeId: 7,
    serverId: 702,
    name: '赛季高级场',
    minScore: 100_000,
    multiples: [1000, 2000, 3000, 5000, 8000, 10_000, 20_000, 30_000, 50_000, 100_000],
    expRate: 3,
  },
];

export const SEASON_ROOM_IDS = SEASON_ROOMS.map(({ serverId }) => serverId);

export const isSeasonRoom = ({ kind }: Room): boolean => SEASON_ROOM_IDS.includes(kind.serverId);

/** A kit for what belongs to the running season: it refuses after the season, and starts afresh with the next. */
export interface SeasonKit extends Kit {
  occasion: SeasonSpan;
  /** A command without a body. */
  page<Reply>(command: number, reply: MessageType<Reply>, build: (player: Player) => NoInfer<Draft<Reply>>): void;
  /** Lights the dot of a play's entrance or of a tab of the activity centre, while its season runs. */
  dot(name: string, isDue: (player: Player) => boolean): void;
  /** Whether the seat is in a room of one of these seasons. */
  isAtSea(seat: Seat): boolean;
}

/** The kit of the seasons with these ids, or of every season when none is given. */
export function seasonKit(owner: Kit, ...ids: number[]): SeasonKit {
  const occasion = owner.world.calendar.seasonSpan(...ids);
  const kit = owner.during(occasion);
  return {
    ...kit,
    occasion,
    page(command, type, build) {
      kit.onPlayer<undefined, unknown>(command, { reply: type }, ({ player, reply }) => reply(build(player)));
    },
    dot: (name, isDue) =>
      kit.when('seasonDots', (dots, player) => {
        if (occasion.isOpen(player)) dots[name] = isDue(player);
      }),
    isAtSea: ({ room, player }) => isSeasonRoom(room) && occasion.isOpen(player),
  };
}

/** The pack of the season's gift shop that speeds up the pass. */
export const SEASON_VIP_PACK = '408100';

/** The player's level on the pass of the running season. */
export function seasonLevelOf({ hooks }: World, player: Player): number {
  const answer = { level: 1 };
  hooks.emit('seasonLevel', answer, player);
  return answer.level;
}

/** The share of their final scores that the season's made-up players have by now. They begin with `atFirst`. */
export function seasonProgress(season: SeasonSpan, atFirst: number): number {
  const wholeMs = (season.runOf()?.days ?? 1) * DAY_MS;
  return 1 - ((1 - atFirst) * season.secondsLeft() * 1000) / wholeMs;
}
