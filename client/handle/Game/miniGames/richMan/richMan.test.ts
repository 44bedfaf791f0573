/*
 * Plays the dice boards through the test harness, by taps and cues, and compares what the client
 * shows with the server's replies and the player's wallet. Most tests start from `onBoard`, which
 * goes through `inAtlas` and waits until the board is at rest; `roll` then throws once and steps
 * past the whole walk. Faults and cut lines are set up just before the step they should hit.
 * `expectSettled` closes nearly every test as a common final check.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { _getFromeCell, BOARDS, roadOf } from '@game/common/data/diceBoards';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity240';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { SALE } from '@game/server/families/ofUse';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { RichManMapLayer } from './RichManMapLayer';
import { RichManNextLevel } from './RichManNextLevel';
import { RichManUiLayer } from './RichManUiLayer';

const LONGEST_MOVE_MS = 6000;

/**
 * The replies so far in order of arrival: `at(-1)` is the latest throw, `[0]` the first.
 */
const rolls = (game: Game) => game.received(CmdCode.PLAY_GROUND_ROLL, buildProto.PlayGroundRollResp);
const throwsShown = (game: Game) => Number(game.get(RichManUiLayer).p_throwNum.string);

/**
 * Opens the view directly, for tests that come back to the hall later; `inAtlas` takes the button
 * the first time.
 */
async function openAtlas(game: Game): Promise<void> {
  await game.open(ViewConstantVals.RICHMAN);
  await game.step(1000);
}

/**
 * `level` is the number of boards already cleared, and so also the index of the board to play
 * next. The cue comes before the atlas opens.
 */
async function inAtlas(level = 0): Promise<Game> {
  const game = await startInHall({ scenario: '240' });
  await game.cue('clear dice boards', level);
  await game.until('立即参与');
  await game.tap('立即参与');
  await game.step(2000);
  return game;
}

async function onBoard(level = 0): Promise<Game> {
  const game = await inAtlas(level);
  await game.tap(`level${level}`);
  await game.until('throw');
  await game.quiet();
  return game;
}

async function roll(game: Game): Promise<void> {
  await game.tap('throw');
  await game.step(LONGEST_MOVE_MS);
}

function expectPieceOn(game: Game, level: number, cellId: number): void {
  const road = roadOf(BOARDS[level]);
  // Cell ids count from 1, beginning at the board's start tile, and wrap round the road. On a road
  // of 20 tiles that starts at index 18, cell 5 is (18 + 5 - 1) % 20 = 2.
  const { row, column } = road[(BOARDS[level]._roadStartPos + cellId - 1) % road.length];
  const tile = game.get(`tiles${level}/road/${column},${row}`);
  expect(game.get(RichManMapLayer).p_playerNode.worldPosition).toEqual(tile.worldPosition);
}

it('walks the last board to its end, and opens its box and the clearance award', async () => {
  const game = await onBoard(4);
  let offers = 0;
  // The dice decide how many rounds this takes, so it runs until the sixth award is in and the
  // offer has been seen. The long timeout below leaves room for that.
  while (rolls(game).at(-1)?.doneAwardCount !== 6 || offers === 0) {
    await roll(game);
    expectPieceOn(game, 4, rolls(game).at(-1)!.nowCellId);
    // Counted before the loop below closes the pop-up. An offer that came back in a later round
    // would raise the count above 1.
    if (game.find('去领大奖')) offers++;
    for (const way of ['shield', 'giveUp', 'richmanNextLevelLayer/panel/close'])
      if (game.find(way)) await game.tap(way);
    await game.step(600);
  }
  expect(offers).toBe(1);
  // No prop may be left lying on the board once its awards are done.
  expect(game.get('props').children).toEqual([]);
  expect(throwsShown(game)).toBe(game.player.wallet.count(props.DIE.id));

  await game.tap('box');
  await game.until('open');
  await expectSettled(game);
  await openAtlas(game);
  // `level5` lies past the last board, index 4: it is the entry for the clearance award.
  await game.tap('level5');
  await game.until(() => !game.find('box5'));
  expect(game.player.wallet.count(PropId.GOLD_MISSILE)).toBe(2);
  await expectSettled(game);
}, 60_000);

it('takes a loss once, and keeps the die locked until its pop-up is closed', async () => {
  const game = await onBoard();
  await game.cue('the next throw brings a loss');
  await game.tap('throw');
  await game.step(700);
  // This second tap comes 700 ms after the first, while the die is locked. The match below covers
  // the length of the array too, so a second reply would fail it.
  await roll(game);
  expect(rolls(game)).toMatchObject([{ getFromCell: _getFromeCell.lost }]);
  expect(rolls(game)[0].propEvent?.propCount).toBeLessThan(0);
  await game.tap('shield');
  await expectSettled(game);
});

it('comes back to a pending task, and pays it', async () => {
  const game = await onBoard();
  await game.cue('the next throw brings a task');
  await roll(game);
  await game.tap('前往捕鱼');
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  await game.cue('finish the dice task');
  // The task is finished in the room, but paid only after the way back through the hall to the
  // atlas.
  await game.goTo(ConstantVals.HALLSCENENAME);
  await expectSettled(game);
  await openAtlas(game);
  await game.until('claim');
  expect(game.find('giveUp'), 'nobody may lose what he has earned').toBeUndefined();
  await game.tap('claim');
  await game.until(() => !game.find('claim'));
  // One commit reply, so the task was not paid twice.
  expect(game.received(CmdCode.PLAY_GROUND_COMMIT_TASK)).toHaveLength(1);
  expect(throwsShown(game)).toBe(game.player.wallet.count(props.DIE.id));
  await expectSettled(game);
});

it('lets go of a task that was paid, though the reply was lost', async () => {
  const game = await onBoard();
  await game.cue('the next throw brings a task');
  await roll(game);
  await game.cue('finish the dice task');
  // The task is finished by now, but the line drops before the player can claim it.
  await game.cut();
  await game.step(6000);
  await expectSettled(game);
  await openAtlas(game);
  // Set after the atlas is open, so the fault hits the claim. No reply arrives, and the claim
  // button must still go within the steps below.
  game.world.faults.add({ kind: 'mute', command: CmdCode.PLAY_GROUND_COMMIT_TASK });
  await game.tap('claim');
  await game.step(12_000);
  expect(game.find('claim')).toBeUndefined();
  await expectSettled(game);
});

it('leads to the next island when the last lock opens', async () => {
  const game = await onBoard();
  while (!game.find('richmanNextLevelLayer')) {
    // Pop-ups are cleared before each roll, since the die stays locked under them.
    for (const way of ['shield', 'giveUp']) if (game.find(way)) await game.tap(way);
    await game.step(600);
    await roll(game);
  }
  await game.tap(game.get(RichManNextLevel).p_nextBtn);
  // Board 1 has loaded. Throwing there shows that the new board takes throws and places the piece
  // on its own road.
  await game.until('tiles1');
  await game.quiet();
  await roll(game);
  expectPieceOn(game, 1, rolls(game).at(-1)!.nowCellId);
  await expectSettled(game);
});

it.each(['refuse', 'swallow', 'mute'] as const)(
  'frees the die when the server answers a throw with "%s"',
  async kind => {
    const game = await onBoard();
    // `times: 1` spoils a single throw, so the roll further down gets its answer.
    game.world.faults.add({ kind, command: CmdCode.PLAY_GROUND_ROLL, times: 1 });
    await game.cue('the next throw brings a find');
    await game.tap('throw');
    await game.step(12_000);
    // A refusal brings a dialog to confirm, while a mute throw leaves awards to close.
    if (kind === 'refuse') await game.tap('确定');
    if (kind === 'mute') await closeAwards(game);
    await game.step(500);
    // The label has to agree with the wallet whether or not the failed throw cost a die.
    expect(throwsShown(game)).toBe(game.player.wallet.count(props.DIE.id));
    await roll(game);
    expectPieceOn(game, 0, rolls(game).at(-1)!.nowCellId);
    await expectSettled(game);
  },
);

it('hands out the new day’s dice on an open board', async () => {
  const game = await onBoard();
  const before = throwsShown(game);
  await game.cue('go on a day');
  // Emitted by hand, to tell the client that the day is over while the board stays open.
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => throwsShown(game) === before + 5);
  expect(game.player.wallet.count(props.DIE.id)).toBe(before + 5);
  expect(game.find('throw')).toBeDefined();
  await expectSettled(game);
});

it('agrees with the server when the board is left in mid-walk', async () => {
  const game = await onBoard();
  await game.cue('the next throw brings a find');
  await game.tap('throw');
  // The walk starts 500 ms after the die begins to roll, so 900 ms is meant to catch the piece on
  // its way.
  await game.step(900);
  await game.tap('back');
  await closeAwards(game);
  await game.tap('level0');
  await game.step(LONGEST_MOVE_MS);
  // The throw was already settled, so coming back must neither replay its event nor move the piece
  // from the cell in the reply.
  expect(game.find('shield')).toBeUndefined();
  expectPieceOn(game, 0, rolls(game)[0].nowCellId);
  await expectSettled(game);
});

it('shows what a locked island’s box holds, and leads to a room when the dice are spent', async () => {
  const game = await inAtlas();
  await game.tap('level1');
  await game.tap('box1');
  expect(game.texts(game.get('tip1'))).toEqual(['x3', 'x5000']);
  // The tip of a locked island is filled without asking the server for its map.
  expect(game.sent(CmdCode.PLAY_GROUND_MAP_INFO)).toEqual([]);

  await game.tap('level0');
  await game.until('throw');
  await game.quiet();
  // `diceClick` reads the throws from the label, so setting it to 0 is enough; the wallet keeps
  // its dice.
  game.get(RichManUiLayer).setFirstDiceNumAndRul(0, '');
  await game.tap('throw');
  await game.until('您当前骰子数量不足！是否前往获取？');
  await game.tap('确定');
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
});

it.each([
  { level: 0, beans: [] },
  { level: 1, beans: [10_000 + 5000] },
])('mails the boxes that are due after $level islands when the event ends', async ({ level, beans }) => {
  const game = await startInHall({ scenario: '240' });
  await game.cue('clear dice boards', level);
  await game.cue('end the event');
  await game.step(1000);
  // Sale letters are left out, since they have nothing to do with the boxes.
  const letters = game.world.post.boxOf(game.player).filter(({ title }) => title !== SALE);
  const awards = letters.flatMap(letter => letter.awards);
  expect(awards.filter(({ id }) => id === PropId.SCORE).map(({ count }) => count)).toEqual(beans);
});
