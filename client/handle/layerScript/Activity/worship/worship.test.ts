/*
 * Plays the worship panels and the staged challenges in a simulated game, from taps on named nodes
 * to the wallet, mall and calendar that the world keeps. The helpers at the top tap, let game time
 * pass and clear away award pop-ups, and the tests are chains of such steps. A test starts a game
 * of its own, so no state passes from one to the next. Lost replies are staged by adding "mute"
 * faults for a command before the tap that sends it. Day changes come from a cue, after which a
 * view is opened again or told of the new day by an event.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, List, type Node } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness/Game';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity_402_mainView } from '../402/pages';

/**
 * Game time must pass after the tap before its effects can be looked up. Steps that wait for more
 * than a plain reply pass a longer time, such as 1600 for an offering.
 */
async function press(game: Game, target: string | Node, ms = 1200) {
  await game.tap(target);
  await game.step(ms);
}

/** What can be claimed comes first. */
const firstTask = (game: Game) => game.get('levelView').get('tasks', List).getItemByListId(0)!.get('state');

/**
 * Looks the pop-up up anew after each one is destroyed, since several can follow one another. It
 * returns at once when there is none, so it may be called after a claim that paid nothing.
 */
async function dismissAwards(game: Game) {
  for (let popUp = game.find('openAwardLayer'); popUp; popUp = game.find('openAwardLayer')) {
    popUp.parent!.destroy();
    await game.step(600);
  }
}

/** The player waits until he is told what he has got all the same. */
async function loseReply(game: Game, target: string | Node) {
  // Ten times the usual wait, because the client has to give up on the reply before it can show
  // the awards.
  await press(game, target, 12_000);
  await dismissAwards(game);
}

async function openStages(type: number) {
  // The room shows the icons that the hall was told of.
  const game = await startInHall({ scenario: `${type}` });
  await game.enterRoom();
  await press(game, `act_${type}`);
  // Waits for the text of the first stage, so that callers can tap tasks at once.
  await game.until('第一关');
  return game;
}

// The third column names the button that still has to be pressed after the last task. It is
// undefined where the claims alone must bring the clear awards.
it.each([
  [403, '爱神闯关', undefined],
  [414, '冰火女皇', 'taskBtn'],
  [436, '爱神之泉', 'waterBox'],
])('passes the last stage of %i, pays its clear awards once, and loses its icon', async (type, name, finalButton) => {
  const game = await openStages(type);
  await game.cue(`finish the tasks of ${name}`, 6);
  // Closing and opening the panel shows the tasks as they stand after the cue.
  await press(game, 'close');
  await press(game, `act_${type}`);
  // The loop ends as soon as the prompt with 确定 appears. The bound of five keeps a claim that has
  // no effect from repeating without end.
  for (let task = 0; task < 5 && !game.find('确定'); task++) {
    await press(game, firstTask(game));
    // Awards are cleared only while the prompt is absent, since the prompt is answered after the
    // loop.
    if (!game.find('确定')) await dismissAwards(game);
  }
  await press(game, '确定');
  await dismissAwards(game);
  if (finalButton) {
    // A player who leaves them for later is reminded.
    expect(game.get(`act_${type}/btnNode/redDot`).active).toBe(true);
    await press(game, finalButton);
  }
  await expectSettled(game);
  // Exactly one, so awards that were paid twice would fail here as well as awards that never came.
  expect(game.player.wallet.count(PropId.GOLD_MISSILE)).toBe(1);
  expect(game.find(`act_${type}`)).toBeFalsy();
  // The packs go on being sold.
  const pack = `DJ_${type + 1}00`;
  // The sum is made before the text is joined, so 403 gives the pack DJ_40400.
  game.world.mall.sell(game.player, pack, 1);
  expect(game.world.mall.bought(game.player, pack)).toBe(1);
});

it('shows a later stage locked with its own boss, and leads from a refused claim to the packs', async () => {
  const game = await openStages(434);
  await press(game, '第三关');
  expect(game.texts('levelView')).toEqual(expect.arrayContaining(['周瑜', '通过上一关后开启']));
  await press(game, '第一关');
  // Both bosses are children of the same node, and going back to the first stage must leave only
  // its own active.
  expect(game.get('levelView/boss').children.map(({ name, active }) => [name, active])).toEqual([
    ['fish149', true],
    ['fish187', false],
  ]);

  // No task has been finished by a cue here, so this claim is refused and its prompt leads on to
  // the packs.
  await press(game, firstTask(game));
  await press(game, '确定');
  await press(game, 'pack2/state');
  await press(game, 'pay');
  expect(game.find('worshipGift')).toBeFalsy();
  await expectSettled(game);
  // Buying a pack must not end the activity: 434 is still listed, and alone.
  expect(game.world.calendar.activitiesOf(game.player).map(({ type }) => type)).toEqual([434]);
});

// The last column lists the commands whose replies are dropped. 438 has a second one for its final
// award.
it.each([
  [403, '爱神闯关', [CmdCode.AISHEN_CHALLENGE_TASK]],
  [438, '双剑试炼', [CmdCode.DOUBLE_SWORD_CHALLENGE_TASK, CmdCode.DOUBLE_SWORD_CHALLENGE_FINAL_AWARD]],
])('passes the last stage of %i though every reply to a claim is lost', async (type, name, commands) => {
  const game = await openStages(type);
  await game.cue(`finish the tasks of ${name}`, 6);
  await press(game, 'close');
  await press(game, `act_${type}`);
  // Ten drops outlast the five claims at most that follow, so no reply to them gets through.
  for (const command of commands) game.world.faults.add({ kind: 'mute', command, times: 10 });
  const isCleared = () => game.player.wallet.count(PropId.GOLD_MISSILE) > 0;
  for (let task = 0; task < 4; task++) await loseReply(game, firstTask(game));
  // The button is pressed only if the four task claims have not yet brought the clear award.
  if (!isCleared()) await loseReply(game, 'taskBtn');
  expect(isCleared()).toBe(true);
  await expectSettled(game);
  expect(Boolean(game.find(`act_${type}`))).toBe(false);
});

it('stays on the stage that the player looks at when another has something to claim', async () => {
  const game = await openStages(434);
  await press(game, '第三关');
  await game.cue('finish the tasks of 骑士闯关', 1);
  noteGain();
  await game.step(1000);
  // The second page shows that the panel was filled again, so the check below is not passed merely
  // because nothing was refreshed.
  expect(game.received(CmdCode.MEI_TUAN_CHALLENGE_PAGE)).toHaveLength(2);
  expect(game.texts('levelView')).toContain('周瑜');
});

it('offers the way to a room when the stages are opened in the hall', async () => {
  const game = await startInHall({ scenario: '438' });
  await press(game, '438/btnNode');
  // A plain tap is enough, as the next line itself waits for the change of scene.
  await game.tap('确定');
  await game.until(() => game.scene === 'Game');
});

it('takes an offering, sells the bag for what is short, and pays the share on the next day', async () => {
  const game = await startInHall({
    scenario: { activities: [402, 403], score: 9000, tickets: 50, props: [{ id: PropId.DIAMOND, count: 0 }] },
  });
  await press(game, '402/btnNode');
  await press(game, 'get');
  await dismissAwards(game);
  await press(game, '求姻缘');
  // Nothing is marked yet, so this ends in a message and sends no request. That is why only two
  // requests are counted further down.
  await press(game, '投入');
  expect(game.texts()).toContain('您还未选择任意道具,无法参与求姻缘');
  await press(game, '确定');
  // The offering falls short, and 确定 leads to the bag and hides the tribute panel. The panel
  // therefore has to be opened and marked again in the second loop.
  for (const step of ['slot1', 'slot0', '投入', '确定', 'state/get', 'pay']) await press(game, step);
  await dismissAwards(game);
  for (const step of ['求姻缘', 'slot1', 'slot0', '投入']) await press(game, step, 1600);
  await press(game, '确定');
  // The second slot is tapped first, yet the indexes go out as 1, 2 because they are sorted before
  // sending.
  expect(game.sent(CmdCode.AISHEN_QYY, buildProto.QyyReq).map(({ index }) => index)).toEqual([
    [1, 2],
    [1, 2],
  ]);
  await expectSettled(game);
  expect(game.player.wallet.score).toBe(4000);

  await game.cue('go on a day');
  await game.open(Views.ACTIVITY_402);
  await press(game, '瓜分奖励');
  await press(game, '确定');
  expect(game.find('瓜分奖励')).toBeFalsy();
  // The balance was 4000 at the last check, so at least 6000 must have come in since.
  expect(game.player.wallet.score).toBeGreaterThanOrEqual(10_000);
  await expectSettled(game);
});

it('takes offered beans off the seat of a player who offers them in a room', async () => {
  const game = await startInHall({ scenario: '402' });
  await game.enterRoom();
  await press(game, '活动');
  await press(game, 'act_402');
  for (const step of ['求姻缘', 'slot0', '投入']) await press(game, step, 1600);
  // One reply proves that the offering reached the server, so the settled check is not made on a
  // tap that did nothing.
  expect(game.received(CmdCode.AISHEN_QYY)).toHaveLength(1);
  await expectSettled(game);
});

it('takes the same offering again after midnight, in a panel that was left open', async () => {
  const game = await startInHall({ scenario: '402' });
  await game.open(Views.ACTIVITY_402);
  for (const step of ['求姻缘', 'slot0', '投入']) await press(game, step, 1600);
  await press(game, '确定');
  await press(game, '求姻缘');
  // Marked before midnight and not sent, to see whether the mark outlives the refill of the slots.
  await press(game, 'slot1');
  await game.cue('go on a day');
  // The open panel learns of the new day through this event, and the step after it leaves time for
  // the new slots to arrive.
  events.emit(ConstantVals.TODAYEND);
  await game.step(2000);
  for (const step of ['slot0', '投入']) await press(game, step, 1600);
  // Index 2 was marked before midnight and 1 after it. The pair shows that the old mark was kept
  // and that the slot offered yesterday can be chosen again.
  expect(game.sent(CmdCode.AISHEN_QYY, buildProto.QyyReq).map(({ index }) => index)).toEqual([[1], [1, 2]]);
});

it.each([
  [0, true],
  [6, false],
])(
  'after %i days calls for an offering and shows its form: %s, since the last day takes none',
  async (days, isCalled) => {
    const game = await startInHall({ scenario: '402' });
    for (let day = 0; day < days; day++) await game.cue('go on a day');
    await game.open(Views.ACTIVITY_402);
    await game.quiet();
    expect(game.get(Activity_402_mainView).redPoint.active).toBe(isCalled);
    await press(game, '求姻缘');
    expect(game.find('投入') !== undefined).toBe(isCalled);
    // Without a form there is nothing left to watch over the coming days.
    if (!isCalled) return;
    // Six more days bring the panel, still open, to the last day.
    for (let day = 0; day < 6; day++) await game.cue('go on a day');
    events.emit(ConstantVals.TODAYEND);
    await game.until(() => !game.find('投入'));
    // The refusal closes the panel silently; its text must not reach the player, who asked for
    // nothing.
    expect(game.find('活动最后一天不能求姻缘')).toBeUndefined();
  },
);

it.each([402, 414, 434, 438])(
  'agrees with the server in the main view of %i though replies are lost',
  async edition => {
    // Each edition's view is opened by its path over the same 402 scenario, so only the client's
    // side differs between the runs.
    const view = { name: `worshipMain${edition}`, path: `fish/activity/${edition}/worshipMainView` };
    const game = await startInHall({ scenario: '402' });
    await game.open(view);
    for (const command of [CmdCode.AISHEN_SIGN_AWARD, CmdCode.AISHEN_QYY, CmdCode.AISHEN_SHARE_AWARD])
      game.world.faults.add({ kind: 'mute', command });

    await loseReply(game, 'get');
    expect(game.find('get')).toBeUndefined();
    await press(game, '求姻缘');
    await press(game, 'slot0');
    await loseReply(game, '投入');
    // A lost reply hides the panel, so it must be opened again to show what the server took.
    await press(game, '求姻缘');
    expect(game.texts('slot0')).toContain('已投入');
    await expectSettled(game);

    await game.cue('go on a day');
    await game.open(view);
    await loseReply(game, '瓜分奖励');
    expect(game.find('瓜分奖励')).toBeUndefined();
    await expectSettled(game);
  },
);
