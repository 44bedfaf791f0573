/** What a player wins or buys in one view may count in another that lies beneath it, and nobody tells that one. */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { VIEW_GONE } from '@game/client/util/views/viewStack';
import { CmdCode } from '@game/common/proto';
import { type Component, events } from '@game/engine';

const GAINED = 'GAINED';

/** Without a component, it was a purchase. */
export function noteGain(by?: Component): void {
  events.emit(GAINED, by);
}

/**
 * The page asks again when a view has closed over it, if anything was won or bought there since the page last came, and
 * at once when a purchase got no reply.
 */
export function keepCurrent(
  page: WebsocketComponent,
  command: number,
  ask: () => void = () => page.sendLoginMsg(command),
): void {
  let isStale = false;
  // A view asks by itself after its own turns.
  const isOwn = (by: Component) => by.node.isInside(page.node.getComponentInParents(PopDataLayer)?.node ?? page.node);
  function askIfStale(): void {
    if (!isStale || !page.node.activeInHierarchy) return;
    isStale = false;
    // By then a page that goes together with the view is gone.
    page.scheduleOnce(() => ask());
  }
  events.on(GAINED, by => (isStale ||= !by?.isValid || !isOwn(by)), page);
  events.on(VIEW_GONE, askIfStale, page);
  const onUnanswered = () => {
    isStale = true;
    askIfStale();
  };
  events.on(ConstantVals.PURCHASE_UNANSWERED, onUnanswered, page);
  // A bag that is opened may hold what the page counts.
  page.listen(CmdCode.LOGIN_PACK_ITEM_OPT, null, () => (isStale = true));
  page.listen(command, null, () => (isStale = false));
}

declare module '@game/engine' {
  interface GlobalEvents {
    [GAINED]: [by?: Component];
  }
}
