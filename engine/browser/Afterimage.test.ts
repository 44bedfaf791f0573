/*
 * Follows the fade through a stub renderer, whose mocked render needs no graphics context.
 */
import { step } from '@game/engine/testing';
import type { WebGLRenderer } from 'pixi.js';
import { expect, it, vi } from 'vitest';
import { Afterimage } from './Afterimage';

it('fades within a tenth of a second, holds what a quick second one finds, and gives its textures back', async () => {
  const render = vi.fn();
  const renderer = { screen: { width: 1136, height: 640 }, resolution: 1, background: {}, render };
  const afterimage = new Afterimage(renderer as unknown as WebGLRenderer);
  const { picture } = afterimage;

  afterimage.take();
  // No tick has come between, so this take renders nothing.
  afterimage.take();
  expect([render.mock.calls.length, picture.visible, picture.alpha]).toEqual([1, true, 1]);
  const first = picture.texture;
  await step(50);
  expect(picture.alpha).toBeGreaterThan(0);
  expect(picture.alpha).toBeLessThan(0.5);

  // Mid-fade, a take renders anew and destroys the texture it replaces.
  afterimage.take();
  expect([first.destroyed, picture.alpha]).toEqual([true, 1]);
  const second = picture.texture;
  // Longer than the 0.1 seconds that the restarted fade lasts.
  await step(120);
  expect([picture.visible, second.destroyed]).toEqual([false, true]);
});
