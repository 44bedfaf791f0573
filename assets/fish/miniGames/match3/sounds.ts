/*
 * Makes one sound for each step of a chain, with higher bubbles as it grows.
 */
import { bubble, chime, effect } from '@game/assets/sound/families';

const CHAIN = ['1 3', '2 4 6', "3 5 1'", "5 1' 3'", "1' 3' 5' 1''"];

/**
 * Keys count from 1: the first entry is chain1 with a bubble at 420, the fifth chain5 at 660.
 */
export const sounds = Object.fromEntries(
  CHAIN.map((notes, step) => [`chain${step + 1}`, effect('soft', bubble(420 + 60 * step), chime(notes))]),
);
