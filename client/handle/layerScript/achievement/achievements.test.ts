/*
 * Plays the achievement feature through a simulated game: announcements, the pinned achievement,
 * titles, the paged list and the power page. A test starts in the hall or in a room, moves a
 * server-side tally or sends a command, and then waits for a text or node path to appear before it
 * goes on. Those waits carry the order: a tap or a comparison made before the awaited state would
 * meet the earlier screen. Checks read the visible nodes, the view stack and the messages sent or
 * received, so client and server are exercised together.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { noteGain } from '@game/client/util/views/turns';
import { experienceAt } from '@game/common/data/levels';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { List } from '@game/engine';
import { turnWheel } from '@game/engine/testing';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/**
 * Takes the first match in subtree order. A missing name yields undefined despite the assertion,
 * so the failure shows up at the tap that uses it.
 */
const firstIn = (game: Game, list: string, name: string) =>
  game
    .get(list)
    .subtree()
    .find(node => node.name === name)!;

it('announces an achievement, pays it with power, and keeps the pinned one', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  // The baseline is worth reading once the power has arrived. Taken at zero, it would make the
  // later sum of before plus 50 compare against the wrong start.
  await game.until(() => GameUtil.userInfo.combatPowerValue > 0);
  const before = GameUtil.userInfo.combatPowerValue;
  game.world.tally.add(game.player, 'catches');
  await game.tap(await game.until('累计捕获2000条鱼'));
  await game.until('pinned');
  expect(game.texts('pinned')).toContain('等级达到10级');
  await game.tap('pinned/taskBtn');
  expect(await closeAwards(game)).toEqual(expect.arrayContaining(['战力', '50']));
  // Claiming the level 10 achievement moves the pin on to the next of its kind, level 20, rather
  // than emptying it.
  expect(game.texts('pinned')).toContain('等级达到20级');
  expect(GameUtil.userInfo.combatPowerValue).toBe(before + 50);
  await expectSettled(game);
});

it('announces a title that is earned between two achievements, and leads to it', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  game.world.tally.add(game.player, 'catches', 3001);
  await game.until('新称号：满载而归');
  // The announcement is given time to stand before it is tapped, since a tap soon after other taps
  // can be let through, as the test with the shots shows.
  await game.step(1000);
  await game.tap('achievementGetTips/bg');
  await game.until('我的称号');
});

it('announces what the login itself has reached as soon as there is a hall, and marks the way to it', async () => {
  const game = await startInHall({
    // The tally moves during the login itself, before a hall exists, so the announcement has to be
    // kept until there is a scene for it.
    server: ({ when, world }) => when('login', player => world.tally.add(player, 'loginDays', 2)),
  });
  await game.until('累计登录3天');
  await game.until('more/ChengJiu');
});

it('lets the shots through that hit an announcement, until the player has paused', async () => {
  const { game } = await startRoom({ scenario: 'achievements' });
  const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  const isOpen = () => PopLayerManger.getPopView(ViewConstantVals.CHENGJIUMAINVIEW) !== null;
  await game.tap({ x: 568, y: 320 });
  game.world.tally.add(game.player, 'catches');
  // The place is read once and reused, so the later taps hit the same spot whether or not the
  // announcement takes them.
  const place = (await game.until('achievementGetTips/bg')).worldPosition;
  for (let taps = 0; taps < 4; taps++) {
    const before = shots();
    await game.tap(place);
    await game.step(300);
    // Four taps, 300 apart, must each fire a shot and leave the achievement view closed.
    expect([shots() > before, isOpen()]).toEqual([true, false]);
  }
  // With the 300 from the last round, 900 have passed since the last shot. That counts as a pause,
  // so the same tap now opens the view.
  await game.step(600);
  await game.tap(place);
  await game.until(isOpen);
});

it('loads the next page when the list is scrolled to its end, and keeps it when the player wins something', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  await game.open(ViewConstantVals.CHENGJIUMAINVIEW, 1);
  await game.tap('捕鱼');
  await game.until('累计捕获500条鱼');
  const list = game.get('verticalScroll').component(List);
  expect(list.numItems).toBe(8);
  // The wheel is turned far enough to reach the end, which brings the count from 8 to 10.
  turnWheel(list.node, 1000);
  await game.until(() => list.numItems === 10);
  // A gain may refresh the open view. Had the list started over, it would be back at its first 8
  // entries instead of 10.
  noteGain();
  await game.step(1000);
  expect(list.numItems).toBe(10);
});

it('leads a player who lacks activity to the day’s tasks, which bring it', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  await game.open(ViewConstantVals.CHENGJIUMAINVIEW, 1);
  await game.tap('活动');
  const task = await game.until('累计获得200点任务活跃度');
  // The button is looked up beside the found text, under the same parent, because the name taskBtn
  // alone does not tell one row from another.
  await game.tap(task.parent!.subtree().find(node => node.name === 'taskBtn')!);
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.TASK));
});

it('wears a title, which flies to the seat in a room', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  await game.tap('zhanlitiao/strip');
  await game.until('+900');
  await game.tap('sources/title/go');
  await game.tap('我的称号');
  await game.quiet();
  await game.tap(firstIn(game, 'titles', 'btn'));
  await game.tap('佩戴');
  await game.until('卸下');
  await game.enterRoom();
  const plate = await game.until('title/plate', 15_000);
  // The plate exists before it has landed, so its position is awaited as well: left of -400 is
  // where the seat lies.
  await game.until(() => plate.x < -400);
  expect(game.received(CmdCode.CHENG_JIU_PUSH_TITLE)).not.toEqual([]);

  // Changed at the seat, it shows there at once.
  for (const titleId of [0, 1]) {
    WebSocketUtil.sendLoginMsg(
      CmdCode.CHENG_JIU_SET_TITLE,
      buildProto.ChengJiuSetTitleReq.encode(buildProto.ChengJiuSetTitleReq.create({ titleId })),
    );
    // Both sides are made boolean, so id 0 waits for the plate to vanish and id 1 waits for it to
    // return.
    await game.until(() => Boolean(game.find('title/plate')) === Boolean(titleId));
  }
});

it('activates the artifact that the power has reached', async () => {
  const game = await startInHall({ scenario: 'achievements' });
  await game.tap('zhanlitiao/strip');
  await game.tap(await game.until('激活'));
  // One answer is there from opening the page. Waiting for a second makes sure the texts below are
  // read after the activation.
  await game.until(() => game.received(CmdCode.POWER_VALUE_PAGE).length > 1);
  await game.quiet();
  expect(game.texts('sources/artifact')).not.toContain('+0');
});

it('shows the title of a robot that has come later', async () => {
  const { game, seat } = await startRoom({
    robots: true,
    kind: ROOM_KINDS[2],
    scenario: { ...VETERAN, activities: 'calendar' },
  });
  // The robot joins some time after the player, hence the long wait for the opposite seat before
  // its title is looked for.
  await game.until(() => seat.opposite, 60_000);
  await game.until('title/plate', 15_000);
});

it('shows the title that the other player wears, until he takes it off', async () => {
  const { game, rival } = await startRoom({ rivalChair: 0 });
  rival.player.gainExperience(experienceAt(10));
  rival.send(CmdCode.CHENG_JIU_SET_TITLE, buildProto.ChengJiuSetTitleReq, { titleId: 1 });
  // Setting the title does not yet show it to others. The plate appears after the push command
  // that follows.
  expect(game.find('title/plate')).toBeUndefined();
  rival.send(CmdCode.CHENG_JIU_PUSH_TITLE);
  await game.until('title/plate');
  // The other player's client asks again when its line has broken. A new name has his seat built anew.
  rival.send(CmdCode.CHENG_JIU_PUSH_TITLE);
  rival.player.record.nickname = '新名字';
  await game.until('新名字');
  await game.until('title/plate');
  // The push was sent twice but reached this client once, so the plate on the rebuilt seat comes
  // from what the client had kept.
  expect(game.received(CmdCode.CHENG_JIU_PUSH_TITLE)).toHaveLength(1);
  rival.send(CmdCode.CHENG_JIU_SET_TITLE, buildProto.ChengJiuSetTitleReq, { titleId: 0 });
  await game.until(() => !game.find('title/plate'));
});
