import '@game/engine/testing';
import { prepareClient } from '@game/app/prepareClient';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { installLabelExt } from '@game/client/util/labelExt';
import { services } from '@game/client/util/services';
import { type Device, host, random } from '@game/engine';
import { readSheets } from '@game/tools/art/readManifest';
import { onTestFinished } from 'vitest';
import { Game, type GameOptions } from './Game';
import { watchAmounts } from './largeBeans';
import { loadSlowly } from './loadSlowly';
import { resetClient } from './resetClient';

export { ACCOUNT, frameOf, type Game, PASSWORD } from './Game';

registerContent();
registerArt(readSheets());
await prepareClient();
// Most tests push things to a client that has never passed the login view.
await services.LoginManger.prepare();
installLabelExt();

export interface StartOptions extends GameOptions {
  device?: Partial<Device>;
  /** Client and server draw from one source of chance. */
  seed?: number;
}

let running: Game | undefined;

/** The last game's server would live on beside the next one's, and take its share of every second that passes. */
async function endRunning(): Promise<void> {
  const game = running;
  running = undefined;
  loadSlowly(0);
  await game?.end();
}

/** A fresh client and server for one test. They end with the test, which fails if either logged an error. */
export async function startGame({ device, seed = 1, ...options }: StartOptions = {}): Promise<Game> {
  await endRunning();
  resetClient();
  watchAmounts();
  random.seed(seed);
  host.device = { ...host.device, ...device };
  const game = new Game(options);
  running = game;
  onTestFinished(async () => {
    await endRunning();
    game.log.check();
  });
  game.emptyScene('');
  await game.step();
  loadSlowly(Number(process.env.LOADS_MS ?? 0));
  return game;
}
