import { clock, host, type TimerHandle } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';

/** A browser that means to give the drawing context back has done so by then. */
const RESTORE_PATIENCE_MS = 3000;

const SCRIPT_LOST = '部分内容加载失败，请刷新页面重试';

/**
 * Offers a fresh page for the two troubles that only a fresh page is sure to mend. After a deployment the old scripts are
 * gone; and a browser may keep a drawing context that it took.
 */
export function watchForTrouble({ canvas }: Display): void {
  const notice = document.querySelector<HTMLElement>('#trouble')!;
  const say = (text: string) => {
    notice.querySelector('span')!.textContent = text;
    notice.hidden = false;
  };
  notice.querySelector<HTMLElement>('.later')!.onclick = () => (notice.hidden = true);
  notice.querySelector<HTMLElement>('.reload')!.onclick = () => {
    // An app has its page with it, where it may not be fetched.
    if (host.device.native) return location.reload();
    // Without a network, reloading would swap the game for the browser's error page.
    fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
      () => location.reload(),
      () => say('网络连接失败，请检查网络并重试'),
    );
  };

  addEventListener('scriptlost', () => notice.hidden && say(SCRIPT_LOST));
  // They were only held up.
  addEventListener('scriptsfound', () => (notice.hidden ||= notice.textContent!.includes(SCRIPT_LOST)));

  let patience: TimerHandle | undefined;
  canvas.addEventListener('webglcontextlost', () => {
    patience = clock.setTimeout(() => say('画面已中断，请刷新页面'), RESTORE_PATIENCE_MS);
  });
  canvas.addEventListener('webglcontextrestored', () => {
    patience?.cancel();
    notice.hidden = true;
  });
}
