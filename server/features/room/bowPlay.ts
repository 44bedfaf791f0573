/*
 * Lets players forge bows from fire, wear one against a timed emperor, and collect the gifts,
 * tasks, ranks and map pieces around it. The timetable releases the emperor through `descend`, and
 * a seat may catch him only while `aimedAt` links it to that very fish. A bow leaves the wallet
 * when it is put on, and `strikers` decides whether it comes back when it is taken off. Leaving,
 * re-entering, a catch of the emperor and the client's own report all end in `release`, which
 * clears both records of the seat.
 */
import { ForgeTimes } from '@game/common/data/bowPlay';
import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { bossTimetable } from '../../families/bossTimetable';
import { diamonds, locks } from '../../families/goods';
import { heavenlyTreasure } from '../../families/heavenlyTreasure';
import { BADGE_POLL_MS, dailyGift, roomPlay } from '../../families/roomPlay';
import { tasks } from '../../families/tasks';
import { feature } from '../../feature';
import type { Room } from '../../room/Room';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';
import { armedEmperor } from './bowPlay/armedEmperor';
import { bows, fire, tokens } from './bowPlay/goods';
import { bowRanks } from './bowPlay/ranks';

const ROOM = ROOM_KINDS[3];
const rooms = [ROOM.serverId];
const [PHOENIX, EMPEROR] = [102, FISHNAMETYPE.YUDI];
/** A forging adds `step` to the progress, and `whole` makes a bow. */
const FORGING = { cost: 20, freePercent: 10, step: 20, whole: 100 };
const ROBOT_WEARS_AFTER_MS = 5000;

/** In the ten-thousand-cannon room, phoenixes drop the fire that forges bows, and only a bow hurts the Jade Emperor. */
export const bowPlay = feature('bowPlay', kit => {
  const { world, onPlayer, onSeat, when, state, drop, scenario } = kit;
  const plays = roomPlay(kit, '万');
  // Stays between 0 and 80, since a forging that reaches 100 wraps to 0.
  const forgeOf = state(() => ({ progress: 0 }));
  /** For each seat that wears its bow, the emperor for whom it was put on. */
  const aimedAt = new WeakMap<Seat, Fish>();
  /** The seats whose bow has hit the emperor. */
  const strikers = new WeakSet<Seat>();
  const bowCountOf = ({ wallet }: Player) => wallet.count(props.BOW.id);
  const treasure = heavenlyTreasure(kit);

  const timetable = bossTimetable(kit, {
    name: 'the Jade Emperor',
    plays,
    waits: [75, 150],
    release: descend,
    // The same fish is meant, not the same kind, so a bow put on for an earlier emperor doesn't
    // count for this one.
    mayCatch: (seat, emperor) => aimedAt.get(seat) === emperor,
  });
  // Zero while the emperor is present, so the armoured one, who needs more than his own stay ahead
  // of him, doesn't come then.
  armedEmperor(kit, room => {
    const { boss, ms } = timetable.statusIn(room);
    return boss ? 0 : ms / 1000;
  });
  const isGiftDue = dailyGift(kit, CmdCode.HOU_YI_FIGHTING_DAILY_GIFT, buildProto.HouYiDailyGiftResp, [
    fire(20),
    score(20_000),
  ]);
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '锻造1把后羿神弓', measure: 'bowPlay.bows', need: 1, awards: [tokens(2), locks(2)] },
      { name: '在万炮房捕获100条鱼', measure: 'catches', rooms, need: 100, awards: [fire(20)] },
      { name: '在万炮房游玩15分钟', measure: 'minutes', rooms, need: 15, awards: [fire(20)] },
      { name: '捕获3只天火凤凰', measure: 'catches', kinds: [PHOENIX], need: 3, awards: [fire(20), tokens(1)] },
      { name: '捕获1次玉皇大帝', measure: 'catches', kinds: [EMPEROR], need: 1, awards: [tokens(5), diamonds(20)] },
    ],
  });
  const ranks = bowRanks(kit);

  function descend(room: Room): Fish {
    const [emperor] = room.spawner.releaseSchool(EMPEROR);
    // The robot and the emperor may both be gone after the delay, so both are looked up again. The
    // robot wears its bow without paying for one.
    world.timers.after(
      ROBOT_WEARS_AFTER_MS,
      () => room.robot && room.sea.find(emperor.id) && wear(room.robot.seat, emperor),
    );
    return emperor;
  }

  // The caller takes the bow from the wallet first, because the message shows the count that is
  // left.
  function wear(seat: Seat, emperor: Fish): void {
    aimedAt.set(seat, emperor);
    for (const viewer of seat.room.humans) showBow(seat, viewer);
  }

  function showBow({ chair, player }: Seat, viewer: Seat): void {
    viewer.push(CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW, buildProto.HouYiFightingAssembleBowResp, {
      chairId: chair,
      bowCount: bowCountOf(player),
    });
  }

  /** Lets a player keep his bow who goes before the emperor does. He may have lost his line, or be turned away. */
  function forgetHits(seat: Seat): void {
    const emperor = aimedAt.get(seat);
    // An emperor whose time isn't over yet could still have been fought, so the hits are forgotten
    // and `release` gives the bow back. Once his time has passed, a bow that hit stays spent.
    if (emperor && emperor.leavesAt >= world.clock.now()) strikers.delete(seat);
  }

  /** Takes the bow off. If it never hit its emperor, the player gets it back. */
  function release(seat: Seat): boolean {
    const isWorn = aimedAt.delete(seat);
    // The delete comes first so that a robot's mark is cleared too. A robot's bow counts as spent,
    // since it was never paid for.
    const isSpent = strikers.delete(seat) || seat.isRobot;
    if (isWorn && !isSpent) {
      seat.player.wallet.give(bows(1));
      seat.player.pushBackpack();
    }
    // A second call finds nothing worn and returns false, so no bow is given back twice.
    return isWorn;
  }

  function takeOff(seat: Seat): void {
    if (!release(seat)) return;
    seat.room.broadcast(CmdCode.HOU_YI_FIGHTING_REMOVE_BOW, buildProto.HouYiFightingRemoveBowResp, {
      chairId: seat.chair,
    });
  }

  // The caller makes sure that there is fire for one forging. Five of them make a bow: 20, 40, 60,
  // 80, then 100 % 100 = 0. That costs at most 100 fire, and 90 on average with one in ten free.
  function forgeOnce(player: Player): void {
    const forge = forgeOf(player);
    if (!world.dice.chance(FORGING.freePercent / 100)) player.wallet.take(fire(FORGING.cost));
    forge.progress = (forge.progress + FORGING.step) % FORGING.whole;
    if (forge.progress > 0) return;
    player.wallet.give(bows(1));
    // Feeds the daily task that measures `bowPlay.bows`.
    world.tally.add(player, 'bowPlay.bows');
  }

  const smithyOf = (player: Player) => ({
    bowCount: bowCountOf(player),
    fineFireCount: player.wallet.count(playProps.FINE_FIRE.id),
    currentProgress: forgeOf(player).progress,
  });

  world.rooms.guests.settle(ROOM.serverId, { weight: 3, least: 1, most: 2, kinds: [PHOENIX] });
  drop({ rooms, kinds: [PHOENIX], chance: 1, awards: () => fire(world.dice.integer(10, 30)) });
  drop({ rooms, kinds: [EMPEROR], chance: 1, awards: [tokens(10)], onDropped: treasure.addPiece });
  when('hitting', (seat, { fish }) => aimedAt.get(seat) === fish && strikers.add(seat));
  when('leaveRoom', seat => {
    // Must come before `release`, which deletes the link to the emperor that `forgetHits` reads.
    forgetHits(seat);
    release(seat);
  });
  // After a lost line, the player's seat may be kept for longer than the emperor stays.
  when('logout', player => {
    // The bow stays on for now. If the hits were forgotten only when the seat is given up, the
    // emperor's time might be over and the bow lost.
    const seat = world.rooms.seatOf(player);
    if (seat) forgetHits(seat);
  });
  // Does nothing for a seat without a bow. A player who comes back to a kept seat starts with it
  // off.
  when('enterRoom', takeOff);
  // A catch by anyone, robots included, ends the fight for the whole room. Bows that hit are
  // spent, and the others go back to their owners.
  when(
    'caught',
    ({ room }, { fish: [{ fish }] }) =>
      fish.species.kind === EMPEROR && room.seats.forEach(seat => seat && takeOff(seat)),
    { robots: true },
  );

  onSeat(CmdCode.HOU_YI_FIGHTING_INFO, { reply: buildProto.HouYiFightingInfoResp }, ({ seat, reply }) => {
    const { boss, ms } = timetable.statusIn(seat.room);
    reply({ bowCount: bowCountOf(seat.player), nextAppearTime: boss ? 0 : Math.round(ms) });
    // A player who sits down now has not seen the other seat put on its bow.
    if (boss && seat.opposite && aimedAt.get(seat.opposite) === boss) showBow(seat.opposite, seat);
  });
  onSeat(
    CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW,
    { reply: buildProto.HouYiFightingAssembleBowResp },
    ({ seat, reply }) => {
      const { player, room } = seat;
      const { boss } = timetable.statusIn(room);
      if (!boss) return reply({ tips: '玉皇大帝已经离开了' });
      // Compared with the present emperor, so a link to an earlier one doesn't stop the player
      // from putting on a new bow.
      if (aimedAt.get(seat) === boss) return reply({ tips: '您已装备后羿神弓' });
      if (bowCountOf(player) < 1) return reply({ tips: '后羿神弓数量不足' });
      player.wallet.take(bows(1));
      // No reply follows, since `wear` pushes the same command to every human in the room, this
      // player among them.
      wear(seat, boss);
      player.pushBackpack();
    },
  );
  // A robot has no client that reports when the emperor is gone, so the player's report serves for both.
  onPlayer(CmdCode.HOU_YI_FIGHTING_REMOVE_BOW, {}, ({ player }) => {
    const seat = world.rooms.seatOf(player);
    for (const wearer of [seat, seat?.room.robot?.seat]) if (wearer) takeOff(wearer);
  });

  onPlayer(
    CmdCode.HOU_YI_FIGHTING_MAIN_RP,
    { request: buildProto.HouYiMainRpInfoReq, reply: buildProto.HouYiMainRpInfoResp },
    ({ player, request, reply }) => {
      // Claimable tasks and a whole map light the same badge.
      const isDue = chores.isDue(player) || treasure.isMapWhole(player);
      reply({
        mainRp: isGiftDue(player) || Number(ranks.hasClimbed(player, request) || isDue),
        interval: BADGE_POLL_MS,
      });
    },
  );

  onPlayer(
    CmdCode.HOU_YI_FIGHTING_FORGE_ROOM_INFO,
    { reply: buildProto.HouYiFightingForgeRoomInfoResp },
    ({ player, reply }) =>
      reply({
        ...smithyOf(player),
        tips: '每次锻造点亮一处火种，五火齐燃即成神弓',
        costCountPerTimes: FORGING.cost,
        costFreeRate: FORGING.freePercent,
        giftRp: isGiftDue(player),
        dailyTaskRedPoint: Number(chores.isDue(player)),
      }),
  );
  onPlayer(
    CmdCode.HOU_YI_FIGHTING_FORGING,
    { request: buildProto.HouYiFightingForgingReq, reply: buildProto.HouYiFightingForgingResp },
    ({ player, request, reply }) => {
      const canForge = () => smithyOf(player).fineFireCount >= FORGING.cost;
      if (!canForge()) return reply({ ...smithyOf(player), tips: '精火不足，快去捕获天火凤凰吧' });
      // Forges once, or with `ALL` until less than 20 fire is left. The fire is counted anew each
      // round, because free forgings make the number of rounds unknown. Without a free one, 45
      // fire give two rounds and leave 5.
      do forgeOnce(player);
      while (request.times === ForgeTimes.ALL && canForge());
      reply(smithyOf(player));
    },
  );

  onPlayer(
    CmdCode.HOU_YI_FIGHTING_DAILY_TASK_INFO,
    { reply: buildProto.HouYiFightingDailyTaskInfoResp },
    ({ player, reply }) => reply({ tasks: chores.rows(player).map(row => ({ ...row, taskName: row.name })) }),
  );
  onPlayer(
    CmdCode.HOU_YI_FIGHTING_RECEIVE_TASK_AWARD,
    { request: buildProto.HouYiFightingReceiveTaskRewardReq, reply: buildProto.HouYiFightingReceiveTaskRewardResp },
    ({ player, request: { taskId }, reply }) => reply({ taskId, awards: chores.claim(player, taskId) }),
  );
  scenario('bowPlay', {
    ...VETERAN,
    about:
      'In 万炮房 the Jade Emperor comes soon and falls easily; a bow, fire, tokens, and a map that lacks one piece',
    props: [bows(1), fire(400), tokens(30)],
    arrange(player) {
      timetable.makeEasy(player);
      // Stops one short of `pieces`, so the next piece dropped by the emperor completes the map.
      for (let piece = 1; piece < treasure.pieces; piece++) treasure.addPiece(player);
    },
  });
});
