/*
 * Plays the treasure draw from the player's side: the tests start a game in the hall or in a room,
 * tap buttons or give cues, and compare what the views show with the messages sent and received.
 * `openTreasure` is the usual beginning in the hall, while the tests of free draws enter a room,
 * where an octopus or the scenario brings them. Cut lines and faults added to `game.world` check
 * that a draw can be taken up again. Many tests end in `expectSettled`, so a show that is broken
 * off still has to leave the accounts in order.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { EditBox, stage, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { AZURE_ROOM } from '@game/server/families/symbolRooms';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness/Game';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { merged } from './DrawResultAniLayerScript';
import { RingCell } from './RingCell';
import { endOfRun } from './RingDraw';

/**
 * For waits that span several runs of the light or a reconnection. A batch of ten alone takes
 * several seconds, since each landing with slots rests for 0.6 s after the run.
 */
const LONG = 60_000;
/**
 * The requests as the client sent them, granted or not, so their number reveals a doubled press
 * and their fields how a batch was split.
 */
const drawsOf = (game: Game) => game.sent(CmdCode.DUO_BAO_DRAW, buildProto.DuoBaoDrawReq);
/**
 * Counts in the player's wallet, not in a label of the view, so it holds even while the view shows
 * something older.
 */
const cardsOf = (game: Game) => game.player.wallet.count(PropId.TREASURE_CARD);

/**
 * The price text is written by `showCosts`, so waiting for it makes sure that the prices are there
 * before a test taps a button by that text.
 */
async function openTreasure() {
  const game = await startInHall({ scenario: 'dragonTreasure' });
  await game.open(Views.DRAGONTREASURE);
  await game.until('1张抽一次');
  await game.step(600);
  return game;
}

// With 16 cells, a first run from 10 to cell 2 aims at 2 + 32 = 34. From 2 to 5 is 3 steps, under
// the 9 required, so a lap makes it 21. From 2 to 11 is exactly 9 and stays. Landing on the cell
// where the light rests takes a full lap, 5 to 21.
it.each([
  [10, 2, true, 34],
  [2, 5, false, 21],
  [2, 11, false, 11],
  [5, 5, false, 21],
  [15, 0, false, 16],
])('runs the light from %i to cell %i', (start, cell, isFirst, end) => {
  expect(endOfRun(start, cell, isFirst)).toBe(end);
});

// The beans, item -1, go in first and must come out last. The two entries of item 7 become one
// with 1 + 2 = 3.
it('merges equal prizes and puts beans last', () => {
  const prizes = [
    [-1, 500],
    [7, 1],
    [7, 2],
  ].map(([itemId, itemCount]) => ({ itemId, itemCount }));
  expect(merged(prizes)).toEqual([{ itemId: 7, itemCount: 3 }, prizes[0]]);
});

it('draws once for a card, stops on the prize, and lets the result close by itself', async () => {
  const game = await openTreasure();
  expect(stage.frameRate).toBe(60);
  await game.tap('1张抽一次');
  // This second tap falls into the running draw and must send nothing, which the single request
  // counted below confirms.
  await game.tap('1张抽一次');
  await game.until('dragonTreasureResult');
  const [{ itemList }] = game.received(CmdCode.DUO_BAO_DRAW, buildProto.DuoBaoDrawResp);
  // The prize's `index` names its cell on the ring. `runLight` puts the landing light on the
  // position of that cell, so the two must agree exactly.
  const cell = game.get(`cell${itemList[0].index}`);
  expect(game.get('landing').position).toEqual(cell.position);
  expect(cell.component(RingCell).cnt.string).toContain(`x${itemList[0].itemCount} `);
  await game.until('点击空白处关闭（1s）', LONG);
  await game.until(() => !game.find('dragonTreasureResult'));
  expect(drawsOf(game)).toHaveLength(1);
  await expectSettled(game);
  expect(stage.frameRate).toBe(30);
});

it('asks before it makes up missing cards with beans, and credits ten prizes when closed in mid-show', async () => {
  const game = await openTreasure();
  await game.tap('中级夺宝');
  await game.step(600);
  // The player holds 25 cards, so 75 are lacking. The question's 15万 for them comes to 2000 beans
  // a card.
  await game.tap('100张抽十次');
  await game.until('补足');
  expect(game.texts().join()).toContain(' 15万 ');
  expect(game.texts().join()).toContain('今日还可购买20次');
  expect(cardsOf(game)).toBe(25);
  await game.step(600);
  await game.tap('补足');
  await game.until('slot2', LONG);
  // The first request goes out with 0 and is answered by the question; agreeing sends the same
  // draw again with 1. Until then no card is taken, as the count of 25 above shows.
  expect(drawsOf(game).map(draw => draw.confirmExchange)).toEqual([0, 1]);
  await expectSettled(game);
});

it('keeps the beans that come from elsewhere during the show', async () => {
  const game = await openTreasure();
  await game.tap('10张抽十次');
  await game.until('slot2', LONG);
  // The push arrives while prizes are still being credited one landing at a time. Neither the
  // given beans nor the prizes yet to land may be lost or counted twice.
  game.player.wallet.give(score(5000));
  game.player.pushBelongings();
  await game.until('openAwardLayer', LONG);
  await expectSettled(game);
});

it.each(['refuse', 'swallow'] as const)('can draw again after the fault "%s"', async kind => {
  const game = await openTreasure();
  game.world.faults.add({ kind, command: CmdCode.DUO_BAO_DRAW, times: 1 });
  await game.tap('1张抽一次');
  // A swallowed request gets no reply, so the draw comes free only after the client has stopped
  // waiting. A refusal shows a dialog instead, which has to be closed first.
  await game.step(11_000);
  if (kind === 'refuse') await game.tap('确定');
  await game.tap('1张抽一次');
  await game.until('dragonTreasureResult');
  await expectSettled(game);
});

it('sells cards so many times a day, and corrects a count that is too large', async () => {
  const game = await openTreasure();
  await game.tap('cards/plus');
  await game.until('今日还可购买20次，每次最多999张');
  await game.tap('cardCount');
  await game.type('cardCount', '1000');
  // The press on the button ends the typing, and buys nothing yet.
  const sure = middleOf(game.get('sure'));
  game.get('cardCount').component(EditBox).blur();
  touch.start(sure);
  await game.step(100);
  touch.end(sure);
  await game.until('请输入正确的金额');
  expect(game.sent(CmdCode.DUO_BAO_EXCHANGE)).toEqual([]);
  await game.tap('确定');
  await game.step(400);
  // The 1000 typed was cut to the limit of 999, and minus makes it 998. With the 25 cards already
  // held that gives the 1023 awaited below.
  await game.tap('minus');
  await game.tap('sure');
  await game.until('1023 ');
  await expectSettled(game);
});

it('lists the ranks of both days, the records and the probabilities', async () => {
  const game = await openTreasure();
  await game.tap('记录');
  await game.until('暂无记录');
  await game.tap('close');
  // Each row opens the frame by a button, changes to a tab and looks for a pattern in that frame's
  // texts alone: no rank for this player, a dated record with a count, and a percentage.
  for (const [button, tab, shown] of [
    ['排行', '昨日排行', /未上榜/],
    ['记录', '全服大奖', /\d{4}-\d\d-\d\d .*x\d/],
    ['规则', '概率公示', /高级夺宝.*0\.8%/],
  ] as const) {
    await game.tap(button);
    await game.until(tab);
    await game.tap(tab);
    await game.quiet();
    expect(game.texts('dragonTreasureFrame').join()).toMatch(shown);
    await game.tap('close');
  }
});

it('offers a room’s free draws again after a lost line, as long as there are any', async () => {
  const { game } = await startRoom({ scenario: 'dragonTreasure', kind: ROOM_KINDS[1] });
  await game.until('dragonTreasure');
  await game.cut();
  await game.until(() => !game.find('dragonTreasure'));
  await game.until('dragonTreasure', LONG);
  await game.until('23 ');
  // Quitting gives up the 23 draws. After the second cut there is nothing left to offer, so the
  // view must still be absent ten seconds later.
  ask(CmdCode.DUO_BAO_QUIT);
  await game.quiet();
  await game.cut();
  await game.step(10_000);
  expect(game.find('dragonTreasure')).toBeUndefined();
});

it('begins in the hall at the first level, whatever palace a lost line has closed', async () => {
  const { game, seat } = await startRoom();
  // At ×900 the palace opens at level 2, as the table of worths further down shows. The hall's
  // price of one card belongs to level 1, so a level left over from the palace would be noticed.
  seat.continueFrom({ multiple: 900 });
  await game.cue('open the dragon palace');
  await game.until('免费抽一次');
  ask(CmdCode.DUO_BAO_QUIT);
  await game.quiet();
  await game.cut();
  await game.until(() => !game.find('dragonTreasureAni'));
  await game.step(10_000);
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.open(Views.DRAGONTREASURE);
  await game.until('1张抽一次');
});

it('draws a room’s 23 free draws in batches, renews the ring on the way, and shows them once', async () => {
  const game = await startInHall({ scenario: 'dragonTreasure' });
  await game.enterRoom(ROOM_KINDS[1]);
  await game.until('一键全抽');
  expect(game.find('level2')).toBeFalsy();
  await game.tap('一键全抽');
  await game.until('openAwardLayer', 2 * LONG);
  // Free draws are asked for with negative counts, at most ten at a time: 23 becomes 10, 10 and 3.
  expect(drawsOf(game).map(draw => draw.drawCount)).toEqual([-10, -10, -3]);
  // One request comes from opening the view, the other from renewing the ring within the chain.
  expect(game.sent(CmdCode.DUO_BAO_PAGE_INFO)).toHaveLength(2);
  await expectSettled(game);
  expect(GameUtil.globalDataInfo.bNotClosePopView).toBe(false);
});

it('opens the palace after an octopus, bans fire, and asks before its draws are given up', async () => {
  const { game } = await startRoom();
  const bans = game.heard('CALL_SET_CANNON_FIRE_BAN');
  await game.cue('open the dragon palace');
  await game.until('免费抽一次');
  await game.step(2200);
  await game.tap('close');
  expect(game.texts().join()).toContain('您还有1次免费抽奖次数');
  await game.tap('退出');
  await game.quiet();
  expect(game.find('dragonTreasureAni')).toBeFalsy();
  expect(game.sent(CmdCode.DUO_BAO_QUIT)).toHaveLength(1);
  // Opening sets the ban and closing lifts it, once each and under the same name. A ban left
  // standing would keep the player from firing in the room.
  expect(bans.flat()).toMatchObject([true, false].map(status => ({ status, name: 'dragonTreasureLayer' })));
});

it('plays the free draws of a player who isn’t there, and lets his auto fire go on', async () => {
  const { game, seat } = await startRoom();
  seat.continueFrom({ multiple: 500 });
  await game.tap('autoDoFish');
  await game.cue('open the dragon palace');
  await game.until('免费抽一次');
  await game.until('openAwardLayer', 3 * LONG);
  // ×500 brings 25 draws. No button of the palace is tapped here, so the batches of 10, 10 and 5
  // start by themselves.
  expect(drawsOf(game).map(draw => draw.drawCount)).toEqual([-10, -10, -5]);
  const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  const before = shots();
  await game.step(2000);
  // Shots are counted from after the show, so a rise within two seconds proves that auto fire has
  // gone on by itself.
  expect([game.find('dragonTreasure'), shots() > before]).toEqual([undefined, true]);
});

// ×100 is worth 5 draws of level 1 and ×500 is worth 25. At ×900 that would be 45 draws at one
// card; at ten cards a draw they make 4.5 of level 2, and 5 are expected.
it.each([
  [100, 1, 5],
  [500, 1, 25],
  [900, 2, 5],
  [100_000, 3, 50],
])('brings an octopus’s worth at ×%i in draws of level %i', async (multiple, level, freeCount) => {
  const { game, seat } = await startRoom();
  seat.continueFrom({ multiple });
  await game.cue('open the dragon palace');
  await game.until('免费抽一次');
  const [free] = game.received(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp);
  expect(free).toMatchObject({ level, freeCount });
});

it('keeps the free draws of a room that the hall doesn’t list, too', async () => {
  const game = await startInHall({ scenario: 'azureDragon' });
  await game.enterRoom(AZURE_ROOM);
  await game.cue('open the dragon palace');
  await game.until('免费抽一次');
  await game.cut();
  await game.until(() => !game.find('dragonTreasure'));
  // The view closed with the cut, so this text can come only from a second offer.
  await game.until('免费抽一次', LONG);
});

it.each([
  ['before the server calls him', 500],
  ['before its turn', 5000],
])('opens the palace once for a player who loses his line %s', async (_when, ms) => {
  const { game } = await startRoom();
  // The open mall holds the palace back, so the line can be cut while the palace is still due or
  // waiting.
  await game.open(Views.MALL);
  await game.cue('open the dragon palace');
  await game.step(ms);
  expect(game.find('dragonTreasure')).toBeUndefined();
  game.cut();
  await game.until('dragonTreasure', LONG);
  await game.step(3000);
  ask(CmdCode.DUO_BAO_QUIT);
  // With the mall gone, a palace still waiting from before the cut would open now. None may, since
  // its draws have been given up.
  closeViews(Views.DRAGONTREASURE, Views.MALL);
  await game.step(5000);
  expect(game.find('dragonTreasure')).toBeUndefined();
});

it('ends a chain when the line is cut, keeps what it has won, and lets the player fire again', async () => {
  const game = await startInHall({ scenario: 'dragonTreasure' });
  await game.enterRoom(ROOM_KINDS[1]);
  await game.until('一键全抽');
  const bans = game.heard('CALL_SET_CANNON_FIRE_BAN');
  await game.tap('一键全抽');
  await game.until('slot2', LONG);
  game.cut();
  await game.until(() => !game.find('dragonTreasure'));
  await game.step(15_000);
  expect(bans.flat()).toContainEqual(expect.objectContaining({ status: false, name: 'dragonTreasureLayer' }));
  // The 23 draws would have taken three requests. The cut comes during the show of the first
  // batch, and the chain must not go on after it.
  expect(drawsOf(game)).toHaveLength(1);
  await expectSettled(game);
});

it.each([
  ['前往', ConstantVals.GAMESCENENAME, 0],
  ['放弃', ConstantVals.HALLSCENENAME, 1],
])('the reminder’s button %s ends in the scene %s', async (button, scene, quits) => {
  const game = await startInHall({ scenario: 'dragonTreasure' });
  await game.open(Views.DRAGONTREASURETIPS, { roomName: '百炮房', cnt: 23 });
  await game.tap(button);
  await game.until(() => game.scene === scene && !game.find('dragonTreasureTips'));
  // Going to the room keeps the draws, so the palace has to offer them there. Giving them up sends
  // the one quit counted below.
  if (quits === 0) await game.until('一键全抽');
  expect(game.sent(CmdCode.DUO_BAO_QUIT)).toHaveLength(quits);
});

it('mails the prize of the day’s rank', async () => {
  const game = await openTreasure();
  const send = vi.spyOn(game.world.post, 'send');
  game.world.tally.add(game.player, 'dragonTreasure.points', 1_000_000);
  await game.tap('1张抽一次');
  await game.until('dragonTreasureResult');
  await game.cue('end the day');
  await game.step(2000);
  // Other mails may go out at the end of the day, so the title picks out those for the rank. The
  // single entry expected also shows that the prize is sent once.
  const prizes = send.mock.calls.filter(([, mail]) => mail.title === '龙宫夺宝排行奖励');
  expect(prizes.map(([, mail]) => mail.awards)).toEqual([[{ id: PropId.SCORE, count: 2_000_000 }]]);
});
