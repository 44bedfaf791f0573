/*
 * Plays event 308 through the harness: a claim, a claim in a room, turning round at both ends, and
 * the tips for a refused claim. Each case starts its own event and opens the awards by the icon.
 * The level text tells which page is in view, and expectSettled closes each case.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { Sprite } from '@game/engine';
import { drag } from '@game/engine/testing';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

const LAST = '50';

async function openAwards() {
  const event = await startEvent(308);
  await event.pressIcon();
  const { game } = event;
  // A function, because the text changes with each turn and has to be read anew.
  const level = () => game.texts('level')[0];
  return { ...event, level };
}

it('claims the first award that is due, and turns to the next', async () => {
  const { game, level } = await openAwards();
  expect([level(), game.find('awardLight')]).toEqual(['5', expect.anything()]);
  await game.tap('claim');
  // A second tap straight after the first; the count of requests below shows that it sends no
  // second claim.
  await game.tap('claim');
  await closeAwards(game);
  expect(game.sent(CmdCode.LEVEL_UP_WIN_AWARD_GET_AWARD)).toHaveLength(1);
  expect(level()).toBe('10');
  await game.tap('left');
  await game.step(500);
  // Back on the level just claimed, the button has to show another picture.
  expect([level(), game.get('claim').component(Sprite).spriteFrame?.path]).toEqual(['5', 'fish/activity/308/claim2']);
  await expectSettled(game);
});

it('pays in a room too', async () => {
  const { game, pressIconInRoom } = await startEvent(308);
  await pressIconInRoom();
  await game.tap('claim');
  expect(await closeAwards(game)).toContain('5000');
  await expectSettled(game);
});

it('turns round at both ends, by arrow and by finger', async () => {
  const { game, press, level } = await openAwards();
  await press('left');
  expect(level()).toBe(LAST);
  await press('right');
  expect(level()).toBe('5');
  // A drag to the right goes from the first page round to the last; the two to the left go round
  // to the first again and on to the second.
  for (const [x, expected] of [
    [200, LAST],
    [-200, '5'],
    [-200, '10'],
  ]) {
    await drag(game.get('pages'), { x: Number(x), y: 0 });
    // Leaves time for the page view to spring back and for the delayed turn that follows.
    await game.step(1000);
    expect(level()).toBe(expected);
  }
  expect(game.find('claim')).toBeDefined();
  await expectSettled(game);
});

// Each row holds the cue, the tip and the status of the reply. The cue comes after the awards are
// open.
it.each([
  ['let others take all awards of a level', '当前奖励已被领取完毕!', 2],
  ['end the event', '活动已结束!', 1],
])('after the cue "%s" it says: %s', async (cue, tip, status) => {
  const { game } = await openAwards();
  await game.cue(cue);
  await game.tap('claim');
  await game.until(tip);
  const [reply] = game.received(CmdCode.LEVEL_UP_WIN_AWARD_GET_AWARD, buildProto.LevelUpWinAwardGetRewardResp);
  expect(reply.status).toBe(status);
  await expectSettled(game);
});
