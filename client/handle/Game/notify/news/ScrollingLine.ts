import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { NoticeQueue } from '@game/client/util/marquee/NoticeQueue';
import { bind, Node, type RichText } from '@game/engine';

const TICK_SECONDS = 2;
const SCROLL_SECONDS = 15;
/** What the band needs before the words, for its icon, and after them. */
const BAND_MARGINS = { left: 37, right: 15 };
const ICON_X = 21;

/** A text comes in at the right and leaves at the left. */
export interface Edges {
  left: number;
  right: number;
}

/** A line over the sea through which texts run one at a time. It shows only while one does. */
export abstract class ScrollingLine extends WebsocketComponent {
  band = bind(Node);
  icon = bind(Node);
  protected readonly queue = new NoticeQueue();
  private isRunning = false;
  private secondsRun = 0;

  protected abstract get track(): Edges & { text: RichText };

  override onLoad(): void {
    GameUtil.visibleOpacityNode(this.node, false);
  }

  override start(): void {
    this.schedule(this.messageTimer, TICK_SECONDS);
  }

  /** The band moves with the words, or in a slow frame they would run through its icon. */
  private scroll(dt: number): void {
    this.secondsRun += dt;
    const { text, left, right } = this.track;
    const share = Math.min(1, this.secondsRun / SCROLL_SECONDS);
    text.node.x = right + share * (left - text.node.width - right);
    this.fitBand();
    if (share === 1) this.setRunning(false);
  }

  protected takeNext(): string | undefined {
    return this.queue.takeWaitingText();
  }

  private messageTimer(): void {
    const message = !this.isRunning && this.takeNext();
    if (message) this.runNotice(message);
  }

  private runNotice(message: string): void {
    const { text, right } = this.track;
    text.string = GameUtil.onGetRichText(message);
    text.node.x = right;
    this.fitBand();
    this.setRunning(true);
  }

  /** The band is as long as the words in sight, so no empty one lies over the fish. */
  private fitBand(): void {
    const { text, left, right } = this.track;
    const { x, width } = text.node;
    const begin = Math.max(left, x) - BAND_MARGINS.left;
    const end = Math.min(right, x + width) + BAND_MARGINS.right;
    this.band.x = begin;
    this.band.width = end - begin;
    this.icon.x = begin + ICON_X;
  }

  private setRunning(isRunning: boolean): void {
    this.isRunning = isRunning;
    this.secondsRun = 0;
    if (isRunning) this.schedule(this.scroll);
    else this.unschedule(this.scroll);
    GameUtil.visibleOpacityNode(this.node, isRunning);
  }
}
