import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { bindOptional, events, type EventsWith, Node } from '@game/engine';

/** The usual hub of an event: it begins on its first tab, and asks for the event's main page with every tab. */
export abstract class EventHub<Main> extends ActivityBaseLayerComponent {
  maskNode = bindOptional(Node);
  override defaultTag = 0;

  /** "ACT_" and the event's number. */
  protected abstract readonly redPointKey: `ACT_${number}`;
  protected abstract readonly mainPage: PageReply<Main>;
  /** The global event by which a play raises and lowers the `maskNode`. */
  protected maskEventName?: EventsWith<[isShown: boolean]>;
  /** The last main page. */
  protected main?: Main;

  /** Shows the main page: the time and the red points. */
  protected abstract initView(main: Main): void;

  override onLoad(): void {
    super.onLoad();
    this.listen(this.mainPage.cmdCode, this.mainPage.resp ?? null, main => this.initView((this.main = main)));
    if (this.maskEventName) events.on(this.maskEventName, this.setMaskByState, this);
  }

  /** The mask lies over the close button, so the back key doesn't lead out of the play either. */
  setMaskByState(isShown: boolean): void {
    if (this.maskNode) this.maskNode.active = isShown;
    banBackKey(this, isShown);
  }

  protected override onTagChosen(tag: Node, index: number): void {
    super.onTagChosen(tag, index);
    this.sendMsgHandle(this.mainPage.cmdCode);
  }

  /** Whether such a flag lights the event's icon too. */
  protected lightsIcon(flag: number | boolean): boolean {
    return Boolean(flag);
  }

  /** Lights each dot by its flag. */
  protected showDots(dots: readonly Node[], flags: readonly (number | boolean)[]): void {
    dots.forEach((dot, index) => (dot.active = Boolean(flags[index])));
    lightActivityIcon(
      this.redPointKey.replace('ACT_', ''),
      flags.some(flag => this.lightsIcon(flag)),
    );
  }
}
