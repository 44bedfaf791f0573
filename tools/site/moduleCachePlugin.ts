import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Plugin } from 'vitest/config';

const OWN_IMPORTS = /(?<=(?:from |import[ (])')(?:\.|@game\/)[^']*/g;

/**
 * Vitest keeps a compiled module for as long as its own text stays the same. But a module is also made of the files that
 * its globs found and of the endings that its imports were given.
 */
export function moduleCachePlugin(): Plugin {
  return {
    name: 'module-cache',
    configureVitest({ experimental_defineCacheKeyGenerator: defineKey }) {
      defineKey(({ id, sourceCode }) => !sourceCode.includes('import.meta.glob') && endingsOfImports(id, sourceCode));
    },
  };
}

function endingsOfImports(file: string, source: string): string {
  const paths = (source.match(OWN_IMPORTS) ?? []).map(name =>
    name.startsWith('.') ? resolve(dirname(file), name) : resolve(name.slice('@game/'.length)),
  );
  return paths.map(path => ['.ts', '.tsx'].find(ending => existsSync(path + ending))).join();
}
