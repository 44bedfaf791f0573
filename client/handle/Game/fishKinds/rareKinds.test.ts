/*
 * Plays rare fish and the games they open through a running client and server, and checks what the
 * player sees, what is sent and what the wallet gains. Most tests enter a room, bring a fish in by
 * cue, release or placement, and shoot it with luck turned on. They then wait out the death or
 * play and compare the score with a reading taken earlier. A closing check that the game has
 * settled follows in many of them. Faults, cuts and a rival seat vary this path, and some tests
 * call a fish's methods directly.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, appState, assets, events, Label, Node, Skeleton, WORLD_CENTRE } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { Fish } from '../fish/Fish';
import { FishLayerScript } from '../fish/FishLayerScript';
import { math3MainView } from '../miniGames/match3/math3MainView';
import { BulletCollisionType } from '../fish/collision/CollisionData';
import { WanPaoSharedData } from '../roomPlay/wanpao/WanPaoData';
import { AllScreenBomFish } from './addOns/AllScreenBomFish';
import { Fish86EffectView } from './effects/Fish86EffectView';

/**
 * Fish are placed at the same point that the shots are aimed at, so that a tap here can hit them.
 */
const AHEAD = { x: 568, y: 330 };
/** Most fish come from the left. */
const PATH_FROM_RIGHT = 8;

// Some tests replace the asset loader, the dice or guide methods; without this the replacements
// would reach the tests after them.
afterEach(() => vi.restoreAllMocks());

/**
 * Leaves the fish wherever its own path puts it. A test that needs it in the line of fire has to
 * move it or use a room's placement instead.
 */
async function call({ game, fishLayer }: Room, kind: number): Promise<Fish> {
  await game.cue('release a fish', kind);
  return game.until(() => fishLayer.getFishForFishType(kind));
}

/**
 * Fires at most 30 shots, half a second apart. The loop ends when the fish is dying, which is
 * earlier than the removal of its node, so callers wait for that separately. Luck is turned off
 * before the assertion, so later shots don't inherit it.
 */
async function shoot({ game, setLuck }: Room, fish: Fish): Promise<void> {
  setLuck(true);
  for (let shots = 0; shots < 30 && !fish.isDie; shots++) {
    await game.tap(AHEAD);
    await game.step(500);
  }
  setLuck(false);
  expect(fish.isDie).toBe(true);
}

/** A card game with the deck's last card on top, played as far as the spread cards. */
async function dealCards(deck: number[]) {
  const room = await startRoom();
  const { game } = room;
  // Fixed before the fish is shot, because its death starts the card game.
  vi.spyOn(game.world.dice, 'shuffled').mockReturnValue(deck);
  await shoot(room, await room.place(79, AHEAD));
  // Read after the kill, so the cost of the shots stays out of the winnings. The returned function
  // reads the wallet anew at each call, while the stake is a plain number: 200 at a multiple of
  // 10.
  const before = game.player.wallet.score;
  await game.until('start');
  // The player's taps at the fish don't press what comes with its death.
  await game.step(700);
  await game.tap('start');
  await game.step(5000);
  return { game, stake: 20 * room.seat.multiple, won: () => game.player.wallet.score - before };
}

describe('rare kinds', () => {
  it('are announced one at a time, in the order of their coming', async () => {
    const { game, release } = await startRoom();
    for (const kind of [28, 12, 68, 113, 157, 94]) await release(kind);
    // The texts are awaited in turn, so one that came and went too early would time out here. Six
    // fish are released, but only four texts are looked for.
    for (const tip of ['???', '嫦娥驾到', 'BOSS 来袭', '游进了渔场']) {
      await game.until(() => game.texts().includes(tip), 10_000);
      // A destroyed tip can still be in the child list, so only valid ones count.
      expect(game.find('fishTips')?.children.filter(({ isValid }) => isValid)).toHaveLength(1);
    }
    await game.until(() => game.find('fishTips')?.children.length === 0);
  });

  it('the ship loses blood, sinks and pays', async () => {
    const room = await startRoom();
    const { game, fishLayer } = room;
    await game.cue('call a leaky pirate ship');
    const ship = await game.until(() => fishLayer.getFishForFishType(71));
    // A part of each shot goes to the plays that steady fire fills.
    for (let shots = 0; shots < 2; shots++) {
      await game.tap(AHEAD);
      await game.step(500);
    }
    // Checked before the lucky shots begin, since those are meant to kill the ship.
    await game.until(() => game.texts(ship.node).includes('90%'));
    await shoot(room, ship);
    await game.until(() => !ship.isValid, 15_000);
    await game.step(8000);
    await expectSettled(game);
  });

  it('a thaw doesn’t send the ship off before its time, and no hidden page keeps it after that', async () => {
    const room = await startRoom();
    const { game } = room;
    const ship = await call(room, 71);
    const { x } = ship.node;
    // This release has no hold before it. The ship is waiting for its own hour, so its x must be
    // unchanged ten seconds later.
    events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value: false });
    await game.step(10_000);
    expect(ship.node.x).toBe(x);
    await game.until(() => ship.node.x > x, 80_000);
    appState.hidden = true;
    await game.step(30_000);
    appState.hidden = false;
    // A tenth of a second in view must be enough for the ship to go, so the 30 hidden seconds have
    // to count towards its stay.
    await game.step(100);
    expect(ship.isValid).toBe(false);
  });

  it.each([106, 107, 110, 181, 201, 202])('boss %i enters, is caught by touches and leaves nothing', async kind => {
    // The first two are announced with a page of their events.
    const room = await startRoom({ scenario: { activities: [335, 338] } });
    const boss = await call(room, kind);
    await room.game.step(5000);
    await shoot(room, boss);
    await room.game.until(() => !boss.isValid, 10_000);
    await room.game.step(8000);
    await expectSettled(room.game);
  });

  it('bosses that nobody catches leave the list by themselves', async () => {
    const room = await startRoom();
    for (const kind of [106, 107, 110, 182, 201]) await call(room, kind);
    await room.game.step(50_000);
    // Both lists must be empty: the layer's own record of its fish and the nodes in the scene.
    expect([room.fishLayer.fishArray, room.fishLayer.fishNode.children]).toEqual([[], []]);
  });

  it('a monster of the north sea strikes back at the third hit beyond its threshold', async () => {
    const monster = await call(await startRoom(), 227);
    let hits = 0;
    // The counter rises only when another hit follows, so it equals the hits given. If no attack
    // comes it ends at 301 and fails the range, which fits a threshold of 150 to 200 plus three
    // hits.
    while (monster.node.component(Skeleton).animation !== 'fish227attack' && hits++ < 300)
      monster.hitTest(WORLD_CENTRE, 15, 1);
    expect(hits >= 153 && hits <= 203).toBe(true);
  });

  it.each([76, 89, 90, 94, 95, 96, 112])('kind %i dies and pays', async kind => {
    const room = await startRoom();
    const fish = await call(room, kind);
    fish.operationFishMove(true);
    // The fish was called on its own path, so it is put where the shots go.
    fish.resetPosCenter(AHEAD);
    await shoot(room, fish);
    await room.game.step(15_000);
    expect(fish.isValid).toBe(false);
    await expectSettled(room.game);
  });

  it('a black hole catches the fish near it, and spares the far ones', async () => {
    const room = await startRoom();
    const { game, place, release } = room;
    // The server sees for itself what swims near the hole.
    const [near, far] = [await place(12, { x: 720, y: 400 }), await release(13, PATH_FROM_RIGHT)];
    await shoot(room, await place(78, AHEAD));
    await game.until(() => near.isDie);
    await game.until(() => !game.find('heidong2'), 8000);
    // The far fish is judged four seconds after the hole has gone, so that a late catch would show
    // as well.
    await game.step(4000);
    expect(far.isDie).toBe(false);
    await expectSettled(game);
  });

  it.each([
    [40, true],
    [0, false],
  ])('the card game ends after a card of %i, and is paid once', async (card, isWon) => {
    const { game, stake, won } = await dealCards([0, card]);
    // The Back key must leave the card game open, for the next line still needs its cards.
    appState.emit('keydown', { key: 'Back' });
    await game.tap(await game.until('back2'));
    await game.step(1500);
    if (isWon) await game.tap(await game.until('Button_2'));
    await game.step(8000);
    // A card of 40 is added to the stake, while a card of 0 loses the stake too.
    expect(won()).toBe(isWon ? stake + card : 0);
    await expectSettled(game);
  });

  it('the card game can be left with the stake before a card is turned', async () => {
    const { game, stake, won } = await dealCards([0, 40]);
    await game.tap(await game.until('Button_2'));
    await game.step(8000);
    // The empty list shows that leaving at this point asks the server for no card.
    expect([won(), game.sent(CmdCode.CARD_FISH_USER_DRAW)]).toEqual([stake, []]);
    await expectSettled(game);
  });

  it('the card game ends by itself for a player who looks away, and shows what it has paid', async () => {
    const { game, stake, won } = await dealCards([0, 40]);
    await game.step(24_000);
    // The stake arrives without a tap, and the game's view is gone by then.
    expect([won(), game.find('quit')]).toEqual([stake, undefined]);
    await game.until(String(stake));
    await game.step(8000);
    await expectSettled(game);
  });

  it('the card game shows its beans as the purse does', async () => {
    const { game, stake } = await dealCards([0, 40]);
    PropmultManager.MultRate = 100;
    await game.tap('back2');
    await game.until('+4000');
    await game.step(1000);
    // The counter has one label for each digit, units first. With a stake of 200 the labels read
    // 0, 0, 0, 4, 2, which turn round into 24000, or 100 times 240.
    const digits = game.texts('counter').toReversed().join('');
    expect(Number(digits)).toBe(100 * (stake + 40));
  });

  // The last column is the gain beyond the stake. A draw that is refused or swallowed turns no
  // card and leaves the stake alone; a fault on quitting comes after the 40 has been won.
  it.each([
    ['refuse', 'CARD_FISH_USER_DRAW', 0],
    ['swallow', 'CARD_FISH_USER_DRAW', 0],
    ['duplicate', 'CARD_FISH_USER_DRAW', 40],
    ['refuse', 'CARD_FISH_QUIT', 40],
    ['swallow', 'CARD_FISH_QUIT', 40],
    ['duplicate', 'CARD_FISH_QUIT', 40],
  ] as const)('the card game can be left and is paid once after a fault: %s %s', async (kind, command, gain) => {
    const { game, stake, won } = await dealCards([0, 40]);
    game.world.faults.add({ kind, command: CmdCode[command] });
    await game.tap('back2');
    await game.tap('back3');
    await game.step(3000);
    // Which buttons appear depends on the fault, so each is tapped only if it is there. The pair
    // comes twice because a notice may have to be confirmed before leaving works.
    for (const button of ['确定', 'Button_2', '确定', 'Button_2']) {
      if (game.find(button)) await game.tap(button);
      await game.step(500);
    }
    await game.step(8000);
    // One draw in all six cases: neither the second tap nor the fault may lead to another.
    expect([game.sent(CmdCode.CARD_FISH_USER_DRAW).length, won()]).toEqual([1, stake + gain]);
    await expectSettled(game);
    await game.tap(AHEAD);
    // A shot costs score, so the fall proves that the cannon fires again after the game.
    await game.until(() => won() < stake + gain);
  });

  it.each([76, 78, 79, 89, 90, 94, 95, 96, 97, 106, 107, 110, 112, 181, 201, 202])(
    'kind %i, caught by the other seat, goes and costs this one nothing',
    async kind => {
      const room = await startRoom({ rivalChair: 0 });
      const { game, rival } = room;
      const fish = await call(room, kind);
      await game.step(5000);
      const before = game.player.wallet.score;
      room.setLuck(true);
      for (let bullet = 1; bullet < 30 && !fish.isDie; bullet++) {
        // The loop counter is also the bullet's id, so no id is used twice. The hit names the fish
        // directly, and the fish needn't be at the aiming point.
        rival.fire(bullet).hit(bullet, fish.fishId);
        await game.step(500);
      }
      room.setLuck(false);
      expect(fish.isDie).toBe(true);
      await game.step(15_000);
      // No start button may appear, since a card game won by the other seat isn't this player's to
      // play.
      expect([room.fishLayer.fishNode.children, game.find('start'), game.player.wallet.score]).toEqual([
        [],
        undefined,
        before,
      ]);
      await expectSettled(game);
    },
  );

  it('the spar fish leaves its spar in the backpack', async () => {
    const room = await startRoom();
    const { wallet } = room.game.player;
    const before = wallet.count(PropId.SPAR);
    await shoot(room, await room.place(96, AHEAD));
    await room.game.until('congratulation_jsy1');
    await room.game.step(10_000);
    // The gain is compared with a lower bound, not an exact count, and measured against what the
    // backpack held before.
    expect(wallet.count(PropId.SPAR) - before).toBeGreaterThanOrEqual(60);
    await expectSettled(room.game);
  });

  it('a latecomer sees the blood that the ship has left', async () => {
    const game = await startGame();
    await game.login();
    const rival = new ScriptedPeer(game.server).register('rival').logIn('rival').enterRoom();
    game.world.rooms.guests.release(rival.seat.room, 71);
    await game.step(6000);
    const [ship] = rival.seat.room.sea.fish;
    // The player is logged in but outside the room during these hits. The percentage shown later
    // must therefore come from the state given on entry, not from the hits themselves.
    for (let bullet = 1; bullet <= 21; bullet++) {
      rival.fire(bullet).hit(bullet, ship.id);
      await game.step(300);
    }
    await game.enterRoom();
    const { node } = await game.until(() => game.get(FishLayerScript).getFishForFishType(71));
    await game.until(() => game.texts(node).some(text => /^(89|90)%$/.test(text)), 4000);
  });

  it.each([
    [106, CmdCode.NE_ZHA_DEAD],
    [107, CmdCode.BFISH_DEAD],
  ])('boss %i fades when he has fallen in another room', async (kind, command) => {
    const room = await startRoom();
    const boss = await call(room, kind);
    await room.game.step(5000);
    await room.game.push(command);
    // Nobody here shot the boss; the pushed command alone must remove him within a second and a
    // half.
    await room.game.until(() => !boss.isValid, 1500);
  });

  it('the guide’s fish completes its step, and only for its own player', async () => {
    const { game } = await startRoom();
    const nextStep = vi.spyOn(LoginManger, 'onDealNewPlayerGuide').mockReturnValue();
    vi.spyOn(GameUtil, 'getCurGuideType').mockReturnValue(2);
    Object.assign(GameUtil.globalDataInfo, { bNewPlayerGuide: true, nNewPlayerGuideTypeID: 4 });
    // The other player's fish comes first in the list, with an id of 901 against 900, so code that
    // took the first fish without comparing players would be caught.
    const fishInfo = [1, 0].map(other => ({ fishId: 900 + other, fishType: 21, fishUid: game.player.id + other }));
    await game.push(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
    await game.step(3500);
    expect(nextStep).not.toHaveBeenCalled();
    await game.step(1000);
    // Nothing has happened after 3.5 seconds, and after 4.5 the step has moved from 4 to 5 exactly
    // once.
    expect(nextStep.mock.calls).toEqual([[5]]);

    await game.push(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
    // The step is reported done while the second fish is still under way, so its ending must not
    // advance the guide again.
    GameUtil.onSendNewPlayerGuideDone(1, 5);
    await game.step(4500);
    expect([nextStep.mock.calls.length, GameUtil.globalDataInfo.nNewPlayerGuideTypeID]).toEqual([1, 5]);
  });

  it.each([true, false])(
    'the monkey king gives the fish back where the server has them (his prefabs load: %s)',
    async isLoading => {
      const { game, release, seat } = await startRoom();
      const [fish, waiting] = [await release(12), await release(13)];
      // A fish that was hidden before the show has to stay hidden when the others come back.
      waiting.node.active = false;
      if (!isLoading) vi.spyOn(assets, 'load').mockResolvedValue(null);
      events.emit(ConstantVals.SUNWUKONGSKILL, { score: 3600, mult: 360 });
      // Without prefabs the hold is released almost as soon as it begins, so the frozen state is
      // awaited only when they load.
      if (isLoading) await game.until(() => !fish.node.active && fish.follower?.isStop, 8000);
      await game.step(12_000);
      expect([fish.node.active, fish.follower?.isStop, waiting.node.active]).toEqual([true, false, false]);
      const { sea } = seat.room;
      // A precision of -1.3 allows a difference of just under 10 units, half of 10 to the power
      // 1.3.
      expect(fish.node.x).toBeCloseTo(sea.positionOf(sea.find(fish.fishId)!)!.x, -1.3);
      expect(game.find('monkeySkill')?.children).toEqual([]);
    },
  );

  it('a cut in the card game pays its stake once and frees the cannon', async () => {
    const room = await startRoom();
    const { game } = room;
    await shoot(room, await room.place(79, AHEAD));
    await game.until('start');
    // The sum due is fixed before the cut. Equality afterwards rules out both a lost stake and one
    // paid twice.
    const due = game.player.wallet.score + 20 * room.seat.multiple;
    await game.cut();
    await game.step(8000);
    expect([game.find('quit'), game.player.wallet.score]).toEqual([undefined, due]);
    await expectSettled(game);
    await game.tap(AHEAD);
    await game.until(() => game.player.wallet.score < due);
  });

  it('a cut in the bead play leaves the cannon at rest until it ends', async () => {
    const room = await startRoom();
    const { game } = room;
    await game.tap('autoDoFish');
    await shoot(room, await room.place(116, AHEAD));
    await game.until('SEASON_1_LZSPLAY');
    game.cut();
    await game.step(3000);
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    const before = shots();
    await game.step(3000);
    // Automatic fire was switched on at the start, so two equal counts three seconds apart show
    // that the open play is holding it back.
    expect([game.find('SEASON_1_LZSPLAY') !== undefined, shots()]).toEqual([true, before]);
    await game.until(() => shots() > before, 30_000);
  });

  it.each([
    ['link the monk’s beads', 'SEASON_1_LZSPLAY'],
    ['start the hero’s match-3', '怒气'],
  ])('a play whose beginning was lost with the line begins afterwards: %s', async (cue, mark) => {
    const { game } = await startRoom();
    const before = game.player.wallet.score;
    // The cue is given to the server directly and the line is cut in the same turn, leaving the
    // client no time to hear of the play.
    game.world.scenarios.cue(cue, game.player);
    game.cut();
    await game.until(mark, 8000);
    await game.until(() => game.player.wallet.score > before, 45_000);
    await expectSettled(game);
  });

  it.each([
    ['link the monk’s beads', ViewConstantVals.SEASON_1_LZSPLAY, ViewConstantVals.SEASON_1_LZSSETTLEMENT],
    ['start the hero’s match-3', ViewConstantVals.SEASON_1_MATCH3MAIN, ViewConstantVals.SEASON_1_LCSETTLEMENT],
  ])('a play whose end was lost with the line is settled and not played again: %s', async (cue, view, settlement) => {
    const { game } = await startRoom();
    const before = game.player.wallet.score;
    await game.cue(cue);
    await game.until(view.name);
    // Watching starts after the play has opened, so its first opening isn't in the record and a
    // second one would be.
    const opened = watchViews();
    game.cut({ stayDown: true });
    // The match-3 play is left through its own close handler and the bead play by closing its
    // view. Either way the line is still down, so the server can't be told at once.
    if (game.find(view.name)?.getComponentInChildren(math3MainView)) game.get(math3MainView).onClickClose();
    else closeViews(view);
    await game.step(1000);
    game.network.isDown = false;
    await game.step(8000);
    const plays = opened().filter(([name]) => name === view.name || name === settlement.name);
    // A single settlement is expected, and its amount must be what the wallet gained.
    expect(plays).toEqual([[settlement.name, game.player.wallet.score - before]]);
    await expectSettled(game);
  });

  it('the world boss holds the fire until he has come, and is then hit only in his sight', async () => {
    const room = await startRoom();
    const { game } = room;
    const boss = await call(room, 91);
    await game.tap(AHEAD);
    await game.step(3000);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(0);
    await game.push(CmdCode.LABOUR_UNION_WBOSS_AIM_GROUP, buildProto.WBossAimGroupResp, { aimGroup: 2 });
    await game.tap(AHEAD);
    await game.step(100);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(1);
    await game.step(1000);
    // With aim group 2, a hit on the first of the two circles asked for must miss and a hit on the
    // second must count.
    const isHit = boss.getWorldBossCirclesPos([0, 2]).map(circle => boss.hitTest(boss.node.toParent(circle), 15, 1));
    expect([isHit, boss.node.get('miaozhun').position]).toEqual([[false, true], { x: -105, y: 15 }]);
  });

  it('the lion has one marker for as long as he is weak', async () => {
    const room = await startRoom();
    const lion = await call(room, 86);
    const states = [];
    // The repeated true must not add a second marker, and false must clear both the marker and the
    // id.
    for (const status of [true, true, false]) {
      events.emit(ConstantVals.GAME_BOSS_WEAK_NOTIFY, { pos: 1, status });
      await room.game.step(200);
      states.push([lion.weakCircleId, lion.node.children.filter(({ name }) => name === 'CIRCLE').length]);
    }
    expect(states).toEqual([
      [1, 1],
      [1, 1],
      [null, 0],
    ]);
  });

  it('only the bow hits the Jade Emperor, whose play lasts while he is hidden', async () => {
    const room = await startRoom();
    const emperor = await room.place(104, AHEAD);
    const { Default, HouYiGong } = BulletCollisionType;
    expect([Default, HouYiGong].map(type => emperor.hitTest(AHEAD, 15, type))).toEqual([false, true]);
    await room.game.until(() => room.game.texts().includes('何人在此喧哗？'));
    // Hiding the node must leave the flag up; it falls only once the fish is cleared from the
    // layer.
    emperor.node.active = false;
    expect(WanPaoSharedData.data.hasYuDi).toBe(true);
    room.fishLayer.clearAllFish();
    await room.game.step();
    expect(WanPaoSharedData.data.hasYuDi).toBe(false);
  });

  it('a mecha paces right, back, left and back', async () => {
    const room = await startRoom();
    const mecha = await call(room, 183);
    await room.game.step(3000);
    for (const x of [400, 0, -400, 0]) {
      await room.game.step(7000);
      // Exact equality means that each reading, seven seconds after the last, must find the mecha
      // standing at its stop.
      expect(mecha.node.x - WORLD_CENTRE.x).toBe(x);
    }
  });

  it('the rose finch turns to its side with its lock point, and flies off', async () => {
    const room = await startRoom();
    const finch = await call(room, 202);
    await room.game.step(96_000);
    const at = finch.getPostion();
    expect(finch.getLockFishPosition()).toEqual({ x: expect.closeTo(at.x, -1), y: expect.closeTo(at.y, -1) });
    expect(finch.hitTest({ x: at.x + 150, y: at.y }, 15, 1)).toBe(true);
    finch.isLocked = true;
    // The same point 150 units to the side was a hit while the finch was unlocked. Once locked,
    // only the centre counts.
    expect([150, 0].map(x => finch.hitTest({ x: at.x + x, y: at.y }, 15, 1))).toEqual([false, true]);
    await room.game.until(() => !finch.isValid, 12_000);
  });

  it('the land god’s death ends even without its effect', async () => {
    const { game, place } = await startRoom();
    const god = await place(97, AHEAD);
    // Loading fails from here on, after the fish itself has been placed, so only its death effect
    // is affected.
    vi.spyOn(assets, 'load').mockResolvedValue(null);
    god.die(0);
    await game.until(() => !god.isValid, 4000);
  });

  it('the bomb flinches from the 21st hit and trembles from the 41st', async () => {
    const { node } = await (await startRoom()).place(28, AHEAD);
    const clips = Array.from({ length: 42 }, () => {
      node.component(AllScreenBomFish).runHitAnim();
      return node.component(Animation).currentClip?.name;
    });
    // Indexes start at 0, so 20 is the 21st hit and 40 the 41st.
    expect([clips.indexOf('fish28hit'), clips.indexOf('fish28dying')]).toEqual([20, 40]);
  });

  it('a bubble ends with the life of its pooled fish', async () => {
    const { game, release, fishLayer } = await startRoom();
    const fishTalkMessage = [{ fishId: 3, messageInfos: [{ message: '你好', time: 0.2, messageDelay: 0.5 }] }];
    await game.push(CmdCode.GET_FISH_WORDS, buildProto.FishMessageResp, { fishTalkMessage });
    const fish = await release(3);
    await game.until(() => game.texts().includes('你好'));
    await game.step(1000);
    fishLayer.popFishForFishId(fish.fishId);
    // The fish is taken out of the layer without dying, and its bubble must go with it.
    await game.step(100);
    expect(fishLayer._fishTalkNode.children).toEqual([]);
  });

  it.each([23, 28, 62])('a bubble stays with fish %i until its death has ended', async kind => {
    const { game, place, fishLayer } = await startRoom();
    // The 60-second delay outlasts the test's waits, so the bubble's disappearance has to come
    // from the fish's death.
    const fishTalkMessage = [{ fishId: kind, messageInfos: [{ message: '救命', time: 0.2, messageDelay: 60 }] }];
    await game.push(CmdCode.GET_FISH_WORDS, buildProto.FishMessageResp, { fishTalkMessage });
    const fish = await place(kind, AHEAD);
    await game.until(() => game.texts().includes('救命'));
    fish.die(0);
    await game.step(300);
    expect(game.texts()).toContain('救命');
    await game.until(() => fishLayer._fishTalkNode.children.length === 0, 10_000);
    // Either outcome will do: a destroyed node, or one kept for reuse and inactive.
    expect(fish.node.isValid && fish.node.activeInHierarchy).toBe(false);
  });

  it.each([
    [6000, [2000, 3000, 6000]],
    [599, [0, 0, 0]],
  ])('a goddess hands out %i beans in three spurts', (score, stops) => {
    const [p_sAnim, p_scoreLb] = [new Node().addComponent(Animation), new Node().addComponent(Label)];
    const panel = new Node().addComponent(Fish86EffectView, { p_sAnim, p_scoreLb });
    panel.setScore(score);
    const shown = ['s1', 's3', 's5'].map(keyFrame => {
      panel.scall(keyFrame);
      // For 6000 the step is 10 a millisecond, and a frame rounds to 17 ms, so it adds 170. The
      // longest spurt, 3000, takes 18 of the 30 frames. For 599 the step rounds down to 0, and
      // nothing shows until the last key frame.
      for (let frames = 0; frames < 30; frames++) panel.update(1 / 60);
      return Number(p_scoreLb.string);
    });
    panel.scall('s6');
    expect([shown, p_scoreLb.string]).toEqual([stops, String(score)]);
  });
});
