import { score } from '@game/common/data/props';
import { coverageOfKind } from '@game/common/fish/kinds';
import {
  buildProto,
  CmdCode,
  type GameServerFishCatchFishReq,
  type GameServerFishCatchSpecialFishReq,
  type Draft,
  type MessageType,
} from '@game/common/proto';
import { scoreOfHaul, type CaughtFish, type Haul } from './Haul';
import type { Bullet } from './Magazine';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** What a hit pays back on average. A little over 1 makes up for bullets that meet a fish already caught. */
export const RETURN_RATE = 1.03;
/** Big fish come easier during the first levels, so that nobody waits minutes for a first big win. */
export const BEGINNERS_LUCK = { belowLevel: 4, leastWorth: 30, factor: 4 };
/** A special fish takes along no more than this, or a bomb in a full sea would hardly ever go off. */
const MOST_WORTH = 300;

const worthOf = (fish: readonly Fish[]) => fish.reduce((sum, { species }) => sum + species.worth, 0);

/** A client reports that a bullet touched a fish. A miss needs no answer. */
export function judgeHit(reporter: Seat, { charid, bulletId, fishId }: GameServerFishCatchFishReq): void {
  if (reporter.instance) return reporter.instance.hit(bulletId, fishId[0]);
  const hit = spendBullet(reporter, charid, bulletId, fishId[0]);
  if (hit && isLucky(hit.shooter, [hit.target])) land(hit.shooter, hit.bullet, [hit.target], announceCatch);
}

/** A client reports a hit on a special fish, with the fish that it thinks the effect covers. */
export function judgeSpecialHit(reporter: Seat, request: GameServerFishCatchSpecialFishReq): void {
  const hit = spendBullet(reporter, request.charid, request.bulletId, request.specialFishId);
  if (!hit) return;
  const fish = withCovered(reporter, hit.target, request.fishId);
  if (isLucky(hit.shooter, fish)) land(hit.shooter, hit.bullet, fish, announceSpecialCatch);
}

/** A client speaks for its own chair and for a robot's, and only of bullets that were paid for. */
function spendBullet(reporter: Seat, chair: number, bulletId: number, fishId: number) {
  const shooter = reporter.room.seats[chair];
  if (!shooter || (shooter !== reporter && !shooter.isRobot)) return undefined;
  const bullet = shooter.magazine.spend(bulletId);
  const target = reporter.room.sea.find(fishId);
  return bullet && target && { shooter, bullet, target };
}

function withCovered({ room }: Seat, special: Fish, claimedIds: number[]): Fish[] {
  const covers = coverageOfKind(special.species.kind);
  const taken = [special];
  for (const id of claimedIds) {
    const fish = room.sea.find(id);
    if (!fish || taken.includes(fish) || !covers?.(fish.species.kind)) continue;
    if (worthOf(taken) + fish.species.worth <= MOST_WORTH) taken.push(fish);
  }
  return taken;
}

function isLucky({ room, player, isRobot }: Seat, fish: readonly Fish[]): boolean {
  const { belowLevel, leastWorth, factor } = BEGINNERS_LUCK;
  const worth = worthOf(fish);
  const isFavoured = !isRobot && player.level < belowLevel && worth >= leastWorth;
  return room.world.dice.chance(((isFavoured ? factor : 1) * RETURN_RATE) / worth);
}

/** The result shows the new experience before a level-up is pushed, and a score without that level's gold. */
function land(seat: Seat, bullet: Bullet, fish: Fish[], announce: typeof announceCatch): void {
  const { room, player } = seat;
  for (const caught of fish) room.sea.remove(caught);
  const haul: Haul = {
    bullet,
    fish: fish.map(caught => ({ fish: caught, score: caught.species.worth * bullet.multiple, toPrizePool: 0 })),
  };
  if (!seat.isRobot) room.world.hooks.emit('catching', seat, haul);
  player.wallet.give(score(scoreOfHaul(haul)));

  const gained = seat.isRobot ? 0 : worthOf(fish) * room.kind.expRate;
  announce(seat, haul, player.record.experience + gained);
  player.gainExperience(gained);
  if (!seat.isRobot) room.world.hooks.emit('caught', seat, haul);
}

function announceCatch(seat: Seat, haul: Haul, exp: number): void {
  const commands = [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHCATCHFISHOTHER];
  tellBoth(seat, commands, buildProto.GameServerFishCatchFishResp, {
    charid: seat.chair,
    fishscore: seat.player.wallet.score,
    exp,
    gameServerFishFishState: haul.fish.map(caught => deathOf(caught, seat, haul)),
    cannonEnergy: haul.cannonEnergy,
  });
}

function announceSpecialCatch(seat: Seat, haul: Haul, exp: number): void {
  const [special, ...taken] = haul.fish;
  const commands = [CmdCode.GAMESERVER_FISHCATCHSPEFISH, CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER];
  tellBoth(seat, commands, buildProto.GameServerFishCatchSpecialFishDeathResp, {
    charid: seat.chair,
    fishscore: seat.player.wallet.score,
    exp,
    bulletId: haul.bullet.id,
    fishid: special.fish.id,
    fishSpecialScore: special.score,
    totalGetScore: scoreOfHaul(haul),
    addToJuBaoPen: special.toPrizePool,
    uidKillThisFish: seat.player.id,
    fishDeadMultiple2: special.fish.species.worth,
    gameServerFishFishState: taken.map(caught => deathOf(caught, seat, haul)),
    cannonEnergy2: haul.cannonEnergy,
  });
}

function tellBoth<T>(seat: Seat, [own, other]: number[], type: MessageType<T>, body: Draft<NoInfer<T>>): void {
  seat.push(own, type, body);
  seat.opposite?.push(other, type, body);
}

const deathOf = (caught: CaughtFish, seat: Seat, haul: Haul) => ({
  fishid: caught.fish.id,
  fishState: true,
  charid: seat.chair,
  bulletId: haul.bullet.id,
  fishScore: caught.score,
  addToJuBaoPen: caught.toPrizePool,
  fishDeadMutiple: caught.fish.species.worth,
});
