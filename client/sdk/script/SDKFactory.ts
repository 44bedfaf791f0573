import { NQSDK } from './nqnative/NQSDK';

/** The one place that names the shell bridge, for a channel's package to put in its own. */
export function getSdk(): NQSDK {
  return new NQSDK();
}
