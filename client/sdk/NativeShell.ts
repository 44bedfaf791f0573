import { host } from '@game/engine';

/** What a packaged app offers and a page can't. The shell installs it as the global `nativeShell`. */
export interface NativeShell {
  fileExists(path: string): boolean;
  /** Null when there is no such file. */
  readText(path: string): string | null;
  /** Calls a static method of a class of the shell. */
  callStatic(className: string, method: string, ...args: string[]): string | boolean | undefined;
}

export function nativeShell(): NativeShell | undefined {
  return host.device.native ? (host.globals.nativeShell as NativeShell | undefined) : undefined;
}
