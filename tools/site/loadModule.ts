import { pathToFileURL } from 'node:url';
import { build, createRunnableDevEnvironment, type EnvironmentOptions, resolveConfig, type Rolldown } from 'vite';
import { hashOf, writeWhole } from '../art/files.ts';

const LIKE_VITE = { resolve: { tsconfigPaths: true }, logLevel: 'error', configFile: false } as const;

/** For one environment that runs modules in Node.js and leaves packages to it. */
const IN_NODE = {
  consumer: 'server',
  dev: { moduleRunnerTransform: true },
  resolve: { external: true, mainFields: [], conditions: ['node'] },
} satisfies EnvironmentOptions;

/**
 * Loads a module of the project into this process the way that Vite would: with its globs, aliases and TSX. It can go
 * on to import others for as long as the process runs.
 */
export async function loadModule<Module>(path: string): Promise<Module> {
  const config = await resolveConfig({ ...LIKE_VITE, environments: { node: IN_NODE } }, 'serve');
  const environment = createRunnableDevEnvironment('node', config, { hot: false });
  await environment.init();
  return environment.runner.import(path);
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
  // Node.js keeps what it has imported, by its address.
  return import(`${pathToFileURL(file).href}?${hashOf(output[0].code)}`);
}
