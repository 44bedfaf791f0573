import { COMPONENT_SENDS, WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { wasCutShort } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ErrorMsg, MessageType } from '@game/common/proto';
import { bind, bindAll, events, Node, Prefab } from '@game/engine';
import { ActivitySubContentBaseComponent } from './ActivitySubContentBaseComponent';

/** The `cmdCode` of a page that no reply fills. */
export const LOCAL_PAGE = -1;

/** The reply that fills a page. */
export interface PageReply<Data = unknown> {
  cmdCode: number;
  resp?: MessageType<Data> | null;
}

/**
 * A hub without tabs. It shows the page that it or one of its pages has asked for last; a page is made when it is first
 * shown, and then kept. An answer to anybody else's question, such as an entrance's, turns it to no other page.
 */
export class ActivityMsgBaseLayerComponent extends WebsocketComponent {
  subContentContainer = bind(Node);
  subContentPrefabs = bindAll(Prefab);
  /** The tab that is chosen at load, where there are tabs; -1 for none. */
  defaultTag = 0;

  /** The reply that fills each page, by the page's index. */
  protected msgMap: Record<number, PageReply> = {};
  protected isLoginMsg = true;
  /** The server's error that says the event is over. It closes the hub. */
  protected activityOverText?: string;
  protected shownIndex = LOCAL_PAGE;
  /** The commands of the pages that may come to the front. */
  protected readonly awaited = new Set<number>();

  override onLoad(): void {
    events.on(COMPONENT_SENDS, this.noteQuestion, this);
    events.on(ConstantVals.SERVER_ERROR, this.closeIfOver, this);
    this.initLisenters();
  }

  /** Asks for a page on the hub's channel. */
  sendMsgHandle(cmd: number): void {
    if (this.isLoginMsg) this.sendLoginMsg(cmd);
    else this.sendGameMsg(cmd);
  }

  initLisenters(): void {
    for (const [index, { cmdCode, resp }] of Object.entries(this.msgMap))
      if (cmdCode !== LOCAL_PAGE)
        this.listen(cmdCode, resp ?? null, (reply, ext) => {
          // A mere check comes only for what the hub wants.
          if (this.isExpected(Number(index)) || (ext?.check && this.wants(cmdCode)))
            this.refreshSubContent(Number(index), reply);
        });
  }

  /** The reply for another tab would bring that to the front. A hub of one screen shows no page, and hears all. */
  override wants(cmd: number): boolean {
    const shown: PageReply | undefined = this.msgMap[this.shownIndex];
    const isPage = Object.values(this.msgMap).some(({ cmdCode }) => cmdCode === cmd);
    if (!shown || !isPage) return super.wants(cmd);
    return super.wants(cmd) && shown.cmdCode === cmd && (this.pageAt(this.shownIndex)?.node.active ?? true);
  }

  /** Makes a new page. */
  getSubContentBySubIndex(index: number): Node {
    const page = this.subContentPrefabs[index]?.instantiate();
    if (!page) throw new Error(`${this.constructor.name} has no page ${index}`);
    const script = scriptOf(page);
    if (script) script.subIndex ??= index;
    return this.subContentContainer.addChild(page);
  }

  /** A page that the player has left in mid-show is made anew, or the rest of the show would go on. */
  ensureSubContentBySubIndex(index: number): Node {
    const page = this.pageAt(index)?.node;
    if (page && !wasCutShort(page)) return page;
    page?.destroy();
    return this.getSubContentBySubIndex(index);
  }

  /** Shows that page alone, and hands it the data. */
  refreshSubContent(index: number, data?: unknown): void {
    this.shownIndex = index;
    const shown = this.ensureSubContentBySubIndex(index);
    for (const page of this.subContentContainer.children) page.active = page === shown;
    scriptOf(shown)?.setData(data, this);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  /** Leads back to the hub's home screen. A page whose answer is still to come stays away, too. */
  protected hidePages(): void {
    this.awaited.clear();
    for (const page of this.subContentContainer.children) page.active = false;
  }

  /** A hub whose close button may only step back overrides this. */
  protected closeAtEnd(): void {
    this.onClickClose();
  }

  /** The page with that index, if it has been made. */
  private pageAt(index: number): ActivitySubContentBaseComponent | undefined {
    return this.pages.find(page => page.subIndex === index);
  }

  private get pages(): ActivitySubContentBaseComponent[] {
    return this.subContentContainer.children.flatMap(page => scriptOf(page) ?? []).filter(({ isValid }) => isValid);
  }

  /** A page that the player has left, or is about to leave, doesn't take him back by asking for itself. */
  private noteQuestion({ node }: WebsocketComponent, cmd: number): void {
    if (!node?.isInside(this.node) || !node.activeInHierarchy) return;
    const page = this.pages.find(it => node.isInside(it.node));
    if (!page || this.msgMap[page.subIndex ?? LOCAL_PAGE]?.cmdCode !== cmd) this.awaited.add(cmd);
  }

  private isExpected(index: number): boolean {
    const isInFront = this.shownIndex === LOCAL_PAGE || this.pageAt(index)?.node.active;
    return this.awaited.delete(this.msgMap[index].cmdCode) || Boolean(isInFront);
  }

  private closeIfOver({ msg }: ErrorMsg): void {
    if (msg === this.activityOverText) this.closeAtEnd();
  }
}

const scriptOf = (page: Node) => page.getComponent(ActivitySubContentBaseComponent);
