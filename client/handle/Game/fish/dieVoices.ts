/*
 * Maps a fish kind to a function that plays its sound only when called, and a kind without an
 * entry reads as undefined, so the caller must allow for silence.
 */
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { random } from '@game/engine';

type Voice = () => unknown;

const anyVoice: Voice = () => MusicManger.showfishdeathvoice();
const girlsVoice: Voice = () => MusicManger.showfishdeathvoice(true);
/**
 * The pick is made at each call, not while the table is built, so kind 23 can vary between deaths.
 */
const oneOf =
  (...effects: Effect[]): Voice =>
  () =>
    MusicManger.playEffectById(random.pick(effects));

/** The last words of each kind that has any. */
export const _fishDieTalkList: Readonly<Record<number, Voice | undefined>> = {
  8: oneOf(Effect.FISH8DIE),
  9: oneOf(Effect.FISH9DIE),
  10: oneOf(Effect.FISH10DIE),
  14: oneOf(Effect.FISH14DIE),
  16: anyVoice,
  18: anyVoice,
  19: anyVoice,
  21: anyVoice,
  23: oneOf(Effect.FISH23DIE, Effect.FISH23DIE1),
  24: girlsVoice,
  68: oneOf(Effect.FISH68DIE, Effect.FISH68DIE1),
  74: anyVoice,
  75: anyVoice,
  76: oneOf(Effect.FISH76DIE),
  77: anyVoice,
  104: oneOf(Effect.FISH104DIE),
};
