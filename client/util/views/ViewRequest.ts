/*
 * Takes one request for a view from the check for a duplicate through loading and display to its
 * removal. run() enters the request in openViews and its descriptor in viewStack() before open()
 * loads anything, so that a second request finds it even while it loads. open() waits for closing
 * views, for the prefabs and, if the view comes in turn, for the guide, and then show() attaches
 * the view. Each of these waits can outlast the need for the view, so isWanted is asked again
 * before it is shown. If no view comes, run() takes both entries back and emits VIEW_NOT_SHOWN;
 * otherwise the destruction of the background ends the request.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ResUtil } from '@game/client/res/ResUtil';
import { act, assets, clock, events, log, type Node, Prefab, scenes } from '@game/engine';
import { gameState } from '../gameutil/gameState';
import { playerAsked } from '../playerAsked';
import { BgLayer, GREY_BACKGROUND } from './BgLayer';
import { KeepTrue } from './KeepTrue';
import { PopDataLayer } from './PopDataLayer';
import { ViewConstantVals, type ViewDescriptor } from './ViewConstantVals';
import { ViewLoad } from './ViewLoad';
import {
  closeView,
  closingViewsGone,
  comesInTurn,
  isAnyViewClosing,
  type OpenView,
  openViews,
  unstack,
  VIEW_GONE,
  VIEW_NOT_SHOWN,
  viewStack,
} from './viewStack';

/**
 * In the options other than data, null means the same as leaving the option out.
 */
export interface ViewOptions {
  data?: unknown;
  targetNode?: Node | null;
  opactiy?: number | null;
  /**
   * Counts only if the descriptor leaves isBanner open.
   */
  isShielding?: boolean | null;
  bAddContent?: boolean | null;
}

const { GOLDFISHTIP, OPENAWARDLAYER, POPUP, SGJRULE, REALNAME, REALNAMETIP, ANTIADDICTIONTIP } = ViewConstantVals;
const { SENDPROP, MONTHCARDUSE, SGJBJRESULT, PRIZEPOOL, PAYSELECTTYPEVIEW, SENDORDERTIP } = ViewConstantVals;

/** The views that are drawn above ordinary ones, and the room's banner, which lies beneath. */
const DRAW_ORDER = new Map([
  [GOLDFISHTIP.name, -1] as const,
  ...[SENDPROP, MONTHCARDUSE, SGJBJRESULT].map(({ name }) => [name, 1] as const),
  ...[OPENAWARDLAYER, POPUP, SGJRULE, REALNAME, REALNAMETIP, ANTIADDICTIONTIP].map(({ name }) => [name, 2] as const),
]);

const GUIDE_POLL_MS = 100;
const POP_FROM_SCALE = 0.95;
/**
 * A view with both a pop and a lazy start grows from 0.95 to 1 in 0.06, waits another 0.1, and so
 * releases its components after 0.16.
 */
const POP = act.scaleTo(0.06, 1);
const LAZY_START = act.sequence(
  act.delay(0.1),
  act.call(node => node.releaseComponents()),
);

/** The life of one request for a view: waiting, loading, on screen, gone. */
export class ViewRequest<Result> implements OpenView {
  state: OpenView['state'] = 'loading';
  /**
   * These three are read when the request is made, since the answers may be different after the
   * waits in run().
   */
  private readonly byPlayer = playerAsked();
  private readonly comesInTurn = comesInTurn();
  private readonly scene = scenes.current;
  private background: Node | null = null;

  constructor(
    readonly descriptor: ViewDescriptor,
    private readonly options: ViewOptions,
  ) {}

  /** Never rejects. */
  async run(): Promise<Result | undefined> {
    const { descriptor } = this;
    // Must come before the request joins openViews: its state is loading already, so givesWay()
    // would find the request itself.
    if (this.givesWay()) return this.giveUp();
    openViews.add(this);
    viewStack().push(descriptor);
    // An error in open() is logged and then treated like a view that didn't come, which is how
    // run() keeps from rejecting.
    const view = await this.open().catch(error => log.error('poplayer error:', descriptor.name, error));
    if (view) return view.getOutData();
    openViews.delete(this);
    unstack(descriptor);
    // If the view is still wanted here, neither a closing nor a change of scene explains its
    // absence, and the listeners hear of a failure.
    return this.giveUp(this.isWanted);
  }

  /**
   * Whether another request for the same view is in the way. Two of a view would both hear its events, and pay twice. A
   * view that the player asks for takes the place of the open one; a view that comes by itself gives way to it.
   */
  private givesWay(): boolean {
    const { name, path, stacks } = this.descriptor;
    if (stacks) return false;
    // Some answers open a view. A mere check of such an answer doesn't open it again.
    if (HandleMsgPack.getHandleMsgPack().isChecking) return true;
    // A view that is closing is no longer wanted and so isn't in the way. The new request waits
    // for it in open() instead.
    const isThere = [...openViews].some(
      view =>
        view instanceof ViewRequest && view.descriptor.name === name && view.descriptor.path === path && view.isWanted,
    );
    if (!isThere) return false;
    if (this.byPlayer) closeView(this.descriptor);
    else log.info('Already open:', name);
    return !this.byPlayer;
  }

  /**
   * The descriptor outweighs the option: isBanner false with isShielding true gives false.
   */
  get isBanner(): boolean {
    return this.descriptor.isBanner ?? this.options.isShielding === true;
  }

  get isMinimised(): boolean {
    return this.state === 'shown' && this.background?.active === false;
  }

  private get isWanted(): boolean {
    return (this.state === 'loading' || this.state === 'shown') && this.scene === scenes.current;
  }

  /**
   * Returns undefined so that run() can tell the listeners and end in one statement.
   */
  private giveUp(hasFailed = false): undefined {
    events.emit(VIEW_NOT_SHOWN, this.descriptor, this.options.data, hasFailed);
  }

  private async open(): Promise<PopDataLayer<unknown, Result> | null> {
    const { name, path } = this.descriptor;
    if (!assets.exists(path, Prefab)) {
      log.info('资源找不到', name, path);
      return null;
    }
    // When the wait times out, the view is opened all the same.
    if (isAnyViewClosing() && !(await closingViewsGone())) log.warn('==========我走的超时逻辑===========', name);

    const load = new ViewLoad(this.descriptor, {
      isAwaited: this.byPlayer && !this.isBanner,
      isWanted: () => this.isWanted,
    });
    try {
      const [grey, prefab] = await Promise.all([ResourceLoadUtil.pathToPrefab(GREY_BACKGROUND), load.run()]);
      if (this.comesInTurn) await this.guideSilent();
      // Chosen only after the waits, because a guide that has begun or ended meanwhile changes the
      // node that contentNode() picks.
      const parent = this.options.targetNode ?? this.contentNode();
      return prefab && this.isWanted && parent?.isValid ? this.show(grey, prefab, parent) : null;
    } finally {
      // Runs after show() has assigned the prefab to the background, so the loader's hold ends
      // only when the view has its own.
      load.end();
    }
  }

  /** Waits until no guide speaks. The pop-up queue rests meanwhile, and so does what it was about to show. */
  private async guideSilent(): Promise<void> {
    while (gameState.globalDataInfo.bShowModuleGuideLayer && this.isWanted) await clock.sleep(GUIDE_POLL_MS);
  }

  /**
   * While a guide is up, a view goes to content2 unless it must stay below. Without such a child
   * the canvas itself serves, and without a canvas the result is null and open() shows nothing.
   */
  private contentNode(): Node | null {
    const staysBelowGuide = this.options.bAddContent || this.descriptor.name === PRIZEPOOL.name;
    const name = gameState.globalDataInfo.bShowModuleGuideLayer && !staysBelowGuide ? 'content2' : 'content';
    return scenes.canvas?.child(name) ?? scenes.canvas;
  }

  private show(grey: Prefab, prefab: Prefab, parent: Node): PopDataLayer<unknown, Result> {
    const { name, path } = this.descriptor;
    const root = prefab.instantiate();
    const background = (this.background = this.makeBackground(grey));
    const view = root.addComponent(PopDataLayer<unknown, Result>, {
      data: this.options.data,
      pathData: { name, path },
      leave: () => this.leave(background),
    });
    ResUtil.assignWith(prefab, background);
    // The background has no parent yet, so the scale and the hold on the components are in place
    // before the view enters the scene.
    this.animate(background.addChild(root));
    if (name === PAYSELECTTYPEVIEW.name) closeView(SENDORDERTIP);
    // Set before the background is attached, since leave() does nothing in any other state.
    this.state = 'shown';
    parent.addChild(background, DRAW_ORDER.get(name) ?? 0);
    return view;
  }

  /**
   * A second call finds the state closing and returns, so the background is told to leave only
   * once.
   */
  private leave(background: Node): void {
    if (this.state !== 'shown') return;
    if (this.descriptor.banEscKey) unstack(this.descriptor);
    this.state = 'closing';
    background.component(BgLayer).leave();
  }

  private makeBackground(grey: Prefab): Node {
    const { descriptor, options } = this;
    const layer = grey.instantiate().component(BgLayer);
    const isClear = descriptor.isBanner || descriptor.name === OPENAWARDLAYER.name;
    // An opacity of 0 is applied like any other number; only null or undefined keeps what the
    // prefab has.
    const opacity = isClear ? 0 : options.opactiy;
    if (opacity != null) layer.setOpactiy(opacity);
    layer.isShielding = this.isBanner;
    layer.closeOn(descriptor.name);
    layer.node.addComponent(KeepTrue, { view: this });
    layer.whenDestroyed(() => this.closeViewOnDestroy());
    return layer.node;
  }

  /**
   * Runs however the background ends. A state that is still shown means that leave() never ran, so
   * the stack entry that it would have removed is removed here.
   */
  private closeViewOnDestroy(): void {
    openViews.delete(this);
    // The view has gone with its scene. Its entry would stop the back key for good.
    if (this.descriptor.banEscKey && this.state === 'shown') unstack(this.descriptor);
    events.emit(VIEW_GONE);
  }

  private animate(root: Node): void {
    const { noPopAni, lazyInit } = this.descriptor;
    if (!noPopAni) root.scale = POP_FROM_SCALE;
    if (lazyInit) root.holdComponents();
    // With noPopAni and no lazyInit the list stays empty, and no action is run.
    const steps = [...(noPopAni ? [] : [POP]), ...(lazyInit ? [LAZY_START] : [])];
    if (steps.length > 0) root.run(act.sequence(...steps));
  }
}
