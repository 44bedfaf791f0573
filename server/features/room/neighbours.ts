import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import { feature } from '../../feature';
import { isContest } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { showRuns } from '../gear/skills';

/** Shots and catches tell of the purse anyway, so a change is told only if no other follows within this time. */
const PAUSE_MS = 1000;

const LOOKS_AGAIN_MS = 1000;

/** What a seat's panel shows of its player beside the purse. */
const looksOf = ({ record: { nickname, faceId, vip } }: Player) => [nickname, faceId, vip].join();

/**
 * Shows the other seat a new name, head or badge, and a purse that has changed without a shot, as by a level's award.
 * The purse is told by a catch without fish.
 */
export const neighbours = feature('neighbours', ({ when, world }) => {
  const waits = new WeakMap<Player, Timer>();
  const shown = new WeakMap<Seat, string>();

  function showAgain(seat: Seat): void {
    const { opposite } = seat;
    const [before, now] = [shown.get(seat), looksOf(seat.player)];
    shown.set(seat, now);
    // A player who is in an instance asks for the other seat when he comes back.
    if (before === undefined || before === now || !opposite || opposite.instance) return;
    opposite.push(CmdCode.GAME_USER_INFO, buildProto.GameServerEnterRoomResp, seat.describe());
    // The client has built the seat anew, without the skills that its player has begun.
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
    // In a contest the room's own score pays for the shots, and not the purse.
    if (id !== PropId.SCORE || !seat?.opposite || seat.opposite.isRobot || isContest(seat.room.kind)) return;
    waits.get(player)?.cancel();
    waits.set(
      player,
      world.timers.after(PAUSE_MS, () => tell(player)),
    );
  });
});
