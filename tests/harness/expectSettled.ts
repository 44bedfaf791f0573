import { isInReach, isOnScreen, shownNodes } from '@game/app/screen';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { SeasonRedPointNameConfig } from '@game/client/handle/Season/season_1/SeasonOneData';
import { marksNewPage } from '@game/client/handle/layerScript/Activity/309/pageDots';
import { userItemInfoMap } from '@game/client/util/backpack/holdings';
import { GameUtil } from '@game/client/util/GameUtil';
import { isSeatInPlay } from '@game/client/util/lostAnswers';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { LoadDataLayer } from '@game/client/util/tips/LoadDataLayer';
import { topDialog } from '@game/client/util/tips/ModalTip';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { isAnyViewUp } from '@game/client/util/views/viewStack';
import type { Award } from '@game/common/data/props';
import { Button, stage } from '@game/engine';
import { expect } from 'vitest';
import type { Game } from './Game';

const PATIENCE_MS = (LONGEST_WAIT_SECONDS + 2) * 1000;
const LONGEST_PLAY_MS = 180_000;

/**
 * The check for the end of any test: input is free, the pop-up queue runs, score, tickets and backpack equal the
 * server's, no red dot is lit for what the server knows to be done, and the hall's icons show the server's. It closes every
 * view on its way.
 */
export async function expectSettled(game: Game, player = game.player): Promise<void> {
  await game.quiet();
  await game.until(function inputIsFree() {
    return !stage.root.getComponentInChildren(LoadDataLayer) && canPressSomething();
  }, PATIENCE_MS);
  await drainPopUps(game);
  await game.quiet();

  expect(heldByClient()).toEqual(heldByServer(player));
  const dots: Record<string, boolean> = {};
  game.world.hooks.emit('redPoints', dots, player, -1);
  expect(dotsLitForNothing(dots), 'red dots that are lit for nothing').toEqual([]);
  expect(iconsOutOfStep(dots), 'icons whose red dot is not the server’s').toEqual([]);
}

function dotsLitForNothing(dots: Record<string, boolean>): string[] {
  // The season's tile in the hall has dots of its own.
  const shown = Object.keys(dots).flatMap(key => (dots[key] ? [] : key === 'Season' ? SeasonRedPointNameConfig : key));
  return shown.filter(key => RedPointManager.getRedPointByKey(key) && !marksNewPage(key));
}

function iconsOutOfStep(dots: Record<string, boolean>): string[] {
  const icons = stage.root.getComponentsInChildren(HallActIconListScript);
  return icons.flatMap(({ actType, redPointNode }) => {
    const key = `ACT_${actType}`;
    return key in dots && dots[key] !== redPointNode.active ? `${key} ${redPointNode.active}` : [];
  });
}

function canPressSomething(): boolean {
  const buttons = shownNodes(stage.root).filter(node => node.getComponent(Button) && isOnScreen(node));
  return buttons.length === 0 || buttons.some(isInReach);
}

/** Closes what the queue opens until it has been empty and unlocked for a moment. An empty scene has no queue to run. */
async function drainPopUps(game: Game): Promise<void> {
  const hasQueue = stage.root.getComponentInChildren(PopViewMessageList) !== null;
  const isDrained = () =>
    !isAnyViewUp() && GameUtil.getPopViewListUnlock() && !(hasQueue && GameUtil.globalDataInfo.popViewList.length > 0);
  for (let waited = 0; waited < PATIENCE_MS; waited += 500) {
    PopLayerManger.closeAllPopView();
    await game.step(500);
    if (isDrained()) return;
    // A dialog with news waits for its answer.
    topDialog()?.onRemoveSelf();
    // Other news waits for the end of a play.
    await game.until(() => !isSeatInPlay(), LONGEST_PLAY_MS);
  }
  expect.fail('The pop-up queue has stopped');
}

/** What the client takes for the player's, by the props' ids. */
export function heldByClient(): Record<string, number> {
  const { serverScore: score, giftCount: tickets } = GameUtil.userInfo;
  return { ...countsOf([...userItemInfoMap].map(([id, { nCnt }]) => ({ id, count: nCnt }))), score, tickets };
}

export function heldByServer({ wallet }: Game['player']): Record<string, number> {
  return { ...countsOf(wallet.props), score: wallet.score, tickets: wallet.tickets };
}

const countsOf = (props: readonly Award[]) =>
  Object.fromEntries(props.filter(({ count }) => count > 0).map(({ id, count }) => [id, count]));
