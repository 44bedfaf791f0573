/*
 * Runs `faultOf` over a table of imports, from lower and higher floors, as types and as values.
 * Only whether there is a fault counts, not its wording.
 */
import { expect, it } from 'vitest';
import { faultOf } from './floors.mjs';

/**
 * No entry of `FLOORS` covers this path, so it falls to the top floor.
 */
const FISH = '@game/client/handle/Game/fish/Fish';

// The row on plain data makes `faultOf` read the real `seasonNames` module by a relative path, so
// the tests must run from the project's root.
it.each([
  ['downwards', 'client/handle/hall/arrival', '@game/client/net/WebSocketUtil', false, true],
  ['upwards by a relative path', 'client/net/inbound', '../util/GameUtil', false, false],
  ['of a module that stands lower than its folder', 'client/net/inbound', '../util/gameutil/config', false, true],
  ['of a type from above', 'client/util/gameutil/bosses', FISH, true, false],
  ['of a type for the services', 'client/util/services', FISH, true, true],
  ['of a class for the services', 'client/util/services', FISH, false, false],
  ['of a feature’s plain data', 'client/net/inbound', '../handle/Season/seasonNames', false, true],
  ['of the state past GameUtil', 'client/handle/hall/arrival', '@game/client/util/gameutil/gameState', false, false],
])('judges an import %s', (_, from, specifier, isType, isAllowed) => {
  expect(faultOf(from, specifier, isType) === undefined).toBe(isAllowed);
});
