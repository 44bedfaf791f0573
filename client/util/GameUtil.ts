import * as config from './gameutil/config';
import * as device from './gameutil/device';
import { gameState } from './gameutil/gameState';
import * as marqueeTexts from './gameutil/marqueeTexts';

/** The state of the run together with the operations that every feature shares, one module of `gameutil/` per duty. */
export const GameUtil = Object.assign(gameState, {
  ...config,
  ...device,
  ...marqueeTexts,
});
