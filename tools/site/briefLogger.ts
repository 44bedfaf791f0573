import { stripVTControlCharacters } from 'node:util';
import { createLogger, type Logger } from 'vite';

/** Vite tells of a broken module several times, with code and a stack; this tells once what is wrong and where. */
export function briefLogger(): Logger {
  const logger = createLogger('warn');
  return Object.assign(logger, {
    error(message: string) {
      const [problem] = stripVTControlCharacters(message).split('\n  Plugin: ');
      logger.warnOnce(problem.replace(/^(Pre-transform|Internal server) error: /, ''));
    },
  });
}
