import { registerContent } from '@game/app/registerContent';
import { audio, RecordingOutput, touch } from '@game/engine';
import { mount, step } from '@game/engine/testing';
import { expect, test } from 'vitest';
import { ButtonPlayMusicScript } from './ButtonPlayMusicScript';

test('a button clicks when the finger comes down, once, however many scripts lie above it', async () => {
  registerContent();
  const heard = (audio.output = new RecordingOutput());
  await mount(
    <node>
      <ButtonPlayMusicScript />
      <button at={[100, 100]} size={[80, 80]}>
        <ButtonPlayMusicScript />
      </button>
    </node>,
  );
  touch.start({ x: 100, y: 100 });
  await step();
  expect(heard.effects).toEqual(['sound/effect/button']);
});
