/*
 * Puts a component on the canvas of a logged-in game and checks what it hears, sends, blocks and
 * logs. Each test gets its own game and component, so no listener or ban carries over. It plays
 * the server through pushes and faults, and moves time with `game.step`.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { Node, scenes } from '@game/engine';
import type { Fault } from '@game/server/core/Faults';
import { type Game, startGame } from '@game/tests/harness';
import { describe, expect, it, vi } from 'vitest';
import { WebsocketComponent } from './WebsocketComponent';

const { TimeSynchronizationReq: Req, TimeSynchronizationResp: Resp } = buildProto;

async function startView() {
  const game = await startGame();
  await game.login();
  const view = scenes.canvas!.addChild(new Node('view')).addComponent(WebsocketComponent);
  return { game, view };
}

describe('a component that talks to the server', () => {
  it('answers all its fetches with the first frame, which ends its listeners for that command', async () => {
    const { game, view } = await startView();
    const listener = vi.fn();
    view.listen(CmdCode.TIME_SYN, Resp, listener);
    // Both fetches register before a reply can come. The first frame, with `clinetTime` 1,
    // resolves the two, and `once` drops all the component's listeners for the command, the plain
    // one included. So the second reply finds nobody.
    const fetches = [1, 2].map(clinetTime => view.fetchLoginData(CmdCode.TIME_SYN, Resp, Req, { clinetTime }));
    await game.quiet();
    expect(await Promise.all(fetches)).toMatchObject([{ clinetTime: 1 }, { clinetTime: 1 }]);
    expect(listener).toHaveBeenCalledOnce();
  });

  it('hears nothing from the moment that it is destroyed', async () => {
    const { game, view } = await startView();
    const listener = vi.fn();
    view.listen(CmdCode.TIME_SYN, Resp, listener);
    view.node.destroy();
    await game.push(CmdCode.TIME_SYN);
    expect(listener).not.toHaveBeenCalled();
  });

  it('keeps what it sends and hears out of the log', async () => {
    const { game, view } = await startView();
    view.listen(CmdCode.WISHING_PAGE, buildProto.ErrorMsg, () => {});
    game.world.faults.add({ kind: 'swallow', command: CmdCode.REALNAME_AUTH });
    view.sendLoginMsg(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthReq, { idNumber: 'a secret' });
    await game.push(CmdCode.WISHING_PAGE, buildProto.ErrorMsg, { msg: 'a secret' });
    // Without this check an empty log would pass the next one.
    expect(game.log.lines.join()).toContain('发送消息: REALNAME_AUTH');
    expect(game.log.lines.join()).not.toContain('a secret');
  });

  it.each<[string, Fault['kind'], (game: Game, view: WebsocketComponent) => unknown, unknown[]]>([
    ['the reply', 'delay', game => game.step(1000), [expect.anything()]],
    ['a refusal', 'refuse', game => game.step(1000), [null]],
    ['a lost connection', 'swallow', game => game.cut(), [null]],
    ['ten seconds', 'swallow', game => game.step(10_000), [null]],
    ['its own end', 'swallow', (_game, view) => view.node.destroy(), []],
  ])('blocks input while it asks, until %s', async (_end, kind, then, expected) => {
    const { game, view } = await startView();
    game.network.latencyMs = 100;
    game.world.faults.add({ kind, command: CmdCode.SIGN_IN_PAGE_INFO, ms: 500 });
    // Tells a null result from none: for a destroyed owner the promise never resolves, and the
    // list stays empty.
    const results: unknown[] = [];
    void view.askLoginData(CmdCode.SIGN_IN_PAGE_INFO, buildProto.SignInPageInfoResp).then(it => results.push(it));
    // With a latency of 100 ms no reply can be there yet, so the layer must be up. A delay of 500
    // ms on top still ends within the step of 1000.
    await game.step(50);
    expect(game.find('commonwait')).toBeDefined();
    await then(game, view);
    await game.step(50);
    expect(game.find('commonwait')).toBeUndefined();
    expect(results).toEqual(expected);
  });

  it('bans clicks for a moment, and keeps a length that it was given', async () => {
    const { game, view } = await startView();
    // The first call passes and starts a ban of 0.2 s, into which the second falls.
    expect([view.getAutoBanClick(), view.getAutoBanClick()]).toEqual([false, true]);
    await game.step(250);
    expect(view.getAutoBanClick({ banClickInterval: 1 })).toBe(false);
    await game.step(1050);
    expect(view.getAutoBanClick()).toBe(false);
    // The last click gave no length, so it reused the 1 s from before. Its ban still holds after
    // 900 ms, when one of 0.2 s would be over.
    await game.step(900);
    expect(view.getAutoBanClick()).toBe(true);
  });
});
