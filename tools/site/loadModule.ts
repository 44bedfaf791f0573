import { pathToFileURL } from 'node:url';
import { build, type Rolldown, runnerImport } from 'vite';
import { writeWhole } from '../art/files';

const LIKE_VITE = { resolve: { tsconfigPaths: true }, logLevel: 'error', configFile: false } as const;

/** Loads a module of the project into this process the way that Vite would: with its globs, aliases and TSX. */
export async function loadModule<Module>(path: string): Promise<Module> {
  const { module } = await runnerImport<Module>(path, LIKE_VITE);
  return module;
}

/** As one file, which takes a quarter of the time that its hundreds of modules would. */
export async function loadStandIn(): Promise<typeof import('@game/server/listen')> {
  const { output } = (await build({
    ...LIKE_VITE,
    publicDir: false,
    build: {
      ssr: 'server/listen.ts',
      write: false,
      minify: false,
      sourcemap: 'inline',
      rolldownOptions: { output: { codeSplitting: false, sourcemapExcludeSources: true } },
    },
  })) as Rolldown.RolldownOutput;
  const file = `.cache/server/${output[0].fileName}`;
  writeWhole(file, output[0].code);
  return import(pathToFileURL(file).href);
}
