import { isOldEnough, partsOf, readBrowserData } from '@game/tools/site/oldestBrowsers';

declare const missing: [owner: string, name: string][];

/** Runs in the page, before all other scripts. */
function forget(): void {
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const typedArrays = Object.getPrototypeOf(Int8Array);
  for (const [owner, name] of missing) {
    const type = owner === 'TypedArray' ? typedArrays : Reflect.get(globalThis, owner);
    const homes = [type, type?.prototype];
    if (owner === 'Iterator') homes.push(iterators);
    if (owner === name) homes.push(globalThis);
    for (const home of homes) if (home) Reflect.deleteProperty(home, name);
  }
}

const newer = partsOf(readBrowserData().javascript.builtins).flatMap(([owner, feature]) =>
  partsOf(feature).flatMap(([name, part]) => (part.__compat && !isOldEnough(part) ? [[owner, name]] : [])),
);

/** A page's `beforeStart` that leaves it as much of the language as the oldest browsers have. */
export const asOldestBrowser = `{ const missing = ${JSON.stringify(newer)}; (${forget})(); }`;
