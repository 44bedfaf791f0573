import { buildProto, CmdCode, type Draft, type LoginServerArenaReport } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { type Kit, Refusal } from '../../../feature';
import { worthOfHaul } from '../../../room/Haul';
import { turnedAway } from '../../../room/RoomRules';
import { BULLETS, POINTS_PER_WORTH, POWER_BONUSES, ROOM, THRESHOLDS } from './terms';

/** A number of bullets for a room of its own. It is saved with the player, and waits for him if he leaves. */
export interface Attempt {
  bullets: number;
  points: number;
  /** How many thresholds are paid. */
  taken: number;
  /** How many attempts the player had made before it on the day on which it began. It may end on another day. */
  earlier: number;
  /** The extra bullets, until the player has been told of them. */
  untold?: (typeof POWER_BONUSES)[number];
  /** The result, if the attempt was settled when its day ended and the player hasn't been told yet. */
  report?: Draft<LoginServerArenaReport>;
}

export function newAttempt(combatPower: number, earlier: number): Attempt {
  const bonus = POWER_BONUSES.find(({ power }) => combatPower > power);
  return { bullets: BULLETS + (bonus?.addBullet ?? 0), points: 0, taken: 0, earlier, untold: bonus };
}

/** Pays the lowest threshold that is due, and returns it. */
export function takePrize(player: Player, attempt: Attempt): number | undefined {
  const next = THRESHOLDS.at(attempt.taken);
  if (!next || attempt.points < next.integral) return undefined;
  attempt.taken++;
  player.wallet.give(next.award);
  player.pushBackpack();
  return next.integral;
}

const prizesOf = ({ taken }: Attempt) =>
  THRESHOLDS.map(({ integral, award }, index) => ({
    integral,
    itmeId: award.id,
    count: award.count,
    isTake: Number(index < taken),
  }));

/** Opens the room, where shots use an attempt up and catches earn its points. */
export function playAttempts(
  { onSeat, when, cue, world }: Kit,
  attemptOf: (player: Player) => Attempt | undefined,
  finish: (player: Player, attempt: Attempt) => void,
): void {
  const room = world.rooms.open({
    ...ROOM,
    admit(player) {
      if (!attemptOf(player)) throw turnedAway('本次挑战已结束');
    },
    load: ({ player, isRobot }, shot) => (shot.isBarred ||= !isRobot && !attemptOf(player)?.bullets),
    /** Gives bullets back that were lost. A player who has fired his last gets none: his attempt ends as he leaves. */
    recall({ player }, count) {
      const attempt = attemptOf(player);
      if (attempt?.bullets) attempt.bullets += count;
    },
    shotReply: ({ player }) => ({ bulletCount: attemptOf(player)?.bullets }),
    settle({ player }, haul) {
      const attempt = attemptOf(player);
      if (!attempt) return;
      attempt.points += POINTS_PER_WORTH * worthOfHaul(haul);
      haul.reply.integral = attempt.points;
    },
  });

  const attemptAt = (player: Player) =>
    world.rooms.seatOf(player)?.room.kind === room ? attemptOf(player) : undefined;

  when('firing', ({ player }) => {
    const attempt = attemptAt(player);
    if (attempt) attempt.bullets--;
  });
  when('leaveRoom', ({ player }) => {
    const attempt = attemptAt(player);
    if (attempt?.bullets === 0) finish(player, attempt);
  });

  onSeat(CmdCode.GAMESERVER_ARENAPRIZE, { reply: buildProto.GameServerArenaPrizeResp }, ({ player, reply }) => {
    const attempt = attemptAt(player);
    if (!attempt) return;
    reply({ arenaPrize: prizesOf(attempt), bullet: attempt.bullets, integral: attempt.points, ...attempt.untold });
    attempt.untold = undefined;
  });

  // Clients claim every threshold again with each catch, so a claim without anything due is no refusal.
  const taking = { reply: buildProto.GameServerArenaTakePrizeResp };
  onSeat(CmdCode.GAMESERVER_ARENATAKE_PRIZE, taking, ({ player, reply }) => {
    const attempt = attemptAt(player);
    const integral = attempt && takePrize(player, attempt);
    reply(integral ? { result: 1, integral, arenaPrize: prizesOf(attempt) } : { result: 0 });
  });

  function attemptForCue(player: Player): Attempt {
    const attempt = attemptAt(player);
    if (!attempt) throw new Refusal('Begin an attempt in the arena first');
    return attempt;
  }
  cue('score 500 arena points', player => (attemptForCue(player).points += 500));
  cue(
    'leave few arena bullets',
    (player, bullets = 10) => (attemptForCue(player).bullets = Math.max(1, Math.floor(bullets))),
    'how many',
  );
}
