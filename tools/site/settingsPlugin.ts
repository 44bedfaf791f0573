import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Connect, Plugin } from 'vite';
import { checkSettings } from '../../client/settings.ts';

const FILE = 'settings.json';
const NO_OVERRIDES = '{}\n';

/** Builds the environment's `GAME_SETTINGS` in. The site's `settings.json` is its operator's: no build writes or removes it. */
export function settingsPlugin(): Plugin {
  let file = '';
  let kept = NO_OVERRIDES;
  const answerWithoutFile = ({ middlewares }: { middlewares: Connect.Server }) =>
    void middlewares.use(`/${FILE}`, (_request, response) => response.end(NO_OVERRIDES));
  return {
    name: 'settings',
    config: () => ({ define: { BUILD_SETTINGS: JSON.stringify(readBuildSettings()) } }),
    configureServer: answerWithoutFile,
    configurePreviewServer: server => () => answerWithoutFile(server),
    configResolved({ root, build }) {
      file = resolve(root, build.outDir, FILE);
    },
    buildEnd() {
      if (existsSync(file)) kept = readFileSync(file, 'utf8');
    },
    renderStart: {
      order: 'post',
      // By now Vite has emptied the folder. An empty file is no operator's: it would only replace his when it is deployed.
      handler: () => void (kept !== NO_OVERRIDES && writeFileSync(file, kept)),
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
