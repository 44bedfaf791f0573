import type { Score } from '@game/engine';
import { normalizePath, type Plugin } from 'vite';
import { loadModule } from './loadModule.ts';

/**
 * Working out the notes of hundreds of sounds would hold up a phone's page, which never looks at them. So a build does
 * it, and writes down the rest. The worker that computes the samples is a bundle of its own and keeps the notes.
 */
export function scoreHeadsPlugin(): Plugin {
  return {
    name: 'score-heads',
    apply: 'build',
    enforce: 'pre',
    async load(id) {
      if (!normalizePath(id).endsWith('/app/scoreHeads.ts')) return null;
      const { scores } = await loadModule<{ scores: Map<string, Score> }>('/app/scores.ts');
      const heads = [...scores].map(([path, { notes: _notes, ...head }]) => [path, head]);
      return `export const scoreHeads = new Map(${JSON.stringify(heads)});`;
    },
  };
}
