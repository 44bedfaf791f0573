import { GameUtil } from '@game/client/util/GameUtil';
import { isAnythingOpen } from '@game/client/util/views/isAnythingOpen';
import { appState, host } from '@game/engine';

const GUARD = 'guard';

/**
 * Gives the game the browser's back key, be it a phone's or a mouse's, which would leave the page. The key steps back from a
 * history entry that the page has added, and the page steps forward again. In the bare login view it leaves as usual.
 */
export function takeBackKey(): void {
  if (host.device.native) return;
  // Browsers pass over an entry that was added without a touch.
  addEventListener('pointerup', () => history.state !== GUARD && history.pushState(GUARD, ''));
  addEventListener('popstate', () => {
    if (history.state === GUARD) return;
    if (GameUtil.getIsLoginScene() && !isAnythingOpen()) return history.back();
    history.forward();
    appState.emit('keydown', { key: 'Back' });
  });
}
