import './newerMethods';
import './loadScript';
import { log } from '@game/engine';
import { loadOtherArt } from './loadArt';
import { lookAhead } from './lookAhead';
import { openPage } from './openPage';
import { readyGlyphs } from './readyGlyphs';
import { startGame } from './startGame';
import { takeBackKey } from './takeBackKey';
import { watchForTrouble } from './watchForTrouble';

// A player's console gets warnings and errors only.
if (import.meta.env.PROD) log.info = () => {};

void openPage((display, fonts) => {
  watchForTrouble(display);
  takeBackKey();
  lookAhead();
  readyGlyphs(display);
  return startGame(loadOtherArt, fonts);
});
