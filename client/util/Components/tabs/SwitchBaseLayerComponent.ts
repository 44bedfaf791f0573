import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ErrorMsg, MessageType } from '@game/common/proto';
import { bind, bindAll, events, type EventsWith, Node, Prefab } from '@game/engine';
import { ActivitySubContentBaseComponent } from './ActivitySubContentBaseComponent';
import { TagList, type TagSelectEvent } from './TagList';

/** The reply that fills a page. A `cmdCode` of -1 is for a page that no reply fills. */
export interface PageReply {
  cmdCode: number;
  resp?: MessageType<unknown> | null;
}

/** A layer with tabs and one page for each, made when it is first shown and then kept. */
export class SwitchBaseLayerComponent extends WebsocketComponent {
  tagList = bind(Node);
  subContentContainer = bind(Node);
  subContentPrefabs = bindAll(Prefab);
  /** Chosen at load; -1 for none. */
  defaultTag = 0;

  /** By page index. */
  protected msgMap: Record<number, PageReply> = {};
  /** A global event whose argument is a tab to choose. */
  protected switchTagEventName?: EventsWith<[index: number]>;
  /** The server's error that says the feature is over. It closes the layer. */
  protected activityOverText?: string;

  /** Hears every choice of a tab, the default too. Usually it sends the page's query. */
  protected switchTagDelegate?(tag: Node, index: number): unknown;

  override onLoad(): void {
    this.tags.setTagSelectEvent((tag, index) => this.switchTagDelegate?.(tag, index), this.defaultTag);
    if (this.switchTagEventName) events.on(this.switchTagEventName, (index: number) => this.tags.setTag(index), this);
    events.on(ConstantVals.SERVER_ERROR, this.closeIfOver, this);
    this.initLisenters();
  }

  /** For a subclass with a start-up of its own: no tab is chosen. */
  initTagListSelectEvent(callback: TagSelectEvent): void {
    this.tags.setTagSelectEvent(callback, -1);
  }

  initLisenters(): void {
    for (const [index, { cmdCode, resp }] of Object.entries(this.msgMap))
      if (cmdCode !== -1) this.listen(cmdCode, resp ?? null, reply => this.refreshSubContent(Number(index), reply));
  }

  /** Makes a new page. */
  getSubContentBySubIndex(index: number): Node {
    const prefab = this.subContentPrefabs[index];
    if (!prefab) throw new Error(`${this.constructor.name} has no page ${index}`);
    return this.subContentContainer.addChild(prefab.instantiate());
  }

  ensureSubContentBySubIndex(index: number): Node {
    const made = this.subContentContainer.children.find(page => scriptOf(page)?.subIndex === index);
    return made ?? this.getSubContentBySubIndex(index);
  }

  /** Shows that page alone, and hands it the data. */
  refreshSubContent(index: number, data?: unknown): void {
    const shown = this.ensureSubContentBySubIndex(index);
    for (const page of this.subContentContainer.children) page.active = page === shown;
    scriptOf(shown)?.setData(data, this);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  protected get tags(): TagList {
    return this.tagList.getOrAddComponent(TagList);
  }

  private closeIfOver({ msg }: ErrorMsg): void {
    if (this.activityOverText && msg === this.activityOverText) this.onClickClose();
  }
}

const scriptOf = (page: Node) => page.getComponent(ActivitySubContentBaseComponent);
