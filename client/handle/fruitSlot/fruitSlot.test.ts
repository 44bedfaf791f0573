/*
 * Tests the fruit slot at two levels. The functions of the rules are called directly with made-up
 * awards and symbol maps. The machine itself runs in a started game, where taps and the back key
 * drive the client and simulated faults hold up or lose messages. Such a test compares three
 * things: what the screen shows, what went over the line, and the wallet that the server keeps.
 * The helpers fit together in order: one starts a spin and returns while the reels turn, another
 * waits until the machine rests again.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { tell } from '@game/client/util/shorthands';
import { FruitKind } from '@game/common/data/fruitSlot';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type FruitAward } from '@game/common/proto';
import { appState, clock, Label, scenes } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startSmallGame } from '@game/tests/harness/startSmallGame';
import { describe, expect, it } from 'vitest';
import { OtherPlayer } from './OtherPlayer';
import { Reel } from './Reel';
import { awardText, bigWinOf, hangsOnLastReel, jackpotText } from './rules';
import { SGJTargetNodeScript } from './SGJTargetNodeScript';

/**
 * The limit for waits that take in a whole spin together with the views that follow it.
 */
const SPIN_MS = 30_000;
const award = (fields: Partial<FruitAward>) => buildProto.FruitAward.create(fields);
const textOf = (game: Game, name: string) => game.get(name).component(Label).string;
/**
 * Sorted by index, so that the list can be held against the server's map, whatever order the tree
 * gives.
 */
const cells = () => scenes.canvas!.getComponentsInChildren(SGJTargetNodeScript).toSorted((a, b) => a.index - b.index);
const results = (game: Game) => game.received(CmdCode.FRUIT_START, buildProto.GameServerFruitResultResp);

/**
 * Returns as soon as the stop button is there, with the reels still turning. Without a kind the
 * outcome is left to the server.
 */
async function spin(game: Game, kind?: number): Promise<void> {
  if (kind) await game.cue('make the next spin win', kind);
  await game.tap('start');
  await game.until('stop');
}

/**
 * The start button comes back first, then everything must settle, and only then does the label
 * have to agree with the server's wallet.
 */
async function expectIdle(game: Game): Promise<void> {
  await game.until('start', SPIN_MS);
  await expectSettled(game);
  expect(textOf(game, 'score')).toBe(`${game.player.wallet.score}`);
}

// Seven is filled up with zeros on the left; a billion would need ten digits and shows as the
// highest number of nine.
it('writes the jackpot in nine digits', () =>
  expect([7, 1_000_000_000].map(jackpotText)).toEqual(['000000007', '999999999']));

// In the second list the plain fruit drops out, so the last award left is a seven: 500 + 500 =
// 1000, and the free spins between them do not count.
it('names a big win by its last award, and counts that kind alone', () => {
  const sevens = award({ awardType: 1, fruitType: FruitKind.SEVEN, itemCount: 500 });
  const free = award({ awardType: 2, freeCount: 3 });
  const fruit = award({ awardType: 1, fruitType: 2, itemCount: 80 });
  expect([[sevens, free], [sevens, free, sevens, fruit], [fruit]].map(bigWinOf)).toEqual([
    { type: 'free', count: 3 },
    { type: '777', count: 1000 },
    null,
  ]);
});

// The bet is 100, so a win of 5000 reads as 5000 / 100 = 50 times.
it.each([
  [{ awardType: 1, itemCount: 5000 }, '50倍'],
  [{ awardType: 2, freeCount: 8 }, '免费8次'],
  [{ awardType: 3, jackPotPr: 0.07 }, '奖池7%'],
])('%o reads %s', (fields, text) => expect(awardText(award(fields), 100)).toBe(text));

it.each([
  ['three cherries', true, [1, 1, 1]],
  ['a pair of cherries', false, [2, 1, 1]],
  ['a pair of sevens', true, [2, FruitKind.SEVEN, FruitKind.SEVEN]],
  ['a pair that has ended', false, [FruitKind.SEVEN, FruitKind.SEVEN, 2]],
])('after %s, much hangs on the last reel: %s', (_what, isHoped, middle) => {
  // No other line has two equal symbols.
  const map = [3, 4, 5, 6, 3, 7, ...middle, 8, 9, 10, 3, 4, 7];
  // The three middle symbols fill cells 7 to 9, the second to fourth of the line through cells 6
  // to 10. The symbol in cell 6 plays no part in the answer.
  expect(hangsOnLastReel(map)).toBe(isHoped);
});

describe('the fruit slot', () => {
  it('counts as a page that shows, though its player rests', async () => {
    const game = await startSmallGame('fruitSlot');
    // Two and a half minutes pass without a tap.
    await game.step(150_000, 500);
    expect(game.player.session?.isInSight).toBe(true);
  });

  it('steps the bet, shows the server’s symbols, the line, the big win and the result', async () => {
    const game = await startSmallGame('fruitSlot');
    const beans = game.player.wallet.score;
    await game.tap('add');
    await game.until('1800');
    await spin(game, FruitKind.BAR);
    // The stake is gone from the label as soon as the spin runs; the win is added later.
    expect(textOf(game, 'score')).toBe(`${beans - 1800}`);
    await game.until('gui-lfj-line-1');
    // Kinds count from 1 and the reel's pictures from 0, hence the one that is added.
    const kinds = cells().map(({ iconSp }) => game.get(Reel).rollZoneSpFr.indexOf(iconSp.spriteFrame!) + 1);
    expect(kinds).toEqual(results(game)[0].map);
    // The winning line is the middle row, and its five cells alone wear the ring.
    expect(cells().flatMap(cell => (cell.circleNode.active ? cell.index : []))).toEqual([6, 7, 8, 9, 10]);
    await game.until('trophy', SPIN_MS);
    // The wallet has already lost the stake, so it is added back to get the win: from 10000 to
    // 17200 at a stake of 1800 makes +9000.
    await game.until(`+${game.player.wallet.score - beans + 1800}`);
    await expectIdle(game);
  });

  it.each([
    [false, 4.2],
    [true, 1.5],
  ])('with the stop button pressed: %s, the reels stop from the left after %d s', async (presses, first) => {
    const game = await startSmallGame('fruitSlot');
    await spin(game);
    const begun = clock.now();
    if (presses) await game.tap('stop');
    // A reel that has not begun to roll would pass the wait below at once.
    await game.step(600);
    for (const [index, reel] of scenes.canvas!.getComponentsInChildren(Reel).entries()) {
      await game.until(() => !reel.isRolling);
      // One decimal allows an error below 0.05 s, half the gap between two neighbouring reels.
      // Untouched, they stop after 4.2 s, 4.3 s, 4.4 s and so on.
      expect((clock.now() - begun) / 1000).toBeCloseTo(first + index * 0.1, 1);
    }
  });

  it('spins at the bet that was chosen, though its answer is still to come', async () => {
    const game = await startSmallGame('fruitSlot');
    game.network.latencyMs = 400;
    // With 400 ms of latency, the start is tapped before the second change of the bet has been
    // answered.
    for (const button of ['add', 'add', 'start']) await game.tap(button);
    await game.until('stop');
    const [{ bottom }] = game.sent(CmdCode.FRUIT_START, buildProto.GameSeverFruitStartReq);
    // The spin must carry the bet from the second answer, and must be sent just once.
    expect([bottom, game.sent(CmdCode.FRUIT_START).length]).toEqual([
      game.received(CmdCode.FRUIT_CHANGE, buildProto.ChangeBottomResp)[1].bottom,
      1,
    ]);
  });

  it('waits once for a bet whose answer never comes', async () => {
    const game = await startSmallGame('fruitSlot');
    game.world.faults.add({ kind: 'mute', command: CmdCode.FRUIT_CHANGE });
    for (const button of ['add', 'start']) await game.tap(button);
    // The spin has to begin within 5.5 s although the bet was not confirmed.
    await game.until('stop', 5500);
  });

  it('pays for one spin at a time, however often it is asked', async () => {
    const game = await startSmallGame('fruitSlot');
    game.world.faults.add({ kind: 'delay', command: CmdCode.FRUIT_START, ms: 500, times: 1 });
    // The place is noted beforehand, since the start button gives way to the stop button and could
    // not be found by name for the later taps.
    const start = game.find('start')!.worldPosition;
    for (let presses = 0; presses < 3; presses++) await game.tap(start);
    await game.until('stop');
    // Choosing the automatic mode in mid-spin must not send a second request while the first spin
    // still runs.
    await game.tap('auto');
    await game.step(4000);
    expect(game.sent(CmdCode.FRUIT_START)).toHaveLength(1);
    await game.until(() => results(game).length === 2, SPIN_MS);
    // Back to spinning by hand during the second spin, so no third request may follow.
    await game.tap('hand');
    await expectIdle(game);
    expect(game.sent(CmdCode.FRUIT_START)).toHaveLength(2);
  });

  it.each<[string, (game: Game) => unknown]>([
    ['a view', game => game.tap('help')],
    ['a dialog', () => tell('服务器即将维护')],
  ])('spins by itself neither after the player has stopped that, nor beneath %s', async (_what, cover) => {
    const game = await startSmallGame('fruitSlot');
    // Switched on and off again at once: two seconds later the start button is there and nothing
    // has been sent.
    for (const button of ['auto', 'hand']) await game.tap(button);
    await game.step(2000);
    expect([game.find('start') !== undefined, game.sent(CmdCode.FRUIT_START).length]).toEqual([true, 0]);
    await game.tap('auto');
    await cover(game);
    await game.step(4000);
    expect(game.sent(CmdCode.FRUIT_START)).toHaveLength(0);
    // The back key takes the cover away, and the automatic mode, which had only been waiting, goes
    // on by itself.
    appState.emit('keydown', { key: 'Back' });
    await game.until('stop');
    await game.until(() => game.sent(CmdCode.FRUIT_START).length > 0);
  });

  it('ends on the server’s score when views are closed early, and after a free spin', async () => {
    const game = await startSmallGame('fruitSlot');
    await spin(game, FruitKind.FREE);
    // Both views are closed as soon as they show, so the score must come out right without their
    // running to the end.
    for (const view of ['trophy', 'awards']) {
      await game.until(view, SPIN_MS);
      PopLayerManger.closeAllPopView();
    }
    await expectIdle(game);
    const beans = game.player.wallet.score;
    await spin(game);
    // The second spin is free, so the label keeps the full score while the reels turn.
    expect(textOf(game, 'score')).toBe(`${beans}`);
    await expectIdle(game);
    expect(game.player.wallet.score).toBeGreaterThanOrEqual(beans);
  });

  it.each([
    [
      'a very late reply',
      ({ world }: Game) => world.faults.add({ kind: 'delay', command: CmdCode.FRUIT_START, ms: 10_500 }),
    ],
    ['too few beans', ({ player: { wallet } }: Game) => wallet.take(score(wallet.score - 5))],
    [
      'a lost request',
      ({ world }: Game) => world.faults.add({ kind: 'swallow', command: CmdCode.FRUIT_START, times: 1 }),
    ],
  ])('%s ends the automatic mode and frees the machine', async (_trouble, cause) => {
    const game = await startSmallGame('fruitSlot');
    cause(game);
    await game.tap('auto');
    // The auto button is in sight again only when the mode has ended.
    await game.until('auto', SPIN_MS);
    await game.step(1000);
    if (game.find('确定')) await game.tap('确定');
    await expectIdle(game);
    // One request goes out in all three cases, even with only 5 beans left, and no further one
    // after the trouble.
    expect(game.sent(CmdCode.FRUIT_START)).toHaveLength(1);
  });

  it.each([
    ['has saved the stake', 100, 5000, '幸运豆不足，您的银行存款足够，请先取出'],
    ['can pay a lower one', 1000, 0, '幸运豆不足，可降低档位再试'],
    ['is poor', 100, 300, '幸运豆不足，用完后可在渔场领救济金，每天5次'],
  ])('tells a player without the beans for his bet what helps him if he %s', async (_who, purse, bank, advice) => {
    const game = await startSmallGame('fruitSlot', ({ player: { wallet, record } }) => {
      record.vip = 0;
      wallet.take(score(wallet.score - purse));
      record.bank = bank;
      GameUtil.queryLoginScore();
    });
    // One step up puts the bet beyond the purse.
    await game.tap('add');
    await game.tap('start');
    await game.until(advice);
    // The button for taking everything out is offered only to the player whose bank can help.
    expect(game.find('全部取出') !== undefined).toBe(bank === 5000);
    if (bank !== 5000) return;
    await game.tap('全部取出');
    // The 100 in the purse and the 5000 from the bank.
    await game.until('5100');
    await spin(game);
    await expectIdle(game);
  });

  it('seats the others, lists the pay table, and leaves in mid-spin with the win and the hall’s music', async () => {
    const game = await startSmallGame('fruitSlot');
    const { user } = game.get(OtherPlayer);
    await game.tap(game.get(OtherPlayer).node.worldPosition);
    await game.until(user!.szNickName);
    // The server says that this chair is empty, and the name has to vanish with its player.
    await game.push(CmdCode.GAMESERVER_LIVEROMM, buildProto.GameServerStandUpResp, { chairid: user!.wChairID });
    expect(game.find(user!.szNickName)).toBeUndefined();

    await game.tap('help');
    await game.tap('特殊图案');
    expect(textOf(game, 'pays13x5')).toBe('5 奖池10%');
    await game.tap('close');
    await game.step(500);

    await spin(game, FruitKind.JACKPOT);
    await game.tap('back');
    // The player leaves before the reels have stopped, yet the hall must already know the score
    // with the win in it.
    expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
    // The slot clears this flag when it loads, so a true value means that the hall's own track
    // plays again.
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME && MusicManger.instance.isBgmPlaying);
    await closeAwards(game);
    await expectSettled(game);
  });
});
