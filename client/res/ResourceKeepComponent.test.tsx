/*
 * Checks what keepers hold, what they let go and which of several loads wins. Each test puts
 * keepers on the stage, loads through them from sources made in memory, and reads the outcome from
 * the asset cache, the node tree or the sprites. The switch for releasing belongs to the one
 * shared `ResManager`, so a test that wants unloading turns it on and the cleanup turns it off.
 * Destroying and unloading take effect later, so tests run a step before they look at the result.
 */
import { showIn } from './showIn';
import {
  assets,
  bind,
  Component,
  moduleSource,
  Node,
  Prefab,
  ScrollView,
  Sprite,
  SpriteFrame,
  stage,
} from '@game/engine';
import { census, step } from '@game/engine/testing';
import { afterEach, expect, test } from 'vitest';
import { ResManager } from './ResManager';
import { ResourceKeepComponent } from './ResourceKeepComponent';

class Badge extends Component {
  count = 0;
  /**
   * Stays -1 until `onLoad` has run, so a script that never loaded can't pass for one that loaded
   * with 0.
   */
  countAtLoad = -1;
  spark = bind(Prefab);

  override onLoad(): void {
    this.countAtLoad = this.count;
  }
}

const badge = async () => (
  <node name="badge">
    <Badge spark="spark" />
  </node>
);
// `badge` and `twin` have the same content, so `spark` is a dependency of two separate prefabs.
assets.addSource(moduleSource(Prefab, { badge, twin: badge, spark: async () => <node name="spark" /> }, Prefab.from));

const newKeeper = () => stage.root.addChild(new Node('owner')).addComponent(ResourceKeepComponent);
const loaded = () => assets.cached.map(asset => asset.path).sort();

async function end(keeper: Component): Promise<void> {
  keeper.node.destroy();
  await step();
}

// The asset cache outlives a test. The nodes go first, so that their keepers give up their holds
// before the cache is emptied by hand.
afterEach(async () => {
  ResManager.Instance.isOpenRelease = false;
  stage.root.destroyAllChildren();
  await step();
  for (const asset of assets.cached) assets.release(asset);
});

test('an asset goes with its last keeper, and what it needs with the last asset that needs it', async () => {
  ResManager.Instance.isOpenRelease = true;
  const [first, second] = [newKeeper(), newKeeper()];
  await Promise.all([first.pathToPrefab('badge'), first.pathToPrefab('/badge'), second.pathToPrefab('twin')]);
  await end(first);
  // Both prefabs held `spark`, so its count was 2. The end of `badge` brings it to 1, and `twin`
  // keeps it loaded.
  expect(loaded()).toEqual(['spark', 'twin']);
  await end(second);
  expect(loaded()).toEqual([]);
});

test('what fell to zero while releasing was off is safe when it is used again after it was turned on', async () => {
  const early = newKeeper();
  await early.pathToPrefab('badge');
  await end(early);
  // With releasing off the counts still fall to zero, but nothing is queued for unloading.
  expect(loaded()).toEqual(['badge', 'spark']);

  ResManager.Instance.isOpenRelease = true;
  const [view, passing] = [newKeeper(), newKeeper()];
  // Taking `badge` up from zero takes `spark` again too. With the direct hold `spark` stands at 2,
  // and the end of `passing` leaves 1.
  await Promise.all([view.pathToPrefab('badge'), passing.pathToPrefab('spark')]);
  await end(passing);
  expect(loaded()).toEqual(['badge', 'spark']);
});

test('what one keeper lets go stays loaded for another that asks in the same moment', async () => {
  ResManager.Instance.isOpenRelease = true;
  const [leaving, coming] = [newKeeper(), newKeeper()];
  await leaving.pathToPrefab('badge');
  // This only queues `badge` and `spark`; the unloading waits until no load is running. The next
  // keeper has to take both out of the queue before that.
  leaving.releaseAssets();
  await coming.pathToPrefab('badge');
  await step();
  expect(loaded()).toEqual(['badge', 'spark']);
});

test('a load that outlives its owner makes no node and holds nothing', async () => {
  const before = census();
  const keeper = newKeeper();
  const spawned = keeper.spawn('badge', { parent: stage.root });
  keeper.node.destroy();
  // Runs the frame without an `await`, so the keeper is gone before the pending load can go on.
  stage.frame(0);
  expect(await spawned).toBeNull();
  expect(census()).toEqual(before);
});

// Each row gives the rule and the counts of the badges that remain: without a rule both stay,
// `replace` leaves the second and `keep` the first.
test.each([
  [undefined, [1, 2]],
  ['replace', [2]],
  ['keep', [1]],
] as const)('spawning twice with sameName %s sets the script up before it loads', async (sameName, counts) => {
  const keeper = newKeeper();
  for (const count of [1, 2]) await keeper.spawnScript('badge', Badge, { sameName, setup: it => (it.count = count) });
  await step();
  // A badge whose `setup` ran only after `onLoad` would show 0 here.
  expect(keeper.node.getComponentsInChildren(Badge).map(each => each.countAtLoad)).toEqual(counts);
});

test('of two loads at once, `onlyCreate` lets the first through and `only` the last', async () => {
  const keeper = newKeeper();
  const load = (rule: object) => keeper.loadPreToNode('badge', keeper.node, { name: 'badge', ...rule });
  // The second load rejects, so `Promise.all` would throw before the first could be looked at.
  const outcomes = await Promise.allSettled([load({ onlyCreate: true }), load({ onlyCreate: true })]);
  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  const [, last] = await Promise.all([load({ only: true }), load({ only: true })]);
  await step();
  // The badge left over from the `onlyCreate` pair has to be gone as well, since `last` is the
  // only child.
  expect(keeper.node.children).toEqual([last]);
});

test('a row of a list that is used again drops the last picture until its own has come', async () => {
  const faces = { anna: async () => 10, ben: async () => 20 };
  // The number becomes the picture's width, which tells the two apart: 10 is `anna` and 20 is
  // `ben`.
  assets.addSource(moduleSource(SpriteFrame, faces, side => new SpriteFrame(side, side)));
  const keeper = newKeeper();
  const list = keeper.node.addChild(new Node('list'));
  list.addComponent(ScrollView);
  const [inList, elsewhere] = [list, keeper.node].map(place => place.addChild(new Node('face')).addComponent(Sprite));
  const widths = () => [inList, elsewhere].map(({ spriteFrame }) => spriteFrame?.width);
  const show = (face: string) => Promise.all([inList, elsewhere].map(sprite => keeper.loadSpriteFrame(face, sprite)));
  await show('anna');
  const ben = show('ben');
  // Looked at before `ben` arrives: the sprite under the `ScrollView` is already empty, while the
  // other still shows `anna`.
  expect(widths()).toEqual([undefined, 10]);
  await ben;
  expect(widths()).toEqual([20, 20]);
  void show('anna');
  expect(widths(), 'what is at hand needs no gap').toEqual([20, 20]);
});

test('of several things that one place is to show, the last wins, in whatever order they arrive', async () => {
  // Keeps a function for each load that has begun. The load stays pending until the test calls it,
  // which lets the test choose the order of arrival.
  const arrivals = new Map<string, () => void>();
  const late = <T,>(name: string, content: T) => ({
    [name]: () => new Promise<T>(resolve => arrivals.set(name, () => resolve(content))),
  });
  const pictures = { ...late('slow', 1), ...late('slower', 2), ...late('unwanted', 3) };
  const pieces = { ...late('wing', <node name="wing" />), ...late('otherWing', <node name="otherWing" />) };
  assets.addSource(moduleSource(SpriteFrame, pictures, side => new SpriteFrame(side, side)));
  assets.addSource(moduleSource(Prefab, pieces, Prefab.from));
  const keeper = newKeeper();
  const [face, empty] = ['face', 'empty'].map(name => keeper.node.addChild(new Node(name)).addComponent(Sprite));
  const holder = keeper.node.addChild(new Node('holder'));

  void keeper.loadSpriteFrame('slow', face);
  void keeper.loadSpriteFrame('slower', face);
  void keeper.loadSpriteFrame('unwanted', empty);
  // Clearing the sprite by hand counts as a later wish, so the picture still on its way must not
  // fill it.
  empty.spriteFrame = null;
  void showIn(keeper, holder, 'wing');
  void showIn(keeper, holder, 'otherWing');
  // The later request of each pair arrives first, so a place that took whatever came last would
  // end up with `slow` and `wing`.
  for (const name of ['slower', 'slow', 'unwanted', 'otherWing', 'wing']) {
    arrivals.get(name)!();
    // Lets the promise callbacks of one arrival finish before the next begins.
    await new Promise(setImmediate);
  }
  expect([face.spriteFrame?.width, empty.spriteFrame]).toEqual([2, null]);
  expect(holder.children.map(({ name }) => name)).toEqual(['otherWing']);
});
