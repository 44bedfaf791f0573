/*
 * Turns catches into merit and ranks players by it, with a separate board for each cannon room. A
 * catch adds to the tally under its room; the boards, the throne page and the rank page all read
 * that tally, so no scores are stored here. The hired merit assistant adds a bonus, which is
 * counted within the merit and also on its own for display. When the run ends, the final ranks
 * decide the prizes sent.
 */
import { Assistant } from '@game/common/data/league';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { runProgress } from '../../../families/contest';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, silverMissiles } from '../../../families/goods';
import { prizeAt, type Prizes, rank, sendPrize } from '../../../families/rank';
import { Refusal } from '../../../feature';
import { worthOfHaul } from '../../../room/Haul';
import type { Staff } from './assistants';
import { MERIT, MERIT_BONUS } from './goods';

/** By room: the merit that its throne asks for, and what the best rival has. The last throne waits for a player. */
const THRONES = [
  { need: 150_000, best: 900_000 },
  { need: 500_000, best: 1_800_000 },
  { need: 1_000_000, best: 2_800_000 },
  { need: 3_400_000, best: 3_200_000 },
];
/**
 * Tells the client that the player sits in no room with a throne, or has no seat.
 */
const NO_BATTLE = -1;

/**
 * Prizes scale with the grade, which is 1 for the first room and 4 for the fourth. The first row
 * then holds 100 or 400 diamonds, the last one 10 or 40.
 */
const prizesFor = (grade: number): Prizes => [
  [1, silverMissiles(grade), diamonds(100 * grade)],
  [3, brassMissiles(2 * grade), diamonds(50 * grade)],
  [10, brassMissiles(grade), diamonds(20 * grade)],
  [30, diamonds(10 * grade)],
];

/** Catches in the four cannon rooms earn merit, and each of those rooms has a throne. */
export function battle(kit: EventKit, staff: Staff, rule: string): void {
  const { world, occasion } = kit;
  const { tally } = world;

  // Differs from run to run, which gives the boards a new period for each league. It is 0 while
  // there is no run.
  const firstDay = () => occasion.runOf()?.firstDay ?? 0;

  const fronts = ROOM_KINDS.map(({ typeId, serverId, name }, index) => {
    // Matched by position: a room kind without its row in THRONES would throw here, while the
    // league is being set up.
    const { best } = THRONES[index];
    const filter = { rooms: [serverId] };
    const board = rank(kit, {
      key: `throne${typeId}`,
      measure: player => tally.count(player, occasion, MERIT, filter),
      rivals: { count: 29, best, least: best / 40 },
      // The rivals' scores range from a fortieth of the best up to the best, 22,500 to 900,000 in
      // the first room. With 29 of them, the player fills the last of the board's 30 rows.
      progress: () => runProgress(occasion),
      period: firstDay,
      size: 30,
    });
    return { roomType: typeId, serverId, name, filter, board, prizes: prizesFor(index + 1) };
  });

  function announce(player: Player): void {
    const placeId = world.rooms.seatOf(player)?.room.placeId;
    const type = fronts.find(({ serverId }) => serverId === placeId)?.roomType ?? NO_BATTLE;
    player.push(CmdCode.XXLS_FIGHT_OPEN, buildProto.LeagueFightOpen, { type });
  }

  // The room's screen may ask before the player has a seat.
  kit.onPlayer(CmdCode.XXLS_FIGHT_OPEN, {}, ({ player }) => announce(player));
  kit.when('enterRoom', ({ player }) => {
    if (occasion.isOpen(player)) announce(player);
  });

  kit.when('caught', ({ player, room: { kind, placeId } }, haul) => {
    // Compares placeId, which a rented room shares with the hall's room of its kind, so catches
    // there count too.
    if (!occasion.isOpen(player) || !fronts.some(({ serverId }) => serverId === placeId)) return;
    const merit = kind.expRate * worthOfHaul(haul);
    const bonus = Math.round(merit * staff.rateOf(player, Assistant.MERIT));
    // MERIT already contains the bonus, so the two tallies must not be added up. A merit of 30
    // with a rate of 0.1 gives a bonus of 3: 33 go to MERIT and 3 to MERIT_BONUS.
    tally.add(player, MERIT, merit + bonus, { room: placeId });
    tally.add(player, MERIT_BONUS, bonus, { room: placeId });
  });

  kit.when('runEnds', (player, ended) => {
    // The hook also reports the runs of other events.
    if (ended !== occasion) return;
    for (const { name, board, prizes } of fronts)
      sendPrize(world, player, `${name}争霸`, board(player).own?.rank, prizes);
  });

  kit.page(CmdCode.XXLS_FIGHT_PAGE, buildProto.LeagueFightPage, player => ({
    rule,
    totalPower: tally.count(player, occasion, MERIT),
    additionalPower: tally.count(player, occasion, MERIT_BONUS),
    fightMasterList: fronts.map(({ roomType, name, board }, index) => {
      const { need } = THRONES[index];
      // Relies on a board that is never empty, which the rivals see to.
      const [{ avatar, nickname, value }] = board(player).top;
      // A leader below the need holds no throne. With 100,000 in the first room the page shows no
      // name, only the 150,000 asked for.
      return { roomType, roomName: name, ...(value >= need ? { avatar, nickname, power: value } : { power: need }) };
    }),
  }));

  const messages = { request: buildProto.LeagueFightRankPageReq, reply: buildProto.LeagueFightRankPageResp };
  kit.onPlayer(CmdCode.XXLS_FIGHT_RANK, messages, ({ player, request, reply }) => {
    const front = fronts.find(({ roomType }) => roomType === request.roomType);
    if (!front) throw new Refusal('该房间没有争霸');
    const { top, own } = front.board(player);
    reply({
      rankList: top.map(row => ({ ...row, score: row.value, awards: prizeAt(row.rank, front.prizes) })),
      myRank: own?.rank,
      myScore: own?.value,
      additionalPower: tally.count(player, occasion, MERIT_BONUS, front.filter),
    });
  });

  kit.cue(
    'earn league merit',
    (player, merit = 3000) => tally.add(player, MERIT, merit, { room: fronts[0].serverId }),
    'merit',
  );
}
