import { type Node, scenes } from '@game/engine';
import { bHidePay } from '../gameutil/config';
import { bWXApp } from '../gameutil/device';
import { gameState } from '../gameutil/gameState';
import { services } from '../services';
import { GREY_BACKGROUND } from './BgLayer';
import { isTooEarlyToTell } from './earlyPress';
import { PopDataLayer } from './PopDataLayer';
import { ViewConstantVals, type ViewDescriptor } from './ViewConstantVals';
import { ViewRequest } from './ViewRequest';
import type { DataThen } from './viewsIn';
import { closeView, closeViewsNamed, openViews, viewStack } from './viewStack';

export type Placement = [
  /** The parent, in place of the scene's content node. */
  targetNode?: Node | null,
  /** The opacity of the grey background, 0 to 255. It blocks touches even at 0. */
  opactiy?: number | null,
  /** Despite the name: true lets touches through to the scene. */
  isShielding?: boolean | null,
  /** Keeps the view beneath a module guide. */
  bAddContent?: boolean | null,
];

/** The one way to put a view over the scene and to take it away again. */
export class PopLayerManger {
  static readonly greyPreName = GREY_BACKGROUND;

  /**
   * Resolves with the view's result when the view is destroyed, and with nothing when it is refused or can't be shown. A
   * notice that came too early never resolves, since the press that it answers is made again.
   */
  static popView<Data, Result>(
    prePath: ViewDescriptor<Data, Result>,
    ...[data, targetNode, opactiy, isShielding, bAddContent]: DataThen<NoInfer<Data>, Placement>
  ): Promise<Result | undefined> {
    if (prePath.isNotice && isTooEarlyToTell()) return new Promise(() => {});
    return new ViewRequest<Result>(prePath, { data, targetNode, opactiy, isShielding, bAddContent }).run();
  }

  /** Closes every view of that name. Harmless when none is open. */
  static closeView(descriptor: Pick<ViewDescriptor, 'name'>): void {
    closeView(descriptor);
  }

  static closeAllPopView(): void {
    for (const { name } of viewStack().slice()) closeViewsNamed(name);
  }

  /** The root node of the open view. */
  static getPopView({ name }: Pick<ViewDescriptor, 'name'>, parent?: Node | null): Node | null {
    const background = (parent ?? scenes.canvas?.child('content') ?? scenes.canvas)?.child(name);
    return background?.children.find(child => child.getComponent(PopDataLayer)) ?? null;
  }

  /**
   * Opens the mall, or what stands in for it: sharing where nobody may pay, and the first-charge gift for a player who
   * has never paid. Until the page has come that tells what the player has, he is not sent there.
   */
  static popMallView(prePath: ViewDescriptor, data: { type?: number; [more: string]: unknown }): void {
    if (isTooEarlyToTell()) return;
    if (bWXApp() && bHidePay()) void PopLayerManger.popView(ViewConstantVals.SHAREGIFT);
    else if (data.type || gameState.userInfo.firstChargeDone) void PopLayerManger.popView(prePath, data);
    else services.GameUtil.popFirstChargeGiftView({ isPopMall: true });
  }

  /** For a scene change: what is still loading was meant for the scene that is being left. */
  static clearLoadingMap(): void {
    for (const view of openViews) if (view.state === 'loading') view.state = 'abandoned';
  }
}
