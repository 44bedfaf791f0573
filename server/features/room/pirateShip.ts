import { PropId } from '@game/common/data/props';
import { FISHNAMETYPE, SHIP_SWEEPS_MS } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';
import { land, RETURN_RATE } from '../../room/catches';
import type { Room } from '../../room/Room';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const { PIRATESSHIP } = FISHNAMETYPE;
const SECONDS = 80;
const BUILDING_MS = 2500;
const FULL_BLOOD = Math.ceil(speciesOf(PIRATESSHIP).worth / RETURN_RATE);
const BANNER_MS = 4000;
/** The banner shows all of these. A player who sinks the ship gets one. */
const CARGO = [
  { id: PropId.DIAMOND, count: 30, weight: 4 },
  { id: PropId.FOURFOLD_LASER, count: 2, weight: 3 },
  { id: PropId.BRASS_MISSILE, count: 1, weight: 3 },
  { id: PropId.SILVER_MISSILE, count: 1, weight: 1 },
];
const HITS_KEPT = '您命中海盗船的炮火已记下，下次击沉时一并奖励';
const TALK = { firstTalk: '想动我的宝藏？', firstTalkTime: 20, secondTalk: '风紧，扯呼！', secondTalkTime: 52 };

/**
 * Every hit costs the ship blood, and is booked to its shooter. A player who sinks a ship is paid for all his hits,
 * also for those on ships that got away or were sunk by others.
 */
export const pirateShip = feature('pirateShip', ({ world, when, state, drop, scenario, cue }) => {
  const hitsOf = state(() => ({ stake: 0 }));
  const bloodOf = new WeakMap<Fish, number>();
  const shipIn = (room: Room) => room.sea.fish.find(fish => bloodOf.has(fish));

  /** Tells players who have hit the ship and not sunk it that their hits are kept. */
  function promise(room: Room, gunners: ReadonlySet<Seat>): void {
    for (const seat of room.humans)
      if (gunners.has(seat))
        seat.player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgContent: HITS_KEPT });
  }

  /** Calls back when the ship is gone. A freeze lengthens its stay. */
  function whenGone(ship: Fish, call: () => void): void {
    const leftMs = ship.leavesAt - world.clock.now();
    if (leftMs > 0) world.timers.after(leftMs, () => whenGone(ship, call));
    else call();
  }

  function launch(room: Room, totalBlood: number, fishOutDelay = 0): void {
    // A room has only one ship, since the push of its blood doesn't name one.
    if (shipIn(room)) return;
    if (fishOutDelay > 0) {
      world.timers.after(SHIP_SWEEPS_MS, () => room.sea.markMissed(fish => !room.spawner.isStanding(fish)));
      world.timers.after(fishOutDelay, () => room.spawner.bringBackBosses());
    }
    const gunners = new Set<Seat>();
    const ship = room.spawner.releaseBoss({
      kind: PIRATESSHIP,
      seconds: SECONDS,
      info: { totalBlood, fishOutDelay, awards: CARGO.map(({ id }) => id).join(), ...TALK },
      onHit(seat, { bullet, fish, luck }) {
        const before = bloodOf.get(fish) ?? 0;
        const blood = Math.max(0, before - luck);
        const hits = hitsOf(seat.player);
        hits.stake += (before - blood) * bullet.multiple;
        gunners.add(seat);
        bloodOf.set(fish, blood);
        room.broadcast(CmdCode.GAME_SERVER_PUSH_SHIP_BLOOD, buildProto.GameServerFishBlood, {
          blood: Math.ceil(blood),
        });
        if (blood > 0) return;
        const multiple = Math.ceil(hits.stake / totalBlood);
        hits.stake = 0;
        gunners.delete(seat);
        promise(room, gunners);
        gunners.clear();
        land(seat, { ...bullet, multiple }, [fish], { report: 'special' });
      },
    });
    bloodOf.set(ship, totalBlood);
    whenGone(ship, () => promise(room, gunners));
  }

  world.rooms.guests.add({
    kinds: [PIRATESSHIP],
    visit: room => !room.director.barsShip,
    release: room => launch(room, FULL_BLOOD, BANNER_MS),
  });
  drop({ kinds: [PIRATESSHIP], chance: 1, awards: CARGO });

  // A client needs a moment to build the ship after it has sat down, and would miss an earlier push.
  when('enterRoom', seat => {
    const ship = shipIn(seat.room);
    if (!ship) return;
    const tell = () =>
      seat.push(CmdCode.GAME_SERVER_PUSH_SHIP_BLOOD, buildProto.GameServerFishBlood, {
        blood: Math.ceil(bloodOf.get(ship) ?? 0),
      });
    world.timers.after(BUILDING_MS, () => seat.room.humans.includes(seat) && tell());
  });

  scenario('pirateShip', { ...VETERAN, about: 'Sit down, then call the pirate ship' });
  cue('call a leaky pirate ship', player => launch(seatForCue(world, player).room, 10));
});
