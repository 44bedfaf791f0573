import { EAT_SECONDS, FULL_ENERGY } from '@game/common/data/energyPlays';
import { type Award, score } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { buildProto } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Activity } from '../calendar/Occasion';
import type { Kit } from '../feature';
import type { Room } from '../room/Room';
import { isListed } from '../room/RoomRules';
import type { Seat } from '../room/Seat';
import { seatForCue } from '../scenarios/Scenario';
import { mailLeftovers } from './leftovers';

const SHOTS_PER_POINT = 4;
const SHOTS_TO_FILL = SHOTS_PER_POINT * FULL_ENERGY;
/** The share of the shots' cost that a play pays back. Firing loses more than this. */
const PAYBACK = { least: 0.02, most: 0.03 };

export interface EnergyPlan {
  commands: { info: number; boom: number; rule: number };
  /** What happens when the energy is full, as the rules say it. */
  show: string;
  /** How many pieces fall on the room's sea. */
  pieces(room: Room): number;
}

/** Paid shots in the hall's rooms fill an energy, and a full one pays a share of their price back. */
export function energyPlay(kit: Kit, event: Activity, { commands, show, pieces }: EnergyPlan): void {
  const { world } = kit;
  const chargeOf = kit.state(() => ({ shots: 0, spent: 0 }), { key: `energy${event.type}`, per: event });
  const infoFor = (player: Player) => ({
    leftSeconds: event.secondsLeft(player),
    energy: Math.min(FULL_ENERGY, Math.floor(chargeOf(player).shots / SHOTS_PER_POINT)),
  });
  const tell = (seat: Seat) => seat.push(commands.info, buildProto.XunGuaEnergyInfoResp, infoFor(seat.player));
  /** The seats that show the widget. They must be told when the event is over. */
  const watching = new WeakSet<Seat>();

  /** Takes the pay for all shots since the last one. */
  function takePay(player: Player): Award {
    const { spent } = chargeOf(player);
    Object.assign(chargeOf(player), { shots: 0, spent: 0 });
    return score(Math.ceil(spent * world.dice.between(PAYBACK.least, PAYBACK.most)));
  }
  mailLeftovers(kit, event, player => (chargeOf(player).spent > 0 ? [takePay(player)] : []));

  function boom(seat: Seat): void {
    const { player, room } = seat;
    const pay = takePay(player);
    const guapi = pieces(room);
    player.wallet.give(pay);
    seat.push(commands.boom, buildProto.XunGuaEnergyBoomResp, { score: pay.count, guapi });
    player.pushBelongings();
    world.timers.after(EAT_SECONDS * 1000, () => {
      if (world.rooms.seatOf(player) === seat) tell(seat);
    });
  }

  kit.when('fire', (seat, { price }) => {
    const cost = price.find(({ id }) => id === score(0).id)?.count;
    if (!cost || !isListed(seat.room.kind)) return;
    if (!event.isOpen(seat.player)) return void (watching.delete(seat) && tell(seat));
    const charge = chargeOf(seat.player);
    charge.spent += cost;
    if (++charge.shots % SHOTS_PER_POINT === 0) tell(seat);
    // The show would hide the boss of a private instance.
    if (charge.shots >= SHOTS_TO_FILL && !seat.instance) boom(seat);
  });

  kit.onSeat(commands.info, {}, ({ seat }) => {
    watching.add(seat);
    tell(seat);
  });

  const playRule = [
    `1. 活动期间，在${ROOMS_IN_WORDS}开炮即可积攒能量。`,
    `2. 每开${SHOTS_PER_POINT}炮积攒1%，免费的炮弹不计。`,
    `3. 能量攒满时，${show}，并奖励幸运豆。`,
    '4. 积攒时所用的炮倍越高，奖励越多。',
    '5. 离开渔场后能量保留，活动结束时按已积攒的能量发放幸运豆。',
  ].join('\n');
  kit.onSeat(commands.rule, { reply: buildProto.XunGuaPlayRuleResp }, ({ reply }) => reply({ playRule }));

  kit.cue(`release the boom of ${event.type}`, player => {
    const seat = seatForCue(world, player);
    chargeOf(player).spent = SHOTS_TO_FILL * seat.multiple;
    boom(seat);
  });
}
