import type { Asset, AssetKind, AssetSource, Progress } from './Asset';
import { normalizePath } from './assets';

/** Importers of default exports by resource path, as `import.meta.glob` gives them. */
export type Modules<Content> = Record<string, () => Promise<Content>>;

/** A source whose assets are made from modules that load on demand. */
export function moduleSource<T extends Asset, Content>(
  kind: AssetKind<T>,
  modules: Modules<Content>,
  make: (content: Content, progress: Progress) => T | Promise<T>,
): AssetSource<T> {
  const importers = new Map(Object.entries(modules).map(([path, importer]) => [normalizePath(path), importer]));
  return {
    kind,
    has: path => importers.has(path),
    paths: () => importers.keys(),
    load: async (path, progress) => make(await importers.get(path)!(), progress),
  };
}
