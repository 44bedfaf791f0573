/*
 * Plays the bow play from the screen down to the server's wallet and sea: the emperor and the bow,
 * the forge, the treasury and the ranks. bowRoom enters the room and adds helpers to what
 * startRoom returns. The tests then tap texts or nodes, let game time pass with step or until, and
 * compare what is shown with what the player holds. Some reach past the screen, by cues, pushed
 * messages or direct calls on the server's objects, to set up what a tap can't.
 */
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { Award } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, events } from '@game/engine';
import { land } from '@game/server/room/catches';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { layers } from '../../layers';
import { WanPaoViewConstantVals } from './WanPaoData';
import { WanPaoEntrance } from './WanPaoEntrance';

const [PHOENIX, EMPEROR] = [102, 104];
const [BOW, FIRE] = [props.BOW.id, playProps.FINE_FIRE.id];
/**
 * Fish are put here and shots are tapped here, so that the two meet.
 */
const AHEAD = { x: 568, y: 300 };

/**
 * The options are spread last, so a test can add robots or a director, or replace the scenario.
 * The room is handed over only once its entrance panel is there.
 */
async function bowRoom(options?: RoomOptions) {
  const room = await startRoom({ scenario: 'bowPlay', kind: ROOM_KINDS[3], ...options });
  const { game, fishLayer } = room;
  await game.until('entrance/plaint');
  return {
    ...room,
    // Reads the wallet and not a label, so a test can tell a wrong balance from a wrong display.
    held: (id: number) => game.player.wallet.count(id),
    cannonOf: (chair: number) => layers.cannons()?.getCannonTypeForChairId(chair),
    litNodes: () => [0, 1, 2, 3, 4].filter(index => game.find(`fireNode${index}/ball_fire`)).length,
    // The panel has a big and a small form, and whichever is showing is tapped. The wait ends on
    // the forge's button, so the forge is the tab that opens first.
    async openMain() {
      await game.tap(game.find('entrance/big') ?? 'entrance/small/open');
      await game.until('锻造一次');
    },
    // Resolves with the client's fish, not the server's. He is moved to AHEAD after four seconds,
    // so that a tap there is a shot at him.
    async callEmperor() {
      await game.cue('call the Jade Emperor');
      await game.until('wearNode');
      const emperor = await game.until(() => fishLayer.getFishForFishType(EMPEROR));
      await game.step(4000);
      emperor.operationFishMove(true);
      emperor.resetPosCenter(AHEAD);
      return emperor;
    },
  };
}

describe('the Jade Emperor', () => {
  it('comes when the count-down ends, falls only to the bow, and the old cannon returns', async () => {
    const { game, chairId, setLuck, held, cannonOf, callEmperor } = await bowRoom();
    // Both are kept for the end, when the seat must have its old cannon and its old height again.
    const [old, restingY] = [cannonOf(chairId), layers.cannons()?.getCannonNode(chairId)?.y];
    expect(game.texts('roomPlayNode').join()).toMatch(/00:10/);
    // The panel subtracts measured time, not one second per tick, so hidden time counts as well: 4
    // s hidden and 1.1 s shown bring 00:10 down to about 00:05.
    appState.hidden = true;
    await game.step(4000);
    appState.hidden = false;
    await game.step(1100);
    expect(game.texts('roomPlayNode').join()).toMatch(/00:0[45]/);
    await game.until('wearNode', 12_000);
    const emperor = await callEmperor();
    expect(game.texts('roomPlayNode').join()).toContain('降临中');
    // Even with luck on his side, a player with an ordinary cannon must not bring him down.
    setLuck(true);
    await game.tap(AHEAD);
    await game.step(1000);
    expect(emperor.isDie).toBe(false);

    await game.tap('装备神弓');
    // The seat slides out for a second and back for a second, and the rest is margin.
    await game.step(2200);
    // The bow is cannon type -1, and putting it on has already taken it from the wallet.
    expect([cannonOf(chairId), emperor.node.opacity, held(BOW)]).toEqual([-1, 255, 0]);
    await game.tap(AHEAD);
    await game.until(() => cannonOf(chairId) === old, 10_000);
    // Leaves time for the second slide. changeCannon measures from the remembered resting height,
    // so two slides must not leave the seat displaced.
    await game.step(8000);
    expect([layers.cannons()?.getCannonNode(chairId)?.y, held(props.EMPEROR_TOKEN.id)]).toEqual([restingY, 40]);
    expect(game.texts('roomPlayNode').join()).toMatch(/02:\d\d/);
    await expectSettled(game);

    // The only bow is spent by now, so the prompt answers with a tip instead of a request.
    await callEmperor();
    await game.tap('装备神弓');
    await game.until(() => game.texts().some(text => text.includes('神弓数量不足')));
  });

  it('falls to a bow that was exchanged while he is here', async () => {
    const { game, held, openMain, callEmperor } = await bowRoom();
    // This changes the wallet behind the client's back, so the info is fetched to bring the
    // panel's count to 0 as well.
    game.player.wallet.take({ id: BOW, count: held(BOW) });
    game.get(WanPaoEntrance).fetchInfo();
    await callEmperor();
    await openMain();
    // Every offer is a bow.
    const { dice } = game.world;
    // Bound, because the replacement below still calls it for rolls that contain no bow.
    const weighted = dice.weighted.bind(dice);
    dice.weighted = items => items.find(it => (it as { item?: Award }).item?.id === BOW) ?? weighted(items);
    await game.tap('天宫宝库');
    await game.tap('offer/btn');
    await closeAwards(game);
    await game.tap('hub/close');
    // The prompt refuses while the shared count is below 1, so this tap works only if the panel
    // has learned of the exchanged bow. The wallet going back to 0 shows that the bow was put on.
    await game.tap('装备神弓');
    await game.until(() => held(BOW) === 0);
  });

  it('leaves a bow that never hit him to its player', async () => {
    const { game, held, cannonOf, chairId, fishLayer, callEmperor } = await bowRoom();
    const { fishId } = await callEmperor();
    await game.tap('装备神弓');
    await game.until(() => cannonOf(chairId) === -1);
    expect(held(BOW)).toBe(0);
    // He goes without having been hit, so the bow taken at 0 has to come back as 1.
    fishLayer.popFishForFishId(fishId);
    await game.until(() => held(BOW) === 1);
    await expectSettled(game);
  });

  it('is spared by the server for a seat without the bow', async () => {
    const { game, seat, setLuck, callEmperor } = await bowRoom();
    const { fishId } = await callEmperor();
    const fish = seat.room.sea.find(fishId);
    setLuck(true);
    // Calls the server's own hit handler, past every check of the client. The seat wears no bow,
    // so he must still be in the sea afterwards.
    fish?.onHit?.(seat, { fish, luck: 1, bullet: { id: 1, multiple: seat.multiple, power: 1 } });
    await game.step();
    expect(seat.room.sea.find(fishId)).toBeDefined();
  });

  it('makes the robot take its bow, and put it away when he has gone', async () => {
    const { game, chairIdOther, setLuck, cannonOf, fishLayer, callEmperor } = await bowRoom({ robots: true });
    // Waits until the other chair has a cannon at all, which is also the one to expect at the end.
    const old = await game.until(() => cannonOf(chairIdOther), 8000);
    // Without luck he is not caught before the robot's bow has been seen.
    setLuck(false);
    const { fishId } = await callEmperor();
    await game.until(() => cannonOf(chairIdOther) === -1, 8000);
    fishLayer.popFishForFishId(fishId);
    await game.until(() => cannonOf(chairIdOther) === old);
  });

  it('shows a newcomer the bow that the other seat wears already', async () => {
    // Doesn't use bowRoom, because the rival must wear the bow before this player enters the room.
    const game = await startGame({ scenario: 'bowPlay' });
    await game.login();
    const rival = new ScriptedPeer(game.server).register('rival').logIn('rival').enterRoom(ROOM_KINDS[3].serverId);
    game.world.scenarios.cue('call the Jade Emperor', rival.player);
    rival.send(CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW);
    await game.enterRoom(ROOM_KINDS[3]);
    await game.until(() => layers.cannons()?.getCannonTypeForChairId(rival.seat.chair) === -1, 8000);
  });

  it('leaves the multiple’s barrel and the skin that were chosen under the bow', async () => {
    const { game, chairId, cannonOf, fishLayer, callEmperor } = await bowRoom();
    const levelOf = () => layers.cannons()?.getCannonLevelForChairId(chairId);
    // Gives a bow first, since each wearing uses one up. The change is made after the slide has
    // ended, so it meets the bow already in place, and the last wait covers the slide back.
    async function wearWhile(change: { type?: number; level?: number }) {
      game.player.wallet.give({ id: BOW, count: 1 });
      const { fishId } = await callEmperor();
      await game.tap('装备神弓');
      await game.step(2200);
      events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { chairId, ...change });
      await game.cue('catch the Jade Emperor');
      await game.until(() => !fishLayer.getFishForFishId(fishId), 10_000);
      await game.step(12_000);
    }
    // Picks a level that differs from the present one: 2 if it is 1, otherwise 1.
    const [skin, level] = [cannonOf(chairId), levelOf() === 1 ? 2 : 1];
    game.world.dice.chance = probability => probability >= 1;
    await wearWhile({ level });
    // removeBow hands back type and stage but no level, so the level chosen under the bow remains.
    expect([cannonOf(chairId), levelOf()]).toEqual([skin, level]);
    await wearWhile({ type: 3 });
    // The seat then wears type 3, neither the bow nor the remembered skin, so removeBow leaves it
    // alone.
    expect(cannonOf(chairId)).toBe(3);
  });

  it.each([
    ['a page that was hidden as he came', { hidden: true }],
    ['a line that broke before him', { hidden: false }],
  ])('comes again at once after %s', async (_what, { hidden }) => {
    const { game, seat, fishLayer } = await bowRoom({ director: true });
    const meet = () => game.until(() => fishLayer.getFishForFishType(EMPEROR));
    appState.hidden = hidden;
    await game.cue('call the Jade Emperor');
    // While hidden he is not waited for, only time passes. In the other case he must be seen
    // first, so that the broken line really takes him away.
    if (hidden) await game.step(3000);
    else await meet();
    appState.hidden = false;
    if (!hidden) {
      game.cut();
      await game.until(() => !fishLayer.getFishForFishType(EMPEROR));
    }
    const { fishId } = await meet();
    // The fish shown must be one that the server knows, not a leftover on the screen.
    expect(seat.room.sea.find(fishId)).toBeDefined();
    await game.until('装备神弓');
  });

  it('leaves bow and cannon to a player whose line breaks', async () => {
    const { game, chairId, held, cannonOf, callEmperor } = await bowRoom();
    const old = cannonOf(chairId);
    await callEmperor();
    await game.tap('装备神弓');
    await game.step(2200);
    // He is still there when the line breaks, so bow and cannon must come back without his being
    // caught.
    await game.cut();
    await game.step(6000);
    expect([cannonOf(chairId), held(BOW)]).toEqual([old, 1]);
    await expectSettled(game);
  });
});

describe('the forge', () => {
  it('gets its fire from a phoenix', async () => {
    const { game, place, setLuck, held } = await bowRoom();
    await place(PHOENIX, AHEAD);
    setLuck(true);
    await game.tap(AHEAD);
    await game.until(() => held(FIRE) > 400);
  });

  it('counts the fire that is bought through its plus', async () => {
    const { game, openMain } = await bowRoom();
    await openMain();
    await game.tap('buyFire');
    await game.until('精火礼包x1');
    await game.tap(game.find('精火礼包x1')!.parent!.get('buyBtn'));
    await game.step(500);
    await game.tap('pay');
    // Checks the label and not the wallet, since the open page has to take in the purchase.
    await game.until(() => game.texts('fireCell')[0] === '500');
    await expectSettled(game);
  });

  it('lights node after node, and makes bows', async () => {
    const { game, setLuck, held, openMain, litNodes } = await bowRoom();
    setLuck(false);
    // Leaves 140 fire, which is seven forgings at 20. The first lights one node; the other six
    // light four more, make a bow and light two again. So the end shows two lit nodes, no fire,
    // and one bow more than the first.
    game.player.wallet.take({ id: FIRE, count: held(FIRE) - 140 });
    await openMain();
    await game.tap('锻造一次');
    // The mask goes when refresh ends the show. A tap before that would be ignored.
    await game.until(() => litNodes() === 1 && !game.find('saveChange/mask'));
    await game.step(500);

    await game.tap('全部锻造');
    await game.until(() => litNodes() === 5);
    // The nodes go dark BOW_SECONDS after the last is lit, so 9 seconds are enough.
    await game.until(() => litNodes() === 0, 9000);
    await game.until(() => !game.find('saveChange/mask'));
    expect([litNodes(), game.texts('bowCell'), game.texts('fireCell')]).toEqual([2, ['2'], ['0']]);
    await game.tap('锻造一次');
    await game.until('精火不足!');
    // The third tap ends at the shortage tip and sends nothing.
    expect(game.sent(CmdCode.HOU_YI_FIGHTING_FORGING)).toHaveLength(2);

    await game.tap('每日任务');
    await game.tap('领取');
    await expectSettled(game);
    expect(held(props.EMPEROR_TOKEN.id)).toBe(32);
  });

  it('is where its task leads, and the others to the room beneath', async () => {
    const { game, openMain } = await bowRoom();
    await openMain();
    // Opens the task tab, finds the row by its text and taps the button beside it.
    const leadFrom = async (task: string) => {
      await game.tap('每日任务');
      await game.tap((await game.until(task)).parent!.get('state'));
    };
    await leadFrom('锻造1把后羿神弓');
    await game.until('锻造一次');
    await leadFrom('捕获3只天火凤凰');
    await game.until(() => !game.find('saveChange'));
  });

  it.each(['refuse', 'drop'] as const)(
    'is free again after a fault of the kind %s, and may be closed in mid-show',
    async kind => {
      const { game, held, openMain } = await bowRoom();
      await openMain();
      game.world.faults.add({ kind, command: CmdCode.HOU_YI_FIGHTING_FORGING });
      await game.tap('锻造一次');
      // The page must not stay masked when the request fails, whichever way it fails.
      await game.until(() => !game.find('saveChange/mask'), 12_000);
      if (kind === 'refuse') await game.tap('确定');
      await expectSettled(game);
      await openMain();
      await game.tap('全部锻造');
      // Three seconds are well within the show, so the page closes while it runs. The awards must
      // still appear: 4 new bows and the 1 held before make 5.
      await game.step(3000);
      await game.tap('hub/close');
      expect(await closeAwards(game)).toEqual(expect.arrayContaining(['后羿神弓', '4']));
      await expectSettled(game);
      expect([game.find('saveChange'), held(BOW)]).toEqual([undefined, 5]);
    },
  );
});

it('counts the fire of the fish that auto fire catches under the page, which another tab keeps hidden', async () => {
  const { game, openMain, place, seat, held } = await bowRoom();
  const catchPhoenix = async () => {
    const { fishId } = await place(PHOENIX, AHEAD);
    const phoenix = seat.room.sea.find(fishId);
    // Lands the catch on the server directly, because a tap at the fish would hit the page that
    // covers it.
    if (phoenix) land(seat, { id: 0, multiple: seat.multiple, power: 1 }, [phoenix]);
    await game.step(4000);
  };
  // Starts from nothing, so any fire that is shown later comes from the catches.
  game.player.wallet.take({ id: FIRE, count: held(FIRE) });
  await openMain();
  await catchPhoenix();
  expect(held(FIRE)).toBeGreaterThan(0);
  expect(game.texts('fireCell')).toContain(String(held(FIRE)));

  await game.tap('天宫宝库');
  await game.until('offer/btn');
  await catchPhoenix();
  // The forge is hidden now, so the treasury has to show the new amount by itself.
  expect(game.find('锻造一次')).toBeUndefined();
  expect(game.texts('fire/value')).toEqual([String(held(FIRE))]);
});

it('exchanges, refreshes and shares the pot in the treasury', async () => {
  const { game, held, openMain, callEmperor } = await bowRoom();
  // Only what is certain drops: a chance coupon would bring its guide.
  game.world.dice.chance = probability => probability >= 1;
  await callEmperor();
  await game.cue('catch the Jade Emperor');
  await game.step(12_000);
  await openMain();
  await game.tap('天宫宝库');
  await game.tap('offer/btn');
  await expectSettled(game);
  // Opened afresh, the page must still mark the offer as exchanged, until a refresh replaces it.
  await openMain();
  await game.tap('天宫宝库');
  await game.until('已兑换');
  await game.tap('refresh_10');
  await game.until(() => !game.find('已兑换'));
  expect(held(props.EMPEROR_TOKEN.id)).toBe(31);

  const before = game.player.wallet.score;
  await game.step(500);
  await game.tap('瓜分宝藏');
  await game.until('0/9');
  // The share isn't fixed here: it is measured in the wallet, and the award shown must name the
  // same amount.
  const share = game.player.wallet.score - before;
  expect(share).toBeGreaterThan(0);
  expect(await closeAwards(game)).toContain(amountText(share));

  // Only the cost is filled in, so the number of tokens in this message is the default 0, and a
  // cost of 1 is already too much.
  await game.push(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, buildProto.HouYiTreasuryInfoResp, { oneCost: 1 });
  await game.tap('refresh_1');
  await game.until('真君腰牌数量不足');
  await expectSettled(game);
});

it.each([
  ['saveChange', '虚位以待'],
  ['playLayer', '无人上榜'],
])('lists both ranks in %s, and a first prize that nobody holds', async (file, nobody) => {
  const { game } = await bowRoom();
  const { MainLayer } = WanPaoViewConstantVals;
  // Both main views share one entry, and only the file in its path differs. For saveChange the
  // replacement changes nothing.
  void PopLayerManger.popView({ ...MainLayer, path: MainLayer.path.replace('saveChange', file) });
  await game.tap('今日排行');
  await game.until('未上榜');
  await game.tap('本周排行');
  await game.until('本周射神');
  const [{ rankingList }] = game.received(
    CmdCode.HOU_YI_FIGHTING_WEEKLY_RANKING_LIST,
    buildProto.HouYiFightingRankingListResp,
  );
  // The leader's name is expected in two places at once.
  expect(game.texts().filter(text => text === rankingList[0].nickname)).toHaveLength(2);

  // A rank of -1 marks a prize without a holder: the 77 bows are shown, but the nickname gives way
  // to the view's own text.
  const placeholder = { rank: -1, nickname: '占位', awards: [{ id: BOW, count: 77 }] };
  await game.push(CmdCode.HOU_YI_FIGHTING_WEEKLY_RANKING_LIST, buildProto.HouYiFightingRankingListResp, {
    rankingList: [placeholder],
    myRank: -1,
  });
  expect(game.texts()).toEqual(expect.arrayContaining([nobody, '77']));
  expect(game.texts()).not.toContain('占位');
});

it('forges and claims in the plainer view', async () => {
  const { game, held } = await bowRoom();
  const { MainLayer } = WanPaoViewConstantVals;
  void PopLayerManger.popView({ ...MainLayer, path: MainLayer.path.replace('saveChange', 'playLayer') });
  await game.tap('全部锻造');
  // Waits for the whole show, the bow's clip included, because the mask lifts only at its end.
  await game.until(() => !game.find('playLayer/mask'), 14_000);
  expect(game.texts('bows')).toEqual(['5']);
  await game.tap('每日任务');
  await game.until('claimBtn');
  await game.tap(
    game
      .get('tasks')
      .subtree()
      .filter(({ name }) => name === 'claimBtn')[0],
  );
  await expectSettled(game);
  // Claiming must not lead to a second request for the task list.
  expect([held(props.EMPEROR_TOKEN.id), game.sent(CmdCode.HOU_YI_FIGHTING_DAILY_TASK_INFO).length]).toEqual([32, 1]);
});
