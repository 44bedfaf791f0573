/*
 * Turns a settled haul into the messages that tell a seat and its opposite of a catch. The two
 * seats get different commands but the same body. The caller picks an entry of REPORTS by name
 * after the wallet is credited, so the score read here already includes the win, while the
 * experience is passed in because the player has not gained it yet.
 */
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { scoreOfHaul, type CaughtFish, type Haul } from './Haul';
import type { Seat } from './Seat';

/**
 * The reply is spread last, so a field set there replaces the one computed here.
 */
const deathOf = (caught: CaughtFish, seat: Seat, haul: Haul) => ({
  fishid: caught.fish.id,
  fishState: true,
  charid: seat.chair,
  bulletId: haul.bullet.id,
  fishScore: caught.score,
  addToJuBaoPen: caught.toPrizePool,
  fishDeadMutiple: caught.fish.species.worth,
  ...caught.reply,
});

function tellBoth<T>(seat: Seat, [own, other]: number[], type: MessageType<T>, body: Draft<NoInfer<T>>): void {
  seat.push(own, type, body);
  seat.opposite?.push(other, type, body);
}

function reportPlain(seat: Seat, haul: Haul, exp: number): void {
  const commands = [CmdCode.GAMESERVER_FISHCATCHFISH, CmdCode.GAMESERVER_FISHCATCHFISHOTHER];
  tellBoth(seat, commands, buildProto.GameServerFishCatchFishResp, {
    charid: seat.chair,
    fishscore: seat.player.wallet.score,
    exp,
    gameServerFishFishState: haul.fish.map(caught => deathOf(caught, seat, haul)),
    cannonEnergy: haul.cannonEnergy,
    ...haul.reply,
  });
}

/**
 * Without a special fish its fields stay undefined and the list holds the whole haul. With one,
 * that fish is left out of the list, yet the total still covers it.
 */
function reportSpecial(seat: Seat, haul: Haul, exp: number, special?: CaughtFish): void {
  const commands = [CmdCode.GAMESERVER_FISHCATCHSPEFISH, CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER];
  tellBoth(seat, commands, buildProto.GameServerFishCatchSpecialFishDeathResp, {
    charid: seat.chair,
    fishscore: seat.player.wallet.score,
    exp,
    bulletId: haul.bullet.id,
    fishid: special?.fish.id,
    fishSpecialScore: special?.score,
    totalGetScore: scoreOfHaul(haul),
    addToJuBaoPen: special?.toPrizePool,
    uidKillThisFish: seat.player.id,
    fishDeadMultiple2: special?.fish.species.worth,
    gameServerFishFishState: haul.fish.filter(caught => caught !== special).map(it => deathOf(it, seat, haul)),
    cannonEnergy2: haul.cannonEnergy,
    ...haul.reply,
  });
}

/** How both seats are told of a catch: fish by fish, as a special fish with what it took along, or as that alone. */
export const REPORTS = {
  plain: reportPlain,
  // Relies on the special fish being first in the haul, where withCovered puts it.
  special: (seat: Seat, haul: Haul, exp: number) => reportSpecial(seat, haul, exp, haul.fish[0]),
  sweep: reportSpecial,
};
