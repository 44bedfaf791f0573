import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import { feature } from '../../feature';
import { isContest } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { showRuns } from '../gear/skills';

/** Shots and catches tell of the purse by themselves, so only the last change before such a pause is told. */
const PAUSE_MS = 1000;

const LOOKS_AGAIN_MS = 1000;

/** What a seat's panel shows of its player beside the purse. */
const looksOf = ({ record: { nickname, faceId, vip } }: Player) => [nickname, faceId, vip].join();

/**
 * The other seat sees a new name, head or badge, and a purse that changes without a shot too, as by a level's award: a
 * catch of no fish tells of it.
 */
export const neighbours = feature('neighbours', ({ when, world }) => {
  const waits = new WeakMap<Player, Timer>();
  const shown = new WeakMap<Seat, string>();

  function showAgain(seat: Seat): void {
    const { opposite } = seat;
    const [before, now] = [shown.get(seat), looksOf(seat.player)];
    shown.set(seat, now);
    // Whoever fights in an instance asks for the other seat as he comes back.
    if (before === undefined || before === now || !opposite || opposite.instance) return;
    opposite.push(CmdCode.GAME_USER_INFO, buildProto.GameServerEnterRoomResp, seat.describe());
    // The client has built the seat anew.
    showRuns(opposite);
  }

  when('enterRoom', showAgain);
  world.timers.every(LOOKS_AGAIN_MS, () => world.rooms.seated.forEach(showAgain));

  function tell(player: Player): void {
    const seat = world.rooms.seatOf(player);
    seat?.opposite?.push(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, buildProto.GameServerFishCatchFishResp, {
      charid: seat.chair,
      fishscore: player.wallet.score,
      exp: player.record.experience,
    });
  }

  when('walletChanged', (player, _way, { id }) => {
    const seat = world.rooms.seatOf(player);
    // A room with scores of its own pays its shots from no purse.
    if (id !== PropId.SCORE || !seat?.opposite || seat.opposite.isRobot || isContest(seat.room.kind)) return;
    waits.get(player)?.cancel();
    waits.set(
      player,
      world.timers.after(PAUSE_MS, () => tell(player)),
    );
  });
});
