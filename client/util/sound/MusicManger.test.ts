/*
 * Drives MusicManger through its static calls and its instance, and reads from a RecordingOutput
 * what was really played. Loads are asynchronous, so a test awaits the play or steps the game
 * before it looks. Most cases are about what happens between asking for a sound and its clip's
 * arrival, and about the stored switches and the gates, which can each hold a sound back.
 */
import { registerContent } from '@game/app/registerContent';
import { assets, audio, AudioClip, host, memoryStorage, random, RecordingOutput } from '@game/engine';
import { step } from '@game/engine/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ConstantVals } from '../ConstantVals';
import { MAIN_TRACK_PATH, TRACK_PATHS } from './BgMusic';
import { EFFECT_PATHS } from './effectPaths';
import { Effect, MusicManger } from './MusicManger';
import { ReleaseMainBgmAndReload } from './ReleaseMainBgmAndReload';

const { MUSICSET, EFFECTSET } = ConstantVals;
let heard: RecordingOutput;

registerContent();
// MusicManger keeps one instance for the whole run, so the fields of a new one are copied over it.
// The storage is replaced first, because the gates take their first values from LocalDataManager.
beforeEach(() => {
  audio.stopMusic();
  audio.output = heard = new RecordingOutput();
  host.storage = memoryStorage();
  Object.assign(MusicManger.instance, new MusicManger());
});
afterEach(() => void vi.restoreAllMocks());

test('every track and every effect has a clip of its own', () => {
  const paths = [...TRACK_PATHS.values(), ...EFFECT_PATHS.values()];
  // The set drops duplicates, so a path used twice would make it smaller than 12 tracks and 107
  // effects.
  expect(new Set(paths).size).toBe(12 + 107);
  expect(paths.filter(path => !assets.exists(path, AudioClip))).toEqual([]);
});

test.each([
  ['a track', 3, false, /gamebg3$/],
  ['a room track by chance', 1, true, /gamebg[234]$/],
])('%s asked for while the music is off plays when it is switched on', async (_, id, byChance, track) => {
  MusicManger.setOpen(MUSICSET, false);
  MusicManger.playBgById(id, byChance);
  await step();
  expect(heard.plays).toEqual([]);
  MusicManger.setOpen(MUSICSET, true);
  await step();
  expect(heard.music).toMatch(track);
});

test('a stopped track goes on from where it was', async () => {
  MusicManger.playBgById(1);
  await step(2000);
  MusicManger.stopBg();
  await step(5000);
  expect(heard.music).toBeUndefined();
  MusicManger.recoveryBg();
  // Only the 2 seconds played count, not the 5 paused. stopBg leaves isBgmPlaying true, so
  // recoveryBg resumes the track instead of starting it anew.
  expect(heard.plays.at(-1)).toMatchObject({ path: 'sound/gamebg1', offset: 2, stopped: false });
});

test('a closed gate silences tracks that are loading and tracks asked for later', async () => {
  MusicManger.playBgById(2);
  MusicManger.stopBg();
  await step();
  // The stored switch is still on, so this gets as far as playBg, which notes the path and stops
  // at the closed gate. recoveryBg then starts track 5 by its number.
  MusicManger.playBgById(5);
  await step();
  expect(heard.plays).toEqual([]);
  MusicManger.recoveryBg();
  await step();
  expect(heard.music).toBe('sound/bigboss');
});

test('the track asked for last plays, though an earlier one arrives after it', async () => {
  // Loaded beforehand, the main track is ready before track 6, whose late clip no longer matches
  // bgMusicPath and is dropped.
  await MusicManger.instance.getSoundUrl(MAIN_TRACK_PATH);
  MusicManger.playBgById(6);
  MusicManger.playBgById(1);
  await step();
  expect(heard.plays.map(play => play.path)).toEqual(['sound/gamebg1']);
});

test('a track that fails to load leaves silence', async () => {
  await MusicManger.instance.playBg(MAIN_TRACK_PATH);
  await MusicManger.instance.playBg('/sound/nothing');
  expect(heard.music).toBeUndefined();
});

test('an effect reports its end after its length; a stopped guide voice is cut', async () => {
  const onEnd = vi.fn();
  expect(MusicManger.playEffectById(Effect.BOSSTIPS, onEnd)).toBe(true);
  // Awaited, because stopGuideEffect needs the id that is stored once the clip has loaded and
  // started.
  await MusicManger.instance.playGuideEffect('/sound/effect/waves');
  MusicManger.instance.stopGuideEffect();
  await step(1000);
  expect(onEnd).not.toHaveBeenCalled();
  await step(2000);
  expect(onEnd).toHaveBeenCalledOnce();
  expect(heard.plays.map(play => play.stopped)).toEqual([false, true]);
});

test('the stored switch holds effects back even with the gate open, but not guide voices', async () => {
  MusicManger.setOpen(EFFECTSET, false);
  // setOpen has closed the gate as well. Opened again, it lets guide voices through, as they don't
  // ask the stored switch.
  MusicManger.recoveryEffect();
  expect(MusicManger.playEffectById(Effect.click)).toBe(false);
  await MusicManger.instance.playGuideEffect('/sound/effect/waves');
  expect(heard.effects).toEqual(['sound/effect/waves']);
});

// One draw serves both choices: 0.99 makes playFishSound speak and picks its last line, while 0
// keeps it quiet and picks the first cry of the range.
test.each([
  [0.99, false, 'biedawo'],
  [0, false, 'boybaoyuan'],
  [0, true, 'girlbaoyuan'],
])('a draw of %d, girls only %s, says %s', async (draw, girlsOnly, voice) => {
  vi.spyOn(random, 'next').mockReturnValue(draw);
  MusicManger.showfishdeathvoice(girlsOnly);
  await step();
  expect(heard.effects).toEqual([`sound/effect/${voice}`]);
});

test('reloading the main track stops it and leaves a fresh clip', async () => {
  await MusicManger.instance.playBg(MAIN_TRACK_PATH);
  const old = assets.get(MAIN_TRACK_PATH, AudioClip);
  ReleaseMainBgmAndReload();
  await step();
  expect(heard.music).toBeUndefined();
  expect(assets.get(MAIN_TRACK_PATH, AudioClip)).toBeInstanceOf(AudioClip);
  expect(assets.get(MAIN_TRACK_PATH, AudioClip)).not.toBe(old);
});
