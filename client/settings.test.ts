/*
 * Checks that addresses derived from an origin reach the shared settings object, and that a
 * refused set of values leaves it untouched.
 */
import { afterEach, expect, test } from 'vitest';
import { addressesOf, applySettings, settings } from './settings';

const defaults = { ...settings };
// `applySettings` changes the one shared object in place, so each test must hand it back as it
// was.
afterEach(() => void Object.assign(settings, defaults));

test('a secure page talks to its own origin over a secure socket', () => {
  applySettings(addressesOf('https://sea.example:8443'), 'the page');
  expect(settings).toMatchObject({ serverUrl: 'wss://sea.example:8443/ws', apiUrl: 'https://sea.example:8443' });
});

test.each([
  [{ serverUrl: 'http://sea.example' }, 'settings.json: "serverUrl" must be an address that starts with ws://'],
  [{ officialUrl: 'javascript:alert(1)' }, '"officialUrl" must be empty, or an address'],
  [{ standInHost: 'yes' }, '"standInHost" must be true or false'],
  [{ serverURL: 'ws://sea.example' }, 'there is no setting "serverURL"'],
  [{ constructor: 1 }, 'there is no setting "constructor"'],
])('%j is refused, and nothing beside it is taken', (values, message) => {
  // The valid channel '7' comes first, so taking values one by one would leave it behind and fail
  // the next line.
  expect(() => applySettings({ channel: '7', ...values }, 'settings.json')).toThrow(message);
  expect(settings).toEqual(defaults);
});
