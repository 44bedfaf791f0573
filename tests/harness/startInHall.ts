import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Feature, feature, type Kit } from '@game/server/feature';
import { type Game, startGame, type StartOptions } from './index';

interface HallOptions extends Pick<StartOptions, 'scenario' | 'sendSms' | 'director' | 'robots'> {
  /** Values of the configuration, in place of the server's. */
  config?: Record<string, string | number | object>;
  /** Answers of the server's own. */
  server?(kit: Kit): void;
  /** After the login, before the hall loads. */
  before?(game: Game): unknown;
  player?(player: Game['player']): unknown;
}

/** Logs in, and waits until the hall takes touches. */
export async function startInHall({
  config = {},
  server,
  before,
  player,
  scenario = {},
  ...options
}: HallOptions = {}): Promise<Game> {
  const arrangement: Feature = feature('arrangement', kit => {
    kit.when('configure', values => Object.assign(values, config));
    server?.(kit);
  });
  const game = await startGame({ scenario, ...options, extraFeatures: [arrangement] });
  player?.(game.player);
  await game.login();
  GameUtil.globalDataInfo._popViewAdListLock = true;
  await before?.(game);
  await game.goTo(ConstantVals.HALLSCENENAME);
  await hallIsReady(game);
  return game;
}

export async function hallIsReady(game: Game): Promise<void> {
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME && game.find('Node_5') && !game.find('forbiddenBG'));
  await game.step(100);
  await game.quiet();
}

/** Follows the advert that greets the login. The rest of the login's queue waits until its event is closed. */
export async function enterByAdvert(game: Game, caption = '立即参与'): Promise<void> {
  await game.tap(caption);
  await game.step(2000);
}
