/*
 * Checks that a dialog takes over the frame of the event beneath it, by opening the same dialog
 * first without an event and then over event 445.
 */
import { expect, it } from 'vitest';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Sprite } from '@game/engine';
import { startGame } from '@game/tests/harness';

it('a dialog wears the frame of the event that it is asked in', async () => {
  const game = await startGame({ scenario: '445' });
  await game.login();
  const frameOfDialog = async () => {
    await ResourceLoadUtil.openTipsTwo({ str: '刷新吗？' });
    // The event's frame is loaded without being awaited, so the path can be read only after things
    // settle.
    await game.quiet();
    const frame = game.find('tipsTwo/panel/frame')!.component(Sprite).spriteFrame?.path;
    // Closes the dialog, so that the next search finds the new panel.
    await game.tap('取消');
    return frame;
  };
  expect(await frameOfDialog()).toContain('theme/frame');
  open(ViewConstantVals.ACTIVITY_445);
  await game.quiet();
  expect(await frameOfDialog()).toContain('445/look/frame');
});
