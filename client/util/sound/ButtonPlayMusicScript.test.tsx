/*
 * Checks both ways a button gets its click: from the listener that installClickSound adds for all
 * buttons, and from ButtonPlayMusicScript at the touch. Each test gives audio a new
 * RecordingOutput and reads the effects from it.
 */
import { registerContent } from '@game/app/registerContent';
import { audio, RecordingOutput, touch } from '@game/engine';
import { mount, step, tap } from '@game/engine/testing';
import { expect, test } from 'vitest';
import { ButtonPlayMusicScript } from './ButtonPlayMusicScript';
import { installClickSound } from './clickSound';

registerContent();
installClickSound();

test.each([
  [false, ['sound/effect/button']],
  [true, []],
])('a plain button, silent %s, sounds %j', async (silent, effects) => {
  const heard = (audio.output = new RecordingOutput());
  await tap(await mount(<button at={[300, 100]} size={[80, 80]} silent={silent} />));
  await step();
  expect(heard.effects).toEqual(effects);
});

test('a button clicks when the finger comes down, once, however many scripts lie above it', async () => {
  const heard = (audio.output = new RecordingOutput());
  await mount(
    <node>
      <ButtonPlayMusicScript />
      <button at={[100, 100]} size={[80, 80]}>
        <ButtonPlayMusicScript />
      </button>
    </node>,
  );
  // Whichever script loads first sets silent, so the other skips the button and one touchStart
  // listener is left.
  touch.start({ x: 100, y: 100 });
  await step();
  expect(heard.effects).toEqual(['sound/effect/button']);
  // The release adds no second sound, because the shared listener passes over silent buttons.
  touch.end({ x: 100, y: 100 });
  await step();
  expect(heard.effects).toHaveLength(1);
});
