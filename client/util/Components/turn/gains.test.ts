/*
 * Opens and closes a view over a page that `keepCurrent` watches, and counts how often the page's
 * command is sent in each round. The rounds share one page, so a mark left by one would show in
 * the next.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { Node, scenes } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { keepCurrent, noteGain } from './gains';

const VIEW = ViewConstantVals.SIGN;
const PAGE = CmdCode.ACT_NQJYZ_INFO;

it('asks for a page again when a view has closed over it, if something was won there', async () => {
  const game = await startInHall();
  const page = scenes.canvas!.addChild(new Node('page')).addComponent(WebsocketComponent);
  keepCurrent(page, PAGE);

  async function questionsAfter(inView: (view: PopDataLayer) => void) {
    const before = game.sent(PAGE).length;
    await game.open(VIEW);
    inView(PopLayerManger.getPopView(VIEW)!.component(PopDataLayer));
    PopLayerManger.closeView(VIEW);
    await game.step(100);
    return game.sent(PAGE).length - before;
  }
  expect(await questionsAfter(() => {})).toBe(0);
  // A gain of the page's own leaves it current, since `isOwn` holds for its node.
  expect(await questionsAfter(() => noteGain(page))).toBe(0);
  expect(await questionsAfter(view => noteGain(view))).toBe(1);
  // Asking has cleared the mark in the round before, so the count is back to 0.
  expect(await questionsAfter(() => {})).toBe(0);
  expect(await questionsAfter(() => noteGain())).toBe(1);
});
