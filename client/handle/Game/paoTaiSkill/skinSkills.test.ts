/*
 * Plays the skin skills in a room whose client and server run together, and compares what both
 * sides make of them. A typical test readies a skill, taps its button, steps the game until the
 * show has come and gone, and then looks at the requests sent, the claims heard, the fish left and
 * the energy. Nearly as much care goes to the way out: after a refusal, a lost line or a hidden
 * page, the shield must be down, the cannon free and no show left. The helpers at the top carry
 * these steps, and each test starts a room of its own.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { textOfPoints } from '@game/common/data/cannonSkillAims';
import { NEED_ENERGY, WHOLE_SEA_SKILL } from '@game/common/data/cannonSkills';
import { mirrored } from '@game/common/fish/curve';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, assets, Button, events, type Point, Skeleton, SpriteFrame } from '@game/engine';
import { wearWing } from '@game/server/families/wardrobe';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';
import type { SkillTick } from '../catch/SkillCatches';
import { layers } from '../layers';
import { STAGED_SKILLS } from './CannonSkillData';
import { CannonSkillLayerScript } from './CannonSkillLayerScript';
import { CannonSkillResultScript } from './CannonSkillResultScript';
import { EnergyRefreshScript } from './EnergyRefreshScript';
import { SkillShow } from './shows/SkillShow';

const SMALL_FISH = 1;
/**
 * Straight above the own cannon: a beam aimed here is sent as 270.
 */
const AHEAD = { x: 568, y: 274 };
const THREE_POINTS = [{ x: 300, y: 300 }, AHEAD, { x: 800, y: 420 }];

const start = () => startRoom({ scenario: 'skinSkills' });
/**
 * The requests that the client has sent, so that their number tells whether it asked once, twice
 * or not at all.
 */
const uses = ({ game }: Room) => game.sent(CmdCode.SKILL_USE, buildProto.SkillUseReq);
const isShielded = ({ game }: Room) => game.get(CannonSkillLayerScript).ShieldNode.active;
/**
 * Gives undefined when there is no cannon, so a test must compare with false; a mere falsy check
 * would also pass without one.
 */
const isBanned = () => layers.cannons()?.m_pBottomCannon?.trigger._banFire;
/**
 * Searches from the parent of the skill layer and finds the shows of both seats.
 */
const shows = ({ game }: Room) => game.get(CannonSkillLayerScript).node.parent!.getComponentsInChildren(SkillShow);

/**
 * The state to which every way out of a skill must return: no shield, no ban on firing and no
 * show.
 */
function expectOver(room: Room): void {
  expect(isShielded(room)).toBe(false);
  expect(isBanned()).toBe(false);
  expect(shows(room)).toEqual([]);
}

/**
 * Records the claims of either seat from now on, so call it before the skill starts. The array is
 * also the key under which the listener is removed after the test.
 */
function hearTicks(): SkillTick[] {
  const ticks: SkillTick[] = [];
  events.on(ConstantVals.PAOTAI_SKILL_CATCH_FISH, tick => ticks.push(tick), ticks);
  onTestFinished(() => events.targetOff(ticks));
  return ticks;
}

/**
 * Readies a skill and presses its button, then taps the aims. The code is a skill's number alone,
 * such as 117, or ten times the number plus the stage: 1153 is skill 115 at stage 3. With aims it
 * first waits for the layer that takes them, or the taps would come too early.
 */
async function press({ game }: Room, code: number, aims: Point[] = []): Promise<void> {
  await game.cue('ready a skin skill', code);
  await game.step(1100);
  await game.tap('skinSkill');
  if (aims.length > 0) await game.until('shieldSkillLayer');
  for (const point of aims) await game.tap(point);
}

/**
 * Steps the game by 200 ms until the condition holds, and fails if it doesn't within the given
 * seconds: 3.4 allow 17 steps. The condition is asked once more at the end, so it must be free of
 * side effects.
 */
async function stepUntil({ game }: Room, isDone: () => unknown, seconds = 30): Promise<void> {
  for (let left = seconds * 5; left > 0 && !isDone(); left--) await game.step(200);
  expect(isDone()).toBeTruthy();
}

it('fills the bar with hits, explains the skill, and offers it when the bar is full', async () => {
  const room = await start();
  const { game } = room;
  const bar = await game.until(() => game.find('bg_3')?.getComponent(EnergyRefreshScript));
  await game.tap('skillHelp');
  expect([bar.tipSpr.node.active, bar.tip.string, game.find('skinSkill')]).toEqual([
    true,
    expect.stringContaining('流光射线'),
    undefined,
  ]);
  // The scenario starts five points short of a full bar, which the five shots below have to make
  // up.
  expect(bar.energyPro.progress).toBeCloseTo(1 - 5 / NEED_ENERGY);
  room.setLuck(false);
  await room.place(SMALL_FISH, AHEAD);
  for (let shot = 0; shot < 5; shot++) {
    await game.tap(AHEAD);
    await game.step(500);
  }
  expect(bar.energyPro.progress).toBe(1);
  expect(bar.maxPar.node.active).toBe(true);
  expect(bar.tipSpr.node.active).toBe(false);
  expect(game.find('skinSkill')?.component(Button).normalSprite).toBe(
    assets.get('fish/skillEnergy/icon/3', SpriteFrame),
  );
  // The other seat's use of a skill must not take away the button that the own seat has earned.
  await game.cue('the robot uses a skin skill', 117);
  expect(game.find('skinSkill')).toBeDefined();
});

/** How often a show claims the whole sea, where the clock doesn't decide it: for the own seat, and for the other. */
const CLAIMS: Partial<Record<string, number[]>> = {
  '112_2': [2, 2],
  '113_3': [1, 1],
  '115_2': [1, 1],
  '115_3': [0, 0],
  '116_3': [1, 1],
  '117_1': [1, 0],
  '120_2': [2, 2],
  '120_3': [1, 1],
  '123_1': [1, 1],
  '124_1': [1, 0],
  '126_1': [3, 0],
  '129_1': [7, 7],
  '131_1': [4, 4],
  '132_1': [3, 3],
  '133_1': [3, 3],
  '134_1': [4, 4],
  '137_1': [1, 1],
  '144_1': [2, 2],
  '149_1': [6, 6],
  '163_1': [4, 4],
};

describe.each(STAGED_SKILLS)('skill $id at stage $stage', ({ id, stage }) => {
  it('plays to its result for the own seat, and for the other without touching the own', async () => {
    const room = await start();
    const { game, seat } = room;
    // Skill 112 at stage 1 becomes code 1121. A skill without an entry in `CLAIMS` gives undefined
    // here, and its claims are then not counted.
    const [code, claims] = [10 * id + stage, CLAIMS[`${id}_${stage}`]];
    const isRunning = (user = seat) => game.world.rooms.skills.running(user, id);
    const ticks = hearTicks();
    // Fifteen fish, in five columns from x 170 to 970 and three rows, so that shows which catch in
    // one area only also find some.
    for (let x = 170; x < 1000; x += 200) for (const y of [120, 274, 440]) await room.place(SMALL_FISH, { x, y });
    const before = game.player.wallet.score;
    // Only the beam at stage 1 and the lightning at stage 3 are aimed, with one point and with
    // three. The others start from the button alone.
    await press(room, code, code === 1121 ? [AHEAD] : code === 1153 ? THREE_POINTS : []);
    // Waiting for the show to appear comes first; otherwise the next wait would be over before the
    // show had begun.
    await stepUntil(room, () => shows(room).length === 1);
    await stepUntil(room, () => shows(room).length === 0);
    // The ingot choice of 120 waits for nobody here, which is its longest course.
    expect(isRunning(), 'the server outlasts the show').toBeTruthy();
    // The server has to keep the skill running beyond the show, for late claims, but must close it
    // within 3.4 s.
    await stepUntil(room, () => !isRunning(), 3.4);
    const won = game.player.wallet.score - before;
    if (claims) expect(ticks).toHaveLength(claims[0]);
    // The chosen lightning strikes the server's fish, which swim on.
    if (code !== 1153) expect(won).toBeGreaterThan(0);
    if (won > 0) {
      await game.until('buyu1_result');
      const score = game.get(CannonSkillResultScript).lb_num;
      await stepUntil(room, () => score.string === String(won), 5);
      await stepUntil(room, () => !score.isValid, 5);
    }
    // The button comes back only if the skill has won nothing. In either case there was a single
    // request.
    const isOfferedAgain = game.find('skinSkill') !== undefined;
    expect([isShielded(room), isBanned(), isOfferedAgain, uses(room).length]).toEqual([false, false, won === 0, 1]);

    // Empties the same array that the listener fills, so that the second half counts the other
    // seat's claims alone.
    ticks.length = 0;
    await game.cue('the robot uses a skin skill', code);
    await stepUntil(room, () => shows(room).length === 1);
    expect(isShielded(room)).toBe(false);
    await stepUntil(room, () => shows(room).length === 0);
    if (claims) expect(ticks).toHaveLength(claims[1]);
    // The robot's show plays on this client too, yet it may not add to the player's score.
    expect(game.player.wallet.score).toBe(before + won);
    await expectSettled(game);
  }, 60_000);
});

// Files take long here, so they must be loaded while the skill waits to be used. If loading began
// with the tap, the show would lag behind the server, which must still be running the skill when
// the show ends.
it('has its play at hand when it is ready, since the server doesn’t wait for files', async () => {
  const room = await start();
  loadSlowly(900);
  await room.game.cue('ready a skin skill', 1132);
  await room.game.step(5000);
  await room.game.tap('skinSkill');
  await stepUntil(room, () => shows(room).length === 1);
  await stepUntil(room, () => shows(room).length === 0);
  expect(room.game.world.rooms.skills.running(room.seat, 113)).toBeTruthy();
});

it('catches along the aimed beam only, and ignores a touch at the bottom edge', async () => {
  const room = await start();
  const [hit, spared] = [
    await room.place(SMALL_FISH, { x: 568, y: 500 }),
    await room.place(SMALL_FISH, { x: 100, y: 500 }),
  ];
  const ids = [hit.fishId, spared.fishId];
  // The first touch, at y 39, is too low to count. The single request below, with the aim 270,
  // shows that the second touch was the one taken.
  await press(room, 112, [{ x: 100, y: 39 }, AHEAD]);
  await room.game.step(3000);
  expect(uses(room)).toEqual([{ id: '112', cannonSkillExtInfo: '270' }]);
  expect(ids.map(id => room.seat.room.sea.find(id) !== undefined)).toEqual([false, true]);
});

it('sends the three points of the lightning, and thaws the fish when a picture fails to load', async () => {
  const room = await start();
  const emit = vi.spyOn(events, 'emit');
  // Bound before the spy is set, so that the other paths reach the real loader and not the spy
  // itself.
  const load = assets.load.bind(assets);
  vi.spyOn(assets, 'load').mockImplementation(async (path, ...rest) =>
    path.endsWith('lszg_3_role') ? null : load(path, ...rest),
  );
  // The missing picture makes the show break off, and its end steps must still undo the ice that
  // it had already laid.
  await press(room, 1153, THREE_POINTS);
  await room.game.step(4000);
  // The points travel in the order of the taps, with two decimals each.
  expect(uses(room)[0].cannonSkillExtInfo).toBe('(300.00, 300.00),(568.00, 274.00),(800.00, 420.00)');
  const ice = emit.mock.calls.map(([name]) => name).filter(name => String(name).includes('FROZEN_EFF'));
  expect([ice, shows(room), isShielded(room)]).toEqual([
    [ConstantVals.SHOW_FROZEN_EFF, ConstantVals.HIDE_FROZEN_EFF],
    [],
    false,
  ]);
});

it('catches near the chosen points of the lightning, for which no client claims', async () => {
  const room = await start();
  const { sea } = room.seat.room;
  const fish = await room.release(SMALL_FISH);
  await room.game.cue('ready a skin skill', 1153);
  await room.game.step(10_000);
  const { fishId, node } = fish;
  // Goes straight to the server, without the client's button. The fish can then only be caught by
  // the server's own reckoning from the three points, which the empty list of catch requests below
  // confirms.
  room.game.world.rooms.skills.use(room.seat, 115, textOfPoints([node.position, node.position, node.position]));
  await room.game.step(3000);
  expect([sea.find(fishId), room.game.sent(CmdCode.GAMESERVER_FISHCATCHFISH)]).toEqual([undefined, []]);
});

it("catches with the robot's beam where the player sees it", async () => {
  const room = await start();
  const { game, seat } = room;
  const { sea } = seat.room;
  await game.cue('the robot uses a skin skill', 112);
  // The beam catches at once, so the test doesn't wait for the announcement.
  await stepUntil(room, () => shows(room).length === 1, 1);
  // A point on the beam as the viewer sees it, taken from the picture on the other seat's layer.
  const onBeam = shows(room)[0].TOP.children[0].get('body4').worldPosition;
  const [hit, spared] = seat.room.spawner.release(SMALL_FISH, [0, 0], 30);
  const placeOf = ({ id }: { id: number }) => (id === hit.id ? onBeam : { x: 60, y: 580 });
  // Pins one fish to the beam and the other far from it. The view of chair 0 is turned against the
  // server's coordinates, so the places are mirrored for it; without that the test would hold for
  // one chair only.
  vi.spyOn(sea, 'positionOf').mockImplementation(fish => (seat.chair === 0 ? mirrored(placeOf(fish)) : placeOf(fish)));
  await game.step(2000);
  expect([hit, spared].map(({ id }) => sea.find(id) !== undefined)).toEqual([false, true]);
});

it('gives back the automatic fire that its show has interrupted, also to a lock that ends later', async () => {
  const room = await start();
  const { game, seat } = room;
  const isFiring = () => !game.get(GameButtonLayer).autoFireOver;
  await room.place(SMALL_FISH, { x: 200, y: 300 });
  room.setLuck(false);
  await game.tap('autoDoFish');
  // The lock begins before the show and is waited out after it, so the two overlap.
  game.world.rooms.skills.use(seat, SKILL_IDS.SKILL_LOCKFISH);
  await press(room, 117);
  await stepUntil(room, () => shows(room).length === 1);
  expect(isFiring()).toBe(false);
  await stepUntil(room, () => shows(room).length === 0);
  expect(isFiring()).toBe(true);
  await stepUntil(room, () => game.world.rooms.skills.running(seat, SKILL_IDS.SKILL_LOCKFISH));
  // The end of the lock comes after the fire has been given back, and must not switch it off
  // again.
  await stepUntil(room, () => !game.world.rooms.skills.running(seat, SKILL_IDS.SKILL_LOCKFISH));
  await game.step(1000);
  expect(isFiring()).toBe(true);
});

it("steers the dragon's fire by a touch, and gives the barrel back", async () => {
  const room = await start();
  const ticks = hearTicks();
  await press(room, 116);
  await room.game.step(2000);
  const [figure] = layers.cannons()!.m_pBottomCannon!.mpCannon!.children;
  // While the dragon is out, the cannon's own figure is hidden. Before any touch the fire lies
  // straight ahead.
  expect([figure.active, ticks.at(-1)?.touchPos]).toEqual([false, { x: 568, y: 100 }]);
  await room.game.tap({ x: 268, y: 424 });
  await room.game.step(300);
  const { x, y } = ConstantVals.CANNON_BASEPOS;
  // The touch sets the direction, not the distance: the fire lands 150 to the left and 200 up,
  // which is 250 from the base. The -1 allows a difference of up to 5, as rounding to tens would.
  expect(ticks.at(-1)?.touchPos).toEqual({ x: expect.closeTo(x - 150, -1), y: expect.closeTo(y + 200, -1) });
  await stepUntil(room, () => figure.active, 6);
});

it("ends the other seat's dragon when its player leaves, and skips aims that are no numbers", async () => {
  const room = await startRoom({ rivalChair: 0 });
  const { game, seat } = room;
  // Pushes the start of a skill as the server would for the rival, without any skill running on
  // the server.
  const begin = (id: string, cannonSkillExtInfo = '') =>
    game.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, {
      id,
      uid: seat.opposite?.player.id,
      cannonSkillExtInfo,
    });
  // Of the three parts only the middle one is a pair of numbers, so one picture appears. Its y 200
  // is seen at 440, since the other seat's view is flipped in a room 640 high.
  await begin('114', 'x_y/300_200/7');
  await game.step(4000);
  expect(shows(room)[0].TOP.children.map(it => it.position)).toEqual([{ x: 300, y: 440 }]);
  await stepUntil(room, () => shows(room).length === 0);
  await begin('116');
  await stepUntil(room, () => shows(room).length === 1);
  await game.push(CmdCode.GAMESERVER_OTHERSTANDUP, buildProto.GameServerStandUpResp, { chairid: room.chairIdOther });
  // One second allows five steps, so the show has to be ended by the player's leaving and not by
  // its own course.
  await stepUntil(room, () => shows(room).length === 0, 1);
});

it("turns the other seat's dragon to what it burns, and shows no fire before", async () => {
  const room = await startRoom({ rivalChair: 0 });
  const { game, seat, chairIdOther: charid } = room;
  const { node, fishId: fishid } = await room.place(SMALL_FISH, { x: 868, y: 300 });
  await game.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, {
    id: '116',
    uid: seat.opposite?.player.id,
  });
  await game.step(4000);
  const barrel = layers.cannons()!.getCannonInfo(charid)!.node!;
  const head = () => barrel.getComponentsInChildren(Skeleton).map(({ animation }) => animation);
  // With nothing caught yet, the dragon idles without fire.
  expect(head()).toContain('2idle');
  const { x, y } = node.position;
  // The catch carries the skill's number, negated, in place of a bullet, which ties it to the
  // dragon.
  await game.push(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, buildProto.GameServerFishCatchFishResp, {
    charid,
    gameServerFishFishState: [{ fishid, charid, fishState: true, bulletId: -116 }],
  });
  await stepUntil(room, () => head().includes('4idle'), 2);
  const { x: fromX, y: fromY } = layers.cannons()!.m_pTopCannon!.anchorPosition;
  const degrees = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI;
  // The barrel must point from its anchor to the fish, to within half a degree. Whole turns make
  // no difference, hence the remainder.
  expect((barrel.angle - degrees) % 360).toBeCloseTo(0, 0);
});

it('plays the ingot that the player chooses', async () => {
  const room = await start();
  await press(room, 1203);
  await stepUntil(room, () => room.game.find('select'));
  await room.game.tap('cyb');
  await room.game.step(300);
  // Collects the sprites of all nodes in the show, so the test doesn't depend on where the ingot
  // hangs.
  const pictures = shows(room)[0]
    .node.subtree()
    .map(node => node.getComponent('Sprite'));
  expect(pictures).toContainEqual(
    expect.objectContaining({ spriteFrame: assets.get('fish/paoTaiSkill/res/large/cyb', SpriteFrame) }),
  );
  expect(room.game.find('select')).toBeUndefined();
});

it.each(['refuse', 'swallow'] as const)(
  'frees the cannon and offers the skill again when the server does this: %s',
  async kind => {
    const room = await start();
    room.game.world.faults.add({ kind, command: CmdCode.SKILL_USE, times: 1 });
    await press(room, 1122);
    // Shield and ban are already on while the request is under way, so each failure has something
    // to undo.
    expect({ isShielded: isShielded(room), isBanned: isBanned() }).toEqual({ isShielded: true, isBanned: true });
    // A swallowed request gets no answer at all. The client has to give up by itself within this
    // time, and without asking again.
    await room.game.step(12_000);
    expectOver(room);
    expect(uses(room)).toHaveLength(1);
    expect(room.game.find('skinSkill')).toBeDefined();
  },
);

it.each([117, 1122])('asks once when the button of %i is pressed twice', async code => {
  const room = await start();
  await press(room, code);
  // Aims at a place on the screen instead of a named node, so the second press is made whether or
  // not the button is still there.
  await room.game.tap({ x: 690, y: 180 });
  await room.game.step(4000);
  expect([uses(room).length, shows(room).length]).toEqual([1, 1]);
});

it.each([
  ['a formation', 'isInFormation'],
  ['the wave that is announced', 'isSweeping'],
] as const)('keeps the energy and frees the cannon when %s forbids the skill', async (_what, state) => {
  const room = await start();
  vi.spyOn(room.seat.room.director, state, 'get').mockReturnValue(true);
  await press(room, 117);
  await room.game.step(1500);
  expectOver(room);
  // For a skill without aims the request does go out, and it is the server's refusal that frees
  // the cannon.
  expect(uses(room)).toHaveLength(1);
  expect(room.game.find('skinSkill')).toBeDefined();
});

it.each([0, 1000])('says before the player aims that the skill is barred, %d ms from the server', async latencyMs => {
  const room = await start();
  const { game } = room;
  vi.spyOn(room.seat.room.director, 'isInFormation', 'get').mockReturnValue(true);
  await game.cue('ready a skin skill', 1153);
  await game.step(1100);
  // Set only after the skill is ready, so that the delay falls on the question whether the skill
  // is allowed.
  game.network.latencyMs = latencyMs;
  await game.tap('skinSkill');
  await game.until('鱼阵期间不能使用炮台技能');
  await game.step(500);
  expectOver(room);
  // Looks again later, when a slow answer has had time to arrive, as that must not open the aiming
  // or shut the cannon after all.
  await game.step(4000);
  expectOver(room);
  expect([uses(room), game.find('shieldSkillLayer')]).toEqual([[], undefined]);
  expect(game.find('skinSkill')).toBeDefined();
});

it('frees the cannon when the page was hidden as the skill began', async () => {
  const room = await start();
  await press(room, 1122);
  appState.hidden = true;
  await room.game.step(3000);
  appState.hidden = false;
  // Long enough for the skill to run out on the server after the page is back.
  await room.game.step(14_000);
  expectOver(room);
  expect(uses(room)).toHaveLength(1);
  await expectSettled(room.game);
});

it.each([
  ['is announced', 1000, 40_000],
  ['plays', 3500, 40_000],
  ['plays, until shortly before its end', 3500, 20_000],
])('frees the cannon soon after the end of a skill whose player looks away while it %s', async (_when, ms, away) => {
  // Skill 162 is left at 1 s, while it is announced, or at 3.5 s, in mid-show. After 40 s away it
  // is long over, and after 20 s it is about to end; both must leave the cannon free within 7 s of
  // the return.
  const room = await start();
  await press(room, 162);
  await room.game.step(ms);
  appState.hidden = true;
  await room.game.step(away);
  appState.hidden = false;
  await room.game.step(7000);
  expectOver(room);
  expect(room.game.find('skinSkill')).toBeDefined();
});

it('keeps what a skill has yet to catch when its player looks away in mid-show', async () => {
  const room = await start();
  await room.place(SMALL_FISH, AHEAD);
  await press(room, 116);
  // The only fish is gone, so the skill has caught something and yet has most of its catch left.
  await stepUntil(room, () => room.seat.room.sea.fish.length === 0);
  appState.hidden = true;
  await room.game.step(20_000);
  // Nearly all of the energy must be back at the seat, as one small fish uses up less than a tenth
  // of it.
  expect(room.seat.describe().cannonEnergy).toBeGreaterThan(0.9 * NEED_ENERGY);
});

it('catches on a slow line though its only claim comes at its end', async () => {
  const room = await start();
  const { game } = room;
  await room.place(SMALL_FISH, AHEAD);
  await game.cue('ready a skin skill', 137);
  await game.step(1100);
  // The line slows down only once the skill is ready. The one claim then reaches the server late,
  // and counts only if the skill is still running there.
  game.network.latencyMs = 500;
  const before = game.player.wallet.score;
  await game.tap('skinSkill');
  await stepUntil(room, () => shows(room).length === 1);
  await stepUntil(room, () => !game.world.rooms.skills.running(room.seat, 137));
  expect(game.player.wallet.score).toBeGreaterThan(before);
});

it("doesn't let the other seat's show over the whole sea catch for the own beam", async () => {
  const room = await start();
  const { fishId } = await room.place(SMALL_FISH, { x: 100, y: 500 });
  await press(room, 112, [AHEAD]);
  await room.game.step(1500);
  // The claim of another seat's show as this client would hear it: claims carry the own chair
  // whichever seat the show belongs to. It arrives while the own beam is running, and must not be
  // taken for the beam's.
  const tick = { skillId: WHOLE_SEA_SKILL, chairId: room.chairId, touchPos: null, bodyR: null, isOneTimes: 0 };
  events.emit(ConstantVals.PAOTAI_SKILL_CATCH_FISH, tick);
  await room.game.step(1000);
  // The fish at x 100 is well off the beam, so only the claim for the whole sea could have caught
  // it.
  expect(room.seat.room.sea.find(fishId)).toBeDefined();
});

it('ends the show with the line, and keeps the energy that the skill had left', async () => {
  const room = await start();
  await room.place(SMALL_FISH, AHEAD);
  await press(room, 162);
  await room.game.step(3000);
  room.game.cut();
  await room.game.step(2000);
  expectOver(room);
  // Read from the client's record of the seat, which must show the energy that the server kept.
  expect(GameUtil.globalDataInfo.siteDownRespInfo.get(room.chairId)?.cannonEnergy).toBeGreaterThan(0);
  await expectSettled(room.game);
});

it('leaves no panel behind when the room is left in mid-show', async () => {
  const room = await start();
  await press(room, 1203);
  await stepUntil(room, () => room.game.find('select'));
  // Kept from before the room is left, because the layer through which `shows` searches goes with
  // the room.
  const [show] = shows(room);
  await room.game.goTo(ConstantVals.HALLSCENENAME);
  await room.game.step(5000);
  expect([show.isValid, room.game.find('select')]).toEqual([false, undefined]);
});

it('refuses a skill that is not worn, not charged or aimed with nonsense', async () => {
  const { game, seat } = await start();
  const isAccepted = (id: number, aim: string) => game.world.rooms.skills.use(seat, id, aim) !== undefined;
  // Worn but not yet charged.
  expect(isAccepted(112, '270')).toBe(false);
  await game.cue('ready a skin skill', 112);
  // The order matters. The skill that isn't worn and the aim that is no number are refused without
  // costing the charge; 270.5 is accepted and spends it, so the last, though well formed, comes
  // too late.
  expect([isAccepted(117, ''), isAccepted(112, '<b>'), isAccepted(112, '270.5'), isAccepted(112, '270')]).toEqual([
    false,
    false,
    true,
    false,
  ]);
});

it('announces the bond of a skin with its wing when the shop no longer covers it', async () => {
  const { game } = await start();
  await game.cue('ready a skin skill', 122);
  await game.step(2000);
  await game.open(ViewConstantVals.CANNONSELECT, 1);
  wearWing(game.world, game.player, 'CB07');
  // The wing is worn on the server while the shop lies over the room, so the announcement has to
  // wait.
  await game.step(4000);
  expect(game.find('jiban')).toBeUndefined();
  // Opened before the shop closes, so that the room is never without a view. One marked as a
  // banner must not hold the announcement back.
  void PopLayerManger.popView({ ...ViewConstantVals.SIGN, isBanner: true });
  PopLayerManger.closeView(ViewConstantVals.CANNONSELECT);
  await game.until('jiban');
  // The announcement goes by itself, and what stays is the mark at the cannon's foot and the skill
  // of the skin.
  await game.step(3000);
  expect([game.find('jiban'), game.find('dizuo/buff')?.active, GameUtil.getCannonPaoTaiSkill(11).skillId]).toEqual([
    undefined,
    true,
    122,
  ]);
});
