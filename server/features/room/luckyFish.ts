import { PrizeFishNews } from '@game/common/data/prizeFish';
import { PropId } from '@game/common/data/props';
import { BOSS_FISH, FISHNAMETYPE } from '@game/common/fish/kinds';
import { RARE_KINDS } from '@game/common/fish/rarities';
import { speciesOf } from '@game/common/fish/species';
import { SPECIALBULLETID } from '@game/common/ids';
import { type BroadcastNews, buildProto, CmdCode, type Draft } from '@game/common/proto';
import { Timers } from '../../core/Timers';
import { feature, type Kit } from '../../feature';
import { withhold } from '../../room/catches';
import type { Haul } from '../../room/Haul';
import type { Room } from '../../room/Room';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

const { BLACKHOLE, BONUS, CRYSTALFISH, DRAGONKING, JINGSHIFISH, QBT } = FISHNAMETYPE;
/** The hauls are in fish worth. A hole usually takes three tenths of a full sea. */
const HOLE = { seconds: 5, usualHaul: 240, budget: 800, reach: 170 };
/** How long after a hole's end the client's last claims may come. */
const CLAIMS_LATE_MS = 1000;
const PRIZE = { share: 0.2, tickMs: 2000 };
const CRYSTAL_VOUCHERS = 2;
const SPAR = 60;
const HITS_ON_PARADE = 4;

interface Hole {
  seat: Seat;
  close(): void;
}

function declareBlackHole({ when }: Kit): void {
  const holes = new Set<Hole>();
  when('leaveRoom', seat => holes.forEach(hole => hole.seat === seat && hole.close()));

  when('hitting', (_seat, hit) => {
    const { kind, worth } = hit.fish.species;
    if (kind === BLACKHOLE) hit.luck *= worth / (worth + HOLE.usualHaul);
  });

  // This runs before the catch's result removes the fish, since the hole opens where the fish is.
  when('catching', (seat, { fish: [first], bullet, right }) => {
    if (first.fish.species.kind !== BLACKHOLE || right) return;
    const { fish } = first;
    openHole(holes, seat, fish, bullet.multiple);
    const hole = { fishId: fish.id, chairId: seat.chair, duration: HOLE.seconds };
    seat.room.broadcast(CmdCode.BLACK_HOLE_FISH_DEAD, buildProto.UserCatchedBlackHoleFishResp, hole);
  });
}

/**
 * Opens a hole. The client claims what it swallows. What the client has missed, as behind a hidden page, is caught here
 * when the hole closes or its player leaves.
 */
function openHole(holes: Set<Hole>, seat: Seat, fish: Fish, multiple: number): void {
  const { rights, room } = seat;
  // The client removes everything that a hole has swallowed, so the budget is wide. It only stops claims that lie.
  const terms = {
    bulletIds: [SPECIALBULLETID.blackHole],
    seconds: HOLE.seconds,
    budget: HOLE.budget,
    multiple,
    takes: ({ onHit, species }: Fish) => !onHit && !BOSS_FISH.has(species.kind),
  };
  const right = rights.grant(terms);
  const place = room.sea.positionOf(fish);
  const swallowed = new Set<Fish>();
  const timers = new Timers(room.world);
  const swallow = () => room.sea.near(place ? [place] : [], HOLE.reach).forEach(it => swallowed.add(it));
  const hole = {
    seat,
    close() {
      holes.delete(hole);
      timers.cancelAll();
      swallow();
      rights.grant({ ...terms, budget: HOLE.budget * right.unspent, catches: 1 }).claim([...swallowed]);
    },
  };
  holes.add(hole);
  timers.every(1000, swallow);
  timers.after(HOLE.seconds * 1000 + CLAIMS_LATE_MS, hole.close);
}

/** A share of every hit on a prize fish is saved for its shooter, until he catches this or a later one. */
function declarePrizeFish({ when, state, world }: Kit): void {
  const prizeOf = state(() => ({ saved: 0 }), { key: 'prize' });
  const swimming = new WeakSet<Fish>();
  const news = (messagetype: number, prize = 0) => ({ messagetype, message: `${BONUS},${Math.floor(prize)}` });
  const tellEnd = (room: Room, body: Draft<BroadcastNews>) =>
    room.broadcast(CmdCode.PRIZE_FISH_FISH_DEAD, buildProto.BroadcastNews, body);

  function release(room: Room): void {
    const [fish] = room.spawner.releaseSchool(BONUS);
    const least = speciesOf(BONUS).worth * room.kind.multiples[0];
    const timers = new Timers(world);
    swimming.add(fish);
    timers.every(PRIZE.tickMs, () => {
      if (!room.sea.find(fish.id)) {
        timers.cancelAll();
        if (swimming.has(fish)) tellEnd(room, news(PrizeFishNews.GONE));
        return;
      }
      for (const seat of room.humans) {
        const body = news(PrizeFishNews.PRIZE_GREW, least + prizeOf(seat.player).saved);
        seat.push(CmdCode.PRIZE_FISH_PUSH_INFO, buildProto.BroadcastNews, body);
      }
    });
  }

  world.rooms.guests.add({ kinds: [BONUS], release });
  when('hitting', ({ player }, hit) => {
    if (swimming.has(hit.fish)) prizeOf(player).saved += withhold(hit, PRIZE.share);
  });

  function pay({ player }: Seat, haul: Haul): void {
    const caught = haul.fish.find(({ fish }) => swimming.has(fish));
    if (!caught) return;
    caught.score += Math.floor(prizeOf(player).saved);
    prizeOf(player).saved = 0;
  }

  function announce({ room, player }: Seat, haul: Haul): void {
    const who = { userID: player.id, username: player.record.nickname };
    for (const { fish, score } of haul.fish)
      if (swimming.delete(fish)) tellEnd(room, { ...news(PrizeFishNews.CAUGHT, score), ...who });
  }

  when('catching', pay, { robots: true });
  when('caught', announce, { robots: true });
}

/** The fish whose catch brings more than their worth. */
export const luckyFish = feature('luckyFish', kit => {
  const { world, when, state, scenario } = kit;
  const paradeOf = state(() => ({ isOn: false }));
  declareBlackHole(kit);
  declarePrizeFish(kit);

  world.rooms.guests.add({
    kinds: [BLACKHOLE, CRYSTALFISH, QBT, DRAGONKING, JINGSHIFISH],
    release(room, kind) {
      const [{ species }] = room.spawner.releaseSchool(kind, { count: kind === CRYSTALFISH ? CRYSTAL_VOUCHERS : 0 });
      if (kind !== QBT) return;
      for (const { player } of room.humans)
        player.push(CmdCode.AISHEN_FISH_RATE, buildProto.PushCupidInfoResp, { rate: species.worth });
    },
  });
  kit.drop({
    kinds: [CRYSTALFISH],
    chance: 1,
    awards: [{ id: PropId.CRYSTAL, count: CRYSTAL_VOUCHERS }],
  });
  kit.drop({ kinds: [JINGSHIFISH], chance: 1, awards: [{ id: PropId.SPAR, count: SPAR }] });

  scenario('rareFish', {
    ...VETERAN,
    about: 'Release a rare kind (78, 79, 89, 94, 106, 181, 202 …): it falls after a few hits',
    arrange: player => (paradeOf(player).isOn = true),
  });
  when('hitting', ({ player }, hit) => {
    const { kind, worth } = hit.fish.species;
    if (paradeOf(player).isOn && (RARE_KINDS.has(kind) || kind === BONUS) && !hit.fish.onHit)
      hit.luck = worth / HITS_ON_PARADE;
  });
});
