/*
 * Plays the lottery page inside a simulated game and checks what the player would see, what the
 * server was sent and what the wallet holds afterwards. Nearly every test goes through openHub,
 * which fixes the tokens and the activities that run, so that the sums at the end can be exact: a
 * single draw takes 10 tokens and a draw of ten takes 100. The tests tap nodes by name, let
 * simulated time pass in steps, and close the award view themselves, because the next press has to
 * start from a free page. The last two reach the page through the hall instead.
 */
import { CannonSelect } from '@game/client/handle/Game/cannon/select/CannonSelect';
import { CannonSelectItem } from '@game/client/handle/Game/cannon/select/CannonSelectItem';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { voucherFor } from '@game/common/data/gear';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/bigAwardLottery';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { owns } from '@game/server/families/wardrobe';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { ZcjbMainLayer } from './ZcjbMainLayer';

const { BIGAWARDLOTTERY, OPENAWARDLAYER } = ViewConstantVals;
const OTTER = 'PT46';

async function openHub(
  data?: { type: number },
  activities = [31801, 31802, 31803],
  tokens = 200,
  feature_isShowGiftTicket = 1,
): Promise<Game> {
  // The world has to be set before the page opens, since the tab it begins with depends on which
  // activities run. The defaults pay for twenty single draws or two draws of ten.
  const game = await startInHall({
    // The centre would open over the hub.
    config: { feature_room_huodong: 0, feature_isShowGiftTicket },
    scenario: { activities, tickets: 5000, props: [{ id: props.TOKEN.id, count: tokens }] },
  });
  await game.open(BIGAWARDLOTTERY, data);
  // Waiting for the tip and then for quiet keeps a test from pressing a button before the page has
  // its data.
  await game.until('tip');
  await game.quiet();
  return game;
}

const tokensOf = (game: Game) => game.player.wallet.count(props.TOKEN.id);
/**
 * Decodes each draw request sent so far, in order, so a test can check both how many there were
 * and which activity they named.
 */
const draws = (game: Game) => game.sent(CmdCode.CANNON_SKIN_DRAW_DO_DRAW, buildProto.CannonSkinDrawDoDrawReq);
const areAwardsUp = () => PopLayerManger.getPopView(OPENAWARDLAYER) !== null;

async function closeAwards(game: Game): Promise<void> {
  // The view may come late, after the lights have run, so this waits for it before any time is
  // counted. The steps on both sides of the closing let the view finish appearing and then let the
  // page settle.
  await game.until(areAwardsUp);
  await game.step(1500);
  PopLayerManger.closeView(OPENAWARDLAYER);
  await game.step(1000);
}

// In the last row the activity asked for isn't running, so the page falls back to the one that is:
// 31803 is wanted, 31802 is shown.
it.each([
  { data: undefined, open: [31801, 31802, 31803], shown: 31801 },
  { data: { type: 31802 }, open: [31801, 31802], shown: 31802 },
  { data: { type: 31803 }, open: [31802], shown: 31802 },
])('opened with $data while $open run, begins with $shown', async ({ data, open, shown }) => {
  const game = await openHub(data, open);
  expect([31801, 31802, 31803].filter(type => game.find(`${type}`))).toEqual(open);
  expect(game.get(ZcjbMainLayer).actType).toBe(shown);
});

it('lets the lights jump, and gives a cannon that can be worn; one more turns into diamonds', async () => {
  const game = await openHub();
  const { wallet } = game.player;
  // The cue fixes the outcome of the next draw, which would otherwise be left to chance. It is
  // given again below, before the second win.
  await game.cue('win the cannon of lottery 31801');
  await game.tap('one');
  const lit: number[] = [];
  while (!areAwardsUp()) {
    await game.step(100);
    // One sample for each step of 100, with -1 while no light is on.
    lit.push(game.get(ZcjbMainLayer).p_ligthNodeAry.findIndex((light: Node) => light.active));
  }
  // Twenty-eight lit samples at 100 apart mean that the lights ran for about 2800 before the
  // awards came. The dark samples are dropped first.
  expect(lit.filter(place => place >= 0).length).toBeGreaterThanOrEqual(28);
  // A press while the awards are up must not start another draw, so the count stays at one.
  await game.tap('one');
  expect(draws(game)).toHaveLength(1);
  await game.until('立即使用');
  await game.step(1000);
  await game.tap('立即使用');
  await game.quiet();
  // Using the cannon leaves the player owning it, with no voucher for it in the wallet.
  expect([owns(game.world, game.player, OTTER), wallet.count(voucherFor(OTTER).id)]).toEqual([true, 0]);

  const before = wallet.count(PropId.DIAMOND);
  await game.step(2000);
  PopLayerManger.closeView(OPENAWARDLAYER);
  await game.step(1000);
  await game.cue('win the cannon of lottery 31801');
  await game.tap('one');
  await closeAwards(game);
  // The second win of a cannon already owned is paid as 1000 diamonds. Two single draws at 10
  // tokens bring 200 down to 180.
  expect([wallet.count(PropId.DIAMOND) - before, tokensOf(game)]).toEqual([1000, 180]);
  await expectSettled(game);
});

it('sells tokens where they are short', async () => {
  // One token short of the 100 that ten draws take, which is the nearest miss.
  const game = await openHub(undefined, [31801], 99);
  await game.tap('ten');
  await game.until('海神豪华礼包');
  // Ten presses run into the limit of 10 packs, so the dialog shows 10 packs for 3000 tickets and
  // then says that no more can be added.
  for (let press = 0; press < 10; press++) await game.tap('plus');
  expect(game.texts('buyProp')).toEqual(expect.arrayContaining(['10', '3000']));
  await game.until('亲,已加到最大上限喽~');
  // Eight presses down from 10 leave 2 packs. They bring 200 tokens, so 99 becomes 299, and cost
  // 600 tickets, so 5000 becomes 4400.
  for (let press = 0; press < 8; press++) await game.tap('minus');
  await game.tap('buyProp/panel/body/buy');
  await game.tap('pay');
  await game.until(() => tokensOf(game) === 299);
  await closeAwards(game);
  expect([game.find('buyProp'), game.player.wallet.tickets]).toEqual([undefined, 4400]);
  await game.tap('ten');
  await closeAwards(game);
  // The match covers the length of the list too: the first press on ten, made with too few tokens,
  // sent no draw.
  expect(draws(game)).toMatchObject([{ drawTimes: 10, actType: 31801 }]);
  await expectSettled(game);
});

it('sells tokens for money, one pack at a time, where no coupons are offered', async () => {
  const game = await openHub(undefined, [31801], 99, 0);
  await game.tap('ten');
  await game.until('海神豪华礼包');
  // A single press already meets the limit, since here one pack is the most that can be bought at
  // a time.
  await game.tap('plus');
  await game.until('亲,已加到最大上限喽~');
  const [button, { record }] = ['buyProp/panel/body/buy', game.player];
  // The price is in money and the button has no icon beside it.
  expect([game.texts(button), game.find(`${button}/icon`)]).toEqual([['30元'], undefined]);
  await game.tap(button);
  await game.tap('确定');
  // One pack of 100 on top of the 99 held.
  await game.until(() => tokensOf(game) === 199);
  expect(record.recharged).toBe(30);
});

it('closes when a draw comes after the end', async () => {
  const game = await openHub();
  await game.cue('end the event');
  // The page still looks open to the player here; it is the draw that brings out that the event is
  // over.
  await game.tap('one');
  await game.until('该活动已结束!');
  expect(PopLayerManger.getPopView(BIGAWARDLOTTERY)).toBeNull();
  await expectSettled(game);
});

it('closes with its event, though nothing is pressed', async () => {
  const game = await openHub();
  await game.cue('end the event');
  // Without a press no reply could tell the page of the end, so the signal is emitted by hand.
  events.emit(ConstantVals.TODAYEND);
  await game.until('该活动已结束!');
  expect(PopLayerManger.getPopView(BIGAWARDLOTTERY)).toBeNull();
});

it('skips the show on the tab that says so', async () => {
  const game = await openHub();
  await game.tap('skip');
  await game.tap('one');
  // 500 is far less than the lights take, so awards that are up by now prove that the show was
  // skipped.
  await game.step(500);
  expect(areAwardsUp()).toBe(true);
  await closeAwards(game);
  await game.tap('31802');
  await game.quiet();
  await game.tap('one');
  await game.step(500);
  // The choice belongs to the tab where it was made: on 31802 the lights still run, and the awards
  // aren't up after the same time.
  expect(areAwardsUp()).toBe(false);
  await closeAwards(game);
  await game.tap('31801');
  await game.tap('one');
  await closeAwards(game);
  expect(draws(game).map(({ actType }) => actType)).toEqual([31801, 31802, 31801]);
  await expectSettled(game);
});

it('pays at once when the tab is left, and frees the buttons after a refusal', async () => {
  const game = await openHub();
  await game.tap('ten');
  // Long enough for the draw to be under way, too short for its show to end, so the change of tab
  // falls in the middle.
  await game.step(300);
  await game.tap('31803');
  await closeAwards(game);
  await game.tap('31801');
  await game.step(500);
  // The show that was cut off must not leave a light on for the player who returns to the tab.
  expect(game.get(ZcjbMainLayer).p_ligthNodeAry.some(light => light.active)).toBe(false);
  // Refuses one draw only. The next press succeeds, which it could not if the buttons had stayed
  // locked.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.CANNON_SKIN_DRAW_DO_DRAW, times: 1 });
  await game.tap('one');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('one');
  await closeAwards(game);
  // 200 less 100 for the ten and 10 for the single draw. The refused draw cost nothing.
  expect(tokensOf(game)).toBe(90);
  await expectSettled(game);
});

it.each([CmdCode.CANNON_SKIN_DRAW_MAIN_PAGE_INFO, CmdCode.CANNON_SKIN_DRAW_PAGE_INFO])(
  'draws at the second press when the reply to %i was lost',
  async command => {
    const game = await openHub();
    // The first opening had its replies. Closing and opening again makes the page ask anew, this
    // time with the fault in place.
    PopLayerManger.closeView(BIGAWARDLOTTERY);
    await game.step(1000);
    game.world.faults.add({ kind: 'mute', command });
    await game.open(BIGAWARDLOTTERY);
    // The page's wait layer gives up.
    await game.step(15_000);
    await game.tap('one');
    // The first press finds no page data and sends no draw; the second one, after a pause, does,
    // and takes 10 of the 200 tokens.
    expect(draws(game)).toHaveLength(0);
    await game.step(1500);
    await game.tap('one');
    await closeAwards(game);
    expect(tokensOf(game)).toBe(190);
    await expectSettled(game);
  },
);

it('asks only for the shown tab’s page when the line is back after two were lost', async () => {
  const game = await openHub();
  PopLayerManger.closeView(BIGAWARDLOTTERY);
  await game.step(1000);
  game.world.faults.add({ kind: 'mute', command: CmdCode.CANNON_SKIN_DRAW_PAGE_INFO, times: 2 });
  await game.open(BIGAWARDLOTTERY);
  // Each page’s wait layer gives up.
  await game.step(15_000);
  // The first tab's page has been lost by now. This tab's request is the second to be lost, which
  // uses up the fault.
  await game.tap('31803');
  await game.step(15_000);
  const asked = () => game.sent(CmdCode.CANNON_SKIN_DRAW_PAGE_INFO, buildProto.CannonSkinDrawPageInfoReq);
  // Requests from before the cut are left out of the comparison, so only what the reconnection
  // causes is checked.
  const before = asked().length;
  await game.cut();
  await game.step(8000);
  // Exactly one request, for the tab on show; the first tab, whose page was lost as well, is not
  // asked for.
  expect(asked().slice(before)).toMatchObject([{ actType: 31803 }]);
});

it('opens from its advert in the centre', async () => {
  // openHub can't serve here, because it turns off the centre that holds the advert.
  const game = await startInHall({ scenario: '318' });
  await game.tap('立即参与');
  await game.until(() => PopLayerManger.getPopView(BIGAWARDLOTTERY));
});

it('is where a locked cannon of the list leads', async () => {
  const game = await startInHall({ scenario: '318' });
  await game.enterRoom();
  await game.tap('skinsHint');
  await game.tap(await game.until('allSkins'));
  await game.until('skin');
  await game.step(200);
  const items = game.get(CannonSelect).node.getComponentsInChildren(CannonSelectItem);
  // The item is found by its sprite id and clicked directly. If the list lacks it, the test fails
  // on this line.
  items.find(({ cannonSpriteId }) => cannonSpriteId === 29)!.click();
  await game.until(() => PopLayerManger.getPopView(BIGAWARDLOTTERY));
  await game.until('tip');
  // The page begins on this cannon's own tab, not on 31801, which comes first when nothing is
  // asked for.
  expect(game.get(ZcjbMainLayer).actType).toBe(31802);
});
