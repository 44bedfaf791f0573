import { isOnScreen, shownNodes, textOf } from '@game/app/screen';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { appState, type Node, scenes, Sprite } from '@game/engine';
import { HOUR_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import { type Game, startGame } from './harness';

/** News, fish, the sea that is drawn by lot, a pool that others fill, and what lights up after a minute. */
const COMES_AND_GOES = /sysMsg|seaLife|\/sea\/|ICON_MALL|prizePoolBtn|\/pool\b|actRedPoint|onlineBtn|\/101\//;
const CLOCK = /\d+:\d\d:\d\d/;
/** The client asks for the server's time once in a minute. */
const LONGER_THAN_A_MINUTE = 65_000;

/** What the scene says and shows, once all has settled and no view is open. */
async function readScene(game: Game): Promise<string[]> {
  for (let waited = 0; waited < 12; waited++) {
    PopLayerManger.closeAllPopView();
    await game.step(1000);
  }
  const nodes = shownNodes(scenes.canvas!).filter(node => isOnScreen(node) && !COMES_AND_GOES.test(node.path));
  const signsOf = (node: Node) => [textOf(node).replace(CLOCK, ''), node.getComponent(Sprite)?.spriteFrame?.path];
  return nodes.map(node => [node.path, ...signsOf(node)].join(' ')).toSorted();
}

/** The player is away from five in the morning, while a round of the limited sale runs, till eleven, when none does. */
async function sleep(game: Game): Promise<void> {
  appState.hidden = true;
  game.cut({ stayDown: true });
  await game.step(1000);
  game.world.clock.leap(6 * HOUR_MS);
  game.network.isDown = false;
  appState.hidden = false;
}

async function seeMidnight(game: Game): Promise<void> {
  await game.cue('go on a day');
  await game.step(LONGER_THAN_A_MINUTE);
}

/** Buys enough for a rank and some VIP levels. */
async function buyMuch(game: Game): Promise<void> {
  const { price, name, cid } = GameUtil.getCouponPacks().at(-1)!;
  GameUtil.Pay(price, name, cid);
  await game.until('确定');
  await game.step(500);
  await game.tap('确定');
  await readScene(game);
}

const CHANGES = [
  { what: 'a night with the phone asleep', date: '2027-01-12', hour: 5, pass: sleep },
  { what: 'the midnight between two weeks and two seasons', date: '2027-12-19', hour: 20, pass: seeMidnight },
  { what: 'a large purchase', date: '2027-01-05', hour: 20, pass: buyMuch },
];

it.each(['hall', 'room'].flatMap(place => CHANGES.map(change => ({ place, ...change }))))(
  'the $place shows after $what what it shows after a login',
  async ({ place, date, hour, pass }) => {
    const game = await startGame({ scenario: { date, activities: 'calendar' } });
    // A date begins at noon.
    game.world.clock.leap(((hour + 12) % 24) * HOUR_MS);
    const enter = async () => {
      await game.login();
      await game.goTo(ConstantVals.HALLSCENENAME);
      if (place === 'room') await game.enterRoom(ROOM_KINDS[0]);
      return readScene(game);
    };
    await enter();
    await pass(game);
    const kept = await readScene(game);
    await game.goTo(ConstantVals.LONGINSCENENAME);
    expect(kept).toEqual(await enter());
  },
  30_000,
);
