/*
 * Checks that the switches are cleared at the first start alone and that an empty stored text
 * reads as null. The two starts share one storage, so the marker that the first leaves there keeps
 * the second from resetting.
 */
import { host } from '@game/engine';
import { expect, test } from 'vitest';
import { ConstantVals } from './ConstantVals';
import { LocalDataManager } from './LocalDataManager';

function start() {
  // The reset comes first, or it would remove the values that the initialisation has just written.
  LocalDataManager.resetSwitchControl();
  LocalDataManager.initSwitchControl();
}

test('switches return to their defaults at the first start, and never again', () => {
  LocalDataManager.setValueByKey(ConstantVals.MUSICSET, false);
  start();
  expect(host.storage.getItem(ConstantVals.MUSICSET)).toBe('true');

  LocalDataManager.setValueByKey(ConstantVals.TEXIAOSET, false);
  start();
  expect([LocalDataManager.GameEffect, ConstantVals.GAMESPECIALEFFECTSWITCH]).toEqual([false, false]);
});

test('the empty text reads as nothing', () => {
  host.storage.setItem('seen', '');
  expect(LocalDataManager.getValueByKey('seen')).toBeNull();
});
