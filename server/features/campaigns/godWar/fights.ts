/*
 * Runs the war between two camps as a queue of single fights. A player's option or the
 * `whileWatched` callback puts a weapon or shield into a queue through `enlist`, and `goOn` then
 * takes the attacks one at a time on a timer. `fight` settles each against the first waiting
 * shield of the enemy camp, moves loot between the jackpots if there is none, writes both sides'
 * records and tells both rooms. The two queues are shared by the camps, so each entry carries its
 * camp's number.
 */
import { GodWarOpt, Role } from '@game/common/data/godWar';
import { score } from '@game/common/data/props';
import {
  buildProto,
  CmdCode,
  type Draft,
  type GodFightRecord,
  type GodFightStartFightResponse,
} from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { type Kit, Refusal } from '../../../feature';
import { seatForCue } from '../../../scenarios/Scenario';
import type { Camp, Camps } from './camps';
import type { Jackpots } from './jackpots';
import { onOption } from './options';

/** A weapon or a shield that a player has spent, and for which camp. */
interface Effort {
  camp: number;
  userId: number;
}

/** Clients need about this long to show a fight. */
const FIGHT_MS = 6000;
const MEMBER_SECONDS = [20, 45] as const;
const MEMBER_ATTACKS = 0.6;
const RECORDS_KEPT = 30;

type Records = Draft<GodFightRecord>[];

/** Attacks are fought out one by one. A waiting shield of the other camp stops one; else it robs the jackpot. */
export function fightWar(
  kit: Kit,
  { camps, campAt, campOf, enemyOf, seatsIn, whileWatched }: Camps,
  jackpots: Jackpots,
) {
  const { world, when, state, shared } = kit;
  // Attacks are taken from the front and new ones join at the back, so they are fought in the
  // order in which they were made, whichever camp they belong to.
  const queues = shared(() => ({ attacks: [] as Effort[], shields: [] as Effort[] }), { key: 'queues', per: 'week' });
  const recordsOf = state(() => ({ attacks: [] as Records, defences: [] as Records }), { key: 'records' });
  const noticed = state(() => ({ arms: false }), { key: 'noticed', per: 'day' });
  // True from the moment a fight's timer is set until it fires. Without it each `enlist` would set
  // a timer of its own, and the fights would overlap on the clients' screens.
  let isFighting = false;

  const sizeOf = (efforts: Effort[], { number }: Camp) => efforts.filter(({ camp }) => camp === number).length;
  const queueOf = (camp: Camp) => ({
    attackQueueSize: sizeOf(queues().attacks, camp),
    defendQueueSize: sizeOf(queues().shields, camp),
  });

  // Goes by the seat the player has now, so arms can be spent only from inside a camp's room, and
  // they count for the camp of that room.
  function requireCamp(player: Player): Camp {
    const seat = world.rooms.seatOf(player);
    const camp = seat && campAt(seat);
    if (!camp) throw new Refusal('请先进入己方阵营渔场');
    return camp;
  }

  // Only the camp's own seats hear of the new queue sizes; the enemy learns nothing of a waiting
  // shield from this push. `goOn` may be called for a shield too, as it returns at once when no
  // attack waits.
  function enlist(kind: 'attacks' | 'shields', camp: Camp, userId: number): void {
    queues()[kind].push({ camp: camp.number, userId });
    for (const seat of seatsIn(camp))
      seat.push(CmdCode.GOD_FIGHT_QUEUE_CHANGE, buildProto.GodFightQueue, queueOf(camp));
    goOn();
  }

  // Starts the wait for the next fight, unless one is pending or no attack is queued. The attack
  // stays in the queue during the wait, so a shield raised in those six seconds can still stop it.
  // The queue is read again when the timer fires, since it may be empty by then.
  function goOn(): void {
    if (isFighting || queues().attacks.length === 0) return;
    isFighting = true;
    world.timers.after(FIGHT_MS, () => {
      isFighting = false;
      const attack = queues().attacks.shift();
      if (attack) fight(attack);
      goOn();
    });
  }

  function fight({ camp, userId }: Effort): void {
    // Camp numbers start at 1 and the array at 0.
    const attacker = camps[camp - 1];
    const defender = enemyOf(attacker);
    const { shields } = queues();
    // The oldest shield of the defending camp is used up, so one shield stops one attack. With two
    // shields and three attacks against a camp, the third attack gets through.
    const shield = shields.find(it => it.camp === defender.number);
    if (shield) shields.splice(shields.indexOf(shield), 1);
    // The raid changes both jackpots, so it must be called once per fight, and not at all when a
    // shield held.
    const loot = shield ? 0 : jackpots.raid(attacker);
    record(userId, 'attacks', { win: !shield, score: loot });
    // A set, because the shield's owner may have left the room or may still sit in it. Either way
    // he gets one record.
    const defenders = new Set(seatsIn(defender).map(({ player }) => player.id));
    if (shield) defenders.add(shield.userId);
    const nickName = world.company.find(userId)?.nickname;
    for (const id of defenders) record(id, 'defences', { win: Boolean(shield), nickName, score: loot });
    // The loot has gone to the camp's jackpot, not to a wallet. The award only shows its amount,
    // and is left out when it is 0.
    const awards = loot > 0 ? [score(loot)] : [];
    tell(attacker, { type: Role.ATTACKER, rs: !shield, awards });
    tell(defender, { type: Role.DEFENDER, rs: Boolean(shield), awards });
  }

  // Ids without an account are passed over, so `fight` can hand in any member's id.
  function record(userId: number, kind: keyof ReturnType<typeof recordsOf>, entry: Draft<GodFightRecord>): void {
    const player = world.accounts.withId(userId);
    if (!player) return;
    const records = recordsOf(player);
    // Newest first. With 30 records kept, the 31st pushes out the oldest.
    records[kind] = [entry, ...records[kind]].slice(0, RECORDS_KEPT);
  }

  function tell(camp: Camp, outcome: Draft<GodFightStartFightResponse>): void {
    const news = { ...outcome, godFightQueue: queueOf(camp) };
    for (const seat of seatsIn(camp))
      seat.push(CmdCode.GOD_FIGHT_START_ATTACK, buildProto.GodFightStartFightResponse, news);
  }

  // Restarts the fights when attacks are waiting but no timer is pending.
  when('enterRoom', goOn);
  whileWatched(MEMBER_SECONDS, () => {
    const camp = world.dice.pick(camps);
    // A member attacks if his camp already has a shield waiting, else with a chance of 0.6. So
    // these members never add a second shield to a camp.
    const kind = world.dice.chance(MEMBER_ATTACKS) || queueOf(camp).defendQueueSize > 0 ? 'attacks' : 'shields';
    enlist(kind, camp, world.dice.pick(world.company.all.filter(camp.isMember)).userId);
  });

  onOption(kit, GodWarOpt.ATTACK, ({ player }) => {
    // The camp is checked before the weapon is taken, so a refusal here costs the player nothing.
    const camp = requireCamp(player);
    player.wallet.take({ id: camp.weapon.id, count: 1 });
    enlist('attacks', camp, player.id);
  });
  onOption(kit, GodWarOpt.DEFEND, ({ player }) => {
    const camp = requireCamp(player);
    player.wallet.take({ id: camp.shield.id, count: 1 });
    enlist('shields', camp, player.id);
  });
  onOption(kit, GodWarOpt.RECORDS, ({ player }, { type }) => ({
    record: recordsOf(player)[type === Role.ATTACKER ? 'attacks' : 'defences'],
  }));

  kit.onSeat(CmdCode.GOD_FIGHT_FIGHT_PAGE, { reply: buildProto.GodFightGameFightPageResponse }, ({ player, reply }) => {
    const camp = requireCamp(player);
    noticed(player).arms = true;
    // This may end the week, which takes the arms away, so it must come before they are counted.
    const godFightQueue = queueOf(camp);
    const [attackItemId, defendItemId] = [camp.weapon.id, camp.shield.id];
    const item = [attackItemId, defendItemId].map(id => ({ id, count: player.wallet.count(id) }));
    reply({ godFightQueue, attackItemId, defendItemId, item });
  });

  // Arms that are left when the week ends are worthless in the next one.
  when('weekEnds', () => {
    // Goes through the arms of both camps for every account, so nothing depends on which camp a
    // player belongs to.
    for (const player of world.accounts.players) {
      const left = camps
        .flatMap(({ weapon, shield }) => [weapon, shield])
        .map(({ id }) => ({ id, count: player.wallet.count(id) }))
        .filter(({ count }) => count > 0);
      if (left.length === 0) continue;
      player.wallet.take(...left);
      player.pushBackpack();
    }
  });

  kit.cue(
    'fight in the god war',
    (player, outcome = 1) => {
      const own = campAt(seatForCue(world, player));
      if (!own) throw new Refusal('Take a seat in a camp’s room first');
      // Outcomes 1 and 2 make the player's camp attack, 3 and 4 make it defend. A shield is put up
      // for 2 and 3, so in 3 the enemy attacks and the player's own shield stops it.
      const attacker = outcome <= 2 ? own : enemyOf(own);
      const defender = enemyOf(attacker);
      const userIdOf = (camp: Camp) => (camp === own ? player.id : world.company.all.filter(camp.isMember)[0].userId);
      const isStopped = outcome === 2 || outcome === 3;
      // Replaces the whole queue, so that no other waiting shield can change the outcome. The
      // fight then runs at once, without the timer.
      queues().shields = isStopped ? [{ camp: defender.number, userId: userIdOf(defender) }] : [];
      fight({ camp: attacker.number, userId: userIdOf(attacker) });
    },
    '1 attack won, 2 lost, 3 defence won, 4 lost',
  );

  return {
    /** Whether the player has arms that he hasn't looked at today. They are lost with the week, so he is told daily. */
    hasUnseenArms(player: Player): boolean {
      const camp = campOf(player);
      if (!camp || noticed(player).arms) return false;
      return [camp.weapon, camp.shield].some(({ id }) => player.wallet.count(id) > 0);
    },
  };
}
