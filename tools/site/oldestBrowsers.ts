import { createRequire } from 'node:module';

/** A player with one of these, or a newer one, can play: docs/serving.md promises it. */
export const OLDEST = { safari: 15.4, chrome: 99, firefox: 115 };

/** The other names under which the data has them. */
const BROWSERS = Object.entries({
  ...OLDEST,
  safari_ios: OLDEST.safari,
  chrome_android: OLDEST.chrome,
  webview_android: OLDEST.chrome,
  edge: OLDEST.chrome,
  firefox_android: OLDEST.firefox,
});

interface Support {
  version_added?: string | false;
  flags?: unknown;
  prefix?: string;
}

/** A feature in the form of `@mdn/browser-compat-data`, with those that are parts of it. */
export interface Feature {
  __compat?: { description?: string; support: Record<string, Support | Support[] | undefined> };
  [part: string]: unknown;
}

export interface BrowserData {
  javascript: { builtins: Record<string, Feature> };
  api: Record<string, Feature>;
  css: Record<'at-rules' | 'properties' | 'selectors' | 'types', Record<string, Feature>>;
}

/** Loaded late: only a build needs it, and it is large. */
export const readBrowserData = (): BrowserData => createRequire(import.meta.url)('@mdn/browser-compat-data');

export const partsOf = (feature: object): [string, Feature][] =>
  Object.entries(feature).filter(([name]) => name !== '__compat');

/** Whether all of the oldest browsers have it, by its own name or with one of the `prefixes`. */
export function isOldEnough({ __compat }: Feature, prefixes: readonly string[] = []): boolean {
  return BROWSERS.every(([browser, oldest]) =>
    [__compat?.support[browser] ?? []]
      .flat()
      .some(
        ({ version_added, flags, prefix }) =>
          !flags &&
          (!prefix || prefixes.includes(prefix)) &&
          Number.parseFloat((version_added || 'no').replace('≤', '')) <= oldest,
      ),
  );
}
