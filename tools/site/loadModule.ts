import { runnerImport } from 'vite';

/** Loads a module of the project into this process the way that Vite would: with its globs, aliases and TSX. */
export async function loadModule<Module>(path: string): Promise<Module> {
  const { module } = await runnerImport<Module>(path, { resolve: { tsconfigPaths: true }, logLevel: 'error' });
  return module;
}

export const loadStandIn = () => loadModule<typeof import('@game/server/listen')>('/server/listen.ts');
