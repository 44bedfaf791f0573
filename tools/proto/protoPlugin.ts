import type { Plugin, ResolvedConfig } from 'vite';
import { generateMessages, SCHEMA_DIR } from './generate.ts';

/** Keeps the generated messages fresh. A faulty schema stops a build; development goes on with the last good one. */
export function protoPlugin(): Plugin {
  function regenerate({ command, logger }: ResolvedConfig): void {
    try {
      generateMessages();
    } catch (error) {
      if (command === 'build') throw error;
      logger.error(`The message schema is faulty:\n${(error as Error).message}`);
    }
  }

  return {
    name: 'proto',
    configResolved: regenerate,
    configureServer({ watcher, config }) {
      watcher.add(SCHEMA_DIR).on('all', (_event, path) => {
        if (path.endsWith('.proto')) regenerate(config);
      });
    },
  };
}
