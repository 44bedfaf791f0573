/*
 * Registers the two sign-in views and merges their types into ViewTable, so that ViewConstantVals
 * knows them by name.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { SignInResp } from '@game/common/proto';

export const views = viewsIn('fish/sign', {
  SIGN: 'sign',
  SIGNSUCC: typed<SignInResp | undefined>('signSuccess'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
