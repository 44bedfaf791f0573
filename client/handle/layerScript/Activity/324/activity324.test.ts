/*
 * Plays the blessing board from the player's side in a simulated game and compares what the screen
 * shows with what the simulated world has booked. Tests tap nodes by name, step the time on, and
 * fix the dice or give a cue where they need a certain board. They cover the normal play to the
 * prize, and also its breaks: a cut line, a view closed halfway, a play that doesn't load, and a
 * round ended early. A main concern is that each win is credited and told once.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity324';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';
import { ActivityWuFuCollectAllViewItmte } from './ActivityWuFuCollectAllViewItmte';
import { ActivityWuFuConstanVals as Views } from './ActivityWuFuConstanVals';
import { ActivityWuFuMainContent } from './ActivityWuFuMainContent';

/**
 * Serves as a stock to start with and also to name the item: count(cards(0)) asks how many are
 * held, whatever the number here.
 */
const cards = (count: number) => ({ id: props.BLESSING_CARD.id, count });
const newBoards = (count: number) => ({ id: props.NEW_BOARD.id, count });

/**
 * The cue is given before the icon is pressed, so the board opens in the state it has set.
 */
async function openBoard(held = 40, cue?: string) {
  const event = await startEvent(324, [cards(held), newBoards(1)]);
  if (cue) await event.game.cue(cue);
  await event.pressIcon();
  await event.game.quiet();
  return event;
}

/**
 * A card counts as open when its award or its blessing is showing.
 */
const openCards = (game: Game) =>
  game.get('bg1/board').children.filter(card => card.find('award')?.active || card.find('blessing')?.active).length;
/**
 * The cover is there while the board takes no touch.
 */
const isCovered = (game: Game) => game.find('cover') !== undefined;

/** Turns cards until the play is over, and tells how often each face came. */
async function playForPrize(game: Game): Promise<number[]> {
  // Cards that can still be turned are those that have a click handler left.
  const hidden = () => game.get('showFuView/cards').children.filter(card => card.component(Button).clickEvents.length);
  await game.until('showFuView/cards', 20_000);
  await game.step(1000);
  // The list is read afresh in each round, because a turned card drops out of it and the play may
  // end before all cards are turned.
  while (hidden().length > 0) {
    await game.tap(hidden()[0]);
    await game.step(600);
  }
  // A face's level is the index of its frame. Faces 2, 2, 0, 2 give the counts 1, 0, 3, 0, 0.
  const faces = game
    .get('showFuView/cards')
    .getComponentsInChildren(ActivityWuFuCollectAllViewItmte)
    .map(card => card.p_cardTypeSpriteFrame.indexOf(card.p_bgSp.spriteFrame!));
  return [0, 1, 2, 3, 4].map(level => faces.filter(face => face === level).length);
}

it('opens one card free and the next for a card, and takes no touch meanwhile', async () => {
  const { game, count } = await openBoard(2);
  // Makes the single bless open the first closed card, so it can't hit the cards tapped below.
  vi.spyOn(game.world.dice, 'pick').mockImplementation(closed => closed[0]);
  // The first bless is free and leaves both cards, with one open on the board. The second costs a
  // card: one held, two open.
  for (const [target, held, open] of [
    ['blessOne', 2, 1],
    ['board/7', 1, 2],
  ] as const) {
    await game.tap(target);
    // This tap comes during the play and must do nothing, or one card more would be open.
    await game.tap('board/12');
    await game.step(1000);
    expect([count(cards(0)), openCards(game)]).toEqual([held, open]);
    // Waits for both the cover and the award pop-up to go, as the next tap needs a free board.
    while (isCovered(game) || PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER)) await game.step(1000);
  }
  // Card 7 is open by now, so this tap may send nothing. The two requests carry type 0 for the
  // single bless and 8 for node 7, counted from 1.
  await game.tap('board/7');
  expect(game.sent(CmdCode.WU_FU_DO_BLESS, buildProto.WuFuDoBlessReq).map(({ type }) => type)).toEqual([0, 8]);
  expect(game.texts('freeTime')[0]).toMatch(/^02:59:\d\d后免费$/);
  const [page] = game.received(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp);
  game.world.clock.leap(3 * 3_600_000);
  // The pushed page says that two seconds are left, so the free icon has to come back within the
  // next 2.5.
  await game.push(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp, { ...page, freeDrawLeftSec: 2 });
  expect(game.find('freeIcon')).toBeUndefined();
  await game.step(2500);
  expect([game.find('freeIcon')?.name, game.find('freeTime')]).toEqual(['freeIcon', undefined]);

  // One card is left, so blessing the whole board asks first, and agreeing leads to the mall.
  await game.tap('blessAll');
  await game.until('确定');
  await game.tap('确定');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.MALL));
  await expectSettled(game);
});

it('sends each blessing to its stage, and the fifth wins what three equal cards show', async () => {
  const { game, count } = await openBoard();
  const { dice } = game.world;
  const { weighted } = dice;
  // Prefers the item of type 3 wherever there is one to pick, and leaves other draws to the real
  // dice.
  vi.spyOn(dice, 'weighted').mockImplementation(
    items => items.find(item => 'type' in item && item.type === 3) ?? weighted.call(dice, items),
  );
  const { score } = game.player.wallet;
  await game.tap('blessAll');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER), 20_000);
  // Checked while the first pop-up is still open: the counts must be right from the reply on, not
  // from the end of the play.
  expect(BackpackManager.getUserItemCount(props.BLESSING_CARD.id)).toBe(count(cards(0)));
  await closeAwards(game);
  const paid: string[] = [];
  for (let stage = 1; stage <= 4; stage++) {
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    // Each of the first four stages has its own pop-up, and the board stays covered behind it.
    expect([game.texts('found'), isCovered(game)]).toEqual([[`${stage}`], true]);
    // Keeps only plain numbers of three digits or more, which are the amounts, and leaves other
    // texts out.
    paid.push(...(await closeAwards(game)).filter(text => /^\d{3,}$/.test(text)));
  }
  expect(paid).toEqual(['500', '1000', '2000', '4000']);

  const faces = await playForPrize(game);
  // Type 3 is level 2 when counted from 0. It comes three times and no other level does, so the
  // cards show one clear winner.
  expect(faces[2]).toBe(3);
  expect(Math.max(...faces.filter((_, level) => level !== 2))).toBeLessThan(3);
  await game.until('won');
  await game.step(4000);
  expect(game.texts('won')).toEqual(['48,000']);
  await game.until(() => !game.find('showFuView'), 10_000);
  await game.quiet();
  // The finished board has been replaced by a fresh one with all cards closed.
  expect([openCards(game), isCovered(game), game.texts('found')]).toEqual([0, false, ['0']]);
  // 7500 is the sum of the four stage amounts above, and 48,000 is the prize. Together with the
  // 6000 the score grows by 61,500.
  expect(game.player.wallet.score - score).toBe(6000 + 7500 + 48_000);
  // 40 - 16 + 1 leaves 25 cards. A card counted twice on winning would make it 26.
  expect(count(cards(0))).toBe(40 - 16 + 1);

  await game.tap('得奖记录');
  await game.until('recoder');
  await game.quiet();
  expect(game.texts('recoder')).toContain(game.player.record.nickname);
  await expectSettled(game);
});

it('plays on in a room after a cut, and pays once though the view is closed before the end', async () => {
  const { game, press, pressIconInRoom } = await startEvent(324);
  // With one blessing left, a single bless is enough to start the collect-all play.
  await game.cue('leave only the fifth blessing closed');
  await pressIconInRoom();
  const { score } = game.player.wallet;
  await game.tap('blessOne');
  await game.step(300);
  // The line breaks while the card is turning, and the play must still reach its second part.
  game.cut();
  await game.until('showFuView/cards', 20_000);
  expect(openCards(game)).toBe(20);
  await game.tap('showFuView/cards/3');
  // Closes the view after one card of the prize play, so the award has to be told by a pop-up
  // instead.
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_324);
  await closeAwards(game);
  expect(game.player.wallet.score).toBeGreaterThan(score);
  await press('act_324');
  expect([openCards(game), isCovered(game)]).toEqual([0, false]);
  await expectSettled(game);
});

it('counts what the cards hold once, though the line breaks while they turn over', async () => {
  const { game } = await openBoard();
  await game.tap('blessAll');
  // The cut comes after the reply, so the client has credited the awards already when it connects
  // again and is told the totals.
  await game.until(() => game.received(CmdCode.WU_FU_DO_BLESS).length > 0);
  game.cut();
  await game.step(6000);
  const { props: held } = game.player.wallet;
  // Compares the client's count of each prop with the player's wallet. An award added a second
  // time would show here.
  expect(held.map(({ id }) => ({ id, count: BackpackManager.getUserItemCount(id) }))).toEqual(held);
});

it('tells a player who leaves in the middle what he has won, and nothing twice', async () => {
  const { game, pressIcon } = await openBoard();
  const { score } = game.player.wallet;
  await game.tap('blessAll');
  // Cards are still turning after two seconds, so no pop-up has told anything yet. The one that
  // comes on leaving must hold the whole gain in score.
  await game.step(2000);
  await game.tap('close');
  expect(await closeAwards(game)).toContain(amountText(game.player.wallet.score - score));

  await pressIcon();
  await game.cue('leave only the fifth blessing closed');
  await game.tap('blessOne');
  await playForPrize(game);
  await game.until('won');
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_324);
  await game.step(3000);
  // The prize was on the screen before the view closed, so no pop-up may repeat it.
  expect(game.find('OPENAWARDLAYER')).toBeUndefined();
  await expectSettled(game);
});

it('goes on without the play that doesn’t load', async () => {
  const { game } = await openBoard(1, 'leave only the fifth blessing closed');
  // Neither the curtain nor the collect-all view loads, which takes loadCurtain down its branch
  // without a view.
  vi.spyOn(ActivityWuFuMainContent.prototype, 'spawnScript').mockResolvedValue(null);
  const { score } = game.player.wallet;
  await game.tap('blessOne');
  await game.until(() => !isCovered(game) && openCards(game) === 0, 20_000);
  // The last award must still be told, though the play that would have shown it is left out.
  expect(await closeAwards(game)).toContain(amountText(game.player.wallet.score - score));
  await expectSettled(game);
});

it('ends a board for its price, and keeps what the player leaves behind', async () => {
  const { game, press, pressIcon, count } = await openBoard(16);
  await press('结束本轮');
  await press('确定');
  // A round without a blessing asks a second time. Agreeing to that one doesn't end it, as the
  // item that pays for a new board is still held afterwards.
  await game.until('本轮还未翻开福牌');
  await press('确定');
  expect(count(newBoards(0))).toBe(1);
  await game.tap('board/0');
  await game.step(300);
  // Closed 300 ms after the tap, in the middle of the play. The opened card must still be open
  // when the view comes back.
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_324);
  await closeAwards(game);
  await pressIcon();
  expect(openCards(game)).toBe(1);
  await press('结束本轮');
  // The delay leaves a gap between the reply that ends the round and what follows it, in which the
  // next tap falls.
  game.network.latencyMs = 300;
  await game.tap('确定');
  await game.until(() => game.received(CmdCode.WU_FU_END_THIS_TURN).length > 0);
  await game.tap('blessAll');
  await game.step(1000);
  // The one request is that of card 0, so the tap on blessing the whole board has sent nothing.
  expect(game.sent(CmdCode.WU_FU_DO_BLESS)).toHaveLength(1);
  expect([openCards(game), isCovered(game), count(newBoards(0))]).toEqual([0, false, 0]);
  // The item is used up now, so agreeing can't end another round and leads to the exchange text
  // instead.
  await press('结束本轮');
  await press('确定');
  expect(game.texts().join('')).toContain('换福符');
  await expectSettled(game);
});

// The number of open cards tells whether the board has caught up with the bless.
it('catches up with a lost bless', async () => {
  const { game } = await openBoard();
  await expectCatchUp(game, 'blessOne', CmdCode.WU_FU_DO_BLESS, () => openCards(game));
  expect(isCovered(game)).toBe(false);
  await expectSettled(game);
});

it('describes what the cards hold, and gives cards with coupons', async () => {
  const { game, press, count } = await openBoard(0);
  await press('奖励预览');
  await press('绿钻');
  await game.until('ItemInfo');
  PopLayerManger.closeView(Views.WuFuAwardShowView);
  const { mall } = game.world;
  // Finds a pack by its first award, so the test doesn't depend on the order of the packs.
  const pack = mall.packs.find(({ awards }) => awards.at(0)?.id === PropId.TICKET)!;
  mall.sellForMoney(game.player, pack, pack.price);
  // The pack gives half its price in cards and one new board, which makes two with the one given
  // at the start.
  expect([count(cards(0)), count(newBoards(0))]).toEqual([pack.price / 2, 2]);
  game.player.pushBackpack();
  await expectSettled(game);
});
