import { host } from '@game/engine';

/** A file that can change under its name. The page has asked for the first ones while this script was on its way. */
export function fetchFresh(file: string): Promise<Response> {
  const early = host.globals.earlyFiles as Map<string, Promise<Response>> | undefined;
  const response = early?.get(file);
  early?.delete(file);
  return response ?? fetch(file, { cache: 'no-cache' });
}
