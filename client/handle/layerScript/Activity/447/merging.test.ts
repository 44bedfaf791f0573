/*
 * Tests the play in which dragons called on to nine nests are dragged together. `withDragons`
 * fills the first nests with the levels a case names, and the cases then compare `shown`, what the
 * nests display, with `merges`, the orders sent. Two dragons of one level below the sixth become
 * one of the next level in the nest dragged to; a drag on to another level or an empty nest
 * changes nothing.
 */
import { noteGain } from '@game/client/util/views/turns';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import { touch } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';
import { Activity447Config } from './Activity447Data';

/** With dragons of these levels called on to the board. */
async function withDragons(...levels: number[]) {
  const event = await startEvent(447, [{ id: props.CALL.id, count: levels.length }]);
  const { game, press } = event;
  await press('close');
  for (let day = 1; day < 3; day++) await game.cue('go on a day');
  await game.open(Activity447Config.SubView.PlayerMethod.HCSL);
  await game.quiet();
  const dice = vi.spyOn(game.world.dice, 'weighted');
  for (const level of levels) {
    // One prepared roll is used up by one call, so the levels land in the nests in the order
    // given.
    dice.mockImplementationOnce(() => ({ level }) as never);
    await press('召唤神龙');
  }
  const shown = () => Array.from({ length: 9 }, (_, cell) => levelIn(`nest${cell}/state`));
  // An empty nest has none of the six level nodes and counts as 0.
  const levelIn = (place: string) => Number([1, 2, 3, 4, 5, 6].find(level => game.find(`${place}/${level}`)) ?? 0);
  const drag = async (from: number, to: number) => {
    touch.start(game.get(`nest${from}`).worldPosition);
    touch.move(game.get(`nest${to}`).worldPosition);
    touch.end(game.get(`nest${to}`).worldPosition);
    await game.step(2000);
  };
  return {
    ...event,
    shown,
    drag,
    // The params hold the nest dragged from as tens and the one dragged to as units: nest 2 on to
    // nest 3 sends 23, nest 0 on to nest 1 sends 1.
    merges: () => game.sent(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq).filter(({ opt }) => opt === 8),
  };
}

it('merges two of one level, puts others back, and pays for one of the third', async () => {
  const { game, press, shown, drag, merges } = await withDragons(2, 2, 1);
  await drag(2, 0);
  await drag(2, 8);
  expect([shown().slice(0, 3), merges()]).toEqual([[2, 2, 1], []]);
  await drag(0, 1);
  expect([shown().slice(0, 3), merges().map(({ params }) => params)]).toEqual([[0, 3, 1], [1]]);
  await press('兑换');
  expect(await closeAwards(game)).toContain('3500');
  expect(shown().slice(0, 3)).toEqual([0, 0, 1]);
  await expectSettled(game);
});

it('leaves the dragon to the finger that drags it', async () => {
  const { game, shown } = await withDragons(2, 1);
  const [first, second] = ['nest0', 'nest1'].map(nest => game.get(nest).worldPosition);
  touch.start(first, 0);
  touch.start(second, 1);
  touch.end(second, 1);
  touch.end(first, 0);
  await game.step(100);
  expect(shown().slice(0, 2)).toEqual([2, 1]);
});

it('gives a dragon back to its nest after a refusal, and merges none of the highest', async () => {
  const { game, shown, drag, merges } = await withDragons(6, 6, 1, 1);
  // Two of level 6 bring up a notice and send no order, so the refused merge from nest 2 is the
  // only one listed.
  await drag(0, 1);
  await game.until('已至最大等级');
  game.world.faults.add({ kind: 'refuse', command: CmdCode.DRAGON_OPT, times: 1 });
  await drag(2, 3);
  expect([shown().slice(0, 4), merges()]).toEqual([[6, 6, 1, 1], [expect.objectContaining({ params: 23 })]]);
  await expectSettled(game);
});

it('keeps the dragon that the player has picked when another call drops', async () => {
  const { game, press } = await withDragons(5, 3);
  await press('nest1');
  game.player.wallet.give({ id: props.CALL.id, count: 1 });
  noteGain();
  await game.until(() => game.texts('stock').includes('1'));
  await press('兑换');
  // 3500 is what a dragon of the third level pays, so the pick still lies on nest 1 and not on the
  // fifth-level one in nest 0.
  expect(await closeAwards(game)).toContain('3500');
});
