import { isOnScreen, shownNodes, textOf } from '@game/app/screen';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { appState, scenes, Sprite } from '@game/engine';
import { HOUR_MS } from '@game/server/calendar/days';
import { expect, it } from 'vitest';
import { type Game, startGame } from './harness';

/** News, fish, a pool that others fill, and a dot that lights up after a minute. */
const COMES_WITH_TIME = /sysMsg|seaLife|\/pool\b|actRedPoint|\/101\//;
/** The client asks for the server's time once in a minute. */
const LONGER_THAN_A_MINUTE = 65_000;

/** What the hall says and shows, once all has settled and no view is open. */
async function readHall(game: Game): Promise<string[]> {
  for (let waited = 0; waited < 12; waited++) {
    PopLayerManger.closeAllPopView();
    await game.step(1000);
  }
  const nodes = shownNodes(scenes.canvas!).filter(node => isOnScreen(node) && !COMES_WITH_TIME.test(node.path));
  return nodes.map(node => `${node.path} ${textOf(node)} ${node.getComponent(Sprite)?.spriteFrame?.path}`).toSorted();
}

async function sleepInHall(game: Game, hours: number): Promise<void> {
  appState.hidden = true;
  game.cut({ stayDown: true });
  await game.step(1000);
  game.world.clock.leap(hours * HOUR_MS);
  game.network.isDown = false;
  appState.hidden = false;
}

async function seeMidnight(game: Game): Promise<void> {
  await game.cue('go on a day');
  await game.step(LONGER_THAN_A_MINUTE);
}

it.each([
  { what: 'a night with the phone asleep', date: '2027-01-05', hour: 4, pass: (game: Game) => sleepInHall(game, 4) },
  { what: 'the midnight between two weeks', date: '2027-01-10', hour: 20, pass: seeMidnight },
])(
  'the hall shows after $what what it shows after a login',
  async ({ date, hour, pass }) => {
    const game = await startGame({ scenario: { date, activities: 'calendar' } });
    // A date begins at noon.
    game.world.clock.leap(((hour + 12) % 24) * HOUR_MS);
    const enter = async () => {
      await game.login();
      await game.goTo(ConstantVals.HALLSCENENAME);
      return readHall(game);
    };
    await enter();
    await pass(game);
    const kept = await readHall(game);
    await game.goTo(ConstantVals.LONGINSCENENAME);
    expect(kept).toEqual(await enter());
  },
  30_000,
);
