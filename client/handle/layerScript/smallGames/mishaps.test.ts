/*
 * Checks that three draws recover from lost messages and stop when their event ends. Each row
 * gives the scenario, the view, the button's text, the command and the node that shows the result,
 * and one test body runs through them all.
 */
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/bulletGo';
import { CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';

const TICKETS = { id: props.TICKET.id, count: 5 };

describe.each([
  ['230', Views.BULLETEGOGOGOLAYER, '1张抽一次', CmdCode.BULLET_GO2_DRAW, 'dragonTreasureResult'],
  ['238', Views.MONEYTREE, '摇一摇', CmdCode.MONEY_TREE_SHAKE, 'moneyTreeAward'],
  ['246', Views.EGGTWISTERLAYER, '扭一次', CmdCode.VIP_DRAW_RAFFLE, 'openAwardLayer'],
])('the draw of activity %s', (scenario, view, button, command, result) => {
  it('can be played after a lost reply and after a cut, and is refused once the event has ended', async () => {
    const game = await startInHall({ scenario, player: ({ wallet }) => wallet.give(TICKETS) });
    // The hall greets the player with the centre's page of the event.
    await game.step(12_000);
    await expectSettled(game);
    await game.open(view);
    await game.quiet();
    // Each fault meets one tap, and the twelve seconds after it give the view time to become
    // playable again.
    for (const kind of ['swallow', 'drop'] as const) {
      game.world.faults.add({ kind, command });
      await game.tap(button);
      await game.step(12_000);
    }
    await game.tap(button);
    await game.until(result, 10_000);
    // Two failed attempts and the one that worked: each tap sent exactly one draw.
    expect(game.sent(command)).toHaveLength(3);
    await expectSettled(game);

    await game.open(view);
    await game.quiet();
    await game.cue('end the event');
    await game.tap(button);
    await game.until('确定');
    // Still the one answer from before, so the draw after the event's end brought no result.
    expect(game.received(command)).toHaveLength(1);
    await expectSettled(game);
  });
});
