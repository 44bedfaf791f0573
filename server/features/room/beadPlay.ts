import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';
import { payPlayWin } from '../../families/playWin';
import { mayBeginPlay } from '../../room/Haul';
import type { Seat } from '../../room/Seat';
import { seatForCue } from '../../scenarios/Scenario';

const BEADS = 5;
/** What a bead pays, as a multiple. Five beads pay about the fish's worth. */
const MULTIPLES = [
  { value: 20, weight: 30 },
  { value: 30, weight: 25 },
  { value: 50, weight: 20 },
  { value: 80, weight: 14 },
  { value: 120, weight: 6 },
  { value: 200, weight: 3 },
  { value: 300, weight: 2 },
];
/** The latest end of a play. It is longer than the whole show. */
const DEADLINE_MS = 60_000;
/** By then, a client that is back has reported again that its play is over, if the lost line swallowed the report. */
const SAID_AGAIN_MS = 1500;

/** The monk's catch pays through his five beads: when the client closes the play, the player leaves, or time is up. */
export const beadPlay = feature('beadPlay', ({ world, when, onPlayer, cue }) => {
  const owed = new WeakMap<Player, { seat: Seat; won: number; rate: number[] }>();

  function pay(player: Player, play = owed.get(player)): void {
    if (!play || owed.get(player) !== play) return;
    owed.delete(player);
    play.seat.holds.release('table');
    payPlayWin(play.seat, play.won, FISHNAMETYPE.LZS);
    player.pushBelongings();
  }

  function show(seat: Seat): void {
    const play = owed.get(seat.player);
    if (play)
      seat.push(CmdCode.SEASON_ROOM_LZS_SCORE, buildProto.LzsScoreInfoResp, { rate: play.rate, score: play.won });
  }

  function begin(seat: Seat, multiple: number): void {
    pay(seat.player);
    seat.holds.take('table');
    const rate = Array.from({ length: BEADS }, () => world.dice.weighted(MULTIPLES).value);
    const play = { seat, rate, won: multiple * rate.reduce((sum, value) => sum + value, 0) };
    owed.set(seat.player, play);
    world.timers.after(DEADLINE_MS, () => pay(seat.player, play));
    show(seat);
  }

  when('catching', (seat, haul) => {
    const [caught] = haul.fish;
    if (caught.fish.species.kind !== FISHNAMETYPE.LZS || !mayBeginPlay(seat, haul)) return;
    caught.score = 0;
    begin(seat, haul.bullet.multiple);
  });
  when('leaveRoom', ({ player }) => pay(player));
  // The client may have lost the play with its line. One that still plays ignores the second call.
  when('enterRoom', seat => world.timers.after(SAID_AGAIN_MS, () => show(seat)));
  onPlayer(CmdCode.SEASON_ROOM_LZS_AWARD, {}, ({ player }) => pay(player));
  cue('link the monk’s beads', player => {
    const seat = seatForCue(world, player);
    begin(seat, seat.multiple);
  });
});
