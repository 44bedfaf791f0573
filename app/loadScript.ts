/**
 * A built script says which others it wants by names that stay the same from release to release, and only the page knows
 * their files: so a change renames the files that hold it, and no others (`tools/site/lastingNamesPlugin.ts`).
 */

/** By a script's name, the digest in its file's name and the names of those that must run before it. */
type ScriptTable = Record<string, [digest: string, ...needed: string[]]>;
type Script = Record<string, unknown>;

const { scriptTable = {} } = globalThis as { scriptTable?: ScriptTable };
const loadedScripts: Record<string, Script> = {};
const loading: Record<string, Promise<Script> | undefined> = {};
/** How often each script that is still missing has been tried in vain. */
const losses = new Map<string, number>();

/** A name of its own keeps Vite from taking what follows for the address of a picture. */
const ownAddress = import.meta.url;
const addressOf = (name: string) => new URL(`${name}-${scriptTable[name][0]}.js`, ownAddress).href;

function loadScript(name: string): Promise<Script> {
  return (loading[name] ??= fetchScript(name).catch(error => {
    loading[name] = undefined;
    losses.set(name, (losses.get(name) ?? 0) + 1);
    dispatchEvent(new Event('scriptlost'));
    throw error;
  }));
}

/** A browser remembers for as long as the page is open that nothing came from an address, so another try takes another. */
const nextAddressOf = (name: string) => addressOf(name) + (losses.has(name) ? `?lost=${losses.get(name)}` : '');

async function fetchScript(name: string): Promise<Script> {
  const [, ...needed] = scriptTable[name];
  const address = nextAddressOf(name);
  if (needed.some(each => !loadedScripts[each])) fetchAhead(address);
  await Promise.all(needed.map(loadScript));
  loadedScripts[name] = await import(/* @vite-ignore */ address);
  if (losses.delete(name) && losses.size === 0) dispatchEvent(new Event('scriptsfound'));
  return loadedScripts[name];
}

/** Asks for a script at once. Otherwise it would be asked for only when those that it needs have run. */
function fetchAhead(href: string): void {
  const link = document.createElement('link');
  // Safari knows this one from version 17 on.
  const rel = link.relList.supports('modulepreload') ? 'modulepreload' : 'preload';
  document.head.append(Object.assign(link, { rel, as: 'script', crossOrigin: '', href }));
}

// The build writes these names into the scripts.
Object.assign(globalThis, { loadScript, loadedScripts, addressOfScript: addressOf });
