import { md5 } from './md5';

/** The sign of a request to bind a phone, which is made before the player is logged in. */
export function phoneBindSign(params: Readonly<Record<string, string>>, key: string): string {
  const pairs = Object.keys(params)
    .sort()
    .map(name => `${name}=${params[name]}`);
  return md5([...pairs, key].join('&'));
}
