import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { awardName } from '../../../families/awards';
import { takeEntryFee } from '../../../families/entryFee';
import { prizeAt } from '../../../families/rank';
import { type Kit, Refusal } from '../../../feature';
import { contestScoreOf } from '../../../room/Haul';
import { turnedAway } from '../../../room/RoomRules';
import type { Seat } from '../../../room/Seat';
import { Heat } from './Heat';
import { beansToFight, MULTIPLE, type Plan } from './plans';

/** The class that these matches have in the messages. */
export const CLASS = 1;
const SERVER_ID = 502;
/** The time from the call to the start. It is shorter once everybody sits. */
const CALL_MS = 30_000;
const SEATED_MS = 8000;
/** For so long after the first enrolment, the last place is kept for a friend. */
const FRIEND_MS = 20_000;
/** How many rows the board has. */
const LEADERS = 4;
/** The time in which the last bullets land. */
const SETTLING_MS = 2500;

const callOf = ({ plan, msToEnd }: Heat) => ({
  serverId: SERVER_ID,
  name: plan.name,
  millionSencondsToEnd: Math.round(msToEnd),
  classifyType: CLASS,
  matchType: plan.type,
});

function closingWords(hasScored: boolean, awards: readonly Award[]): string {
  if (!hasScored) return '本场没有得分，不计名次';
  return awards.length > 0 ? '奖励已发放，特发此状以资鼓励' : '感谢参赛，期待您的下一场';
}

/** Runs the heats from the first enrolment to the prizes, and the room in which they are fought. */
export function runHeats({ when, state, world }: Kit) {
  const { rooms, clock } = world;
  const heats = new Set<Heat>();
  /** The fee is saved with the player, since a heat ends with the server. Then he gets it back. */
  const stakeOf = state(() => ({ fee: [] as Award[] }));
  let lastId = 0;

  const heatOf = (player: Player) => [...heats].find(heat => heat.players.has(player));
  const openHeat = (plan: Plan) => [...heats].find(heat => heat.plan === plan && !heat.isCalled);
  const heatAt = (seat: Seat) => [...heats].find(({ id }) => seat.room.kind === room && seat.room.party === id);
  const seatsOf = (heat: Heat) => rooms.seatsIn(room).filter(seat => seat.room.party === heat.id);
  const isSeated = (player: Player) => rooms.seatOf(player)?.room.kind === room;
  const robotIds = (heat: Heat) => seatsOf(heat).flatMap(seat => seat.room.robot?.seat.player.id ?? []);

  const room = rooms.open({
    typeId: 6,
    serverId: SERVER_ID,
    name: '比赛场',
    minScore: 0,
    multiples: [MULTIPLE],
    expRate: 1,
    robots: false,
    partyOf: player => heatOf(player)?.id ?? 0,
    waves: { hasFormations: () => false },
    admit(player) {
      if (!heatOf(player)?.isCalled) throw turnedAway('比赛尚未开始或已经结束');
    },
    isOver: seat => (heatAt(seat)?.msToEnd ?? 0) <= 0,
    load: (seat, shot) => (shot.isBarred ||= !heatAt(seat)?.isRunning),
    settle(seat, haul) {
      const heat = heatAt(seat);
      // Bullets that were fired in time may land after the end.
      const counts = heat?.isRunning || (heat?.hasStarted && !haul.right);
      haul.reply.fishwinscore = heat?.add(seat.player.id, counts ? contestScoreOf(seat, haul) : 0);
    },
  });

  function refund(player: Player): void {
    player.wallet.give(...stakeOf(player).fee.splice(0));
    player.pushBelongings();
  }

  function tellTime(heat: Heat, seats = seatsOf(heat)): void {
    const delay = Math.ceil((heat.startsAt - clock.now()) / 1000);
    const sustain = Math.min(heat.plan.seconds, Math.floor(heat.msToEnd / 1000));
    for (const seat of seats) {
      seat.push(CmdCode.GAME_MATCH_QUERY_START_TIME, buildProto.GameServerQueryMatchStartResp, { delay, sustain });
    }
  }

  /** Tells each seat the leaders and everybody at its table, since its board shows the totals of both seats. */
  function tellLeaders(heat: Heat): void {
    const { standings } = heat;
    for (const seat of seatsOf(heat)) {
      const table = seat.room.seats.map(each => each?.player.id);
      const NBperson = standings.filter(({ userId }, place) => place < LEADERS || table.includes(userId));
      const order = heat.placeOf(seat.player);
      seat.push(CmdCode.GAME_SERVER_MATCH_WIN_SCORE, buildProto.GameServerMatchWinScoreResp, { NBperson, order });
    }
  }

  function call(heat: Heat, players: Iterable<Player>): void {
    for (const player of players)
      player.push(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp, callOf(heat));
  }

  /** Calls those again who aren't there. They have paid, and the first call may have come while they were fishing. */
  function callAbsent(heat: Heat): void {
    if (heat.hasCalledAgain) return;
    heat.hasCalledAgain = true;
    call(
      heat,
      [...heat.players].filter(player => !isSeated(player)),
    );
  }

  function fill(heat: Heat): void {
    const isKeptForFriend = heat.players.size === 1 && clock.now() < heat.openedAt + FRIEND_MS;
    if (heat.entrants.length < heat.plan.places - Number(isKeptForFriend)) heat.addRival();
    if (heat.entrants.length < heat.plan.places) return;
    heat.startsAt = clock.now() + CALL_MS;
    call(heat, heat.players);
  }

  function drop(heat: Heat): void {
    heat.timers.cancelAll();
    heats.delete(heat);
  }

  /** Pays an entrant. If he isn't there to see how the heat has ended, he is told by mail. */
  function reward(heat: Heat, player: Player, seat?: Seat): void {
    const { name, prizes } = heat.plan;
    const order = heat.placeOf(player);
    const normal = heat.hasScored(player);
    const awards = normal ? prizeAt(order, prizes) : [];
    stakeOf(player).fee = [];
    player.wallet.give(...awards);
    player.pushBelongings();
    const prizedesp = awards.map(awardName).join(' ');
    const won = awards.length > 0 ? [`恭喜您获得第${order}名：${prizedesp}`] : [];
    const content = [`您报名的${name}已经结束。`, ...won, closingWords(normal, awards)];
    const write = () => world.post.send(player, { title: name, content });
    if (!seat?.isPresent) return write();
    seat.push(CmdCode.GAME_SERVER_MATCH_OVER_SCORE, buildProto.GameServerMatchOverScoreResp, {
      normal,
      order,
      bottom: closingWords(normal, awards),
      prizedesp,
    });
    player.unlessHeard(write);
  }

  function finish(heat: Heat): void {
    drop(heat);
    const seats = seatsOf(heat);
    for (const player of heat.players) {
      const seat = seats.find(each => each.player === player);
      reward(heat, player, seat);
      if (seat) rooms.leave(player);
    }
  }

  function tick(heat: Heat): void {
    if (!heat.isCalled) return fill(heat);
    if (heat.msToEnd <= -SETTLING_MS) return finish(heat);
    if (heat.isRunning) {
      callAbsent(heat);
      heat.playRivals(robotIds(heat));
    }
    tellLeaders(heat);
  }

  function newHeat(plan: Plan): Heat {
    const heat = new Heat(++lastId, plan, world);
    heats.add(heat);
    heat.timers.every(1000, () => tick(heat));
    return heat;
  }

  when('login', player => {
    const heat = heatOf(player);
    const lost = heat ? [] : stakeOf(player).fee.splice(0);
    if (lost.length > 0)
      world.post.send(player, { title: '比赛取消', content: ['您报名的比赛未能完成，报名费已退还。'], awards: lost });
    if (heat?.isCalled)
      player.push(CmdCode.LOGINSERVER_MATCH_BEGIN_PULL, buildProto.LoginServerUserLoginMatchPullResp, {
        lst: [callOf(heat)],
      });
  });
  when('enterRoom', seat => {
    const heat = heatAt(seat);
    if (!heat) return;
    if (seatsOf(heat).length === heat.players.size) heat.startsAt = Math.min(heat.startsAt, clock.now() + SEATED_MS);
    const rival = heat.rivals.find(({ userId }) => !robotIds(heat).includes(userId));
    if (rival && !seat.opposite) seat.room.seatRobot(rival);
    tellTime(heat, heat.hasStarted ? [seat] : undefined);
    tellLeaders(heat);
  });

  return {
    heatOf,
    openHeat,

    /** Takes the fee and adds the player to a heat. Returns false if he is in one already. */
    enrol(player: Player, plan: Plan): boolean {
      if (heatOf(player)) return false;
      takeEntryFee(player, plan.fee, beansToFight(plan));
      stakeOf(player).fee = [...plan.fee];
      const open = openHeat(plan);
      const heat = open && open.entrants.length < plan.places ? open : newHeat(plan);
      heat.players.add(player);
      player.pushBelongings();
      return true;
    },

    /** Returns false if the player isn't in such a match, sits in its room, or has points that may win a prize. */
    withdraw(player: Player, type: number): boolean {
      const heat = heatOf(player);
      if (heat?.plan.type !== type || heat.hasScored(player) || isSeated(player)) return false;
      heat.players.delete(player);
      if (heat.players.size === 0) drop(heat);
      if (heat.hasStarted) stakeOf(player).fee = [];
      refund(player);
      return true;
    },

    shorten(player: Player, secondsLeft: number): void {
      const heat = heatOf(player);
      if (!heat?.isCalled) throw new Refusal('Enrol in a match and wait for its call');
      heat.startsAt = clock.now() - 1000 * Math.max(0, heat.plan.seconds - secondsLeft);
      tellTime(heat);
    },
  };
}
