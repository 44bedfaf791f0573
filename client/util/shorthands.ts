import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { FEATURE_SWITCHES } from '@game/common/featureSwitches';
import { isWebAddress } from '@game/common/isWebAddress';
import { host, log } from '@game/engine';
import { ConstantVals } from './ConstantVals';
import { GameUtil } from './GameUtil';
import type { PopViewEntry } from './records/sessionShapes';
import { isTooEarly } from './views/earlyPress';
import { PopLayerManger } from './views/PopLayerManger';
import type { DataThen, ViewDescriptor } from './views/viewsIn';

export type FeatureSwitch = (typeof ConstantVals)[(typeof FEATURE_SWITCHES)[number]];

export const isOn = (feature: FeatureSwitch): boolean => GameUtil.getFeatureShow(feature);

/** In the WeChat app with paying switched off, sharing stands in for every offer. */
export const isPayHidden = (): boolean => GameUtil.bWXApp() && GameUtil.bHidePay();

export const isInScene = (name: string) => GameUtil.getCurrSceneName() === name;
export const isInRoom = () => isInScene(ConstantVals.GAMESCENENAME);
export const isInHall = () => isInScene(ConstantVals.HALLSCENENAME);

/** Sends commands without a body on the login channel. */
export function ask(...commands: number[]): void {
  for (const cmd of commands) WebSocketUtil.sendLoginMsg(cmd);
}

/** Asks for the hall's right list of icons, then for the left one. */
export function askActivityIcons(): void {
  GameUtil.queryActIconList(false);
  GameUtil.queryActIconList(true);
}

/** Opens a view without waiting for its result. A text that its page hasn't brought yet is waited for. */
export function open<Data>(view: ViewDescriptor<Data>, ...[data]: DataThen<NoInfer<Data>>): void {
  if (!isTooEarly(data)) void PopLayerManger.popView<unknown, unknown>(view, data);
}

/**
 * Shows what the server, a clock or a catch brings, when the pop-up queue comes to it. A view must be opened before the
 * first `await`. The next news waits for the end of `show`. An answer to the player doesn't, as he may win or buy
 * something in that view.
 */
export function inTurn(type: PopViewEntry['type'], show: () => unknown, endsWithScene?: boolean): void {
  const call = () => {
    GameUtil.setPopViewListDelayUnLock();
    return GameUtil.noteNews(Promise.resolve(show()));
  };
  GameUtil.pushViewToList(type, call, endsWithScene);
}

/** Opens a view when the pop-up queue comes to it. */
export function openInTurn<Data>(
  type: PopViewEntry['type'],
  view: ViewDescriptor<Data>,
  ...[data]: DataThen<NoInfer<Data>>
): void {
  inTurn(type, () => PopLayerManger.popView<unknown, unknown>(view, data));
}

export function closeViews(...views: Pick<ViewDescriptor, 'name'>[]): void {
  for (const view of views) PopLayerManger.closeView(view);
}

/** Shows a dialog with one button. */
export function tell(str: string): void {
  void ResourceLoadUtil.openTips({ str });
}

/** Addresses come from outside, so only web pages are opened. */
export function openWebPage(address: unknown, opener: (url: string) => unknown = url => host.openUrl(url)): void {
  if (typeof address === 'string' && isWebAddress(address)) opener(address);
  else log.warn('Not a web address:', address);
}

/** Reads "id,count;id,count". */
export function countsOf(text: string): [id: number, count: number][] {
  const pairs = text.split(';').filter(Boolean);
  return pairs.map(pair => pair.split(',').map(Number)).map(([id, count]) => [id, count]);
}
