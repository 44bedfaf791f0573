/**
 * What an operator may choose without touching the code. The entry applies, in this order: the addresses of the page's
 * own origin, the build's `GAME_SETTINGS`, the site's `settings.json`, the page's global `gameSettings`. The query
 * string is never a source: a link must not be able to send a player's password to another server.
 */
export const settings = {
  /** The game server's socket. */
  serverUrl: 'ws://localhost/ws',
  /** Base addresses of the web services, to which callers append their paths. */
  apiUrl: 'http://localhost',
  payUrl: 'http://localhost',
  ossUrl: 'http://localhost',
  cdnUrl: 'http://localhost',
  realAuthUrl: 'http://localhost',
  /** The channel services of the server types A, B and C. */
  sdkUrl: 'http://localhost',
  secondSdkUrl: 'http://localhost',
  partnerSdkUrl: 'http://localhost',
  /** Where a host's game asks for new addresses when the web API is unreachable; server type B has its own list. */
  mirrors: [] as string[],
  mirrorsB: [] as string[],
  /** Pages that the game opens for the player; empty where there is none. */
  customerServiceUrl: '',
  officialUrl: '',
  servicePhone: '',
  version: '1.0.0',
  channel: '1',
  /** Shared by all guest accounts, so existing ones rely on it. Never logged or shown. */
  guestPassword: '582046',
  /** Shared with the real-name service. */
  realAuthSalt: '0000000000000000',
  /** Shared with the web API, which binds phones, and with the survey site. Never logged or shown. */
  phoneBindKey: '0'.repeat(32),
  surveySalt: '0'.repeat(12),
  /** The publisher's Ed25519 public key, in hex. With one, a packaged app takes only updates that are signed with it. */
  updateKey: '',
  /** Plays a channel's host page, with its logins and payments answered by the stand-in server. */
  standInHost: false,
  /** The login type that this host reports, which chooses the login views. */
  standInLoginType: 8,
};

export type Settings = typeof settings;

interface Rule {
  expected: string;
  accepts(value: unknown): boolean;
}

const textLike = (pattern: RegExp, expected: string): Rule => ({
  expected,
  accepts: value => typeof value === 'string' && pattern.test(value),
});

const webAddress = textLike(/^https?:\/\/[^\s/]\S*$/, 'an address that starts with http:// or https://');
const optionalPage = textLike(/^(https?:\/\/[^\s/]\S*)?$/, 'empty, or an address that starts with http:// or https://');
const webAddresses: Rule = {
  expected: 'a list of addresses that start with http:// or https://',
  accepts: value => Array.isArray(value) && value.every(webAddress.accepts),
};
const word = textLike(/^\S+$/, 'a text without blanks');

const RULES: Record<keyof Settings, Rule> = {
  serverUrl: textLike(/^wss?:\/\/[^\s/]\S*$/, 'an address that starts with ws:// or wss://'),
  apiUrl: webAddress,
  payUrl: webAddress,
  ossUrl: webAddress,
  cdnUrl: webAddress,
  realAuthUrl: webAddress,
  sdkUrl: webAddress,
  secondSdkUrl: webAddress,
  partnerSdkUrl: webAddress,
  mirrors: webAddresses,
  mirrorsB: webAddresses,
  customerServiceUrl: optionalPage,
  officialUrl: optionalPage,
  servicePhone: textLike(/^[\d +-]*$/, 'a phone number as text'),
  version: textLike(/^\d+(\.\d+)*$/, 'a text of numbers and dots, such as "1.0.0"'),
  channel: word,
  guestPassword: word,
  realAuthSalt: word,
  phoneBindKey: textLike(/^[\da-f]{32}$/, '32 lower-case hex digits'),
  surveySalt: word,
  updateKey: textLike(/^([\da-f]{64})?$/i, 'empty, or 64 hex digits'),
  standInHost: { expected: 'true or false', accepts: value => typeof value === 'boolean' },
  standInLoginType: { expected: 'a whole number', accepts: Number.isInteger },
};

const isSettingName = (name: string): name is keyof Settings => Object.hasOwn(RULES, name);

/** The addresses of a server that serves the page, the socket and the web services from one origin. */
export function addressesOf(origin: string): Partial<Settings> {
  return {
    serverUrl: `${origin.replace(/^http/, 'ws')}/ws`,
    apiUrl: origin,
    payUrl: origin,
    ossUrl: origin,
    cdnUrl: origin,
    realAuthUrl: origin,
    sdkUrl: origin,
    secondSdkUrl: origin,
    partnerSdkUrl: origin,
  };
}

/** Throws unless every value makes sense. The message names the source and the setting, never the value. */
export function checkSettings(values: unknown, source: string): asserts values is Partial<Settings> {
  if (typeof values !== 'object' || values === null || Array.isArray(values)) {
    throw new Error(`${source} must hold an object of settings`);
  }
  for (const [name, value] of Object.entries(values)) {
    if (!isSettingName(name)) {
      throw new Error(`${source}: there is no setting "${name}" (there are ${Object.keys(RULES).join(', ')})`);
    }
    if (!RULES[name].accepts(value)) throw new Error(`${source}: "${name}" must be ${RULES[name].expected}`);
  }
}

/** Takes all of the values, or throws and takes none. */
export function applySettings(values: unknown, source: string): void {
  checkSettings(values, source);
  Object.assign(settings, values);
}
