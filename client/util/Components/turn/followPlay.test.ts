/*
 * Takes the make page of an event through catches while it is open, left and over, and counts the
 * questions it sends. The steps build on each other: the counts and the flour include what came
 * before.
 */
import { Activity412MakeView } from '@game/client/handle/layerScript/Activity/412/Activity412MakeView';
import { noteRequest } from '@game/client/util/playerAsked';
import { props } from '@game/common/props/activity412';
import { CmdCode } from '@game/common/proto';
import { buttons } from '@game/engine';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { awaitsPage } from './pages';

const FLOUR = { id: props.FLOUR.id, count: 1 };

it('counts what auto fire brings under an open page, which doesn’t come back for that once it was left', async () => {
  const { game, press } = await startEvent(412, [FLOUR]);
  // One catch has two messages that `followPlay` hears. The second falls into the pause that the
  // first began, so they bring one question.
  async function catchFlour(): Promise<void> {
    game.player.wallet.give(FLOUR);
    await game.push(CmdCode.GAMESERVER_PROPDROP);
    await game.push(CmdCode.GAMESERVER_FISHCATCHFISH);
  }
  const questions = () => game.sent(CmdCode.XQYYNYX_MAKE_PAGE).length;
  await press('立即参与');
  await press('制作元宵');
  await catchFlour();
  await game.step(4000);
  expect([questions(), game.texts('materials')]).toEqual([2, ['2~3']]);

  // A bullet that hits in the frame of a touch may get no answer. No press on the page waits for that.
  buttons.on('click', () => noteRequest({ code: CmdCode.GAMESERVER_FISHCATCHFISH }));
  await press('制作元宵');
  expect(awaitsPage(game.get(Activity412MakeView))).toBe(false);

  game.network.latencyMs = 500;
  await catchFlour();
  await game.until(() => questions() === 4);
  // The question has just gone out, and with 500 ms on the line its answer finds the page closed.
  // It must not open it again.
  await game.tap('close');
  await game.step(4000);
  expect(game.find('pages/make')).toBeUndefined();
  await press('制作元宵');
  await game.step(1000);
  expect(game.texts('materials')).toEqual(['3~3']);

  // An event that is over says so once.
  await game.cue('end the event');
  await catchFlour();
  await game.step(4000);
  const asked = questions();
  // The refusal of the sixth question has set `isOver`, so this catch asks nothing.
  await catchFlour();
  await game.step(4000);
  expect([questions(), asked]).toEqual([asked, 6]);
});
