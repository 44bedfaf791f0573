/*
 * Plays the boss instance against a started room that has both a client and a server, from the
 * offer to the way back. The first group covers who gets the offer, when its countdown runs and
 * which answer goes out; the second covers the fight, its awards and the room's return. `enter`
 * records the room's look before the offer and passes it on, so that `expectRestored` can compare
 * against it at the end. Time passes through `game.step` and `game.until`, so the waits are chosen
 * to lie on one side or the other of a countdown or effect.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CannonBossAwardType, CannonBossOption, CmdCode } from '@game/common/proto';
import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SKILL_IDS } from '@game/common/ids';
import { range } from '@game/common/range';
import { appState, events, Node } from '@game/engine';
import { speciesOf } from '@game/common/fish/species';
import { SHOTS_FOR_OFFER, offerBossInstance } from '@game/server/features/room/bossInstance';
import { putOn } from '@game/server/families/wardrobe';
import { BossInstance } from '@game/server/room/BossInstance';
import { land } from '@game/server/room/catches';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, type RoomOptions, startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { CannonLayer } from '../cannon/CannonLayer';
import { layers } from '../layers';
import { EnergyRefreshScript } from '../paoTaiSkill/EnergyRefreshScript';
import { BackgroundLayerScript } from '../scene/BackgroundLayerScript';
import { CannonExtra } from './CannonExtra';

const { ENTER, DECLINE, FINISH } = CannonBossOption;
const MIDDLE = { x: 568, y: 320 };

/**
 * The whole list in the order of sending: comparing it with `toEqual` also catches an answer sent
 * twice or one too many.
 */
const optionsSent = ({ game }: Room) =>
  game.sent(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq).map(it => it.opt);
/**
 * Read from the client's fish layer, so a fish counts here only once the client has it.
 */
const kindsInSea = ({ fishLayer }: Room) => fishLayer.fishArray.map(fish => fish.fishType);

/** What the instance changes, and must put back. */
function lookOf({ game }: Room) {
  // The hint goes with the first shot, wherever that is fired.
  const shown = (node: Node) =>
    node.children.filter(child => child.active && child.isValid && child.name !== 'fireHint').map(child => child.name);
  // The seat may be absent, hence the optional chaining below; its values are then undefined
  // instead of failing the read.
  const seat = game.get(CannonLayer).m_pBottomCannon;
  return {
    nodes: ['room', 'overlay', 'gameBtnLayer', 'cannonLayer', 'cannonExtra'].map(name => shown(game.get(name))),
    cannon: [seat?.shot._fireCannonType, seat?.nCannonmultiple, seat?.node.find('cannonNode/cannon/rBtn')?.active],
    sea: game.get(BackgroundLayerScript).bgSprite.spriteFrame,
  };
}

/**
 * Takes the offer by its button and returns once the boss's full hit points can be read. Tests
 * that need a moment before that, such as the entry effect, go through `startRoom` and
 * `offerBossInstance` themselves.
 */
async function enter(options?: RoomOptions) {
  const room = await startRoom(options);
  const { game, seat } = room;
  await game.step(3000);
  // Has to be read before the offer, since this is the state that `expectRestored` demands back.
  const before = lookOf(room);
  offerBossInstance(seat);
  await game.tap('立即挑战');
  await game.until('6000/6000');
  await game.step(500);
  return { ...room, before };
}

/**
 * The view goes first and the room settles afterwards, hence the three seconds between the wait
 * and the comparison. Both sides must have let go: the client's flag and the server's instance on
 * the seat.
 */
async function expectRestored(room: Awaited<ReturnType<typeof enter>>): Promise<void> {
  await room.game.until(() => !room.game.find('cannon_extra_view'));
  await room.game.step(3000);
  expect(lookOf(room)).toEqual(room.before);
  expect([GameUtil.userInfo.CannonExtra, room.seat.instance]).toEqual([false, undefined]);
  // The two bosses have the kinds 9001 and 9002, so nothing above 9000 may be left among the
  // room's own fish.
  expect(kindsInSea(room).filter(kind => kind > 9000)).toEqual([]);
}

/**
 * Goes past touch input straight to the event. Fire lasts until `holdFire`, so a test that
 * compares the wallet has to stop it first.
 */
const openFire = () => events.emit(ConstantVals.CONTINUOUSFIRE, { ...MIDDLE, normalFire: true });
const holdFire = () => events.emit(ConstantVals.STOPFIRE, MIDDLE);

describe('the offer', () => {
  // A null button means that nobody taps, and the countdown then enters by itself. Closing the
  // dialog counts as a refusal, just like its button.
  it.each([
    ['by nobody', null, [ENTER]],
    ['with no', 'decline', [DECLINE]],
    ['by closing it', 'close', [DECLINE]],
  ])('answered %s', async (_answer, button, options) => {
    const room = await startRoom();
    offerBossInstance(room.seat);
    await room.game.until('是否开启副本');
    if (button) await room.game.tap(button);
    // Longer than the countdown, so a refusal that failed to stop it would show up as an
    // additional ENTER.
    await room.game.step(6000);
    expect(optionsSent(room)).toEqual(options);
    expect(room.game.find('是否开启副本')).toBeUndefined();
    expect(GameUtil.userInfo.CannonExtra).toBe(button === null);
  });

  // A page hidden for ten seconds still leads to the entry, but after twenty-five the offer has
  // lapsed and nothing is sent, not even a refusal.
  it.each([
    [10_000, [ENTER]],
    [25_000, []],
  ])('is taken after %i ms of a hidden page with %j', async (ms, options) => {
    const room = await startRoom();
    appState.hidden = true;
    offerBossInstance(room.seat);
    await room.game.step(ms, 1000);
    appState.hidden = false;
    // Leaves time for a whole countdown once the page is back, so the empty list means that the
    // offer is gone and not merely late.
    await room.game.step(8000);
    expect(optionsSent(room)).toEqual(options);
  });

  // Each row brings its own way to cover the offer and to uncover it again. The dialog's row uses
  // a comma expression: `tell` runs first, and the promise of `until` is what gets awaited.
  it.each([
    [
      'a view',
      ({ game }: Room) => game.open(ViewConstantVals.MAIL),
      () => PopLayerManger.closeView(ViewConstantVals.MAIL),
    ],
    ['a dialog', ({ game }: Room) => (tell('请稍候'), game.until('请稍候')), () => events.emit('tipsOne')],
  ])('waits under %s, and begins to count once it is seen', async (_what, cover, uncover) => {
    const room = await startRoom();
    await cover(room);
    offerBossInstance(room.seat);
    // Seven seconds would outlast the countdown, so an ENTER in the list would mean that it had
    // run unseen.
    await room.game.step(7000);
    expect([optionsSent(room), room.game.find('是否开启副本')]).toEqual([[], undefined]);
    uncover();
    await room.game.until('是否开启副本');
    // Four seconds in view bring no answer and six do, which places the start of the count at the
    // moment the offer is seen, not at the moment it was made.
    await room.game.step(4000);
    expect(optionsSent(room)).toEqual([]);
    await room.game.step(2000);
    expect(optionsSent(room)).toEqual([ENTER]);
  });

  it('counts anew when its time is up behind a view', async () => {
    const room = await startRoom();
    offerBossInstance(room.seat);
    await room.game.until('是否开启副本');
    await room.game.open(ViewConstantVals.MAIL);
    // The full countdown passes behind the mail view. Two seconds after closing there is still no
    // answer, and after five there is: the count has started again from its full length.
    await room.game.step(6000);
    PopLayerManger.closeView(ViewConstantVals.MAIL);
    await room.game.step(2000);
    expect(optionsSent(room)).toEqual([]);
    await room.game.step(3000);
    expect(optionsSent(room)).toEqual([ENTER]);
  });

  it('isn’t taken for a player who sits at the earth god’s cards', async () => {
    const room = await startRoom();
    offerBossInstance(room.seat);
    await room.game.cue('play earthGod');
    await room.game.step(6000);
    // Checks both sides: the client sends nothing, and the server has begun no instance for the
    // seat.
    expect([optionsSent(room), room.seat.instance]).toEqual([[], undefined]);
  });

  it('comes again for a player who had begun a play before he took it', async () => {
    const { game, seat } = await startRoom();
    offerBossInstance(seat);
    // Shadows the helper `enter`: here it is the button, found before the play starts, so that the
    // tap can still reach it afterwards.
    const enter = await game.until('立即挑战');
    await game.cue('play armedCrab');
    await game.tap(enter);
    await game.until('当前玩法结束后，将再次邀请您进入副本', 40_000);
    expect(seat.instance).toBeUndefined();
    // Gives the play time to run out; the catch that follows is what brings the postponed offer
    // back.
    await game.step(20_000);
    // Lands a catch on the server directly, with a fish added just for it, so the test depends
    // neither on aim nor on luck.
    land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
    await game.tap('立即挑战');
    await game.until(() => seat.instance);
  });

  it('leaves the next room its fish when the player goes during the entry effect', async () => {
    const { game, seat } = await startRoom();
    offerBossInstance(seat);
    await game.tap('立即挑战');
    await game.until('cannon_extra_view');
    GameUtil.gameBackHall();
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
    // The flag lives in `GameUtil.userInfo` and not in the scene, so leaving the room doesn't
    // reset it by itself.
    expect(GameUtil.userInfo.CannonExtra).toBe(false);
  });

  it('is earned by shots, and nobody enters without it', async () => {
    const { game, rival } = await startRoom({ rivalChair: 0 });
    const seat = game.world.rooms.seatOf(game.player)?.opposite;
    if (!seat || !rival) throw new Error('The rival has no seat');
    let shots = 0;
    // Fires up to ten shots, lets a second pass, and goes on. `shots` follows the bullet ids, so a
    // later call continues the numbering: `fire(25)` from zero sends 1 to 10, 11 to 20 and 21 to
    // 25, and the next call begins at 26.
    const fire = async (count: number) => {
      for (const last = shots + count; shots < last; await game.step(1000, 1000))
        for (const id of range(shots + 1, Math.min(last, shots + 10))) rival.fire((shots = id));
    };
    // Sends ENTER without any dialog, so the decision is the server's alone. The catch comes first
    // because an offer is made on a catch.
    const isLetIn = () => {
      land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
      rival.send(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt: ENTER });
      return seat.instance !== undefined;
    };
    // Stops one shot short of the threshold; the single shot after it must make the difference.
    await fire(SHOTS_FOR_OFFER.first - 1);
    expect(isLetIn()).toBe(false);
    await fire(1);
    expect(isLetIn()).toBe(true);
  });

  it('waits while a boss swims that a lamp has called', async () => {
    const { game, seat } = await startRoom({ scenario: 'bossInstance' });
    const catchOne = () => land(seat, { id: 1, multiple: 10, power: 1 }, [seat.room.sea.add(speciesOf(1), 1)]);
    // Releases the boss on the server. The first catch must bring no offer while it swims, and the
    // same catch must bring one after its removal.
    const boss = seat.room.spawner.releaseBoss({ kind: FISHNAMETYPE.OCTOPUS });
    catchOne();
    await game.step(500);
    expect(game.find('是否开启副本')).toBeUndefined();
    seat.room.sea.remove(boss);
    catchOne();
    await game.until('是否开启副本');
  });
});

describe('the instance', () => {
  it('gives back the bullets in flight', async () => {
    const { game, seat } = await startRoom();
    const { wallet } = game.player;
    const before = wallet.score;
    await game.tap(MIDDLE);
    offerBossInstance(seat);
    // Read before any time passes, while the shot is paid for and still in flight. Without this
    // check the later equality would also hold if no shot had been fired.
    expect(wallet.score).toBeLessThan(before);
    // Nobody taps the button here, so the wait has to span the countdown as well as the entry
    // effect.
    await game.until('6000/6000', 15_000);
    expect(wallet.score).toBe(before);
    await expectSettled(game);
  });

  it('leads through both bosses to the award, and back into the room as it was', async () => {
    const room = await enter({ director: true, rivalChair: 0 });
    const { game } = room;
    // Has to listen from before the fight, as the test later expects exactly one burst, with the
    // final sum and the last boss.
    const bursts = game.heard(ConstantVals.NOTIFY_SHOW_BURSTMONEY);
    expect(kindsInSea(room)).toEqual([9001]);
    expect(game.texts('incomes').toSorted()).toEqual(['总收益x1.2', '等待挑战']);
    // The filter keeps the names that are found: of the five controls only the automatic fire
    // stays within reach.
    expect(['topInfo', 'rBtn', 'exitRoom', 'payBtn', 'autoDoFish'].filter(name => game.find(name))).toEqual([
      'autoDoFish',
    ]);

    openFire();
    await game.until('turntable_hhe', 20_000);
    await game.until(() => kindsInSea(room).includes(9002), 30_000);
    expect(kindsInSea(room)).toEqual([9002]);
    await game.until('boss_nmw_die', 40_000);
    holdFire();
    await game.step(1000);
    // Taken after the fire has stopped and before the award is paid, so the final balance must be
    // this amount plus the last message's `totalAward`.
    const unpaid = game.player.wallet.score;
    // `totalAward` is a running sum, so the last message alone holds the whole win; adding up the
    // messages would count earlier hits again.
    const last = game.received(CmdCode.CANNON_BOSS_AWARD, buildProto.CannonBossAwardResp).at(-1);
    await expectRestored(room);

    expect(last?.totalAward).toBeGreaterThan(0);
    expect(bursts).toEqual([[last?.totalAward, 9002]]);
    expect(optionsSent(room)).toEqual([ENTER, FINISH]);
    expect(game.player.wallet.score).toBe(unpaid + (last?.totalAward ?? 0));
    // The displayed balance may follow later than the wallet, hence a wait instead of a direct
    // comparison.
    await game.until(() => game.texts('bottomInfo').includes(String(game.player.wallet.score)));
    expect(kindsInSea(room).length).toBeGreaterThan(0);
  });

  it('ends though the back key closes the last boss’s death', async () => {
    const room = await enter();
    openFire();
    await room.game.until('boss_nmw_die', 90_000);
    holdFire();
    // Comes in the middle of the death effect: the way back must not depend on that effect playing
    // to its end.
    appState.emit('keydown', { key: 'Back' });
    await expectRestored(room);
  });

  // Three ways out before the last boss is dead. Each has to pay the sum gathered so far and
  // restore the room.
  it.each([
    ['the player leaves', ({ game }: Room) => game.tap('离开')],
    ['the time is up', ({ game }: Room) => game.step(45_000)],
    ['the connection breaks', ({ game }: Room) => game.cut()],
  ])('pays what was gathered when %s', async (_when, end) => {
    const room = await enter();
    const { game } = room;
    room.setLuck(true);
    await game.tap(MIDDLE);
    await game.until('turntable_hhe');
    const [{ totalAward }] = game.received(CmdCode.CANNON_BOSS_AWARD, buildProto.CannonBossAwardResp);
    // The award isn't in the wallet yet, so it is added here. With 900 in the wallet and 100
    // gathered, 1000 is due after the end.
    const due = game.player.wallet.score + totalAward;
    await end(room);
    await expectRestored(room);
    expect(game.player.wallet.score).toBe(due);
    await game.until(() => game.texts('bottomInfo').includes(String(due)));
  });

  // Interrupts before the fight has begun on the client, once from the server's side and once by
  // the connection. The exit button must be back, since it is hidden inside.
  it.each([
    ['fight ends', ({ seat }: Room) => seat.instance?.end()],
    ['connection breaks', ({ game }: Room) => game.cut()],
  ])('lets go of a player whose %s during the entry effect', async (_what, interrupt) => {
    const room = await startRoom();
    offerBossInstance(room.seat);
    await room.game.tap('立即挑战');
    await room.game.until('fireEff');
    await interrupt(room);
    await room.game.until(() => !room.game.find('cannon_extra_view'));
    expect([room.game.find('exitRoom')?.name, GameUtil.userInfo.CannonExtra]).toEqual(['exitRoom', false]);
  });

  it('is covered by no call to another play', async () => {
    const { game } = await enter();
    // The call arrives during the fight and must be kept, not dropped: its button appears after
    // the player has left.
    await game.push(CmdCode.FU_DAI_BEGIN);
    await game.step(3000);
    expect(game.find('立即参与')).toBeUndefined();
    await game.tap('离开');
    await game.until('立即参与');
  });

  it('keeps only the right skill bar, from the end of the entry effect, and gives the rest back', async () => {
    const { game, seat } = await startRoom();
    const shown = ['LeftSkill', 'RightSkill', 'RightSkill/2Ly'].map(path => game.get('skillLayer').get(path));
    // Reads `activeInHierarchy` because the third node lies inside the second: a hidden parent
    // hides it too, whatever its own flag says.
    const states = () => shown.map(node => node.activeInHierarchy);
    offerBossInstance(seat);
    await game.tap('立即挑战');
    await game.until('fireEff');
    expect(states()).toEqual([false, false, false]);
    await game.until('6000/6000');
    expect(states()).toEqual([false, true, false]);
    await game.tap('离开');
    await game.step(300);
    expect(states()).toEqual([true, true, true]);
  });

  it('leaves the cannon that its player has chosen inside with an energy bar', async () => {
    const { game } = await enter({ scenario: 'skinSkills' });
    const bars = () => game.get(CannonLayer).m_pBottomCannon?.node.getComponentsInChildren(EnergyRefreshScript).length;
    // Changes the cannon while the instance's own is lent. On leaving, `lendCannon` sees a type
    // other than the lent one and builds the chosen cannon anew, which brings the energy bar that
    // it lacked inside.
    putOn(game.world, game.player, 'PT05');
    await game.step(500);
    expect(bars()).toBe(0);
    await game.tap('离开');
    await game.step(500);
    expect([bars(), game.get(CannonLayer).m_pBottomCannon?.nCannonType]).toEqual([1, 5]);
  });

  it('ends the wheel of a catch that was made just before', async () => {
    const { game, seat, chairId } = await startRoom();
    offerBossInstance(seat);
    await game.until('立即挑战');
    // Not awaited, since the wheel has to be still turning when the player enters. A wheel that
    // was merely hidden would come back with the room and show its 5000 again.
    void layers.wheels()?.createZhuanPan(5000, 19, ConstantVals.TURNTABLE_BOTTOMPOS, '', chairId);
    await game.until('5000');
    await game.tap('立即挑战');
    await game.until('6000/6000');
    await game.tap('离开');
    await game.until('exitRoom');
    expect(game.texts()).not.toContain('5000');
  });

  it('keeps out an event’s button that the server tells of, and the neighbour’s play', async () => {
    const { game, before } = await enter({ scenario: '331', rivalChair: 0 });
    // Index 2 is `gameBtnLayer` in the list of `lookOf`. The button must have been there before,
    // or its absence inside would prove nothing.
    expect(before.nodes[2]).toContain('game331Node');
    await game.push(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, { leftSecs: 9, currentShift: 10 });
    await game.cue('play armedCrab opposite');
    await game.step(4000);
    expect([game.find('game331Node'), game.find('crabWheel')]).toEqual([undefined, undefined]);
    await game.tap('离开');
    await game.until('game331Node');
  });

  it('is not swept away by the room’s change of scene, nor is a paid lock', async () => {
    const room = await enter({ director: true, scenario: 'skills' });
    const { game, seat } = room;
    await game.tap(await game.until(`skill${SKILL_IDS.SKILL_LOCKFISH}`));
    await game.step(1000);
    // The server changes the room's scene while the player fights. The lock must go on shooting,
    // and after six seconds the boss must still be the only fish.
    seat.room.director.changeScene();
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    const before = shots();
    await game.step(3000);
    expect(shots()).toBeGreaterThan(before + 5);
    await game.step(3000);
    expect(kindsInSea(room)).toEqual([9001]);
  });

  it('costs a paid lock none of its time while its boss is yet to come', async () => {
    const { game, seat } = await startRoom({ scenario: 'skills', director: true });
    const { skills } = game.world.rooms;
    const { SKILL_LOCKFISH: LOCK } = SKILL_IDS;
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.tap(await game.until(`skill${LOCK}`));
    await game.step(1000);
    const left = skills.running(seat, LOCK)!.secondsLeft;
    // Begins the instance on the server and pushes the answer by hand, which skips the dialog and
    // leaves the lock running across the change.
    new BossInstance(seat).begin();
    await game.push(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptRes, { opt: ENTER });
    const before = shots();
    // Waits for a second new shot, which may take up to ten seconds. The lock may lose less than
    // one second of its time in all of that.
    await game.until(() => shots() > before + 1, 10_000);
    expect(skills.running(seat, LOCK)!.secondsLeft).toBeGreaterThan(left - 1);
  });

  it('is fought on at a lower multiple by a player who runs short of beans', async () => {
    const { game, seat } = await startRoom();
    const { wallet } = game.player;
    const before = seat.room.kind.multiples[2];
    seat.changeMultiple(before);
    // Takes all but three and a half times the multiple: at 100 a shot, 350 would stay, enough for
    // three shots and not for a fourth.
    wallet.take(score(wallet.score - 3.5 * before));
    offerBossInstance(seat);
    await game.tap('立即挑战');
    await game.until('6000/6000');
    openFire();
    await game.until(() => seat.multiple < before, 5000);
    // Counted after the multiple has dropped, so the next shot proves that the fight goes on at
    // the lower one.
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.until(() => game.sent(CmdCode.GAMESERVER_FISHFIRE).length > shots, 5000);
    expect(seat.instance).toBeDefined();
  });

  it('gives back what was shot at the sea that its player had left', async () => {
    const { game, seat } = await startRoom();
    const { wallet } = game.player;
    // Only the server's side begins here, so the shots that follow are still aimed at the room's
    // sea.
    new BossInstance(seat).begin();
    const before = wallet.score;
    openFire();
    await game.step(1000);
    holdFire();
    await game.step(500);
    expect(wallet.score).toBeLessThan(before);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq);
    // Reports every bullet as a hit before the scene is shown. `showScene` must then return each
    // stake exactly once, neither keeping it nor paying a win on top.
    for (const { bulletId } of shots) seat.instance?.hit(bulletId, 1);
    seat.instance?.showScene();
    expect(wallet.score).toBe(before);
  });

  it('waits for a wave that is rolling as the player accepts', async () => {
    const room = await startRoom({ director: true });
    offerBossInstance(room.seat);
    await room.game.until('立即挑战');
    // Starts the wave between the offer's appearance and the tap, so entering has to wait for it;
    // hence the longer limit below.
    room.seat.room.director.changeScene();
    await room.game.tap('立即挑战');
    await room.game.until('6000/6000', 20_000);
    await room.game.step(6000);
    expect(kindsInSea(room)).toEqual([9001]);
  });

  it('writes time, hit points and awards as a player reads them', async () => {
    const { game } = await enter();
    // The 3700 seconds are more than an hour: 3700 less 3600 leaves 100, which reads 01:40.
    const scene = { bossId: 77, remainSeconds: 3700, remainHp: 5, totalHp: 10, bossInfoList: [{ bossId: 77 }] };
    const award = (amount: number) =>
      game.push(CmdCode.CANNON_BOSS_AWARD, buildProto.CannonBossAwardResp, {
        type: CannonBossAwardType.HIT,
        award: amount,
        totalAward: 12_345,
      });
    await award(30);
    await game.step(1000);
    await award(70);
    await game.step(1000);
    // The second award replaces the first on the wheel instead of being added to it, so 70 is
    // shown and not 100.
    expect(game.texts(game.get(CannonExtra).turntableNode)).toEqual(['70']);
    await game.step(600);
    // Digits are grouped in fours from the right: 12345 becomes 1,2345.
    expect(game.texts('gathered')).toContain('1,2345');
    expect(game.find('turntable_hhe')).toBeUndefined();

    await game.push(CmdCode.CANNON_BOSS_SCENE_INFO, buildProto.CannonDungeonInfoResp, scene);
    // Hit points below zero are shown as zero, so -3 of 10 reads 0/10.
    await game.push(CmdCode.CANNON_BOSS_HP_CHANGE, buildProto.CannonBossHpReduceResp, { remainHp: -3 });
    await award(1);
    expect(game.texts('extra')).toEqual(expect.arrayContaining(['01:40', '0/10']));
  });

  it('of the other player shows as a badge, and then as his win', async () => {
    const { game, seat } = await startRoom({ rivalChair: 0 });
    const other = seat.opposite;
    if (!other) throw new Error('The rival has no seat');
    new BossInstance(other).begin();
    await game.until('正在挑战首领');
    // The score must reach the top display as plain digits, without the grouping used for the
    // gathered sum.
    const status = { userId: other.player.id, totalAward: 4321, userScore: 98_765 };
    await game.push(CmdCode.CANNON_BOSS_STATUS_CHANGE, buildProto.CannonBossStatusChangeRes, status);
    await game.until('4321');
    await game.until('fish9001/fish/figure');
    expect(game.texts('topInfo')).toContain('98765');
    expect(game.find('正在挑战首领')).toBeUndefined();
  });
});
