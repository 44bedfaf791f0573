/*
 * Wraps the calls that open tips, rule text, a prop's name with a count, and prop panels, so that
 * callers pass only what is to be shown.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { scenes } from '@game/engine';
import { ShanHaiViewConstantVals } from './ShanHaiConstanVals';

/** Settles when the tip has been closed. */
export const showTip = (msg: string) => PopLayerManger.popView(ShanHaiViewConstantVals.TipsLayer, { msg });

/** There is no rule to show before a page's first reply. */
export function showRule(msg?: string): void {
  // Compares with undefined, not for truthiness, so an empty message still opens the layer.
  if (msg !== undefined) open(ShanHaiViewConstantVals.RuleLayer, { msg });
}

export function showConversion(propId: number, count: number): void {
  open(ShanHaiViewConstantVals.ConverExpTips, { name: BackpackManager.getPropNameForId(propId), count });
}

export function floatTip(text: string): void {
  void ResourceLoadUtil.openTipsSml(text, { time: 3, isShielding: false, isCenter: true });
}

export function describeProp(keeper: ResourceKeepComponent, propId?: number): void {
  // An id of 0 counts as no prop, like undefined. Without a current scene there is nothing to put
  // the panel on, so the call does nothing.
  if (propId && scenes.current) void GameUtil.addPropInfoPanel(keeper, scenes.current, propId);
}
