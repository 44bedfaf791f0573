/*
 * Checks how `chunkOfUsers` sorts modules into chunks, on a small made-up graph in place of a real
 * build's. Each module gets its chunk's name, and modules with equal names are gathered into
 * lists, so the expectation shows the grouping and no digest.
 */
import type { Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { chunkOfUsers } from './chunks';

/** What is fetched on demand, and what each module imports. */
const ON_DEMAND: Record<string, string[]> = {
  'assets/scenes/Game.tsx': ['client/Room.ts', 'client/Row.ts'],
  'assets/fish/activity/440/main.tsx': ['client/Hub.ts', 'client/Row.ts', 'client/Price.ts'],
  'assets/fish/activity/440/parts/rank.tsx': ['client/Rank.ts'],
  'assets/fish/activity/441/main.tsx': ['client/Hub.ts', 'client/Price.ts'],
  'assets/fish/season/440/main.tsx': ['client/Price.ts'],
  'assets/fish/mall/mall.tsx': ['client/Price.ts'],
};
const IMPORTS = Object.entries({ ...ON_DEMAND, 'client/Rank.ts': ['client/medals.ts'] });

/**
 * `usersOf` reads just these two fields. Of the dynamic importers it needs only whether there are
 * any.
 */
const graph = {
  getModuleInfo: (id: string) => ({
    importers: IMPORTS.filter(([, imported]) => imported.includes(id)).map(([importer]) => importer),
    dynamicImporters: id in ON_DEMAND ? ['app/registerContent.ts'] : [],
  }),
} as Rolldown.ChunkingContext;

test('modules lie together when the same features use them, or when everybody does', () => {
  const modules = [...new Set(IMPORTS.flat(2))];
  const chunks = modules.map(id => chunkOfUsers(id, graph));
  // Price.ts has four users, which reaches `MANY`; Row.ts has two, but one is scenes-Game, so both
  // are common. Hub.ts has two ordinary users and gets a chunk of its own.
  expect([...new Set(chunks)].map(chunk => modules.filter((_, index) => chunks[index] === chunk))).toEqual([
    ['assets/scenes/Game.tsx', 'client/Room.ts'],
    ['client/Row.ts', 'client/Price.ts', 'assets/fish/mall/mall.tsx'],
    [
      'assets/fish/activity/440/main.tsx',
      'assets/fish/activity/440/parts/rank.tsx',
      'client/Rank.ts',
      'client/medals.ts',
    ],
    ['client/Hub.ts'],
    ['assets/fish/activity/441/main.tsx'],
    ['assets/fish/season/440/main.tsx'],
  ]);
});
