/*
 * Plays the event through its real views against a test server, and in the last two tests speaks
 * to the server alone. Most tests start with onTab, which starts the event, opens the main view
 * and presses a tab. Luck is fixed by mocking the world's dice, lost answers come from muted
 * commands, and some pages are pushed by hand to get exact numbers. Buttons are found by node path
 * or by their visible text, so a changed text can break a test.
 */
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WorldCupQualityEnum as Quality } from '@game/common/data/footballCards';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity410';
import { buildProto, CmdCode, type WorldCup22Card, type WorldCup22PlayerPage } from '@game/common/proto';
import { Button, Label, type Node, Skeleton } from '@game/engine';
import { TestServer } from '@game/server/testing/TestServer';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';

/**
 * Ten of each, which pays for exactly one purchase of ten cards and leaves 9 after a single kick
 * or match.
 */
const HELD = [props.SCOUT_CARD, props.GOLD_SCOUT_CARD, props.GOLDEN_BALL, props.CHALLENGE].map(({ id }) =>
  amountOf(id)(10),
);
const STRIKERS = { 'bring two top strikers': 1 };

/**
 * The held props come last, so a test can pass an empty list to play without any.
 */
async function onTab(tab: string, cues = {}, held = HELD) {
  const event = await startEvent(410, held, cues);
  await event.game.open(ViewConstantVals.ACTIVITY_410);
  await event.press(tab);
  return event;
}

/**
 * Gives undefined while the view is closed, so it serves both as a condition to wait for and as a
 * check that nothing was dealt.
 */
const cardsShown = (game: Game) => game.find('playerCardView');
/**
 * Counts active children only, as the places that are not needed stay in the layout.
 */
const slotsShown = (game: Game, layout: string) => game.get(layout).children.filter(({ active }) => active).length;

/** Lets the cards that are on show fly away. */
async function dismiss(game: Game): Promise<void> {
  // The view opens only once the answer is there, so it is awaited before time is moved on and the
  // closing tap is made.
  await game.until(() => cardsShown(game));
  await game.step(5500);
  await game.tap({ x: 568, y: 20 });
  await game.until(() => !cardsShown(game));
}

// The ten scout cards held are just the price of ten footballers, so the count falls to 0 and the
// next press, for a single one, must deal nothing.
it('deals what a box has brought, every copy by itself, and counts the price', async () => {
  const { game, press, count } = await onTab('招募球员');
  await press('primaryGift/btn_10');
  await game.until('tenView');
  expect(slotsShown(game, 'tenView')).toBe(10);
  // Single copies leave their count label empty, so a text that begins with "x" would mean a pile.
  expect(game.texts('tenView').filter(text => text.startsWith('x'))).toEqual([]);
  await dismiss(game);
  expect(count(props.SCOUT_CARD)).toBe(0);
  await press('primaryGift/btn_1');
  expect(cardsShown(game)).toBeUndefined();
  await expectSettled(game);
});

it.each([
  ['footballers', ViewConstantVals.ACTIVITY_410_CARD, 'tenView'],
  ['heroes', ViewConstantVals.SEASON_4_HEROCARD_VIEW, 'drawnCards/ten'],
])('shows impatient players all %s before they fly away', async (_who, view, slots) => {
  const game = await startInHall();
  const card = { id: 1, cardId: '1', quality: Quality.SUPER, position: 1, count: 1, level: 1, cardScore: 0 };
  // Typed as a plain object because the two views of this table declare different data.
  await game.open<object>(view, { cards: Array.from({ length: 10 }, () => card) });
  await game.step(1000);
  await game.tap({ x: 568, y: 20 });
  // Half a second after the early tap all ten cards must be fully opaque. The tap may hurry the
  // dealing but not skip cards.
  await game.step(500);
  const cards = game.get(slots).children.filter(({ active, opacity }) => active && opacity === 255);
  expect(cards).toHaveLength(10);
  // No second tap follows: the view has to close by itself within this time.
  await game.until(() => PopLayerManger.getPopView(view) === null, 4000);
});

it('deals more footballers than it has places for in piles, however many', async () => {
  const game = await startInHall();
  const card = { id: 1, cardId: '1', quality: Quality.SUPER, position: 1, level: 1, cardScore: 0, giveExp: 0 };
  // Together far more than the places, so both records stay piles. The huge count also shows that
  // the work does not grow with the number of copies.
  const cards = [6, 2_000_000_000].map(count => ({ ...card, count }));
  await game.open<object>(ViewConstantVals.ACTIVITY_410_CARD, { cards });
  await game.until('oneCard');
  // The texts are sorted as strings, which puts "x2000000000" before "x6" and makes the check
  // independent of the order on screen.
  expect(game.texts('oneCard').toSorted()).toEqual(['x2000000000', 'x6']);
});

it('says where the cards are whose answer was lost', async () => {
  const { game, press } = await onTab('招募球员');
  // Only the answer is silenced. The player may therefore own new cards that the client can't
  // name, and the tip says where to look.
  game.world.faults.add({ kind: 'mute', command: CmdCode.WORLD_CUP22_GET_CARDS });
  await press('primaryGift/btn_10');
  await game.until('若已获得球员卡，可在“我的球队”中查看', 15_000);
  await expectSettled(game);
});

it('sets a card on its position, and breaks two top cards through', async () => {
  const { game, press } = await onTab('我的球队', STRIKERS);
  // Reads the label afresh at each call, since the score is compared before and after the
  // breakthrough.
  const teamScore = () => Number(game.get('teamScore').component(Label).string);
  await press('place10/btn');
  // With no card on the position yet there is nothing to raise.
  expect(game.get('upLv').component(Button).interactable).toBe(false);
  await press('choice/btn');
  expect(game.texts('playerInfoNode')).toContain('已满级');
  expect(teamScore()).toBe(375);
  await press('breakThrough');
  expect(game.texts('view').filter(text => text === '2/1')).toHaveLength(2);
  await press('tpBtn');
  await dismiss(game);
  // Both top cards are used up, so a second breakthrough is not on offer, and the score has gone
  // from 375 to 500.
  expect(game.get('tpBtn').component(Button).interactable).toBe(false);
  expect(teamScore()).toBe(500);
  await expectSettled(game);
});

it('raises two new S cards to the top and makes an SSR card of them, also when the reply is lost', async () => {
  const { game, press } = await onTab('招募球员');
  const striker = { quality: Quality.SUPER, position: 10 };
  // Makes each of the ten draws the same S striker for position 10. The mock is taken off after
  // the deal so that later rolls are real again.
  const dice = vi.spyOn(game.world.dice, 'weighted').mockReturnValue({ ...striker, weight: 1 });
  await press('primaryGift/btn_10');
  await dismiss(game);
  dice.mockRestore();
  await press('我的球队');
  await press('place10/btn');
  for (let raised = 0; raised < 2; raised++) {
    // Looks for a row that is still at level 1, so the second round does not pick the card that
    // the first has raised.
    const isNew = (row: Node) => row.get('level/lv', Label).string === 'Lv 1';
    await press(game.get('playerList/view/content').children.find(isNew)?.get('btn') ?? '');
    await press('一键选择');
    await press('upLv');
    expect(game.texts('playerInfoNode')).toContain('已满级');
    // Only the first round closes the panel, to get back to the list. After the second it stays
    // open for the breakthrough.
    if (raised === 0) await press('showPlayer/close');
  }
  await press('breakThrough');
  // One answer is lost, while the requests that follow get theirs. The new state must then come
  // from the pages that are asked for again.
  game.world.faults.add({ kind: 'mute', command: CmdCode.WORLD_CUP22_CARD_OPT, times: 1 });
  await press('tpBtn');
  // Long enough for the client to give up waiting for the silenced answer.
  await game.step(12_000);
  expect(game.get('tpBtn').component(Button).interactable).toBe(false);
  expect(game.get('teamScore').component(Label).string).toBe('500');
  await expectSettled(game);
});

it('feeds a card no more than it can take, and asks before a better one is eaten', async () => {
  const { game, press } = await onTab('我的球队');
  // The card has 5 points and needs 60 more to be full, and each meal gives 30. Two meals are thus
  // enough, and they show as 5 + 30 + 30 = 65 of the 20 for the next level.
  const page: Partial<WorldCup22PlayerPage> = { position: 1, currExp: 5, nextExp: 20, fullNeedExp: 60 };
  const card = (cardId: string, quality: Quality) => ({
    cardId,
    quality,
    level: 1,
    position: 1,
    count: 1,
    giveExp: 30,
  });
  // A function, because the same page is pushed twice: the second time while a choice is already
  // made.
  const showPage = () =>
    game.push(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerPage, {
      ...page,
      currCard: card('a', Quality.NORMAL),
      itemList: [card('b', Quality.GOOD), card('c', Quality.NORMAL)],
      universalList: [501, 502].map(id => ({ ...card('', Quality.UNIVER), id, position: 12, count: 2 })),
    });
  await press('place1/btn');
  await showPage();
  await press('一键选择');
  // The first press has marked two cards, and the tip about full experience is up. Pressing a
  // third must leave the 65 unchanged.
  expect(game.texts('playerInfoNode')).toContain('65/20');
  expect(game.find('经验已满')).toBeDefined();
  const [first] = game.get('playerList').getComponentsInChildren(Button);
  await press(first.node);
  expect(game.texts('playerInfoNode')).toContain('65/20');
  // A second automatic choice must not add to the first, so still just two rows are marked.
  await press('一键选择');
  const marked = game.get('playerList/view/content').children.filter(row => row.get('shadow').active);
  expect(marked).toHaveLength(2);
  // Taking both marks away makes room. One press on the first row then counts 5 + 30 = 35.
  for (const row of marked) await press(row.get('btn'));
  await press(first.node);
  expect(game.texts('playerInfoNode')).toContain('35/20');
  // A fresh copy of the page must not wipe out what the player has chosen.
  await showPage();
  expect(game.texts('playerInfoNode')).toContain('35/20');
  await press('upLv');
  // The first row holds the A card, which is better than the B card it would feed. The question
  // comes before anything is sent.
  expect(game.texts().join()).toContain('确定消耗更高品质的A卡?');
  expect(game.sent(CmdCode.WORLD_CUP22_CARD_OPT)).toEqual([]);
});

/** An S card on its position, and others for it. */
async function withStrikers(...others: Partial<WorldCup22Card>[]) {
  // This local name hides the imported test function inside the helper. The page is pushed by
  // hand, and each of the others starts as a copy of the striker, so a test names only what
  // differs.
  const it = await onTab('我的球队');
  const striker = { quality: Quality.SUPER, level: 1, position: 1, count: 1, giveExp: 120 };
  await it.press('place1/btn');
  await it.game.push(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerPage, {
    position: 1,
    nextExp: 40,
    fullNeedExp: 360,
    currCard: { ...striker, cardId: 'a' },
    itemList: others.map(other => ({ ...striker, ...other })),
  });
  return it;
}

it('asks before a meal takes the only other S card, which an SSR card is made from', async () => {
  // Card b is the only S card besides the one being raised, so eating it would leave no pair for
  // an SSR card.
  const { game, press } = await withStrikers({ cardId: 'b' });
  await press('一键选择');
  await press('upLv');
  expect(game.texts()).toContain('突破SSR卡需要两张S卡，确定消耗其中一张?');
  expect(game.sent(CmdCode.WORLD_CUP22_CARD_OPT)).toEqual([]);
});

it('leaves a top card for the SSR card out of a meal, unless the player insists', async () => {
  const { game, press } = await withStrikers({ cardId: 'b' }, { cardId: 'c', level: 10, giveExp: 480 });
  await press('一键选择');
  // The 120 comes from b alone. Card c would have added 480, so the automatic choice has passed it
  // over.
  expect(game.texts('playerInfoNode')).toContain('120/40');
  // The second row is c. Adding it by hand is allowed, but then raising asks about the level 10
  // card.
  await press(game.get('playerList/view/content').children[1].get('btn'));
  await press('upLv');
  expect(game.texts()).toContain('确定消耗10级的S卡?');
  expect(game.sent(CmdCode.WORLD_CUP22_CARD_OPT)).toEqual([]);
});

it.each([
  ['scored', 0, 'szl'],
  ['saved', 1, 'jzl'],
  ['wide', 2, 'dpl'],
])('shows a kick that is %s, and then what it has won', async (_, result, tip) => {
  const { game, isOpen, count } = await onTab('点球大战');
  // Set before the kick, so that the first recorded call is the kick's own animation.
  const played = vi.spyOn(game.get('spine').component(Skeleton), 'setAnimation');
  const won = { result, awards: [score(1000)], cardChance: 0 };
  vi.spyOn(game.world.dice, 'weighted').mockReturnValue({ ...won, weight: 1 });
  await game.tap(game.get('right_up'));
  await game.tap('kick');
  await game.until(`tips/${tip}`);
  // The animation number runs against the result: 0 plays r_foot1_3, 1 plays r_foot1_2 and 2 plays
  // r_foot1_1.
  expect(played.mock.calls[0][1]).toBe(`r_foot1_${3 - result}`);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  expect(count(props.GOLDEN_BALL)).toBe(9);
  await expectSettled(game);
});

it('kicks towards the zone that was touched last, whatever is touched beside the goal', async () => {
  const { game, press } = await onTab('点球大战');
  const arrow = () => game.find('penalty/arrow');
  await game.tap('area/right_up');
  expect(arrow()!.angle).toBeLessThan(0);
  // The ball lies outside the zones, so touching it removes the arrow.
  await game.tap('spine/ball');
  expect(arrow()).toBeUndefined();
  await press('kick');
  // The dice are not fixed here, so any of the three endings will do. What counts is r_foot1, the
  // same as in the right_up kicks above: the zone is kept though its arrow is gone.
  expect(game.get('penalty/spine').component(Skeleton).animation).toMatch(/^r_foot1_[123]$/);
});

// The client itself has to notice the empty purse, since no option may reach the server.
it('tells a player without golden balls, and asks for nothing', async () => {
  const { game, press } = await onTab('点球大战', {}, []);
  await press('kick');
  expect(game.find('金球数量不足')).toBeDefined();
  expect(game.sent(CmdCode.WORLD_CUP22_OPT)).toEqual([]);
});

it('plays a match by the clock, and pays its result once', async () => {
  // A match needs a team, so a striker is put on position 10 before the tab is changed.
  const { game, press, count, isOpen } = await onTab('我的球队', STRIKERS);
  await press('place10/btn');
  await press('choice/btn');
  await press('panel/close');
  await press('球队切磋');
  // Every roll of chance succeeds, which makes the match a sure win.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  await press('切磋');
  // A match lasts about a minute, so right after the start the clock shows 50 to 59 seconds.
  expect(game.texts('teamList').some(text => /^00:00:5\d后结束$/.test(text))).toBe(true);
  expect(count(props.CHALLENGE)).toBe(9);
  await game.until(() => game.find('切磋胜利'), 65_000);
  await press('领取');
  // The cards come first and the props after them, so the award view opens only when the cards are
  // gone.
  await dismiss(game);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  await game.quiet();
  // With the result paid, the claim button must not be offered again.
  expect(game.texts('teamList')).not.toContain('领取');
  await expectSettled(game);
});

// One case for each way to spend: the head of the page must show the right amounts even though the
// answer never came.
it.each([
  ['招募球员', 'primaryGift/btn_1', CmdCode.WORLD_CUP22_GET_CARDS],
  ['点球大战', 'kick', CmdCode.WORLD_CUP22_OPT],
])('shows on %s what is left when the reply is lost', async (tab, button, command) => {
  const { game } = await onTab(tab);
  await expectCatchUp(game, button, command, () => game.texts('head'));
  await expectSettled(game);
});

it('shows the cards of the penguin that a player has caught', async () => {
  const { game, place, setLuck } = await startRoom({ scenario: '410' });
  // The fish is placed at the very point that is tapped below, and luck is forced, so the shot
  // can't miss its catch.
  const fish = await place(139, { x: 568, y: 330 });
  setLuck(true);
  await game.tap({ x: 568, y: 330 });
  await game.until(() => fish.isDie);
  await game.until(() => cardsShown(game), 20_000);
  expect(game.get(FishLayerScript).livingFish).toEqual([]);
  await dismiss(game);
  await expectSettled(game);
});

// Needs no client. A card is put on its position, matches are played and ended by cues, and the
// event is closed with winnings unclaimed. The mail is found by its title and must hold 4000
// points.
it('sends by mail what the matches have won when the event ends before they are claimed', () => {
  const server = new TestServer({ scenario: { activities: [410], props: HELD } });
  const peer = server.guest();
  const { scenarios } = server.game.world;
  const play = (optType: number, optId: number) =>
    peer.send(CmdCode.WORLD_CUP22_OPT, buildProto.WorldCup22OptReq, { optType, optId });
  scenarios.cue('bring two top strikers', peer.player);
  peer.send(CmdCode.WORLD_CUP22_CARD_OPT, buildProto.WorldCup22CardOptReq, { optType: 1, card1Id: '1' });
  server.roll = 0;
  play(3, 1);
  scenarios.cue('end the football matches', peer.player);
  play(5, 0);
  play(3, 2);
  play(3, 3);
  scenarios.cue('end the event', peer.player);
  server.game.world.today();
  const mail = peer.player.record.mails.find(({ title }) => title === '球队切磋');
  expect(mail?.awards).toContainEqual(score(4000));
});

it('takes no card twice, none that isn’t there, and none for another position', () => {
  const server = new TestServer({ scenario: { activities: [410] } });
  const peer = server.guest();
  const { world } = server.game;
  // Sends one request and tells whether the server has answered with an error.
  const refuses = (body: object) =>
    peer.send(CmdCode.WORLD_CUP22_CARD_OPT, buildProto.WorldCup22CardOptReq, body).heard().includes('SERVER_ERROR');
  world.scenarios.cue('bring two top strikers', peer.player);
  // The requests run in turn for the same player, so their order matters. The four refusals at the
  // start must leave cards 1 and 2 untouched, or the fifth, the only one accepted, would fail. The
  // last three feed card 3 with itself, with a negative number of universal cards, and with one
  // the player does not hold.
  expect(
    [
      { optType: 4, card2Id: ['1', '1'] },
      { optType: 3, card1Id: '1', card2Id: ['2'] },
      { optType: 1, card1Id: '9' },
      { optType: 2, card1Id: '1' },
      { optType: 4, card2Id: ['1', '2'] },
      { optType: 3, card1Id: '3', card2Id: ['3'] },
      { optType: 3, card1Id: '3', costUniversal: [{ id: 501, count: -5 }] },
      { optType: 3, card1Id: '3', costUniversal: [{ id: 501, count: 1 }] },
    ].map(refuses),
  ).toEqual([true, true, true, true, false, true, true, true]);
});
