/*
 * Plays the effect layer inside a started room and checks what a player would see, hear of or be
 * paid. Tests call the layer or emit the room's events, step the game clock in milliseconds, and
 * then read node names, texts, sent commands and callback counts. The expected values therefore
 * depend on how far the clock has moved since the show began. Much of it covers shows that
 * overlap, where the one that gives way must still pay.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { events, Sprite } from '@game/engine';
import { configured } from '@game/tests/harness/configured';
import { LARGE_BEANS } from '@game/tests/harness/largeBeans';
import { type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { layers } from '../layers';
import * as lists from './special/effectLists';
import { fishSpecialEffConfig } from './SpecialEffectLayerConfigData';
import { SpecialEffectLayerScript } from './SpecialEffectLayerScript';

const AT = { x: 300, y: 400 };

/**
 * `shows` names only the windows now visible in the window layer, while `effects` names every
 * child of the effect layer, including idle ones kept for reuse.
 */
async function effectRoom(options?: RoomOptions) {
  const room = await startRoom(options);
  const layer = room.game.get(SpecialEffectLayerScript);
  const windows = room.game.get('WindowEffectLayer');
  const shows = () => windows.children.filter(node => node.isValid && node.active).map(node => node.name);
  return { ...room, layer, windows, shows, effects: () => layer.node.children.map(node => node.name) };
}

// The first size equals the sum of the rows in the config table, so a kind entered in two rows
// would lower it and fail here.
it('lists every kind once', () => {
  expect([fishSpecialEffConfig.size, lists._stoneEffectFishMap.size, lists._bomCoinEffectFishMap.size]).toEqual([
    113, 43, 60,
  ]);
});

describe('a death', () => {
  // A name ending in false is a flash still playing, and one ending in true is free again. Kind 28
  // leaves b1 and b3 behind after 1.5 seconds. Kind 72 needs only b1, so that node goes back to
  // false and no second one is made.
  it('shakes, explodes and flashes, and uses its flashes again', async () => {
    const { game, layer, effects, chairId } = await effectRoom();
    const shakes = game.heard(ConstantVals.GAME_SCENE_SHAKE);
    layer.checkShowEffect(28, AT, chairId);
    expect([effects(), shakes.length]).toEqual([['baoZha', 'b1false', 'b3false'], 1]);
    await game.step(1500);
    layer.checkShowEffect(72, AT, chairId);
    expect(effects()).toEqual(['b1false', 'b3true']);
  });

  // The switch is shared static state, so it is put back even if the test fails. Only the b4 that
  // the event names outright gets through; the calls that go by fish kind add nothing and shake
  // nothing.
  it('shows only what was asked for by name while effects are off', async () => {
    const { game, layer, effects, chairId } = await effectRoom();
    const shakes = game.heard(ConstantVals.GAME_SCENE_SHAKE);
    ConstantVals.GAMESPECIALEFFECTSWITCH = false;
    onTestFinished(() => void (ConstantVals.GAMESPECIALEFFECTSWITCH = true));
    layer.checkShowEffect(73, AT, chairId);
    layer.createStoneEffect(73, AT);
    layer.createBluePaoEffect(42, AT);
    events.emit(ConstantVals.NOTIFY_SHOW_CUSTOMBULELIGHTEFFECT, 'b4', AT, chairId);
    await game.step();
    expect([effects(), shakes]).toEqual([['b4false'], []]);
  });

  // The length becomes a horizontal scale, here 460 to 2, and the angle changes sign. The list
  // still holds one line after the second call, so the hidden node was taken again.
  it('draws a line of the given length and reuses it', async () => {
    const { game, layer } = await effectRoom();
    const lines = game.get('LightningLayer').children;
    layer.createLightning(SpecialEffectLayerScript.YELLOW, AT, 460, 30);
    await game.step(500);
    expect(lines).toMatchObject([{ scaleX: 2, angle: -30, position: AT }]);
    await game.step(1000);
    expect(lines[0].active).toBe(false);
    layer.createLightning(SpecialEffectLayerScript.YELLOW, AT, 100, 0);
    expect(lines).toHaveLength(1);
  });
});

describe('a big win', () => {
  // 12345 is no multiple of 12, so a text that divides by 12 proves that the count is still
  // running, and the last text proves that it ends on the score itself. The tap lands while the
  // window is up and must still send one shot.
  it('counts up to the exact score and lets the player shoot through it', async () => {
    const { game, layer, windows, shows } = await effectRoom();
    await layer.showBurstMoney('12345');
    await game.step(1200);
    expect(Number(game.texts(windows)[0]) / 12).toSatisfy(steps => Number.isInteger(steps) && steps > 0);
    await game.tap({ x: 568, y: 320 });
    await game.step(1200);
    expect([game.texts(windows), game.sent(CmdCode.GAMESERVER_FISHFIRE).length]).toEqual([['12345'], 1]);
    await game.step(1200);
    expect(shows()).toEqual([]);
  });

  // The crest depends on the score divided by the seat's cannon number, not on the score alone: 59
  // shots give silver, 60 gold and 200 jewelled. The repeated 60 shows that the border holds under
  // the other configuration too.
  it.each([
    { shots: 59, metal: 'silver' },
    { shots: 60, metal: 'gold' },
    { shots: 60, metal: 'gold', config: LARGE_BEANS },
    { shots: 200, metal: 'jewelled' },
  ])('shows who was caught, in $metal for a sum of $shots shots', async ({ shots, metal, config = {} }) => {
    const { game, layer, chairId } = await effectRoom(configured(config));
    const cannon = layers.cannons()?.getCannonNumberForChairId(chairId) ?? 0;
    await layer.showBurstMoney(shots * cannon, null, null, null, false, 73);
    await game.step(2500);
    const crests = game.get('crest').children.filter(node => node.active);
    const winner = game.get('figure/picture').component(Sprite).spriteFrame;
    expect([crests.map(node => node.name), winner?.path]).toEqual([[metal], 'UI1/winners/73']);
  });

  // Three views want the same place. The second pushes out the first, and the very good view
  // pushes out the second after its half-second delay, so two score queries are sent. The wheel is
  // called once because 94 is the lucky carp's kind.
  it('still pays when the next takes its place', async () => {
    const { game, layer, shows } = await effectRoom();
    const [carpWheel, coins] = [vi.fn(), vi.fn()];
    const queries = () => game.sent(CmdCode.GAMESERVER_BANK_QUERY).length;
    const before = queries();
    await layer.showBurstMoney(500, null, null, carpWheel, false, 94);
    await layer.showBurstMoney(600);
    void layer.showVeryGoodView(70, coins);
    await game.step(1000);
    expect([shows(), queries() - before, carpWheel.mock.calls.length]).toEqual([['veryGoodName'], 2, 1]);
    await game.step(3000);
    expect([shows(), coins.mock.calls.length]).toEqual([[], 1]);
  });

  // The 700 ms steps outlast the delay before the very good window, so an empty list means refused
  // and not merely late.
  it('needs a score, unless it congratulates', async () => {
    const { game, shows } = await effectRoom();
    events.emit(ConstantVals.NOTIFY_SHOW_BURSTMONEY, 0);
    events.emit(ConstantVals.NOTIFY_SHOW_VERYGOOD, 0, false);
    await game.step(700);
    expect(shows()).toEqual([]);
    events.emit(ConstantVals.NOTIFY_SHOW_VERYGOOD, 0, true);
    await game.step(700);
    expect(shows()).toEqual(['veryGoodName']);
  });

  // A multiple of 7 is padded to three reels, 0, 0 and 7. Kind 23 then runs the callbacks, effect
  // first although coins are passed first. Kind 73 goes on to burst money, which calls none of
  // them, and shows its own picture there.
  it.each([
    { kind: 23, calls: ['effect', 'coins', 'wheel'], after: [] },
    { kind: 73, calls: [], after: ['burstMoneyName'] },
  ])('goes on from the reels of kind $kind', async ({ kind, calls, after }) => {
    const { game, layer, shows, chairId } = await effectRoom();
    const made: string[] = [];
    const [coins, effect, wheel] = ['coins', 'effect', 'wheel'].map(name => () => made.push(name));
    void layer.showMermaidEffectView(chairId, kind, 70, 10, coins, effect, wheel, 7, 70);
    await game.step(2000);
    expect([0, 1, 2].flatMap(reel => game.texts(game.get(`digit${reel}`)))).toEqual(['0', '0', '7']);
    await game.step(1200);
    expect([made, shows()]).toEqual([calls, after]);
    const pictures = after.map(() => game.get('figure/picture').component(Sprite).spriteFrame?.path);
    expect(pictures).toEqual(after.map(() => `UI1/winners/${kind}`));
  });

  // The second catch comes one second in, while the first one's reels are still up. Both must call
  // their coins exactly once.
  it('pays for a mermaid that gives way to the next', async () => {
    const { game, layer, chairId } = await effectRoom();
    const catches = [vi.fn(), vi.fn()];
    for (const coins of catches) {
      void layer.showMermaidEffectView(chairId, 23, 70, 10, coins, null, null, 7, 70);
      await game.step(1000);
    }
    await game.step(3000);
    expect(catches.map(coins => coins.mock.calls.length)).toEqual([1, 1]);
  });

  // Kind 73 is passed as well to show that it is ignored for the other seat. The event carries the
  // wheel score of 900, not the catch score of 1.
  it("ends the other seat's mermaid in a wheel", async () => {
    const { game, layer, chairId } = await effectRoom();
    const wheels = game.heard(ConstantVals.NOTIFY_SHOW_TURNTABLE);
    for (const kind of [23, 73]) void layer.showMermaidEffectView(1 - chairId, kind, 1, 1, null, null, null, 100, 900);
    await game.step(3000);
    expect(wheels).toEqual([[900, 23, 1 - chairId]]);
  });

  // After 1.2 seconds one text shows 2000, a third of the 6000, which also proves that a single
  // scene is up. The second catch gets no scene and is paid at once.
  it('plays one goddess at a time, and pays for both', async () => {
    const { game, layer, windows, shows, chairId } = await effectRoom();
    const [first, second] = [vi.fn(), vi.fn()];
    for (const coins of [first, second]) void layer.showChangeOrYudiEffect(chairId, 68, 6000, coins);
    await game.step(1200);
    expect(game.texts(windows)).toEqual(['2000']);
    await game.step(3000);
    expect([first.mock.calls.length, second.mock.calls.length, shows()]).toEqual([1, 1, []]);
  });
});

// The start is not awaited, because some of these promises settle only when the show is over.
// Waiting for one window and then for none keeps the test free of exact durations.
it.each<[string, (layer: SpecialEffectLayerScript, chairId: number) => unknown]>([
  ['the land god', layer => layer.showLandGodEffect(AT)],
  ['the jade emperor', (layer, chairId) => layer.showChangeOrYudiEffect(chairId, 104, 6000)],
  ['a won bet', () => events.emit(ConstantVals.NOTIFY_SHOW_LUCKYCARPBUSTRMONEY, 800)],
  ["the other seat's spar", (layer, chairId) => layer.showJingShiFishEffect(1200, 1 - chairId)],
])('plays the show of %s and takes it away', async (_, start) => {
  const { game, layer, shows, chairId } = await effectRoom();
  start(layer, chairId);
  await game.until(() => shows().length === 1);
  await game.until(() => shows().length === 0);
});

// The two shakes differ in what they carry: the burst money one has an argument, the goddess one
// has none. Four seconds let the first show end before the second begins.
it('shakes the room as a fortune comes down on it, and with the last helping of a goddess', async () => {
  const { game, layer, chairId } = await effectRoom();
  const shakes = game.heard(ConstantVals.GAME_SCENE_SHAKE);
  void layer.showBurstMoney(500);
  await game.step(4000);
  void layer.showChangeOrYudiEffect(chairId, 68, 6000);
  await game.step(4000);
  expect(shakes).toEqual([[{ caishen: true }], []]);
});

// The first close comes at 0.7 seconds, before the banner listens, and is lost. The second comes
// at 1.4 seconds and takes it away.
it("closes the other seat's treasure banner when told, but not in its first second", async () => {
  const { game, layer, shows } = await effectRoom();
  void layer.showOtherDragonTreasure();
  for (const left of [['otherDragonTreasureName'], []]) {
    await game.step(700);
    events.emit(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS);
    expect(shows()).toEqual(left);
  }
});
