import './newerMethods';
import './loadScript';
import { clock, log } from '@game/engine';
import { loadOtherArt } from './loadArt';
import { lookAhead } from './lookAhead';
import { openPage } from './openPage';
import { readyGlyphs } from './readyGlyphs';
import { startGame } from './startGame';
import { takeBackKey } from './takeBackKey';
import { watchForTrouble } from './watchForTrouble';

/** Texts are drawn again when a late font arrives, so one that never does mustn't keep the player out. */
const FONTS_PATIENCE_MS = 5000;

// A player's console gets warnings and errors only.
if (import.meta.env.PROD) log.info = () => {};

void openPage((display, fonts) => {
  watchForTrouble(display);
  takeBackKey();
  lookAhead();
  readyGlyphs(display);
  return startGame(loadOtherArt, Promise.race([fonts, clock.sleep(FONTS_PATIENCE_MS)]));
});
