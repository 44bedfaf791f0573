/*
 * Guards the constant tables against clashing event texts and against icon rows that lose their
 * derived fields or their own overrides.
 */
import { expect, test } from 'vitest';
import {
  ActivityAnimationRightList,
  ActivityAtLeftTop,
  ActRedFirstShowList,
  ConstantVals,
  eventNames,
} from './ConstantVals';
import { ViewConstantVals } from './views/ViewConstantVals';

test('no two events share a text, and none closes a view by accident', () => {
  // `LOADINGSCENENAME` serves as an event too but stands outside `eventNames`, so it is added by
  // hand.
  const texts: string[] = [...Object.values(eventNames), ConstantVals.LOADINGSCENENAME];
  const viewNames = new Set(Object.values(ViewConstantVals).map(view => view.name));
  // The one view name that an event text may equal.
  viewNames.delete(ConstantVals.MESSAGEBLUEBOXVIEWNAME);

  expect(new Set(texts).size).toBe(texts.length);
  expect(texts.filter(text => viewNames.has(text))).toEqual([]);
});

test('icon rows are completed from their type, unless they say otherwise', () => {
  expect(ActivityAtLeftTop[314]).toEqual(ActivityAtLeftTop[405]);
  expect(ActivityAtLeftTop[322]).toMatchObject({ name: 'ACTIVITY_322', icon: '/fish/activity/322/enterance' });
  expect(ActivityAnimationRightList[344]?.prefabs).toBe('fish/room/act_Icon/prefabs/act_344');
  expect(ActivityAnimationRightList[431]).toMatchObject({
    name: 'ACTIVITY_431',
    prefabs: '/fish/activity/431/enterance_431',
  });
  expect(Object.keys(ActRedFirstShowList)).toHaveLength(22);
});
