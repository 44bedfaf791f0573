import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { events } from '@game/engine';
import { expectTypeOf, it } from 'vitest';

const { QUESTION } = viewsIn('tests', { QUESTION: typed<string, boolean>('question') });

// What these tests expect is checked by `npm run check`. The calls are never made.

it('refuses an event with other arguments than it declares', () => {
  expectTypeOf(() => {
    // @ts-expect-error The type is missing.
    events.emit(ConstantVals.CHANGEACTRP, { rp: true });
    // @ts-expect-error An event that nobody declared carries nothing.
    events.emit('undeclared', 1);
    // @ts-expect-error The listener expects something else.
    events.on(ConstantVals.CORONA, (text: string) => text);
  }).toBeFunction();
});

it('refuses a view other data than it takes, and knows its result', () => {
  expectTypeOf(() => {
    // @ts-expect-error The view needs an address.
    void PopLayerManger.popView(ViewConstantVals.PAYWEBVIEW);
    // @ts-expect-error The view takes a number.
    void PopLayerManger.popView(ViewConstantVals.PRIZEPOOL, '1');
    return PopLayerManger.popView(QUESTION, 'Sure?');
  }).returns.resolves.toEqualTypeOf<boolean | undefined>();
});
