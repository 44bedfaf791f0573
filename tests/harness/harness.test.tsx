/*
 * Checks the harness against itself: each case starts a game, causes one situation and looks at
 * what the harness makes of it. Several cases log errors on purpose and then take them back with
 * `expectError`, which throws when nothing matches and so serves as the assertion.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  clock,
  type ComponentClass,
  EditBox,
  escapeMarkup,
  host,
  Label,
  log,
  Node,
  RichText,
  scenes,
} from '@game/engine';
import { mount } from '@game/engine/testing';
import { describe, expect, it } from 'vitest';
import { configured } from './configured';
import { startGame } from './index';
import { LARGE_BEANS } from './largeBeans';
import { writeWildly } from './wildNames';

describe('the harness', () => {
  // Both runs share one body, so the second would find the stored trace, the account and the open
  // view that the first leaves behind.
  it.each([1, 2])('starts afresh, time %i', async () => {
    const game = await startGame();
    expect([GameUtil.lastLoginAccount, host.storage.getItem('trace'), game.texts()]).toEqual([null, null, []]);
    // Set on the server's record before the login, so the last check shows that the name reached
    // the client.
    game.player.record.nickname = '小鱼';
    await game.login();
    host.storage.setItem('trace', 'left');
    await game.open(ViewConstantVals.LOGINNETCUTVIEW);
    expect(game.texts()).toContain('网络断开');
    expect(GameUtil.userInfo.szNickName).toBe('小鱼');
  });

  it('lets steps that overlap take turns', async () => {
    const game = await startGame();
    const start = clock.now();
    // Taken in turn, the steps add up to 1000 + 500 = 1500 ms; run side by side they would end
    // after 1000.
    await Promise.all([game.step(1000), game.step(500)]);
    expect(clock.now() - start).toBeCloseTo(1500);
  });

  it('types into an edit box', async () => {
    const game = await startGame();
    await mount(<editBox name="account" size={[200, 40]} />, scenes.canvas!);
    await game.type('account', 'nemo');
    expect(game.get(EditBox).string).toBe('nemo');
  });

  it('fails a test for an error that nobody expected', async () => {
    const game = await startGame();
    log.error('known');
    log.error('a surprise');
    game.log.expectError(/known/);
    // `check` empties the list as it throws, so the surprise is not reported a second time.
    expect(() => game.log.check()).toThrow(/errors:\na surprise$/);
  });

  it('notices a player’s text that is taken for markup, or shown with its escapes', async () => {
    const game = await startGame();
    writeWildly(game);
    const { nickname } = game.player.record;
    const show = (Widget: ComponentClass<Label | RichText>, text: string) =>
      void (new Node('name').addComponent(Widget).string = text);

    show(RichText, escapeMarkup(nickname));
    show(Label, nickname);
    // Escaped in rich text and raw in a plain label are the right pairings, so neither may have
    // logged an error.
    game.log.check();
    show(RichText, nickname);
    game.log.expectError(/for markup/);
    show(Label, escapeMarkup(nickname));
    game.log.expectError(/shows an escape/);
  });

  it.each([
    ['幸运豆x500', /was not multiplied/],
    ['+50000000000积分', /is no beans/],
  ])('notices the wrong amount "%s" that is gone at once', async (text, fault) => {
    const game = await startGame(configured(LARGE_BEANS));
    await game.login();
    const flying = await mount(<label string={text} />);
    await game.step(200);
    // The label lives for only 200 ms, and its error must be logged by the time this call returns.
    flying.destroy();
    game.log.expectError(fault);
  });
});
