/*
 * Plays the event through a running client and checks what the player sees, what the client sends
 * and what the wallet holds. Tests that need no special start go through `behind`, which leads
 * from the advert into one view; the others start in the hall with a scenario of their own. Time
 * moves on by steps and waits, so a check has to come after the wait that lets its answer arrive.
 */
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity447Config } from './Activity447Data';

/** From the advert to the hub, and through one of its doors. */
async function behind(door: string, food = 0) {
  // The stock of food is zero unless a test asks for some, so that what is counted later was won
  // or bought in the test.
  const event = await startEvent(447, [{ id: props.FOOD.id, count: food }]);
  await event.press('立即参与');
  await event.press(door);
  await event.game.quiet();
  return event;
}

it('lights the hub’s buttons by the main page, and only says of a closed play that it is closed', async () => {
  const game = await startInHall({ scenario: 'dragonPartyBegins' });
  await game.open(ViewConstantVals.ACTIVITY_447);
  await game.quiet();
  const { rp } = game.received(CmdCode.DRAGON_MAIN_PAGE, buildProto.DragonNewYearMainPageRes).at(-1)!;
  // `rp` has a number for each button. The dots that are found are turned into 1 and the missing
  // ones into 0, to be compared with it place by place.
  expect(rp.map((_, index) => Number(game.find(`rps/dot${index}`) !== undefined))).toEqual(rp);

  await game.tap('祥龙游园会');
  await game.until('第3天开启');
  await game.tap('第3天开启');
  await game.until('玩法暂未开启');
  // The hub and the calendar are still the only views: the tap has brought a tip and not the play.
  expect([...openViews].map(({ descriptor }) => descriptor.name)).toEqual(['ACTIVITY_447', 'Activity_447_PLAYER']);
  await expectSettled(game);
});

it('signs with the chosen blessing, which then runs before all others', async () => {
  const { game, press, count } = await behind('祝福签到');
  await press('blessing');
  // Options are named by their blessing's id, so this is the blessing with id 3, the same number
  // that is sent as `params` below.
  await press('options/3');
  await game.tap('sign');
  const masked = GameUtil.onDealNickNameAddStar(null, game.player.record.nickname);
  // The player's own line goes to the front of the queue and leaves at the next tick, so a short
  // wait is enough however many blessings are waiting.
  await game.until(() => game.texts().includes(`${masked}:龙马精神`), 2000);
  await closeAwards(game);
  // Checked before the second press, so the list holds the one request of the first signing.
  expect(game.sent(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq)).toEqual([{ opt: 1, params: 3 }]);
  expect(count(props.FOOD)).toBe(5);
  // `onSing` doesn't look at the day, so this press goes the same way as the first and ends in the
  // notice.
  await press('sign');
  await game.until('今日已签到');
  await expectSettled(game);
});

it('feeds the dragon, claims its metres, and leads a locked award to the packs', async () => {
  const { game, press } = await behind('喂养神龙', 60);
  await game.until('(当前喂养可达到7米)');
  await game.tap('feed');
  await game.until('喂养神龙成功');
  await closeAwards(game);
  await game.until('(还需10龙粮可领取下一等级奖励)');
  await press('claimAll');
  await closeAwards(game);
  // The first claim has taken all that was due, so the second finds nothing.
  await press('claimAll');
  await game.until('暂无可领取的奖励');
  await press('确定');
  await press('two/slot/btn');
  await game.until('双令合购');
  await expectSettled(game);
});

it('asks for a group’s tasks once, and again while it has a red point', async () => {
  const { game, press } = await behind('新春任务');
  // Claiming an award asks for the open group again, which is the request of type 1 in the list
  // below.
  await press(game.get(TaskItemC).p_taskStateBtn.node);
  await closeAwards(game);
  await press('tab2');
  await game.until('开炮300次');
  await press('tab1');
  await game.until('捕获30条鱼');
  const asked = () => game.sent(CmdCode.DRAGON_TASK_PAGE, buildProto.DragonNewYearTaskPageReq).map(({ type }) => type);
  // First -1, as no group was known yet, then 1 after the claim and 2 for the second tab. The
  // return to the first tab adds nothing, because its tasks are there and it has no red point.
  expect(asked()).toEqual([-1, 1, 2]);
  // News of the group that was asked for last is news of the open one, too.
  game.world.tally.add(game.player, 'packs');
  // Stands for the client coming back to the front, upon which it renews its page.
  appState.emit('show');
  await game.step(2000);
  // The renewal repeats the last request, type 2. Its answer isn't for the open tab, so `initView`
  // asks for type 1 as well.
  expect(asked()).toEqual([-1, 1, 2, 2, 1]);
  await expectSettled(game);
});

it('shows the open group’s tasks, though the server answers with the one that was asked for last', async () => {
  const { game, press } = await behind('新春任务');
  await press('tab2');
  await game.until('开炮300次');
  await press('tab1');
  // At midnight all groups are asked for anew.
  const [{ rp }] = game.received(CmdCode.DRAGON_TASK_PAGE, buildProto.DragonNewYearTaskPageRes);
  // With one second left, the countdown runs out within the step below. The page then forgets the
  // tasks of all groups and asks for the open one again.
  await game.push(CmdCode.DRAGON_TASK_PAGE, buildProto.DragonNewYearTaskPageRes, { rp, type: 1, remainSeconds: 1 });
  await game.step(3000);
  await game.quiet();
  // The list was emptied in between, so a visible row proves that the new answer has reached the
  // open tab.
  expect(game.get(TaskItemC).node.activeInHierarchy).toBe(true);
});

it('sells a pack with the award that was chosen for it', async () => {
  const { game, press, count, isOpen } = await behind('新春礼包');
  await press('pack0/btn');
  // No prop has been chosen yet, so this only brings the notice.
  await press('确定');
  await game.until('请选择要购买的道具!');
  await press('确定');
  await press('slots/slot');
  await press('确定');
  // Two touches, one straight after the other. The count of 1/5 and the five of each prop below
  // show that they made a single purchase.
  await game.tap('pack0/btn');
  await press('pack0/btn');
  expect(isOpen(Activity447Config.SubView.GIFTCUSTOMTIPS)).toBe(false);
  await closeAwards(game);
  await game.until('1/5');
  expect([props.FOOD, props.CRACKER].map(count)).toEqual([5, 5]);
  await expectSettled(game);
});

it('sells the prop that was touched, though the food has gone from the choices meanwhile', async () => {
  const { game, press, count } = await behind('新春礼包');
  await press('pack0/bottomLy/custom');
  // The choices are already open when the food arrives, so the page that follows changes the offer
  // beneath them.
  game.player.wallet.give({ id: props.FOOD.id, count: 400 });
  appState.emit('show');
  await game.step(2000);
  const { lbInfo } = game.received(CmdCode.DRAGON_LIBAO_PAGE, buildProto.DragonLibaoPage).at(-1)!;
  // Makes sure of the premise: the renewed page no longer offers food.
  expect(lbInfo[0].chooseList.map(({ award }) => award?.id)).not.toContain(props.FOOD.id);
  // Taken by its place among the slots on screen, so a shift in the offer would show up as a
  // different prop in the count below.
  await press(game.get('slots').children[2]);
  await press('确定');
  await press('pack0/btn');
  await closeAwards(game);
  expect(count(props.CRACKER)).toBe(5);
});

it('lets nobody choose the prop of a play that is still closed', async () => {
  const game = await startInHall({ scenario: 'dragonPartyBegins' });
  await game.open(Activity447Config.SubView.GIFT);
  await game.quiet();
  const [{ lbInfo }] = game.received(CmdCode.DRAGON_LIBAO_PAGE, buildProto.DragonLibaoPage);
  const offered = lbInfo[0].chooseList.map(({ award }) => award?.id);
  // The comparison is exact, so any further prop, or another order, fails the test.
  expect(offered).toEqual([props.FOOD, props.BRUSH, props.CRACKER].map(({ id }) => id));
});

it('finishes a purchase with the coupons that were missing', async () => {
  // Fifty tickets don't cover the pack, which is what brings up the question about more coupons.
  const game = await startInHall({ scenario: { ...VETERAN, vip: 15, tickets: 50, activities: [447] } });
  // `startInHall` is used here without `startEvent`, so the test makes its own press: a tap, and
  // time for the views to follow.
  const press = async (target: string) => {
    await game.tap(target);
    await game.step(1100);
  };
  await press('立即参与');
  await press('新春礼包');
  await press('pack0/bottomLy/custom');
  await press('slots/slot');
  await press('确定');
  await press('pack0/btn');
  await game.until('您的点券数量不足，是否补充？');
  await press('确定');
  // The smallest pack of coupons in the mall, and the notice that no money moves.
  await press('6');
  await press('确定');
  await game.until('立即购买');
  await press('立即购买');
  await closeAwards(game);
  // The pack isn't pressed a second time: its purchase goes on by itself once the coupons are
  // there.
  await game.until('1/5');
  expect([props.FOOD, props.CRACKER].map(({ id }) => game.player.wallet.count(id))).toEqual([5, 5]);
  await expectSettled(game);
});

it('opens each of its views in a room, where no touch reaches the cannon', async () => {
  const game = await startInHall({ scenario: '447' });
  await game.enterRoom();
  await game.step(2000);
  await game.tap(game.get(GameButtonLayer).activiytBtnRedPointNode.parent!);
  await game.step(500);
  await game.tap('entrance447');
  await game.until('祥龙游园会');
  await game.quiet();
  const { SIGN, BATTLEPASS, TASK, GIFT, RANK, RULE, PLAYER } = Activity447Config.SubView;
  // Opens a view from the hub and waits until it is really up before touching the screen near a
  // corner. A touch that got through to the room would fire the cannon.
  const visit = async (button: string, view: ViewDescriptor) => {
    await game.tap(button);
    await game.until(() => PopLayerManger.getPopView(view));
    await game.step(1100);
    await game.tap({ x: 40, y: 30 });
    await game.step(1100);
  };
  for (const [button, view] of [
    ['祝福签到', SIGN],
    ['喂养神龙', BATTLEPASS],
    ['新春任务', TASK],
    ['新春礼包', GIFT],
    ['祥龙排行', RANK],
    ['help', RULE],
  ] as const) {
    await visit(button, view);
    // Closed directly and not by a button, so that the tour needs to know nothing of how each view
    // is laid out.
    PopLayerManger.closeView(view);
    await game.step(1100);
  }
  // The calendar comes last and stays open, as no further button of the hub has to be reached.
  await game.tap('祥龙游园会');
  await game.until(() => PopLayerManger.getPopView(PLAYER));
  // Looks back over the whole tour: a single shot at any of the stops would be in this list.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toEqual([]);
  await expectSettled(game);
});
