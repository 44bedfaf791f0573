import type { Snapshot } from './core/snapshots';

/** Texts kept between runs. An absent key reads as null; the empty text is a value. */
export interface TextStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

export type SocketState = 'connecting' | 'open' | 'closing' | 'closed';

/** One connection that carries binary messages. */
export interface Socket {
  readonly state: SocketState;
  send(bytes: Uint8Array): void;
  close(code?: number, reason?: string): void;
}

export interface SocketListener {
  onOpen(): void;
  onMessage(bytes: Uint8Array): void;
  onError(): void;
  onClose(): void;
}

/** What kind of machine and shell the game runs in. */
export interface Device {
  /** A packaged app, as opposed to a page or a mini game. */
  native: boolean;
  os: 'ios' | 'android' | 'mac' | 'windows' | 'other';
  shell: 'desktopBrowser' | 'mobileBrowser' | 'app' | 'wechat' | 'baidu' | 'oppo' | 'huawei';
  userAgent: string;
  /** In points. The browser's own bars take part of it from the game. */
  screen: { width: number; height: number };
}

/** Everything that the game asks of the world outside. Members are replaced to play another host. */
export interface Host {
  device: Device;
  /** Objects that a shell puts on the page. */
  globals: Record<string, unknown>;
  storage: TextStorage;
  /** Goes with the window, while a reload finds it again. A duplicate of the window begins with a copy. */
  windowStorage: TextStorage;
  openSocket(url: string, listener: SocketListener): Socket;
  fetch(url: string, init?: RequestInit): Promise<Response>;
  copyText(text: string): Promise<boolean>;
  /** Answers whether the picture was handed over as a file of that name. */
  saveImage(path: string, picture: Snapshot): boolean;
  /** Opens web pages, pay apps and phone numbers, and nothing else: addresses come from outside. */
  openUrl(url: string): void;
  reload(): void;
  /** From 0 to 1, or -1 where the host doesn't tell. */
  batteryLevel(): number;
  networkKind(): 'wifi' | 'mobile' | 'none';
}

export function memoryStorage(): TextStorage {
  const texts = new Map<string, string>();
  return {
    getItem: key => texts.get(key) ?? null,
    setItem: (key, value) => void texts.set(key, value),
    removeItem: key => void texts.delete(key),
  };
}

/** Starts as a machine that is cut off from everything; the browser's entry and the tests connect it. */
export const host: Host = {
  device: { native: false, os: 'other', shell: 'desktopBrowser', userAgent: '', screen: { width: 1136, height: 640 } },
  globals: {},
  storage: memoryStorage(),
  windowStorage: memoryStorage(),
  openSocket(url) {
    throw new Error(`This host has no sockets: ${url}`);
  },
  fetch: url => Promise.reject(new Error(`This host has no network: ${url}`)),
  copyText: () => Promise.resolve(false),
  saveImage: () => false,
  openUrl() {},
  reload() {},
  batteryLevel: () => -1,
  networkKind: () => 'wifi',
};
