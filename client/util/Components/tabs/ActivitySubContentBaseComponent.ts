import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { clock } from '@game/engine';
import type { ActivityMsgBaseLayerComponent } from './ActivityMsgBaseLayerComponent';

/** After this long a reply counts as the player's own choice again. */
const QUIET_MS = 2000;

/** The root of a page in a hub. */
export abstract class ActivitySubContentBaseComponent<Data = unknown> extends WebsocketComponent {
  /** The page's place among the hub's prefabs, by which the hub finds it again. The hub fills in a missing one. */
  subIndex?: number;

  private quietUntil = 0;

  abstract setData(data: Data, hub: ActivityMsgBaseLayerComponent): void;

  /** Asks by itself for the shown page. Its reply won't bring the page back if the player has left it meanwhile. */
  protected askQuietly(ask: () => void): void {
    if (!this.node.active) return;
    this.quietUntil = clock.elapsed() + QUIET_MS;
    ask();
  }

  /** Whether the next reply, which the hub has just received, is still wanted. */
  takesReply(): boolean {
    const isQuiet = clock.elapsed() < this.quietUntil;
    this.quietUntil = 0;
    return this.node.active || !isQuiet;
  }

  /** Calls it at those messages, but not for a hidden page. */
  protected askAgainAt(commands: readonly number[], ask: () => void): void {
    for (const command of commands) this.listen(command, null, () => this.askQuietly(ask));
  }
}
