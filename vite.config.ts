import { relative } from 'node:path';
import { normalizePath } from 'vite';
import { defineConfig } from 'vitest/config';
import { protoPlugin } from './tools/proto/protoPlugin.ts';
import { featureChunkOf } from './tools/site/chunks.ts';
import { settingsPlugin } from './tools/site/settingsPlugin.ts';

export default defineConfig({
  plugins: [protoPlugin(), settingsPlugin()],
  resolve: { tsconfigPaths: true },
  appType: 'mpa',
  base: './',
  publicDir: '.baked',
  // A fixed list keeps the cache valid, so that any number of servers can share it.
  optimizeDeps: { noDiscovery: true, include: ['pixi.js', 'pixi.js/unsafe-eval', 'protobufjs/minimal.js'] },
  server: {
    watch: { ignored: ['**/{.cache,.data,dist,shots}/**'] },
    // The stand-in server's accounts lie inside the served folder.
    fs: { deny: ['**/.data/**', '**/.git/**', '.env*', '.npmrc', '*.{crt,pem,key}'] },
  },
  build: {
    assetsDir: 'code',
    chunkSizeWarningLimit: 1200,
    rolldownOptions: {
      output: {
        // Components are looked up by the names of their classes.
        keepNames: true,
        codeSplitting: {
          groups: [
            { name: 'base', tags: ['$initial'], priority: 1 },
            { name: id => featureChunkOf(normalizePath(relative('.', id))), debugName: 'feature' },
          ],
        },
      },
    },
  },
  test: { include: ['**/*.test.{ts,tsx}'], env: { TZ: 'Asia/Shanghai' } },
});
