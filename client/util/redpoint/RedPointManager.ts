import { dateOf } from '@game/common/days';
import { events, host, log, type Node } from '@game/engine';
import { ActRedFirstShowList, ConstantVals } from '../ConstantVals';
import { getFeatureShow } from '../gameutil/config';
import { gameState } from '../gameutil/gameState';
import { today } from '../math/serverTime';
import { onSessionEnd } from '../sessionState';

interface RedPoint {
  /** The manager doesn't own the node, which may be destroyed at any time. */
  node: Node | null;
  active: boolean;
}

const PAGE_KEY = /^(ACT_\d+):/;

const points = new Map<string, RedPoint>();
/** For each activity's key, the last state of each of its pages. */
const activityPages = new Map<string, Map<string, boolean>>();
/** Dots that show until their first click, and the states that they will show after it. */
const unclickedNodes = new Map<string, Node>();
const statesAfterClick = new Map<string, boolean>();

const isClicked = (key: string) => Boolean(gameState.globalDataInfo.alreadyClickActMap.get(key));

function draw({ node, active }: RedPoint): void {
  if (node?.isValid) node.active = active;
}

/** A key that has no state yet leaves the node as it is. */
function bindNode(key: string, node: Node): RedPoint {
  const known = points.get(key);
  const point = { node, active: known?.active ?? false };
  points.set(key, point);
  if (known) draw(point);
  return point;
}

/**
 * Knows for each key whether its red dot is on, and which node draws it. A key "ACT_n:page" counts towards "ACT_n".
 * States outlive scenes; nodes come and go.
 */
export class RedPointManager {
  static putNodeByKey(key: string, node: Node): void {
    if (ActRedFirstShowList[key]) RedPointManager.dealRedFirstShow(key, node);
    else RedPointManager.RefreshActRedPoint(key, bindNode(key, node).active);
  }

  static setNodeVisibleByKey(key: string, on: boolean): void {
    RedPointManager.collectRedData(key, on);
    RedPointManager.RefreshActRedPoint(key, on);
    const isBarred = key === 'RD_ROOM_UserCenter' && !getFeatureShow(ConstantVals.room_bindPhone);
    const point = { node: points.get(key)?.node ?? null, active: on && !isBarred };
    points.set(key, point);
    draw(point);
    events.emit(ConstantVals.NOTIFY_REDPOINTREFRESH, key, point.active);
  }

  static setActivityNodeVisibleByKey(type: number | string, on: boolean): void {
    RedPointManager.setNodeVisibleByKey(`ACT_${type}`, on);
  }

  static getRedPointByKey(key: string): boolean {
    return points.get(key)?.active ?? false;
  }

  /** Raises the dot once a day. Its feature turns it off. */
  static setDailyOpen(key: string): void {
    const { year, month, date } = dateOf(today());
    const [marker, text] = [`__DailyRP_${key}`, [year, month, date].join('-')];
    if (host.storage.getItem(marker) !== text) RedPointManager.setNodeVisibleByKey(key, true);
    host.storage.setItem(marker, text);
  }

  static emitRedFirstShowClick(key: string): void {
    log.info('emitRedFirstShowClick...', key);
    gameState.globalDataInfo.alreadyClickActMap.set(key, true);
    RedPointManager.dealRedFirstShow(key);
  }

  /** Whether any of the keys still waits for its first click of the session. */
  static checkChildActRedFirstShow(keys: readonly string[]): boolean {
    return !keys.every(isClicked);
  }

  /** Called on the way back to the login scene. The replies to the next login bring the states of its player. */
  static clearMapData(): void {
    for (const known of [points, activityPages, unclickedNodes, statesAfterClick]) known.clear();
  }

  static init(): void {
    points.forEach(draw);
  }

  /** Passes a page's state on to its activity, which is on while any of its pages is. */
  static RefreshActRedPoint(key: string, on: boolean): void {
    const activityKey = PAGE_KEY.exec(key)?.[1];
    if (!activityKey) return;
    const pages = activityPages.get(activityKey) ?? new Map<string, boolean>();
    activityPages.set(activityKey, pages.set(key, on));
    const anyOn = [...pages.values()].includes(true);
    log.info('ACTRP:', key, on, activityKey, anyOn);
    RedPointManager.setNodeVisibleByKey(activityKey, anyOn);
  }

  /** Shows a first-show dot whatever its state until it is clicked, and binds it like any other after that. */
  static dealRedFirstShow(key: string, node = unclickedNodes.get(key)): void {
    if (!ActRedFirstShowList[key] || !node) return;
    if (isClicked(key)) {
      bindNode(key, node);
      RedPointManager.setRedByCollectData(key);
      unclickedNodes.delete(key);
    } else {
      unclickedNodes.set(key, node);
      draw({ node, active: true });
    }
  }

  static collectRedData(key: string, on: boolean): void {
    if (ActRedFirstShowList[key]) statesAfterClick.set(key, on);
  }

  static setRedByCollectData(key: string): void {
    const on = statesAfterClick.get(key);
    if (on === undefined) return;
    log.info('setRedByCollectData...', key, on);
    RedPointManager.setNodeVisibleByKey(key, on);
  }
}

onSessionEnd(RedPointManager.clearMapData);
