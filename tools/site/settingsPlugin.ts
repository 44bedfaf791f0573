import type { Plugin } from 'vite';
import { checkSettings } from '../../client/settings.ts';

const NO_OVERRIDES = '{}\n';

/** Builds the environment's `GAME_SETTINGS` in, and gives the site an empty `settings.json` for its operator. */
export function settingsPlugin(): Plugin {
  return {
    name: 'settings',
    config: () => ({ define: { BUILD_SETTINGS: JSON.stringify(readBuildSettings()) } }),
    configureServer({ middlewares }) {
      middlewares.use('/settings.json', (_request, response) => response.end(NO_OVERRIDES));
    },
    generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'settings.json', source: NO_OVERRIDES });
    },
  };
}

function readBuildSettings(): unknown {
  const values = parse(process.env.GAME_SETTINGS || '{}');
  checkSettings(values, 'GAME_SETTINGS');
  return values;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('GAME_SETTINGS must be JSON, such as {"serverUrl":"wss://example.com/ws"}');
  }
}
