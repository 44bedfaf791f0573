/*
 * Gathers stateless helpers for durations, numerals, rich text and nodes in one object, and adds a
 * few small ones for lists, ranges and messages.
 */
import type { Draft, MessageType } from '@game/common/proto';
import { log } from '@game/engine';
import { rankArray, rnd } from './math/draws';
import * as durations from './pure/durations';
import * as nodes from './pure/nodes';
import * as numerals from './pure/numerals';
import * as richText from './pure/richText';

/** Helpers that keep nothing between calls. */
export const PureUtils = {
  ...durations,
  ...numerals,
  ...richText,
  ...nodes,

  buildPb<T>(type: MessageType<T>, fields: Draft<T>): Uint8Array {
    return type.encode(fields);
  },

  fairlyRandom<T>(list: readonly T[]): T | undefined {
    // `rnd` can return both ends, hence the - 1. An empty list gives undefined.
    return list[rnd(0, list.length - 1)];
  },

  shuffle<T>(list: T[], inPlace = false): T[] {
    // Without `inPlace` a copy is shuffled, and the caller's list keeps its order.
    return rankArray(inPlace ? list : [...list]);
  },

  isBetween(low: number, value: number, high: number): boolean {
    return low <= value && value <= high;
  },

  repeat(times: number, action: (index: number) => void): void {
    for (let index = 0; index < times; index++) action(index);
  },

  /** Logs a failure and goes on. */
  assert<T>(value: T, message = 'Assertion Failed!'): T {
    // Zero, the empty text and null count as failures too, and the value is returned all the same.
    if (!value) log.error(message);
    return value;
  },
};
