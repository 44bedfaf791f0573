import type { Snapshot } from '../core/snapshots';
import { type Device, type Host, memoryStorage, type Socket, type SocketListener, type TextStorage } from '../host';
import { openUrl } from './openUrl';

/** What only some browsers tell. */
interface TellingNavigator extends Navigator {
  getBattery?(): Promise<{ level: number }>;
  connection?: { type?: string };
}

const SOCKET_STATES = ['connecting', 'open', 'closing', 'closed'] as const;
const SYSTEMS: [RegExp, Device['os']][] = [
  [/iPhone|iPad|iPod/, 'ios'],
  [/Android/, 'android'],
  [/Macintosh/, 'mac'],
  [/Windows/, 'windows'],
];

/** The world outside as a page sees it. */
export function browserHost(): Host {
  const browser: TellingNavigator = navigator;
  let battery = { level: -1 };
  keepStorage();
  browser.getBattery?.().then(
    live => (battery = live),
    () => {},
  );
  return {
    device: describeDevice(),
    globals: window as unknown as Record<string, unknown>,
    storage: pageStorage('localStorage'),
    windowStorage: pageStorage('sessionStorage'),
    openSocket,
    fetch: (url, init) => fetch(url, init),
    copyText,
    saveImage,
    openUrl,
    reload: () => location.reload(),
    batteryLevel: () => battery.level,
    networkKind() {
      if (!browser.onLine) return 'none';
      return browser.connection?.type === 'cellular' ? 'mobile' : 'wifi';
    },
  };
}

function describeDevice(): Device {
  const { userAgent, maxTouchPoints } = navigator;
  const named = SYSTEMS.find(([pattern]) => pattern.test(userAgent))?.[1] ?? 'other';
  // A tablet may call itself a desktop; its touch screen gives it away.
  const os = named === 'mac' && maxTouchPoints > 1 ? 'ios' : named;
  const browser = os === 'ios' || os === 'android' ? 'mobileBrowser' : 'desktopBrowser';
  // A packaged app has put its shell on the page before any script.
  const native = 'nativeShell' in window;
  return {
    native,
    os,
    shell: native ? 'app' : browser,
    userAgent,
    get screen() {
      return { width: screen.width, height: screen.height };
    },
  };
}

/** Where the browser forbids storage, or lets it only be read, the game still runs and forgets at the end. */
function pageStorage(kind: 'localStorage' | 'sessionStorage'): TextStorage {
  const trial = 'storage-trial';
  try {
    const storage = window[kind];
    storage.setItem(trial, trial);
    storage.removeItem(trial);
    return storage;
  } catch {
    return memoryStorage();
  }
}

/**
 * Some browsers delete what a site has stored when nobody has visited it for a week, and a guest's account with it.
 * Firefox doesn't, but would ask the player.
 */
function keepStorage(): void {
  // Older web views lack the whole storage manager or some of its methods.
  const { userAgent, storage }: { userAgent: string; storage?: Partial<StorageManager> } = navigator;
  if (!userAgent.includes('Firefox')) storage?.persist?.().catch(() => {});
}

function openSocket(url: string, listener: SocketListener): Socket {
  const socket = new WebSocket(url);
  socket.binaryType = 'arraybuffer';
  socket.onopen = () => listener.onOpen();
  socket.onerror = () => listener.onError();
  socket.onclose = () => listener.onClose();
  socket.onmessage = ({ data }) => {
    listener.onMessage(typeof data === 'string' ? new TextEncoder().encode(data) : new Uint8Array(data));
  };
  return {
    get state() {
      return SOCKET_STATES[socket.readyState];
    },
    send: bytes => socket.send(bytes as Uint8Array<ArrayBuffer>),
    close: (code, reason) => socket.close(code, reason),
  };
}

async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyBySelection(text);
  }
}

/** Pages that aren't served securely have no clipboard interface. */
function copyBySelection(text: string): boolean {
  const fakeElem = Object.assign(document.createElement('textarea'), { value: text, readOnly: true });
  fakeElem.style.cssText = 'position: fixed; opacity: 0';
  document.body.append(fakeElem);
  fakeElem.select();
  const copied = document.execCommand('copy');
  fakeElem.remove();
  return copied;
}

/** A page can only offer a download, and has no say in its folder. */
function saveImage(path: string, { pixels, width, height }: Snapshot): boolean {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) return false;
  context.putImageData(new ImageData(pixels, width, height), 0, 0);
  Object.assign(document.createElement('a'), { href: canvas.toDataURL(), download: path.split('/').at(-1) }).click();
  return true;
}
