/*
 * Plays the joker event in a started game: the card table that a merge of pieces opens, the
 * exchange of fragments, and the two draws. `onTab` gives the player props, opens the event and
 * presses a tab; the tests go on from there with taps and steps of the clock. They compare the
 * texts on screen with what the player holds and with the commands that were sent.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity416';
import { CmdCode } from '@game/common/proto';
import { Button, Label, type Node } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';
import { Activity416SubViewConfig } from './Activity416Data';

const { JOKER_SELECT, JOKER_PREVIEW, CHIP_EXCHANGE } = Activity416SubViewConfig;
const { MAGIC_CARD, TOKEN, FRAGMENT, HAT, NOSE, BOW, SHOES } = props;
const PIECES = [HAT, NOSE, BOW, SHOES];
/**
 * Eleven of each prop cover a draw of ten as well as a merge, which takes three of each piece and
 * so leaves 8.
 */
const HELD = [MAGIC_CARD, TOKEN, FRAGMENT, ...PIECES].map(({ id }) => amountOf(id)(11));

async function onTab(tab: string, held = HELD) {
  const event = await startEvent(416, held);
  await event.game.open(ViewConstantVals.ACTIVITY_416);
  await event.press(tab);
  return event;
}

/**
 * A card counts as turned once its result is active.
 */
const shownCards = (cards: Node) => cards.children.filter(card => card.get('result').active);
const resultOf = (card: Node) => card.get('result', Label).string;

it.each([
  { by: 'a touch', waits: 2000, touches: ['card2', 'card3'] },
  { by: 'the clock', waits: 5100, touches: [] },
])('turns the card that was picked by $by, then the others, and closes', async ({ waits, touches }) => {
  const { game, isOpen, count } = await onTab('合成小丑');
  await game.tap('hc');
  await game.until('selectTips');
  // Set once the table is open and before a card is picked, so that both rows end on the same
  // result, -100积分.
  vi.spyOn(game.world.dice, 'pick').mockReturnValue(3);
  // After 2000 ms the choice is still open and the touches make it; after 5100 ms without a touch
  // the pick has been made for the player.
  await game.step(waits);
  for (const card of touches) await game.tap(card);
  await game.until(() => shownCards(game.get('cards')).length === 1);
  const [picked] = shownCards(game.get('cards'));
  expect(resultOf(picked)).toBe('-100积分');
  // The first touch decides: card3 is tapped as well, but the card that turns first has to be
  // card2.
  if (touches.length > 0) expect(picked.name).toBe(touches[0]);
  await game.until(() => shownCards(game.get('cards')).length === 3);
  expect(game.get('cards').children.map(resultOf).sort()).toEqual(['+100积分', '+300积分', '-100积分']);
  expect(PIECES.map(count)).toEqual([8, 8, 8, 8]);
  expect(game.sent(CmdCode.YRJ_OPT)).toHaveLength(1);
  await game.until('closeTips');
  if (touches.length > 0) {
    // The award layer has to go before the table can be tapped. A tap on the card area then leaves
    // the table open, and the one at (30, 320) closes it.
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(300);
    await game.tap('selectArea');
    expect(isOpen(JOKER_SELECT)).toBe(true);
    await game.tap({ x: 30, y: 320 });
  }
  // Half a second is enough after the closing tap; without touches the table gets up to 5100 ms to
  // close by itself.
  await game.until(() => !isOpen(JOKER_SELECT), touches.length > 0 ? 500 : 5100);
  await expectSettled(game);
});

it('leaves the card table when the pick is refused', async () => {
  const { game, isOpen, count } = await onTab('合成小丑');
  await game.tap('hc');
  await game.until('selectTips');
  // Of 11 hats 1 is left, fewer than the three a merge takes, so the pick fails although the table
  // is already open.
  game.player.wallet.take(amountOf(HAT.id)(10));
  await game.tap('card1');
  await game.until(() => !isOpen(JOKER_SELECT));
  expect(count(NOSE)).toBe(11);
});

it('turns fragments into the piece that is short, as long as they last', async () => {
  // Only the hat is complete with 3 of 3. The other pieces stand at 0, which keeps the merge
  // button locked until they are filled up.
  const { game, press, isOpen } = await onTab('合成小丑', [amountOf(FRAGMENT.id)(6), amountOf(HAT.id)(3)]);
  expect(game.get('hc').component(Button).interactable).toBe(false);
  await press('dh');
  await press('exchange');
  expect(game.texts()).toContain('请先选择需要兑换的碎片');
  await press('确定');
  await press('choose1');
  await press('exchange');
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  await game.quiet();
  // The piece took five of the six fragments. The 1 that is left shows here, and the new piece
  // shows as 1/3 on the page behind.
  expect(game.get('curCount').component(Label).string).toBe('1');
  expect(game.texts('JokerChipExchange/panel/body/pieces')).toContain('1');
  expect(game.texts('guess/pieces')).toEqual(['3/3', '1/3', '0/3', '0/3']);
  expect(isOpen(CHIP_EXCHANGE)).toBe(true);
  await expectSettled(game);
});

it.each([
  { tab: '魔术抽奖', prop: MAGIC_CARD },
  { tab: '恶作剧机', prop: TOKEN },
])('draws ten times on $tab', async ({ tab, prop }) => {
  const { game, count, isOpen } = await onTab(tab);
  expect(game.texts('owned')).toEqual(['11']);
  await game.tap('ten');
  // The second tap falls into the running draw and must not send another command.
  await game.tap('ten');
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  await game.quiet();
  expect(game.sent(CmdCode.YRJ_OPT)).toHaveLength(1);
  expect(count(prop)).toBeLessThan(11);
  expect(game.texts('owned')).toEqual([String(count(prop))]);
  if (prop === MAGIC_CARD) expect(game.texts('head/score')).toEqual(['100']);
  await expectSettled(game);
});

it('keeps to the draw that is shown when the other one ends late', async () => {
  const { game, press, count } = await onTab('魔术抽奖', [amountOf(MAGIC_CARD.id)(11), amountOf(TOKEN.id)(7)]);
  await game.tap('ten');
  await game.step(700);
  await press('恶作剧机');
  await game.step(6000);
  // With equal counts the next check would pass whichever draw the label belonged to.
  expect(count(MAGIC_CARD)).not.toBe(count(TOKEN));
  expect(game.texts('owned')).toEqual([String(count(TOKEN))]);
});

it('leaves a draw that the player can’t pay to the server', async () => {
  const { game, press } = await onTab('魔术抽奖', []);
  await press('one');
  expect(game.find('魔术牌不足')).toBeDefined();
  // The refused draw must not leave the mask over the page.
  expect(game.find('magic/mask')).toBeUndefined();
});

it('lists the prizes of the magic draw six to a row', async () => {
  const { game, press, isOpen } = await onTab('魔术抽奖');
  await press('preview');
  expect(isOpen(JOKER_PREVIEW)).toBe(true);
  const rows = game
    .get('JokerPreview')
    .subtree()
    .filter(({ name }) => name === 'awards');
  // Thirteen prizes fill two rows of six and put one cell into the third.
  expect(rows.map(row => row.children.filter(cell => cell.active).length)).toEqual([6, 6, 1]);
});

it('shows what is left when the reply of a draw is lost', async () => {
  const { game } = await onTab('恶作剧机');
  await expectCatchUp(game, 'one', CmdCode.YRJ_OPT, () => game.texts('owned'));
});
