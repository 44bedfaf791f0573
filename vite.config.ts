import { defaultExclude, defineConfig } from 'vitest/config';
import { protoPlugin } from './tools/proto/protoPlugin.ts';
import { splitMessagesPlugin } from './tools/proto/splitMessagesPlugin.ts';
import { chunkGroups } from './tools/site/chunks.ts';
import { firstScriptPlugin } from './tools/site/firstScriptPlugin.ts';
import { lastingNamesPlugin } from './tools/site/lastingNamesPlugin.ts';
import { leanLibrariesPlugin } from './tools/site/leanLibrariesPlugin.ts';
import { licencesPlugin } from './tools/site/licencesPlugin.ts';
import { moduleCachePlugin } from './tools/site/moduleCachePlugin.ts';
import { oldBrowsersPlugin, SYNTAX_TARGET } from './tools/site/oldBrowsersPlugin.ts';
import { scoreHeadsPlugin } from './tools/site/scoreHeadsPlugin.ts';
import { settingsPlugin } from './tools/site/settingsPlugin.ts';

const licences = licencesPlugin();

/** The checks of a built site take their time, and nobody has to be told each time. */
const QUIETLY = { checks: { bundlerTimings: false } };

/** Components are looked up by the names of their classes. */
const CLASS_NAMES = { class: true, function: false };

/** Modules that only pass on what others declare, and those others where nothing happens while they load. */
const PLAIN_LISTS = /\/(common\/(generated|proto)\/|(engine|assets\/theme)\/index\.|client\/util\/ConstantVals\.)/;

export default defineConfig({
  plugins: [
    protoPlugin(),
    splitMessagesPlugin(),
    settingsPlugin(),
    scoreHeadsPlugin(),
    moduleCachePlugin(),
    { ...leanLibrariesPlugin(), apply: 'build' },
    oldBrowsersPlugin(),
    firstScriptPlugin(),
    lastingNamesPlugin(),
    licences.page,
  ],
  worker: { plugins: () => [oldBrowsersPlugin(), licences.worker], rolldownOptions: QUIETLY },
  resolve: { tsconfigPaths: true },
  appType: 'mpa',
  base: './',
  publicDir: '.baked',
  // A fixed list keeps the cache valid, so that any number of servers can share it.
  optimizeDeps: {
    noDiscovery: true,
    include: ['pixi.js', 'pixi.js/unsafe-eval', 'protobufjs/minimal.js'],
    rolldownOptions: { plugins: [leanLibrariesPlugin()] },
  },
  server: {
    watch: { ignored: ['**/{.cache,.data,dist,shots}/**'] },
    // The stand-in server's accounts lie inside the served folder.
    fs: { deny: ['**/.data/**', '**/.git/**', '.env*', '.npmrc', '*.{crt,pem,key}'] },
  },
  build: {
    target: SYNTAX_TARGET,
    // This adds the prefixes that the oldest browsers ask for, so a build that is left readable needs it too.
    cssMinify: 'lightningcss',
    assetsDir: 'code',
    chunkSizeWarningLimit: 1200,
    rolldownOptions: {
      ...QUIETLY,
      // PixiJS's own events, accessibility and DOM layers are never started; this keeps them out of the bundle too.
      external: /\/(browserAll|webworkerAll)\.mjs$/,
      // Or every chunk that names one message would get the messages of all features, and the first script all widgets.
      treeshake: { moduleSideEffects: [{ test: PLAIN_LISTS, sideEffects: false }] },
      output: {
        keepNames: true,
        minify: { compress: { keepNames: CLASS_NAMES }, mangle: { keepNames: CLASS_NAMES } },
        codeSplitting: { groups: chunkGroups },
      },
    },
  },
  test: {
    include: ['**/*.test.{ts,tsx}'],
    // The first test of a file waits for its scenes to be compiled.
    testTimeout: 180_000,
    // Far from the server's day: whatever takes the device's for it fails.
    env: { TZ: 'America/New_York' },
    // `ONLY` leaves so little to share that one file does it: see tests/share.ts.
    exclude: [...defaultExclude, ...(process.env.ONLY ? ['tests/*/*.[2-9].test.ts'] : [])],
    isolate: false,
    // Every test makes and drops whole games. The usual 16 MB for young objects cost an eighth more.
    execArgv: ['--max-semi-space-size=32'],
    setupFiles: ['tests/freshModules.ts'],
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/modules' },
  },
});
