import { isOldEnough, partsOf, readBrowserData } from '@game/tools/site/oldestBrowsers';

/** A name that a type has itself, and not its objects, may end with "_static". */
declare const missing: [owner: string, name: string][];

/** Runs in the page, before all other scripts. */
function forget(): void {
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const typedArrays = Object.getPrototypeOf(Int8Array);
  for (const [owner, listed] of missing) {
    const name = listed.replace('_static', '');
    const type = owner === 'TypedArray' ? typedArrays : Reflect.get(globalThis, owner);
    const homes = name === listed ? [type, type?.prototype] : [type];
    if (owner === 'Iterator') homes.push(iterators);
    if (owner === name || owner === 'Window') homes.push(globalThis);
    for (const home of homes) if (home) Reflect.deleteProperty(home, name);
  }
}

const { javascript, api } = readBrowserData();
const newer = [...partsOf(javascript.builtins), ...partsOf(api)].flatMap(([owner, feature]) =>
  [[owner, feature] as const, ...partsOf(feature)].flatMap(([name, part]) =>
    part.__compat && !isOldEnough(part) ? [[owner, name]] : [],
  ),
);

/** A page's `beforeStart` that leaves it as much of the language and of the browser's interfaces as the oldest ones have. */
export const asOldestBrowser = `{ const missing = ${JSON.stringify(newer)}; (${forget})(); }`;
