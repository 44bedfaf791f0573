import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { WebApi } from '@game/server/core/WebApi';
import { TestServer } from '@game/server/testing/TestServer';
import { expect, test, vi } from 'vitest';

/** The settings behind the keys by which the client asks for a service's address. */
const SETTINGS = {
  WWWAPI: 'apiUrl',
  WWWPAY: 'payUrl',
  WWWOSS: 'ossUrl',
  WWWCDN: 'cdnUrl',
  REALAUTHURL: 'realAuthUrl',
  LIVE800URL: 'customerServiceUrl',
};
/** Where a text begins with a service's address, and what follows that literally. */
const ADDRESS = new RegExp(
  `getValForKey\\((?:ConstantVals\\.|')(${Object.keys(SETTINGS).join('|')})'?\\)\\}([^\`?$]*)`,
  'g',
);
/** These paths belong to the stand-in server alone. */
const OWN_PATHS = /^\/(control\/|service\/chat$|index\.php\/Pay\/standIn$)/;

const guide = readFileSync('docs/serving.md', 'utf8');
const rows = [...guide.matchAll(/^\| `(\w+Url)` *\| (.*?) \|/gm)].flatMap(([, setting, paths]) =>
  [...paths.matchAll(/`(.*?)(…?)`/g)].map(([, path, more]) => ({ setting, path, isWhole: more === '' })),
);
const covers = (row: (typeof rows)[number], path: string) =>
  row.isWhole ? row.path === path : path.startsWith(row.path);

test('the guide for operators lists every address that the client asks, under its setting', () => {
  const files = readdirSync('client', { recursive: true, encoding: 'utf8' });
  const asked = files.flatMap(file => {
    if (!/(?<!\.test)\.ts$/.test(file)) return [];
    const source = readFileSync(join('client', file), 'utf8');
    // A picture that is loaded like this comes from the download host.
    const settings = source.includes('loadSpriteFrameRemote') ? { ...SETTINGS, WWWOSS: SETTINGS.WWWCDN } : SETTINGS;
    return [...source.matchAll(ADDRESS)].map(([, key, path]) => ({
      setting: settings[key as keyof typeof SETTINGS],
      path,
    }));
  });
  expect(asked.length).toBeGreaterThan(20);
  // The code may add the rest of a path from elsewhere.
  const isListed = ({ setting, path }: (typeof asked)[number]) =>
    rows.some(row => row.setting === setting && (covers(row, path) || row.path.startsWith(path)));
  expect(asked.filter(address => !isListed(address))).toEqual([]);
});

test('it lists every address that the stand-in server answers', () => {
  const add = vi.spyOn(WebApi.prototype, 'add');
  new TestServer();
  const paths = add.mock.calls.map(([path]) => path).filter(path => !OWN_PATHS.test(path));
  add.mockRestore();
  expect(paths.length).toBeGreaterThan(20);
  expect(paths.filter(path => !rows.some(row => covers(row, path)))).toEqual([]);
});
