/** What the base does for the scripts and prefabs of skills and species. Plain fish stand in for the bosses. */

import { CustomFishAction } from '@game/client/action/CustomFishAction';
import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { buildProto, CmdCode } from '@game/common/proto';
import {
  Animation,
  assets,
  bind,
  bindAll,
  Component,
  events,
  moduleSource,
  Prefab,
  registerComponents,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { mount } from '@game/engine/testing';
import { startSea } from '@game/tests/harness/sea';
import { describe, expect, it } from 'vitest';
import { Path } from './path/Path';

/**
 * Has the two fields that addLockSight reads from the skills layer.
 */
class SkillLayer extends Component {
  p_lockingPre = bind(Prefab);
  p_lockFrameAry = bindAll(SpriteFrame);
}

/**
 * Remembers that shipMove was called, which is how the test of the ship's departure sees it.
 */
class ShipBoss extends Component {
  hasLeft = false;

  shipMove(): void {
    this.hasLeft = true;
  }
}

/**
 * Each clip lasts one second; the waits in the tests below are reckoned from that.
 */
const clips = (...names: string[]) => names.map(name => ({ name, seconds: 1 }));

/**
 * The differences matter: 71 has a clip for its death and 84 has none, and 91 carries its skeleton
 * on a child named `fish91`, where announceFirstRun looks for it.
 */
const STAND_INS = {
  'fish/fish/fish71/fish71': async () => (
    <node>
      <Skeleton clips={clips('sail', 'fish71die')} defaultAnimation="sail" />
    </node>
  ),
  'fish/fish/fish91/fish91': async () => (
    <node>
      <node name="fish91">
        <Skeleton clips={clips('enter')} defaultAnimation="enter" />
      </node>
    </node>
  ),
  'fish/fish/fish84/fish84': async () => (
    <node>
      <Skeleton clips={clips('swim')} />
    </node>
  ),
};
assets.addSource(moduleSource(Prefab, STAND_INS, Prefab.from));
registerComponents(ShipBoss);

const HERE = { x: 500, y: 300 };

describe('sights', () => {
  const RIVALS_PICTURE = '/fish/common1/011';
  const sight = (
    <node>
      <Animation clips={clips('yxn_miaozhun', 'zhuan')} />
      <sprite name="yxn_miaoxing" />
    </node>
  );

  // The player sits in chair 1, so the sight of chair 0 gets the rival's picture and his own keeps
  // the empty one of the prefab.
  it('of a lock move with each seat’s choice, and the other seat’s has its own pictures', async () => {
    const { game, standing } = await startSea(1);
    const skills = await mount(
      <node>
        <SkillLayer p_lockingPre={sight} p_lockFrameAry={[RIVALS_PICTURE]} />
      </node>,
    );
    GameLayerManger.putLayer(ConstantVals.SKILLLAYER, skills);
    const [crab, ship] = [await standing(10, HERE), await standing(71, HERE)];
    const sights = () => [crab, ship].map(fish => fish.getFishFocuseNode()?.children.map(node => node.name));
    const lock = (fishId: number, chairId: number) =>
      events.emit(ConstantVals.LOCKING_FISH_CREATE_LOCKING_CIRCLE, { fishId, chairId });

    // Chair 1 locks the same fish twice, yet must leave one sight on it.
    for (const chairId of [0, 1, 1]) lock(crab.fishId, chairId);
    crab.isLocked = true;
    expect(
      crab.node
        .getComponentsInChildren(Sprite)
        .filter(({ node }) => node.name === 'yxn_miaoxing')
        .map(part => part.spriteFrame),
    ).toEqual([assets.get(RIVALS_PICTURE, SpriteFrame), null]);
    // The same chair now chooses another fish: its sight has to leave the crab, whose isLocked
    // mark goes too, while that of chair 0 stays.
    lock(ship.fishId, 1);
    await game.step();
    // The ship's aim differs from HERE by -67.5 and 85, because its focus lies on the hull and not
    // at the fish's own position.
    expect([sights(), crab.isLocked, ship.getLockFishPosition()]).toEqual([
      [['0'], ['1']],
      false,
      { x: 432.5, y: 385 },
    ]);
    // Ends the lock of chair 0 alone; the sight of chair 1 on the ship must outlive it.
    events.emit(ConstantVals.SKILL_LOCKFISH_STOP_NOTIFY, 0);
    await game.step();
    expect(sights()).toEqual([[], ['1']]);
  });

  it('of a missile mark its kind once, until they are called off', async () => {
    const { game, standing } = await startSea();
    const fishes = [await standing(10, HERE), await standing(9, HERE)];
    const marks = () => fishes.map(fish => [fish.missileSkillId, fish.getFishFocuseNode()?.children.length]);
    // Both notices come in one go, before the picture can be on the fish, so the second must not
    // hang another. The fish of kind 9 is there to show that other kinds stay unmarked.
    for (let i = 0; i < 2; i++)
      events.emit(ConstantVals.LOCKING_FISH_CREATE_MISSILE_CIRCLE, { skillId: 7, fishType: 10 });
    await game.step(1200);
    expect(marks()).toEqual([
      [7, 1],
      [0, 0],
    ]);
    events.emit(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE);
    await game.step();
    // Calling off takes the sight away but leaves missileSkillId at 7.
    expect(marks()).toEqual([
      [7, 0],
      [0, 0],
    ]);
  });
});

it('gives a fish a bubble for each thing that its kind says, until the sea is cleared', async () => {
  const { game, layer, pushFish } = await startSea();
  // The `fishId` of a message is matched with the kind: 3 fits the first fish below by its
  // fishType, though its own id is 1. Two infos make two bubbles, and kind 4 gets none.
  await game.push(CmdCode.GET_FISH_WORDS, buildProto.FishMessageResp, {
    fishTalkMessage: [{ fishId: 3, messageInfos: [{}, {}] }],
  });
  await pushFish({ fishid: 1, fishType: 3 }, { fishid: 2, fishType: 4 });
  expect(layer._fishTalkNode.children).toHaveLength(2);
  layer.clearAllFish();
  await game.step();
  expect(layer._fishTalkNode.children).toEqual([]);
});

describe('a fish with a skeleton', () => {
  it.each([
    [71, 'plays its death to the end', true],
    [84, 'has no death and goes at once', false],
  ])('of kind %i %s', async (kind, _, lingers) => {
    const { game, standing } = await startSea();
    const fish = await standing(kind, HERE);
    await game.step(1500);
    fish.die(1);
    // The death clip runs for 1000 ms. At 900 the fish of kind 71 is still there and that of kind
    // 84 has gone; at 1100 both must be gone.
    await game.step(900);
    expect(fish.isValid).toBe(lingers);
    await game.step(200);
    expect(fish.isValid).toBe(false);
  });

  it('opens the fight with the world boss once, after his entrance', async () => {
    const { game, swim } = await startSea();
    const changes = game.heard(ConstantVals.WORLD_BOSS_CHANGE_STATUS);
    const boss = await swim(91, Path.createWorldBossWarPath(HERE, 60));
    expect([changes, boss.getPostion()]).toEqual([[], HERE]);
    // The entrance takes one second, so this wait leaves room for more completed plays. A single
    // RUN shows that the listener took itself off after the first.
    await game.step(3500);
    expect(changes).toEqual([[WORLD_BOSS_STATUS.RUN]]);
  });

  it('shows the score of a dead boss on its body', async () => {
    const { game, standing } = await startSea();
    const boss = await standing(84, HERE);
    boss.fishScore = 900;
    await boss.showBossDieSkillScore(2, { x: 0, y: 50 });
    // Just past the 2 seconds given as the time of the score, when the label has to read the full
    // 900.
    await game.step(2100);
    expect(game.texts(boss.node)).toEqual(['900']);
    expect(boss.node.get('bossDieSkillScore').y).toBe(50);
  });
});

// The path lasts 22 seconds, so the ship is due to leave at 22 - 19 = 3: not yet after 2800 ms,
// but by 3100.
it('sends the ship off 19 seconds before its time is over', async () => {
  const { game, swim } = await startSea();
  const ship = (await swim(71, Path.createBigBossPath(HERE, 22, 0))).node.component(ShipBoss);
  await game.step(2800);
  expect(ship.hasLeft).toBe(false);
  await game.step(300);
  expect(ship.hasLeft).toBe(true);
});

it('leads the guide’s fish from stop to stop, when the guide says so', async () => {
  const { game, swim } = await startSea();
  const stops = [0, 100, 200, 300].map(x => ({ x, y: 300 }));
  const fish = await swim(3, Path.createGuideFishPath(stops, 1));
  const follower = fish.node.component(CustomFishAction);
  // The first leg needs no call, as the fish sets out for its second stop by itself; hence the
  // empty move.
  const moves = [() => {}, () => follower.guideFishMoveToSecondPos(1), () => follower.guideFishMoveToThirdPos(1)];
  for (const [leg, move] of moves.entries()) {
    move();
    // Twice the one second that a leg takes, so the check also shows that the fish waits at its
    // stop until it is told to go on.
    await game.step(2000);
    expect(fish.getPostion()).toEqual(stops[leg + 1]);
  }
});
