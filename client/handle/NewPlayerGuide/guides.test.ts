/*
 * Plays the guides from end to end: a test arranges the player's record, taps, lets time pass, and
 * compares what is on the screen, which commands were sent and which step the server has stored.
 * The helpers build on one another: `layerOf` finds the guide's layer, `shownStep` reads its id,
 * `fingerOf` its hand, `obey` touches where that points, and `follow` and `playThrough` repeat
 * this to the end. The pauses before taps matter, since a touch too soon after a step appears may
 * leave it standing.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import {
  ConstantVals,
  MALLVIEWNAME,
  POPVIEW_MESSAGE_LIST_ENUM,
  UNLOCK_NEW_MODEL_ENUM,
} from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GuideKind } from '@game/common/data/guides';
import { experienceAt } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { freshGuide, isGuideDue, stepOf } from '@game/server/families/guidance';
import { putOn } from '@game/server/families/wardrobe';
import { land } from '@game/server/room/catches';
import { events, touch } from '@game/engine';
import { type Game, startGame, type StartOptions } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { GameButtonLayer } from '../Game/btn/GameButtonLayer';
import { GameSceneHandle } from '../Game/GameSceneHandle';
import { GuideGlobalData } from './GuideGlobalData';
import { ModuleGuideLayerScript } from './ModuleGuideLayerScript';
import { NewPlayerGuideLayerScript } from './NewPlayerGuideLayerScript';

const OPEN_SEA = { x: 568, y: 380 };
/** The rarer kinds bring games of their own. */
const LAST_PLAIN_KIND = 23;

/** The arena is open to a player of this level, but takes two cards. */
const ONE_CARD = { level: 20, props: [{ id: PropId.MATCH_CARD, count: 1 }] };

/**
 * A step of -1 marks the new-player guide as ended, so only the module guides are left to come.
 */
const owesModuleGuides = ({ record }: Game['player']) =>
  (record.guide = { ...freshGuide(GuideKind.itemList), step: -1 });

/**
 * Both layers are looked up by name, and the new-player layer wins if both are there.
 */
const layerOf = (game: Game) => game.find('newPlayerGuide') ?? game.find('moduleGuide');
const shownStep = (game: Game) =>
  layerOf(game)?.getComponent(NewPlayerGuideLayerScript)?.guideTypeID ??
  layerOf(game)?.getComponent(ModuleGuideLayerScript)?._guideID;
/**
 * An inactive finger doesn't count, so a step that points at nothing is answered by touching the
 * sea.
 */
const fingerOf = (game: Game) => layerOf(game)?.children.find(({ name, active }) => name === 'finger' && active);

/** Touches what the finger points at, or else the sea. */
async function obey(game: Game): Promise<void> {
  await game.tap(fingerOf(game)?.worldPosition ?? OPEN_SEA);
}

/** Follows a group to its end. Each step is listed, with a "!" if it pointed at a control. */
async function follow(game: Game): Promise<string> {
  const seen: string[] = [];
  await game.until(() => layerOf(game));
  // The limit of 10 ends a group that would never close. A step that still stands after its touch
  // is listed again, so the expected strings also prove that one touch was enough for each step.
  for (await game.step(900); layerOf(game) && seen.length < 10; await game.step(900)) {
    seen.push(`${shownStep(game)}${fingerOf(game) ? '!' : ''}`);
    await obey(game);
  }
  return seen.join(' ');
}

/**
 * Stops at the greeting with no button pressed, so each test makes its own choice between the
 * guide and skipping it.
 */
async function greeted(scenario: string): Promise<Game> {
  const game = await startGame({ scenario, director: true });
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.until('出发捕鱼');
  await game.step(300);
  return game;
}

async function breakLine(game: Game): Promise<void> {
  game.cut();
  await game.step(3000);
}

/** As after reloading the page: all that the client knew is gone, and the player finds a room by himself. */
async function logInAnew(game: Game): Promise<void> {
  await game.goTo(ConstantVals.LONGINSCENENAME);
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.step(3000);
  PopLayerManger.closeAllPopView();
  await game.enterRoom();
}

/** Plays to the guide's end as a lucky newcomer, disturbed once at each of `cuts`, and lists the steps that he met. */
async function playThrough(game: Game, cuts: number[], disturb: typeof breakLine): Promise<number[]> {
  // A set, so a step that returns after a disturbance is listed once, and each cut happens only at
  // the first meeting.
  const seen = new Set<number>();
  // Kinds up to 23 are hit with eight times the luck, so tasks that need catches are soon done.
  // Higher kinds get none, which keeps their games from interrupting the guide.
  game.world.hooks.on('hitting', (_, hit) => (hit.luck = hit.fish.species.kind <= LAST_PLAIN_KIND ? hit.luck * 8 : 0));
  await game.tap('出发捕鱼');
  // Ends when the server has stored -1 and no layer is left, or after 1500 turns if the guide is
  // stuck. Between steps the shots wander over the sea: turn 0 aims at x 300, turn 1 at 397, and
  // turn 6 at 300 + 582 % 540 = 342.
  for (let turn = 0; turn < 1500 && (stepOf(game.player) !== -1 || layerOf(game)); turn++) {
    await game.step(layerOf(game) ? 800 : 220);
    // The prize panel is neither of the two guide layers, so `shownStep` can't see it and its id
    // is written in here.
    const step = game.find('jpbGetGuideProp') ? 10301 : shownStep(game);
    const isNew = step !== undefined && !seen.has(step);
    // Leaves out 0, which is the initial value of the layer's id and no step.
    if (step) seen.add(step);
    // The step isn't obeyed in the turn that disturbs it. It has to come back by itself and is
    // then obeyed in a later turn.
    if (isNew && cuts.includes(step)) await disturb(game);
    else if (step === 10301) await game.tap('去使用');
    // A dropped spar's notice may lie over the prize pool's cards.
    else if (game.find('太好了')) await game.tap('太好了');
    else if (game.find('PRIZEPOOLAWARD')) await game.tap({ x: 568, y: 400 });
    else if (step) await obey(game);
    else await game.tap({ x: 300 + ((turn * 97) % 540), y: 380 });
  }
  return [...seen];
}

it.each([
  ['undisturbed', [], breakLine],
  ['with the line breaking', [2, 4, 5, 9, 10, 12, 13, 15], breakLine],
  ['logging in anew', [2, 3, 5, 7, 9, 10, 11, 13], logInAnew],
])('leads through the item-list guide to the hundred-cannon room, %s', async (_, cuts, disturb) => {
  const game = await greeted('itemGuide');
  // The list begins with 2, as the greeting has reported step 1 itself.
  expect(await playThrough(game, cuts, disturb)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15]);
  expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe('百炮房');
  // A lower bound and no exact count, as a skill may be used again after a disturbance.
  expect(game.sent(CmdCode.SKILL_USE).length).toBeGreaterThanOrEqual(3);
  // With all files at hand, the online reward is introduced before the offer, which doesn't cover that.
  const offer = () => game.find('FIRSTRECHARGE');
  await game.until(() => layerOf(game) ?? offer());
  // Either of the first two steps may be the one that is seen first, so both 10901 and 10902 are
  // accepted.
  if (!offer()) expect(await follow(game)).toMatch(/^1090[12]!/);
  await game.until(offer);
  PopLayerManger.closeView(ViewConstantVals.FIRSTRECHARGE);
  await game.until(() => game.get(GameButtonLayer).taskStatusAni.isPlaying());
  // The first value is the server's record, the second the client's flag; both must know that the
  // guide is over.
  expect([stepOf(game.player), GameUtil.globalDataInfo.bNewPlayerGuide]).toEqual([-1, false]);
  await game.until('roomPlayNode');
});

it.each([
  ['undisturbed', [], breakLine],
  ['with the line breaking', [204, 209, 210, 216, 218, 10101, 10301, 10303, 222, 223], breakLine],
  ['logging in anew', [205, 208, 210, 213, 216, 219, 222], logInAnew],
])('leads through the main-list guide, the prize pool and the gift shop, %s', async (_, cuts, disturb) => {
  const game = await greeted('mainGuide');
  const seen = await playThrough(game, cuts, disturb);
  // The lists need only be contained, in any order, so steps met besides them, such as 10301, do
  // no harm.
  expect(seen).toEqual(expect.arrayContaining([202, 203, 204, 205, 206, 208, 209, 210, 211, 213, 214, 216, 217]));
  expect(seen).toEqual(expect.arrayContaining([218, 219, 10101, 10302, 10303, 222, 223, 225, 227, 229, 231, 232]));
  expect(game.player.wallet.count(PropId.SPAR)).toBeGreaterThan(0);
  expect([stepOf(game.player), GameUtil.globalDataInfo.bNewPlayerGuide]).toEqual([-1, false]);
});

it.each([
  ['its answer is lost with the line', true],
  ['it is pressed twice on a slow line', false],
])('goes on after a claim when %s', async (_, isLost) => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.mainList), step: 209 }) },
  });
  // The guide has been stored at 209, but the step may need some shots before it is shown, hence
  // the taps on the sea.
  for (await game.step(1000); shownStep(game) !== 209; await game.step(250)) await game.tap(OPEN_SEA);
  await game.step(600);
  // With the answer muted, the client can learn of its claim only after the line has broken. On
  // the slow line the second press comes after 1100, before the answer to the first can be there
  // at a latency of 1500.
  if (isLost) game.world.faults.add({ kind: 'mute', command: CmdCode.NEWBIE2_GAME_AWARD });
  else game.network.latencyMs = 1500;
  await obey(game);
  await game.step(1100);
  if (isLost) game.cut();
  else await obey(game);
  await game.step(5000);
  // Both cases end at 210: the claim has counted, and the guide has moved on by one step and not
  // by two.
  expect([shownStep(game), layerOf(game)?.active]).toEqual([210, true]);
  for (const _step of [210, 211]) {
    await obey(game);
    await game.step(600);
  }
  await game.step(3000);
  expect(shownStep(game)).toBeUndefined();
  await expectSettled(game);
});

it('leaves a player who can’t afford the hundred-cannon room where he is, until he can', async () => {
  const { game, seat } = await startRoom({
    scenario: {
      level: 5,
      score: 9000,
      arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 12 }),
    },
  });
  await breakLine(game);
  expect(layerOf(game)).toBeUndefined();
  // One landed fish of a high multiple lifts the score far enough for the offer to come.
  land(seat, { id: 0, multiple: 10_000, power: 1 }, seat.room.spawner.release(1, [0], 30));
  await game.until(() => shownStep(game) === 13);
  // The player has fired meanwhile, and is refused. The guide offers the room again.
  const { wallet } = game.player;
  // What he has won is the wallet less the 9000 that he began with. Taking it away makes the room
  // too dear again, and giving it back later makes the offer possible once more.
  const fired = { id: PropId.SCORE, count: wallet.score - 9000 };
  wallet.take(fired);
  game.player.pushScore();
  await game.step(800);
  await obey(game);
  await game.step(2000);
  // The refusal leaves no guide on the screen, and the player in the seat that he had.
  expect([shownStep(game), game.world.rooms.seatOf(game.player)]).toEqual([undefined, seat]);
  await game.tap('确定');
  wallet.give(fired);
  game.player.pushScore();
  await game.tap(OPEN_SEA);
  await game.until(() => shownStep(game) === 13);
  await game.step(800);
  await obey(game);
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.name === '百炮房', 10_000);
  await game.until(() => shownStep(game) === 14, 10_000);
});

it('lets a player buy, and see what he has got, before the next step', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 4 }) },
  });
  await game.open(ViewConstantVals.MALL, { type: MALLVIEWNAME.Gift });
  await game.step(8000);
  await game.tap(game.find('60点券')!.parent!.get('buyBtn'));
  await game.tap('确定');
  await game.until('点券x60');
  expect(layerOf(game)).toBeUndefined();
  // Pop-ups are closed at each look, as the guide waits behind them. Without this, step 5 might
  // not come before the time is up.
  await game.until(() => {
    PopLayerManger.closeAllPopView();
    return shownStep(game) === 5;
  }, 30_000);
});

it('asks nobody to claim what he has claimed by himself meanwhile', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 3 }) },
  });
  await game.until(() => GuideGlobalData.ins._gameTaskInfoResp);
  // Raising the task's id by one makes the client believe that the task has been claimed. Step 4,
  // asked for next, must then be stored on the server without a layer being shown.
  GuideGlobalData.ins._gameTaskInfoResp!.currTaskId++;
  LoginManger.onDealNewPlayerGuide(4);
  await game.until(() => stepOf(game.player) === 4);
  expect(layerOf(game)).toBeUndefined();
});

async function changeRooms(game: Game): Promise<void> {
  // Goes by way of the hall and keeps the login, unlike `logInAnew`, so what the client knows of
  // the guide survives.
  GameUtil.gameBackHall();
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await game.step(3000);
  await game.enterRoom();
}

// Each row holds the stored step, the number of claims, the way of leaving and the step expected
// afterwards. With step 3 and claim 1 the guide shows 3 again, while with step 5 and claim 2 it
// goes on with 6.
it.each([
  [3, 1, 'changes rooms', changeRooms, 3],
  [5, 2, 'loses the line and the answer', breakLine, 6],
  [7, 3, 'logs in anew', logInAnew, 8],
  [10, 10, 'has no task left', logInAnew, 11],
])('at step %i goes on after claim %i, when he %s before it is mentioned', async (step, claimed, _, leave, next) => {
  const { game } = await startRoom({
    scenario: { level: 4, arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step }) },
  });
  // Only the count of claims is set, while the guide's step stays behind, as if a claim had gone
  // through and the client had never been told.
  Object.assign(game.player.record.states.roomTasks!.value!, { claimed });
  await leave(game);
  await game.until(() => layerOf(game) ?? stepOf(game.player) > step);
  // The guide may move on without showing a layer. Then the stored step stands in for the shown
  // one, and one number serves for both cases.
  expect(shownStep(game) ?? stepOf(game.player)).toBe(next);
  // Three touches at most are allowed for what is still on the screen; after them the stored step
  // must be past the one at the start.
  for (let touches = 0; touches < 3 && layerOf(game); touches++) {
    await obey(game);
    await game.step(900);
  }
  expect(stepOf(game.player)).toBeGreaterThan(step);
});

it('lets the first touch fire that it asks for, also on a phone’s first visit', async () => {
  const game = await greeted('itemGuide');
  loadSlowly(900);
  await game.tap('出发捕鱼');
  await game.until('点击海面开炮', 20_000);
  await game.step(1000);
  // The finger goes down and stays down, so the same touch has to pass the guide and keep the
  // cannon firing.
  touch.start(OPEN_SEA);
  await game.step(1000);
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(2);
  touch.end(OPEN_SEA);
  await game.step(1000);
  // Lifting the finger must not bring the layer back, and the server has step 2 by now.
  expect([layerOf(game), stepOf(game.player)]).toEqual([undefined, 2]);
});

it('lets the first shots follow the finger, and the guide’s praise not end with the next press', async () => {
  const game = await greeted('itemGuide');
  await game.tap('出发捕鱼');
  await game.until('点击海面开炮');
  await game.step(1000);
  touch.start({ x: 300, y: 400 });
  await game.step(1000);
  touch.move({ x: 800, y: 400 });
  await game.step(1000);
  const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq);
  // A precision of 1 takes angles less than 0.05 apart as equal, so the last shot must differ from
  // the first by at least that much.
  expect(shots.at(-1)?.bulletangle).not.toBeCloseTo(shots[0].bulletangle, 1);
  await game.until(() => shownStep(game) === 3);
  touch.end({ x: 800, y: 400 });
  // A press so soon after the finger is lifted must leave step 3 standing. The one that comes 700
  // later leads on to step 4.
  await game.step(100);
  await game.tap(OPEN_SEA);
  expect(shownStep(game)).toBe(3);
  await game.step(700);
  await game.tap(OPEN_SEA);
  await game.until(() => shownStep(game) === 4);
});

it('is skipped for good', async () => {
  const game = await greeted('itemGuide');
  await game.tap('跳过引导');
  await game.quiet();
  expect([stepOf(game.player), GameUtil.globalDataInfo.bNewPlayerGuide]).toEqual([-1, false]);
  expect(game.find('出发捕鱼')).toBeFalsy();
  await game.until('firstRecharge/panel/close');
  await game.step(1000);
  await game.tap('firstRecharge/panel/close');
  // The last that the hall offers. The centre is passed over.
  await game.until(() => game.sent(CmdCode.SHEN_QI_SUPPLY).length > 0, 30_000);
  // Checked only after the last offer has gone out; earlier, an empty list could just mean that
  // the centre's turn hadn't come.
  expect(game.sent(CmdCode.LOGIN_SERVER_ACTIVITY_LIST)).toEqual([]);
});

it('offers the next room in a room only, though the level for it may come in the hall', async () => {
  const game = await startInHall({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 12 }) },
  });
  game.player.gainExperience(experienceAt(5));
  await game.step(10_000);
  // The level is checked along with the layer to show that the client has heard of level 5, and
  // that the guide is missing for another reason than late news.
  expect([GameUtil.userInfo.level, layerOf(game)]).toEqual([5, undefined]);
});

it('lets only the hole and the pointing hand be reached, and frees the cannon when no step follows', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 10 }) },
  });
  // Step 7 is asked for directly, whatever step the record holds, so the test needn't play up to
  // it.
  LoginManger.onDealNewPlayerGuide(7);
  await game.until(() => fingerOf(game));
  for (const target of ['skill201', OPEN_SEA]) await game.tap(target);
  // Neither the other skill's button nor the sea has reacted: the step stands, no skill was sent,
  // and the score is still the full 20,000, so no shot was paid for.
  expect([shownStep(game), game.sent(CmdCode.SKILL_USE), game.player.wallet.score]).toEqual([7, [], 20_000]);
  await game.tap(fingerOf(game)!.get('hand'));
  expect(game.sent(CmdCode.SKILL_USE)).toHaveLength(1);

  LoginManger.onDealNewPlayerGuide(11);
  await game.until(() => layerOf(game));
  // With this set to null no step follows 11. The layer must then give way to the cannon, which
  // shows when a paid shot brings the score below 20,000.
  GameUtil.globalDataInfo._newPlayerGuide3Resp = null;
  await game.tap(OPEN_SEA);
  await game.step(300);
  await game.tap(OPEN_SEA);
  await game.until(() => game.player.wallet.score < 20_000);
});

it('keeps the guide’s words in sight while the shots go on that a player had begun before', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 10 }) },
  });
  // The shots begin before the guide speaks, so the taps that follow look like a continuation of
  // them and no answer to its words.
  await game.tap(OPEN_SEA);
  LoginManger.onDealNewPlayerGuide(11);
  await game.until(() => layerOf(game));
  // Three taps at intervals of 200 are too early to end step 11. After another 200 the next tap
  // ends it.
  for (let shots = 0; shots < 3; shots++) {
    await game.tap(OPEN_SEA);
    await game.step(200);
  }
  expect(shownStep(game)).toBe(11);
  await game.step(200);
  await game.tap(OPEN_SEA);
  await game.step(100);
  expect(shownStep(game)).not.toBe(11);
});

it('holds auto fire and every pop-up back while it speaks, also when the scene changes', async () => {
  const { game } = await startRoom({
    scenario: {
      activities: [102],
      arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 10 }),
    },
  });
  events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true, x: 500, y: 400 });
  LoginManger.onDealNewPlayerGuide(7);
  await game.until(() => fingerOf(game));
  await game.cue('change the scene');
  await game.step(4000);
  // Counted only from here, as auto fire may have shot before the finger came. After 6000 more the
  // difference must be 0.
  const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.cue('level up');
  await game.cue('begin a lucky-bag round');
  await game.step(6000);
  expect([shownStep(game), game.sent(CmdCode.GAMESERVER_FISHFIRE).length - shots]).toEqual([7, 0]);
  expect([game.find('LEVELUPVIEW'), game.find('QMFDSTARTTIPS')]).toEqual([undefined, undefined]);
  await obey(game);
  // One touch ends the guide, and both pop-ups still come: they were held back and not dropped.
  await game.until('LEVELUPVIEW');
  await game.until('QMFDSTARTTIPS');
});

it('teaches no skill in the middle of a play, which would refuse it, nor before its win', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: 10 }) },
  });
  await game.cue('play armedCrab');
  LoginManger.onDealNewPlayerGuide(9);
  // Waiting for the sign of the win first proves that the guide, asked for when the play began,
  // hasn't come by then.
  await game.until('veryGoodName', 60_000);
  expect(layerOf(game)).toBeUndefined();
  await game.until(() => shownStep(game) === 9);
  // By the time the skill is taught the win's sign must be gone, so the two never share the screen
  // here.
  expect(game.find('veryGoodName')).toBeUndefined();
});

it.each([
  ['BAG', 102, '10201 10202! 10203! 10204 10205! 10206'],
  ['GIFTLAYER2', 103, '10302 10303!'],
  ['TASK', 104, '10401'],
  ['DRAGONTREASURE', 111, '11101 11102!'],
] as const)('introduces the view %s once', async (view, group, steps) => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  await game.open(ViewConstantVals[view]);
  expect(await follow(game)).toBe(steps);
  // The group must be used up on both sides: the server no longer owes it, and the client's check
  // of its first step, 102 * 100 + 1 = 10201 for the bag, says no.
  expect(isGuideDue(game.player, group)).toBe(false);
  expect(GameUtil.onCheckModuleGuideByID(group * 100 + 1)).toBe(false);
});

it.each([
  ['DRAGONTREASURE', startInHall, PropId.TREASURE_CARD, 'dragonTreasureResult'],
  ['PRIZEPOOL', async (options: StartOptions) => (await startRoom(options)).game, PropId.DIAMOND, '恭喜获得'],
] as const)(
  'gives a player who lacks the price of the first draw of %s what it costs',
  async (view, start, price, prize) => {
    const game = await start({ scenario: 'moduleGuides' });
    const { wallet } = game.player;
    // Takes all that the wallet holds of the price, so the player can't pay for a draw himself. A
    // prize can come only from what the guide has given him.
    wallet.take({ id: price, count: wallet.count(price) });
    void PopLayerManger.popView<unknown, unknown>(ViewConstantVals[view]);
    await follow(game);
    await game.step(3500);
    // Only a view that lays out cards needs this tap; the other brings its prize without it.
    if (game.find('card1')) await game.tap('card1');
    await game.until(prize, 30_000);
  },
);

it('introduces a view of the lobby over it in a room, too', async () => {
  // `onDealGuide` looks into the lobby's rows first, wherever the player is, so 10401 comes here
  // just as in the hall.
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  await game.open(ViewConstantVals.TASK);
  expect(await follow(game)).toBe('10401');
});

it.each([
  ['jifen', '11002 11003! 11004', CmdCode.CANNON_SKIN_USE],
  ['missilesToggle', '11202! 11203', CmdCode.SKILL_USE],
  ['lampsToggle', '11302! 11303', CmdCode.SKILL_USE],
])('acts for the player after his first touch on %s', async (control, steps, command) => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  await game.step(1000);
  await game.tap(control);
  expect(await follow(game)).toBe(steps);
  // Exactly one message of the command shows that following the guide neither leaves the action
  // out nor repeats it.
  expect(game.received(command)).toHaveLength(1);
});

it('lets auto fire spend no beans while a module’s guide covers its switch', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.step(1000);
  events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true, x: 500, y: 400 });
  await game.tap('lampsToggle');
  await game.until(() => layerOf(game));
  // Counted once the layer is up. An equal number after 3000 means not a single shot, and the rise
  // after the guide comes without auto fire being switched on again.
  const before = shots();
  await game.step(3000);
  expect(shots()).toBe(before);
  await follow(game);
  await game.until(() => shots() > before);
});

it('leaves a player the cannon that he has chosen', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  // The cannon is changed before the button is pressed, so the player has made his choice by the
  // time the guide would come. The button must then just open its view.
  putOn(game.world, game.player, 'PT10');
  await game.step(1000);
  await game.tap('jifen');
  await game.step(2000);
  expect([game.find('wingMainView') !== undefined, layerOf(game)]).toEqual([true, undefined]);
});

it('shows the advanced lamp to a player who has no plain one', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  const { wallet } = game.player;
  wallet.take({ id: PropId.LAMP, count: wallet.count(PropId.LAMP) });
  wallet.give({ id: PropId.ADVANCED_LAMP, count: 1 });
  // The counts were changed on the server alone; the client must hear of them before the drawer
  // opens, as they decide which lamp is shown.
  game.player.pushBackpack();
  await game.step(1000);
  await game.tap('lampsToggle');
  expect(await follow(game)).toBe('11401! 11402');
});

it('promises no big fish for a lamp that was refused, and comes back with the drawer', async () => {
  const { game, seat } = await startRoom({ scenario: 'moduleGuides' });
  // The getter is replaced for this seat's room only, so the lamp is refused while everything else
  // runs as usual.
  const bars = vi.spyOn(seat.room.director, 'barsSkills', 'get').mockReturnValue(true);
  await game.step(1000);
  await game.tap('lampsToggle');
  // 11303 is missing, as it would speak of a lamp that never worked.
  expect(await follow(game)).toBe('11302!');
  await game.tap('确定');
  bars.mockRestore();
  // The first press folds the drawer in and the second opens it again, which must bring 11302
  // back, this time followed by 11303.
  for (const _fold of ['in', 'out']) {
    await game.tap('lampsToggle');
    await game.step(1000);
  }
  expect(await follow(game)).toBe('11302! 11303');
});

it('leads from the player’s data to binding a phone', async () => {
  const game = await startInHall({ scenario: 'bindPhone', player: owesModuleGuides });
  await game.open(ViewConstantVals.USERCENTER);
  expect(await follow(game)).toBe('10501! 10502');
  // The test never opens this view itself, so it can only have come from following the steps.
  expect(game.find('BINDINGPHONE')).toBeTruthy();
});

it.each([
  ['club', 'rows/club', '10601'],
  ['arena', '竞技场', '10701'],
  ['privateRooms', '私人房', '10801'],
])('says a word on the first visit in the scenario %s', async (scenario, entrance, steps) => {
  const game = await startInHall({ scenario, player: owesModuleGuides });
  await game.tap(entrance);
  expect(await follow(game)).toBe(steps);
});

it('speaks of no view that was closed before it came, but the next time', async () => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  // Slow loading leaves a gap between opening the view and the guide's arrival, and the view is
  // closed within it.
  loadSlowly(900);
  await game.open(ViewConstantVals.TASK);
  PopLayerManger.closeView(ViewConstantVals.TASK);
  await game.step(3000);
  // Group 104 must still be due: a guide that nobody has seen doesn't count as given.
  expect([layerOf(game), isGuideDue(game.player, 104)]).toEqual([undefined, true]);
  await game.open(ViewConstantVals.TASK);
  expect(await follow(game)).toBe('10401');
});

it('introduces a prop in the hall whatever view the player leaves meanwhile', async () => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  await game.open(ViewConstantVals.MAIL);
  loadSlowly(900);
  GameUtil.onCheckPropGuide(PropId.ADVANCED_LAMP);
  // The mail view goes while the panel may still be loading. The prop's guide isn't tied to that
  // view and must come all the same.
  PopLayerManger.closeView(ViewConstantVals.MAIL);
  await game.until('去使用');
});

it('lets the login’s offers wait until a new prop has been introduced', async () => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  loadSlowly(900);
  GameUtil.onCheckPropGuide(PropId.HAMMER);
  // Emptied first, so that the sign-in view is the only offer in the queue and nothing else can
  // delay it.
  GameUtil.globalDataInfo.popViewAdList = [];
  GameUtil.pushAdViewToList(POPVIEW_MESSAGE_LIST_ENUM.SIGN, () => PopLayerManger.popView(ViewConstantVals.SIGN));
  GameUtil.setPopViewAdListUnLock();
  await game.until('知道了');
  // The queue has been unlocked all this time, so the panel alone holds the sign-in view back.
  // Pressing its button lets the view in.
  await game.step(3000);
  expect(PopLayerManger.getPopView(ViewConstantVals.SIGN)).toBeFalsy();
  await game.tap('知道了');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.SIGN));
});

it('introduces a prop once the player’s skill is over, as he can’t fire meanwhile', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  const { skills } = game.world.rooms;
  const seat = game.world.rooms.seatOf(game.player)!;
  await game.tap(await game.until(`skill${SKILL_IDS.SKILL_LOCKFISH}`));
  await game.step(1000);
  GameUtil.onCheckPropGuide(PropId.HAMMER);
  await game.step(3000);
  // Both are checked together: while the skill runs, the missing layer shows that the guide is
  // waiting. If the skill had ended, it would prove nothing.
  expect([skills.running(seat, SKILL_IDS.SKILL_LOCKFISH) !== undefined, layerOf(game)]).toEqual([true, undefined]);
  await game.until(() => layerOf(game), 60_000);
  expect(skills.running(seat, SKILL_IDS.SKILL_LOCKFISH)).toBeUndefined();
});

it('leads from a new prop in the hall to its drawer in a room', async () => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  GameUtil.onCheckPropGuide(PropId.ADVANCED_LAMP);
  await game.until('去使用');
  // Lets the panel's opening animation end before it is tapped.
  await game.step(300);
  await game.tap('去使用');
  // The advanced lamp has no entry in `HALL_PLACES`, so `leadOn` stores its module guide and asks
  // for a room. The first step comes once the player is there.
  await game.until(() => shownStep(game) === 11401);
  expect(await follow(game)).toBe('11401! 11402');
});

// In the last row the level is high enough but there is only one card. `unlocksArena` needs both,
// so the player is led to the matches, like the one in the row before.
it.each([
  ['house card', 'privateRooms', PropId.HOUSE_CARD, '创建房间'],
  ['match card', 'newcomer', PropId.MATCH_CARD, '新秀赛'],
  ['single match card at a high level', ONE_CARD, PropId.MATCH_CARD, '新秀赛'],
])('leads from a new %s in the hall to where it is used', async (_, scenario, card, place) => {
  const game = await startInHall({ scenario, player: owesModuleGuides });
  GameUtil.onCheckPropGuide(card);
  await game.until('去使用');
  await game.step(300);
  await game.tap('去使用');
  await game.until(place);
});

it('has a new member of a club sign in, though his line breaks', async () => {
  const game = await startInHall({ scenario: 'clubMember', player: owesModuleGuides });
  await game.tap('rows/club');
  await game.until(() => shownStep(game) === 11501);
  await game.step(900);
  // The line breaks on the group's first step, so the whole group must start again at 11501 and
  // still end in a single sign-in.
  await breakLine(game);
  expect(await follow(game)).toBe('11501 11502! 11503! 11504 11505 11506 11507');
  expect(game.received(CmdCode.LABOUR_UNION_SIGN_IN)).toHaveLength(1);
  await expectSettled(game);
});

it('doesn’t ask a member to sign in who has done so before the guide began', async () => {
  const game = await startInHall({ scenario: 'clubMember', player: owesModuleGuides });
  // Signs in by the bare command before the club is opened, so 11502 to 11504, which lead to
  // signing in, have to be left out.
  ask(CmdCode.LABOUR_UNION_SIGN_IN);
  await game.step(500);
  await game.tap('rows/club');
  expect(await follow(game)).toBe('11501 11505 11506 11507');
  expect(game.find('clubSign')).toBeUndefined();
});

it.each([
  ['worldBoss', '11701 11702 11703! 11704 11705! 11706'],
  ['bossWar', '11801 11802 11803! 11804! 11805'],
])('shows a newcomer round the room of %s', async (scenario, steps) => {
  const game = await startInHall({ scenario, player: owesModuleGuides });
  await game.until('进入战场');
  await game.step(500);
  await game.tap('进入战场');
  expect(await follow(game)).toBe(steps);
});

it('claims the first online reward', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  // With one second left the reward is soon due, so the guide comes without a long wait. The first
  // touch moves it on, and by the second the claim must have been sent, once.
  game.push(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, {
    itemList: [{ minutes: 1 }],
    leftSeconds: 1,
  });
  await game.until(() => fingerOf(game));
  await obey(game);
  await game.step(900);
  await obey(game);
  expect([shownStep(game), game.sent(CmdCode.ONLINE_AWARD_PRIZE).length]).toEqual([10903, 1]);
});

it('introduces new props one after another, and leads to the lamp’s drawer', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  for (const id of [PropId.HAMMER, PropId.LAMP]) GameUtil.onCheckPropGuide(id);
  // The hammer's panel has only the button to acknowledge it, and pressing that asks for the next
  // prop. The lamp's panel leads on to the drawer.
  for (const button of ['知道了', '去使用']) {
    await game.until(button);
    await game.step(300);
    await game.tap(button);
  }
  // Here the drawer is still shut, so the guide begins with 11301. A player who opens it himself
  // starts with 11302.
  expect(await follow(game)).toBe('11301! 11302! 11303');
  await expectSettled(game);
});

it('introduces a prop once that comes twice before its turn', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  for (let gain = 0; gain < 2; gain++) {
    // The list is emptied before each gain, so it can't be what keeps the second introduction from
    // coming.
    GuideGlobalData.ins._propGuideList = [];
    GameUtil.onCheckPropGuide(PropId.HAMMER);
  }
  await game.until('知道了');
  await game.step(300);
  await game.tap('知道了');
  await game.step(5000);
  expect(layerOf(game)).toBeUndefined();
});

it('announces waiting modules one by one, and enters an unlocked room', async () => {
  const game = await startInHall({ scenario: 'moduleGuides' });
  // This room waits in the pool while the match room is announced. Closing the first announcement
  // must bring up the second, whose button then leads into the waiting room.
  GameUtil.globalDataInfo.pushUnlockPool(UNLOCK_NEW_MODEL_ENUM.ROOM_QIAN);
  await game.open(ViewConstantVals.UNLOCKMODULEVIEW, [UNLOCK_NEW_MODEL_ENUM.ROOM_MATCH]);
  await game.tap('new_function/close');
  await game.step(2000);
  await game.tap('立即前往');
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.name === '千炮房');
});

it('leaves a player who can’t afford the room that his level has opened in his seat', async () => {
  const { game, seat } = await startRoom({ scenario: { level: 20, score: 20_000 } });
  await game.open(ViewConstantVals.UNLOCKMODULEVIEW, [UNLOCK_NEW_MODEL_ENUM.ROOM_WAN]);
  await game.tap('立即前往');
  await game.step(3000);
  expect(game.world.rooms.seatOf(game.player)).toBe(seat);
  // The one login is that of the first room, so no other room was even tried.
  expect(game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE)).toHaveLength(1);
});

it('introduces new props in the next room whatever waited or played in the last', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  await game.tap(await game.until(`skill${SKILL_IDS.SKILL_LOCKFISH}`));
  await game.step(1000);
  // The skill is still playing, so the hammer has to wait, and the player leaves the room before
  // its turn. Neither may keep the lamp from being introduced in the next room.
  GameUtil.onCheckPropGuide(PropId.HAMMER);
  events.emit(ConstantVals.JUMP_MODULEGUIDE, true);
  await game.step(1000);
  await game.enterRoom(ROOM_KINDS[1]);
  GameUtil.onCheckPropGuide(PropId.LAMP);
  await game.until('moduleGuide');
});

it('introduces no prop in a contest, but the next one after it', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  // Set by hand, which makes the client take the room for a contest without one being started.
  GameUtil.gameType = ConstantVals.GAME_TYPE_MATCH;
  GameUtil.onCheckPropGuide(PropId.ADVANCED_LAMP);
  await game.step(5000);
  expect(layerOf(game)).toBeUndefined();
  GameUtil.gameType = ConstantVals.GAME_TYPE_NORMAL;
  await game.enterRoom(ROOM_KINDS[1]);
  // The same prop as before: being passed over in the contest mustn't have used up its
  // introduction.
  GameUtil.onCheckPropGuide(PropId.ADVANCED_LAMP);
  await game.until('去使用');
});

it('introduces the next new prop after a lost line has swept an introduction away', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  GameUtil.onCheckPropGuide(PropId.BRASS_MISSILE);
  await game.until('moduleGuide');
  await breakLine(game);
  // The panel has gone without a press of its buttons, so nothing has asked for the next prop. The
  // lamp must be introduced nevertheless.
  expect(game.find('moduleGuide')).toBeUndefined();
  GameUtil.onCheckPropGuide(PropId.LAMP);
  await game.until('moduleGuide');
});

it('introduces the next new prop after one whose introduction has not loaded', async () => {
  const { game } = await startRoom({ scenario: 'moduleGuides' });
  // Only the first load yields null; the later ones go through to the real method.
  const load = vi.spyOn(game.get(GameSceneHandle), 'load').mockResolvedValueOnce(null);
  GameUtil.onCheckPropGuide(PropId.BRASS_MISSILE);
  // The lamp is gained only after the failing load has been used up, or else it might be the
  // lamp's panel that doesn't load.
  await game.until(() => load.mock.calls.length > 0);
  GameUtil.onCheckPropGuide(PropId.LAMP);
  await game.until('moduleGuide');
});
