import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { NoticeQueue } from '@game/client/util/marquee/NoticeQueue';
import { act, type RichText } from '@game/engine';

const TICK_SECONDS = 2;
const SCROLL_SECONDS = 15;

/** A text comes in at the right and leaves at the left. */
export interface Edges {
  left: number;
  right: number;
}

/** A line over the sea through which texts run one at a time. It shows only while one does. */
export abstract class ScrollingLine extends WebsocketComponent {
  protected readonly queue = new NoticeQueue();
  private isRunning = false;

  protected abstract get track(): Edges & { text: RichText };

  override onLoad(): void {
    GameUtil.visibleOpacityNode(this.node, false);
  }

  override start(): void {
    this.schedule(this.messageTimer, TICK_SECONDS);
  }

  protected takeNext(): string | undefined {
    return this.queue.takeWaitingText();
  }

  private messageTimer(): void {
    const message = !this.isRunning && this.takeNext();
    if (message) void this.runNotice(message);
  }

  private async runNotice(message: string): Promise<void> {
    const { text, left, right } = this.track;
    this.setRunning(true);
    text.string = GameUtil.onGetRichText(message);
    text.node.x = right;
    await text.node.perform(act.moveTo(SCROLL_SECONDS, { x: left - text.node.width, y: text.node.y }));
    this.setRunning(false);
  }

  private setRunning(isRunning: boolean): void {
    this.isRunning = isRunning;
    GameUtil.visibleOpacityNode(this.node, isRunning);
  }
}
