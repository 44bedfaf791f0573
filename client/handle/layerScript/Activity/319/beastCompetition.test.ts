/*
 * Plays the beast competition against a simulated game: claiming by stages, the red dots of the
 * tabs, and the ways to the rooms. openCompetition prepares the catches and opens the page, and
 * the tests then press what a player would press. They check texts, dots, the scene and the
 * requests that were sent.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { ProgressBar } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

const SHARK = { kind: 16 };

async function openCompetition(sharks = 0) {
  const event = await startEvent(319);
  const { game } = event;
  // Counted before the page opens, so that its first reply already includes them.
  game.world.tally.add(game.player, 'catches', sharks, SHARK);
  // Returned as well, because a test that changes rooms has to open the page anew.
  const open = async () => {
    await game.open(ViewConstantVals.ACTIVITY, { type: 319 });
    await game.until('319Node/list/view');
    await game.until('神兽');
    await game.step(600);
  };
  await open();
  // Looked up at each call, since a new page or another tab brings other rows.
  const rows = () =>
    game
      .get('319Node/list')
      .getComponentsInChildren('BeastCompetitionItem')
      .map(({ node }) => node);
  return { ...event, open, rows };
}

it('opens each task at its first open stage, and claims stage by stage', async () => {
  const { game, press, rows } = await openCompetition(40);
  const [row] = rows();
  const lit = () => [0, 1, 2, 3].map(index => row.get(`dot${index}`).active);
  // 40 catches meet the goals 5 and 20, so two dots are lit and the first stage is on show.
  expect([game.texts(row.get('title')), lit()]).toEqual([[' 捕获5条鲨鱼 '], [true, true, false, false]]);
  // Two of four stages, and half-way from 20 to 60.
  expect(row.get('progressBar').component(ProgressBar).progress).toBeCloseTo(2.5 / 4);
  await press(row.get('claim'));
  await closeAwards(game);
  expect([game.texts(row.get('title')), lit()]).toEqual([[' 捕获20条鲨鱼 '], [false, true, false, false]]);
  // Touching a claimed stage makes it the player's choice.
  await press(row.get('stage0'));
  game.world.tally.add(game.player, 'catches', 20, SHARK);
  noteGain();
  await game.step(1000);
  // With 60 catches the third stage lights up, yet the row stays on the chosen first one.
  expect([game.texts(row.get('title')), lit()]).toEqual([[' 捕获5条鲨鱼 '], [false, true, true, false]]);
  // The stage on show is claimed already, so this press must send no second claim.
  await press(row.get('claim'));
  expect(game.sent(CmdCode.BEAST_COMPETITION_RECEIVE_AWARD)).toHaveLength(1);
  await expectSettled(game);
});

it('lights only the tab in which something is due', async () => {
  const { game } = await openCompetition();
  await game.push(CmdCode.BEAST_COMPETITION_PAGE_INFO, buildProto.BeastCompetitionPageInfoResp, {
    qingLongTaskList: [{ taskId: 4, taskName: '捕获$条', subTaskList: [{ needCount: 30, status: 1 }] }],
  });
  expect(game.get('tagList').children.map((tab, index) => tab.get(`319_${index}`).active)).toEqual([
    false,
    true,
    false,
  ]);
});

it('leads from any room to the beasts’ own, where it pays, and says so when the player is there', async () => {
  const { game, press, open, rows } = await openCompetition(5);
  const inRoom = async (kind: string) => {
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME && GameUtil._gameRoomName === kind, 20_000);
    await game.step(5000);
  };
  GameUtil.goToGameRoomByName('百');
  await inRoom('百');
  // Both tabs lead to a room of their own, even when the player starts from another room.
  for (const [tab, kind] of [
    ['青龙', '青'],
    ['朱雀', '天'],
  ]) {
    await open();
    await press(tab);
    await press(rows()[0].get('claim'));
    await inRoom(kind);
  }
  await open();
  // The first tab's stage of 5 is met by the 5 catches. Claiming it leaves an unfinished stage,
  // whose button leads on to a room.
  await press(rows()[0].get('claim'));
  await closeAwards(game);
  // The player is now in the 天 room. That is the very room 朱雀 asks for, and 神兽 is content with any
  // room, so both just say so.
  for (const tab of ['朱雀', '神兽']) {
    await open();
    await press(tab);
    await press(rows()[0].get('claim'));
    await game.until('已在房间中');
    await game.tap('确定');
  }
  await expectSettled(game);
});
