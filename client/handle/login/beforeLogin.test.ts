/*
 * Starts the game under two login types and presses whatever button it can reach before a login,
 * looking for failed requests and for web views without a usable address. Findings go into one
 * list of slips, filled by a wrapped host.fetch and by a look at the open web views after each
 * tap. The test passes only if that list stays empty.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Button, EditBox, host, type Node, stage, WebView } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { touchables } from '@game/tests/hardUse/hand';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';

/** What else is there goes with them, so they come last. */
const WAYS_OUT = /^(close|back|ok|sure)/i;

/** A button that the player can press now and hasn't pressed yet. */
function untried(tried: ReadonlySet<string>): Node | undefined {
  const buttons = touchables().filter(node => node.getComponent(Button)?.interactable && !tried.has(node.path));
  // Buttons that may close the view wait until nothing else is left. With no button left at all
  // the result is undefined, which ends the test's loop.
  return buttons.find(({ name }) => !WAYS_OUT.test(name)) ?? buttons.at(0);
}

// The server's configuration comes with the first login, and until then requests carry no sign.
it.each([
  ['a plain browser', 0],
  ['a host with phone accounts', 1],
])('offers nothing before the first login that works only after it: %s', async (_, loginType) => {
  const game = await startGame();
  if (loginType) StandInHost.install({ loginType });
  MySdk.reset();
  const slips: string[] = [];
  const { fetch } = host;
  host.fetch = async (url, init) => {
    const response = await fetch(url, init);
    if (response.status >= 400) slips.push(`${response.status} ${url}`);
    return response;
  };
  await game.boot();
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  await game.step(500);

  const tried = new Set<string>();
  // The buttons are gathered afresh after each tap, because a tap may open or close views.
  for (let button = untried(tried); button; button = untried(tried)) {
    tried.add(button.path);
    for (const box of stage.root.getComponentsInChildren(EditBox)) box.type('1');
    await game.tap(middleOf(button));
    await game.step(1500);
    // An address passes if it starts with a slash or an http(s) scheme, so "/a.html" is accepted
    // while "a.html" is reported.
    const pages = stage.root.getComponentsInChildren(WebView).filter(({ url }) => !/^(https?:\/)?\//.test(url));
    slips.push(...pages.map(({ node }) => `${node.path} is empty`));
  }
  expect(slips).toEqual([]);
});
