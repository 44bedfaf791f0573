/*
 * Keeps which head border a player wears and how far he has raised each one, and shows the worn
 * one at login, at his seat and on every change. Raising costs experience, which a repeatable
 * daily task pays for catches. That task has no counter of its own: it compares the day's tally of
 * catches with the number already paid for. All views of a border come from one calculation, so
 * its level, stage and price agree.
 */
import { BORDER_LEVELS, BorderOpt, BorderStatus } from '@game/common/data/profile';
import { score } from '@game/common/data/props';
import { CmdCode, buildProto } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { multiplied } from '../../families/awards';
import { mailLeftovers } from '../../families/leftovers';
import { Refusal, feature } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { props } from '@game/common/props/headBorders';

const LEVELS_PER_STAGE = 2;
const TOP_LEVEL = 6;
const TASK_CATCHES = 100;
const experience = (count: number) => ({ id: props.BORDER_EXP.id, count });
const TASK_AWARDS = [experience(100), score(2000)];

/** The frames around a player's head, and the room's task that earns the experience to raise them. */
export const headBorders = feature('headBorders', kit => {
  const { onPlayer, onSeat, when, state, scenario, cue, world } = kit;
  // A border missing from `levels` is at level 1, and `worn` 0 is the entry that the list of
  // choices leaves out.
  const bordersOf = state(() => ({ worn: 0, levels: {} as Record<number, number>, isInvited: false }));
  // `claimedAt` is the number of catches already paid for. `toldAt` starts at -1 so that it
  // differs from `claimedAt` in the first round, or the first completion would go untold.
  const taskOf = state(() => ({ claimedAt: 0, toldAt: -1 }), { key: 'task', per: 'day' });

  const isOpen = (player: Player) => world.scenarios.isEveryday || bordersOf(player).isInvited;
  const hasExp = ({ wallet }: Player) => wallet.count(props.BORDER_EXP.id);
  const catches = (player: Player) => world.tally.count(player, 'day', 'catches');
  // Catches beyond the need are held back for the next round. With 250 catches and 100 paid for,
  // this gives 100; after the next claim it gives 50.
  const progress = (player: Player) => Math.min(catches(player) - taskOf(player).claimedAt, TASK_CATCHES);
  const isDone = (player: Player) => progress(player) === TASK_CATCHES;

  // Derives a border's whole state from the few stored values. Two levels make a stage, so levels
  // 1 and 2 are stage 1, and level 3 begins stage 2. The next level costs 100 times the present
  // one, 300 from level 3, and a cost of 0 marks the top level.
  function borderOf(player: Player, id: number) {
    const { worn, levels } = bordersOf(player);
    const lv = levels[id] ?? 1;
    const unworn = player.level >= BORDER_LEVELS[id] ? BorderStatus.UNLOCKED : BorderStatus.LOCKED;
    const status = id === worn ? BorderStatus.WORN : unworn;
    return {
      id,
      lv,
      status,
      stage: Math.ceil(lv / LEVELS_PER_STAGE),
      upgradeNeed: lv < TOP_LEVEL ? 100 * lv : 0,
      unlockLevel: BORDER_LEVELS[id],
    };
  }

  // The slice comes after the map, so that each border's id is still its index in BORDER_LEVELS.
  // Without entry 0 in the list, a request to wear or raise it is refused.
  const listOf = (player: Player) => BORDER_LEVELS.map((_, id) => borderOf(player, id)).slice(1);

  function wornBy(player: Player) {
    const { id, stage } = borderOf(player, bordersOf(player).worn);
    return { headBorderId: id, headBorderStage: stage };
  }

  function announce(player: Player): void {
    const { id, lv, stage } = borderOf(player, bordersOf(player).worn);
    const change = { borderId: id, lv, stage, userId: player.id };
    player.push(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, change);
    // The player opposite sees the border too, so he is told as well, if there is one.
    world.rooms.seatOf(player)?.opposite?.push(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, change);
  }

  when('describeLogin', (description, player) => Object.assign(description, wornBy(player)));
  when('describeSeat', ({ gameserver }, { player }) => Object.assign(gameserver ?? {}, wornBy(player)));

  // The push slides the panel out, so it is sent only when there is something to claim.
  when('tallied', (player, measure) => {
    if (measure !== 'catches' || !isOpen(player) || !isDone(player)) return;
    const task = taskOf(player);
    // Equal values mean that this round has been announced. A claim moves `claimedAt` on, which
    // allows one push for the next round.
    if (task.toldAt === task.claimedAt) return;
    task.toldAt = task.claimedAt;
    world.rooms
      .seatOf(player)
      ?.push(CmdCode.HEAD_BORDER_TASK_CHANGE, buildProto.HeadBorderTaskProgressResp, { currentCount: TASK_CATCHES });
  });

  mailLeftovers(kit, 'day', player => {
    // Counts the full rounds left unclaimed: 350 catches with 100 paid for make two, and the odd
    // 50 bring nothing.
    const times = isOpen(player) ? Math.floor((catches(player) - taskOf(player).claimedAt) / TASK_CATCHES) : 0;
    // Marks these rounds as paid, so that they can't be counted again.
    taskOf(player).claimedAt += times * TASK_CATCHES;
    return times > 0 ? multiplied(TASK_AWARDS, times, times) : [];
  });

  onPlayer(CmdCode.HEAD_BORDER_LIST_PAGE, { reply: buildProto.HeadBorderListPageResp }, ({ player, reply }) =>
    reply({ hasExp: hasExp(player), infos: listOf(player) }),
  );

  onPlayer(
    CmdCode.HEAD_BORDER_OPT,
    { request: buildProto.HeadBorderOpt },
    ({ player, request: { opt, borderId }, reply }) => {
      const border = listOf(player).find(({ id }) => id === borderId);
      // An unknown id and a border still locked get the same refusal.
      if (!border || border.status === BorderStatus.LOCKED) throw new Refusal('该头像框尚未解锁');
      if (opt === BorderOpt.WEAR) bordersOf(player).worn = borderId;
      else {
        // Only the worn border can be raised, and a need of 0 stops it at the top level.
        if (opt !== BorderOpt.LEVEL_UP || border.status !== BorderStatus.WORN || !border.upgradeNeed)
          throw new Refusal('该头像框无法升级');
        // The price is taken before the level goes up, so if this throws, the level stays as it
        // was.
        player.wallet.take(experience(border.upgradeNeed));
        bordersOf(player).levels[borderId] = border.lv + 1;
        player.pushBackpack();
      }
      announce(player);
      reply();
    },
  );

  onPlayer(CmdCode.HEAD_BORDER_GAME_RP, { reply: buildProto.HeadBorderRp }, ({ player, reply }) => {
    // While the feature is closed to the player, he gets no reply at all from here.
    if (!isOpen(player)) return;
    // Any unlocked border that he can afford counts, even one he would have to put on before
    // raising it.
    const canRise = listOf(player).some(
      ({ status, upgradeNeed }) => status !== BorderStatus.LOCKED && upgradeNeed > 0 && upgradeNeed <= hasExp(player),
    );
    reply({ open: true, rp: [canRise, isDone(player)], today: world.today() });
  });

  onSeat(CmdCode.HEAD_BORDER_TASK_PAGE, { reply: buildProto.HeadBorderTaskResp }, ({ seat: { player }, reply }) =>
    reply({
      taskDesc: `捕获${TASK_CATCHES}条鱼`,
      currentCount: progress(player),
      needCount: TASK_CATCHES,
      awards: TASK_AWARDS,
    }),
  );

  onSeat(
    CmdCode.HEAD_BORDER_TASK_AWARD,
    { reply: buildProto.HeadBorderTaskAwardResp },
    ({ seat: { player }, reply }) => {
      if (!isDone(player)) throw new Refusal('任务尚未完成');
      // Moves on by one round and not to the present count, so surplus catches stay: with 130, the
      // next round starts at 30.
      taskOf(player).claimedAt += TASK_CATCHES;
      player.wallet.give(...TASK_AWARDS);
      reply({ awards: TASK_AWARDS });
    },
  );

  scenario('headBorders', {
    ...VETERAN,
    about: 'In a room, touch the own head to wear and raise a border; its task is at the right',
    props: [experience(350)],
    // The 350 experience pays for two raises, 100 and then 200, which takes border 2 to level 3
    // and so into its second stage.
    arrange: player => Object.assign(bordersOf(player), { worn: 2, isInvited: true }),
  });
  // Adds a full round, so the task is done however many catches came before.
  cue('finish the border task', player => world.tally.add(player, 'catches', TASK_CATCHES));
});
