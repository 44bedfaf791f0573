/*
 * Plays the rabbit event through the client's own pages against a simulated world, whose clock,
 * dice, network delay and faults the tests control. A test starts in the hall or a room, opens the
 * page and taps targets by node name or by shown text. It then compares the page's data, the
 * wallet and the commands that were sent or received. Time passes in milliseconds through the
 * game's steps, so the waits between taps are part of each scenario. The last test needs no game
 * and checks a text function directly.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { HOUR_MS } from '@game/common/days';
import { props } from '@game/common/props/activity322';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Button, events } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it, vi } from 'vitest';
import { RabbitEvent } from './RabbitConfig';
import { RabbitLayer } from './RabbitLayer';
import { RabbitRobScene } from './rob/RabbitRobScene';
import { recordText } from './side/RabbitBerobbedItem';

/**
 * Looks the page up anew at each call, so the data is that of the page open now, also after it was
 * closed and opened again.
 */
const pageOf = (game: Game) => game.get(RabbitLayer).pageData.data;

/**
 * Waits for each target before the tap and lets 600 ms pass after it, so one list of names can
 * walk through views that open one after the other.
 */
async function press(game: Game, ...targets: string[]): Promise<void> {
  for (const target of targets) {
    await game.until(target);
    await game.tap(target);
    await game.step(600);
  }
}

async function onPage(): Promise<Game> {
  const game = await startInHall({ scenario: '322' });
  await game.step(3000);
  await expectSettled(game);
  await press(game, 'entrance322');
  return game;
}

/**
 * Taps the hopper every 250 ms. Only the appearance of "over" ends the loop, so a rob must be
 * running when this is called.
 */
async function fireAll(game: Game): Promise<void> {
  while (!game.find('over')) {
    await game.tap(game.get('hopper').worldPosition);
    await game.step(250);
  }
}

it('trains and shields the rabbit, and then offers the packs', async () => {
  const game = await onPage();
  await press(game, '培养', '培养一次');
  expect(pageOf(game)).toMatchObject({ level: 1, expHas: 20, item2Count: 28 });
  await press(game, '全部使用');
  expect(pageOf(game)).toMatchObject({ level: 5, item2Count: 0 });
  await press(game, '保护', '全部使用');
  // Both forms pass because the count-down may already have ticked: one second after 06小时00 the
  // text reads 05小时59.
  expect(game.texts().join()).toMatch(/0(5小时59|6小时00)分钟\d\d秒后到期/);
  await press(game, '保护一次', '确定', 'buyFeatured', 'pay');
  expect(game.player.wallet.count(props.SHIELD.id)).toBe(8);
  await expectSettled(game);
});

it('takes no shield for hours that the event no longer has', async () => {
  const game = await onPage();
  game.player.wallet.give({ id: props.SHIELD.id, count: 1000 });
  await press(game, '保护', '全部使用');
  const left = game.player.wallet.count(props.SHIELD.id);
  // Shields must be left over here. With none left, the equal count at the end would prove nothing
  // about the event's end being the limit.
  expect(left).toBeGreaterThan(0);
  await press(game, '保护', '保护一次');
  await game.until('玉兔已受保护至活动结束');
  expect(game.player.wallet.count(props.SHIELD.id)).toBe(left);
});

it('says nothing of missing shields before it knows how many there are', async () => {
  const game = await startInHall({ scenario: '322' });
  game.network.latencyMs = 1000;
  // Not awaited, so that the two taps below land while the page's first reply is still on its way.
  void game.open(ViewConstantVals.ACTIVITY_322);
  for (const target of ['保护', '保护一次']) await game.tap(target);
  await game.step(2500);
  expect(game.texts().join()).not.toContain('数量不足');
  await game.tap('保护一次');
  await game.until(() => pageOf(game).protectTime > 0);
});

it('pays the production when its count-down ends, and a task’s carrots', async () => {
  const game = await onPage();
  const before = game.player.wallet.score;
  await press(game, '保护', '保护一次');
  await game.tap({ x: 568, y: 600 });
  await game.cue('let the rabbit produce');
  // Shortens the page's count-down to one second, so that three seconds are enough for it to end
  // and for the payment to arrive.
  pageOf(game).productTimeInSec = 1;
  await game.step(3000);
  expect(pageOf(game).producted).toBeGreaterThan(0);
  expect(game.player.wallet.score).toBe(before + pageOf(game).producted);
  await press(game, 'tasks');
  await game.tap(game.get('taskLayer').getComponentInChildren(TaskItemC)!.node.getComponentInChildren(Button)!.node);
  await game.quiet();
  expect(game.player.wallet.count(props.CARROT.id)).toBe(34);
  await expectSettled(game);
});

it('leaves the shields up under which a rabbit was left alone for long', async () => {
  const game = await onPage();
  const page = game.get(RabbitLayer);
  page.cProtectAll();
  await game.quiet();
  // Every yes-or-no roll succeeds from here on, so full health at the end cannot be mere luck.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  game.world.clock.leap(8 * HOUR_MS);
  page.fetchPageData();
  await game.quiet();
  const { hpHas, hpNeed, producted } = pageOf(game);
  // A production above zero shows that the hours alone did count, and full health that they cost
  // the rabbit nothing.
  expect([hpHas, producted > 0]).toEqual([hpNeed, true]);
});

it('takes no rob from a player who stays in his match', async () => {
  const game = await startInHall({ scenario: '322' });
  await game.enterRoom();
  await game.step(4000);
  if (!game.find('act_322')) await press(game, '活动');
  await press(game, 'act_322');
  GameUtil.gameType = ConstantVals.GAME_TYPE_MATCH;
  await press(game, 'robBtn');
  await game.tap('取消');
  // The empty list covers both taps: neither robBtn nor 取消 may have sent the command.
  expect(game.sent(CmdCode.DEFEND_RABBIT_DO_ROB)).toEqual([]);
});

it('counts down the protection of all owners, also of those out of sight', async () => {
  const game = await onPage();
  // An owner at zero maps to an empty list and drops out: 0, 90 and 30 give [90, 30]. The pairing
  // by index below needs the same owners in both lists, so no protection may end within the 20
  // seconds.
  const secondsLeft = () => pageOf(game).rankData.flatMap(({ leftSec }) => leftSec || []);
  const before = secondsLeft();
  await game.step(20_000);
  const passed = before.map((seconds, index) => seconds - secondsLeft()[index]);
  // The set shrinks to a single 20 only if all rows lost the same time. A row that stood still
  // would add a 0.
  expect(new Set(passed)).toEqual(new Set([20]));
});

it('searches the owners, and keeps the list when nobody is found', async () => {
  const game = await onPage();
  const { nickname } = pageOf(game).rankData[7];
  await game.type('search', nickname);
  await press(game, '搜索');
  const found = pageOf(game).rankData;
  expect(found.map(row => row.nickname)).toEqual([nickname]);
  await game.type('search', '没有这个人');
  await press(game, '搜索');
  expect(game.find('查无此人')).toBeDefined();
  // Compares identity, not content: a search without a result must leave the very same list in
  // place.
  expect(pageOf(game).rankData).toBe(found);

  // The old message has to be gone first, or a new one set off by the event could not be told from
  // it.
  await game.until(() => !game.find('查无此人'));
  events.emit(RabbitEvent.BackFromRobScene);
  await game.step(1000);
  expect(game.find('查无此人')).toBeUndefined();
  // The box keeps what was typed, while searchName stays at the last name that was found.
  expect([game.texts('search'), pageOf(game).searchName]).toEqual([['没有这个人'], nickname]);
});

it('shows what was searched last when the page comes in between', async () => {
  const game = await onPage();
  const [first, second] = pageOf(game)
    .rankData.slice(3, 5)
    .map(({ nickname }) => nickname);
  await game.type('search', first);
  await press(game, '搜索');
  // The delay starts only now, so the reload set off by the event is still under way when the
  // second search goes out. Its answer, which belongs to the first name, must not win.
  game.network.latencyMs = 400;
  events.emit(RabbitEvent.BackFromRobScene);
  await game.type('search', second);
  await press(game, '搜索');
  await game.step(4000);
  expect([pageOf(game).searchName, pageOf(game).rankData[0].nickname]).toEqual([second, second]);
});

it('robs from a room by way of the hall, pays each bullet once, and comes back to the page', async () => {
  const game = await startInHall({ scenario: '322' });
  await game.enterRoom();
  await game.step(4000);
  // The entrance may lie behind 活动, which is opened only when act_322 is not there yet.
  if (!game.find('act_322')) await press(game, '活动');
  await press(game, 'act_322');
  const before = game.player.wallet.score;
  await press(game, 'robBtn');
  await game.until('hopper');
  expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
  await game.step(2100);
  expect(game.get(RabbitRobScene).timeLeftLabel.string).toMatch(/^00_4[23]$/);

  await fireAll(game);
  const hits = game.received(CmdCode.DEFEND_RABBIT_CATCHED, buildProto.DefendRabbitRobResp);
  expect(hits).toHaveLength(30);
  // totalWin runs on from hit to hit, so the last of the 30 answers holds the whole sum. A bullet
  // paid twice would lift the wallet above it.
  expect(game.player.wallet.score).toBe(before + hits[29].totalWin);
  await game.step(5000);
  expect(game.get('bursts').children).toEqual([]);
  await game.until('剩余:1次');
  expect(game.sent(CmdCode.DEFEND_RABBIT_GAME_END)).toHaveLength(1);
  await expectSettled(game);
});

it('counts the hits in its result that are still to be answered when the player leaves', async () => {
  const game = await onPage();
  await press(game, 'robBtn');
  await game.step(2100);
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  const [opened, before] = [watchViews(), game.player.wallet.score];
  // With this delay the answer to the shot is still open when the scene is left below.
  game.network.latencyMs = 600;
  await game.tap(game.get('hopper').worldPosition);
  await game.until(() => game.sent(CmdCode.DEFEND_RABBIT_CATCHED).length > 0);
  game.get(RabbitRobScene).backToLayer();
  await game.until(() => opened().length > 0);
  await game.quiet();
  const won = game.player.wallet.score - before;
  // The amount shown must equal what the wallet gained, the late hit included.
  expect(opened()).toMatchObject([['DRAGONTREASURERESULT', { itemList: [{ itemCount: won }] }]]);
});

it('frees the rob button after a lost reply, and leaves a rob that has won nothing', async () => {
  const game = await onPage();
  game.world.faults.add({ kind: 'drop', command: CmdCode.DEFEND_RABBIT_DO_ROB, times: 1 });
  await press(game, 'robBtn');
  // Gives the unanswered request time to be given up. If the button stayed locked, the second tap
  // would open no rob and 退出 would never come.
  await game.step(11_000);
  await press(game, 'robBtn', '退出', '确定');
  expect(game.find('hopper')).toBeUndefined();
  expect(pageOf(game).robLimit).toBe(1);
  await expectSettled(game);
});

it('begins a rob of which the line has lost the answer', async () => {
  const game = await onPage();
  game.world.faults.add({ kind: 'mute', command: CmdCode.DEFEND_RABBIT_DO_ROB, times: 1 });
  await press(game, 'robBtn');
  // Nothing is tapped again: the rob has to open by itself within 15 seconds, with all 30 bullets
  // unspent.
  await game.until('hopper', 15_000);
  expect(game.get(RabbitRobScene).bulletLabel.string).toBe('30');
});

it('takes revenge from the records, until the time is up', async () => {
  const game = await onPage();
  // Takes an owner without protection, since the revenge has to be able to rob him.
  const { userId } = pageOf(game).rankData.find(({ leftSec }) => leftSec === 0)!;
  // Makes the dice choose this owner as the robber. Object(it) lets userId be read from whatever a
  // list holds, even from null.
  vi.spyOn(game.world.dice, 'pick').mockImplementation(robbers => robbers.find(it => Object(it).userId === userId)!);
  await game.cue('rob my rabbit');
  await press(game, 'ranks');
  expect(game.texts(game.get('own'))).toEqual(expect.arrayContaining(['未上榜', '暂无奖励']));
  await press(game, '掠夺记录', 'revenge');
  // No shot is fired, so the rob runs until its time is up and enters the records with 0 beans.
  await game.until(() => !game.find('hopper'), 50_000);
  await game.step(600);
  expect(game.texts(game.get('robs'))).toEqual([expect.stringMatching(/^1\. 抢夺玩家 .+ 玉兔, 获得 0 幸运豆$/)]);
  await expectSettled(game);
});

it('is free again after a cut in mid-rob, and leads to the mall when the robs are spent', async () => {
  const game = await onPage();
  // Leaving the first rob spends one of the two, so the one that is cut off below is the last.
  await press(game, 'robBtn', '退出', '确定', 'robBtn');
  await game.tap((await game.until('hopper')).worldPosition);
  await game.step(1500);
  await game.cut();
  await game.step(60_000);
  expect([game.find('hopper'), GameUtil.globalDataInfo.bNotClosePopView]).toEqual([undefined, false]);
  await expectSettled(game);
  await press(game, 'entrance322', 'robBtn');
  expect(game.texts().join()).toContain('累计消耗每满 100 点券');
  await press(game, '确定');
  expect(game.find('mainView')).toBeUndefined();
});

it('leaves a rob that the server has ended while the page was hidden', async () => {
  const game = await onPage();
  await press(game, 'robBtn');
  await game.until('hopper');
  // Ends the rob past the scene's own way out and hides the page right after, so the scene has to
  // leave once it is visible again.
  game.get(RabbitRobScene).sendLoginMsg(CmdCode.DEFEND_RABBIT_GAME_END);
  appState.hidden = true;
  await game.step(1000);
  appState.hidden = false;
  await game.until(() => !game.find('hopper'), 3000);
  await game.until('剩余:1次');
  await expectSettled(game);
});

it('counts no rob whose time ran out behind a hidden page before the first shot', async () => {
  const game = await onPage();
  await press(game, 'robBtn');
  await game.until('hopper');
  appState.hidden = true;
  await game.step(60_000, 1000);
  appState.hidden = false;
  await game.until(() => !game.find('hopper'), 3000);
  await game.step(2000);
  // Still 2, as no shot was fired before the time ran out. The rob ended by command in the test
  // above leaves 1.
  expect(game.texts()).toContain('剩余:2次');
  await expectSettled(game);
});

it('gives back a rob whose page was lost before the first shot', async () => {
  const game = await onPage();
  await press(game, 'robBtn');
  await game.until('hopper');
  await game.goTo(ConstantVals.LONGINSCENENAME);
  // Outlasts the rob, so that its time is up before the player logs in again.
  await game.step(70_000, 1000);
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await press(game, 'entrance322');
  await game.until('剩余:2次');
});

it('closes when the event is over', async () => {
  const game = await onPage();
  await game.cue('end the event');
  // The page learns of the end from its next fetch, which is asked for here instead of waited for.
  game.get(RabbitLayer).fetchPageData();
  await game.until(() => !game.find('mainView'));
});

it('keeps markup out of a name', () => {
  const record = buildProto.DefendRabbitRobRecord.create({ nickname: '<size=99>' });
  // A rich text would take the tag in the nickname for markup, so it must not come through
  // unchanged.
  expect(recordText(record, '', '')).not.toContain('<size=99>');
});
