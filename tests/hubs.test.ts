/*
 * Plays through the activities whose view is a set of tabs with pages, once from the hall and, for
 * those with a large entrance, once from a room. The list of hubs is worked out while the module
 * loads, because `it.each` needs its table before any test runs. Each test opens the hub by its
 * icon, shows tab after tab, and presses on each page what can be claimed, bought or exchanged.
 * `clearAbove` runs after each of these touches, so that the next one meets the hub and not an
 * award lying over it.
 */
import { isInReach, shownNodes } from '@game/app/screen';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { Activity412Gift } from '@game/client/handle/layerScript/Activity/412/Activity412Gift';
import { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import { viewOfActivity } from '@game/client/handle/layerScript/Activity/activityViews';
import { ActivityIconItemScript } from '@game/client/handle/layerScript/Activity/ActivityIconItemScript';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { SwitchBaseLayerComponent } from '@game/client/util/Components/tabs/SwitchBaseLayerComponent';
import { ActivityAtLeftTop } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { openViews } from '@game/client/util/views/viewStack';
import { CmdCode } from '@game/common/proto';
import { assets, Button, Label, type Node, Prefab, Sprite, stage } from '@game/engine';
import type { ActivityPlan } from '@game/server/calendar/Occasion';
import { TestServer } from '@game/server/testing/TestServer';
import { expect, it } from 'vitest';
import type { Game } from './harness';
import { expectSettled } from './harness/expectSettled';
import { LARGE_BEANS } from './harness/largeBeans';
import { startInHall } from './harness/startInHall';

/** A button with one of these words must be honoured. */
const CLAIMS = ['领取', '签到'];
/** A button with one of these words may well find nothing to do. */
const TRIES = ['一键领取'];

async function isHub(view: ViewDescriptor): Promise<boolean> {
  // A view without a prefab, or whose root has no tab component, counts as no hub. The instance
  // serves only for this look and is destroyed again.
  const root = assets.exists(view.path, Prefab) ? (await assets.load(view.path, Prefab))?.instantiate() : undefined;
  const script = root?.getComponent(SwitchBaseLayerComponent);
  const hasPages = Boolean(script?.subContentPrefabs.length);
  root?.destroy();
  return hasPages;
}

/** Every activity on the server's calendar whose view has tabs with pages. */
const hubs: (ActivityPlan & { view: ViewDescriptor })[] = [];
for (const { plan } of new TestServer().game.world.calendar.activities) {
  const view = viewForKey(ActivityAtLeftTop[plan.type]?.name ?? '') ?? viewOfActivity(plan.type);
  if (view && (await isHub(view))) hubs.push({ ...plan, view });
}

// `LARGE_BEANS` has the client multiply its beans, which turns on the check of every amount
// written during the test.
it.each(hubs)('hub $type opens, shows every tab, pays, sells and ends', async ({ type, view }) => {
  const game = await startInHall({ scenario: `${type}`, config: LARGE_BEANS });
  const hub = await openHub(game, type, view);
  const tabs = hub.tagList.children.filter(tab => tab.active);

  // Each tab is used twice, since what is claimed on one makes things due on others.
  for (const tab of [...tabs, ...tabs]) await usePage(game, await showTab(game, hub, tab, view), view);

  // A run of `Infinity` days has no end to test. A missing run passes this condition too, since
  // undefined isn't `Infinity`.
  if (game.world.calendar.activities.some(it => it.type === type && it.runOf(game.player)?.days !== Infinity)) {
    await game.cue('end the event');
    // Counted before the touches, so that only a refusal caused by them ends the wait below.
    const refusals = game.received(CmdCode.SERVER_ERROR).length;
    // A touch may close the hub, hence the look at `isValid` before each one.
    for (const tab of tabs) if (hub.isValid && isInReach(tab)) await game.tap(tab);
    await game.until(() => !hub.isValid || game.received(CmdCode.SERVER_ERROR).length > refusals);
    await clearAbove(game, view);
  }
  await expectSettled(game);
});

it.each(hubs.filter(({ type }) => ActivityAtLeftTop[type]))(
  'hub $type serves in a room too',
  async ({ type, view }) => {
    const game = await startInHall({ scenario: `${type}`, config: LARGE_BEANS });
    await game.enterRoom();
    await game.step(2000);
    await game.tap(game.get(GameButtonLayer).activiytBtnRedPointNode.parent!);
    await game.step(500);
    const hub = await openHub(game, type, view);
    for (const tab of hub.tagList.children.filter(({ active }) => active))
      await usePage(game, await showTab(game, hub, tab, view), view);
    // A touch that fell through the hub onto the sea would fire the cannon and show up here.
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE), 'shots through the hub').toEqual([]);
    await expectSettled(game);
  },
);

async function showTab(game: Game, hub: SwitchBaseLayerComponent, tab: Node, view: ViewDescriptor): Promise<Node> {
  await game.tap(tab);
  await game.step(600);
  await game.quiet();
  const pages = hub.subContentContainer.children.filter(page => page.active);
  // Two active pages would mean that the former tab's page was not hidden, none that the new one
  // never came.
  expect(pages, `the page of ${tab.name}`).toHaveLength(1);
  await clearAbove(game, view);
  return pages[0];
}

/** Opens the hub by its icon, where the scene shows one outside a group. */
async function openHub(game: Game, type: number, view: ViewDescriptor): Promise<SwitchBaseLayerComponent> {
  const icons = [
    ...stage.root.getComponentsInChildren(ActivityEntrance),
    ...stage.root.getComponentsInChildren(HallActIconListScript),
  ];
  // A large entrance is preferred; the small icon counts only if it can be touched now. With
  // neither, `openHub` opens the view directly.
  const icon =
    icons.find(({ actType, node }) => actType === type && node.activeInHierarchy) ??
    stage.root.getComponentsInChildren(ActivityIconItemScript).find(it => it.type === type && isInReach(it.node));
  if (ActivityAtLeftTop[type]) expect(icon, 'the large entrance').toBeDefined();
  if (icon) await game.tap(icon.node);
  else await game.open(view);
  // Read anew at each call, because the view may not exist until a later frame.
  const hub = () => PopLayerManger.getPopView(view);
  // The province tour asks for a vehicle first.
  if (!(await game.until(() => hub() ?? game.find('骑行'))).getComponent(SwitchBaseLayerComponent))
    await game.tap('骑行');
  return (await game.until(hub)).component(SwitchBaseLayerComponent);
}

async function usePage(game: Game, page: Node, view: ViewDescriptor): Promise<void> {
  // Kept as text, so that later changes to the record can't alter the earlier reading.
  const holdings = () => JSON.stringify(game.player.record.props);
  const pressable = (node: Node) =>
    isInReach(node) && !node.getComponent(Sprite)?.grey && node.getComponentInParents(Button)?.interactable;
  // Labels must match as a whole: '一键领取' contains '领取' but is not taken for a claim that has to
  // pay. The comparison with `CLAIMS` is by identity and lets the claim picture stand for the word
  // in that search alone.
  const says = (texts: string[]) => (node: Node) =>
    texts.includes(node.getComponent(Label)?.string ?? '') ||
    (texts === CLAIMS && node.getComponent(Sprite)?.spriteFrame?.path === 'widgets/claim');
  // Searches the page at the moment of the call. Each search below runs after the press before it
  // has finished, so it sees what that press left.
  const first = (isWanted: (node: Node) => unknown) => shownNodes(page).find(node => isWanted(node) && pressable(node));

  async function press(node: Node | undefined, mustPay: boolean, confirmation?: string): Promise<void> {
    // A page that offers nothing of a kind passes, so `mustPay` binds only where a button was
    // found.
    if (!node) return;
    const before = holdings();
    await game.tap(node);
    if (confirmation) await game.tap(confirmation);
    await clearAbove(game, view);
    if (mustPay) expect(holdings(), `the wallet after a touch on ${node.path}`).not.toBe(before);
  }

  await press(first(says(CLAIMS)), true);
  await press(first(says(TRIES)), false);
  await press(
    // The packs of 412 want a choice first, which a test of its own makes.
    page.getComponent(Activity412Gift)
      ? undefined
      : first(node => node.getComponentInParents(PackSlot)?.buyBtn.node === node),
    true,
    'pay',
  );
  // An exchange may leave the holdings as they are, for instance when the player can't afford it,
  // so nothing is asked of the wallet.
  await press(
    first(node => node.getComponentInParents(OfferRow)?.exchangeBtn.node === node),
    false,
  );
}

/** Closes the awards, receipts and tips that have come up over the hub. */
async function clearAbove(game: Game, hub: ViewDescriptor): Promise<void> {
  // One round closes and the next confirms: a view closed in round 1 lets round 2 return, unless
  // another has come up. Ten rounds of 1100 ms bound the wait if views keep coming.
  for (let round = 0; round < 10; round++) {
    await game.step(1100);
    const views = [...openViews].filter(({ descriptor }) => descriptor.name !== hub.name);
    const tip = game.find('确定');
    if (views.length === 0 && !tip) return;
    // The tip is touched only once no other view is open, since closing the views may take it away
    // as well.
    if (views.length === 0 && tip) await game.tap(tip);
    for (const { descriptor } of views) PopLayerManger.closeView(descriptor);
  }
  expect.fail(`Something stays above the hub: ${game.texts().join(' | ')}`);
}
