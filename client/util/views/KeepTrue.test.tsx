/*
 * Checks when an open view's question is asked again and which answers get drawn. Most tests open
 * a `Shelf` in a hall whose server answers from `stock`. They change `stock`, give the view a
 * reason to doubt what it shows, and compare the questions sent with the counts drawn. `openShop`
 * sets the shared `game` and `stock` anew, so it must come first in each of these tests. The last
 * test plays a real event page instead.
 */
import { Activity412MakeView } from '@game/client/handle/layerScript/Activity/412/Activity412MakeView';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { pagesDue } from '@game/client/util/Components/turn/pages';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { noteRequest } from '@game/client/util/playerAsked';
import { tell } from '@game/client/util/shorthands';
import { props } from '@game/common/props/activity412';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, BlockInput, Button, buttons, events, moduleSource, Node, Prefab, stage, touch } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { PopDataLayer } from './PopDataLayer';
import { PopLayerManger } from './PopLayerManger';
import { noteGain } from './turns';
import type { ViewDescriptor } from './viewsIn';

/**
 * Both shelves use this one command and differ only in its parameter, so each also hears the
 * answers meant for the other.
 */
const PAGE = CmdCode.ACT_NQJYZ_INFO;
const SHELVES = ['SHELF0', 'SHELF1'].map((name): ViewDescriptor<number> => ({ name, path: 'shelf' }));
const DETAILS: ViewDescriptor = { name: 'DETAILS', path: 'details' };

/** Shows how much there is of the good that it was opened for. */
class Shelf extends WebsocketComponent {
  /**
   * Keeps every count in order, so that a needless second drawing shows up as well as a missing
   * one.
   */
  readonly drawn: number[] = [];
  opensDetails = false;

  override onLoad(): void {
    // The good comes from the data that the view was opened with, and is also the index into
    // `stock`.
    const good = PopDataLayer.of(this, SHELVES[0]).data;
    this.listen(PAGE, buildProto.CmGetAwardsResp, ({ awards: [{ id, count }] }) => {
      // An answer about the other shelf's good arrives here too and must not be drawn.
      if (id !== good) return;
      this.drawn.push(count);
      if (this.opensDetails) void PopLayerManger.popView(DETAILS);
    });
    this.ask(good);
  }

  /**
   * The parameter need not be the shelf's own good: a test asks for another, as a tab of the page
   * would.
   */
  ask(param: number): void {
    this.sendLoginMsg(PAGE, buildProto.CmOneIntParamReq, { param });
  }
}

assets.addSource(
  moduleSource(
    Prefab,
    {
      shelf: async () => (
        <node name="shelf">
          <Shelf />
        </node>
      ),
      // Has no component and so asks nothing, which makes it a pop-up that relies on the view
      // beneath it.
      details: async () => <node name="details" />,
    },
    Prefab.from,
  ),
);

let game: Game;
let stock: number[];

async function openShop(): Promise<void> {
  stock = [5, 8];
  game = await startInHall({
    server(kit) {
      kit.onPlayer(
        PAGE,
        { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp, only: () => true },
        ({ request: { param }, reply }) => reply({ awards: [{ id: param, count: stock[param] }] }),
      );
      // An empty reply is enough here: this command only serves as a turn that the view plays.
      const award = { reply: buildProto.CodeAndMessageResp, only: () => true };
      kit.onPlayer(CmdCode.THREEFOLD_LOGIN_AWARD, award, ({ reply }) => reply({}));
    },
  });
}

const shelves = () => stage.root.getComponentsInChildren(Shelf);
const openShelf = (good: number) => game.open(SHELVES[good], good);
const asked = () => game.sent(PAGE).length;

/**
 * The second that follows leaves room for the check, which looks for a doubtful question every 0.3
 * seconds, and for its answer.
 */
async function passMidnight(): Promise<void> {
  events.emit(ConstantVals.TODAYEND);
  await game.step(1000);
}

it('asks an open view’s question once more after a change, and draws only what is new', async () => {
  await openShop();
  await openShelf(0);
  await game.step(10_000);
  // Time alone is no reason to ask again, since the shelf doesn't claim to show what others
  // change.
  expect(asked()).toBe(1);
  await passMidnight();
  // The question went out a second time, but the answer was 5 again and so wasn't drawn.
  expect([asked(), shelves()[0].drawn]).toEqual([2, [5]]);
  stock[0] = 6;
  noteGain();
  await game.step(1000);
  expect([asked(), shelves()[0].drawn]).toEqual([3, [5, 6]]);
});

it('lets the answer to the view’s own question come first, however late, and open what it opens', async () => {
  await openShop();
  game.network.latencyMs = 1000;
  // Not awaited to the end, since the test has to reach the shelf before its first answer arrives.
  void PopLayerManger.popView(SHELVES[0], 0);
  await game.until(() => shelves()[0]);
  shelves()[0].opensDetails = true;
  await game.step();
  // The doubt arises while the first question is still unanswered. No check may overtake it,
  // because the answer to a check wouldn't open the details.
  noteGain();
  await game.until(() => shelves()[0].drawn.length > 0);
  await game.step(100);
  expect(PopLayerManger.getPopView(DETAILS)).not.toBeNull();
});

it('waits until the player has answered a dialog, which may be the end of the view’s event', async () => {
  await openShop();
  await openShelf(0);
  // Opens a dialog over the shelf. The doubt remains while it is up, and the question follows
  // after the tap.
  tell('全部通关');
  await passMidnight();
  expect(asked()).toBe(1);
  await game.tap('确定');
  await game.step(1000);
  expect(asked()).toBe(2);
});

it('waits until the view lies on top, and keeps two of one command true', async () => {
  await openShop();
  await openShelf(0);
  await openShelf(1);
  stock = [6, 9];
  await passMidnight();
  // Only the upper shelf has asked again. The lower one hears that answer too, but it is about
  // good 1, so it still shows 5.
  expect(shelves().map(({ drawn }) => drawn)).toEqual([[5], [8, 9]]);
  PopLayerManger.closeView(SHELVES[1]);
  await game.step(1000);
  // Once it lies on top, the lower shelf catches up with the change that it had to wait for.
  expect(shelves().map(({ drawn }) => drawn)).toEqual([[5, 6]]);
});

it('asks for a pop-up that only shows what the view beneath it knows', async () => {
  await openShop();
  await openShelf(0);
  await game.open(DETAILS);
  stock[0] = 6;
  await passMidnight();
  // The details have no question of their own, so the shelf counts as being in front although
  // something lies on it.
  expect([asked(), shelves()[0].drawn]).toEqual([2, [5, 6]]);
});

it('waits for the end of a show that began before the answer came', async () => {
  await openShop();
  await openShelf(0);
  game.network.latencyMs = 200;
  stock[0] = 6;
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => asked() === 2);
  // The show begins after the question has left but before its answer, 200 ms later. That answer
  // is given up and the question stays doubtful.
  shelves()[0].setBankClick(true);
  await game.step(2000);
  expect([asked(), shelves()[0].drawn]).toEqual([2, [5]]);
  shelves()[0].setBankClick(false);
  await game.step(1000);
  // The third question is needed because the second answer was never drawn.
  expect([asked(), shelves()[0].drawn]).toEqual([3, [5, 6]]);
});

it('remembers the page that the player has chosen when it leaves out its own answer', async () => {
  await openShop();
  await openShelf(0);
  game.network.latencyMs = 500;
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => asked() === 2);
  await game.step(200);
  const [shelf] = shelves();
  buttons.emit('click', new Node('tab').addComponent(Button));
  // Sent while the check for good 0 is still on its way, as if the tab had turned the page.
  shelf.ask(1);
  // A finger on the screen makes the view unready, so the check's answer is left out when it
  // arrives.
  touch.start({ x: 1, y: 1 });
  // The first answer belongs to the opening and the second to the check. The one to the tab's
  // question left 200 ms later and is still to come.
  await game.until(() => game.received(PAGE).length === 2);
  await game.step(20);
  touch.cancel({ x: 1, y: 1 });
  // Nothing new is drawn, but the page is still noted as due, so it will be asked for again.
  expect([shelf.drawn, ...pagesDue(shelf)]).toEqual([[5], PAGE]);
});

it('waits while a mask keeps the player from the view’s buttons', async () => {
  await openShop();
  await openShelf(0);
  const [{ node }] = shelves();
  const add = (name: string, type: typeof Button | typeof BlockInput, size: number) => {
    const child = node.addChild(Object.assign(new Node(name), { width: size, height: size }));
    child.addComponent(type);
    return child;
  };
  // Later children lie on top. The paper is beneath the button and hides nothing, while the mask,
  // added last, covers it.
  add('paper', BlockInput, 400);
  add('buy', Button, 80);
  const mask = add('mask', BlockInput, 200);
  stock[0] = 6;
  await passMidnight();
  expect(shelves()[0].drawn).toEqual([5]);
  mask.active = false;
  await game.step(1000);
  expect(shelves()[0].drawn).toEqual([5, 6]);
});

it('opens nothing by itself that an answer has once opened', async () => {
  await openShop();
  await openShelf(0);
  shelves()[0].opensDetails = true;
  // A question of the view's own, so its answer is drawn although it is 5 again, and it opens the
  // details.
  shelves()[0].ask(0);
  await game.until(() => PopLayerManger.getPopView(DETAILS));
  PopLayerManger.closeView(DETAILS);
  stock[0] = 6;
  await passMidnight();
  // The answer to the check runs the same listener and draws 6, but its call to open the details
  // has no effect.
  expect([shelves()[0].drawn, PopLayerManger.getPopView(DETAILS)]).toEqual([[5, 5, 6], null]);
});

// The number says how many replies to the turn are swallowed: with 1 it gets no answer, with 0 it
// is answered as usual.
it.each([
  ['that got no answer', 1],
  ['that asks for nothing by itself', 0],
])('asks after a turn of the view’s own %s', async (_, faults) => {
  await openShop();
  await openShelf(0);
  await game.quiet();
  const [shelf] = shelves();
  // Changed without `noteGain`, so the turn is the only reason to ask again.
  stock[0] = 4;
  const command = CmdCode.THREEFOLD_LOGIN_AWARD;
  game.world.faults.add({ kind: 'swallow', command, times: faults });
  void playTurn(shelf, request(command, buildProto.CodeAndMessageResp));
  // Long enough for the turn to end even when its reply never comes.
  await game.step(12_000);
  expect(shelf.drawn).toEqual([5, 4]);
});

it('counts what auto fire brings, but not for a page that was left meanwhile', async () => {
  const flour = { id: props.FLOUR.id, count: 1 };
  const { game, press } = await startEvent(412, [flour]);
  const pages = () => game.sent(CmdCode.XQYYNYX_MAKE_PAGE).length;
  async function catchFlour(): Promise<void> {
    // The wallet is filled before the push, so that a page asked for because of the push already
    // counts the new flour.
    game.player.wallet.give(flour);
    await game.push(CmdCode.GAMESERVER_PROPDROP);
  }
  await press('立即参与');
  await press('制作元宵');
  await catchFlour();
  await game.step(4000);
  // One question came from opening the page and one from the catch. One flour at the start and one
  // caught make the 2.
  expect([pages(), game.texts('materials')]).toEqual([2, ['2~3']]);

  // A bullet that hits in the frame of a touch may get no answer. No press on the page waits for that.
  buttons.on('click', () => noteRequest({ code: CmdCode.GAMESERVER_FISHCATCHFISH }));
  await press('制作元宵');
  expect(pagesDue(game.get(Activity412MakeView)).size).toBe(0);

  game.network.latencyMs = 500;
  await catchFlour();
  // Waits until the question about the new catch is out, then closes the page while the answer is
  // under way. That answer must not bring the page back.
  await game.until(() => pages() === 4);
  await game.tap('close');
  await game.step(4000);
  expect(game.find('pages/make')).toBeUndefined();
  await press('制作元宵');
  await game.step(1000);
  // The flour caught just before the page was left is counted when the player opens it again.
  expect(game.texts('materials')).toEqual(['3~3']);

  // An event that is over takes its view along, and says so once.
  await game.cue('end the event');
  await catchFlour();
  await game.step(4000);
  expect(game.find('pages/make')).toBeUndefined();
  expect(game.texts()).toContain('活动已结束');
  // After this, the notice must not come back, though the flour was caught in an event that had
  // ended.
  await game.tap('确定');
  await game.step(4000);
  expect(game.texts()).not.toContain('活动已结束');
});
