import type { Component, Node } from '@game/engine';
import type { Scenario } from '@game/server/scenarios/Scenario';
import type { GamePage } from './GamePage';

type ActivityIcon = Component & { actType: number };

/** Called at each sight on the way. */
type Look = (sight: string) => Promise<void>;

/** Logs in, and shows what a scenario is about: the hall, its activities by their entrances, and the newbies' room. */
export async function tour(game: GamePage, { activities = [], guides }: Scenario, look: Look): Promise<void> {
  await game.tap('check_box');
  await game.tap('快速开始');
  await game.waitFor('classic');
  await game.waitForLoads();
  await look('hall');
  // The guides, or all that greets a player, would lie over the rest.
  if (guides || activities === 'calendar') return;

  for (const type of activities) {
    await closeViews(game);
    await openActivity(game, type);
    await game.waitForLoads();
    if ((await viewsOf(game)) === 0) throw new Error(`Activity ${type} opens no view`);
    await look(`${type}`);
  }
  await closeViews(game);
  await game.evaluate(({ services }) => services.GameUtil.gotoRoom(1));
  await game.waitFor('rBtn');
  await game.waitForLoads();
  await look('room');
}

/** Looks at every other tab of the topmost view that has some. */
export async function lookAtTabs(game: GamePage, look: Look): Promise<void> {
  const lookAt = async (index: number) => {
    await game.waitForLoads();
    await look(`${index + 1}`);
  };
  // Some hubs open on another tab than the first.
  if (await chooseListed(game, 0)) await lookAt(0);
  for (let index = 1; (await chooseListed(game, index)) || (await tapNamed(game, `tab${index}`)); index++)
    await lookAt(index);
}

const chooseListed = (game: GamePage, index: number) =>
  game.evaluate(({ engine: { Button, stage } }, place) => {
    const hasTabs = (node: Node) => ['TagList', 'CheckBoxList'].some(name => node.getComponent(name));
    const tabs = stage.root.subtree().findLast(node => node.activeInHierarchy && hasTabs(node));
    const tab = tabs?.children[place];
    const button = tab?.getComponent(Button);
    // The tab that is open can't be pressed.
    if (!tab?.active || (place === 0 && !button?.interactable)) return false;
    button?.click();
    return true;
  }, index);

/** For the views whose tabs are buttons in no list. */
async function tapNamed(game: GamePage, button: string): Promise<boolean> {
  const isThere = await game.evaluate((probe, name) => probe.reaches(name), button);
  if (isThere) await game.tap(button);
  return isThere;
}

const viewsOf = (game: GamePage) =>
  game.evaluate(({ services }) => services.GameUtil.globalDataInfo._sCurrLayerName.length);

async function closeViews(game: GamePage): Promise<void> {
  await game.evaluate(({ services }) => services.PopLayerManger.closeAllPopView());
  await game.waitForGone('forbiddenBG');
}

/**
 * Opens an activity by its icon, if the hall shows one outside a group; else by its page of the centre or as a link.
 */
async function openActivity(game: GamePage, type: number): Promise<void> {
  const icon = await game.evaluate(({ engine: { stage }, find }, activity) => {
    const listed = ['ActivityEntrance', 'HallActIconListScript']
      .flatMap(name => stage.root.getComponentsInChildren<ActivityIcon>(name))
      .find(({ actType, node }) => actType === activity && node.activeInHierarchy);
    return (listed?.node ?? find(`icon${activity}`))?.path;
  }, type);
  if (icon) return game.tap(icon);
  await game.evaluate(({ services, viewForKey }, activity) => {
    const own = viewForKey(`ACTIVITY_${activity}`);
    void services.PopLayerManger.popView(own ?? viewForKey('ACTIVITY')!, own ? undefined : { type: activity });
  }, type);
}
