/*
 * Adapts layout and label sizes to WeChat. The shared fixes run first, and a mall that has a
 * star_bg node then gets its row of tabs spaced anew.
 */
import { Label, type Component, type Node } from '@game/engine';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FixRightTopUIOnStart } from '../../FixRightTopUIOnStart';
import { cFind } from '../../PlatformUtils';
import { H5Platform } from '../H5/H5Platform';

const MALL_TABS = ['recommend_check_box_Copy', 'score_check_box', 'item_check_box', 'vip_check_box'];

/** What the WeChat mini-game host needs on every system. */
export class WeChatPlatform extends H5Platform {
  override readonly platformName: string = 'NQWeChat';
  /**
   * Holds its nodes weakly, so remembering them doesn't keep discarded ones in memory.
   */
  private readonly _shrunk = new WeakSet<Node>();

  weChatTrue(): boolean {
    return true;
  }

  /** The host draws text a little larger. Once per node. */
  minusOneFontSize(node: Node): void {
    if (this._shrunk.has(node)) return;
    // Marks the given node alone, not its descendants.
    this._shrunk.add(node);
    for (const label of node.getComponentsInChildren(Label)) label.fontSize -= 1;
  }

  fixUIOnStart(name: string, component: Component): void {
    FixRightTopUIOnStart(name, component);
    if (name !== ViewConstantVals.MALL.name || !component.node.find('star_bg')) return;
    // Absolute positions, 35, 155, 275 and 395, so repeating this step moves nothing further.
    MALL_TABS.forEach((tab, index) => (cFind(tab, component.node).x = 35 + 120 * index));
  }
}
