/*
 * Measures the script time that a frame of the idle hall takes. Loading the module logs a game in,
 * enters the hall, waits for an icon in the left column and lets three seconds pass; `measure`
 * then times the frames and ends the game.
 */
import '@game/engine/testing';
import { prepareClient } from '@game/app/prepareClient';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { stage } from '@game/engine';
import { type Benchmark, timeSideBySide } from '@game/tests/benchmark';
import { Game } from '@game/tests/harness/Game';
import { readSheets } from '@game/tools/art/readManifest';

// While this module loads: later the hall's prefabs could no longer be imported.
registerContent();
registerArt(readSheets());
await prepareClient();
const game = new Game({});
await game.login();
await game.goTo(ConstantVals.HALLSCENENAME);
await game.until('leftColumn/view/content/-100');
await game.step(3000);

export const measure: Benchmark = async () => {
  // The percentage below is derived from this: 2 ms at 60 frames a second would give 2 * 60 / 10 =
  // 12 %.
  const [frameMs] = timeSideBySide([() => stage.frame(1 / stage.frameRate)]);
  const nodes = stage.root.subtree().length;
  await game.end();
  return [
    { what: `Script of the idle hall (${nodes} nodes, without drawing)`, value: frameMs, unit: 'ms a frame' },
    {
      what: `The same, of all time at ${stage.frameRate} frames a second`,
      value: (frameMs * stage.frameRate) / 10,
      unit: '%',
      aim: 1,
    },
  ];
};
