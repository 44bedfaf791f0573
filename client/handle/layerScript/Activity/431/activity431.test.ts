/*
 * Plays the event's views in a simulated game, by taps on named nodes or texts and by waiting for
 * what should appear. Some tests start with a chosen set of items through startEvent, others from
 * the crickets scenario in the hall. Muted commands, cuts and latency make replies go missing, to
 * prove that results are neither lost nor shown twice. Since the event's advert opens by itself,
 * enter waits for it and closes it before it opens the view under test.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { type ViewDescriptor, ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, USE_OPERATION } from '@game/common/data/props';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Button } from '@game/engine';
import { drag, turnWheel } from '@game/engine/testing';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it, vi } from 'vitest';
import { Activity431Config } from './Act431Data';
import { Activity431Attack } from './Activity431Attack';
import { Activity431Match } from './Activity431Match';
import { Activity431MyHero } from './Activity431MyHero';
import { Activity431Task } from './Activity431Task';
import { Activity431Trials } from './Activity431Trials';

const { ViewConfig } = Activity431Config;
const { NET, PASS, POTION, SOUL } = props;
const isOpen = (view: Parameters<typeof PopLayerManger.getPopView>[0]) => PopLayerManger.getPopView(view) !== null;

/** Opens a view once the event's advert is out of the way. */
async function enter(game: Game, view: ViewDescriptor): Promise<void> {
  // Waiting for the advert first matters: if it came later, it would open over the view under
  // test.
  await game.until(() => isOpen(ViewConstantVals.ACTIVITY_431AD));
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_431AD);
  await game.step(500);
  await game.open(view);
  await game.quiet();
}

/** Opens the match in the first round that announces itself so. */
async function enterMatch(game: Game, announcement: string): Promise<void> {
  await enter(game, ViewConfig.MATCH);
  const isOn = () => game.texts('time').some(text => text.startsWith(announcement));
  // Gives up after 15 rounds without an error, so a missing announcement shows up only in the
  // steps that follow.
  for (let round = 0; round < 15 && !isOn(); round++) {
    await game.cue('begin the next cricket round');
    // The view is opened afresh for each round, so that its announcement belongs to the round just
    // begun.
    PopLayerManger.closeView(ViewConfig.MATCH);
    await game.step(500);
    await game.open(ViewConfig.MATCH);
    await game.quiet();
  }
}

it('lets no cricket retire by the choice of another player on the device', async () => {
  const { game, press } = await startEvent(431, []);
  await enter(game, ViewConfig.MyHero);
  await press('grade5');
  // Closing everything first makes sure that the toggle is read from a newly opened view and not
  // from the one that was tapped.
  const reopen = async () => {
    PopLayerManger.closeAllPopView();
    await game.open(ViewConfig.MyHero);
    return game.get(Activity431MyHero).p_toggle;
  };
  await game.tap(game.get(Activity431MyHero).p_toggle.node);
  expect((await reopen()).isChecked).toBe(true);
  // Another user id stands for another player on the same device, for whom the choice must be off
  // again.
  GameUtil.userInfo.dwUserID++;
  expect((await reopen()).isChecked).toBe(false);
});

it('shows a catch also to a player who closes the page under the net', async () => {
  // A single net is enough for the one catch.
  const { game, press } = await startEvent(431, [amountOf(NET.id)(1)]);
  await enter(game, ViewConfig.MyHero);
  await press('grade5');
  await game.until('还没有蟋蟀，快去捕捉吧');
  await game.tap('捕捉一次');
  // This pause must end before the catch is shown, or the next line would close the result as
  // well.
  await game.step(700);
  PopLayerManger.closeAllPopView();
  await game.until('捕获蟋蟀');
  await expectSettled(game);
});

it.each(['cut', 'mute'] as const)('shows once whom a net has caught whose answer was lost by a %s', async fault => {
  // One net is for an undisturbed catch, the other for the catch whose answer gets lost.
  const { game, press } = await startEvent(431, [amountOf(NET.id)(2)]);
  await enter(game, ViewConfig.MyHero);
  await press('grade5');
  await press('捕捉一次');
  await game.until('捕获蟋蟀');
  await press('点击屏幕继续');
  // Recording begins after the first catch, so its pop-up isn't counted below.
  const opened = watchViews();
  // The mute must be in place before the request goes out, while the cut comes in the middle of
  // it.
  if (fault === 'mute') game.world.faults.add({ kind: 'mute', command: CmdCode.JQCZ_CUZHI_CATCH });
  game.network.latencyMs = 200;
  await game.tap('捕捉一次');
  // With a latency of 200 ms, 250 ms aims the cut at the gap between the request's arrival and its
  // answer.
  await game.step(250);
  if (fault === 'cut') game.cut();
  await game.until('捕获蟋蟀', 15_000);
  // Leaves time for a wrong second pop-up to appear before the openings are counted.
  await game.step(5000);
  const shown = opened().filter(([name]) => name === ViewConstantVals.ACTIVITY_431GETTIPS.name);
  // Exactly one opening is allowed, and it must carry exactly one cricket.
  expect(shown).toEqual([[expect.any(String), expect.objectContaining({ datas: [expect.anything()] })]]);
  game.network.latencyMs = 0;
  await expectSettled(game);
});

it('catches crickets until three can climb the tower', async () => {
  // Three nets give the three crickets for a line-up, and two passes leave one over after the
  // climb.
  const { game, press, count } = await startEvent(431, [amountOf(NET.id)(3), amountOf(PASS.id)(2)]);
  await enter(game, ViewConfig.MyHero);
  expect(game.find('grades'), 'the first opening asks for the grade').toBeDefined();
  await press('grade5');
  await game.until('还没有蟋蟀，快去捕捉吧');
  const canRetire = () => game.get('sellAll').component(Button).interactable;
  // With no cricket caught there is nothing to retire, so the button must be off.
  expect(canRetire()).toBe(false);
  // Counts the nets left after each catch: 2, 1, 0.
  for (let left = 2; left >= 0; left--) {
    await game.tap('捕捉一次');
    // Follows the first tap at once and must not spend a second net.
    await game.tap('捕捉一次');
    await game.until('捕获蟋蟀', 10_000);
    await press('点击屏幕继续');
    expect(count(NET)).toBe(left);
  }
  // Six taps were made, but three requests may go out.
  expect(game.sent(CmdCode.JQCZ_CUZHI_CATCH), 'a second tap on each').toHaveLength(3);
  expect(canRetire()).toBe(true);
  PopLayerManger.closeView(ViewConfig.MyHero);

  await game.open(ViewConfig.TRIALS);
  await game.quiet();
  // Before a first victory, the fight button leads to the team choice instead of a battle.
  await press('fight');
  // Confirming an empty line-up must be refused with a message that names the first slot.
  await press('确定');
  await game.until('1号位置未选择英雄');
  await press('ok');
  await press('自动上阵');
  await game.tap('确定');
  await game.until(() => isOpen(ViewConfig.ATTACK));
  // One of the two passes has been spent on the challenge.
  expect(count(PASS)).toBe(1);
  await game.step(4000);
  await game.tap('跳过');
  // The battle may be won or lost, so either the awards or a message may end it.
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER) || isOpen(ViewConfig.TIPS));
  await expectSettled(game);
});

it('lines the strongest up by itself, also when weaker ones fight already', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.SLECTTEAM);
  // Opening the view has already asked for page 1, so its latest answer can be read here.
  const { datas } = game.received(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPage).at(-1)!;
  const ids = datas.map(({ id }) => id);
  const command = CmdCode.JQCZ_CUZHI_UPDATE_TEAM;
  // Sends the page's last three as the line-up directly, without the view, so that weaker crickets
  // are fighting when it opens again.
  WebSocketUtil.sendLoginMsg(command, buildProto.JqczUpdateTeamReq.encode({ id: ids.slice(-3) }));
  PopLayerManger.closeView(ViewConfig.SLECTTEAM);
  await game.step(500);
  // Empty data leaves the slots empty, so what is sent later comes from the automatic choice.
  await game.open(ViewConfig.SLECTTEAM, { data: [] });
  await game.quiet();
  await game.tap('自动上阵');
  await game.tap('确定');
  // Relies on the first answer listing the strongest first: its first three ids must be sent, in
  // that order.
  expect(game.sent(command, buildProto.JqczUpdateTeamReq).at(-1)?.id).toEqual(ids.slice(0, 3));
});

it('shows each result of a battle once, also when its reply was lost', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.TRIALS);
  // The first reply alone is dropped; the second fight gets its answer.
  game.world.faults.add({ kind: 'mute', command: CmdCode.JQCZ_CHALLENGE, times: 1 });
  await game.tap('fight');
  // Gives the game time to recover from the lost reply, after which any awards are closed.
  await game.step(10_000);
  await closeAwards(game);
  // The replay travels in the reply, so a lost one must not open the battle view.
  expect(isOpen(ViewConfig.ATTACK)).toBe(false);
  await game.tap('fight');
  await game.until(() => isOpen(ViewConfig.ATTACK));
  // The whole replay, with nobody skipping it.
  const venues = game.get(Activity431Attack).p_venueUiNode;
  // A duel is over when either of its result icons shows, and all of them must be over.
  await game.until(() => venues.every(({ shengliicon, shibai }) => shengliicon.active || shibai.active), 120_000);
  await game.step(500);
  // The view must stay for a moment after the last duel instead of closing with it.
  expect(isOpen(ViewConfig.ATTACK)).toBe(true);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER) || isOpen(ViewConfig.TIPS));
  // A single score text means that the result has been shown once.
  expect(game.texts('score')).toHaveLength(1);
  await expectSettled(game);
});

it('hands over a battle’s awards when the back key leaves it', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.TRIALS);
  await game.tap('fight');
  await game.until(() => isOpen(ViewConfig.ATTACK));
  // Lets the replay run for a while, so that the key interrupts a battle under way.
  await game.step(3000);
  appState.emit('keydown', { key: 'Escape' });
  await game.step(3000);
  expect(isOpen(ViewConfig.ATTACK)).toBe(false);
  await expectSettled(game);
});

it('shows a task’s experience among its awards', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.TASK);
  // Takes the first task's button, so the scenario must have a task there whose award can be
  // claimed.
  const [firstButton] = game.get(Activity431Task).node.getComponentsInChildren(TaskStateButton);
  await game.tap(firstButton.node);
  // This is the name that Activity431Task gives the experience entry it adds to the awards.
  await game.until('经验');
  await expectSettled(game);
});

it('shows whom a potion has lured', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await game.until(() => isOpen(ViewConstantVals.ACTIVITY_431AD));
  // The potion is used by a plain backpack message, with none of the event's own pages opened by
  // the test.
  const order = { itemid: POTION.id, operation: USE_OPERATION, count: 1 };
  WebSocketUtil.sendLoginMsg(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq.encode(order));
  await game.until('捕获蟋蟀');
  // One potion is used and two are left, so the scenario has to start with three.
  expect(game.player.wallet.count(POTION.id)).toBe(2);
});

it('raises a cricket, and keeps one of the line-up from retiring', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.MyHero);
  // The text must be absent beforehand, or waiting for it would prove nothing.
  expect(game.find('Lv2/20')).toBeUndefined();
  await game.tap('levelUp');
  await game.until('Lv2/20');
  // Checks that souls were spent, without fixing the price of a level.
  expect(game.player.wallet.count(SOUL.id)).toBeLessThan(2000);
  await game.step(1000);
  await game.tap('sell');
  await game.tap('ok');
  // The cricket on show belongs to the line-up, so confirming its retirement must bring this
  // refusal.
  await game.until('出战中的蟋蟀不能退役');
  await expectSettled(game);
});

it('brings the tower’s lower floors to a player who turns the wheel', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.TRIALS);
  const { p_list } = game.get(Activity431Trials);
  // Read before the wheel turns, since the test waits for the list to outgrow it.
  const firstPage = p_list.numItems;
  turnWheel(p_list.node, 5000);
  await game.until(() => p_list.numItems > firstPage);
});

it('brings the tower’s lower floors one page at a time to a finger that goes on pulling', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.TRIALS);
  const trials = game.get(Activity431Trials);
  let page = 0;
  // Answers in place of the server and without its delay, so a new page lands while the finger is
  // still pulling.
  const ask = vi.spyOn(trials, 'querySend').mockImplementation(() => {
    // The first call lists levels 109 to 100 and goes out as page 1, because page is raised only
    // in the push. A second call would list 99 to 90.
    const info = Array.from({ length: 10 }, (_, row) => ({ level: 109 - 10 * page - row }));
    void game.push(CmdCode.JQCZ_CHALLENGE_PAGE, buildProto.JqczChallengePageResp, { page: ++page, info });
  });
  // The drag lasts two seconds, long enough for an answer to arrive during it.
  await drag(trials.p_list.node, { x: 0, y: 200 }, { ms: 2000 });
  // Fails if mergePage scrolls to the bottom during the pull, since that would reach the end again
  // and ask for another page.
  expect(ask).toHaveBeenCalledOnce();
});

it('no longer lists a cricket that has retired, also when the reply was lost', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enter(game, ViewConfig.MyHero);
  const { p_list } = game.get(Activity431MyHero);
  // The server still carries out the order; its reply is what goes missing, once.
  game.world.faults.add({ kind: 'mute', command: CmdCode.JQCZ_CUZHI_RETIRE_ALL, times: 1 });
  await game.tap('sellAll');
  await game.tap('ok');
  await game.step(12_000);
  // Compares with the latest roster received instead of a fixed number, so the scenario's crickets
  // may change.
  const roster = game.received(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPage).at(-1)!;
  expect(p_list.numItems).toBe(roster.datas.length);
});

it('stakes blessings on a fighter, and leads back to the match', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enterMatch(game, '距离祝福结束');
  // The last fight that is not greyed out.
  const fights = game.get(Activity431Match).node.getComponentsInChildren(Button);
  const open = fights.filter(({ node, interactable }) => node.name === 'btn' && interactable);
  // Tries the fights from the last to the first until one opens the blessing view; a battle view
  // that opened instead is closed again.
  for (const { node } of open.toReversed()) {
    await game.tap(node);
    await game.step(700);
    if (isOpen(ViewConfig.BLESSING)) break;
    PopLayerManger.closeView(ViewConfig.ATTACK);
    await game.step(500);
  }
  // Staking before a fighter is chosen must be answered with a request to choose one.
  await game.tap('cover');
  await game.until('请先选要祝福的玩家!');
  await game.tap('ok');
  await game.step(500);
  await game.tap('fighter1');
  await game.tap('countSlider/plus');
  await game.tap('countSlider/plus');
  await game.tap('bless');
  // Two taps on plus stake two blessings, which leaves 48 held and shows 2 at the fighter.
  await game.until(() => game.texts('held').includes('48'));
  expect(game.texts('fighter1')).toContain('2');
  // A player who blesses while the fight begins is led back.
  await game.cue('begin the next cricket round');
  await game.step(600);
  await game.tap('countSlider/plus');
  await game.tap('bless');
  // Both conditions count: the match must be open and the blessing view gone.
  await game.until(() => isOpen(ViewConfig.MATCH) && !isOpen(ViewConfig.BLESSING));
  await expectSettled(game);
});

it('replays a finished fight once for two touches, and names its winner', async () => {
  const game = await startInHall({ scenario: 'crickets' });
  await enterMatch(game, '比赛结束');
  // Takes the first button under fourNode, which must belong to a fight that can be replayed.
  const [replay] = game.get('fourNode').getComponentsInChildren(Button);
  await game.tap(replay.node);
  // The second touch comes before the battle view has been waited for, and must not ask for the
  // fight again.
  await game.tap(replay.node);
  await game.until(() => isOpen(ViewConfig.ATTACK));
  await game.tap('跳过');
  // The pattern asks for some name between the brackets, whoever has won.
  await game.until(() => game.texts().some(text => /^恭喜【.+】获得本场比赛胜利！$/.test(text)));
  await game.tap('确定');
  await game.step(1000);
  // Confirming the winner must close the battle and the result but leave the match open.
  expect([ViewConfig.ATTACK, ViewConfig.CHALLENGERESULTTIPS, ViewConfig.MATCH].map(isOpen)).toEqual([
    false,
    false,
    true,
  ]);
  // Two touches, but a single request for the fight.
  expect(game.sent(CmdCode.JQCZ_CUZHI_FIGHT_STATE)).toHaveLength(1);
  await expectSettled(game);
});
