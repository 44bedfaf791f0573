/*
 * Connects the monsters' lairs with the client's requests and the server's events. Each lair runs
 * its own battles and hands what a hit wins to a bag kept here for each player; the bag is paid on
 * request, or at the latest when the player enters or leaves a room or comes back to the hall. A
 * timer ticks the lairs once a second. Requests that concern a battle first find the lair by the
 * seat's room and are refused elsewhere. The cues and the scenario at the end set up battles for
 * tests.
 */
import { BATTLE_MS, monsterName, MonsterStatus } from '@game/common/data/northSea';
import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { merged } from '../../families/awards';
import { medals } from '../../families/nobleRanks';
import { makeMighty, powerOf } from '../../families/power';
import { HOLDS_OUT } from '../../families/SharedBlood';
import { feature, Refusal } from '../../feature';
import { RANKED_PLACES } from './northSea/Battle';
import { BONUS, Lair, type Monster } from './northSea/Lair';
import { spoilsAt } from './northSea/spoils';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/**
 * The first entry must keep the lowest needPower, since it alone decides whether the function is
 * open to a player, and a cue without a known fishType falls back to it. The minutes lie 20 apart,
 * so the monsters take turns.
 */
const MONSTERS: readonly Monster[] = [
  { bossId: 1, serverId: 811, fishType: 195, nobleLv: 0, needPower: 1000, totalHp: 1_500_000, minute: 15 },
  { bossId: 2, serverId: 812, fishType: 227, nobleLv: 0, needPower: 3000, totalHp: 3_000_000, minute: 35 },
  { bossId: 3, serverId: 813, fishType: 228, nobleLv: 1, needPower: 5000, totalHp: 5_000_000, minute: 55 },
];

const FOR_NOBLES = MONSTERS.filter(({ nobleLv }) => nobleLv > 0)
  .map(({ fishType }) => monsterName(fishType))
  .join('、');

const RULE = colored(
  '#23456e',
  [
    `1. 三只巨兽轮流现身，每次停留${BATTLE_MS / 60_000}分钟，战力达标即可讨伐，其中${FOR_NOBLES}仅限贵族。`,
    '2. 每次命中必得上方的一份奖励，炮倍越高，奖励越多。',
    '3. 奖励先存入临时背包，可随时领取，离开时自动结算。',
    `4. 每${BONUS.powerPerPercent}点战力增加1%伤害，最多${BONUS.most}%。`,
    `5. 巨兽${HOLDS_OUT}。`,
    `6. 击杀巨兽后，伤害前${RANKED_PLACES}名获得排行奖励，最后一击另有奖励。`,
    '7. 其余造成伤害的玩家获得参与奖，均通过邮件发放。',
  ].join('\n'),
);

/** The monsters of the north sea take turns. Every player with enough combat power may fight them. */
export const northSea = feature('northSea', kit => {
  const { world, onPlayer, onSeat, when, state, scenario, cue } = kit;
  const bagOf = state(() => ({ awards: [] as Award[] }));
  // Only fills the bag; the wallet stays untouched until payOut. Equal awards are merged, so the
  // bag doesn't grow with each hit.
  const collect = (player: Player, award: Award) => (bagOf(player).awards = merged([...bagOf(player).awards, award]));
  const lairs = MONSTERS.map(monster => new Lair(kit, monster, collect));
  // Compares the rules object itself, which each lair got when it opened its room. Any other room
  // gives undefined.
  const lairAt = (seat: Seat) => lairs.find(({ room }) => room === seat.room.kind);
  /** The multiple for which a seat has been shown the awards. */
  const shownAt = new WeakMap<Seat, number>();

  function requireLair(seat: Seat): Lair {
    const lair = lairAt(seat);
    if (!lair) throw new Refusal('您不在讨伐战场中');
    return lair;
  }

  function payOut(player: Player): Award[] {
    // Empties the bag in the same step that reads it, so a second request or a later leave finds
    // nothing and can't pay twice.
    const awards = bagOf(player).awards.splice(0);
    player.wallet.give(...awards);
    return awards;
  }

  /** Pays what the player has collected, since a client forgets it whenever its player sits down or leaves. */
  function payWhatIsLeft(player: Player): void {
    if (payOut(player).length > 0) player.pushBelongings();
  }

  function tellMultiple(seat: Seat): void {
    const { multiple: cannon, chair: chartid } = seat;
    // Noted so that the next shot at the same multiple doesn't send the awards again.
    shownAt.set(seat, cannon);
    const change = { cannon, chartid, awardShow: spoilsAt(cannon) };
    seat.push(CmdCode.POWER_BOSS_CHANGE_CANNON, buildProto.PowerBossChangeCannonResp, change);
  }

  world.timers.every(1000, () => lairs.forEach(lair => lair.tick()));
  when('leaveRoom', seat => payWhatIsLeft(seat.player));
  when('enterHall', payWhatIsLeft);
  when('enterRoom', seat => {
    payWhatIsLeft(seat.player);
    lairAt(seat)?.greet(seat);
  });
  // A seat that runs short of beans lowers its multiple by the ordinary request, which doesn't tell of the awards.
  when('fire', seat => {
    // Shown at 5000 and now at 1000, the seat is told anew. A seat without an entry compares with
    // itself and is left alone, which also covers seats in other rooms.
    if ((shownAt.get(seat) ?? seat.multiple) !== seat.multiple) tellMultiple(seat);
  });
  when('describePower', page => {
    const isOpen = lairs.some(({ status }) => status === MonsterStatus.OPEN);
    page.powerBossOpen = true;
    page.powerBossInfo = {
      status: isOpen ? MonsterStatus.OPEN : MonsterStatus.WAITING,
      remainSeconds: Math.min(...lairs.map(lair => lair.secondsToNext)),
    };
  });

  onPlayer(CmdCode.POWER_LOGIN_QUERY, { reply: buildProto.PowerMainQueryResp }, ({ player, reply }) =>
    reply({ functionOpen: powerOf(world, player) >= MONSTERS[0].needPower }),
  );

  onPlayer(CmdCode.POWER_BOSS_LIST_PAGE, { reply: buildProto.PowerBossListPageRes }, ({ player, reply }) => {
    const bossList = lairs.map(({ monster, status, secondsToNext }) => ({
      ...monster,
      status,
      remainSeconds: secondsToNext,
    }));
    reply({ bossList, myPower: powerOf(world, player), rule: RULE });
  });

  onSeat(CmdCode.POWER_BOSS_MAIN_PAGE, { reply: buildProto.PowerBossMainPage }, ({ seat, reply }) => {
    // The page carries the awards for the present multiple, so the next line notes them as shown.
    reply({ ...requireLair(seat).pageFor(seat), rule: RULE });
    shownAt.set(seat, seat.multiple);
  });

  onSeat(
    CmdCode.POWER_BOSS_CHANGE_CANNON,
    { request: buildProto.GameServerFishChangeCannonReq },
    ({ seat, request }) => {
      // Refuses before the multiple is touched. The answer then reads the multiple back from the
      // seat and not from the request.
      requireLair(seat);
      seat.chooseMultiple(request.cannon);
      tellMultiple(seat);
    },
  );

  onSeat(CmdCode.POWER_BOSS_RECEIVE_AWARD, { reply: buildProto.PowerBossAward }, ({ player, reply }) =>
    reply({ awards: payOut(player) }),
  );

  function battleForCue(player: Player) {
    const seat = seatForCue(world, player);
    const lair = requireLair(seat);
    const battle = lair.battleIn(seat.room);
    // Ending a battle a second time would overwrite its result and mail the prizes again.
    if (battle.result) throw new Refusal('This battle is over');
    return { lair, battle };
  }

  cue('call a north-sea monster', (_player, fishType) => {
    const lair = lairs.find(({ monster }) => monster.fishType === fishType) ?? lairs[0];
    // Ends a running battle first. The lair counts its later openings from this moment, as its
    // tick goes by the current battle's start.
    lair.open(world.clock.now());
    lair.announce();
  });
  cue('leave the north-sea monster one hit', player => {
    const { battle } = battleForCue(player);
    // Must come before the wound, whose size is taken from the blood that is left.
    battle.blood.release();
    battle.wound(player, battle.currentHp - 1);
  });
  cue('let the north-sea monster escape', player => {
    const { lair, battle } = battleForCue(player);
    // Blood is left, so the battle ends without a killer.
    lair.end(battle);
  });

  scenario('northSea', {
    ...VETERAN,
    about: 'All three monsters of the north sea have appeared; the way leads through the combat power',
    arrange(player) {
      makeMighty(world, player);
      player.wallet.give(medals(100));
      // A tenth of the time has passed, so the made-up rivals have already dealt a tenth of their
      // damage.
      for (const lair of lairs) lair.open(world.clock.now() - BATTLE_MS / 10);
    },
  });
});
