import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity345ConstanVals } from './345/Activity345ConstanVals';
import { Activity409ConstantVals } from './409/Activity409ConstantVals';

const WEEK = 7;

it.each<[type: number, view: ViewDescriptor, tab: string | undefined, waiting: RegExp, last: string]>([
  [345, Activity345ConstanVals.GIFT, undefined, /^\d+时\d+分$/, '不再刷新'],
  [409, Activity409ConstantVals.jqzllbView, undefined, /^礼包刷新倒计时/, '礼包不再刷新'],
  [405, ViewConstantVals.ACTIVITY_405, 'tab4', /^\d+小时\d+分$/, '不再刷新'],
  [313, ViewConstantVals.ACTIVITY_313, '祈福', /^\d+小时\d+分钟$/, '不再重置'],
])(
  'counts down to the next day’s goods of %i, but on the last day says that none come',
  async (type, view, tab, waiting, last) => {
    const { game, press } = await startEvent(type);
    await game.open(view);
    if (tab) await press(tab);
    await game.quiet();
    const isWaiting = () => game.texts().some(text => waiting.test(text));
    expect([isWaiting(), game.find(last)]).toEqual([true, undefined]);
    for (let day = 1; day < WEEK; day++) await game.cue('go on a day');
    events.emit(ConstantVals.TODAYEND);
    await game.until(last, 30_000);
    expect(isWaiting()).toBe(false);
  },
);
