import type { Award } from '@game/common/data/props';
import { DAY_MS, firstDayOfWeek, startOfDay } from '@game/common/days';
import type { MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Field } from '../company/Company';
import type { Kit } from '../feature';
import type { Seat } from '../room/Seat';
import { allowance } from './allowance';
import { prizeAt, type Prizes, rank, sendPrize } from './rank';

/** How often the client asks for the badge of a cannon room's entrance. */
export const BADGE_POLL_MS = 10_000;

/** Clients expect a play in these rooms unless they are told that there is none. */
const PLAYS_OFF = { 百: 0, 千: 0, 万: 0 };

/** Switches on the entrance panel of rooms whose name begins with that character. Returns the test for their seats. */
export function roomPlay({ when }: Kit, room: string): (seat: Seat) => boolean {
  when('configure', config => {
    config.feature_playerRankList = 1;
    config.NEWROOMGAMES = { ...PLAYS_OFF, ...(config.NEWROOMGAMES as object), [room]: 1 };
  });
  return seat => seat.room.kind.name.startsWith(room);
}

/** A cannon room's surprise gift. Returns the flag that says whether today's gift is still due. */
export function dailyGift(
  kit: Kit,
  command: number,
  type: MessageType<{ awards: Award[] }>,
  awards: Award[],
): (player: Player) => number {
  const gift = allowance(kit, { key: 'dailyGift', per: 'day', awardsOf: () => awards });
  kit.onPlayer(command, { reply: type }, ({ player, reply }) => reply({ awards: gift.take(player) }));
  return player => Number(gift.isDue(player));
}

interface PlayRank {
  /** The board's name in the mail. Each board of a play has another one. */
  title: string;
  per: 'day' | 'week';
  measure(player: Player): number;
  /** What the made-up players have reached when the period ends. */
  rivals: Field;
  /** With a last tier up to `Infinity`, everybody with a value has a place and a prize, though he may not be listed. */
  prizes: Prizes;
  /** Called with the player's final place, instead of mailing its prize. */
  settle?(player: Player, place: number): void;
}

/** The share of their final values that the rivals have when a period begins. */
const HEAD_START = 0.3;

/** A play's board of the day or the week, whose prizes come by mail. */
export function playRank(kit: Kit, { title, per, measure, rivals, prizes, ...rest }: PlayRank) {
  const { world } = kit;
  const { settle = (player, place) => sendPrize(world, player, title, place, prizes) } = rest;
  const period = () => (per === 'day' ? world.today() : firstDayOfWeek(world.today()));
  const elapsed = () => (world.calendar.now() - startOfDay(period())) / (DAY_MS * (per === 'day' ? 1 : 7));
  const progress = () => HEAD_START + (1 - HEAD_START) * elapsed();
  const board = rank(kit, { key: title, measure, rivals, period, progress });

  /** The player's place, or 0 when he is not listed. Clients keep this number as a marker and send it back. */
  const placeOf = (player: Player) => (measure(player) > 0 ? Math.max(0, page(player).own.rank) : 0);

  kit.when(per === 'day' ? 'dayEnds' : 'weekEnds', () => {
    for (const player of world.accounts.players) settle(player, placeOf(player));
  });

  /** The listed rows, and the player's own row, whose rank is -1 while he is not listed. */
  function page(player: Player) {
    const { top, own } = board(player);
    const withAwards = (row: (typeof top)[number]) => ({ ...row, awards: prizeAt(row.rank, prizes) });
    const unlisted = { rank: -1, nickname: player.record.nickname, value: measure(player), awards: [] as Award[] };
    const isPlaced = own && own.rank <= Math.max(top.length, ...prizes.map(([lastPlace]) => lastPlace));
    return { rows: top.map(withAwards), own: isPlaced ? withAwards(own) : unlisted };
  }

  /** Whether the player stands higher than when he got that marker. If so, a red point shows. */
  function hasClimbed(player: Player, marker: number): boolean {
    const place = placeOf(player);
    return place > 0 && (marker <= 0 || place < marker);
  }

  return { page, placeOf, hasClimbed, leaders: () => board().top };
}
