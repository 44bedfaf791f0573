import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { JWTB_ENUM } from '@game/common/data/treasureHunt';
import { buildProto, CmdCode, type JuWuTanBaoClickRes } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { takeFullBar } from '../../families/fullBar';
import { feature, Refusal } from '../../feature';
import { withhold } from '../../room/catches';
import { stakeOf } from '../../room/Magazine';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const { GOLD, MERMAN, SKULL, SILVER } = JWTB_ENUM;
const HIT_POINTS = 3;
/** There are as many skulls as hit points, so every hunt ends. */
const CELLS = [GOLD, GOLD, GOLD, GOLD, GOLD, MERMAN, MERMAN, SILVER, SILVER, SKULL, SKULL, SKULL];
/** What a treasure pays, in shots. */
const PAYS: Partial<Record<number, number>> = { [GOLD]: 8, [MERMAN]: 25 };
/** So many shots in the rooms above the newbies' earn a hunt. */
const SHOTS_FOR_HUNT = 6000;
/** A hunt pays about 70 of these shots back, and their hits pay so much less. */
const HUNT_SHARE = 0.012;
const ROOMS = ROOM_KINDS.slice(1).map(({ serverId }) => serverId);

class Hunt {
  private readonly turned: JuWuTanBaoClickRes[] = [];

  constructor(
    private readonly cells: readonly number[],
    private readonly stake: number,
  ) {}

  get won(): number {
    return this.turned.at(-1)?.totalScore ?? 0;
  }

  /** Turns a cell. A cell that is turned already pays nothing more, and after the end every cell is the last skull. */
  turn(pos: number): JuWuTanBaoClickRes {
    const rs = this.cells[pos];
    if (rs === undefined) throw new Refusal('没有这个位置');
    const last = this.turned.at(-1);
    if (last?.hp === 0) return last;
    const hp = last?.hp ?? HIT_POINTS;
    const known = this.turned.find(cell => cell.pos === pos);
    if (known) return { ...known, hp, totalScore: this.won };
    const currentScore = (PAYS[rs] ?? 0) * this.stake;
    const cell = { pos, rs, hp: hp - Number(rs === SKULL), currentScore, totalScore: this.won + currentScore };
    this.turned.push(cell);
    return cell;
  }

  /** Turns all cells that are left, and returns what they add. */
  playOut(): number {
    const before = this.won;
    for (const pos of this.cells.keys()) this.turn(pos);
    return this.won - before;
  }
}

/** Steady fire earns a treasure hunt. Its stake is the average of the shots that have earned it. */
export const treasureHunt = feature('treasureHunt', ({ world, when, onPlayer, state, scenario, cue }) => {
  const progressOf = state(() => ({ shots: 0, stakes: 0 }));
  const hunts = new WeakMap<Player, Hunt>();

  /** Plays the rest of a hunt for the player, and mails him what it wins. */
  function abandon(player: Player): void {
    const rest = hunts.get(player)?.playOut();
    hunts.delete(player);
    if (rest)
      world.post.send(player, {
        title: '巨物探宝奖励',
        content: ['您有一次探宝没有完成，已为您探到以下宝藏。'],
        awards: [score(rest)],
      });
  }

  function grant(seat: Seat, stake: number): void {
    abandon(seat.player);
    hunts.set(seat.player, new Hunt(world.dice.shuffled(CELLS), stake));
    seat.push(CmdCode.JU_WU_TAN_BAO_INFO, buildProto.JuWuTanBaoInfoResp, { hp: HIT_POINTS });
  }

  when('hitting', (seat, hit) => ROOMS.includes(seat.room.placeId) && withhold(hit, HUNT_SHARE));
  when('fire', (seat, shot) => {
    if (!ROOMS.includes(seat.room.placeId)) return;
    const progress = progressOf(seat.player);
    progress.shots++;
    progress.stakes += stakeOf(shot);
  });
  when('caught', seat => {
    const progress = progressOf(seat.player);
    if (progress.shots < SHOTS_FOR_HUNT || seat.instance || !ROOMS.includes(seat.room.placeId)) return;
    grant(seat, takeFullBar(progress, 'shots', SHOTS_FOR_HUNT));
  });
  when('leaveRoom', seat => abandon(seat.player));
  when('logout', abandon);

  onPlayer(
    CmdCode.JU_WU_TAN_BAO_CLICK,
    { request: buildProto.JuWuTanBaoClickReq, reply: buildProto.JuWuTanBaoClickRes },
    ({ player, request, reply }) => {
      const hunt = hunts.get(player);
      if (!hunt) throw new Refusal('探宝已结束');
      const before = hunt.won;
      const cell = hunt.turn(request.pos);
      player.wallet.give(score(hunt.won - before));
      reply(cell);
    },
  );

  scenario('treasureHunt', {
    ...VETERAN,
    about: 'The next catch in a room above the newbies’ brings a treasure hunt',
    arrange: player => Object.assign(progressOf(player), { shots: SHOTS_FOR_HUNT, stakes: SHOTS_FOR_HUNT * 1000 }),
  });
  cue('grant a treasure hunt', player => {
    const seat = seatForCue(world, player);
    grant(seat, seat.multiple);
  });
});
