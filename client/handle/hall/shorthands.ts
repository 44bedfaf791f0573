/*
 * Gives the hall short calls for feature switches, views, tips and web pages, and passes on the
 * session helpers. open and tell drop the promise they start, so a caller can't learn from them
 * when a view is up.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type { FEATURE_SWITCHES } from '@game/common/featureSwitches';
import { isWebAddress } from '@game/common/isWebAddress';
import { host, log } from '@game/engine';

export { ask, askActivityIcons, session, user } from '@game/client/handle/shorthands';

/**
 * Holds the values that ConstantVals has under the names in FEATURE_SWITCHES, so a switch must be
 * listed there before isOn accepts it.
 */
export type FeatureSwitch = (typeof ConstantVals)[(typeof FEATURE_SWITCHES)[number]];

export const isOn = (feature: FeatureSwitch): boolean => GameUtil.getFeatureShow(feature);

/** The WeChat app where nobody may pay: sharing stands in for every offer. */
export const isPayHidden = (): boolean => GameUtil.bWXApp() && GameUtil.bHidePay();

export function open(view: ViewDescriptor, data?: unknown): void {
  void PopLayerManger.popView(view, data);
}

export function tell(str: string): void {
  void ResourceLoadUtil.openTips({ str });
}

/** Addresses come from outside, so only web pages are opened. */
export function openWebPage(address: unknown, opener: (url: string) => unknown = url => host.openUrl(url)): void {
  // The check comes before the opener, so a caller's own opener is covered too. Anything refused
  // is only logged.
  if (typeof address === 'string' && isWebAddress(address)) opener(address);
  else log.warn('Not a web address:', address);
}
