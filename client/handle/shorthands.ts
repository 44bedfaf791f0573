import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';

type View = Parameters<typeof PopLayerManger.closeView>[0];

// Both records are replaced while the game runs, so they are fetched at each use.
export const session = () => GameUtil.instance.globalDataInfo;
export const user = () => GameUtil.instance.userInfo;

export const isInScene = (name: string) => GameUtil.getCurrSceneName() === name;
export const isInRoom = () => isInScene(ConstantVals.GAMESCENENAME);
export const isInHall = () => isInScene(ConstantVals.HALLSCENENAME);

/** Sends commands without a body on the login channel. */
export function ask(...commands: number[]): void {
  for (const cmd of commands) WebSocketUtil.sendLoginMsg(cmd);
}

export function closeViews(...views: View[]): void {
  for (const view of views) PopLayerManger.closeView(view);
}

/** Reads "id,count;id,count". */
export function countsOf(text: string): [id: number, count: number][] {
  const pairs = text.split(';').filter(Boolean);
  return pairs.map(pair => pair.split(',').map(Number)).map(([id, count]) => [id, count]);
}

/** The right list, then the left. */
export function askActivityIcons(): void {
  GameUtil.queryActIconList(false);
  GameUtil.queryActIconList(true);
}
