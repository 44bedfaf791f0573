/*
 * Checks the view tables as plain data, without starting a game: keys must be unique across the
 * files, and names must differ from the texts of events.
 */
import '@game/engine/headless';
import { eventNames } from '@game/client/util/ConstantVals';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { expect, test } from 'vitest';

const tables = import.meta.glob<Record<string, ViewDescriptor>>('/client/**/views.ts', {
  import: 'views',
  eager: true,
});

test('no key is declared twice', () => {
  const keys = Object.values(tables).flatMap(table => Object.keys(table ?? {}));
  // indexOf finds a key's first place, so only its repeats remain.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test('no view is named like an event, since its name closes it', () => {
  const texts = new Set<string>(Object.values(eventNames));
  expect(Object.values(ViewConstantVals).filter(({ name }) => texts.has(name))).toEqual([]);
});
