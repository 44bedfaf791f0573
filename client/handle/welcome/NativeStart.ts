import type { Node } from '@game/engine';

/** What the welcome scene needs of a packaged app. A page has none of it, and never loads its code. */
export interface NativeStart {
  keepScreenOn(): void;
  /** Deletes the downloaded files, so that the next start runs from the package. */
  removeHotUpdates(): void;
  /** Stores the installed manifest's version and address in `ConstantVals`. */
  getHotVersion(): Promise<void>;
  /** Runs the hot update, with its progress under `parent`. True when new files wait for a restart. */
  addHotUpdate(parent: Node, packageUrl?: string): Promise<boolean>;
  /** Offers a newer package if there is one; `callback` runs when the player may go on. */
  checkPackageUpdate(request: { checkUrl: string; gameId: number; callback(): void }): void;
}
