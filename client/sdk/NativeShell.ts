import { host, type Snapshot } from '@game/engine';

export type DownloadProgress = (received: number, expected: number) => void;

/**
 * What a packaged app offers and a page can't. The shell installs it as the global `nativeShell`.
 * Writing makes the folders that it needs, and throws when it fails.
 */
export interface NativeShell {
  /** The app's own folder, ending in "/". */
  readonly writablePath: string;
  /** Where a relative path is looked for, before the package itself. */
  searchPaths: string[];
  fileExists(path: string): boolean;
  /** Both ways of reading give null when there is no such file. */
  readText(path: string): string | null;
  readBytes(path: string): Uint8Array | null;
  write(path: string, content: string | Uint8Array): void;
  move(from: string, to: string): void;
  /** A file, or a folder with all that it holds. */
  remove(path: string): void;
  /** The file appears only when it is whole. After a rejection, the same download goes on where it broke off. */
  download(url: string, path: string, onProgress: DownloadProgress): Promise<void>;
  /** Saves it as a PNG file, and answers whether that worked. */
  savePicture(path: string, picture: Snapshot): boolean;
  keepScreenOn(): void;
  /** Calls a static method of a class of the shell. */
  callStatic(className: string, method: string, ...args: string[]): string | boolean | undefined;
}

export function nativeShell(): NativeShell | undefined {
  return host.device.native ? (host.globals.nativeShell as NativeShell | undefined) : undefined;
}

/** The shell, for code that runs only in a packaged app. */
export function requireShell(): NativeShell {
  const shell = nativeShell();
  if (!shell) throw new Error('This needs a packaged app');
  return shell;
}

export const inAppFolder = (name: string) => (nativeShell()?.writablePath ?? '/') + name;
