import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import type { Plugin } from 'vite';

const SCHEMA_MODULE = /^(.*\.schema\.ts)(?:\?message=(\w+))?$/;
const declaredBy = (line: string) => /^export const (\w+) /.exec(line)?.[1];

/**
 * A module lies in one chunk, so a single push that the login listens for would bring its feature's whole file into the
 * first screen's script. A build therefore gives each message a module of its own; `chunks.ts` joins the rest again.
 */
export function splitMessagesPlugin(): Plugin {
  return {
    name: 'split-messages',
    apply: 'build',
    enforce: 'pre',
    async load(id) {
      const [, file, wanted] = SCHEMA_MODULE.exec(id) ?? [];
      if (!file) return null;
      const lines = (await readFile(file, 'utf8')).split('\n');
      const names = lines.flatMap(line => declaredBy(line) ?? []);
      const from = (name: string) => `{ ${name} } from './${basename(file)}?message=${name}';`;
      if (!wanted) return names.map(name => `export ${from(name)}`).join('\n');

      const declaration = lines.find(line => declaredBy(line) === wanted)!;
      const isRelated = (name: string) => name !== wanted && declaration.includes(`"t":"${name}"`);
      const siblings = names.filter(isRelated).map(name => `import ${from(name)}`);
      return [...lines.filter(line => line.startsWith('import ')), ...siblings, declaration].join('\n');
    },
  };
}
