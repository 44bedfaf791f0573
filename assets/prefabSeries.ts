import type { Element, Modules } from '@game/engine';

/**
 * Many prefabs of one design, in the place of a file for each. A `series.ts` exports the result as its default. It is
 * loaded at start, so it names the paths and leaves all else to the `import()` in `build`.
 */
export function prefabSeries<Item>(
  items: readonly Item[],
  pathOf: (item: Item) => string,
  build: (item: Item) => Promise<Element>,
): Modules<Element> {
  return Object.fromEntries(items.map(item => [pathOf(item), () => build(item)]));
}
