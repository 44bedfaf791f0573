import { createHash } from 'node:crypto';
import { relative } from 'node:path';
import { normalizePath, type Rolldown } from 'vite';

/** Folders that only gather features or families: each folder or file in them is loaded on its own. */
const SHELVES = new Set([
  'assets',
  'scenes',
  'fish',
  'game',
  'activity',
  'Activity',
  'season',
  'Season',
  'families',
  'parts',
]);

export const projectPath = (id: string) => normalizePath(relative('.', id));
const matching = (pattern: RegExp) => (id: string) => pattern.test(projectPath(id));

/** "assets/fish/activity/440/parts/row.tsx" belongs to "activity-440". A script outside `assets/` stands for itself. */
function featureOf(id: string): string {
  const steps = projectPath(id).split('.')[0].split('/');
  if (steps[0] !== 'assets') return steps.slice(-2).join('-');
  const named = steps.slice(0, steps.findIndex(step => !SHELVES.has(step)) + 1);
  return named.filter(step => step !== 'assets' && step !== 'fish').join('-');
}
/** Small ones that the hall always shows something of. */
const HALLS = ['mall', 'GodWar', 'combatPower', 'common3'];
/** Every player comes by these. */
const EVERYBODYS = new Set([...HALLS, 'scenes-Hall', 'room', 'activity-centre', 'scenes-Game', 'cannon']);
const MANY = 4;

const usersByGraph = new WeakMap<Rolldown.ChunkingContext, Map<string, Set<string>>>();

/**
 * The features that load a module: those of whose files that are fetched on demand it is one, or an import. The answers
 * are kept, since a build asks for thousands of modules that share their importers.
 */
function usersOf(id: string, graph: Rolldown.ChunkingContext): Set<string> {
  const known = usersByGraph.get(graph) ?? new Map<string, Set<string>>();
  usersByGraph.set(graph, known);
  const found = known.get(id);
  if (found) return found;
  const users = new Set<string>();
  known.set(id, users);
  const { importers, dynamicImporters } = graph.getModuleInfo(id)!;
  if (dynamicImporters.length > 0) users.add(featureOf(id));
  for (const importer of importers) for (const user of usersOf(importer, graph)) users.add(user);
  return users;
}

/**
 * What one feature uses alone is its chunk, and what a few use lies in a chunk that exactly these load. What many use, or
 * the hall or the room, everybody needs anyway: in one file, as each request costs a phone more than some bytes.
 */
export function chunkOfUsers(id: string, graph: Rolldown.ChunkingContext): string | null {
  const users = [...usersOf(id, graph)].sort();
  if (users.length < 2 && !HALLS.includes(users[0])) return users[0] ?? null;
  if (users.length >= MANY || users.some(user => EVERYBODYS.has(user))) return 'common';
  return `${users[0]}~${createHash('sha1').update(users.join()).digest('hex').slice(0, 8)}`;
}

const isFirstScene = matching(/^assets\/(scenes\/(Welcome|Login|Loading)|fish\/new_login\/(oldLogin|ver)\.)/);

const ALONE = { includeDependenciesRecursively: false };

/**
 * In the order in which a player needs them. Up to the hall, where everybody passes, a group takes along all that its
 * modules import and no earlier group has, so no chunk waits for a later one.
 */
const GROUPS: Rolldown.CodeSplittingGroup[] = [
  // One request brings all script that the login view needs.
  {
    name: (id, graph) => (graph.getModuleInfo(id)?.isEntry || isFirstScene(id) ? 'index' : null),
    debugName: 'index',
  },
  // A player who logs in before this has come waits for it. The notice of a lost line must be there before one.
  {
    name: 'login',
    test: matching(
      /^(assets\/fish\/(common2\/perfab|netCut)\/|client\/handle\/(login\/manager\/further|layerScript\/bag\/PropFrameNoolPoolUtil)\.)/,
    ),
  },
  { name: 'catalogue', test: matching(/^app\/registerContent\./) },
  { name: 'hall', test: matching(/^(assets\/(scenes\/Hall\.|theme\/|fish\/(new_)?login\/)|client\/util\/)/) },
  // All of them weigh less in one file than the third that a newcomer needs in many.
  { name: 'messages', test: matching(/^common\/generated\//), ...ALONE },
  { name: chunkOfUsers, debugName: 'features', ...ALONE },
];

export const chunkGroups = GROUPS.map((group, index) => ({ ...group, priority: GROUPS.length - index }));
