import { relative } from 'node:path';
import { normalizePath, type Rolldown } from 'vite';

/** Folders that only gather features: the name of a chunk is found one level further down. */
const SHELVES = new Set(['fish', 'activity', 'Activity', 'season', 'Season']);

const projectPath = (id: string) => normalizePath(relative('.', id));
const matching = (pattern: RegExp) => (id: string) => pattern.test(projectPath(id));

function sceneOf(id: string): string | null {
  return /^assets\/scenes\/(\w+)\.tsx$/.exec(projectPath(id))?.[1] ?? null;
}

function featureOf(id: string): string | null {
  const [top, ...folders] = projectPath(id).split('/').slice(0, -1);
  if (top !== 'assets') return null;
  return folders.find(folder => !SHELVES.has(folder)) ?? folders.at(-1) ?? null;
}

/**
 * In the order in which a player needs them. A group takes along all that its modules import and no earlier group has,
 * so a feature's prefabs bring their scripts, and no chunk waits for a later one.
 */
const GROUPS: Rolldown.CodeSplittingGroup[] = [
  { name: 'base', tags: ['$initial'] },
  { name: 'welcome', test: matching(/^assets\/scenes\/Welcome\./) },
  { name: 'login', test: matching(/^assets\/(scenes\/(Login|Loading)|fish\/new_login\/(oldLogin|ver)\.)/) },
  { name: 'tips', test: matching(/^assets\/fish\/common2\/perfab\//) },
  { name: 'accounts', test: matching(/^assets\/fish\/(new_)?login\//) },
  { name: 'catalogue', test: matching(/^app\/registerContent\./) },
  { name: 'shared', test: matching(/^(assets\/theme|client\/util)\//) },
  { name: 'hall', test: matching(/^assets\/scenes\/Hall\./) },
  { name: sceneOf, debugName: 'scene' },
  { name: featureOf, debugName: 'feature' },
];

export const chunkGroups = GROUPS.map((group, index) => ({ ...group, priority: GROUPS.length - index }));
