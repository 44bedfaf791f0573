// The floors of `client/`, which ARCHITECTURE.md explains. Plain JavaScript, because the linter loads it as it is.
import { existsSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

const inUtil = (...names) => names.map(name => `util/${name}`);

/** Lowest first. Each lists folders and modules of `client/`; the longest entry that a path begins with decides. */
const FLOORS = [
  {
    name: 'the ground floor',
    holds: [
      'settings',
      'net/longestWait',
      ...inUtil(
        'ConstantVals',
        'constants',
        'records',
        'events',
        'services',
        'sessionState',
        'playerAsked',
        'lostAnswers',
      ),
      ...inUtil('gameutil/gameState', 'gameutil/config', 'gameutil/device', 'views/ViewConstantVals', 'views/viewsIn'),
      ...inUtil(
        'math',
        'MathUtil',
        'pure/durations',
        'pure/numerals',
        'pure/richText',
        'CheckUtil',
        'Singleton',
        'StateMachine',
      ),
      ...inUtil('LocalDataManager', 'PropmultManager', 'amountText', 'GameLayerManger', 'labelExt'),
    ],
  },
  {
    name: 'assets and the network',
    holds: [
      'res',
      'mesgutil',
      'net',
      ...inUtil('MyNodePool', 'ReflectUtil', 'pure', 'PureUtils'),
      ...inUtil('tips/waitLayers', 'tips/LoadDataLayer', 'tips/ResLoadLayer', 'tips/overScene'),
    ],
  },
  {
    name: 'views and tips',
    holds: [...inUtil('views', 'tips'), 'res/ResourceLoadUtil', 'net/LoginNetCutScript'],
  },
  { name: 'hosts and channels', holds: ['sdk', 'PlatformAPI'] },
  {
    name: 'GameUtil',
    holds: inUtil(
      'GameUtil',
      'gameutil',
      'BackpackManager',
      'backpack',
      'redpoint',
      'sound',
      'ClipboardAction',
      'marquee',
    ),
  },
  {
    name: 'shared widgets and the login manager',
    holds: [
      'util',
      'Preload',
      ...inUtil('views/DestroyUnLockPopViewList', 'views/PopViewMessageList', 'views/PopViewAdMessageList'),
      ...['LoginManger', 'manager', 'AccountManger', 'accounts'].map(name => `handle/login/${name}`),
    ],
  },
  { name: 'the features', holds: [] },
];

const TOP = FLOORS.length - 1;
const PLACES = new Map(FLOORS.flatMap(({ holds }, floor) => holds.map(place => [`client/${place}`, floor])));
const GAME_UTIL = PLACES.get('client/util/GameUtil');
const GAME_STATE = 'client/util/gameutil/gameState';
/** They name what stands above them, as types only. */
const LOOKS_UP = /^client\/util\/services$|\/views$/;
const VALUE_IMPORT = /^(?:import|export) (?!type )[^;']*?from '([^']+)'/gm;

function floorOf(module) {
  for (let place = module; place !== '.'; place = posix.dirname(place)) if (PLACES.has(place)) return PLACES.get(place);
  return TOP;
}

/** As a path from the project's root; a library keeps its name. */
const resolve = (from, specifier) =>
  specifier.startsWith('.') ? posix.join(posix.dirname(from), specifier) : specifier.replace(/^@game\//, '');

/** A feature's names and tables: what imports nothing but `common/`, the ground floor and its like, anybody may import. */
function isPlainData(module, seen = new Set()) {
  if (module.startsWith('common/') || floorOf(module) === 0 || seen.has(module)) return true;
  if (!module.startsWith('client/handle/') || !existsSync(`${module}.ts`)) return false;
  const imports = [...readFileSync(`${module}.ts`, 'utf8').matchAll(VALUE_IMPORT)];
  return imports.every(([, specifier]) => isPlainData(resolve(module, specifier), seen.add(module)));
}

/** What is wrong with this import, if anything. `from` is a module's path from the project's root. */
export function faultOf(from, specifier, isType = false) {
  const to = resolve(from, specifier);
  if (!to.startsWith('client/')) return undefined;
  const [own, other] = [floorOf(from), floorOf(to)];
  if (to === GAME_STATE && own > GAME_UTIL && !isType) return 'From here the state of the session is `GameUtil`.';
  if (other <= own || (isType && LOOKS_UP.test(from)) || isPlainData(to)) return undefined;
  return `This file belongs to ${FLOORS[own].name}, and "${to}" to a higher floor: ${FLOORS[other].name}.`;
}
