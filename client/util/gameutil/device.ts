import { randomHex } from '@game/common/randomHex';
import { appState, host } from '@game/engine';

const MACHINE_ID_KEY = 'machineId';
const MACHINE_ID_BYTES = 16;
const WINDOW_ID_KEY = 'windowId';
const NOTCH_RATIO = 2.1;
const EXTRA_WIDE_RATIO = 2;

function screenRatio(): number {
  const { width, height } = host.device.screen;
  return Math.max(width, height) / Math.min(width, height);
}

export function bWXApp(): boolean {
  return host.device.shell === 'wechat';
}

export function bMac(): boolean {
  return host.device.os === 'mac';
}

export function bMaxSize(): boolean {
  return screenRatio() >= EXTRA_WIDE_RATIO;
}

/** A long phone screen, whose ends a notch may cover. */
export function getWinSizeIsIphoneX(): boolean {
  return host.device.shell !== 'desktopBrowser' && screenRatio() >= NOTCH_RATIO;
}

/** 32 characters, the same on every call on one device. It names the guest account, so it must not be guessable. */
export function getMachineId(): string {
  const stored = host.storage.getItem(MACHINE_ID_KEY);
  if (stored) return stored;
  const id = randomHex(MACHINE_ID_BYTES);
  host.storage.setItem(MACHINE_ID_KEY, id);
  return id;
}

let windowId: string | undefined;

/** Tells the windows of one browser apart. A reload keeps it, and an app has only one. */
export function getWindowId(): string {
  return host.device.native ? getMachineId() : (windowId ??= nameWindow());
}

/** The name lies in the storage only while the page is hidden, or a duplicate of the window would take it over. */
function nameWindow(): string {
  const { windowStorage } = host;
  const id = windowStorage.getItem(WINDOW_ID_KEY) ?? randomHex(MACHINE_ID_BYTES);
  const keep = () => windowStorage.setItem(WINDOW_ID_KEY, id);
  const forget = () => windowStorage.removeItem(WINDOW_ID_KEY);
  appState.on('hide', keep);
  appState.on('show', forget);
  if (!appState.hidden) forget();
  return id;
}
