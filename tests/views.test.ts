/*
 * Checks the view table, then opens and closes its views in a running game to see whether anything
 * piles up. Each view gets a game of its own, logged in and moved to the scene its sample asks
 * for. The same cycle then runs once for a baseline and fifty times for comparison, so one object
 * left behind by each opening shows as a clear rise.
 */
import type { Samples } from '@game/assets/Sample';
import { eventNames } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { assets, Prefab } from '@game/engine';
import { census } from '@game/engine/testing';
import { describe, expect, test } from 'vitest';
import { startGame } from './harness';

const OPENINGS = 50;
/** For what a closing view leaves running on purpose, such as a delayed unlock or a floating tip. */
const AFTERGLOW_MS = 3000;

const sampleFiles = import.meta.glob<Samples>('/assets/**/samples.{ts,tsx}', { import: 'samples', eager: true });
const tables = import.meta.glob<Record<string, ViewDescriptor>>('/client/**/views.ts', {
  import: 'views',
  eager: true,
});

const samples = Object.values(sampleFiles).flatMap(file => Object.values(file));
const views: [key: string, view: ViewDescriptor][] = Object.entries(ViewConstantVals);

describe('the view table', () => {
  test('no key is declared twice', () => {
    const keys = Object.values(tables).flatMap(table => Object.keys(table ?? {}));
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });

  test('no view is named like an event, since its name closes it', () => {
    const texts = new Set<string>(Object.values(eventNames));
    expect(views.filter(([, { name }]) => texts.has(name))).toEqual([]);
  });
});

describe(`opening and closing a view ${OPENINGS} times leaves nothing behind`, () => {
  const built = views.filter(([, { path }]) => assets.exists(path, Prefab));

  test.each(built)('%s', { timeout: 60_000 }, async (_key, view) => {
    const game = await startGame();
    // Matched by identity, so a sample must hold the table's own descriptor. A view without a
    // sample opens with no data, in the scene that follows the login.
    const sample = samples.find(each => each.view === view);
    await game.login();
    if (sample?.scene) await game.goTo(sample.scene);

    const cycle = async (times: number) => {
      for (let i = 0; i < times; i++) {
        // The promise is awaited only after the closing; if it never settles, the test runs into
        // its timeout. The data is made anew for each opening.
        const closed = PopLayerManger.popView(view, sample?.data?.());
        await game.quiet();
        PopLayerManger.closeView(view);
        await game.step();
        await closed;
      }
      await game.step(AFTERGLOW_MS);
      return census();
    };

    // The first opening may load what stays for the whole run.
    const before = await cycle(1);
    const after = await cycle(OPENINGS);
    // Only growth fails: a count may fall below the baseline.
    const grown = Object.entries(after).filter(([kind, count]) => count > before[kind as keyof typeof before]);
    expect(grown, `before: ${JSON.stringify(before)}`).toEqual([]);
    expect(game.log.lines.filter(line => line.includes('资源找不到') && line.includes(view.path))).toEqual([]);
  });
});
