import type { AssetSource } from './Asset';
import { Font } from './Font';

/** Serves each font as "font/" and its name. */
export function fontSource(fonts: Record<string, Font>): AssetSource<Font> {
  const byPath = new Map(Object.entries(fonts).map(([name, font]) => [`font/${name}`, font]));
  return {
    kind: Font,
    has: path => byPath.has(path),
    paths: () => byPath.keys(),
    load: async path => byPath.get(path)!,
  };
}
