/*
 * Plays event 343 through its views, and checks what the player sees, holds and has sent. `atGate`
 * starts the event and walks through the entrance, so each test begins at the gate with its own
 * number of carps. The cue named by `FILL` gets the bar full without the many helps it would take.
 * Each test ends with `expectSettled`.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity343';
import { buildProto, CmdCode } from '@game/common/proto';
import { ProgressBar } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

const FILL = 'fill the bar of the carp gate';

async function atGate(carps: number, cues = {}) {
  const event = await startEvent(343, [amountOf(props.CARP.id)(carps), amountOf(PropId.TICKET)(500)], cues);
  await event.press('entrance343');
  return event;
}

it('takes ten carps for a help, and shows its award once the carp has come to rest', async () => {
  const { game, press, count, isOpen } = await atGate(25);
  await expectCatchUp(game, 'oneKeyHelp', CmdCode.YUE_LONG_MEN_ZHU_LI, () => game.texts('myCarp').join());
  await closeAwards(game);
  await press('oneKeyHelp');
  expect(game.get('myProgress').component(ProgressBar).progress).toBe(2 / 50);
  // Straight after the press the fish is gone from the hub and no award is open yet.
  expect([game.find('hub/fish'), isOpen(ViewConstantVals.OPENAWARDLAYER)]).toEqual([undefined, false]);
  await closeAwards(game);
  expect(game.find('hub/fish')).toBeDefined();
  await press('oneKeyHelp');
  // Two helps were paid, 25 - 2 × 10 = 5, and the third press took nothing, as 5 carps are too
  // few.
  expect([count(props.CARP), game.received(CmdCode.SERVER_ERROR).length]).toEqual([5, 1]);
  await expectSettled(game);
});

it('leaps the gate with the first help after the bar is full, and then goes on as before', async () => {
  const { game, press } = await atGate(30, { [FILL]: 0 });
  await press('yuelongmen');
  await closeAwards(game);
  expect(game.find('yuelongmen')).toBeUndefined();
  await press('oneKeyHelp');
  await closeAwards(game);
  const leaps = game.received(CmdCode.YUE_LONG_MEN_ZHU_LI, buildProto.YueLongMenZhuLiResp).map(it => it.longMen);
  // The help that leaps answers 1 and the next one 0, so one leap uses up the full bar.
  expect(leaps).toEqual([1, 0]);
  await expectSettled(game);
});

it('shows what a closed box holds, and pays an open one once', async () => {
  const { game, press } = await atGate(0);
  await press('box2/icon');
  await press('box1/icon');
  expect(game.texts('awardShowPanel')).toEqual(['1万', '5']);
  await press('awardShowPanel');
  // Looking into a closed box must not send a claim.
  expect(game.sent(CmdCode.YUE_LONG_MEN_AWARD)).toEqual([]);
  await game.cue(FILL);
  await press('task');
  await press('领取');
  await closeAwards(game);
  await press('CarpJumpDoorTaskView/panel/close');
  await press('box1/icon');
  await closeAwards(game);
  // The task was pressed first, so its claim leads. `toMatchObject` passes over fields that a
  // pattern leaves out, such as the first claim's id.
  expect(game.sent(CmdCode.YUE_LONG_MEN_AWARD, buildProto.YueLongMenAwardReq)).toMatchObject([
    { type: 1 },
    { id: 15, type: 2 },
  ]);
  await press('box1/icon');
  expect(game.sent(CmdCode.YUE_LONG_MEN_AWARD)).toHaveLength(2);
  await expectSettled(game);
});

it('sells its packs, and counts them by the day', async () => {
  const { game, press, count } = await atGate(0);
  await press('task');
  await press('primaryGift/btn');
  await press('pay');
  // The player starts with no carps, so all 40 come out of the pack.
  expect(count(props.CARP)).toBe(40);
  expect(game.texts('primaryGift')).toContain('每日限购5次(1/5)');
  await expectSettled(game);
});
