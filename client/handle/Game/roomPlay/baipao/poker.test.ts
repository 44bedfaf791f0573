/*
 * Plays the poker feature end to end in a test room, from the conversion of a hand to its machine,
 * payment, ranks and main layer. Most cases start with a room of their own from the same helper,
 * then either catch a placed seal or push messages straight to the client. What they check is
 * mainly the text on screen, the nodes that exist and the player's wallet.
 */
import { textOf } from '@game/app/screen';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { Label } from '@game/engine';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { layers } from '../../layers';
import { ClientCardsType } from './BaiPaoConfig';
import { BaiPaoMachine } from './BaiPaoMachine';
import { BaiPaoPlayEntrance } from './BaiPaoPlayEntrance';
import { BaiPaoUtils } from './BaiPaoUtils';

const BLUE_SEAL = 100;
const AHEAD = { x: 568, y: 300 };

/**
 * Builds a hand from bare card values; the colour is 0 throughout, as the conversion does not look
 * at it.
 */
const handOf = (values: number[], pokerType: number) => ({ pokers: values.map(num => ({ num, color: 0 })), pokerType });

/**
 * Waits until the panel's entrance is there before a case goes on. The main layer can be opened
 * from the big or the small form of the panel, so openMain taps whichever it finds.
 */
async function pokerRoom() {
  const room = await startRoom({ scenario: 'flopPoker', kind: ROOM_KINDS[1] });
  await room.game.until('entrance/plaint');
  const openMain = () => room.game.tap(room.game.find('entrance/big') ?? 'entrance/small/open');
  return { ...room, openMain };
}

// Each row holds the server's values and type, then the converted values and the client's type. In
// the second row 14, 11, 11 become 4, 1, 1, and the middle card's 1 added to DuiZi_10 gives
// DuiZi_11. The first card would wrongly give a pair of fourteens.
it.each([
  [[12, 12, 10], 2, [2, 2, 0], ClientCardsType.DuiZi_12],
  [[14, 11, 11], 2, [4, 1, 1], ClientCardsType.DuiZi_11],
  [[14, 14, 14], 6, [4, 4, 4], ClientCardsType.BaoZi_14],
  [[10, 12, 14], 1, [0, 2, 4], ClientCardsType.SanPai],
  [[], 0, [], ClientCardsType.NoCardsType],
])('converts the cards %j of type %i', (cards, type, values, clientType) => {
  const hand = handOf(cards, type);
  BaiPaoUtils.transferCardsToClientUse(hand);
  expect(hand).toEqual(handOf(values, clientType));
});

it('ends a hand that the boss instance covers, and deals the next', async () => {
  const { game, place, setLuck, seat } = await pokerRoom();
  setLuck(true);
  // The first pass leaves for the boss instance while the machine is up; the second stops as soon
  // as a new machine appears, and its award is awaited after the loop.
  for (const isCovered of [true, false]) {
    await place(BLUE_SEAL, AHEAD);
    await game.tap(AHEAD);
    await game.until('pokerMachine');
    if (!isCovered) break;
    offerBossInstance(seat);
    await game.tap('立即挑战');
    await game.until('6000/6000', 15_000);
    await game.tap('离开');
    await game.until('exitRoom');
    // A machine left over here would let the second pass succeed without a new hand.
    expect(game.find('pokerMachine')).toBeUndefined();
    await game.step(3000);
  }
  await game.until('reward_1');
});

it('deals a hand for a seal, pays it and ranks it', async () => {
  const { game, place, setLuck, openMain } = await pokerRoom();
  await place(BLUE_SEAL, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until('pokerMachine');
  const [hand] = game.received(CmdCode.FLOP_WIN_POINTS_CATCHED_FISH, buildProto.FlopWinPointsUserCatchedFishResp);
  await game.until(() => game.texts('pokerMachine').includes(`x${hand.count}`));
  await game.until(() => game.texts('pokerMachine').includes(`x${hand.winPoints}`) && game.find('reward_1'));
  // The wallet already holds the win while the machine is still showing it. The score at the
  // bottom therefore stays lower by winScore until the machine is gone, and then catches up with
  // the total.
  const total = game.player.wallet.score;
  expect(game.texts('bottomInfo')).toContain(String(total - hand.winScore));
  await game.until(() => !game.find('pokerMachine'));
  await game.until(() => game.texts('bottomInfo').includes(String(total)));
  await expectSettled(game);

  await openMain();
  await game.until('mainLayer');
  expect(game.get('todayBestLabel').component(Label).string).toBe(String(hand.winPoints));
  expect(game.texts('feed')).toContain(game.player.record.nickname);
  expect(game.texts('table').filter(text => text.endsWith('倍起'))).toHaveLength(11);
  await game.tap('排行榜');
  await game.until('最高积分');
  await game.tap('周榜');
  await game.until('累计积分');
  // The week's sum equals the points of this one hand, as the room's player has had no other.
  expect(game.texts('ownRow')).toContain(String(hand.winPoints));

  await game.tap('close');
  // The same best stands in two places, the open main layer and the panel's label, and both must
  // follow the end of the day.
  const best = () => [game.get('todayBestLabel'), game.get(BaiPaoPlayEntrance).myPointLabel.node].map(textOf);
  expect(best()).toEqual([String(hand.winPoints), String(hand.winPoints)]);
  await game.cue('end the day');
  // The client asks for the time once a minute.
  await game.step(62_000);
  expect(best()).toEqual(['0', '0']);
});

it('plays one seat’s hands in turn, and the other seat’s meanwhile', async () => {
  const { game, place, chairId, chairIdOther } = await pokerRoom();
  const { fishId } = await place(BLUE_SEAL, AHEAD);
  // Two hands for the own seat, one for the other seat, and one whose fish is not on the layer.
  // That last hand ends in the early return of `deal` and must not bring up a machine.
  const deals = [
    [chairId, fishId],
    [chairId, fishId],
    [chairIdOther, fishId],
    [chairId, 9999],
  ];
  for (const [chair, catchedFishId] of deals) {
    const hand = { ...handOf([12, 12, 10], 2), chairId: chair, catchedFishId };
    await game.push(CmdCode.FLOP_WIN_POINTS_CATCHED_FISH, buildProto.FlopWinPointsUserCatchedFishResp, hand);
  }
  const heights = [];
  // The steps add up, so the machines are looked at after 2, 7 and 12 seconds.
  for (const ms of [2000, 5000, 5000]) {
    await game.step(ms);
    heights.push(
      layers
        .wheels()
        ?.node.getComponentsInChildren(BaiPaoMachine)
        .map(({ node }) => node.y),
    );
  }
  // With the screen's middle at y 320, the own machine stands at 320 - 115 = 205 and the other at
  // 320 + 125 = 445. After 7 seconds the own seat's second hand is still up while the other seat
  // is done; after 12 seconds both are empty.
  expect(heights).toEqual([[205, 445], [205], []]);
});

it('opens again after a refusal, gives its gift once and follows a shorter feed', async () => {
  const { game, openMain } = await pokerRoom();
  // The first request for the main layer's data is refused, which brings up a dialog to confirm.
  // The second tap must then open the layer as usual.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.FLOP_WIN_POINTS_DETAIL });
  await openMain();
  await game.tap('确定');
  await openMain();
  await game.until('mainLayer');
  await game.quiet();
  expect(game.texts('best')).toEqual(expect.arrayContaining(['无', '50+']));

  const todayPokerTypes = [{ ...handOf([14, 14, 14], 6), nickname: '小鱼', fishType: 101, count: 50 }];
  await game.push(CmdCode.FLOP_WIN_POINTS_TODAY_POKER_TYPE, buildProto.FlopWinPointsTodayPokerTypeResp, {
    todayPokerTypes,
  });
  // The whole text of the feed is compared, so rows left from the longer feed before would fail
  // the case.
  expect(game.texts('feedRows')).toEqual(['小鱼', '击杀 "黄金海豹" 获得牌型', 'x50']);

  const before = game.player.wallet.score;
  await game.tap('surpriseGift');
  await expectSettled(game);
  // The gift pays 3000 and its node disappears, so it cannot be tapped a second time.
  expect([game.player.wallet.score - before, game.find('surpriseGift')]).toEqual([3000, undefined]);
});
