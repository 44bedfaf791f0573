/*
 * Opens the mailbox in two states, one from the mail scenario and one just logged in.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  mail: { scenario: 'mail', view: ViewConstantVals.MAIL },
  mailEmpty: { loggedIn: true, view: ViewConstantVals.MAIL },
};
