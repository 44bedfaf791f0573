/*
 * Plays shots and hits through the messages of two seated players and checks what each of them
 * hears and what the wallet holds afterwards. Every scene comes from start, which fixes the dice
 * roll, so a test decides between catch and miss by setting the roll. Reading messages with heard
 * or take removes them from the inbox, so tests call heard first to drop what their preparation
 * caused.
 */
import { describe, expect, it } from 'vitest';
import { experienceAt } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { STARTING_SCORE } from '../accounts/PlayerRecord';
import { feature, type Feature } from '../feature';
import { TestServer } from '../testing/TestServer';
import { BEGINNERS_LUCK, RETURN_RATE } from './catches';

const { GameServerFishCatchFishResp: Result } = buildProto;
const TURTLE = { kind: 12, worth: 15 };
/**
 * Its worth is exactly the least that beginner's luck favours, so it tests that bound too.
 */
const SHARK = { kind: 16, worth: 30 };

/** Two players at a sea in which every hit kills. */
function start(...extraFeatures: Feature[]) {
  const server = TestServer.bare({ extraFeatures });
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  const release = (kind: number) => ann.seat.room.spawner.release(kind, [0])[0].id;
  const turtle = release(TURTLE.kind);
  // Zero lies below every chance, so hits kill until a test raises the roll.
  server.roll = 0;
  for (const peer of [ann, bob]) peer.heard();
  return { server, ann, bob, release, turtle };
}

describe('a shot', () => {
  it('costs the multiple and reaches the other seat unchanged', () => {
    const { ann, bob } = start();
    // This id needs more than 32 bits, so a message field that cut it short would fail the match.
    const bulletId = 1_767_000_000_001;
    const paid = { bulletId, charid: 1, fishscore: STARTING_SCORE - 10 };
    expect(ann.fire(bulletId).take(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp)).toMatchObject(paid);
    expect(bob.take(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp)).toMatchObject({
      ...paid,
      bulletx: 568,
      bulletangle: 4.7,
    });
  });

  it('that cannot be paid is answered with the true score and catches nothing', () => {
    const { ann, turtle } = start();
    // One bean less than a shot costs. The hit that follows finds no bullet to spend, so it stays
    // unanswered even at a roll of zero.
    ann.player.record.props[PropId.SCORE] = 9;
    expect(ann.fire(1).take(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp).fishscore).toBe(9);
    expect(ann.hit(1, turtle).heard()).toEqual([]);
  });

  it('that still flies as its player leaves is paid back', () => {
    const { ann, server, turtle } = start();
    // Far above the turtle's chance of 0.97 / 15, about 0.065, so bullet 2 misses and is spent. Of
    // the 20 beans paid, only the 10 for bullet 1 come back.
    server.roll = 0.999;
    ann.fire(1).fire(2).hit(2, turtle).send(CLOSEGAMECODE);
    expect(ann.player.wallet.score).toBe(STARTING_SCORE - 10);
  });

  it.each<[string, (scene: ReturnType<typeof start>) => void]>([
    ['that the other seat has just caught', ({ bob, turtle }) => bob.fire(1).hit(1, turtle)],
    ['that has left', ({ server }) => server.clock.advance(60_000)],
  ])('at a fish %s pays at once what others do on average', (_, arrange) => {
    const scene = start();
    const { ann, turtle } = scene;
    // At 100 the payback is 97, a visible loss of 3. At the initial multiple of 10 it would be
    // 9.7, which rounds to the full stake.
    ann.seat.changeMultiple(100);
    ann.fire(1);
    arrange(scene);
    ann.heard();
    // The second report finds the bullet spent, so there is only one payback and one message.
    ann.hit(1, turtle).hit(1, turtle);
    const { score } = ann.take(CmdCode.QUERY_USER_SCORE, buildProto.UserScoreInfoResp);
    expect([score, ann.player.wallet.score]).toEqual([STARTING_SCORE - 3, STARTING_SCORE - 3]);
    expect(ann.inbox).toEqual([]);
  });
});

describe('a hit', () => {
  it('pays the worth times the multiple that the bullet was fired at', () => {
    const { ann, bob, turtle } = start();
    // The multiple changes while the bullet flies. The win must still be 15 * 10 = 150, not 1500.
    ann.fire(1).seat.changeMultiple(100);
    ann.hit(1, turtle);
    const result = {
      charid: 1,
      fishscore: STARTING_SCORE - 10 + 150,
      exp: TURTLE.worth,
      gameServerFishFishState: [{ fishid: turtle, fishState: true, fishScore: 150, bulletId: 1 }],
    };
    expect(ann.take(CmdCode.GAMESERVER_FISHCATCHFISH, Result)).toMatchObject(result);
    expect(bob.take(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, Result)).toMatchObject(result);
  });

  // The spent bullet was used up on another id, and the payback for that is dropped before the
  // check. In the last case the roll equals the chance exactly, which still counts as a miss.
  it.each<[string, (scene: ReturnType<typeof start>) => void]>([
    ['a bullet that was never fired', () => {}],
    ['a spent bullet', ({ ann }) => ann.fire(1).hit(1, 999)],
    ['bad luck', ({ ann, server }) => [ann.fire(1), (server.roll = RETURN_RATE / TURTLE.worth)]],
  ])('gets no answer with %s', (_, arrange) => {
    const scene = start();
    arrange(scene);
    scene.ann.heard();
    expect(scene.ann.hit(1, scene.turtle).heard()).toEqual([]);
  });

  it.each([
    [BEGINNERS_LUCK.belowLevel - 1, true],
    [BEGINNERS_LUCK.belowLevel, false],
  ])("on a big fish at level %i has a beginner's luck: %s", (level, isCaught) => {
    const { ann, server, release } = start();
    const shark = release(SHARK.kind);
    ann.player.record.experience = experienceAt(level);
    // About 0.065, between the plain chance of 0.97 / 30, about 0.032, and the favoured one, four
    // times as high at about 0.129. So only the level decides the outcome.
    server.roll = (2 * RETURN_RATE) / SHARK.worth;
    expect(ann.fire(1).hit(1, shark).heard().includes('GAMESERVER_FISHCATCHFISH')).toBe(isCaught);
  });

  it("cannot be reported for another player's chair", () => {
    const { ann, bob, turtle } = start();
    bob.fire(1).heard();
    // Bob is no robot, so the report is dropped before his bullet is touched. His own hit with the
    // same bullet must therefore still catch the turtle.
    ann.hit(1, turtle, bob.seat.chair);
    expect(bob.heard()).toEqual([]);
    expect(bob.hit(1, turtle).heard()).toEqual(['GAMESERVER_FISHCATCHFISH']);
  });

  it('is announced before the level that it brings', () => {
    const { ann, release } = start();
    const dragon = release(24);
    expect(ann.fire(1).hit(1, dragon).heard().slice(-2)).toEqual(['GAMESERVER_FISHCATCHFISH', 'PUSH_LEVEL_UP']);
  });
});

describe('a special fish', () => {
  // Columns are the special kind, the kinds released around it and those taken, in the order
  // claimed. In the bomb's row, 21 would exceed the limit and is passed over, but the cheaper 5
  // after it still fits.
  it.each([
    ['one-all takes its child kind', 29, [1, 1, 2], [1, 1]],
    ['red takes its child kind', 64, [1, 3], [3]],
    ['green takes green', 52, [53, 43, 1], [53]],
    ['blue takes blue and green', 42, [53, 43, 1], [53, 43]],
    ['the bomb takes all but bombs, up to a limit', 28, [1, 28, 68, 24, 21, 5], [1, 68, 24, 5]],
  ])('%s, each once', (_, kind, others, takenKinds) => {
    const { ann, release } = start();
    const specialFishId = release(kind);
    const kindById = new Map(others.map(other => [release(other), other]));
    // Claims the special fish among its own victims and names each other fish twice. Neither may
    // be counted again.
    const fishId = [specialFishId, ...kindById.keys(), ...kindById.keys()];
    ann.fire(1).send(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, {
      bulletId: 1,
      charid: 1,
      specialFishId,
      fishId,
    });

    const result = ann.take(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishDeathResp);
    const states = result.gameServerFishFishState;
    expect(states.map(state => kindById.get(state.fishid))).toEqual(takenKinds);
    // The special fish's score has a field of its own and is missing from the states, so it is
    // added to the start of the sum.
    expect(result.fishscore).toBe(
      states.reduce((sum, state) => sum + state.fishScore, STARTING_SCORE - 10 + result.fishSpecialScore),
    );
  });
});

// The first hook runs before the wallet is credited, so its score of 100 replaces the usual 150 in
// both wallet and report. The 50 for the pool is only reported. The second hook runs after the
// report, so its message must come last.
it('lets a feature amend a haul and follow it up', () => {
  const pool = feature('pool', ({ when }) => {
    when('catching', (_, { fish: [caught] }) => Object.assign(caught, { score: 100, toPrizePool: 50 }));
    when('caught', seat => seat.push(CmdCode.ACT_NQJYZ_INFO, buildProto.CmOneIntParamReq, {}));
  });
  const { ann, turtle } = start(pool);
  ann.fire(1).hit(1, turtle);
  expect(ann.inbox.at(-1)?.cmd).toBe(CmdCode.ACT_NQJYZ_INFO);
  expect(ann.take(CmdCode.GAMESERVER_FISHCATCHFISH, Result)).toMatchObject({
    fishscore: STARTING_SCORE - 10 + 100,
    gameServerFishFishState: [{ fishScore: 100, addToJuBaoPen: 50 }],
  });
});
