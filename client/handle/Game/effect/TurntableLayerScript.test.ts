/*
 * Checks which catches earn a wheel, which wheel they get and how wheels share the two seats. The
 * choice of wheel is tested without a room; the rest runs in one, stepping the clock and reading
 * the texts and node names on the layer. Node names ending in true mark wheels that are free for
 * reuse.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { TurntableLayerScript } from './TurntableLayerScript';
import { type CatchRecord, TurntableUtil } from './wheel/TurntableUtil';

/**
 * `show` uses the bottom position for both seats, so here the chair alone decides whose wheel it
 * is.
 */
async function wheelRoom() {
  const room = await startRoom();
  const { game, chairId } = room;
  const layer = game.get(TurntableLayerScript);
  const show = (score: number | string, kind: number, chair = chairId, record?: CatchRecord) =>
    layer.createZhuanPan(score, kind, ConstantVals.TURNTABLE_BOTTOMPOS, '', chair, false, record);
  return { ...room, layer, show, texts: () => game.texts(layer.node) };
}

// Shows the order of precedence. A multiple of 1 is not critical, kind 213 keeps its own wheel
// whatever the record says, and for kind 1 both a critical hit and a one-shot kill win over
// GetBean.
it.each<[number, CatchRecord, string | undefined]>([
  [71, {}, 'Neweff/zhuanpan-lv2'],
  [-1, { critMulti: 1 }, 'Neweff/zhuanpan-lv2'],
  [195, {}, undefined],
  [213, { wingSkllOneShotKill: 2 }, 'Neweff/turntable_213'],
  [1, { critMulti: 1.5, GetBean: 1 }, 'Neweff/zhuanpan-bom'],
  [1, { wingSkllOneShotKill: 1, GetBean: 1 }, 'Neweff/turntable_ynhk'],
  [1, { GetBean: 1 }, 'Neweff/turntable_wm2'],
])('chooses for kind %d and %o the wheel %s', (kind, record, path) => {
  expect(TurntableUtil.getTurntableUrlByExtEvent(kind, record)).toBe(path);
});

// Kind 1 is in no group, and 94 gets 17 as the sixth single-kind entry, counted from 12. Kind 23
// brings a wheel to the player's own seat only, and 96 to neither.
it('tells which deaths bring a wheel', async () => {
  const { layer, chairId } = await wheelRoom();
  expect([1, 16, 19, 30, 94].map(kind => layer.checkShowZp(kind))).toEqual([undefined, 0, 1, 2, 17]);
  const bothSeats = (kind: number) => [chairId, 1 - chairId].map(chair => layer.checkFishDieShowTurnTable(kind, chair));
  expect([19, 23, 96].map(bothSeats)).toEqual([
    [true, true],
    [true, false],
    [false, false],
  ]);
});

// The third catch stops the first, so 100 is gone while the other seat's 200 stays. Three shows
// leave just two nodes, because the stopped one was free to be taken again.
it('keeps one wheel for each seat, with the fish in it, and reuses their nodes', async () => {
  const { game, layer, show, texts, chairId } = await wheelRoom();
  await Promise.all([show(100, 19), show(200, 19, 1 - chairId), show(300, 21)]);
  await game.step(1000);
  expect(texts().toSorted()).toEqual(['200', '300']);
  expect(game.get('icon/fish21').children).toHaveLength(1);
  await game.step(3000);
  expect(layer.node.children.map(wheel => [wheel.name, wheel.active])).toEqual([
    ['mytrue', false],
    ['othertrue', false],
  ]);
});

// A wheel from an event is created without a chair, so its seat is worked out from its position.
// It must still land in the player's own slot.
it('leaves the wheel that an event has brought to the player alone when the other seat gets one', async () => {
  const { game, show, texts, chairId } = await wheelRoom();
  events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, 100, 71, chairId);
  await game.step(500);
  await show(200, 19, 1 - chairId);
  expect(texts().toSorted()).toEqual(['100', '200']);
  // The next catch of that seat takes its place, though.
  await show(300, 19);
  expect(texts().toSorted()).toEqual(['200', '300']);
});

it('shows what a catch has paid above the open drawer', async () => {
  const { game, chairId } = await startRoom({ scenario: VETERAN });
  await game.tap('lasersToggle');
  const { TURNTABLE_BOTTOMPOS } = ConstantVals;
  await game.get(TurntableLayerScript).createZhuanPan(393_800, 19, TURNTABLE_BOTTOMPOS, '', chairId);
  await game.step(1000);
  // Heights grow upwards, so the amount's lower edge has to clear the drawer's top, its y plus its
  // height. The row check proves that the drawer is really open.
  const drawer = game.get('lasersDrawer/window').worldBox;
  expect(game.get('lasersRow').activeInHierarchy).toBe(true);
  expect(game.get('amount').worldBox.y).toBeGreaterThan(drawer.y + drawer.height);
});

// Kind 90 may show a zero score, and kind 96 may show a text, which for other kinds would turn
// into NaN and be refused.
it('refuses an empty win and an unforced prize fish', async () => {
  const { layer, show, texts } = await wheelRoom();
  await Promise.all([show(0, 19), show(50, 89), show(50, 195)]);
  expect(layer.node.children).toEqual([]);
  await show(0, 90);
  expect(layer.node.children).toHaveLength(1);
  await show('晶石×12', 96);
  expect(texts()).toContain('晶石×12');
});

// 3.75 is shown as x3.7, cut and not rounded. The plain 100 stands first, and the count ends at
// 100 × 3.75 = 375.
it('stamps a critical multiple on the plain score and counts up', async () => {
  const { game, show, texts } = await wheelRoom();
  await show(375, 5, undefined, { critMulti: 3.75, fishScoreBeforeCrit: 100 });
  await game.step(1000);
  expect(texts()).toEqual(['暴击', '100', 'x3.7']);
  await game.step(2000);
  expect(texts()).toContain('375');
});
