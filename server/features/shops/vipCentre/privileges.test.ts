/*
 * Guards the list of privileges in two ways. The first test reads the server's sources as text and
 * finds modules that look at a player's VIP level without being imported by the list or named as
 * exceptions here. The second calls newsAt for the levels and checks the lines that a level-up
 * shows.
 */
import { HIGHEST_VIP } from '@game/common/data/vip';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { newsAt } from './privileges';

/**
 * Loads the files as plain strings and doesn't run them. Event features and tests are left out by
 * the patterns.
 */
const sources = import.meta.glob<string>(
  ['/server/{features,families,room}/**/*.ts', '!/server/features/events/**', '!**/*.test.ts'],
  { query: '?raw', import: 'default', eager: true },
);

const OF_EVENTS = ['families/boatFestival', 'games/bulletGo', 'games/eggTwister', 'games/moneyTree'];
const SWITCHED_OFF = ['room/winRed100'];
/** These features give nothing by level: they tell or raise it, or use a table that the privileges' list reads, too. */
const GIVE_NOTHING = [
  'accounts/login',
  'arena/boards',
  'hall/minutesPlayed',
  'room/Rooms',
  'room/Seat',
  'room/Skills',
  'shops/firstCharge',
  'shops/monthCards',
  'shops/noblesAbroad',
  'shops/pay',
  'shops/vipCentre',
];

it('lists what every lasting feature gives by the VIP level', () => {
  const readers = Object.keys(sources).filter(path => /\brecord\.vip\b|\bvip\b.*\brecord\b/.test(sources[path]));
  // Keeps the last two parts of a path: '/server/features/shops/giving.ts' becomes 'shops/giving'.
  const names = readers.map(path => path.replace('.ts', '').split('/').slice(-2).join('/'));
  const privileges = sources['/server/features/shops/vipCentre/privileges.ts'];
  const known = [...OF_EVENTS, ...SWITCHED_OFF, ...GIVE_NOTHING];
  // A module counts as listed if an import path in the list ends with its file name, such as
  // /giving'.
  expect(names.filter(name => !known.includes(name) && !privileges.includes(`/${name.split('/')[1]}'`))).toEqual([]);
});

it('first tells a player who rises what the level below hasn’t brought', () => {
  // Only the first four lines matter. A line is stale if both its label and its value stood at the
  // level below.
  const stale = range(1, HIGHEST_VIP).flatMap(vip => {
    const before = newsAt(vip - 1).map(String);
    return newsAt(vip)
      .slice(0, 4)
      .filter(line => before.includes(String(line)));
  });
  expect(stale).toEqual([]);
});
