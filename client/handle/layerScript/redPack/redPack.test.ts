/*
 * Plays lucky bags and the phone-card exchange from both ends: taps and texts on the client,
 * messages on a scripted peer, seats and wallets in the server's world. Most bag tests start in a
 * room and bring on an offer or a bag by a cue instead of waiting for one. Where the outcome
 * depends on chance, `dice.weighted` is mocked to pick a fixed entry, and the mock is undone after
 * the test. Broken lines, latency and a muted answer check that a bag is neither lost nor counted
 * twice.
 */
import { HttpUtil } from '@game/client/net/HttpUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity300';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { afterEach, describe, expect, it, vi } from 'vitest';

afterEach(() => void vi.restoreAllMocks());

async function tapWhenShown(game: Game, target: string) {
  await game.until(target);
  // The extra 600 ms give a view that has just appeared time to finish opening before the tap.
  await game.step(600);
  await game.tap(target);
}

describe('lucky bags', () => {
  const answers = (game: Game) => game.sent(CmdCode.GAME_SERVER_SEND_RED_PACK, buildProto.GameServerSendRedPackRuleReq);

  async function offered() {
    // The rival in the other seat is the one who can receive the bag.
    const room = await startRoom({ scenario: 'luckyBags', rivalChair: 1 });
    await room.game.cue('offer a lucky bag');
    await room.game.until('发福袋');
    await room.game.step(500);
    return room;
  }

  it('go to the other seat with the chosen wish', async () => {
    const { game, rival } = await offered();
    await game.tap('count2');
    await game.tap('wish');
    await game.tap('好运分你一半');
    await game.tap('off');
    await game.tap('send');
    await game.until('发送成功');
    await game.step(500);
    // Both picks stand third in their lists, so both indexes are 2.
    expect(answers(game)).toMatchObject([{ giveUp: false, countIndex: 2, blessingWordsIndex: 2 }]);
    // The switch was turned off before sending, so closing the view also sends the refusal, once.
    expect(game.sent(CmdCode.DISABLE_CHARGE_RED_PACK)).toHaveLength(1);
    expect(rival.takeAll(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp)).toMatchObject([
      { uid: game.player.id, blessingWords: '好运分你一半' },
    ]);
  });

  it('are earned by a payment in a room, once somebody else is there', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    const offers = () => game.received(CmdCode.GAME_SERVER_RED_PACK_SEND_REQ, buildProto.GameServerRedPackRuleResp);
    HttpUtil.sendPost(
      `${settings.payUrl}/index.php/Pay/Getorder/order.php`,
      { userid: game.player.id, paymoney: 68 },
      () => {},
    );
    await game.step(500);
    // The payer is alone in the room, so the offer is held back until a second player enters.
    expect(offers()).toEqual([]);

    new ScriptedPeer(game.server).register('friend').logIn('friend').enterRoom();
    await game.step(500);
    // The bag's score is 500 for each of the 68 paid: 68 × 500 = 34,000.
    expect(offers()).toMatchObject([{ toolItem: [{ count: 34_000 }, { count: 68 }] }]);
  });

  it('are kept while nobody can have them, and then hold it all for a single other', async () => {
    const { game, rival: friend } = await offered();
    // The only possible receiver leaves while the offer is open, so sending it must keep the bag
    // instead of losing it.
    game.world.rooms.leave(friend.player);
    await game.tap('send');
    await game.until(() => game.texts().join().includes('福袋为您保留'));
    friend.enterRoom();
    // First the notice is confirmed, then the bag is sent again, now with the friend back in the
    // room.
    for (const target of ['确定', 'send']) await tapWhenShown(game, target);
    // Taking the first entry each time fixes the prize, so the full 15,000 can be expected for the
    // only other player.
    vi.spyOn(game.world.dice, 'weighted').mockImplementation(([first]) => first);
    await game.step(500);
    const { id: redPackId } = friend.take(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp);
    friend.send(CmdCode.GAME_SERVER_GRABS_RED_PACK, buildProto.GameServerGrabRedPackInfoReq, { redPackId });
    const prize = friend.take(CmdCode.GAME_SERVER_GRABS_RED_PACK, buildProto.GameServerGrabRedPackInfoResp);
    expect(prize.score).toBe(15_000);
  });

  it('send themselves, even behind the question whether to give up', async () => {
    const { game } = await offered();
    await game.tap('giveUp');
    // The question stays unanswered. The wait has to outlast the countdown, which sends the bag
    // with the first count.
    await game.until('发送成功', 22_000);
    expect(answers(game)).toMatchObject([{ giveUp: false, countIndex: 0 }]);
  });

  it.each(['before', 'after'])('are sent once though the line breaks just %s the press', async when => {
    const { game, rival } = await offered();
    // With this latency, a cut just after the press hits the message or its answer on the way.
    game.network.latencyMs = 100;
    if (when === 'before') game.cut();
    await game.tap('send');
    if (when === 'after') game.cut();
    // Eight seconds leave time to connect again. The rival must then have exactly one bag: none
    // would mean a lost message, two a repeated one.
    await game.step(8000);
    expect(rival.takeAll(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp)).toHaveLength(1);
  });

  it('can be given up', async () => {
    const { game } = await offered();
    await game.tap('off');
    await game.tap('giveUp');
    await game.tap('确定放弃');
    // Long enough for the countdown to have ended, so a bag sent on top of the giving up would
    // show as a second answer.
    await game.step(25_000);
    expect(answers(game)).toMatchObject([{ giveUp: true }]);
    // Giving up turns the switch back on, so the earlier press on 'off' has no effect.
    expect(game.sent(CmdCode.DISABLE_CHARGE_RED_PACK)).toEqual([]);
    await expectSettled(game);
  });

  it('are offered no more to a player who has chosen so and leaves by the back key', async () => {
    const { game } = await offered();
    await game.tap('off');
    appState.emit('keydown', { key: 'Back' });
    await game.step(500);
    // The back key closes the view without an answer to the offer, yet `onDestroy` still sends the
    // refusal: 0 answers, 1 refusal.
    expect([answers(game).length, game.sent(CmdCode.DISABLE_CHARGE_RED_PACK).length]).toEqual([0, 1]);
  });

  it('wait for the end of a contest, and are refused from the hall as well', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    // Marks the game as a contest, during which the offer must not show.
    GameUtil.gameType = ConstantVals.GAME_TYPE_ARENA;
    await game.cue('offer a lucky bag');
    await game.step(2000);
    expect(game.find('发福袋')).toBeFalsy();
    // Going back to the hall ends the contest. The offer comes up there, so this refusal takes the
    // login connection.
    GameUtil.gameBackHall();
    await game.until('发福袋');
    await game.step(500);
    await game.tap('off');
    await game.tap('send');
    await game.until('发送成功');
    await game.step(500);
    expect([answers(game).length, game.sent(CmdCode.DISABLE_CHARGE_RED_PACK).length]).toEqual([1, 1]);
  });

  it('credit what they hold exactly once', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    const before = game.player.wallet.score;
    // A bag may be empty, but not twice in a row, so at least three of the six hold something.
    for (let bag = 0; bag < 6; bag++) {
      await game.cue('send the system’s lucky bag');
      await tapWhenShown(game, 'open');
      await tapWhenShown(game, 'get');
      await expectSettled(game);
    }
    expect(game.player.wallet.score).toBeGreaterThan(before);
  });

  it('are never empty twice in a row, as the first one promises', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    // The last entry is the empty one. The dice pick it for the first bag, but the second must win
    // all the same, so the server can't have offered it again.
    vi.spyOn(game.world.dice, 'weighted').mockImplementation(items => items.at(-1)!);
    for (const text of ['很可惜没抽中,下次一定有!', '您真是运气爆棚!']) {
      await game.cue('send the system’s lucky bag');
      await tapWhenShown(game, 'open');
      await game.until(text);
      await tapWhenShown(game, 'get');
    }
  });

  it('are not called empty when the answer to the first try was lost', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    await game.cue('send the system’s lucky bag');
    // The server opens the bag, but its answer never reaches the client.
    game.world.faults.add({ kind: 'mute', command: CmdCode.GAME_SERVER_GRABS_RED_PACK });
    await tapWhenShown(game, 'open');
    // Time for the request to give up waiting, so that the button can be pressed again.
    await game.step(10_000);
    await closeAwards(game);
    await tapWhenShown(game, 'open');
    // The second try must name the real reason and not the line for an empty bag.
    await game.until('您已经打开过这个福袋');
  });

  it('of a player are gone once opened, though the view was left before the answer', async () => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    await game.cue('send a player’s lucky bag');
    await tapWhenShown(game, 'redPackNotify');
    // Half a second between the press and the answer lets the back key close the view in between.
    game.network.latencyMs = 500;
    await tapWhenShown(game, 'open');
    appState.emit('keydown', { key: 'Back' });
    // Leaving puts the bag back behind its icon for the moment; the late answer must then remove
    // it.
    await game.until('redPackNotify');
    await tapWhenShown(game, '继续捕鱼');
    await tapWhenShown(game, 'get');
    expect(game.find('redPackNotify')).toBeFalsy();
    await expectSettled(game);
  });

  it.each<[string, (game: Game) => unknown]>([
    ['its close button', game => game.tap('getRedPack/close')],
    [
      'the back key',
      game => {
        appState.emit('keydown', { key: 'Back' });
        return tapWhenShown(game, '继续捕鱼');
      },
    ],
    [
      'a visit to the hall',
      async game => {
        // The room is left altogether, so the icon has to be there again on the return.
        await game.goTo(ConstantVals.HALLSCENENAME);
        await game.enterRoom();
      },
    ],
  ])('of a player wait behind their icon until they are opened, also after %s', async (_way, leave) => {
    const { game } = await startRoom({ scenario: 'luckyBags' });
    await game.cue('send a player’s lucky bag');
    await tapWhenShown(game, 'redPackNotify');
    await game.until('getRedPack');
    await leave(game);
    // The bag behind the icon can still be opened, and only then does the icon go.
    for (const target of ['redPackNotify', 'open', 'get']) await tapWhenShown(game, target);
    expect(game.find('redPackNotify')).toBeFalsy();
    await expectSettled(game);
  });

  // 10,000 isn't above the limit and stays in full, while 123,456 is shortened. A win with neither
  // score nor item counts as a miss.
  it.each([
    [{ state: 1, score: 10_000 }, 'x10000'],
    [{ state: 1, score: 123_456 }, 'x12.34万'],
    [{ state: 1 }, '很可惜没抽中,下次一定有!'],
  ])('show %o as %s', async (result, text) => {
    const game = await startInHall();
    await game.open(Views.OPENREDPACK, buildProto.GameServerGrabRedPackInfoResp.create(result));
    await game.until(text);
    // Slightly more than the ten seconds after which the view closes by itself.
    await game.step(11_200);
    expect(game.find(text)).toBeFalsy();
  });
});

it('exchanges phone money for a card, and leads to a room when it runs short', async () => {
  const game = await startInHall({ scenario: '300' });
  await tapWhenShown(game, 'join');
  await game.until('6.88');
  // The login's next advert waits.
  await game.step(3000);
  await tapWhenShown(game, 'card1/buy');
  await game.until('确认是否兑换5.00元话费卡？');
  await tapWhenShown(game, '确定');
  // The card costs 5.00, and 6.88 − 5.00 leaves 1.88.
  await game.until('1.88');
  await tapWhenShown(game, '确定');
  expect(game.player.wallet.count(props.FIVE_YUAN_CARD.id)).toBe(1);
  await expectSettled(game);

  // The 1.88 left doesn't cover another card at 5.00, so confirming leads to the question about
  // going to a room.
  const askForMore = async () => {
    await game.open(Views.REDPACKCOMING);
    await tapWhenShown(game, 'card1/buy');
    await tapWhenShown(game, '确定');
    await game.until('您当前可兑换话费不足，是否前往获取？');
    await tapWhenShown(game, '确定');
  };
  // Asked from the hall, OK seats the player in the recommended room.
  await askForMore();
  await game.until(() => game.world.rooms.seatOf(game.player));
  expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe('万炮房');
  await game.step(8000);
  // Asked again from within that room, OK only closes the view.
  await askForMore();
  await game.until(() => !game.find('redPackComing'));
});

// Without the event there is no recommended room, so the message says that the money is short but
// doesn't offer to go anywhere.
it('sends nobody to fish for phone money once none drops any more', async () => {
  const game = await startInHall();
  await game.open(Views.REDPACKCOMING);
  await game.until('活动已结束，余额保留到下一次活动');
  await tapWhenShown(game, 'card1/buy');
  await tapWhenShown(game, '确定');
  await game.until('您当前可兑换话费不足');
});

it('finds phone money on a caught fish', async () => {
  const { game, place, setLuck } = await startRoom({ scenario: '300' });
  // Makes the catch certain, so the test doesn't hang on chance.
  setLuck(true);
  // The fish is placed exactly where the next tap aims.
  await place(16, { x: 568, y: 330 });
  await game.tap({ x: 568, y: 330 });
  await game.step(8000);
  // The player starts with 688, so anything above that came from the fish.
  expect(game.player.wallet.count(props.PHONE_MONEY.id)).toBeGreaterThan(688);
  await expectSettled(game);
});
