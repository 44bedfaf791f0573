/*
 * Shows queued entries one after another on a panel that slides in, stays and fades. A subclass
 * pushes entries and supplies the places and fill; a timer takes the oldest entry whenever
 * isShowing is false, so two runs can't overlap. One run lasts 0.5 + 5 + 0.5 = 6 seconds.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { act, bind, ease, Label, Node } from '@game/engine';

const POLL_SECONDS = 0.1;
const SLIDE_SECONDS = 0.5;
const STAY_AND_FADE = act.sequence(act.delay(5), act.fadeOut(0.5));

/** A panel that slides in from the edge with a player's name, once for each entry of its queue. */
export abstract class SlidingPanel<Entry> extends WebsocketComponent {
  p_contentNode = bind(Node);
  p_nameLb = bind(Label);

  protected abstract readonly places: { hiddenX: number; shownX: number };
  protected readonly queue: Entry[] = [];
  private isShowing = false;

  protected abstract fill(entry: Entry): void;

  override onLoad(): void {
    this.p_contentNode.x = this.places.hiddenX;
    this.p_contentNode.active = false;
    this.schedule(this.showNext, POLL_SECONDS);
  }

  private showNext(): void {
    const entry = !this.isShowing && this.queue.shift();
    if (entry) void this.showTips(entry);
  }

  private async showTips(entry: Entry): Promise<void> {
    const { p_contentNode: panel, places } = this;
    this.isShowing = panel.active = true;
    // The fade of the run before has left the opacity at 0.
    panel.opacity = 255;
    this.fill(entry);
    const slideIn = act.moveTo(SLIDE_SECONDS, { x: places.shownX, y: panel.y }, ease.backOut);
    await panel.perform(act.sequence(slideIn, STAY_AND_FADE));
    // The next slide starts from wherever the panel stands, so it has to be put back.
    panel.x = places.hiddenX;
    this.isShowing = panel.active = false;
  }
}
