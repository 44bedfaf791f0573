/*
 * Plays the week's quiz through its views, from the start button to the wheel. `begin` opens the
 * quiz and presses start, and `answer` deals with one question, so a test reads as a row of right
 * and wrong answers. The later tests break the flow with a refusal, a change of week, a dropped
 * reply and a cut line, and check that answers are counted once and that the wheel can still be
 * reached.
 */
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { Label } from '@game/engine';
import { QUESTIONS } from '@game/server/features/games/weekQuiz';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { timeLeftText } from './FishTestView';

async function begin(): Promise<Game> {
  const game = await startInHall({ scenario: 'weekQuiz' });
  await game.open(Views.FISH_TEST_VIEW);
  await game.until('开始答题');
  await game.tap('开始答题');
  return game;
}

async function answer(game: Game, isRight: boolean): Promise<void> {
  const asked = game.get('question').component(Label).string;
  // Looks the question up by the text on the screen, so the order in which questions come doesn't
  // matter. Of an entry, place 1 is a right answer and place 2 a wrong one.
  await game.tap(QUESTIONS.find(([question]) => question === asked)![isRight ? 1 : 2]);
  // The marks are read soon after the tap, while they are up. The longer step afterwards covers
  // the one-second fade and the next page, which clears them.
  await game.step(400);
  expect([Boolean(game.find('state/yes')), Boolean(game.find('state/error'))]).toEqual([true, !isRight]);
  await game.step(2000);
}

it.each([
  [0, '已结束'],
  [59, '00小时00分钟'],
  [3700, '01小时01分钟'],
  [90_061, '01天01小时'],
])('writes %i seconds as %s', (seconds, text) => expect(timeLeftText(seconds)).toBe(text));

// Five right answers earn two turns of the wheel; a wrong one among them leaves one.
it.each([
  ['success', true, 2],
  ['failed', false, 1],
])('ends in "%s" and stops the wheel on the prize', async (result, isFirstRight, draws) => {
  const game = await begin();
  for (const isRight of [isFirstRight, true, true, true, true]) await answer(game, isRight);
  await game.tap(`${result}/lottery`);
  await game.step(1000);
  expect(game.get('times').component(Label).string).toBe(`${draws}`);

  await game.tap('draw');
  await game.step(3500);
  const [{ id }] = game.received(CmdCode.WEEK_QUIZ_LOTTERY, buildProto.WeekQuizLotteryResp);
  const table = game.get('table');
  // The ids count from 1 in the order of the sectors, hence `id - 1`. The wheel's angle and the
  // sector's own add up to four full turns back, so the sector stands at the pointer.
  expect(table.angle + table.children[id - 1].angle).toBe(-1440);
  expect(game.get('times').component(Label).string).toBe(`${draws - 1}`);
  await expectSettled(game);
});

it('takes one answer to a question, and the next after a refusal', async () => {
  const game = await begin();
  game.world.faults.add({ kind: 'refuse', command: CmdCode.WEEK_QUIZ_ANSWER, times: 1 });
  await game.tap('optionA');
  await game.until('确定');
  await game.tap('确定');
  await game.step(600);
  // The second tap comes 200 ms after the first, before the next question, and must be dropped.
  // The two requests counted are the refused one and one more.
  for (const option of ['optionA', 'optionB']) {
    await game.tap(option);
    await game.step(200);
  }
  await game.until('第2题');
  expect(game.sent(CmdCode.WEEK_QUIZ_ANSWER)).toHaveLength(2);
});

it('counts no answer to a question of the week that has just ended', async () => {
  const game = await begin();
  await game.cue('go on a week');
  await game.tap('optionA');
  await game.until('题目已更新，请重新作答');
  await game.tap('确定');
  // Success takes all five answers right, so reaching it after the notice shows that the earlier
  // tap wasn't counted.
  for (const _ of [1, 2, 3, 4, 5]) await answer(game, true);
  await game.until('success');
});

it('leads to the wheel from the result and, while draws are left, from the quiz', async () => {
  const game = await begin();
  for (const _ of [1, 2, 3, 4, 5]) await answer(game, true);
  // Closes the result without its button, which would have closed the quiz as well.
  closeViews(Views.FISH_TEST_RESULT);
  await game.tap('去抽奖');
  await game.until('draw');
  // Uses up both turns, so that the quiz has to stop offering the wheel.
  for (const _ of [1, 2]) {
    await game.tap('draw');
    await closeAwards(game);
  }
  closeViews(Views.FISH_TEST_LOTTLY);
  await game.until('本期已参与');
  expect(game.find('去抽奖')).toBeUndefined();
});

it('goes on after a cut, and leads to the wheel after a last answer whose reply was lost', async () => {
  const game = await begin();
  game.world.faults.add({ kind: 'drop', command: CmdCode.WEEK_QUIZ_ANSWER });
  await game.tap('optionA');
  await game.step(15_000);
  // Four answers lead up to the last question, which shows that the first one counted although its
  // reply was dropped.
  for (const _ of [1, 2, 3, 4]) await answer(game, true);

  game.network.latencyMs = 400;
  await game.tap('optionA');
  // At 400 ms each way, the answer has reached the server after 500 ms and its reply is still
  // travelling when the line is cut.
  await game.step(500);
  game.cut();
  await game.until('lottery', 20_000);
  await expectSettled(game);
});
