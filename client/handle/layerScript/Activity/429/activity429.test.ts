/*
 * Plays the activity through its real views against a test world, by tapping labels and nodes, and
 * compares what is shown with what was sent. Each case opens the hub with a chosen stock of knots
 * and charms, and closes the award view wherever one is due, because the play goes on only after
 * that. Most cases end by checking that the game has settled.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity429';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { StageTaskRow } from '../kit/rows/StageTaskRow';
import { Activity429Config } from './Act429Data';
import { Activity429BattlePass } from './Activity429BattlePass';
import { Activity429Lottery } from './Activity429Lottery';
import { Activity429QueQiao } from './Activity429QueQiao';
import { Activity429Task } from './Activity429Task';

const { ViewConfig } = Activity429Config;
const knots = (count: number) => ({ id: props.KNOT.id, count });
const charms = (count: number) => ({ id: props.CHARM.id, count });

/**
 * Thirty of each prop are enough for every paid step below; a case about shortage passes its own
 * stock.
 */
async function openHub(held = [knots(30), charms(30)]) {
  const event = await startEvent(429, held);
  const { game } = event;
  await game.tap('entrance429');
  await game.quiet();
  const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);
  return {
    ...event,
    awardsShown,
    // The type of each request for a meeting, in the order sent. An empty list proves that the
    // client refused by itself.
    asked: () => game.sent(CmdCode.QXQQH_MEET_OPT, buildProto.QiXiQueQiaoMeetReq).map(({ type }) => type),
    async takeAwards() {
      // Waits for the award view before closing it, then lets the game come to rest, so that the
      // next tap does not meet a view on its way out.
      await game.until(awardsShown);
      PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
      await game.quiet();
    },
  };
}

it('brings the two together step by step, and then lets them set out anew', async () => {
  const { game, count, asked, takeAwards } = await openHub();
  const page = game.get(Activity429QueQiao);
  const stand = () => [page.p_niuLangNode.x, page.p_zhiNvNode.x, page.p_leftProgressBar.progress];
  // The starting stand: 牛郎 on the left, 织女 on the right, and an empty left bar.
  expect(stand()).toEqual([-355, 378, 0]);
  for (const [x, fill] of [
    [-307, 0.15],
    [-209, 0.44],
    [-105, 0.72],
    [-9, 1],
  ]) {
    await game.tap('牛郎前进');
    // The second tap follows while the first is still being played. It must not count, as the
    // requests checked below hold one 0 for each pair of taps.
    await game.tap('牛郎前进');
    await takeAwards();
    expect(stand()).toEqual([x, 378, fill]);
  }
  // He has arrived, so this tap brings a message and no request: the list below has four zeros,
  // not five.
  await game.tap('牛郎前进');
  await game.until('牛郎已抵达，等待织女来相会');
  await game.tap('一键相会');
  await game.until('niulangzhinv');
  await takeAwards();
  // Four single steps of type 0, then the joint meeting of type 2.
  expect(asked()).toEqual([0, 0, 0, 0, 2]);
  // After the meeting both stand at the start again and the bar is empty.
  expect([...stand(), page.p_timeLb.string]).toEqual([-355, 378, 0, '1']);
  // Both stocks fall from 30 to 18, so one full round costs 12 knots and 12 charms, however it is
  // split between steps and the joint meeting.
  expect([count(knots(0)), count(charms(0))]).toEqual([18, 18]);
  await expectSettled(game);
});

it('asks for nothing that the player cannot pay', async () => {
  // Three knots and two charms pay neither for the joint meeting nor for a single step of 织女, and
  // each refusal has its own message.
  const { game, press, asked } = await openHub([knots(3), charms(2)]);
  await press('一键相会');
  await game.until('道具不足');
  await press('织女前进');
  await game.until('灵犀锁数量不足');
  expect(asked()).toEqual([]);
});

it('shows where the two stand after a lost reply', async () => {
  const { game, takeAwards } = await openHub();
  // Only the first reply is swallowed; the second tap gets its answer as usual.
  game.world.faults.add({ kind: 'mute', command: CmdCode.QXQQH_MEET_OPT, times: 1 });
  await game.tap('织女前进');
  await game.step(12_000);
  // 织女 began at 378. That she stands at 329 shows that the step counted although its reply never
  // came.
  expect(game.get(Activity429QueQiao).p_zhiNvNode.x).toBe(329);
  await game.tap('织女前进');
  await takeAwards();
  await expectSettled(game);
});

it('announces the hunts that a task gives, and leads from another task to the bridge', async () => {
  const { game, press, takeAwards } = await openHub();
  await press('喜鹊寻宝');
  // Finds the row anew at each call, so the later tap reaches the button as the list shows it
  // then.
  const buttonOf = (task: number) =>
    game.get(Activity429Lottery).p_list!.getItemByListId(task)!.component(StageTaskRow).button.node;
  await game.tap(buttonOf(0));
  await game.until('寻宝次数');
  await takeAwards();
  // Two award views come one after the other here, and each has to be closed.
  await takeAwards();
  expect(game.texts()).toContain('剩余:2次');
  await game.step(500);
  await game.tap('寻宝');
  await takeAwards();
  expect(game.texts()).toContain('剩余:1次');
  // The same row is tapped once more, but its button now leads to the page with 一键相会.
  await game.tap(buttonOf(0));
  await game.until('一键相会');
  await expectSettled(game);
});

it('opens the tasks over the pass, which stays and rises with them', async () => {
  const { game, press, isOpen, takeAwards } = await openHub();
  await press('七夕通行证');
  await game.tap('一键领取');
  await takeAwards();
  // Everything was claimed a moment ago, so the second try brings only the notice that nothing is
  // left.
  await press('一键领取');
  await game.until('暂无可领取的奖励');
  await press('确定');
  await press('plus');
  expect(isOpen(ViewConfig.TASK)).toBe(true);
  await game.tap(game.get(Activity429Task).p_list!.getItemByListId(0)!.get('taskBtn'));
  await takeAwards();
  PopLayerManger.closeView(ViewConfig.TASK);
  await game.quiet();
  // The pass lay beneath the tasks all the while; its level is read after they are closed, to show
  // that it took in the new score.
  expect(game.get(Activity429BattlePass).p_scoreLb.string).toBe('2');
  await expectSettled(game);
});

// A single step shows the walker and the joint meeting shows niulangzhinv, so both kinds of show
// are cut short.
it.each(['牛郎前进', '一键相会'])('ends the show of “%s” when the player turns to another tab', async button => {
  const { game, press, takeAwards } = await openHub();
  await game.tap(button);
  await game.until(() => game.find('walker') ?? game.find('niulangzhinv'));
  await press('tab1');
  // The awards still appear on the other tab: leaving ends the show, not the gain.
  await takeAwards();
  await press('tab0');
  // A little time passes after the return, so that a show which was merely paused would be seen
  // again.
  await game.step(100);
  expect(game.find('walker') ?? game.find('niulangzhinv')).toBeUndefined();
  await expectSettled(game);
});
