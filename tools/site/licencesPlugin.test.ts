/*
 * Calls the hooks of both plugins by hand with made-up chunks, the worker's first because its
 * packages only wait in the shared set until the page's hook writes the one file.
 */
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { expect, test } from 'vitest';
import { licencesPlugin } from './licencesPlugin';

test('whatever a page or a worker is made of brings its notice', async () => {
  const notices: string[] = [];
  const context = { emitFile: ({ source }: { source: string }) => notices.push(source.trim()) };
  const { worker, page } = licencesPlugin();
  async function bundle({ generateBundle }: Plugin, ...files: string[]): Promise<void> {
    // The paths are made absolute because a package's folder is only found behind a
    // "/node_modules/" with its leading slash.
    const chunk = { type: 'chunk', moduleIds: files.map(file => resolve(file)) };
    await (generateBundle as Function).call(context, {}, { chunk });
  }
  await bundle(worker, 'node_modules/uqr/dist/index.mjs');
  await bundle(page, 'app/main.ts', 'node_modules/@noble/hashes/sha2.js', 'node_modules/long/index.js');
  const titles = notices.join().match(/^## .*/gm);
  // The titles lose a package's version or all from the first comma. Packages are sorted, so uqr
  // comes last though it was gathered first.
  expect(titles?.map(title => title.replace(/[\d.]+$|, .*/, '').trim())).toEqual([
    '## @noble/hashes',
    '## long',
    '## uqr',
    '## The font GameLatin: Lilita One',
    '## The font GameHanzi: ZCOOL KuaiLe',
    '## The font GameBody: Noto Sans SC',
    '## The icons Fluent Emoji',
    '## The icons Game Icons',
  ]);
  for (const maker of ['Paul Miller', 'Juan Montoreano', '2014-2021 Adobe', 'Microsoft', 'Delapouite']) {
    expect(notices.join()).toContain(maker);
  }
});
