import '@game/engine/headless';
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { pageOf } from '@game/client/handle/layerScript/Activity/centre/rows';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';
import { assets, AudioClip, JsonAsset, normalizePath, Prefab, SpriteFrame } from '@game/engine';
import { readSheets } from '@game/tools/art/readManifest';
import { expect, test } from 'vitest';

registerContent();
registerArt(readSheets());

/** The client listens for these, and nothing in this game sends them. */
const UNSENT = [
  'CANNON_SPEED', // Only the temple's prayers quicken a cannon, and they have a command of their own.
  'GAME_TASK_AWARD', // Room tasks are claimed by NEWBIE2_GAME_AWARD.
  'GAME_TASK_INFO', // Room tasks begin with the reply to NEWBIE2_GAME_TASK_INFO.
  'MRLB_TODAY_BOUTH', // The daily packs' own page tells what was bought.
  'QUERY_CANNON_INFO', // The list of skins comes with all that a tip tells.
  'SAI_YU_PUSH_BET_RESULT', // The race's end carries the winnings, and the client ignores this.
];

/** The client reads these settings, and without them does what this game wants. */
const UNSET = [
  'OFFICIALURL', // The addresses are known to the build, or the host tells them.
  'REALAUTHURL',
  'WWWAPI',
  'WWWCDN',
  'WWWOSS',
  'WWWPAY',
  'artillery.limit.on', // The barrels change at the thirds of the highest multiple.
  'bind_phone_channels', // No channel insists on a phone.
  'clubFishing', // Each club has a fishery.
  'gongZhongHaoOpen', // None has an official account.
  'labopen', // Anybody may found a club.
  'new_user_open', // Every newcomer is greeted.
  'open_phone', // A gift needs a code.
  'open_stoneshop', // The exchange shop is open.
  'usePropByAuth', // No prop waits for a real name, nor for a phone.
  'usePropByBindPhone',
];

/** Views that have a name and no screen, because nothing opens them. */
const SCREENLESS = ['fish/northSea/northSeaMain']; // The monsters are met from their list.

/** These views have a name, and nobody ever sees them. */
const UNOPENED = [
  'ACTIVITY_433AD', // That event greets nobody.
  'ACTIVITY_442GAME', // The event opens it by a name of its own.
  'DRAGONTREASURETIPS', // The hall's tiles count the free draws.
  'FISHBOSSDIETIPSVIEW', // The kill tip names who has caught a boss.
  'GUIDETESTNODE', // Only somebody who tests the guides needs it.
  'NORTHSEAMONSTER',
  'NORTHSEAMONSTER_STARTTIPS',
  'ONLINEAWARDGET', // The online reward is told by the usual pop-up.
  'SEASON_1_PRAYSGIFTENTRANCE', // A room's entrances are no views.
  'SEASON_2_DRINKENTRANCE',
  'SEASON_3_SGMLENTRANCE',
];

/** Texts name these buttons in quotes, and no label of the game shows them. */
const NO_BUTTONS = [
  '···', // The host's own menus.
  '在浏览器中打开',
  '我的小程序',
  '添加到主屏幕',
  '换炮', // The word stands in the button's picture.
  '生', // A quiz asks about that character.
];

/** Not read as text: tests, what declares pictures or views, and the lists of commands that are cached or let through. */
const LEFT_OUT = /\.(test|bench)\.|\b(samples|art|views|CachedRequest|commandLists)\./;
const COMMENTS = /\/\*[^]*?\*\/|^\s*\/\/.*/gm;

const sourcesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file) && !LEFT_OUT.test(file))
    .map(file => readFileSync(join(folder, file), 'utf8').replace(COMMENTS, ''));

const [client, prefabs, server] = ['client', 'assets', 'server'].map(sourcesIn);

const resources = [Prefab, SpriteFrame, AudioClip, JsonAsset].flatMap(kind => assets.list(kind));
const listed = resources.join('\n');
const roots = new Set(resources.map(path => path.split('/')[0]));

/** The texts that begin like a resource path: whole ones, beginnings to which the code adds, and templates. */
const pathsNamedIn = (source: string): string[] =>
  [...source.matchAll(/(['"`])([^\s'"`.][^\s'"`]*\/[^'"`\n]*)\1/g)]
    .map(([, , text]) => normalizePath(text))
    .filter(path => roots.has(path.split('/')[0]));

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
const WHOLE_NAME = String.raw`(?:$|/|\d|(?<=[/_-]))`;

function exists(path: string): boolean {
  const pattern = path
    .split(/\$\{.*?(?:\}|$)/)
    .map(literally)
    .join('.+');
  return new RegExp(`^${pattern}${WHOLE_NAME}`, 'm').test(listed);
}

const isView = (value: unknown): value is ViewDescriptor =>
  typeof Object(value).path === 'string' && typeof Object(value).name === 'string';

/** The views of the general table, and of the features' own. */
async function viewPaths(): Promise<string[]> {
  const modules = Object.entries(import.meta.glob<object>('/client/**/*.ts'));
  const tables = modules.filter(([file]) => readFileSync(file.slice(1), 'utf8').includes('viewsIn('));
  const loaded = await Promise.all(tables.map(([, load]) => load()));
  const rows = loaded.flatMap(module => Object.values(module)).flatMap(table => Object.values(Object(table)));
  return rows.filter(isView).map(({ path }) => path);
}

const centrePages = Array.from({ length: 1000 }, (_, type) => pageOf({ type, id: 0, extroinfo: '' })?.path ?? []);

const missingFrom = (names: readonly string[], isThere: (name: string) => boolean): string[] =>
  [...new Set(names)].filter(name => !isThere(name)).sort();

test('every view, picture and sound that the game names is declared', async () => {
  const named = [...(await viewPaths()), ...centrePages.flat()].map(normalizePath);
  expect(missingFrom([...named, ...[...client, ...prefabs].flatMap(pathsNamedIn)], exists)).toEqual(SCREENLESS);
});

test('every view is opened by more than a test', () => {
  const handling = /PopDataLayer\.of\([^;]*?\)|\b(?:closeViews?|getPopView)\([^)]*\)/g;
  const words = new Set([...client, ...prefabs].flatMap(source => source.replace(handling, '').match(/\w+/g) ?? []));
  const isOpened = (key: string) => words.has(key) || /^(ACTIVITY_\d+|FISH\d+_FINALRESULT)$/.test(key);
  expect(missingFrom(Object.keys(ViewConstantVals), isOpened)).toEqual(UNOPENED);
});

test('every prop has a name and an icon', () => {
  const hasBoth = ({ fullname, displayid }: (typeof CATALOGUE)[number]) =>
    fullname && assets.exists(`fish/bag/icon/${displayid}`, SpriteFrame);
  expect(CATALOGUE.filter(prop => !hasBoth(prop))).toEqual([]);
});

test('the server answers or sends every command that the client names', () => {
  const commandsIn = (sources: string[]) =>
    sources.flatMap(source => [...source.matchAll(/\bCmdCode\.(\w+)/g)].map(([, name]) => name));
  const known = new Set(commandsIn(server));
  expect(missingFrom(commandsIn(client), name => known.has(name))).toEqual(UNSENT);
});

test('the server sets every value of the configuration that the client reads', () => {
  const reads = client.flatMap(source => [
    ...source.matchAll(/\bget(?:ValForKey|ClientNeedJson)(?:<.+?>)?\((?:'|ConstantVals\.)([\w.]+)/g),
  ]);
  const config = server.join('\n');
  expect(
    missingFrom(
      reads.map(([, key]) => key),
      key => config.includes(key),
    ),
  ).toEqual(UNSET);
});

test('every task for minutes of play says where they count: not in the small games', () => {
  const tasks = server.flatMap(source => [
    ...source.matchAll(/(['`])([^'`\n]*分钟[^'`\n]*)\1(?:(?!分钟)[^])*?measure: 'minutes'/g),
  ]);
  const texts = tasks.map(([, , text]) => text);
  expect(texts.length).toBeGreaterThan(0);
  expect(texts.filter(text => !text.includes('在'))).toEqual([]);
});

test('a button that a text names in quotes is on the screen under that name', () => {
  const namesIn = (sources: string[], pattern: RegExp) =>
    sources.flatMap(source => [...source.matchAll(pattern)].map(([, name]) => name));
  const labels = namesIn([...client, ...prefabs], /['">]([^'"<>\n]+)(?=['"<])/g);
  const shown = new Set([...labels, ...namesIn(server, /\bname: '([^']+)'/g)]);
  const named = namesIn([...client, ...prefabs, ...server], /“([^”$]+)”/g);
  expect(missingFrom(named, name => shown.has(name))).toEqual(NO_BUTTONS.toSorted());
});
