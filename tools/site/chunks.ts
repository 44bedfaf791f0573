/** Folders that only gather features: the name of a chunk is found one level further down. */
const SHELVES = new Set([
  'client',
  'assets',
  'handle',
  'fish',
  'layerScript',
  'Activity',
  'activity',
  'Season',
  'season',
]);

/**
 * The chunk of a module that the first screen doesn't need: one per feature folder, since a file per prefab would
 * mean thousands of requests. Null leaves the choice to the bundler.
 */
export function featureChunkOf(projectPath: string): string | null {
  const folders = projectPath.split('/').slice(0, -1);
  if (folders[0] !== 'client' && folders[0] !== 'assets') return null;
  const feature = folders.find(folder => !SHELVES.has(folder)) ?? folders.at(-1);
  return `${folders[0]}-${feature}`;
}
