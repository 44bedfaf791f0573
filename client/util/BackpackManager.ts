/*
 * Merges the backpack modules into one object and empties the holdings when a session ends.
 */
import { onSessionEnd } from '@game/client/util/sessionState';
import * as autoFire from './backpack/autoFire';
import * as catalogue from './backpack/catalogue';
import * as changes from './backpack/changes';
import * as holdings from './backpack/holdings';
import * as propIcons from './backpack/propIcons';

/**
 * On a name clash the later module wins. `instance` below points back to this same object.
 */
const operations = { ...catalogue, ...holdings, ...changes, ...autoFire, ...propIcons };

/** Names, icons and counts of props. Prop -1 is the score itself. */
export const BackpackManager = Object.assign(operations, { instance: operations });

onSessionEnd(() => BackpackManager.clearAllUserItemInfo());
