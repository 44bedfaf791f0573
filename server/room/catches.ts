import { score } from '@game/common/data/props';
import { coverageOfKind, MOST_WORTH_AT_ONCE } from '@game/common/fish/kinds';
import type { GameServerFishCatchFishReq, GameServerFishCatchSpecialFishReq } from '@game/common/proto';
import { payPlayWin } from '../families/playWin';
import { REPORTS } from './catchReports';
import { scoreOfHaul, type Haul, type Hit } from './Haul';
import { type Bullet, stakeOf } from './Magazine';
import type { Right } from './Rights';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** What a hit pays back on average. It is below 1, or players would earn beans by firing alone. */
export const RETURN_RATE = 0.97;
/** Big fish come easier during the first levels, so that nobody waits minutes for a first big win. */
export const BEGINNERS_LUCK = { belowLevel: 4, leastWorth: 30, factor: 4 };

type Report = keyof typeof REPORTS;

const worthOf = (fish: readonly Fish[]) => fish.reduce((sum, { species }) => sum + species.worth, 0);
const fishWith = ({ room }: Seat, ids: number[]) => ids.flatMap(id => room.sea.find(id) ?? []);

/** Judges a client's report that a bullet touched a fish, or its claim of fish by a right. A miss needs no answer. */
export function judgeHit(reporter: Seat, { charid, bulletId, bulletType, fishId }: GameServerFishCatchFishReq): void {
  if (reporter.instance) return reporter.instance.hit(bulletId, fishId[0]);
  const seat = shooterOn(charid, reporter);
  if (!seat) return;
  const right = seat.rights.find(bulletId, bulletType);
  if (right) right.claim(fishWith(seat, fishId), { bulletId });
  else judge(seat, bulletId, fishWith(seat, fishId.slice(0, 1)), 'plain');
}

/** Judges a hit on a special fish. The client names the fish that it thinks the effect covers. */
export function judgeSpecialHit(reporter: Seat, request: GameServerFishCatchSpecialFishReq): void {
  const { charid, bulletId, specialFishId, fishId } = request;
  const seat = shooterOn(charid, reporter);
  if (!seat || reporter.instance) return;
  const right = seat.rights.find(bulletId);
  const special = seat.room.sea.find(specialFishId);
  if (right) right.claim(fishWith(seat, [specialFishId, ...fishId]), { bulletId, isSpecial: true });
  else judge(seat, bulletId, special ? withCovered(special, fishWith(seat, fishId)) : [], 'special');
}

/** The seat for which a client reports: its own or a robot's. */
function shooterOn(chair: number, reporter: Seat): Seat | undefined {
  const seat = reporter.room.seats[chair];
  return seat === reporter || seat?.isRobot ? seat : undefined;
}

function withCovered(special: Fish, claimed: Fish[]): Fish[] {
  const covers = coverageOfKind(special.species.kind);
  const taken = [special];
  for (const fish of claimed) {
    if (fish.onHit || taken.includes(fish) || !covers?.(fish.species.kind)) continue;
    if (worthOf(taken) + fish.species.worth <= MOST_WORTH_AT_ONCE) taken.push(fish);
  }
  return taken;
}

/** Decides a hit. A client may hit a fish that is gone, since it shows the fish until it hears of that. */
function judge(seat: Seat, bulletId: number, fish: Fish[], report: Report): void {
  const { kind, world } = seat.room;
  const bullet = seat.magazine.spend(bulletId);
  if (!bullet) return;
  if (fish.length === 0) return payBack(seat, bullet);
  const hit: Hit = { bullet, fish: fish[0], luck: bullet.power };
  world.hooks.emit('hitting', seat, hit);
  const rule = hit.fish.onHit ?? kind.hit;
  if (rule) rule(seat, hit);
  else if (world.dice.chance(hit.luck * chanceOf(seat, costOf(seat, fish, bullet.multiple))))
    land(seat, bullet, fish, { report });
  else world.hooks.emit('missed', seat, hit);
}

/** What shots or a skill must be worth, on average, to catch these: the fish's worth, and what else comes with them. */
export function costOf(seat: Seat, fish: readonly Fish[], multiple: number): number {
  const cost = { worth: worthOf(fish) };
  for (const { species } of fish) seat.room.world.hooks.emit('pricing', seat, cost, species.kind, multiple);
  return cost.worth;
}

function chanceOf({ player }: Seat, worth: number): number {
  const { belowLevel, leastWorth, factor } = BEGINNERS_LUCK;
  const isFavoured = player.level < belowLevel && worth >= leastWorth;
  return ((isFavoured ? factor : 1) * RETURN_RATE) / worth;
}

/** Takes a share of a hit's luck, and returns its worth in beans. The player must get these beans in another way. */
export function withhold(hit: Hit, share: number): number {
  if (hit.luck === Infinity) return 0;
  const withheld = share * hit.luck;
  hit.luck -= withheld;
  return withheld * RETURN_RATE * hit.bullet.multiple;
}

interface Landing {
  report?: Report;
  right?: Right;
  /** What the fish pay in all, instead of their worth at the bullet's multiple. */
  payout?: number;
  /** Amends the haul before all features. If it throws, the fish stay in the sea. */
  settle?(haul: Haul): void;
}

/** Takes the fish out of the sea, pays for them and tells both seats. */
export function land(seat: Seat, bullet: Bullet, fish: readonly Fish[], landing: Landing = {}): Haul {
  const { report = 'plain', right, payout, settle } = landing;
  const { room, player } = seat;
  const perWorth = payout === undefined ? bullet.multiple : payout / worthOf(fish);
  const haul: Haul = {
    bullet,
    right,
    fish: fish.map(it => {
      const value = Math.round(it.species.worth * perWorth);
      return { fish: it, value, score: value, toPrizePool: 0, reply: {} };
    }),
    isCredited: true,
    reply: {},
  };
  settle?.(haul);
  for (const caught of fish) room.sea.remove(caught);
  room.world.hooks.emit('catching', seat, haul);
  room.kind.settle?.(seat, haul);
  if (haul.isCredited) player.wallet.give(score(scoreOfHaul(haul)));
  if (right) right.won += scoreOfHaul(haul);

  // The result shows the new experience before a level-up is pushed, and the score without that level's beans.
  const gained = seat.isRobot ? 0 : worthOf(fish) * room.kind.expRate;
  REPORTS[report](seat, haul, player.record.experience + gained);
  player.gainExperience(gained);
  room.world.hooks.emit('caught', seat, haul);
  return haul;
}

/** The payback as players read it. */
export const PAYBACK_TEXT = `每次命中返还${100 * RETURN_RATE}%`;

/**
 * Pays for a hit that can't catch anything, in a fight or because its fish is gone. It pays what other hits do on
 * average, and counts like them. So nobody gains by such hits.
 */
export function payBack(seat: Seat, bullet: Bullet): void {
  const { player, room } = seat;
  payPlayWin(seat, Math.round(RETURN_RATE * stakeOf(bullet)));
  room.kind.recall?.(seat, 1);
  player.pushScore();
}
