/*
 * Plays turns against a small server and checks what is sent, shown and asked again when early
 * presses, slow answers, broken lines or closed views get in the way. `Wheel` owns most of the
 * turns, and `atTheWheel` starts a game whose server answers its two commands. Many tests count
 * the commands sent, since a press that falls into a running turn must add none. Several steps end
 * just before or after an answer, which takes `latencyMs` each way.
 */
import { OpenAwardLayerScript } from '@game/client/handle/layerScript/award/OpenAwardLayerScript';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { openTips } from '@game/client/util/tips/modalTips';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, buttons, Component, Handler, Node, scenes, stage } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { playTurn } from './playTurn';
import { request } from './request';

const command = CmdCode.ACT_NQJYZ_AWARD;
const PAGE = CmdCode.ACT_NQJYZ_INFO;
const COST = { id: PropId.DIAMOND, count: 10 };
const PRIZE = { id: PropId.HAMMER, count: 3 };

class Wheel extends WebsocketComponent {
  readonly refresh = vi.fn(() => this.askPage());
  readonly shield = new Node('shield');

  override onLoad() {
    // The empty handler makes the wheel a listener for the page, by which `whenPagesCome` can tell
    // that the answer is for something on show.
    this.listen(PAGE, null, () => {});
  }

  askPage() {
    this.sendLoginMsg(PAGE);
  }

  askFirst() {
    void openTips({ str: '再转一次？', okCall: () => this.spin() });
  }

  /**
   * By default the page shows just enough for the cost, 10, and the show lasts 2 seconds. With
   * `credit`, the show tells its awards itself and no award layer opens.
   */
  spin(held = COST.count, show: () => unknown = () => this.wait(2), credit?: () => void) {
    void playTurn(this, request(command, buildProto.CmGetAwardsResp), {
      cost: { ...COST, held },
      credit,
      shield: this.shield,
      show,
      refresh: this.refresh,
    });
  }
}

async function atTheWheel() {
  const game = await startInHall({
    player: ({ wallet }) => wallet.give({ ...COST, count: 100 }),
    server: kit => {
      const messages = { reply: buildProto.CmGetAwardsResp, only: () => true };
      kit.onPlayer(PAGE, messages, ({ reply }) => reply({}));
      kit.onPlayer(command, messages, ({ player, reply }) => {
        // The wallet changes before the reply goes, so a lost reply leaves a turn that is paid and
        // a prize that is won.
        player.wallet.take(COST);
        player.wallet.give(PRIZE);
        reply({ awards: [PRIZE] });
      });
    },
  });
  return { game, wheel: scenes.canvas!.addChild(new Node('wheel')).addComponent(Wheel) };
}

it('hands out the awards after a smooth show, once for any number of presses', async () => {
  const { game, wheel } = await atTheWheel();
  wheel.spin();
  wheel.spin();
  await game.step(1000);
  wheel.spin();
  // The show is still going on after a second: the prize is held back from the bag, and the frame
  // rate is up at 60 meanwhile.
  expect([BackpackManager.getUserItemCount(PRIZE.id), stage.frameRate]).toEqual([0, 60]);
  await game.until(() => scenes.current?.getComponentInChildren(OpenAwardLayerScript));
  expect(stage.frameRate).toBe(30);
  expect(game.sent(command)).toHaveLength(1);
  expect(wheel.refresh).toHaveBeenCalledOnce();
  await expectSettled(game);
});

it('sends nothing when the cost is short, and takes what has dropped since the page came', async () => {
  const { game, wheel } = await atTheWheel();
  BackpackManager.setUserItemInfo(COST.id, COST.count - 1);
  wheel.spin(COST.count - 1);
  await game.until('绿钻数量不足');
  expect(game.sent(command)).toEqual([]);
  BackpackManager.setUserItemInfo(COST.id, COST.count);
  // `held` is 9 as before, short of the cost of 10. The bag has 10 by now, and that lets the turn
  // begin.
  wheel.spin(COST.count - 1);
  expect(game.sent(command)).toHaveLength(1);
});

const after = (ms: number, mishap: (wheel: Wheel) => unknown) => async (game: Game, wheel: Wheel) => {
  wheel.spin(COST.count, undefined, () => expect.fail('The show would have told them'));
  if (ms > 0) await game.step(ms);
  mishap(wheel);
};

it.each([
  ['closed before the reply', after(0, wheel => wheel.node.destroy())],
  ['closed in mid-show', after(1000, wheel => wheel.node.destroy())],
  ['hidden in mid-show', after(1000, wheel => (wheel.node.active = false))],
])('still shows the awards of a play that is %s', async (_what, play) => {
  const { game, wheel } = await atTheWheel();
  await play(game, wheel);
  await game.until(() => scenes.current?.getComponentInChildren(OpenAwardLayerScript));
  await expectSettled(game);
});

it('leaves it to a show that tells its awards by itself, if that was seen', async () => {
  const { game, wheel } = await atTheWheel();
  const credit = vi.fn();
  wheel.spin(COST.count, undefined, credit);
  await game.step(4000);
  expect(credit).toHaveBeenCalledOnce();
  expect(game.find('openAwardLayer')).toBeUndefined();
});

it('tells what it has won when the line is back, if that took the answer', async () => {
  const { game, wheel } = await atTheWheel();
  buttons.emit('click', new Node('play').addComponent(Button));
  wheel.spin();
  await game.until(() => game.player.wallet.count(PRIZE.id) > 0);
  // The server has booked the prize, and its reply is still on the way when the line is cut.
  game.cut();
  expect(await closeAwards(game)).toContain('3');
  await expectSettled(game);
});

it('asks again when the line is back, if it broke in mid-show', async () => {
  const { game, wheel } = await atTheWheel();
  wheel.spin();
  // The show of 2 seconds is almost over. It ends within the next 200 ms, while the line is down,
  // so the first refresh brings no page and a second must follow.
  await game.step(1900);
  game.cut({ stayDown: true });
  await game.step(200);
  expect(wheel.refresh).toHaveBeenCalledOnce();
  game.network.isDown = false;
  await game.until(() => wheel.refresh.mock.calls.length === 2, 20_000);
});

it.each([
  ['refuse', 1],
  // The second time when the line is back.
  ['drop', 2],
  ['swallow', 1],
] as const)('can be played again after the fault "%s", and agrees with the server', async (kind, refreshes) => {
  const { game, wheel } = await atTheWheel();
  game.world.faults.add({ kind, command, times: 1 });
  wheel.spin();
  // After `swallow` no reply comes at all, and these 11 seconds must outlast the wait for it.
  await game.step(11_000);
  expect(wheel.refresh).toHaveBeenCalledTimes(refreshes);
  await expectSettled(game);
  wheel.spin();
  await game.quiet();
  expect(game.sent(command)).toHaveLength(2);
});

it('has nothing to catch up with when a line breaks that was only slow', async () => {
  const { game, wheel } = await atTheWheel();
  game.world.faults.add({ kind: 'swallow', command, times: 1 });
  const onLost = vi.fn();
  void playTurn(wheel, request(command, buildProto.CmGetAwardsResp), { onLost });
  await game.step(12_000);
  game.cut();
  await game.step(10_000);
  expect(onLost).toHaveBeenCalledOnce();
});

it('ends when the new page is there', async () => {
  const { game, wheel } = await atTheWheel();
  game.network.latencyMs = 2000;
  wheel.spin(COST.count, () => {});
  await game.until(() => wheel.refresh.mock.calls.length === 1);
  // The page takes 4 seconds from the refresh, 2 each way. The next press comes 100 ms before it
  // and sends nothing, and 200 ms later the turn is over.
  await game.step(3900);
  wheel.spin();
  await game.step();
  expect([wheel.shield.active, game.find('commonwait') !== undefined]).toEqual([true, true]);
  expect(game.sent(command)).toHaveLength(1);
  await game.step(200);
  expect(game.find('commonwait')).toBeUndefined();
  expect(wheel.shield.active).toBe(false);
  wheel.spin();
  expect(game.sent(command)).toHaveLength(2);
});

it.each(['show', 'refresh'] as const)('ends when the view beneath has the page that its "%s" asks for', async part => {
  const { game, wheel } = await atTheWheel();
  // This makes the wheel an open view, so `isShownInView` finds its listener, though `details`,
  // which owns the turn, hears nothing itself.
  wheel.node.addComponent(PopDataLayer);
  const details = scenes.canvas!.addChild(new Node('details')).addComponent(Component);
  const play = () => playTurn(details, request(command, buildProto.CmGetAwardsResp), { [part]: () => wheel.askPage() });
  game.network.latencyMs = 1000;
  void play();
  // The reply comes at 2 seconds and the page that is then asked for at 4. The second play falls
  // between them, the third comes at 4.5.
  await game.step(3000);
  void play();
  expect(game.sent(command)).toHaveLength(1);
  await game.step(1500);
  void play();
  expect(game.sent(command)).toHaveLength(2);
});

it('begins to move only if it may begin, and pays for nothing once its owner has gone', async () => {
  const { game, wheel } = await atTheWheel();
  const prelude = vi.fn(() => wheel.wait(1));
  const play = (count: number) =>
    playTurn(wheel, request(command, buildProto.CmGetAwardsResp), { cost: { ...COST, count, held: 0 }, prelude });
  void play(1000);
  expect(prelude).not.toHaveBeenCalled();
  void play(1);
  // This play must find the turn taken, although no request has gone out yet: the prelude runs
  // before it.
  void play(1);
  expect(prelude).toHaveBeenCalledOnce();
  await game.step(500);
  wheel.node.destroy();
  await game.step(1000);
  expect(game.sent(command)).toEqual([]);
});

it('waits for the page of the tab that was just chosen', async () => {
  const { game, wheel } = await atTheWheel();
  const tab = wheel.node.addChild(new Node('otherTab'));
  tab.width = tab.height = 100;
  tab.addComponent(Button).onClick = Handler.of<Wheel>(wheel, 'askPage');
  game.network.latencyMs = 300;
  await game.tap('otherTab');
  // The tab's question is out for 600 ms. A turn begun now would go by the old page.
  wheel.spin();
  expect(game.sent(command)).toEqual([]);
  await game.step(700);
  wheel.spin();
  expect(game.sent(command)).toHaveLength(1);
});

it('begins after the last page that the player has chosen, if he can’t press again', async () => {
  const { game, wheel } = await atTheWheel();
  const result = scenes.canvas!.addChild(new Node('result')).addComponent(Button);
  // The click goes out first, so that what `act` asks for falls into the same frame and counts as
  // the player's choice.
  const click = (act: () => void) => {
    buttons.emit('click', result);
    act();
  };
  const otherPage = CmdCode.SIGN_IN_PAGE_INFO;
  wheel.listen(otherPage, null, () => {});
  game.network.latencyMs = 300;
  click(() => wheel.askPage());
  await game.step(200);
  click(() => {
    wheel.spin();
    result.node.destroy();
  });
  await game.step(200);
  click(() => wheel.sendLoginMsg(otherPage));
  // The first page came at 600 ms. The other was asked for at 400 and comes at 1000, so at 700 the
  // turn still has to wait.
  await game.step(300);
  expect(game.sent(command)).toEqual([]);
  await game.step(1000);
  expect(game.sent(command)).toHaveLength(1);
});

it('is asked about only when the last one’s page is there, so that an OK always counts', async () => {
  const { game, wheel } = await atTheWheel();
  wheel.node.addComponent(PopDataLayer);
  const button = wheel.node.addChild(new Node('again'));
  button.width = button.height = 100;
  button.addComponent(Button).onClick = Handler.of<Wheel>(wheel, 'askFirst');
  wheel.askPage();
  await game.quiet();
  game.network.latencyMs = 2000;
  wheel.spin(COST.count, () => {});
  await game.until(() => wheel.refresh.mock.calls.length === 1);
  await closeAwards(game);
  await game.tap('again');
  // The dialog opens when the page is there, about 4 seconds after the refresh. Opened sooner, its
  // OK would fall into the first turn and send nothing.
  await game.tap(await game.until('确定', 5000));
  expect(game.sent(command)).toHaveLength(2);
});

it('lets the next turn begin after one whose awards could not be shown', async () => {
  const { game, wheel } = await atTheWheel();
  const present = () => {
    throw new Error('no place for them');
  };
  // The expectation is attached before time moves on, so that the rejection finds a handler. It is
  // awaited after the step that brings the reply.
  const failure = expect(playTurn(wheel, request(command, buildProto.CmGetAwardsResp), { present })).rejects.toThrow();
  await game.step(1000);
  await failure;
  wheel.spin();
  expect(game.sent(command)).toHaveLength(2);
});
