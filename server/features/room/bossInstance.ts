import { INSTANCE_OFFER_MS } from '@game/common/data/bossInstance';
import { GAMECODE } from '@game/common/frame';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { feature, Refusal } from '../../feature';
import { BossInstance, LONGEST_INSTANCE_SECONDS } from '../../room/BossInstance';
import { withhold } from '../../room/catches';
import { WAVE_SECONDS } from '../../room/Director';
import { stakeOf } from '../../room/Magazine';
import { isOrdinary } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/** How many shots earn the first offer, and the next one after a whole fight or a refusal. */
export const SHOTS_FOR_OFFER = { first: 800, later: 2000 };
/** What both fights pay beyond their shots, as a share of the shots that have earned them. Hits pay so much less. */
const GAIN_SHARE = 0.025;
/** A player gets the offer only when he can pay for so many shots, which suffice for both fights. */
const SHOTS_NEEDED = 150;
/** The time that the owner of a private room has left to renew it after the fights. */
const SECONDS_TO_RENEW = 30;

export function offerBossInstance(seat: Seat): void {
  seat.instanceOfferEndsAt = seat.room.world.clock.now() + INSTANCE_OFFER_MS + SLOWEST_ANSWER_MS;
  seat.player.session?.send(GAMECODE, CmdCode.CANNON_BOSS_TRIGGER);
}

/** Whether the room stays open long enough. Its end would cut the fights short, and they hide the offer to renew it. */
const isTimeLeft = ({ room: { kind } }: Seat): boolean =>
  (kind.secondsLeft?.() ?? Infinity) > INSTANCE_OFFER_MS / 1000 + LONGEST_INSTANCE_SECONDS + SECONDS_TO_RENEW;

/** Offers the private boss instance and answers its commands. Its rules lie in `BossInstance`. */
export const bossInstance = feature('bossInstance', ({ onSeat, when, state, scenario, cue, world }) => {
  const progressOf = state(() => ({ stakes: 0, isDue: false, pauseShots: 0 }));
  const counts = (seat: Seat) => !seat.instance && isOrdinary(seat.room.kind) && !seat.isGuided;

  when('hitting', (seat, hit) => counts(seat) && withhold(hit, GAIN_SHARE));
  when('fire', (seat, shot) => {
    if (!counts(seat)) return;
    const progress = progressOf(seat.player);
    progress.stakes += stakeOf(shot);
    progress.pauseShots = Math.max(0, progress.pauseShots - 1);
  });
  when('caught', (seat, { right }) => {
    if (right || !counts(seat)) return;
    const progress = progressOf(seat.player);
    const isEarned = progress.pauseShots === 0 && progress.stakes >= SHOTS_FOR_OFFER.first * seat.multiple;
    if (!progress.isDue && !isEarned) return;
    if (seat.room.director.isInFormation || seat.isBoundToSea || !isTimeLeft(seat)) return;
    if (seat.player.wallet.score < SHOTS_NEEDED * seat.multiple) return;
    // The shots are used up with the offer, though something else may lie over the room until it is too late.
    Object.assign(progress, { stakes: 0, isDue: false });
    offerBossInstance(seat);
  });

  function enter(seat: Seat): void {
    if (!seat.isManned) return;
    // The wave that is rolling over the player's screen would sweep the boss away.
    if (seat.room.director.isChangingScene) return void world.timers.after(WAVE_SECONDS * 1000, () => enter(seat));
    // The price is taken after the wave, since the player may have chosen another multiple meanwhile.
    const price = (SHOTS_FOR_OFFER.later - SHOTS_FOR_OFFER.first) * seat.multiple;
    seat.push(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptRes, { opt: CannonBossOption.ENTER });
    // The next offer is earned at this fight's stake, or cheap shots would lead to dear fights. A player who loses his
    // line in the middle pays only for what he has fought.
    new BossInstance(seat, drawn => (progressOf(seat.player).stakes = -price * drawn)).begin();
  }

  /** Offers the instance again at the first catch after the player's present play or fight. */
  function postpone(player: Player): void {
    const msgContent = '当前玩法结束后，将再次邀请您进入副本';
    progressOf(player).isDue = true;
    player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgContent });
  }

  when('leaveRoom', seat => seat.instance?.end());
  when('logout', player => world.rooms.seatOf(player)?.instance?.end());

  onSeat(
    CmdCode.CANNON_BOSS_OPT,
    { request: buildProto.CannonBossOptReq, reply: buildProto.CannonBossOptRes },
    ({ seat, player, request: { opt }, reply }) => {
      const isOffered = !seat.instance && world.clock.now() < seat.instanceOfferEndsAt;
      seat.instanceOfferEndsAt = 0;
      if (opt === CannonBossOption.ENTER) {
        if (!isOffered) throw new Refusal('副本已关闭');
        return seat.isBoundToSea ? postpone(player) : enter(seat);
      }
      // A player who declines isn't asked again for so many shots, at any multiple.
      if (isOffered && opt === CannonBossOption.DECLINE) progressOf(player).pauseShots = SHOTS_FOR_OFFER.later;
      if (opt === CannonBossOption.FINISH) return seat.instance?.returnToSea(seat.instance.isWon);
      if (opt === CannonBossOption.LEAVE) seat.instance?.returnToSea();
      reply({ opt });
    },
  );

  onSeat(CmdCode.CANNON_BOSS_SCENE_INFO, {}, ({ seat, player }) => {
    if (seat.instance) return seat.instance.showScene();
    // The instance ended during the client's entry effect, when no panel was there to hear of it.
    seat.push(CmdCode.CANNON_BOSS_STATUS_CHANGE, buildProto.CannonBossStatusChangeRes, { userId: player.id });
  });

  scenario('bossInstance', {
    ...VETERAN,
    about: 'The next catch brings the offer',
    arrange: player => (progressOf(player).isDue = true),
  });
  cue('offer the boss instance', player => offerBossInstance(seatForCue(world, player)));
});
